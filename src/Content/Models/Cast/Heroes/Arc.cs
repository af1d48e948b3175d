namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: a calm monk on a small storm cloud (Extra), a ring of drums floating behind his back (Tail).</summary>
    public static Sculpt Arc(float detail)
    {
        Paint saffron = Paint.Fade(top: "#FFD24A", bottom: "#F08A24"), white = Paint.Fade(top: "#FFFDF0", bottom: "#D9CDEB"),
            storm = Paint.Fade(top: "#B9B4EC", bottom: "#5F58A8"),
            gold = Paint.Metal("#FFC64B"), lacquer = Paint.Fade(top: "#5A4BB8", bottom: "#372C7C"), skin = "#D79B6B",
                bolt = Paint.Light("#FFE94A", glow: 0.85f),
            bead = Paint.Metal("#7A3B32");
        Vector3 hub = Up(1.14f).Back(0.46f);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Arms(sleeve: white, glove: skin, cuff: gold)
            .Pivot(Bone.Tail, hub)
            .Pivot(Bone.Extra, Up(0.15f));

        // Crossed legs under a wide robe, a sash over one shoulder, a string of beads.
        s.BothSides(() => s.On(Bone.LegL).Use(saffron).Tube([
            (Left(0.10f).Up(0.42f).Ahead(0.02f), radius: 0.15f),
            (Left(0.36f).Up(0.36f).Ahead(0.16f), 0.14f),
            (Left(0.14f).Up(0.33f).Ahead(0.30f), 0.10f),
        ], steps: 3).Use(skin).Ball(Left(0.10f).Up(0.30f).Ahead(0.36f), width: 0.19f, height: 0.12f, depth: 0.15f, Turned(left: 24, leanRight: 8)));
        s.On(Bone.Body).Use(white).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.40f, box: 0.2f, taper: -0.08f);
        s.Use(saffron).Lathe([(radius: 0.20f, height: 0.62f), (0.265f, 0.55f), (0.28f, 0.42f), (0.34f, 0.34f), (0.20f, 0.34f)]);
        s.ForEachSide(face => s.Cloth((u, v) =>
            new(0.27f - 0.52f * v + u * 0.03f, 0.80f - 0.28f * v + u * 0.12f, face * (0.03f + 0.225f * MathF.Sin(v * MathF.PI))), halfThickness: 0.03f,
            columns: 3, rows: 8));
        foreach (var (i, yaw) in Compass.Spokes(count: 9))
        {
            var direction = Compass.Direction(yaw);
            s.Use(i == 0 ? gold : bead).Ball(Left(direction.X * 0.28f).Up(0.775f - direction.Z * 0.085f).Ahead(direction.Z * 0.26f),
                radius: i == 0 ? 0.09f : 0.076f, steps: 3);
        }

        // A bare head: a bolt on the brow, long ears with rings.
        s.Face(skin, iris: "#F5B93A", brow: "#5B3444", tilt: -8).ClosedEyes("#D79B6B");
        // Stubble on the shaved head.
        s.Use(Paint.Fade(top: "#B98478", bottom: "#9A6C70")).Ball(Body.Head.Up(0.085f).Back(0.04f), width: 0.894f, height: 0.76f, depth: 0.81f, steps: 7);
        s.BothSides(() => s.Use(skin).Ball(Left(0.455f).Up(0.98f).Back(0.01f), width: 0.10f, height: 0.24f, depth: 0.12f, steps: 3)
            .Use(gold).Ball(Left(0.465f).Up(0.85f), radius: 0.055f));
        s.Use(bolt, outline: 0).Plate(Parts.Bolt, halfThickness: 0.035f, Up(1.445f).Ahead(0.245f), Turned(back: 48), size: 1.25f)
            .Plate(Parts.Bolt, halfThickness: 0.022f, Up(1.41f).Back(0.372f), Turned(back: 143), size: 1.15f);

        // One drum, set seven times into a ring that leans back, so that the skins show from above.
        var drum = new Sculpt(detail)
            .Use(lacquer).Lathe([(radius: 0.14f, height: -0.10f), (0.185f, 0), (0.14f, 0.10f)], rotation: Turned(forward: 90), sides: 12);
        drum.ForEachSide(face => drum.Use(gold).Lathe([(radius: 0.13f, height: 0.08f), (0.185f, 0.075f), (0.175f, 0.125f), (0.13f, 0.125f)],
            rotation: Turned(forward: face * 90), sides: 12, steps: 1)
            .Use(Paint.Light("#FFF6DC", glow: 0.35f)).Lathe([(radius: 0.15f, height: 0.09f), (0.10f, 0.115f), (0, 0.12f)],
                rotation: Turned(forward: face * 90), sides: 12, steps: 1)
            .Use(Paint.Light("#FFB52E", glow: 0.7f), outline: 0).Plate(Parts.Bolt, halfThickness: 0.02f, Ahead(face * 0.115f)));
        var tilt = Compass.RotationMatrix(new(-16, 0, 0));
        s.On(Bone.Tail).Use(gold);
        for (var i = 0; i < 7; i++)
        {
            Vector3 DrumPosition(float n) => hub + Vector3.Transform(Compass.ClockDirection(n * 360 / 7) * 0.72f, tilt);
            s.Tube([
                (DrumPosition(n: i + 0.2f), radius: 0.02f),
                (DrumPosition(n: i + 0.5f), 0.032f),
                (DrumPosition(n: i + 0.8f), 0.02f),
            ], sides: 5, steps: 1);
            s.AddCopy(drum, DrumPosition(i), Compass.RotationMatrix(new(0, 0, i * -360f / 7)) * tilt, Bone.Tail, 1.12f);
        }

        // The cloud he sits on.
        s.On(Bone.Extra).Use(storm);
        foreach (var (x, y, z, size) in new[]
        {
            (0f, 0.17f, 0.05f, 0.30f),
            (0.33f, 0.17f, 0.08f, 0.21f),
            (-0.33f, 0.15f, 0.04f, 0.22f),
            (0.14f, 0.14f, 0.30f, 0.19f),
            (-0.16f, 0.16f, 0.29f, 0.20f),
            (0.12f, 0.16f, -0.26f, 0.22f),
            (-0.20f, 0.15f, -0.24f, 0.20f),
        })
            s.Ball(Left(x).Up(y).Ahead(z), width: 2 * size, height: size * 1.44f, depth: 2 * size, steps: size > 0.21f ? 4 : 3);
        s.Use(bolt).ForEachSide(side =>
            s.Plate(Parts.Bolt, halfThickness: 0.03f, Left(side * 0.22f).Up(0.02f).Ahead(0.30f), Turned(leanRight: side * 14), size: 1.1f));

        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            s.On(side > 0 ? Bone.HandL : Bone.Tool).Use(bead).Tube([(grip - Vector3.UnitZ * 0.12f, radius: 0.028f), (grip + Vector3.UnitZ * 0.36f, 0.028f)]);
            s.Use(white).Ball(grip.Ahead(0.42f), width: 0.19f, height: 0.19f, depth: 0.22f).Use(gold).Ball(grip.Ahead(0.33f), radius: 0.05f);
        });
        return s;
    }
}
