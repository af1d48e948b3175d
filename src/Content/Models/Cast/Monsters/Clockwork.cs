namespace Content;

/// <summary>Monsters of the third chapter, the clockwork ruin: wild toys in copper, brass and red lacquer.</summary>
public static partial class MonsterRecipes
{
    private static readonly Paint Copper = Paint.Fade("#FF9A62", "#A83A3E", shine: 0.7f), Brass = Paint.Metal("#FFC04A"),
        Lacquer = Paint.Fade("#EE3F5A", "#93204C", shine: 0.5f), Iron = Paint.Metal("#5E3E66", 0.8f);

    /// <summary>The key of a toy, on the cape bone: two loops on a shaft that points back.</summary>
    private static Sculpt Key(this Sculpt s, Vector3 position)
    {
        s.Pivot(Bone.Cape, position.X, position.Y, position.Z).On(Bone.Cape).Use(Brass).Tube([position, position - Vector3.UnitZ * 0.20f], [0.035f, 0.035f], sides: 6);
        return s.ForEachSide(side => s.Ring(position + new Vector3(side * 0.13f, 0, -0.22f), 0.10f, 0.042f, Vector3.UnitZ, 12));
    }

    /// <summary>Archer: a tripod with a spring crossbow across its brow.</summary>
    public static Sculpt Ticker(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.34f, 0).Pivot(Bone.HandL, 0, 0.83f, 0.14f).Pivot(Bone.ArmL, 0, 0.83f, 0)
            .Pivot(Bone.ArmR, 0, 0.83f, 0).Pivot(Bone.LegL, 0.18f, 0.40f, 0.08f).Pivot(Bone.LegR, -0.18f, 0.40f, 0.08f)
            .Pivot(Bone.Tail, 0, 0.40f, -0.18f);
        Vector3 head = new(0, 0.50f, 0), size = new(0.29f, 0.22f, 0.26f);
        s.On(Bone.Body).Use(Paint.Fade("#A868B4", "#54306E", shine: 0.7f)).Ball(head, size, box: 0.25f, taper: 0.08f, steps: 6)
            .Use(Brass).Lathe([new(0.27f, -0.035f), new(0.315f, -0.03f), new(0.315f, 0.03f), new(0.27f, 0.035f)], head + new Vector3(0, -0.13f, 0),
                size: new(1, 1, 0.9f), sides: 16, steps: 1);
        s.ForEachSide(side =>
        {
            // Lenses that face up a little.
            Vector3 eye = head + new Vector3(side * 0.125f, 0.015f, 0.245f);
            s.Use(Brass).Lathe([new(0.03f, -0.04f), new(0.105f, -0.04f), new(0.115f, 0.04f), new(0.08f, 0.045f)], eye, new(66, side * 8, 0),
                sides: 12, steps: 1);
            s.Line(0).Use(EyeGlow).Ball(eye + new Vector3(side * 0.005f, 0.015f, 0.03f), new(0.082f, 0.082f, 0.03f), new(-24, side * 8, 0))
                .Use(Dark).Ball(eye + new Vector3(side * -0.008f, 0.022f, 0.058f), new(0.026f, 0.04f, 0.014f), new(-24, side * 8, 0))
                .Line(1);
            s.Use(Lacquer).Ball(eye + new Vector3(side * 0.01f, 0.085f, 0.035f), new(0.115f, 0.036f, 0.06f), new(-24, side * 8, side * 24), steps: 3);
        });
        foreach (var (bone, yaw) in new[] { (Bone.LegL, 48f), (Bone.LegR, -48f), (Bone.Tail, 180f) })
        {
            var direction = Compass.Direction(yaw);
            s.On(bone).Use(Iron)
                .Tube([new Vector3(0, 0.40f, 0) + direction * 0.18f, new Vector3(0, 0.40f, 0) + direction * 0.36f, new Vector3(0, 0.06f, 0) + direction * 0.46f],
                    [0.055f, 0.055f, 0.05f], steps: 2).Use(Brass).Ball(new Vector3(0, 0.39f, 0) + direction * 0.36f, new(0.075f), steps: 3)
                .Ball(new Vector3(0, 0.04f, 0) + direction * 0.47f, new(0.08f, 0.04f, 0.08f), steps: 3);
        }
        s.On(Bone.HandL).Use(Iron).Tube([new(0, 0.80f, -0.20f), new(0, 0.80f, 0.20f)], [0.075f, 0.065f]);
        s.ForEachSide(side => s.Use(Brass)
            .Tube([new(0, 0.83f, 0.16f), new(side * 0.22f, 0.85f, 0.21f), new(side * 0.44f, 0.85f, 0.12f), new(side * 0.60f, 0.85f, -0.04f)],
                [0.06f, 0.055f, 0.045f, 0.03f]).Use(Lacquer).Ball(new(side * 0.60f, 0.85f, -0.03f), new(0.065f), steps: 3));
        s.On(Bone.HandL, p => 1 - MathF.Abs(p.X) / 0.52f).Line(0)
            .Use("#FFF3DC").Tube([new(-0.57f, 0.86f, -0.02f), new(0, 0.87f, -0.06f), new(0.57f, 0.86f, -0.02f)], [0.014f, 0.014f, 0.014f], sides: 5,
                steps: 1).Line(1);
        s.On(Bone.ArmR).Use("#7A3B32").Tube([new(0, 0.89f, -0.10f), new(0, 0.89f, 0.26f)], [0.026f, 0.026f], sides: 5)
            .Use(Paint.Light("#FF3D7F", 0.9f)).Add(Solid.Lathe([new(0, 0), new(0.085f, 0.02f), new(0, 0.22f)], 5, 1), new(0, 0.89f, 0.24f),
                Vector3.One, new(90, 0, 0), flatShade: true);
        return s.Key(new(0, 0.52f, -0.24f));
    }

    /// <summary>Charger: a spinning top with a saw for a brim.</summary>
    public static Sculpt Whizz(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.02f, 0).Pivot(Bone.Head, 0, 0.44f, 0).Pivot(Bone.Cape, 0, 0.30f, 0);
        s.On(Bone.Cape).Use(Iron).Lathe([new(0, 0), new(0.05f, 0.03f), new(0.09f, 0.12f)], sides: 8, steps: 1)
            .Use(Lacquer).Lathe([new(0.06f, 0.10f), new(0.20f, 0.18f), new(0.36f, 0.30f), new(0.40f, 0.37f), new(0.26f, 0.43f)], sides: 18,
                steps: 1);
        s.Use(Brass).Lathe([new(0.34f, 0.29f), new(0.435f, 0.32f), new(0.435f, 0.36f), new(0.34f, 0.385f)], sides: 18, steps: 1);
        foreach (var spoke in Compass.Spokes(9))
            s.Use(Paint.Metal("#FFE9D0"))
                .Add(Solid.Plate([new(-0.11f, -0.03f), new(-0.06f, 0.10f), new(0.14f, 0.17f), new(0.08f, 0.04f), new(0.12f, -0.03f)], 0.03f,
                    isSharp: true), spoke.At(0.42f, 0.34f), Vector3.One, new(90, spoke.Yaw, 0), flatShade: true);
        Vector3 head = new(0, 0.60f, 0.02f), size = new(0.29f, 0.25f, 0.28f);
        s.On(Bone.Head).Use(Paint.Fade("#FFF6E4", "#F2BFA0", shine: 0.6f)).Ball(head, size, box: 0.1f, steps: 6)
            .AngryEyes(head, size, 25, 12, 0.085f, Lacquer);
        s.Line(0).Use(Dark).Spot(head, size, 0, -16, new(0.12f, 0.04f, 0.03f), steps: 4)
            .Use("#FFF6E0").ForEachSide(side => s.Spot(head, size, side * 9, -13, new(0.022f, 0.028f, 0.012f), lift: 0.02f)).Line(1);
        s.Use(Brass).Lathe([new(0.26f, -0.03f), new(0.31f, -0.02f), new(0.30f, 0.03f), new(0.25f, 0.03f)], head + new Vector3(0, -0.18f, -0.01f),
            sides: 16, steps: 1);
        s.Line(0).Use(Lacquer).Ring(head + new Vector3(0, 0.145f, 0), 0.262f, 0.028f, default, 14).Line(1);
        return s.Tube([head + new Vector3(0, 0.22f, -0.04f), head + new Vector3(0, 0.42f, -0.07f)], [0.065f, 0.045f], steps: 2)
            .Use(Lacquer).Ball(head + new Vector3(0, 0.47f, -0.08f), new(0.11f, 0.10f, 0.11f));
    }

    /// <summary>Summoner: a jack-in-the-box; its lid (Cape) closes before it jumps out and summons others.</summary>
    public static Sculpt Poppet(float detail)
    {
        Paint face = Paint.Fade("#FFF6E4", "#F2BFA4"), left = Paint.Grow("#C92F55", "#FF7A8C"), right = Paint.Grow("#F2902A", "#FFDF7A");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.02f, 0).Pivot(Bone.Head, 0, 0.62f, 0).Pivot(Bone.Cape, 0, 0.46f, -0.26f);
        s.On(Bone.Body).Use(Lacquer).Ball(new(0, 0.25f, 0), new(0.30f, 0.22f, 0.28f), box: 0.85f);
        s.Use(Brass).Ball(new(0, 0.05f, 0), new(0.325f, 0.05f, 0.305f), box: 0.8f, steps: 4);
        foreach (var z in new[] { -0.27f, 0.27f })
            s.Ball(new(0, 0.45f, z), new(0.325f, 0.038f, 0.04f), box: 0.6f, steps: 4);
        s.ForEachSide(side => s.Ball(new(side * 0.29f, 0.45f, 0), new(0.04f, 0.038f, 0.30f), box: 0.6f, steps: 4));
        s.Line(0).Use("#3A1530").Ball(new(0, 0.455f, 0), new(0.25f, 0.012f, 0.23f), box: 0.8f, steps: 3);
        s.Use(Paint.Metal("#FFD86A")).Plate(Parts.Star(5, 0.13f, 0.06f), 0.03f, new(0, 0.25f, 0.285f)).Line(1);
        s.On(Bone.Cape).Use(Lacquer).Ball(new(0, 0.72f, -0.36f), new(0.30f, 0.27f, 0.035f), new(-14, 0, 0), box: 0.7f, steps: 4)
            .Use(Brass).Ball(new(0, 0.97f, -0.425f), new(0.31f, 0.035f, 0.05f), new(-14, 0, 0), box: 0.6f, steps: 4);
        // The lower end of the spring follows the box, the upper end the head.
        s.On(Bone.Body, p => (p.Y - 0.42f) / 0.30f)
            .Use(Paint.Metal("#E8D0E0"))
            .Tube([.. Enumerable.Range(0, 17)
                .Select(i => new Vector3(MathF.Sin(i * 1.25f) * 0.13f, 0.40f + i * 0.021f, MathF.Cos(i * 1.25f) * 0.13f))],
                [.. Enumerable.Repeat(0.028f, 17)], sides: 5, steps: 1);
        Vector3 head = new(0, 0.94f, 0.02f), size = new(0.27f, 0.25f, 0.25f);
        s.On(Bone.Head);
        foreach (var spoke in Compass.Spokes(8, 22.3f))
            s.Use(spoke.Index % 2 == 0 ? "#F2902A" : "#E0406A")
                .Tube([spoke.At(0.06f, 0.74f), spoke.At(0.24f, 0.75f), spoke.At(0.38f, 0.66f)], [0.06f, 0.10f, 0.008f], 0.35f, Vector3.UnitY,
                    sides: 6, steps: 2);
        s.Use(face).Ball(head, size, steps: 6).AngryEyes(head, size, 25, 6, 0.08f, "#93204C");
        s.Line(0).Use("#E8366A").ForEachSide(side => s.Spot(head, size, side * 42, -14, new(0.055f, 0.05f, 0.02f)))
            .Use("#93204C").Spot(head, size, 0, -28, new(0.095f, 0.028f, 0.02f))
            .Line(1).Use("#E8366A").Spot(head, size, 0, -8, new(0.048f, 0.048f, 0.05f), steps: 4);
        s.ForEachSide(side => s.Use(side > 0 ? left : right)
            .Ball(head + new Vector3(side * 0.10f, 0.10f, -0.05f), new(0.215f, 0.22f, 0.265f), new(0, 0, side * -12))
            .Tube([head + new Vector3(side * 0.12f, 0.22f, -0.05f), head + new Vector3(side * 0.32f, 0.38f, -0.06f),
                head + new Vector3(side * 0.54f, 0.28f, -0.04f), head + new Vector3(side * 0.60f, 0.08f, 0)], [0.17f, 0.13f, 0.08f, 0.04f], steps: 3)
            .Use(Brass).Ball(head + new Vector3(side * 0.61f, 0.03f, 0.01f), new(0.075f)));
        return s;
    }

    /// <summary>Bomber: a kettle that is about to boil over; its lid (Head) rattles.</summary>
    public static Sculpt Steamer(float detail)
    {
        Paint glow = Paint.Light("#FF7A2A");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.12f, 0).Pivot(Bone.Tool, 0, 0.36f, 0).Pivot(Bone.Head, 0, 0.66f, -0.04f)
            .Boots(Iron, 0.16f, 1.1f);
        Vector3 pot = new(0, 0.40f, 0), size = new(0.37f, 0.30f, 0.35f);
        s.On(Bone.Body).Use(Copper).Ball(pot, size, box: 0.1f, taper: -0.08f, steps: 7).AngryEyes(pot, size, 24, 18, 0.085f, Iron);
        s.Use(Brass).Lathe([new(0.33f, -0.03f), new(0.375f, -0.02f), new(0.37f, 0.03f), new(0.32f, 0.03f)], new(0, 0.20f, 0),
            size: new(1, 1, 0.95f), steps: 1)
            .Lathe([new(0.16f, 0.62f), new(0.25f, 0.63f), new(0.235f, 0.69f), new(0.15f, 0.69f)], new(0, 0, -0.02f), steps: 1);
        // A grate for a mouth, fire behind it.
        s.Line(0).Use(Dark).Spot(pot, size, 0, -12, new(0.155f, 0.078f, 0.03f), steps: 4)
            .Use(glow).Spot(pot, size, 0, -12, new(0.13f, 0.056f, 0.03f), lift: 0.012f, steps: 4).Use(Dark);
        for (var i = -1; i < 2; i++) s.Spot(pot, size, i * 10, -12, new(0.014f, 0.062f, 0.02f), lift: 0.034f);
        s.Line(1).Use(Copper).Tube([new(0.30f, 0.36f, 0.02f), new(0.50f, 0.42f, 0.04f), new(0.54f, 0.60f, 0.06f), new(0.66f, 0.72f, 0.08f)],
            [0.13f, 0.10f, 0.075f, 0.06f]).Use(Brass).Tube([new(0.64f, 0.70f, 0.08f), new(0.69f, 0.75f, 0.085f)], [0.085f, 0.09f]);
        s.Use(Iron).Tube([new(-0.28f, 0.56f, -0.08f), new(-0.34f, 0.82f, -0.12f), new(-0.16f, 1.02f, -0.14f), new(0.16f, 1.02f, -0.14f),
            new(0.34f, 0.82f, -0.12f), new(0.28f, 0.56f, -0.08f)], [0.035f, 0.04f, 0.04f, 0.04f, 0.04f, 0.035f], steps: 3)
            .Use(Lacquer).Tube([new(-0.15f, 1.025f, -0.14f), new(0.15f, 1.025f, -0.14f)], [0.07f, 0.07f], steps: 2);
        return s.On(Bone.Head)
            .Use(Copper).Lathe([new(0, 0.12f), new(0.14f, 0.09f), new(0.215f, 0), new(0.12f, -0.02f)], new(0, 0.69f, -0.02f), sides: 14)
            .Use(Lacquer).Ball(new(0, 0.85f, -0.02f), new(0.065f));
    }
}
