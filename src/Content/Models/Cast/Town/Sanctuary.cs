using static Content.Masonry;

namespace Content;

// The temple of elements in detail: a hall for each element, and the statue between them.
public static partial class TownRecipes
{
    private static readonly Vector2[]
        Flame = [new(0, 0.52f), new(0.15f, 0.20f), new(0.26f, 0.30f), new(0.33f, -0.06f), new(0.20f, -0.34f), new(0, -0.42f), new(-0.20f, -0.34f),
            new(-0.33f, -0.06f), new(-0.22f, 0.16f), new(-0.12f, 0.06f)],
        Drop = [new(0, 0.50f), new(0.14f, 0.18f), new(0.29f, -0.08f), new(0.25f, -0.32f), new(0, -0.44f), new(-0.25f, -0.32f), new(-0.29f, -0.08f),
            new(-0.14f, 0.18f)];

    public static Sculpt FireHall(float detail) => Hall(detail, "#FF9A4A", "#B8342A", Palette.Fire, Flame);

    public static Sculpt LightningHall(float detail) =>
        Hall(detail, "#FFE27A", "#C07A1A", Palette.Lightning, [.. Parts.Bolt.Select(point => point * 4)]);

    public static Sculpt IceHall(float detail) => Hall(detail, "#BFEFFF", "#3A7AD0", Palette.Ice, Parts.Star(6, 0.46f, 0.16f));

    public static Sculpt PoisonHall(float detail) => Hall(detail, "#C8EE6A", "#4E8A2E", Palette.Poison, Drop);

    public static Sculpt WindHall(float detail) => Hall(detail, "#A8F7DA", "#1E8A80", Palette.Wind, Parts.Star(4, 0.50f, 0.17f));

    /// <summary>The statue: a great golden star on a column, with a gem of an element at each point.</summary>
    public static Sculpt Statue(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Steps(s, radius: 1.3f);
        s.Use(Cream).Lathe([(radius: 0.1f, height: 0.3f), (0.62f, 0.32f), (0.46f, 0.5f), (0.34f, 0.85f), (0.34f, 1.25f), (0.54f, 1.5f), (0.01f, 1.56f)],
            sides: 18);
        s.Use(Gold).Ring(Up(1.5f), radius: 0.5f, tubeRadius: 0.07f, direction: default, sides: 20)
            .Ring(Up(0.46f), radius: 0.52f, tubeRadius: 0.06f, direction: default, sides: 20);
        s.BothSides(() => s.Use(Gold).Tube([
            (Left(0.3f).Up(1.5f), radius: 0.09f),
            (Left(0.95f).Up(1.7f), 0.12f),
            (Left(1.2f).Up(2.3f), 0.09f),
            (Left(1.12f).Up(2.9f), 0.03f),
        ]));
        var middle = new Vector3(0, 2.5f, 0);
        s.Use(Paint.Metal("#FFD65A")).Plate(Parts.Star(5, 0.95f, 0.44f), halfThickness: 0.2f, position: middle);
        s.Use(Paint.Light("#FFF3B0", glow: 0.6f)).Ball(middle.Ahead(0.16f), width: 0.48f, height: 0.48f, depth: 0.24f);
        string[] gems = [Palette.Fire, Palette.Lightning, Palette.Ice, Palette.Poison, Palette.Wind];
        for (var i = 0; i < gems.Length; i++)
            s.Use(Paint.Light(gems[i], glow: 0.45f)).Ball(middle + Compass.ClockDirection(i * 72) * 0.86f + new Vector3(0, 0, 0.08f), width: 0.38f,
                height: 0.38f, depth: 0.30f);
        return s;
    }

    /// <summary>The hall of an element: columns under a round roof, and above it the sign of the element.</summary>
    private static Sculpt Hall(float detail, string light, string shade, string element, Vector2[] sign)
    {
        var s = new Sculpt(detail, ink: Ink);
        Paint roof = Paint.Fade(top: light, bottom: shade), glow = Paint.Light(element, glow: 0.5f);
        Steps(s, radius: 1.5f);
        s.Use(Paint.Fade(top: "#5A4FB0", bottom: "#352C80")).Lathe([(radius: 0.1f, height: 0.3f), (0.62f, 0.3f), (0.62f, 1.5f), (0.1f, 1.5f)], sides: 16,
            steps: 1);
        s.Door(Up(0.32f).Ahead(0.64f), width: 0.44f, height: 0.9f, yaw: 0, glow);
        foreach (var spoke in Compass.Spokes(count: 6, firstYaw: 30))
            s.Use(Cream).Lathe([(radius: 0.05f, height: 0.3f), (0.18f, 0.32f), (0.12f, 0.46f), (0.11f, 0.95f), (0.12f, 1.40f), (0.19f, 1.52f), (0.05f, 1.54f)],
                spoke.At(radius: 0.98f, height: 0), sides: 10);
        s.Use(Gold).Lathe([(radius: 0.4f, height: 1.48f), (1.22f, 1.50f), (1.24f, 1.66f), (0.4f, 1.68f)], sides: 24, steps: 1);
        s.Use(roof).Lathe([(radius: 0.01f, height: 2.46f), (0.26f, 2.36f), (0.50f, 2.12f), (0.90f, 1.90f), (1.30f, 1.72f), (1.26f, 1.62f), (0.6f, 1.64f)],
            sides: 22);
        s.Use(Gold).Lathe([(radius: 0.01f, height: 2.62f), (0.14f, 2.56f), (0.20f, 2.44f), (0.30f, 2.34f), (0.1f, 2.32f)], sides: 12);
        return s.Use(glow).Plate(sign, halfThickness: 0.13f, Up(3.08f), size: 1.15f);
    }

    private static void Steps(Sculpt s, float radius) =>
        s.Use(Slab).Lathe([(radius: 0.1f, height: 0), (radius, 0), (radius, 0.16f), (0.1f, 0.17f)], sides: 24, steps: 1)
            .Lathe([(radius: 0.1f, height: 0.1f), (radius - 0.22f, 0.15f), (radius - 0.22f, 0.33f), (0.1f, 0.34f)], sides: 24, steps: 1);
}
