namespace Content;

/// <summary>The chick, a pet of ice: a blue penguin with a white face and belly, a tuft like an icicle, and a red scarf.</summary>
public static class ChickRecipe
{
    private const string White = "#FFFFFF", Orange = "#FFB03A";

    private static readonly Paint Blue = Paint.Fade(top: "#7FC4FF", bottom: "#3D7BD8");

    private static readonly Oval Head = new(Up(0.56f).Ahead(0.02f), width: 0.52f, height: 0.48f, depth: 0.48f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.20f, hipWidth: 0.10f);
        s.On(Bone.Body).Use(Blue).Ball(Up(0.26f), width: 0.48f, height: 0.48f, depth: 0.44f);
        s.Use(White).Ball(Up(0.24f).Ahead(0.06f), width: 0.38f, height: 0.40f, depth: 0.36f); // belly

        s.On(Bone.Head);
        Face(s);

        s.On(Bone.Body);
        Scarf(s);

        // Flippers, then feet.
        s.BothSides(() => s.On(Bone.WingL, pivot: Left(0.22f).Up(0.36f))
            .Use(Blue).Ball(Left(0.27f).Up(0.27f), width: 0.10f, height: 0.30f, depth: 0.20f, Turned(leanRight: 28), steps: 4));
        return s.BothSides(() => s.On(Bone.LegL)
            .Use(Orange).Ball(Left(0.11f).Up(0.03f).Ahead(0.08f), width: 0.16f, height: 0.07f, depth: 0.22f));
    }

    private static void Face(Sculpt s)
    {
        s.Use(Blue).Ball(Head, steps: 6);
        s.Use(White).BothSides(() => s.Ball(Head.Left(0.09f).Down(0.03f).Ahead(0.075f), width: 0.26f, height: 0.28f, depth: 0.30f)); // cheeks
        s.Use(Orange).Ball(Head.Down(0.04f).Ahead(0.25f), width: 0.11f, height: 0.07f, depth: 0.14f); // beak
        s.Use(Paint.Fade(top: "#DDF6FF", bottom: "#7FC4FF")).Tube([ // tuft
            (Head.Up(0.20f), radius: 0.06f),
            (Head.Up(0.34f).Back(0.03f), 0.05f),
            (Head.Up(0.38f).Back(0.16f), 0.01f),
        ]);
        s.Eyes(Head, Toward(left: 25, up: 3), size: 0.052f);
    }

    /// <summary>The scarf is wound around the neck. One end hangs down on the left.</summary>
    private static void Scarf(Sculpt s) => s.Use("#FF5D5D")
        .Lathe([(radius: 0.16f, height: 0.36f), (0.25f, 0.38f), (0.25f, 0.44f), (0.17f, 0.45f)])
        .Tube([
            (Left(0.14f).Up(0.40f).Ahead(0.18f), radius: 0.05f),
            (Left(0.18f).Up(0.26f).Ahead(0.25f), 0.06f),
            (Left(0.20f).Up(0.16f).Ahead(0.27f), 0.05f),
        ], thickness: 0.5f);
}
