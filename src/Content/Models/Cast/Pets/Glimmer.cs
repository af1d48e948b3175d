namespace Content;

/// <summary>Glimmer, a pet of lightning: a jellyfish with a yellow dome, a violet rim with eight lights, and six short arms that hang down.</summary>
public static class GlimmerRecipe
{
    private const Bone Tentacles = Bone.Tail;

    private static readonly Paint Violet = Paint.Fade(top: "#8A7BF5", bottom: "#4A3DAA");

    private static readonly Oval Dome = new(Up(0.62f), width: 0.68f, height: 0.58f, depth: 0.66f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.60f));
        Face(s);
        Rim(s);
        Lightning(s);

        s.On(Tentacles, pivot: Up(0.46f));
        Arms(s);
        return s;
    }

    private static void Face(Sculpt s) => s
        .Use(Paint.Fade(top: "#FFF29A", bottom: "#F9A825", shine: 0.8f)).Ball(Dome, taper: -0.05f, steps: 6)
        .Smile(Dome, eyes: Toward(left: 25, up: 4), eyeSize: 0.064f, mouthDown: 12, cheeksDown: 8);

    private static void Rim(Sculpt s)
    {
        s.Use(Violet).Ring(Dome.Down(0.15f), radius: 0.315f, tubeRadius: 0.06f, sides: 18);
        s.Use(Paint.Light("#FFF8C8", glow: 0.9f), outline: 0);
        foreach (var spoke in Compass.Spokes(count: 8)) s.Ball(Dome + spoke.At(radius: 0.37f, height: -0.15f), radius: 0.032f);
    }

    /// <summary>A small bolt, which lies on the top of the dome and points back.</summary>
    private static void Lightning(Sculpt s)
    {
        Vector2[] bolt = [new(0.06f, 0.20f), new(-0.11f, 0), new(-0.01f, 0), new(-0.05f, -0.18f), new(0.12f, 0.05f), new(0.03f, 0.05f)];
        s.Use(Violet).Plate(bolt, halfThickness: 0.03f, position: Dome.Up(0.27f).Back(0.06f), rotation: Turned(back: 72));
    }

    /// <summary>The arms are yellow and violet in turn. Each bends out, in and out again, like lightning.</summary>
    private static void Arms(Sculpt s)
    {
        Paint yellow = Paint.Grow(root: "#F9A825", tip: "#FFF6B0"), violet = Paint.Grow(root: "#5A4AC0", tip: "#B9A8FF");
        foreach (var spoke in Compass.Spokes(count: 6, firstYaw: 30))
            s.Use(spoke.Index % 2 == 0 ? yellow : violet).Tube([
                (spoke.At(radius: 0.17f, height: 0.46f), radius: 0.05f),
                (spoke.At(radius: 0.26f, height: 0.34f), 0.05f),
                (spoke.At(radius: 0.16f, height: 0.22f), 0.045f),
                (spoke.At(radius: 0.27f, height: 0.08f), 0.008f),
            ], sides: 6, steps: 2);
    }
}
