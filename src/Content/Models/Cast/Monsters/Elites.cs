namespace Content;

/// <summary>One elite for each chapter, with something heavy in its right hand: a maul, an anchor, a clapper.</summary>
public static partial class MonsterRecipes
{
    /// <summary>Sunken garden: a horned brute in gilded plates with a stone maul, broad-shouldered and twice as large as an imp.</summary>
    public static Sculpt Brute(float detail)
    {
        Paint skin = Paint.Fade("#C2457E", "#7A2458"), plate = Paint.Metal("#4A3A66", 0.8f), gold = Paint.Metal("#FFC64B"),
            stone = Paint.Fade("#A896B4", "#6A5878");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.45f, 0).Pivot(Bone.Head, 0, 1.05f, 0.2f).Pivot(Bone.ArmL, 0.50f, 1.05f, 0)
            .Pivot(Bone.HandL, 0.70f, 0.72f, 0).Pivot(Bone.ArmR, -0.50f, 1.05f, 0).Pivot(Bone.HandR, -0.70f, 0.72f, 0)
            .Pivot(Bone.Tool, -0.76f, 0.42f, 0.10f).Pivot(Bone.LegL, 0.22f, 0.45f, 0).Pivot(Bone.LegR, -0.22f, 0.45f, 0);
        s.On(Bone.Body).Use(skin).Ball(new(0, 0.82f, 0), new(0.52f, 0.46f, 0.40f), box: 0.15f, taper: 0.12f, steps: 7)
            .Use(Paint.Fade("#F2A0A8", "#C46A84")).Ball(new(0, 0.70f, 0.12f), new(0.38f, 0.34f, 0.32f));
        s.Use(gold).Ball(new(0, 0.46f, 0), new(0.46f, 0.07f, 0.38f), box: 0.4f)
            .Use(Paint.Light("#FF4F6E", 0.6f)).Ball(new(0, 0.46f, 0.39f), new(0.09f, 0.08f, 0.04f), steps: 5);
        s.Use(plate).Lathe([new(0, 0.20f), new(0.30f, 0.12f), new(0.48f, -0.08f), new(0.42f, -0.12f)], new(0, 1.12f, -0.14f), new(-18, 0, 0));
        Vector3 head = new(0, 1.20f, 0.26f), size = new(0.33f, 0.29f, 0.29f);
        s.On(Bone.Head).Use(skin).Ball(head, size, box: 0.15f, steps: 6).AngryEyes(head, size, 24, 8, 0.075f, "#5A1A44");
        s.Use(Paint.Fade("#D85A8C", "#9A2F64")).Ball(head + new Vector3(0, -0.12f, 0.10f), new(0.27f, 0.14f, 0.24f), box: 0.2f);
        s.ForEachSide(side => s.Use(Horn)
            .Tube([head + new Vector3(side * 0.17f, -0.12f, 0.30f), head + new Vector3(side * 0.21f, 0.0f, 0.38f),
                head + new Vector3(side * 0.19f, 0.10f, 0.38f)], [0.05f, 0.045f, 0.008f])
            .Tube([head + new Vector3(side * 0.22f, 0.16f, 0), head + new Vector3(side * 0.52f, 0.24f, 0),
                head + new Vector3(side * 0.66f, 0.46f, 0.10f), head + new Vector3(side * 0.56f, 0.66f, 0.22f)], [0.115f, 0.11f, 0.075f, 0.008f])
            .Use(gold).Tube([head + new Vector3(side * 0.43f, 0.215f, 0), head + new Vector3(side * 0.53f, 0.26f, 0.01f)], [0.125f, 0.12f]));
        s.ForEachSide(side =>
        {
            var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
            s.On(arm, p => (0.85f - p.Y) / 0.2f)
                .Use(skin).Tube([new(side * 0.46f, 1.05f, 0), new(side * 0.70f, 0.75f, 0), new(side * 0.76f, 0.50f, 0.08f)], [0.18f, 0.16f, 0.17f]);
            s.On(arm).Use(plate).Ball(new(side * 0.56f, 1.12f, 0), new(0.28f, 0.19f, 0.27f), new(0, 0, side * -32), box: 0.1f)
                .Use(gold).Tube([new(side * 0.62f, 1.22f, 0), new(side * 0.76f, 1.46f, 0)], [0.09f, 0.008f], steps: 2);
            s.On(hand).Use(gold).Ball(new(side * 0.745f, 0.58f, 0.05f), new(0.19f, 0.07f, 0.19f), box: 0.3f)
                .Use(skin).Ball(new(side * 0.77f, 0.42f, 0.10f), new(0.17f, 0.16f, 0.17f), box: 0.2f);
            s.On(side > 0 ? Bone.LegL : Bone.LegR)
                .Use(skin).Tube([new(side * 0.22f, 0.50f, 0), new(side * 0.24f, 0.15f, 0)], [0.19f, 0.16f], steps: 2)
                .Use(plate).Ball(new(side * 0.25f, 0.11f, 0.06f), new(0.19f, 0.12f, 0.25f), box: 0.25f);
        });
        Vector3 grip = new(-0.77f, 0.42f, 0.10f);
        s.On(Bone.Tool).Use("#6B3B2E").Tube([grip - Vector3.UnitZ * 0.35f, grip + Vector3.UnitZ * 0.95f], [0.06f, 0.06f]);
        s.Use(stone).Ball(grip + new Vector3(0, 0, 1.05f), new(0.34f, 0.24f, 0.24f), box: 0.55f, steps: 6)
            .Use(gold).Ball(grip + new Vector3(0, 0, 1.05f), new(0.12f, 0.265f, 0.265f), box: 0.5f);
        return s.ForEachSide(side => s.Use(Horn).Tube([grip + new Vector3(side * 0.30f, 0, 1.05f), grip + new Vector3(side * 0.50f, 0, 1.05f)],
            [0.11f, 0.008f], steps: 2));
    }

    /// <summary>Ice cave: a walrus in an admiral's coat, who fights with an anchor.</summary>
    public static Sculpt Blubbard(float detail)
    {
        Paint skin = Paint.Fade("#D88AA0", "#8A4270"), pale = Paint.Fade("#FFE6DC", "#E8A8AE"), coat = Paint.Fade("#D8305A", "#6E1648"),
            gold = Paint.Metal("#FFC64B"), ivory = Paint.Grow("#E8C49A", "#FFFBEE"), iron = Paint.Metal("#6A4A78", 0.8f),
            felt = Paint.Fade("#5A2A6E", "#331440");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.34f, 0).Pivot(Bone.Head, 0, 1.18f, 0.10f).Pivot(Bone.ArmL, 0.50f, 1.02f, 0)
            .Pivot(Bone.HandL, 0.76f, 0.72f, 0.04f).Pivot(Bone.ArmR, -0.50f, 1.02f, 0).Pivot(Bone.HandR, -0.76f, 0.72f, 0.04f)
            .Pivot(Bone.Tool, -0.84f, 0.46f, 0.14f).Pivot(Bone.LegL, 0.26f, 0.30f, 0).Pivot(Bone.LegR, -0.26f, 0.30f, 0)
            .Pivot(Bone.Cape, 0, 0.50f, -0.42f);

        // A pear-shaped body, an open coat that is too tight to close, and the coat's tails.
        s.On(Bone.Body).Use(skin).Ball(new(0, 0.72f, 0.04f), new(0.58f, 0.56f, 0.50f), taper: -0.14f, steps: 7)
            .Use(pale).Ball(new(0, 0.66f, 0.17f), new(0.46f, 0.46f, 0.42f), taper: -0.1f, steps: 6);
        Vector3 Coat(float u, float v, float extraRadius = 0)
        {
            var (sin, cos) = MathF.SinCos(u * (2.45f - 0.25f * v));
            var radius = 0.40f + extraRadius + 0.26f * MathF.Sin(0.3f + v * 1.75f);
            return new(sin * radius * 1.02f, 1.16f - 0.76f * v, -cos * radius * 0.90f + 0.04f);
        }
        s.Use(coat).Cloth((u, v) => Coat(u, v), 0.03f, 18, 6);
        s.Use(gold).ForEachSide(side => s.Tube([.. Enumerable.Range(0, 6).Select(i => Coat(side, i / 5f, extraRadius: 0.02f))],
            [0.035f, 0.035f, 0.035f, 0.035f, 0.035f, 0.035f], sides: 6, steps: 2));
        s.ForEachSide(side => s.On(Bone.Cape)
            .Use(coat).Cloth((u, v) => new(side * (0.20f + 0.10f * v) + u * (0.20f - 0.07f * v), 0.56f - 0.40f * v, -0.46f - 0.26f * v), 0.03f, 4,
                4));

        // Head: eyes above two cushions of whiskers, tusks down to the belly.
        Vector3 head = new(0, 1.36f, 0.20f), headSize = new(0.42f, 0.37f, 0.36f);
        s.On(Bone.Head).Use(skin).Ball(head, headSize, steps: 7).AngryEyes(head, headSize, 25, 12, 0.092f, "#6E2C58");
        s.ForEachSide(side =>
        {
            Vector3 cheek = head + new Vector3(side * 0.17f, -0.14f, 0.30f), cheekSize = new(0.215f, 0.17f, 0.18f);
            s.Use(pale).Ball(cheek, cheekSize, new(0, 0, side * -10), steps: 5).Line(0).Use("#8A4270");
            foreach (var (yaw, pitch) in new[] { (10, 10), (38, 2), (18, -18), (48, -24) })
                s.Spot(cheek, cheekSize, side * yaw, pitch, new(0.018f, 0.018f, 0.012f));
            s.Line(1).Use(ivory)
                .Tube([cheek + new Vector3(side * 0.01f, -0.08f, 0.04f), cheek + new Vector3(side * 0.05f, -0.34f, 0.12f),
                    cheek + new Vector3(side * 0.01f, -0.62f, 0.10f)], [0.075f, 0.065f, 0.01f]);
            s.Use(skin).Tube([cheek + new Vector3(side * 0.12f, -0.02f, 0.06f), cheek + new Vector3(side * 0.34f, -0.06f, 0.08f),
                cheek + new Vector3(side * 0.46f, 0.06f, 0.04f)], [0.05f, 0.045f, 0.008f], steps: 3);
        });
        s.Use("#4A1A40").Ball(head + new Vector3(0, -0.03f, 0.46f), new(0.095f, 0.07f, 0.06f));
        // The hat lies across the head, so that its whole arc shows from above.
        Vector2[] brim = [new(-0.72f, -0.10f), new(-0.60f, 0.10f), new(-0.34f, 0.30f), new(0, 0.40f), new(0.34f, 0.30f), new(0.60f, 0.10f),
            new(0.72f, -0.10f), new(0.40f, 0.0f), new(0, 0.03f), new(-0.40f, 0.0f)];
        s.Use(felt).Ball(head + new Vector3(0, 0.30f, -0.06f), new(0.34f, 0.20f, 0.30f));
        foreach (var (z, pitch) in new[] { (0.12f, -20f), (-0.20f, 16f) })
            s.Use(felt).Plate(brim, 0.085f, head + new Vector3(0, 0.28f, z), new(pitch, 0, 0), new(-0.3f, 0.14f), new(0.3f, 0.14f));
        s.Use(gold).Tube([.. Enumerable.Range(0, 7).Select(i => brim[i])
            .Select(b => head + new Vector3(b.X * 1.01f, 0.29f + b.Y * 0.95f, 0.13f - b.Y * 0.36f))],
            [0.035f, 0.04f, 0.04f, 0.045f, 0.04f, 0.04f, 0.035f], sides: 6, steps: 2);
        s.Disc(head + new Vector3(0, 0.44f, 0.19f), 0.105f, 0.035f, new(0, 0.35f, 1), 10)
            .Use("#FFF3DC")
            .Tube([head + new Vector3(0.30f, 0.46f, 0.02f), head + new Vector3(0.50f, 0.78f, -0.10f), head + new Vector3(0.80f, 0.86f, -0.30f)],
                [0.05f, 0.13f, 0.01f], 0.4f);

        s.ForEachSide(side =>
        {
            var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
            s.On(arm, p => (0.86f - p.Y) / 0.2f)
                .Use(coat).Tube([new(side * 0.46f, 1.02f, 0), new(side * 0.74f, 0.76f, 0.02f), new(side * 0.82f, 0.56f, 0.10f)],
                    [0.19f, 0.18f, 0.18f]);
            s.On(arm).Use(gold).Ball(new(side * 0.56f, 1.12f, 0), new(0.21f, 0.075f, 0.20f), new(0, 0, side * -30));
            for (var i = -2; i < 3; i++)
                s.Tube([new(side * 0.70f, 1.05f, i * 0.075f), new(side * 0.76f, 0.93f, i * 0.085f)], [0.035f, 0.03f], sides: 5);
            s.On(hand).Use(gold).Ball(new(side * 0.815f, 0.61f, 0.08f), new(0.205f, 0.06f, 0.205f), new(0, 0, side * 14), box: 0.3f, steps: 4)
                .Use(skin).Ball(new(side * 0.84f, 0.46f, 0.14f), new(0.16f, 0.16f, 0.19f), box: 0.1f);
            s.On(side > 0 ? Bone.LegL : Bone.LegR)
                .Use(skin).Ball(new(side * 0.30f, 0.10f, 0.16f), new(0.21f, 0.11f, 0.34f), new(0, side * 18, 0), taper: 0);
            for (var i = -1; i < 2; i++)
                s.Ball(new(side * 0.38f + i * 0.11f, 0.07f, 0.44f), new(0.075f, 0.06f, 0.10f), steps: 3);
        });

        // The anchor lies flat and points ahead.
        Vector3 grip = new(-0.84f, 0.46f, 0.14f);
        Vector3 At(float x, float z) => grip + new Vector3(x, 0, z);
        s.On(Bone.Tool).Use(iron).Tube([At(0, -0.40f), At(0, 1.10f)], [0.06f, 0.075f])
            .Ring(At(0, -0.54f), 0.13f, 0.042f, Vector3.UnitY, 12);
        s.Tube([At(-0.62f, 0.62f), At(-0.46f, 0.94f), At(0, 1.14f), At(0.46f, 0.94f), At(0.62f, 0.62f)], [0.05f, 0.085f, 0.11f, 0.085f, 0.05f]);
        s.Use(gold).Tube([At(-0.28f, -0.22f), At(0.28f, -0.22f)], [0.055f, 0.055f]);
        return s.ForEachSide(side => s.Use(gold).Add(Solid.Plate([new(0, 0.34f), new(0.16f, 0), new(0, -0.07f), new(-0.16f, 0)], 0.06f, isSharp: true),
            At(side * 0.62f, 0.60f), Vector3.One, new(-90, side * -22, 0), flatShade: true));
    }

    /// <summary>Clockwork ruin: a bronze bell that walks, with its own clapper for a mace and a gong for a shield.</summary>
    public static Sculpt Bellow(float detail)
    {
        Paint bronze = Paint.Fade("#FFC056", "#B8503E", shine: 0.9f), iron = Paint.Metal("#5E3E66", 0.8f), brass = Paint.Metal("#FFD46A"),
            lacquer = Paint.Fade("#EE3F5A", "#93204C", shine: 0.5f);
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.36f, 0).Pivot(Bone.Head, 0, 1.50f, 0).Pivot(Bone.Hair, 0, 1.86f, 0)
            .Pivot(Bone.ArmL, 0.56f, 1.16f, 0).Pivot(Bone.HandL, 0.86f, 0.80f, 0.04f).Pivot(Bone.ArmR, -0.56f, 1.16f, 0)
            .Pivot(Bone.HandR, -0.86f, 0.80f, 0.04f).Pivot(Bone.Tool, -0.94f, 0.54f, 0.14f).Pivot(Bone.LegL, 0.24f, 0.40f, 0)
            .Pivot(Bone.LegR, -0.24f, 0.40f, 0);
        s.On(Bone.Body)
            .Use(bronze)
            .Lathe([new(0, 1.60f), new(0.26f, 1.57f), new(0.42f, 1.42f), new(0.48f, 1.10f), new(0.53f, 0.78f), new(0.64f, 0.50f), new(0.82f, 0.30f),
                new(0.80f, 0.24f), new(0.66f, 0.30f), new(0.40f, 0.60f)], sides: 24);
        s.Use(lacquer).Ring(new(0, 0.60f, 0), 0.595f, 0.045f, default, 24, 1.7f)
            .Use(brass).Ring(new(0, 0.29f, 0), 0.81f, 0.055f, default, 24).Ring(new(0, 1.38f, 0), 0.435f, 0.045f, default, 20);
        foreach (var spoke in Compass.Spokes(10, 18)) s.Use(brass).Ball(spoke.At(0.70f, 0.43f), new(0.05f));
        // A visor with glowing eyes behind it.
        Vector3 head = new(0, 1.06f, 0), headSize = new(0.495f, 0.52f, 0.495f);
        s.Use(iron).Spot(head, headSize, 0, 4, new(0.42f, 0.19f, 0.15f), lift: -0.055f, steps: 6)
            .AngryEyes(head + new Vector3(0, 0.01f, 0.075f), headSize, 21, 4, 0.125f, brass);
        s.Use(bronze).Tube([new(0, 1.30f, 0.48f), new(0, 1.08f, 0.60f), new(0, 0.90f, 0.60f)], [0.05f, 0.05f, 0.03f], steps: 2);
        s.Line(0).Use(Dark);
        for (var i = -2; i < 3; i++) s.Spot(head, headSize, i * 8, -24, new(0.018f, 0.07f, 0.03f), lift: 0.012f);
        s.Line(1);

        // On top a loop to hang the bell from, and a rope with a tassel.
        s.On(Bone.Head)
            .Use(brass).Tube([new(-0.18f, 1.54f, 0), new(-0.19f, 1.76f, 0), new(0, 1.90f, 0), new(0.19f, 1.76f, 0), new(0.18f, 1.54f, 0)],
                [0.075f, 0.07f, 0.075f, 0.07f, 0.075f]);
        s.On(Bone.Hair).Use(Paint.Fade("#FF6A7A", "#B0244E")).Ring(new(0, 1.84f, 0), 0.10f, 0.06f, Vector3.UnitX, 10)
            .ForEachSide(side => s.Tube([new(side * 0.05f, 1.88f, -0.04f), new(side * 0.26f, 2.04f, -0.16f), new(side * 0.36f, 1.84f, -0.34f),
                new(side * 0.30f, 1.52f, -0.46f)], [0.06f, 0.085f, 0.10f, 0.02f], 0.6f));

        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            s.On(arm).Use(lacquer).Ball(new(side * 0.64f, 1.18f, 0), new(0.25f, 0.22f, 0.25f), steps: 6)
                .Use(brass).Ring(new(side * 0.70f, 1.10f, 0), 0.20f, 0.045f, new(side * 0.7f, -1, 0), 14);
            s.On(arm, p => (0.94f - p.Y) / 0.2f)
                .Use(iron).Tube([new(side * 0.66f, 1.12f, 0), new(side * 0.86f, 0.82f, 0.02f), new(side * 0.92f, 0.64f, 0.10f)],
                    [0.12f, 0.115f, 0.12f]);
            s.On(hand).Use(brass).Ball(new(side * 0.92f, 0.66f, 0.10f), new(0.19f, 0.09f, 0.19f), new(0, 0, side * 14), box: 0.3f, steps: 4)
                .Use(lacquer).Ball(new(side * 0.94f, 0.52f, 0.14f), new(0.175f, 0.165f, 0.18f), box: 0.25f);
            s.On(leg).Use(iron).Tube([new(side * 0.24f, 0.50f, 0), new(side * 0.27f, 0.18f, 0.02f)], [0.12f, 0.12f])
                .Use(lacquer).Ball(new(side * 0.29f, 0.11f, 0.10f), new(0.20f, 0.12f, 0.28f), new(0, side * 8, 0), box: 0.3f);
        });

        // The gong in the left hand, the clapper in the right.
        Vector3 gong = new(1.16f, 0.62f, 0.24f), direction = Vector3.Normalize(new(0.75f, 0.45f, 0.5f));
        s.On(Bone.HandL).Use(bronze).Disc(gong, 0.50f, 0.05f, direction, 22).Use(lacquer).Ring(gong, 0.48f, 0.05f, direction, 22)
            .Use(brass).Disc(gong + direction * 0.05f, 0.27f, 0.035f, direction, 16).Use(lacquer).Disc(gong + direction * 0.09f, 0.12f, 0.05f, direction, 12);
        Vector3 grip = new(-0.94f, 0.54f, 0.14f);
        s.On(Bone.Tool).Use(iron).Tube([grip - Vector3.UnitZ * 0.34f, grip + Vector3.UnitZ * 0.80f], [0.055f, 0.07f])
            .Use(brass).Ring(grip - Vector3.UnitZ * 0.44f, 0.10f, 0.035f, Vector3.UnitY, 10);
        s.Use(bronze).Ball(grip + Vector3.UnitZ * 1.06f, new(0.30f, 0.30f, 0.33f), steps: 6)
            .Use(lacquer).Ring(grip + Vector3.UnitZ * 1.06f, 0.30f, 0.05f, Vector3.UnitZ, 16)
            .Use(brass).Ball(grip + Vector3.UnitZ * 1.40f, new(0.10f));
        return s;
    }
}
