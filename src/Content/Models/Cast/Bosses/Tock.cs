using static Content.MonsterRecipes;

namespace Content;

public static partial class BossRecipes
{
    /// <summary>The giant of the clockwork ruin: an alarm clock. The dial is its face, the hands are its moustache.</summary>
    public static Sculpt Tock(float detail)
    {
        Paint lacquer = Paint.Fade(top: "#F0455C", bottom: "#8A1C4C", shine: 0.5f), brass = Paint.Metal("#FFC04A"), iron = Paint.Metal("#5E3E66", shine: 0.8f),
            dial = Paint.Fade(top: "#FFF8E6", bottom: "#F6D2A8"), copper = Paint.Fade(top: "#FF9A62", bottom: "#A83A3E", shine: 0.7f);
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.60f))
            .Pivot(Bone.Head, Up(2.45f))
            .Pivot(Bone.Hair, Up(2.42f))
            .Pivot(Bone.Extra, Up(0))
            .Pivot(Bone.ArmL, Left(0.98f).Up(1.72f))
            .Pivot(Bone.HandL, Left(1.34f).Up(1.10f).Ahead(0.08f))
            .Pivot(Bone.ArmR, Right(0.98f).Up(1.72f))
            .Pivot(Bone.HandR, Right(1.34f).Up(1.10f).Ahead(0.08f))
            .Pivot(Bone.LegL, Left(0.42f).Up(0.62f))
            .Pivot(Bone.LegR, Right(0.42f).Up(0.62f))
            .Pivot(Bone.Cape, Up(1.50f).Back(0.52f));

        // The case: a drum tilted back a little, so that the dial faces the camera above.
        Vector3 clock = Up(1.55f), direction = Vector3.Normalize(new(0, 0.30f, 1));
        var tilt = Compass.RotationTo(direction);
        s.On(Bone.Body)
            .Use(lacquer).Lathe([(radius: 0, height: -0.52f), (0.62f, -0.50f), (0.92f, -0.32f), (1.00f, 0), (0.98f, 0.26f), (0.80f, 0.30f)], clock,
                rotation: tilt, sides: 28);
        s.Use(brass).Ring(clock + direction * 0.27f, radius: 0.92f, tubeRadius: 0.115f, direction, sides: 28)
            .Ring(clock - direction * 0.12f, radius: 0.985f, tubeRadius: 0.05f, direction, sides: 28, heightScale: 1.6f);
        s.Use(dial).Lathe([(radius: 0, height: 0.34f), (0.5f, 0.325f), (0.88f, 0.28f), (0.88f, 0.20f)], clock, rotation: tilt, sides: 28);

        // Finds positions on the tilted dial: x to the side, y towards twelve o'clock.
        var up = Vector3.Normalize(Vector3.Cross(direction, Vector3.UnitX));
        Vector3 On(float x, float y, float lift = 0) => clock + Vector3.UnitX * x + up * y + direction * (0.335f - 0.05f * (x * x + y * y) + lift);
        var face = new Vector3(-17, 0, 0);
        s.Use(iron, outline: 0);
        for (var i = 0; i < 12; i++)
        {
            var hour = Compass.ClockDirection(i * 30) * 0.73f;
            s.Ball(On(hour.X, hour.Y), i % 3 == 0 ? new(0.045f, 0.085f, 0.03f) : new(0.03f, 0.045f, 0.03f), Turned(back: 17, leanLeft: i * 30), steps: 3);
        }
        s.BothSides(() => s.Use(Dark, outline: 0).Ball(On(0.29f, 0.20f), width: 0.41f, height: 0.43f, depth: 0.10f, rotation: face)
            .Use(EyeGlow, outline: 0).Ball(On(0.29f, 0.19f, 0.03f), width: 0.33f, height: 0.344f, depth: 0.09f, rotation: face)
            .Use(Dark, outline: 0).Ball(On(0.265f, 0.18f, 0.06f), width: 0.10f, height: 0.21f, depth: 0.06f, rotation: face));
        s.BothSides(() => s.Use(iron).Ball(On(0.30f, 0.39f, 0.05f), width: 0.50f, height: 0.13f, depth: 0.18f, Turned(back: 17, leanRight: 20)));
        // The nose, and the two hands, which meet under it and curl like a moustache.
        s.On(Bone.Body).Use(copper).Ball(On(0, -0.08f, 0.09f), width: 0.27f, height: 0.24f, depth: 0.28f, rotation: face);
        s.BothSides(() => s.Use(iron).Tube([
            (On(0.03f, -0.21f, 0.08f), radius: 0.05f),
            (On(0.24f, -0.25f, 0.10f), 0.095f),
            (On(0.44f, -0.20f, 0.09f), 0.07f),
            (On(0.56f, -0.05f, 0.08f), 0.01f),
        ], thickness: 0.7f, up: direction));
        s.Use(Dark, outline: 0).Ball(On(0, -0.42f), width: 0.38f, height: 0.15f, depth: 0.06f, rotation: face, steps: 4)
            .Use("#FFFFFF", outline: 0).BothSides(() =>
                s.Ball(On(0.075f, -0.385f, 0.02f), width: 0.11f, height: 0.09f, depth: 0.04f, rotation: face, box: 0.4f));

        // Two bells, and between them the hammer that rings them (Hair).
        s.BothSides(() =>
        {
            Vector3 bell = Left(0.56f).Up(2.42f).Back(0.12f), bellDirection = Left(0.42f).Up(1).Back(0.12f);
            s.Use(iron).Tube([(Left(0.44f).Up(2.25f).Back(0.10f), radius: 0.09f), (bell, 0.07f)])
                .Use(brass).Lathe([(radius: 0, height: 0.36f), (0.20f, 0.33f), (0.37f, 0.16f), (0.42f, -0.02f), (0.34f, -0.02f), (0.1f, 0.1f)], bell,
                    rotation: Compass.RotationTo(bellDirection), sides: 20);
            s.Use(lacquer).Ball(bell + Vector3.Normalize(bellDirection) * 0.38f, radius: 0.085f);
        });
        s.On(Bone.Hair).Use(iron).Tube([(Up(2.38f).Back(0.10f), radius: 0.05f), (Up(2.92f).Back(0.12f), 0.045f)])
            .Use(copper).Ball(Up(2.98f).Back(0.12f), width: 0.40f, height: 0.23f, depth: 0.23f, box: 0.4f);

        // The key on its back (Cape), with a gear around it.
        Vector3 key = Up(1.50f).Back(0.52f);
        s.On(Bone.Cape).Use(brass).Tube([(key, radius: 0.09f), (key - Vector3.UnitZ * 0.46f, 0.08f)]);
        s.BothSides(() => s.Ring(key.Left(0.30f).Back(0.52f), radius: 0.24f, tubeRadius: 0.085f, Ahead(1), sides: 14));
        s.On(Bone.Body).Use(copper).Plate(Parts.Gear(9, 0.46f, 0.36f), halfThickness: 0.06f, Up(1.50f).Back(0.56f));

        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            s.On(arm).Use(copper).Ball(Left(side * 1.10f).Up(1.74f), width: 0.60f, height: 0.56f, depth: 0.60f, steps: 6)
                .Use(brass).Add(Solid.Plate(Parts.Gear(8, 0.30f, 0.22f), 0.07f), Left(side * 1.38f).Up(1.76f), size: Vector3.One, Turned(left: 90));
            s.On(arm, p => (1.32f - p.Y) / 0.3f).Use(iron).Tube([
                (Left(side * 1.18f).Up(1.62f), radius: 0.13f),
                (Left(side * 1.36f).Up(1.20f).Ahead(0.06f), 0.125f),
                (Left(side * 1.38f).Up(0.92f).Ahead(0.16f), 0.13f),
            ]);
            s.On(hand).Use(brass).Ring(Left(side * 1.38f).Up(1.02f).Ahead(0.12f), radius: 0.17f, tubeRadius: 0.08f, Up(1).Back(0.25f), sides: 14);
            // Fists: boxing gloves of lacquered tin.
            s.Use(lacquer).Ball(Left(side * 1.40f).Up(0.66f).Ahead(0.24f), width: 0.74f, height: 0.72f, depth: 0.80f, Turned(leanRight: side * 6), box: 0.28f,
                steps: 7)
                .Ball(Left(side * 1.12f).Up(0.74f).Ahead(0.40f), width: 0.29f, height: 0.36f, depth: 0.34f, Turned(leanRight: side * 24), steps: 4);
            s.Use(brass).Ring(Left(side * 1.39f).Up(0.92f).Ahead(0.15f), radius: 0.27f, tubeRadius: 0.06f, Up(1).Back(0.25f), sides: 16);
            s.On(leg).Use(iron).Tube([(Left(side * 0.42f).Up(0.70f), radius: 0.15f), (Left(side * 0.46f).Up(0.26f).Ahead(0.02f), 0.15f)], steps: 2)
                .Use(brass).Ring(Left(side * 0.44f).Up(0.46f).Ahead(0.01f), radius: 0.15f, tubeRadius: 0.06f, direction: default, sides: 12)
                .Use(lacquer).Ball(Left(side * 0.48f).Up(0.17f).Ahead(0.12f), width: 0.60f, height: 0.36f, depth: 0.84f, Turned(left: side * 8), box: 0.35f,
                    steps: 6);
        });
        return s;
    }
}
