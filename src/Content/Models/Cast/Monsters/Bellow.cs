using static Content.MonsterParts;

namespace Content;

/// <summary>Bellow, the elite of the clockwork ruin: a bronze bell that walks, with its own clapper for a mace and a gong for a shield.</summary>
public static class BellowRecipe
{
    private static readonly Paint Bronze = Paint.Fade(top: "#FFC056", bottom: "#B8503E", shine: 0.9f), YellowBrass = Paint.Metal("#FFD46A");

    /// <summary>The ball on which visor and eyes lie.</summary>
    private static readonly Oval Face = new(Up(1.06f), width: 0.99f, height: 1.04f, depth: 0.99f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.36f));
        Bell(s);
        Visor(s);
        NoseGuard(s);
        AirSlits(s);
        Loop(s.On(Bone.Head, pivot: Up(1.50f)));
        Ribbon(s.On(Bone.Hair, pivot: Up(1.86f)));

        // Arms and legs are described for the left side.
        s.BothSides(() =>
        {
            s.Pivot(Bone.ArmL, Left(0.56f).Up(1.16f)).Pivot(Bone.HandL, Left(0.86f).Up(0.80f).Ahead(0.04f)).Pivot(Bone.LegL, Left(0.24f).Up(0.40f));
            Shoulder(s.On(Bone.ArmL));
            Arm(s.On(Bone.ArmL, Bend.Down(from: 0.94f, length: 0.2f)));
            Fist(s.On(Bone.HandL));
            Leg(s.On(Bone.LegL));
        });

        Gong(s.On(Bone.HandL));
        Clapper(s.On(Bone.Tool, pivot: Right(0.94f).Up(0.54f).Ahead(0.14f)));
        return s;
    }

    /// <summary>The body: a hollow bell with a red band around the waist, brass rings at shoulders and rim, and rivets above the rim.</summary>
    private static void Bell(Sculpt s)
    {
        s.Use(Bronze).Lathe([
            (radius: 0, height: 1.60f),
            (0.26f, 1.57f),
            (0.42f, 1.42f), // shoulders
            (0.48f, 1.10f),
            (0.53f, 0.78f),
            (0.64f, 0.50f),
            (0.82f, 0.30f), // rim
            (0.80f, 0.24f),
            (0.66f, 0.30f), // from here on inside
            (0.40f, 0.60f),
        ], sides: 24);
        s.Use(Lacquer).Ring(Up(0.60f), radius: 0.595f, tubeRadius: 0.045f, sides: 24, heightScale: 1.7f);
        s.Use(YellowBrass)
            .Ring(Up(0.29f), radius: 0.81f, tubeRadius: 0.055f, sides: 24)
            .Ring(Up(1.38f), radius: 0.435f, tubeRadius: 0.045f, sides: 20);
        foreach (var rivet in Compass.Spokes(count: 10, firstYaw: 18)) s.Ball(rivet.At(radius: 0.70f, height: 0.43f), radius: 0.05f);
    }

    /// <summary>A dark opening with glowing eyes in it.</summary>
    private static void Visor(Sculpt s) => s
        .Use(Iron).Spot(Face, Toward(up: 4), width: 0.84f, height: 0.38f, thickness: 0.30f, lift: -0.055f, steps: 6)
        .AngryEyes(Face with { Centre = Face.Up(0.01f).Ahead(0.075f) }, eyes: Toward(left: 21, up: 4), radius: 0.125f, brow: YellowBrass);

    /// <summary>A bar between the eyes, as on a helmet.</summary>
    private static void NoseGuard(Sculpt s) => s.Use(Bronze).Tube([
        (Up(1.30f).Ahead(0.48f), radius: 0.05f),
        (Up(1.08f).Ahead(0.60f), 0.05f),
        (Up(0.90f).Ahead(0.60f), 0.03f),
    ], steps: 2);

    /// <summary>Five dark slits below the visor.</summary>
    private static void AirSlits(Sculpt s)
    {
        s.Use(Dark, outline: 0);
        for (var i = -2; i < 3; i++) s.Spot(Face, Toward(left: i * 8, down: 24), width: 0.036f, height: 0.14f, thickness: 0.06f, lift: 0.07f);
    }

    /// <summary>The loop by which a bell hangs.</summary>
    private static void Loop(Sculpt s) => s.Use(YellowBrass).Tube([
        (Right(0.18f).Up(1.54f), radius: 0.075f),
        (Right(0.19f).Up(1.76f), 0.07f),
        (Up(1.90f), 0.075f),
        (Left(0.19f).Up(1.76f), 0.07f),
        (Left(0.18f).Up(1.54f), 0.075f),
    ]);

    /// <summary>A red ribbon, which is tied to the loop. Both ends hang down behind.</summary>
    private static void Ribbon(Sculpt s) => s.Use(Paint.Fade(top: "#FF6A7A", bottom: "#B0244E"))
        .Ring(Up(1.84f), radius: 0.10f, tubeRadius: 0.06f, Left(1), sides: 10)
        .BothSides(() => s.Tube([
            (Left(0.05f).Up(1.88f).Back(0.04f), radius: 0.06f),
            (Left(0.26f).Up(2.04f).Back(0.16f), 0.085f),
            (Left(0.36f).Up(1.84f).Back(0.34f), 0.10f),
            (Left(0.30f).Up(1.52f).Back(0.46f), 0.02f),
        ], thickness: 0.6f));

    /// <summary>A red ball with a brass ring, from which the arm hangs.</summary>
    private static void Shoulder(Sculpt s) => s
        .Use(Lacquer).Ball(Left(0.64f).Up(1.18f), width: 0.50f, height: 0.44f, depth: 0.50f, steps: 6)
        .Use(YellowBrass).Ring(Left(0.70f).Up(1.10f), radius: 0.20f, tubeRadius: 0.045f, Left(0.7f).Down(1), sides: 14);

    private static void Arm(Sculpt s) => s.Use(Iron).Tube([
        (Left(0.66f).Up(1.12f), radius: 0.12f),
        (Left(0.86f).Up(0.82f).Ahead(0.02f), 0.115f), // elbow
        (Left(0.92f).Up(0.64f).Ahead(0.10f), 0.12f),
    ]);

    /// <summary>A red fist below a brass cuff.</summary>
    private static void Fist(Sculpt s) => s
        .Use(YellowBrass).Ball(Left(0.92f).Up(0.66f).Ahead(0.10f), width: 0.38f, height: 0.18f, depth: 0.38f, Turned(leanRight: 14), box: 0.3f, steps: 4)
        .Use(Lacquer).Ball(Left(0.94f).Up(0.52f).Ahead(0.14f), width: 0.35f, height: 0.33f, depth: 0.36f, box: 0.25f);

    /// <summary>An iron leg with a red boot.</summary>
    private static void Leg(Sculpt s) => s
        .Use(Iron).Tube([(Left(0.24f).Up(0.50f), radius: 0.12f), (Left(0.27f).Up(0.18f).Ahead(0.02f), 0.12f)])
        .Use(Lacquer).Ball(Left(0.29f).Up(0.11f).Ahead(0.10f), width: 0.40f, height: 0.24f, depth: 0.56f, Turned(left: 8), box: 0.3f);

    /// <summary>The shield at the left hand: a round plate that faces outwards, with a red rim and two smaller plates in its middle.</summary>
    private static void Gong(Sculpt s)
    {
        Vector3 gong = Left(1.16f).Up(0.62f).Ahead(0.24f), direction = Vector3.Normalize(Left(0.75f).Up(0.45f).Ahead(0.5f));
        s.Use(Bronze).Disc(gong, radius: 0.50f, halfThickness: 0.05f, direction, sides: 22)
            .Use(Lacquer).Ring(gong, radius: 0.48f, tubeRadius: 0.05f, direction, sides: 22)
            .Use(YellowBrass).Disc(gong + direction * 0.05f, radius: 0.27f, halfThickness: 0.035f, direction)
            .Use(Lacquer).Disc(gong + direction * 0.09f, radius: 0.12f, halfThickness: 0.05f, direction, sides: 12);
    }

    /// <summary>The mace in the right hand points ahead: a ring, an iron shaft, and a bronze ball with a red band and a brass knob.</summary>
    private static void Clapper(Sculpt s)
    {
        Vector3 grip = Right(0.94f).Up(0.54f).Ahead(0.14f), ball = grip.Ahead(1.06f);
        s.Use(Iron).Tube([(grip.Back(0.34f), radius: 0.055f), (grip.Ahead(0.80f), 0.07f)])
            .Use(YellowBrass).Ring(grip.Back(0.44f), radius: 0.10f, tubeRadius: 0.035f, Up(1), sides: 10)
            .Use(Bronze).Ball(ball, width: 0.60f, height: 0.60f, depth: 0.66f, steps: 6)
            .Use(Lacquer).Ring(ball, radius: 0.30f, tubeRadius: 0.05f, Ahead(1))
            .Use(YellowBrass).Ball(grip.Ahead(1.40f), radius: 0.10f);
    }
}
