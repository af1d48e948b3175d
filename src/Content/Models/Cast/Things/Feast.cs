namespace Content;

/// <summary>The birthday party in the garden, and the sky above it.</summary>
public static partial class ThingRecipes
{
    /// <summary>A round table under a festive cloth, with a golden plate for the cake.</summary>
    public static Sculpt FeastTable(float detail)
    {
        const float tableRadius = 2.5f, tableHeight = 1.95f, edge = 0.3f;
        var s = new Sculpt(detail, ink: 1.5f).Use(Paint.Fade(top: "#FFFFFF", bottom: "#D9D2F2")).Cloth((u, v) =>
        {
            var fold = MathF.Cos(u * MathF.PI * 14);
            var (radius, height) = v < edge
                ? (v / edge * tableRadius, tableHeight + 0.03f)
                : (tableRadius + (v - edge) * (0.35f + 0.16f * fold), tableHeight - (v - edge) / (1 - edge) * (1.75f + 0.07f * fold));
            return Compass.Direction(u * 180) * radius + new Vector3(0, height, 0);
        }, 0.04f, 84, 10);
        foreach (var spoke in Compass.Spokes(count: 10, firstYaw: 18))
        {
            Vector3 from = new Spoke(0, spoke.Yaw - 18).At(radius: 2.62f, height: 1.82f), to = new Spoke(0, spoke.Yaw + 18).At(radius: 2.62f, height: 1.82f);
            s.Use(Paint.Fade(top: "#FF8FB2", bottom: "#E0527E")).Tube([
                (from, radius: 0.05f),
                (spoke.At(radius: 2.78f, height: 1.36f), 0.17f),
                (to, 0.05f),
            ], steps: 5)
                .Use(Gold).Ball(from, radius: 0.13f, steps: 5);
        }
        return s.Use(Gold).Lathe([(radius: 0.1f, height: 1.98f), (0.9f, 1.98f), (0.7f, 2.08f), (2.05f, 2.16f), (2.1f, 2.22f), (0, 2.2f)], sides: 32, steps: 1);
    }

    public static Sculpt Gift(float detail) => new Sculpt(detail, ink: 1.2f)
        .Use(Paint.Fade(top: "#6FB4FF", bottom: "#3A72E0")).Ball(Up(0.4f), width: 0.88f, height: 0.8f, depth: 0.88f, box: 1)
        .Use(Paint.Fade(top: "#8AC6FF", bottom: "#4A86EC")).Ball(Up(0.78f), width: 0.98f, height: 0.2f, depth: 0.98f, box: 1)
        .Use(Gold).Ball(Up(0.45f), width: 0.2f, height: 0.92f, depth: 1.0f, box: 1)
        .Ball(Up(0.45f), width: 1.0f, height: 0.92f, depth: 0.2f, box: 1)
        .Ball(Left(0.2f).Up(1), width: 0.44f, height: 0.24f, depth: 0.24f, Turned(leanRight: 24))
        .Ball(Right(0.2f).Up(1), width: 0.44f, height: 0.24f, depth: 0.24f, Turned(leanLeft: 24));

    /// <summary>Three balloons, tied together at the origin.</summary>
    public static Sculpt Balloons(float detail)
    {
        var s = new Sculpt(detail, ink: 1.3f);
        foreach (var (x, y, z, light, dark) in new[]
        {
            (-0.55f, 3.1f, 0f, "#FF8FA8", "#E0426E"),
            (0.5f, 3.35f, 0.1f, "#FFDF7A", "#F59A2E"),
            (0f, 4.1f, -0.1f, "#8FC6FF", "#4A78E8"),
        })
            s.Use("#FFF8EA").Tube([
                (Up(0), radius: 0.025f),
                (Left(x * 0.3f).Up(1.6f).Ahead(z), 0.02f),
                (Left(x).Up(y - 0.6f).Ahead(z), 0.02f),
            ], sides: 5)
                .Use(Paint.Fade(top: light, bottom: dark, shine: 1)).Ball(Left(x).Up(y).Ahead(z), width: 1.04f, height: 1.24f, depth: 1.04f, taper: 0.12f,
                    steps: 7)
                .Lathe([(radius: 0, height: 0.12f), (0.1f, 0), (0, 0)], Left(x).Up(y - 0.68f).Ahead(z), sides: 8, steps: 1);
        return s;
    }

    /// <summary>Flags on a slack string between two poles that are 9 units apart.</summary>
    public static Sculpt Garland(float detail)
    {
        const float halfWidth = 4.5f;
        string[] colours = ["#FF6B7E", "#FFC23E", "#5FB4FF", "#7AD07A", "#B98CFF"];
        Vector2[] flag = [new(-0.3f, 0), new(0.3f, 0), new(0, -0.66f)];
        static Vector3 At(float x) => new(x * halfWidth, 3.1f + 1.1f * x * x, 0);
        var s = new Sculpt(detail, ink: 1.2f)
            .Use("#FFF8EA").Tube([.. Enumerable.Range(-6, 13).Select(i => At(i / 6f))], [.. Enumerable.Repeat(0.03f, 13)], sides: 5, steps: 1);
        for (var i = -5; i <= 5; i++)
            s.Use(colours[(i + 5) % 5]).Add(Solid.Prism(flag, 0.03f, 0.03f), At(i / 5.6f), size: Vector3.One, Turned(leanRight: i * 4));
        return s.BothSides(() => s.Use(Paint.Fade(top: "#FFF8EA", bottom: "#E8C8D8")).Tube([
            (Left(halfWidth), radius: 0.11f),
            (Left(halfWidth).Up(4.2f), 0.09f),
        ]).Use(Gold).Ball(Left(halfWidth).Up(4.35f), radius: 0.2f));
    }

    /// <summary>The top of a green hill, with a round patch of pale stones.</summary>
    public static Sculpt FeastHill(float detail) => new Sculpt(detail, ink: 0)
        .Use(Paint.Fade(top: "#7DBE5C", bottom: "#3F9468")).Lathe([(radius: 0, height: 0), (8, -0.05f), (14, -0.7f), (19, -2.4f), (24, -6), (27, -14)],
            sides: 40)
        .Use(Paint.Fade(top: "#E9CFA2", bottom: "#D9B888")).Lathe([(radius: 0, height: 0.06f), (4.4f, 0.05f), (4.6f, 0), (4.6f, -0.1f)], sides: 32, steps: 1);

    /// <summary>Hills in the distance, as seen from the top of the first one.</summary>
    public static Sculpt FarHills(float detail) => new Sculpt(detail, ink: 0)
        .Use(Paint.Fade(top: "#B8E0A8", bottom: "#7FB8A8")).Ball(Right(16).Ahead(4), width: 44, height: 26, depth: 12, steps: 9)
        .Ball(Left(26).Ahead(6), width: 48, height: 22, depth: 12, steps: 9)
        .Use(Paint.Fade(top: "#A2D69A", bottom: "#6CA89C")).Ball(Left(9).Down(2), width: 32, height: 24, depth: 10, steps: 9)
        .Ball(Right(34).Down(2), width: 36, height: 22, depth: 10, steps: 9);

    public static Sculpt LongCloud(float detail) =>
        Cloud(detail, (0, 0.5f, 1.1f), (1.3f, 0.25f, 0.75f), (-1.4f, 0.3f, 0.85f), (2.4f, 0.05f, 0.45f), (-2.5f, 0.05f, 0.5f));

    public static Sculpt HighCloud(float detail) =>
        Cloud(detail, (0.1f, 0.9f, 1.2f), (-1.1f, 0.4f, 0.9f), (1.2f, 0.45f, 0.85f), (-0.3f, 1.6f, 0.75f), (2.1f, 0.1f, 0.5f));

    public static Sculpt SmallCloud(float detail) => Cloud(detail, (0, 0.35f, 0.7f), (0.85f, 0.15f, 0.5f), (-0.85f, 0.15f, 0.45f));

    private static Sculpt Cloud(float detail, params ReadOnlySpan<(float X, float Y, float Size)> puffs)
    {
        var s = new Sculpt(detail, ink: 0).Use(Paint.Fade(top: "#FFFFFF", bottom: "#F2C6E4", glow: 0.25f));
        foreach (var (x, y, size) in puffs) s.Ball(Left(x).Up(y), new Vector3(1, 0.82f, 0.6f) * size, steps: 8);
        return s;
    }

    /// <summary>A flying paper lantern with a flame inside.</summary>
    public static Sculpt SkyLantern(float detail) => new Sculpt(detail, ink: 1.2f)
        .Use(Paint.Fade(top: "#FF9A4A", bottom: "#FFE08A", glow: 0.75f)).Lathe([(radius: 0, height: 1.25f), (0.4f, 1.2f), (0.56f, 0.9f), (0.5f, 0.4f),
            (0.36f, 0), (0.3f, 0)], sides: 12)
        .Use("#C25A3A").Ring(default, radius: 0.35f, tubeRadius: 0.04f)
        .Use(Paint.Light("#FFF6C8"), outline: 0).Ball(Down(0.04f), width: 0.32f, height: 0.4f, depth: 0.32f);

    /// <summary>A crescent moon, 2 units wide.</summary>
    public static Sculpt Moon(float detail) => new Sculpt(detail, ink: 0)
        .Use(Paint.Fade(top: "#FFFBE6", bottom: "#FFE3A6", glow: 0.9f)).Tube([.. Enumerable.Range(-4, 9).Select(i => Compass.ClockDirection(250 + i * 33))],
            [0.01f, 0.14f, 0.25f, 0.32f, 0.35f, 0.32f, 0.25f, 0.14f, 0.01f], sides: 14);
}
