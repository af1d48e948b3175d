namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: a calm monk on a small storm cloud (Extra), a ring of drums floating behind his back (Tail).</summary>
    public static Sculpt Arc(float detail)
    {
        Paint saffron = Paint.Fade("#FFD24A", "#F08A24"), white = Paint.Fade("#FFFDF0", "#D9CDEB"), storm = Paint.Fade("#B9B4EC", "#5F58A8"),
            gold = Paint.Metal("#FFC64B"), lacquer = Paint.Fade("#5A4BB8", "#372C7C"), skin = "#D79B6B", bolt = Paint.Light("#FFE94A", 0.85f),
            bead = Paint.Metal("#7A3B32");
        Vector3 hub = new(0, 1.14f, -0.46f);
        var s = new Sculpt(detail).HeroPivots().Arms(white, skin, gold).Pivot(Bone.Tail, hub.X, hub.Y, hub.Z).Pivot(Bone.Extra, 0, 0.15f, 0);

        // Crossed legs under a wide robe, a sash over one shoulder, a string of beads.
        s.ForEachSide(side => s.On(side > 0 ? Bone.LegL : Bone.LegR)
            .Use(saffron).Tube([new(side * 0.10f, 0.42f, 0.02f), new(side * 0.36f, 0.36f, 0.16f), new(side * 0.14f, 0.33f, 0.30f)],
                [0.15f, 0.14f, 0.10f], steps: 3)
            .Use(skin).Ball(new(side * 0.10f, 0.30f, 0.36f), new(0.095f, 0.06f, 0.075f), new(0, side * 24, side * 8)));
        s.On(Bone.Body).Use(white).Ball(new(0, 0.60f, 0), new(0.245f, 0.25f, 0.20f), box: 0.2f, taper: -0.08f);
        s.Use(saffron).Lathe([new(0.20f, 0.62f), new(0.265f, 0.55f), new(0.28f, 0.42f), new(0.34f, 0.34f), new(0.20f, 0.34f)]);
        s.ForEachSide(face => s.Cloth((u, v) => new(0.27f - 0.52f * v + u * 0.03f, 0.80f - 0.28f * v + u * 0.12f,
            face * (0.03f + 0.225f * MathF.Sin(v * MathF.PI))), 0.03f, 3, 8));
        foreach (var (i, yaw) in Compass.Spokes(9))
        {
            var direction = Compass.Direction(yaw);
            s.Use(i == 0 ? gold : bead).Ball(new(direction.X * 0.28f, 0.775f - direction.Z * 0.085f, direction.Z * 0.26f), new(i == 0 ? 0.09f : 0.076f), steps: 3);
        }

        // A bare head: a bolt on the brow, long ears with rings.
        s.Face(skin, "#F5B93A", "#5B3444", tilt: -8).ClosedEyes("#D79B6B");
        // Stubble on the shaved head.
        s.Use(Paint.Fade("#B98478", "#9A6C70")).Ball(Body.Head + new Vector3(0, 0.085f, -0.04f), new(0.447f, 0.380f, 0.405f), steps: 7);
        s.ForEachSide(side => s.Use(skin).Ball(new(side * 0.455f, 0.98f, -0.01f), new(0.05f, 0.12f, 0.06f), steps: 3)
            .Use(gold).Ball(new(side * 0.465f, 0.85f, 0), new(0.055f)));
        s.Line(0).Use(bolt).Plate(Parts.Bolt, 0.035f, new(0, 1.445f, 0.245f), new(-48, 0, 0), size: 1.25f)
            .Plate(Parts.Bolt, 0.022f, new(0, 1.41f, -0.372f), new(-143, 0, 0), size: 1.15f).Line(1);

        // One drum, set seven times into a ring that leans back, so that the skins show from above.
        var drum = new Sculpt(detail).Use(lacquer).Lathe([new(0.14f, -0.10f), new(0.185f, 0), new(0.14f, 0.10f)], rotation: new(90, 0, 0), sides: 12);
        drum.ForEachSide(face => drum.Use(gold).Lathe([new(0.13f, 0.08f), new(0.185f, 0.075f), new(0.175f, 0.125f), new(0.13f, 0.125f)],
            rotation: new(face * 90, 0, 0), sides: 12, steps: 1)
            .Use(Paint.Light("#FFF6DC", 0.35f)).Lathe([new(0.15f, 0.09f), new(0.10f, 0.115f), new(0, 0.12f)], rotation: new(face * 90, 0, 0), sides: 12,
                steps: 1).Line(0).Use(Paint.Light("#FFB52E", 0.7f)).Plate(Parts.Bolt, 0.02f, new(0, 0, face * 0.115f)).Line(1));
        var tilt = Compass.RotationMatrix(new(-16, 0, 0));
        s.On(Bone.Tail).Use(gold);
        for (var i = 0; i < 7; i++)
        {
            Vector3 DrumPosition(float n) => hub + Vector3.Transform(Compass.ClockDirection(n * 360 / 7) * 0.72f, tilt);
            s.Tube([DrumPosition(i + 0.2f), DrumPosition(i + 0.5f), DrumPosition(i + 0.8f)], [0.02f, 0.032f, 0.02f], sides: 5, steps: 1);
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
            s.Ball(new(x, y, z), new(size, size * 0.72f, size), steps: size > 0.21f ? 4 : 3);
        s.Use(bolt).ForEachSide(side => s.Plate(Parts.Bolt, 0.03f, new(side * 0.22f, 0.02f, 0.30f), new(0, 0, side * 14), size: 1.1f));

        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            s.On(side > 0 ? Bone.HandL : Bone.Tool)
                .Use(bead).Tube([grip - Vector3.UnitZ * 0.12f, grip + Vector3.UnitZ * 0.36f], [0.028f, 0.028f]);
            s.Use(white).Ball(grip + new Vector3(0, 0, 0.42f), new(0.095f, 0.095f, 0.11f))
                .Use(gold).Ball(grip + new Vector3(0, 0, 0.33f), new(0.05f));
        });
        return s;
    }
}
