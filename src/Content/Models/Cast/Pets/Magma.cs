using static Content.ShellBody;

namespace Content;

/// <summary>Magma, a pet of fire: a tortoise with a volcano for a shell. Lava runs down its sides, and flames rise from its crater.</summary>
public static class MagmaRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#FFB45A", bottom: "#E8702E"), Lava = Paint.Light("#FF8A2A");

    /// <summary>The middle of the volcano's foot, on the ground.</summary>
    private static readonly Vector3 Volcano = Back(0.03f);

    public static Sculpt Build(float detail)
    {
        var s = ShellBody.Build(detail, legs: Skin, belly: "#FFE3B0");

        s.On(Shell);
        Rock(s);
        LavaStreams(s);

        s.On(Bone.Head);
        Face(s);

        s.On(Shell);
        CraterFlames(s);

        s.On(Bone.Tail);
        Tail(s);
        return s;
    }

    /// <summary>The volcano, from its foot up to the rim and down into the crater, where lava glows.</summary>
    private static void Rock(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#A8505A", bottom: "#5A2440"))
            .Lathe([(radius: 0.30f, height: 0.15f), (0.39f, 0.18f), (0.37f, 0.27f), (0.26f, 0.42f), (0.16f, 0.62f), (0.12f, 0.62f), (0.08f, 0.54f)],
                Volcano, sides: 14);
        s.Use(Lava).Lathe([(radius: 0, height: 0.585f), (0.13f, 0.58f)], Volcano, sides: 10, steps: 1);
        s.Use(Paint.Light("#FFE06A")).Ball(Volcano.Up(0.585f), width: 0.16f, height: 0.06f, depth: 0.16f, steps: 3);
    }

    /// <summary>Five streams run down from the rim, each in another direction (in degrees, 0 is ahead, 90 to the left) and to another height.</summary>
    private static void LavaStreams(Sculpt s)
    {
        s.Use(Lava);
        Stream(yaw: 20, endHeight: 0.32f);
        Stream(yaw: 110, endHeight: 0.40f);
        Stream(yaw: -70, endHeight: 0.36f);
        Stream(yaw: 190, endHeight: 0.28f);
        Stream(yaw: -130, endHeight: 0.42f);

        void Stream(float yaw, float endHeight)
        {
            // The volcano is wider further down, and so is the distance of the stream from its axis.
            var drop = 0.60f - endHeight;
            Vector3 At(float radius, float height) => Compass.PointAt(yaw, radius, height) + Volcano;
            s.Tube([
                (At(radius: 0.13f, height: 0.62f), radius: 0.04f),
                (At(radius: 0.20f, height: 0.54f), 0.045f),
                (At(radius: 0.20f + drop * 0.32f, height: endHeight + 0.05f), 0.045f),
                (At(radius: 0.24f + drop * 0.34f, height: endHeight), 0.055f),
            ], thickness: 0.7f, steps: 2);
        }
    }

    /// <summary>A smile and thick brows.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, steps: 6).Smile(Head, eyes: Toward(left: 27, up: 8), eyeSize: 0.056f, mouthDown: 16);
        s.Use("#C9502E").BothSides(() => s.Spot(Head, Toward(left: 27, up: 36), width: 0.13f, height: 0.04f, thickness: 0.06f, roll: 14));
    }

    /// <summary>A large flame, with a small one on each side.</summary>
    private static void CraterFlames(Sculpt s) => s.Use(PetParts.Flame)
        .Tube([
            (Up(0.57f).Back(0.03f), radius: 0.075f),
            (Left(0.03f).Up(0.72f).Back(0.04f), 0.10f),
            (Right(0.03f).Up(0.90f).Back(0.08f), 0.006f),
        ], steps: 3)
        .BothSides(() => s.Tube([
            (Left(0.06f).Up(0.58f).Back(0.03f), radius: 0.045f),
            (Left(0.13f).Up(0.70f).Back(0.04f), 0.055f),
            (Left(0.15f).Up(0.80f).Back(0.08f), 0.006f),
        ], steps: 2));

    /// <summary>The tail is short and points up.</summary>
    private static void Tail(Sculpt s) => s.Use(Skin).Tube([
        (Up(0.16f).Back(0.30f), radius: 0.06f),
        (Up(0.18f).Back(0.42f), 0.045f),
        (Up(0.26f).Back(0.50f), 0.008f),
    ]);
}
