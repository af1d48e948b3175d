namespace Content;

public static partial class FriendRecipes
{
    /// <summary>Adds large eyes with narrow pupils, for fox and cat.</summary>
    private static Sculpt CatEyes(this Sculpt s, Vector3 head, Vector3 headSize, string iris, float yaw = 25, float slit = 0.034f) => s.Line(0)
        .ForEachSide(side => s.Use("#2A1636").Spot(head, headSize, side * yaw, -4, new(0.092f, 0.124f, 0.03f), steps: 5)
            .Use(Paint.Fade(iris, "#FFF3C0")).Spot(head, headSize, side * yaw, -5, new(0.074f, 0.100f, 0.02f), lift: 0.016f, steps: 4)
            .Use("#2A1636").Spot(head, headSize, side * yaw, -4, new(slit, 0.074f, 0.014f), lift: 0.030f)
            .Use(Paint.Light("#FFFFFF")).Spot(head, headSize, side * yaw - 4, 3, new(0.027f, 0.033f, 0.01f), lift: 0.038f)).Line(1);

    /// <summary>The fox: a pathfinder with goggles, a scarf in the wind, a map case and a lantern.</summary>
    public static Sculpt Russet(float detail)
    {
        Paint fur = Paint.Fade("#FFA050", "#E0602E"), cream = "#FFF1DC", sock = "#5E2A34", teal = Paint.Fade("#3FC8B4", "#1F7F86"),
            leather = Paint.Fade("#A8683E", "#6E3A2C"), brass = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail).HeroPivots().Legs(fur, sock, sock).Arms(fur, sock, sock).Pivot(Bone.Tail, 0, 0.46f, -0.18f)
            .Pivot(Bone.TailEnd, 0, 0.60f, -0.60f);
        s.On(Bone.Body).Use(fur).Ball(new(0, 0.58f, 0), new(0.245f, 0.25f, 0.20f), taper: -0.1f)
            .Use(cream).Ball(new(0, 0.60f, 0.07f), new(0.165f, 0.19f, 0.15f));
        // Waistcoat, strap, map case.
        s.Use(leather).ForEachSide(side => s.Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(1.70f + u * 1.15f);
            return new(side * sin * (0.225f + 0.05f * v), 0.80f - 0.40f * v, -cos * -(0.20f + 0.04f * v) * 1.05f);
        }, 0.02f, 7, 4));
        s.Use("#4A2A34").Tube([new(0.20f, 0.80f, 0.06f), new(0.02f, 0.62f, 0.235f), new(-0.20f, 0.44f, 0.16f)], [0.026f, 0.026f, 0.026f], 0.6f)
            .Use(Paint.Fade("#FFE9B8", "#D9A86A")).Tube([new(-0.24f, 0.84f, -0.26f), new(0.20f, 0.56f, -0.30f)], [0.085f, 0.085f], steps: 2)
            .Use(leather).Tube([new(-0.26f, 0.85f, -0.26f), new(-0.20f, 0.815f, -0.265f)], [0.10f, 0.10f])
            .Tube([new(0.16f, 0.585f, -0.295f), new(0.22f, 0.55f, -0.30f)], [0.10f, 0.10f]);

        Vector3 head = new(0, 1.13f, 0.02f), headSize = new(0.42f, 0.36f, 0.37f);
        s.On(Bone.Head).Use(fur).Ball(head, headSize, taper: -0.06f, steps: 7);
        s.Use(cream).ForEachSide(side => s.Ball(head + new Vector3(side * 0.20f, -0.14f, 0.13f), new(0.235f, 0.155f, 0.215f), new(0, 0, side * 20), steps: 6)
            .Tube([head + new Vector3(side * 0.30f, -0.14f, 0.06f), head + new Vector3(side * 0.46f, -0.18f, 0.02f),
                head + new Vector3(side * 0.60f, -0.12f, -0.04f)], [0.11f, 0.08f, 0.008f], 0.6f))
            .Ball(head + new Vector3(0, -0.13f, 0.32f), new(0.125f, 0.095f, 0.15f));
        s.Line(0).Use("#3F1C2C").Ball(head + new Vector3(0, -0.065f, 0.455f), new(0.068f, 0.05f, 0.045f))
            .Line(1).CatEyes(head, headSize + new Vector3(0, 0, 0.012f), "#3FAF6A", 26, 0.040f);
        s.Use("#7A2F2A").Line(0).ForEachSide(side => s.Spot(head, headSize, side * 25, 18, new(0.075f, 0.022f, 0.024f), roll: side * 10, lift: 0.006f)).Line(1);
        s.ForEachSide(side => s.Use(Paint.Fade("#5E2A34", "#F58A40"))
            .Plate([new(-0.17f, -0.03f), new(-0.13f, 0.22f), new(0.03f, 0.50f), new(0.15f, 0.22f), new(0.16f, -0.03f)], 0.085f,
                head + new Vector3(side * 0.25f, 0.24f, -0.04f), new(-12, 0, side * -20))
            .Line(0).Use(cream).Plate([new(-0.08f, 0.03f), new(-0.05f, 0.20f), new(0.02f, 0.34f), new(0.08f, 0.18f), new(0.08f, 0.03f)], 0.04f,
                head + new Vector3(side * 0.25f, 0.25f, 0.025f), new(-12, 0, side * -20)).Line(1));
        // Goggles, pushed up.
        s.Use(leather).Lathe([new(0.385f, -0.03f), new(0.415f, -0.03f), new(0.415f, 0.03f), new(0.385f, 0.03f)],
            head + new Vector3(0, 0.15f, -0.03f), new(-20, 0, 0), sides: 20, steps: 1, size: new(1, 1, 0.92f));
        s.ForEachSide(side => s.Use(brass).Ring(head + new Vector3(side * 0.13f, 0.285f, 0.285f), 0.095f, 0.034f, new(side * 0.2f, 0.75f, 1), 14)
            .Use(Paint.Light("#BFF4FF", 0.4f)).Ball(head + new Vector3(side * 0.13f, 0.285f, 0.285f), new(0.085f, 0.085f, 0.04f),
                new(-37, side * 10, 0)));

        // A scarf with two long ends (Cape), and the bushy tail.
        s.On(Bone.Body).Use(teal).Lathe([new(0.15f, 0.72f), new(0.275f, 0.74f), new(0.285f, 0.81f), new(0.19f, 0.86f)], sides: 16);
        s.On(Bone.Cape, p => (-p.Z - 0.30f) / 0.35f)
            .ForEachSide(side => s.Cloth((u, v) => new(side * (0.08f + 0.26f * v) + u * (0.085f + 0.05f * v), 0.80f - 0.30f * v + 0.05f * MathF.Sin(v * 6),
                -0.18f - (0.62f + side * 0.10f) * v), 0.024f, 4, 8));
        s.On(Bone.Tail, p => (-p.Z - 0.45f) / 0.25f)
            .Use(fur).Tube([new(0, 0.46f, -0.16f), new(-0.10f, 0.40f, -0.42f), new(-0.28f, 0.52f, -0.66f), new(-0.34f, 0.76f, -0.76f)],
                [0.08f, 0.17f, 0.225f, 0.19f], sides: 9);
        s.Use(cream).Tube([new(-0.335f, 0.74f, -0.755f), new(-0.33f, 0.92f, -0.78f), new(-0.25f, 1.08f, -0.74f)], [0.195f, 0.14f, 0.01f], sides: 9,
            steps: 3);

        // The lantern hangs from a short stick.
        Vector3 grip = Body.GripR, lamp = grip + new Vector3(0, -0.06f, 0.62f);
        s.On(Bone.Tool)
            .Use(leather).Tube([grip - Vector3.UnitZ * 0.20f, grip + new Vector3(0, 0.03f, 0.36f), grip + new Vector3(0, 0.12f, 0.62f)],
                [0.032f, 0.03f, 0.025f], steps: 2);
        return s.Use(brass).Lathe([new(0, 0.14f), new(0.07f, 0.12f), new(0.135f, 0.06f), new(0.05f, 0.06f)], lamp, sides: 10, steps: 1)
            .Lathe([new(0.05f, -0.14f), new(0.12f, -0.14f), new(0.13f, -0.09f), new(0.05f, -0.09f)], lamp, sides: 10, steps: 1)
            .Use(Paint.Light("#FFD24A", 0.95f)).Ball(lamp + new Vector3(0, -0.015f, 0), new(0.105f, 0.10f, 0.105f))
            .Use(brass).Ring(lamp + new Vector3(0, 0.16f, 0), 0.04f, 0.014f, Vector3.UnitX, 8);
    }
}
