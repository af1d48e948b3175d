namespace Content;

/// <summary>The birthday party in the garden, and the sky above it.</summary>
public static partial class ThingRecipes
{
    /// <summary>A round table under a festive cloth, with a golden plate for the cake.</summary>
    public static Sculpt FeastTable(float detail)
    {
        const float tableRadius = 2.5f, tableHeight = 1.95f, edge = 0.3f;
        var s = new Sculpt(detail).Line(1.5f).Use(Paint.Fade("#FFFFFF", "#D9D2F2")).Cloth((u, v) =>
        {
            var fold = MathF.Cos(u * MathF.PI * 14);
            var (radius, height) = v < edge
                ? (v / edge * tableRadius, tableHeight + 0.03f)
                : (tableRadius + (v - edge) * (0.35f + 0.16f * fold), tableHeight - (v - edge) / (1 - edge) * (1.75f + 0.07f * fold));
            return Compass.Direction(u * 180) * radius + new Vector3(0, height, 0);
        }, 0.04f, 84, 10);
        foreach (var spoke in Compass.Spokes(10, 18))
        {
            Vector3 from = new Spoke(0, spoke.Yaw - 18).At(2.62f, 1.82f), to = new Spoke(0, spoke.Yaw + 18).At(2.62f, 1.82f);
            s.Use(Paint.Fade("#FF8FB2", "#E0527E")).Tube([from, spoke.At(2.78f, 1.36f), to], [0.05f, 0.17f, 0.05f], steps: 5)
                .Use(Gold).Ball(from, new(0.13f), steps: 5);
        }
        return s.Use(Gold).Lathe([new(0.1f, 1.98f), new(0.9f, 1.98f), new(0.7f, 2.08f), new(2.05f, 2.16f), new(2.1f, 2.22f), new(0, 2.2f)],
            sides: 32, steps: 1).Line(1);
    }

    public static Sculpt Gift(float detail) => new Sculpt(detail).Line(1.2f)
        .Use(Paint.Fade("#6FB4FF", "#3A72E0")).Ball(new(0, 0.4f, 0), new(0.44f, 0.4f, 0.44f), box: 1)
        .Use(Paint.Fade("#8AC6FF", "#4A86EC")).Ball(new(0, 0.78f, 0), new(0.49f, 0.1f, 0.49f), box: 1)
        .Use(Gold).Ball(new(0, 0.45f, 0), new(0.1f, 0.46f, 0.5f), box: 1).Ball(new(0, 0.45f, 0), new(0.5f, 0.46f, 0.1f), box: 1)
        .Ball(new(0.2f, 1, 0), new(0.22f, 0.12f, 0.12f), new(0, 0, 24)).Ball(new(-0.2f, 1, 0), new(0.22f, 0.12f, 0.12f), new(0, 0, -24)).Line(1);

    /// <summary>Three balloons, tied together at the origin.</summary>
    public static Sculpt Balloons(float detail)
    {
        var s = new Sculpt(detail).Line(1.3f);
        foreach (var (x, y, z, light, dark) in new[]
        {
            (-0.55f, 3.1f, 0f, "#FF8FA8", "#E0426E"),
            (0.5f, 3.35f, 0.1f, "#FFDF7A", "#F59A2E"),
            (0f, 4.1f, -0.1f, "#8FC6FF", "#4A78E8"),
        })
            s.Use("#FFF8EA").Tube([new(0, 0, 0), new(x * 0.3f, 1.6f, z), new(x, y - 0.6f, z)], [0.025f, 0.02f, 0.02f], sides: 5)
                .Use(Paint.Fade(light, dark, shine: 1)).Ball(new(x, y, z), new(0.52f, 0.62f, 0.52f), taper: 0.12f, steps: 7)
                .Lathe([new(0, 0.12f), new(0.1f, 0), new(0, 0)], new(x, y - 0.68f, z), sides: 8, steps: 1);
        return s.Line(1);
    }

    /// <summary>Flags on a slack string between two poles that are 9 units apart.</summary>
    public static Sculpt Garland(float detail)
    {
        const float halfWidth = 4.5f;
        string[] colours = ["#FF6B7E", "#FFC23E", "#5FB4FF", "#7AD07A", "#B98CFF"];
        Vector2[] flag = [new(-0.3f, 0), new(0.3f, 0), new(0, -0.66f)];
        static Vector3 At(float x) => new(x * halfWidth, 3.1f + 1.1f * x * x, 0);
        var s = new Sculpt(detail).Line(1.2f)
            .Use("#FFF8EA").Tube([.. Enumerable.Range(-6, 13).Select(i => At(i / 6f))], [.. Enumerable.Repeat(0.03f, 13)], sides: 5, steps: 1);
        for (var i = -5; i <= 5; i++)
            s.Use(colours[(i + 5) % 5]).Add(Solid.Prism(flag, 0.03f, 0.03f), At(i / 5.6f), Vector3.One, new(0, 0, i * 4));
        return s.ForEachSide(side => s.Use(Paint.Fade("#FFF8EA", "#E8C8D8")).Tube([new(side * halfWidth, 0, 0), new(side * halfWidth, 4.2f, 0)], [0.11f, 0.09f])
            .Use(Gold).Ball(new(side * halfWidth, 4.35f, 0), new(0.2f))).Line(1);
    }

    /// <summary>The top of a green hill, with a round patch of pale stones.</summary>
    public static Sculpt FeastHill(float detail) => new Sculpt(detail).Line(0)
        .Use(Paint.Fade("#7DBE5C", "#3F9468"))
        .Lathe([new(0, 0), new(8, -0.05f), new(14, -0.7f), new(19, -2.4f), new(24, -6), new(27, -14)], sides: 40)
        .Use(Paint.Fade("#E9CFA2", "#D9B888")).Lathe([new(0, 0.06f), new(4.4f, 0.05f), new(4.6f, 0), new(4.6f, -0.1f)], sides: 32, steps: 1).Line(1);

    /// <summary>Hills in the distance, as seen from the top of the first one.</summary>
    public static Sculpt FarHills(float detail) => new Sculpt(detail).Line(0)
        .Use(Paint.Fade("#B8E0A8", "#7FB8A8")).Ball(new(-16, 0, 4), new(22, 13, 6), steps: 9).Ball(new(26, 0, 6), new(24, 11, 6), steps: 9)
        .Use(Paint.Fade("#A2D69A", "#6CA89C")).Ball(new(9, -2, 0), new(16, 12, 5), steps: 9).Ball(new(-34, -2, 0), new(18, 11, 5), steps: 9).Line(1);

    public static Sculpt LongCloud(float detail) =>
        Cloud(detail, (0, 0.5f, 1.1f), (1.3f, 0.25f, 0.75f), (-1.4f, 0.3f, 0.85f), (2.4f, 0.05f, 0.45f), (-2.5f, 0.05f, 0.5f));

    public static Sculpt HighCloud(float detail) =>
        Cloud(detail, (0.1f, 0.9f, 1.2f), (-1.1f, 0.4f, 0.9f), (1.2f, 0.45f, 0.85f), (-0.3f, 1.6f, 0.75f), (2.1f, 0.1f, 0.5f));

    public static Sculpt SmallCloud(float detail) => Cloud(detail, (0, 0.35f, 0.7f), (0.85f, 0.15f, 0.5f), (-0.85f, 0.15f, 0.45f));

    private static Sculpt Cloud(float detail, params ReadOnlySpan<(float X, float Y, float Size)> puffs)
    {
        var s = new Sculpt(detail).Line(0).Use(Paint.Fade("#FFFFFF", "#F2C6E4", glow: 0.25f));
        foreach (var (x, y, size) in puffs) s.Ball(new(x, y, 0), new Vector3(1, 0.82f, 0.6f) * size, steps: 8);
        return s.Line(1);
    }

    /// <summary>A flying paper lantern with a flame inside.</summary>
    public static Sculpt SkyLantern(float detail) => new Sculpt(detail).Line(1.2f).Use(Paint.Fade("#FF9A4A", "#FFE08A", glow: 0.75f))
        .Lathe([new(0, 1.25f), new(0.4f, 1.2f), new(0.56f, 0.9f), new(0.5f, 0.4f), new(0.36f, 0), new(0.3f, 0)], sides: 12)
        .Use("#C25A3A").Ring(default, 0.35f, 0.04f).Line(0).Use(Paint.Light("#FFF6C8")).Ball(new(0, -0.04f, 0), new(0.16f, 0.2f, 0.16f)).Line(1);

    /// <summary>A crescent moon, 2 units wide.</summary>
    public static Sculpt Moon(float detail) => new Sculpt(detail).Line(0).Use(Paint.Fade("#FFFBE6", "#FFE3A6", glow: 0.9f)).Tube(
        [.. Enumerable.Range(-4, 9).Select(i => Compass.ClockDirection(250 + i * 33))], [0.01f, 0.14f, 0.25f, 0.32f, 0.35f, 0.32f, 0.25f, 0.14f, 0.01f], sides: 14);
}
