using static Content.MonsterRecipes;

namespace Content;

public static partial class BossRecipes
{
    /// <summary>The giant of the clockwork ruin: an alarm clock. The dial is its face, the hands are its moustache.</summary>
    public static Sculpt Tock(float detail)
    {
        Paint lacquer = Paint.Fade("#F0455C", "#8A1C4C", shine: 0.5f), brass = Paint.Metal("#FFC04A"), iron = Paint.Metal("#5E3E66", 0.8f),
            dial = Paint.Fade("#FFF8E6", "#F6D2A8"), copper = Paint.Fade("#FF9A62", "#A83A3E", shine: 0.7f);
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.60f, 0).Pivot(Bone.Head, 0, 2.45f, 0).Pivot(Bone.Hair, 0, 2.42f, 0)
            .Pivot(Bone.Extra, 0, 0, 0).Pivot(Bone.ArmL, 0.98f, 1.72f, 0).Pivot(Bone.HandL, 1.34f, 1.10f, 0.08f).Pivot(Bone.ArmR, -0.98f, 1.72f, 0)
            .Pivot(Bone.HandR, -1.34f, 1.10f, 0.08f).Pivot(Bone.LegL, 0.42f, 0.62f, 0).Pivot(Bone.LegR, -0.42f, 0.62f, 0)
            .Pivot(Bone.Cape, 0, 1.50f, -0.52f);

        // The case: a drum tilted back a little, so that the dial faces the camera above.
        Vector3 clock = new(0, 1.55f, 0), direction = Vector3.Normalize(new(0, 0.30f, 1));
        var tilt = Compass.Toward(direction);
        s.On(Bone.Body)
            .Use(lacquer).Lathe([new(0, -0.52f), new(0.62f, -0.50f), new(0.92f, -0.32f), new(1.00f, 0), new(0.98f, 0.26f), new(0.80f, 0.30f)],
                clock, tilt, sides: 28);
        s.Use(brass).Ring(clock + direction * 0.27f, 0.92f, 0.115f, direction, 28).Ring(clock - direction * 0.12f, 0.985f, 0.05f, direction, 28, 1.6f);
        s.Use(dial).Lathe([new(0, 0.34f), new(0.5f, 0.325f), new(0.88f, 0.28f), new(0.88f, 0.20f)], clock, tilt, sides: 28);

        // Finds positions on the tilted dial: x to the side, y towards twelve o'clock.
        var up = Vector3.Normalize(Vector3.Cross(direction, Vector3.UnitX));
        Vector3 On(float x, float y, float lift = 0) => clock + Vector3.UnitX * x + up * y + direction * (0.335f - 0.05f * (x * x + y * y) + lift);
        var face = new Vector3(-17, 0, 0);
        s.Line(0).Use(iron);
        for (var i = 0; i < 12; i++)
        {
            var hour = Compass.ClockDirection(i * 30) * 0.73f;
            s.Ball(On(hour.X, hour.Y), i % 3 == 0 ? new(0.045f, 0.085f, 0.03f) : new(0.03f, 0.045f, 0.03f), new(-17, 0, -i * 30), steps: 3);
        }
        s.ForEachSide(side => s.Use(Dark).Ball(On(side * 0.29f, 0.20f), new(0.205f, 0.215f, 0.05f), face)
            .Use(EyeGlow).Ball(On(side * 0.29f, 0.19f, 0.03f), new(0.165f, 0.172f, 0.045f), face)
            .Use(Dark).Ball(On(side * 0.265f, 0.18f, 0.06f), new(0.05f, 0.105f, 0.03f), face));
        s.Line(1).ForEachSide(side => s.Use(iron).Ball(On(side * 0.30f, 0.39f, 0.05f), new(0.25f, 0.065f, 0.09f), new(-17, 0, side * 20)));
        // The nose, and the two hands, which meet under it and curl like a moustache.
        s.On(Bone.Body).Use(copper).Ball(On(0, -0.08f, 0.09f), new(0.135f, 0.12f, 0.14f), face);
        s.ForEachSide(side => s.Use(iron)
            .Tube([On(side * 0.03f, -0.21f, 0.08f), On(side * 0.24f, -0.25f, 0.10f), On(side * 0.44f, -0.20f, 0.09f),
                On(side * 0.56f, -0.05f, 0.08f)], [0.05f, 0.095f, 0.07f, 0.01f], 0.7f, direction));
        s.Line(0).Use(Dark).Ball(On(0, -0.42f), new(0.19f, 0.075f, 0.03f), face, steps: 4)
            .Use("#FFFFFF").ForEachSide(side => s.Ball(On(side * 0.075f, -0.385f, 0.02f), new(0.055f, 0.045f, 0.02f), face, box: 0.4f)).Line(1);

        // Two bells, and between them the hammer that rings them (Hair).
        s.ForEachSide(side =>
        {
            Vector3 bell = new(side * 0.56f, 2.42f, -0.12f), bellDirection = new(side * 0.42f, 1, -0.12f);
            s.Use(iron).Tube([new(side * 0.44f, 2.25f, -0.10f), bell], [0.09f, 0.07f])
                .Use(brass).Lathe([new(0, 0.36f), new(0.20f, 0.33f), new(0.37f, 0.16f), new(0.42f, -0.02f), new(0.34f, -0.02f), new(0.1f, 0.1f)],
                    bell, Compass.Toward(bellDirection), sides: 20);
            s.Use(lacquer).Ball(bell + Vector3.Normalize(bellDirection) * 0.38f, new(0.085f));
        });
        s.On(Bone.Hair).Use(iron).Tube([new(0, 2.38f, -0.10f), new(0, 2.92f, -0.12f)], [0.05f, 0.045f])
            .Use(copper).Ball(new(0, 2.98f, -0.12f), new(0.20f, 0.115f, 0.115f), box: 0.4f);

        // The key on its back (Cape), with a gear around it.
        Vector3 key = new(0, 1.50f, -0.52f);
        s.On(Bone.Cape).Use(brass).Tube([key, key - Vector3.UnitZ * 0.46f], [0.09f, 0.08f]);
        s.ForEachSide(side => s.Ring(key + new Vector3(side * 0.30f, 0, -0.52f), 0.24f, 0.085f, Vector3.UnitZ, 14));
        s.On(Bone.Body).Use(copper).Plate(Parts.Gear(9, 0.46f, 0.36f), 0.06f, new(0, 1.50f, -0.56f));

        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            s.On(arm).Use(copper).Ball(new(side * 1.10f, 1.74f, 0), new(0.30f, 0.28f, 0.30f), steps: 6)
                .Use(brass).Add(Solid.Plate(Parts.Gear(8, 0.30f, 0.22f), 0.07f), new(side * 1.38f, 1.76f, 0), Vector3.One, new(0, 90, 0));
            s.On(arm, p => (1.32f - p.Y) / 0.3f)
                .Use(iron).Tube([new(side * 1.18f, 1.62f, 0), new(side * 1.36f, 1.20f, 0.06f), new(side * 1.38f, 0.92f, 0.16f)],
                    [0.13f, 0.125f, 0.13f]);
            s.On(hand).Use(brass).Ring(new(side * 1.38f, 1.02f, 0.12f), 0.17f, 0.08f, new(0, 1, -0.25f), 14);
            // Fists: boxing gloves of lacquered tin.
            s.Use(lacquer).Ball(new(side * 1.40f, 0.66f, 0.24f), new(0.37f, 0.36f, 0.40f), new(0, 0, side * 6), box: 0.28f, steps: 7)
                .Ball(new(side * 1.12f, 0.74f, 0.40f), new(0.145f, 0.18f, 0.17f), new(0, 0, side * 24), steps: 4);
            s.Use(brass).Ring(new(side * 1.39f, 0.92f, 0.15f), 0.27f, 0.06f, new(0, 1, -0.25f), 16);
            s.On(leg).Use(iron).Tube([new(side * 0.42f, 0.70f, 0), new(side * 0.46f, 0.26f, 0.02f)], [0.15f, 0.15f], steps: 2)
                .Use(brass).Ring(new(side * 0.44f, 0.46f, 0.01f), 0.15f, 0.06f, default, 12)
                .Use(lacquer).Ball(new(side * 0.48f, 0.17f, 0.12f), new(0.30f, 0.18f, 0.42f), new(0, side * 8, 0), box: 0.35f, steps: 6);
        });
        return s;
    }
}
