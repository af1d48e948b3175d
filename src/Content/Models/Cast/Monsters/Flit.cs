namespace Content;

/// <summary>Flit, a flying bat: a furry ball with fangs, upright ears and large pink wings.</summary>
public static class FlitRecipe
{
    private static readonly Paint Fur = Paint.Fade(top: "#B45AE0", bottom: "#6A2C9C");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.9f));
        Face(s);
        return s.BothSides(() =>
        {
            Ear(s);
            Fang(s);
            Wing(s.On(Bone.WingL, pivot: Left(0.20f).Up(0.95f)));
        });
    }

    private static void Face(Sculpt s)
    {
        Oval head = new(Up(0.90f), width: 0.54f, height: 0.50f, depth: 0.50f);
        s.Use(Fur).Ball(head, steps: 6).AngryEyes(head, eyes: Toward(left: 25, up: 8), radius: 0.07f, brow: "#4E1F78");
    }

    private static void Ear(Sculpt s) => s.Use(Fur)
        .Plate([new(-0.10f, 0), new(-0.08f, 0.18f), new(0.04f, 0.36f), new(0.10f, 0.14f), new(0.08f, 0)], halfThickness: 0.045f,
            Left(0.15f).Up(1.06f), Turned(back: 14, leanLeft: 20));

    private static void Fang(Sculpt s) => s.Use("#FFF6E0", outline: 0).Tube([
        (Left(0.06f).Up(0.80f).Ahead(0.215f), radius: 0.025f),
        (Left(0.06f).Up(0.71f).Ahead(0.225f), 0.004f),
    ]);

    /// <summary>A pink skin that hangs on a furry arm.</summary>
    private static void Wing(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#F07AC0", bottom: "#B0408E")).Cloth(SkinAt, halfThickness: 0.03f, columns: 4);
        s.Use(Fur).Tube([
            (Left(0.18f).Up(0.96f).Ahead(0.10f), radius: 0.04f),
            (Left(0.50f).Up(1.18f).Ahead(0.24f), 0.035f),
            (Left(0.84f).Up(1.08f).Ahead(0.02f), 0.012f),
        ], steps: 2);

        // A point of the skin: "across" goes from the rear edge (-1) to the front edge (1), "outwards" from the body (0) to the tip of the wing (1).
        static Vector3 SkinAt(float across, float outwards)
        {
            var height = 0.95f + 0.22f * MathF.Sin(outwards * 2.6f);
            var halfDepth = 0.13f + 0.17f * MathF.Sin(outwards * 2.4f);
            var notches = across < 0 ? 0.07f * across * across * MathF.Pow(MathF.Sin(outwards * 9.4f), 2) : 0; // three, along the rear edge
            var bentBack = 0.10f * outwards * outwards; // mostly at the tip
            return new(0.16f + 0.66f * outwards, height, across * halfDepth - 0.05f - bentBack + notches);
        }
    }
}
