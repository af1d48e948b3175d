using static Content.MonsterParts;

namespace Content;

/// <summary>
/// Waxwell, the summoner of the sunken garden: a living candle in a robe. Its head is of wax and burns, its collar is a brass candle holder, and three small
/// flames circle around it.
/// </summary>
public static class WaxwellRecipe
{
    private static readonly Paint Wax = Paint.Fade(top: "#FFF6DF", bottom: "#F0B98C"), Fabric = Paint.Fade(top: "#B2306A", bottom: "#571A4C"),
        YellowBrass = Paint.Metal("#FFBE45");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        Robe(s.On(Bone.Body, pivot: Up(0.10f)));

        s.On(Bone.Head, pivot: Up(0.52f));
        Holder(s);
        Face(s);
        MoltenWax(s);
        CandleFlame(s.On(Bone.Hair, pivot: Up(1.12f).Back(0.02f)));

        s.BothSides(() => Arm(s.On(Bone.ArmL, pivot: Left(0.18f).Up(0.42f).Ahead(0.04f))));
        CirclingFlames(s.On(Bone.Extra));
        return s;
    }

    /// <summary>A wide robe with a brass hem.</summary>
    private static void Robe(Sculpt s) => s
        .Use(Fabric).Lathe([(radius: 0.12f, height: 0.54f), (0.20f, 0.42f), (0.24f, 0.24f), (0.36f, 0.08f), (0.28f, 0.04f), (0.05f, 0.10f)])
        .Use(YellowBrass).Lathe([(radius: 0.33f, height: 0.045f), (0.375f, 0.06f), (0.345f, 0.12f), (0.30f, 0.11f)]);

    /// <summary>A dish around the neck, with a ring to hold it by on the right.</summary>
    private static void Holder(Sculpt s) => s.Use(YellowBrass)
        .Lathe([(radius: 0.05f, height: 0.50f), (0.30f, 0.49f), (0.44f, 0.56f), (0.46f, 0.61f), (0.41f, 0.60f), (0.28f, 0.54f), (0.05f, 0.54f)], sides: 20)
        .Tube([
            (Right(0.40f).Up(0.55f).Back(0.10f), radius: 0.035f),
            (Right(0.58f).Up(0.60f).Back(0.12f), 0.04f),
            (Right(0.64f).Up(0.48f).Back(0.12f), 0.04f),
            (Right(0.52f).Up(0.40f).Back(0.12f), 0.04f),
            (Right(0.40f).Up(0.50f).Back(0.10f), 0.035f),
        ]);

    /// <summary>The candle is the head, with eyes and a small open mouth.</summary>
    private static void Face(Sculpt s)
    {
        Oval head = new(Up(0.80f).Ahead(0.02f), width: 0.50f, height: 0.60f, depth: 0.48f);
        s.Use(Wax).Ball(head, box: 0.45f, taper: 0.06f, steps: 6).AngryEyes(head, eyes: Toward(left: 27, up: 2), radius: 0.075f, brow: "#D0603A");
        s.Use(Dark, outline: 0).Spot(head, Toward(down: 28), width: 0.14f, height: 0.09f, thickness: 0.06f);
    }

    /// <summary>A rim of white wax on the head, and five drops that have run down from it.</summary>
    private static void MoltenWax(Sculpt s)
    {
        s.Use("#FFFBEE").Lathe([(radius: 0, height: 0.03f), (0.16f, 0.02f), (0.24f, 0.06f), (0.28f, 0.0f), (0.24f, -0.06f), (0.1f, -0.05f)],
            Up(1.06f).Ahead(0.01f), sides: 14);
        Drop(Right(0.25f).Up(0.80f).Ahead(0.06f));
        Drop(Left(0.27f).Up(0.70f).Ahead(0.02f));
        Drop(Left(0.17f).Up(0.78f).Back(0.22f));
        Drop(Right(0.15f).Up(0.66f).Back(0.23f));
        Drop(Left(0.02f).Up(0.98f).Ahead(0.265f)); // a short one on the forehead

        // A drop runs straight down from the rim. Halfway, it is a bit further outside.
        void Drop(Vector3 end)
        {
            const float rimHeight = 1.05f;
            s.Tube([
                ((end * 0.96f) with { Y = rimHeight }, radius: 0.055f),
                ((end * 1.04f) with { Y = (end.Y + rimHeight) / 2 }, 0.05f),
                (end, 0.065f),
            ], steps: 2);
        }
    }

    /// <summary>An orange flame on the head, with a pale core in front of it.</summary>
    private static void CandleFlame(Sculpt s) => s
        .Use(Paint.Fade(top: "#FFB02E", bottom: "#FF6A2A", glow: 0.9f), outline: 0.7f).Tube([
            (Up(1.08f), radius: 0.09f),
            (Left(0.03f).Up(1.26f), 0.145f),
            (Right(0.04f).Up(1.46f).Back(0.03f), 0.09f),
            (Left(0.03f).Up(1.66f).Back(0.07f), 0.006f),
        ])
        .Use(Paint.Light("#FFF6B8"), outline: 0).Tube([
            (Left(0.01f).Up(1.12f).Ahead(0.07f), radius: 0.05f),
            (Left(0.01f).Up(1.26f).Ahead(0.095f), 0.08f),
            (Right(0.02f).Up(1.42f).Ahead(0.045f), 0.006f),
        ]);

    /// <summary>A sleeve that becomes wider, and a hand of wax.</summary>
    private static void Arm(Sculpt s) => s
        .Use(Fabric).Tube([
            (Left(0.17f).Up(0.44f).Ahead(0.02f), radius: 0.075f),
            (Left(0.34f).Up(0.34f).Ahead(0.12f), 0.10f),
            (Left(0.44f).Up(0.30f).Ahead(0.24f), 0.135f),
        ])
        .Use(Wax).Ball(Left(0.47f).Up(0.30f).Ahead(0.31f), width: 0.15f, height: 0.14f, depth: 0.17f);

    private static void CirclingFlames(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFD24A", bottom: "#FF5E3A", glow: 0.95f), outline: 0.7f);
        foreach (var spoke in Compass.Spokes(count: 3, firstYaw: 28.6f))
        {
            var flame = spoke.At(radius: 0.72f, height: 0.42f);
            s.Tube([(flame, radius: 0.06f), (flame.Up(0.09f), 0.075f), (flame.Left(0.02f).Up(0.26f), 0.006f)], steps: 2);
        }
    }
}
