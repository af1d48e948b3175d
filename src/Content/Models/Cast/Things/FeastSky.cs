namespace Content;

/// <summary>What players see above the birthday party while their tower of cake grows: far hills, clouds, lanterns and the moon.</summary>
public static class FeastSkyRecipes
{
    /// <summary>Hills in the distance, as seen from the top of the first one. Two are paler than the others.</summary>
    public static Sculpt FarHills(float detail) => new Sculpt(detail, ink: 0)
        .Use(Paint.Fade(top: "#B8E0A8", bottom: "#7FB8A8"))
        .Ball(Right(16).Ahead(4), width: 44, height: 26, depth: 12, steps: 9)
        .Ball(Left(26).Ahead(6), width: 48, height: 22, depth: 12, steps: 9)
        .Use(Paint.Fade(top: "#A2D69A", bottom: "#6CA89C"))
        .Ball(Left(9).Down(2), width: 32, height: 24, depth: 10, steps: 9)
        .Ball(Right(34).Down(2), width: 36, height: 22, depth: 10, steps: 9);

    public static Sculpt LongCloud(float detail) => Cloud(detail,
        (Up(0.5f), radius: 1.1f),
        (Left(1.3f).Up(0.25f), 0.75f),
        (Right(1.4f).Up(0.3f), 0.85f),
        (Left(2.4f).Up(0.05f), 0.45f),
        (Right(2.5f).Up(0.05f), 0.5f));

    public static Sculpt HighCloud(float detail) => Cloud(detail,
        (Left(0.1f).Up(0.9f), radius: 1.2f),
        (Right(1.1f).Up(0.4f), 0.9f),
        (Left(1.2f).Up(0.45f), 0.85f),
        (Right(0.3f).Up(1.6f), 0.75f),
        (Left(2.1f).Up(0.1f), 0.5f));

    public static Sculpt SmallCloud(float detail) => Cloud(detail,
        (Up(0.35f), radius: 0.7f),
        (Left(0.85f).Up(0.15f), 0.5f),
        (Right(0.85f).Up(0.15f), 0.45f));

    /// <summary>A white cloud of several puffs, pink below. Each puff is a little lower than wide.</summary>
    private static Sculpt Cloud(float detail, params ReadOnlySpan<(Vector3 at, float radius)> puffs)
    {
        var s = new Sculpt(detail, ink: 0).Use(Paint.Fade(top: "#FFFFFF", bottom: "#F2C6E4", glow: 0.25f));
        foreach (var (at, radius) in puffs) s.Ball(at, width: 2 * radius, height: 1.64f * radius, depth: 1.2f * radius, steps: 8);
        return s;
    }

    /// <summary>A flying paper lantern with a flame inside.</summary>
    public static Sculpt Lantern(float detail) => new Sculpt(detail, ink: 1.2f)
        .Use(Paint.Fade(top: "#FF9A4A", bottom: "#FFE08A", glow: 0.75f))
        .Lathe([(radius: 0, height: 1.25f), (0.4f, 1.2f), (0.56f, 0.9f), (0.5f, 0.4f), (0.36f, 0), (0.3f, 0)], sides: 12)
        .Use("#C25A3A").Ring(default, radius: 0.35f, tubeRadius: 0.04f)
        .Use(Paint.Light("#FFF6C8"), outline: 0).Ball(Down(0.04f), width: 0.32f, height: 0.4f, depth: 0.32f);

    /// <summary>A crescent moon, 2 units wide: a bent tube that is thickest in the middle.</summary>
    public static Sculpt Moon(float detail) => new Sculpt(detail, ink: 0)
        .Use(Paint.Fade(top: "#FFFBE6", bottom: "#FFE3A6", glow: 0.9f))
        .Tube(path: [.. Enumerable.Range(-4, 9).Select(i => Compass.ClockDirection(250 + i * 33))],
            radii: [0.01f, 0.14f, 0.25f, 0.32f, 0.35f, 0.32f, 0.25f, 0.14f, 0.01f], sides: 14);
}
