using static Content.Masonry;

namespace Content;

/// <summary>The temple of elements in detail: a hall for each element, and the statue between them.</summary>
public static class SanctuaryRecipes
{
    private static readonly Vector2[]
        Flame = [ // one tip in the middle, and a smaller one at each side
            new(0, 0.52f), new(0.15f, 0.20f), new(0.26f, 0.30f), new(0.33f, -0.06f), new(0.20f, -0.34f),
            new(0, -0.42f), new(-0.20f, -0.34f), new(-0.33f, -0.06f), new(-0.22f, 0.16f), new(-0.12f, 0.06f),
        ],
        Drop = [
            new(0, 0.50f), new(0.14f, 0.18f), new(0.29f, -0.08f), new(0.25f, -0.32f),
            new(0, -0.44f), new(-0.25f, -0.32f), new(-0.29f, -0.08f), new(-0.14f, 0.18f),
        ];

    public static Sculpt FireHall(float detail) => Hall(detail, Paint.Fade(top: "#FF9A4A", bottom: "#B8342A"), Palette.Fire, Flame);

    public static Sculpt LightningHall(float detail) =>
        Hall(detail, Paint.Fade(top: "#FFE27A", bottom: "#C07A1A"), Palette.Lightning, [.. Parts.Bolt.Select(point => point * 4)]);

    public static Sculpt IceHall(float detail) =>
        Hall(detail, Paint.Fade(top: "#BFEFFF", bottom: "#3A7AD0"), Palette.Ice, Parts.Star(points: 6, radius: 0.46f, innerRadius: 0.16f));

    public static Sculpt PoisonHall(float detail) => Hall(detail, Paint.Fade(top: "#C8EE6A", bottom: "#4E8A2E"), Palette.Poison, Drop);

    public static Sculpt WindHall(float detail) =>
        Hall(detail, Paint.Fade(top: "#A8F7DA", bottom: "#1E8A80"), Palette.Wind, Parts.Star(points: 4, radius: 0.50f, innerRadius: 0.17f));

    /// <summary>A round hall behind six columns. Above its roof stands the sign of the element, which glows like its door.</summary>
    private static Sculpt Hall(float detail, Paint roof, string element, Vector2[] sign)
    {
        var s = new Sculpt(detail, ink: Ink);
        Paint glow = Paint.Light(element, glow: 0.5f);
        TempleRecipe.Steps(s, radius: 1.5f, upperRadius: 1.28f);
        s.Use(Paint.Fade(top: "#5A4FB0", bottom: "#352C80")) // the wall
            .Lathe([(radius: 0.1f, height: 0.3f), (0.62f, 0.3f), (0.62f, 1.5f), (0.1f, 1.5f)], steps: 1)
            .Door(Up(0.32f).Ahead(0.64f), width: 0.44f, height: 0.9f, paint: glow);
        Columns(s);

        s.Use(Gold) // a ring on the columns, the roof, and its golden tip
            .Lathe([(radius: 0.4f, height: 1.48f), (1.22f, 1.50f), (1.24f, 1.66f), (0.4f, 1.68f)], sides: 24, steps: 1)
            .Use(roof).Lathe([
                (radius: 0.01f, height: 2.46f),
                (0.26f, 2.36f),
                (0.50f, 2.12f),
                (0.90f, 1.90f),
                (1.30f, 1.72f),
                (1.26f, 1.62f),
                (0.6f, 1.64f),
            ], sides: 22)
            .Use(Gold).Lathe([(radius: 0.01f, height: 2.62f), (0.14f, 2.56f), (0.20f, 2.44f), (0.30f, 2.34f), (0.1f, 2.32f)], sides: 12);
        return s.Use(glow).Plate(sign, halfThickness: 0.13f, Up(3.08f), size: 1.15f);
    }

    private static void Columns(Sculpt s)
    {
        s.Use(Cream);
        foreach (var column in Compass.Spokes(count: 6, firstYaw: 30))
            s.Lathe([
                (radius: 0.05f, height: 0.3f),
                (0.18f, 0.32f), // foot
                (0.12f, 0.46f),
                (0.11f, 0.95f),
                (0.12f, 1.40f),
                (0.19f, 1.52f), // head
                (0.05f, 1.54f),
            ], column.At(radius: 0.98f, height: 0), sides: 10);
    }

    /// <summary>A great golden star on a column, between two golden horns. At each of its points is the gem of an element.</summary>
    public static Sculpt Statue(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        const float stepRadius = 1.3f;
        TempleRecipe.Steps(s, stepRadius, upperRadius: stepRadius - 0.22f);
        Pedestal(s);

        var star = Up(2.5f);
        s.Use(Paint.Metal("#FFD65A")).Plate(Parts.Star(points: 5, radius: 0.95f, innerRadius: 0.44f), halfThickness: 0.2f, position: star)
            .Use(Paint.Light("#FFF3B0", glow: 0.6f)).Ball(star.Ahead(0.16f), width: 0.48f, height: 0.48f, depth: 0.24f); // the light in its middle

        string[] gems = [Palette.Fire, Palette.Lightning, Palette.Ice, Palette.Poison, Palette.Wind];
        for (var i = 0; i < gems.Length; i++)
            s.Use(Paint.Light(gems[i], glow: 0.45f))
                .Ball(star + Compass.ClockDirection(i * 72) * 0.86f + Ahead(0.08f), width: 0.38f, height: 0.38f, depth: 0.30f);
        return s;
    }

    /// <summary>A column with two golden rings. From the upper one, horns rise on both sides of the star.</summary>
    private static void Pedestal(Sculpt s)
    {
        s.Use(Cream)
            .Lathe([(radius: 0.1f, height: 0.3f), (0.62f, 0.32f), (0.46f, 0.5f), (0.34f, 0.85f), (0.34f, 1.25f), (0.54f, 1.5f), (0.01f, 1.56f)], sides: 18);
        s.Use(Gold).Ring(Up(1.5f), radius: 0.5f, tubeRadius: 0.07f, sides: 20).Ring(Up(0.46f), radius: 0.52f, tubeRadius: 0.06f, sides: 20);
        s.BothSides(() => s.Tube([
            (Left(0.3f).Up(1.5f), radius: 0.09f),
            (Left(0.95f).Up(1.7f), 0.12f),
            (Left(1.2f).Up(2.3f), 0.09f),
            (Left(1.12f).Up(2.9f), 0.03f),
        ]));
    }
}
