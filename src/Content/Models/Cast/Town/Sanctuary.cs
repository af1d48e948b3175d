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
        var s = new Sculpt(detail).Line(Ink);
        Steps(s, 1.3f);
        s.Use(Cream).Lathe([new(0.1f, 0.3f), new(0.62f, 0.32f), new(0.46f, 0.5f), new(0.34f, 0.85f), new(0.34f, 1.25f), new(0.54f, 1.5f), new(0.01f, 1.56f)],
            sides: 18);
        s.Use(Gold).Ring(new(0, 1.5f, 0), 0.5f, 0.07f, default, 20).Ring(new(0, 0.46f, 0), 0.52f, 0.06f, default, 20);
        s.ForEachSide(side => s.Use(Gold).Tube([new(side * 0.3f, 1.5f, 0), new(side * 0.95f, 1.7f, 0), new(side * 1.2f, 2.3f, 0), new(side * 1.12f, 2.9f, 0)],
            [0.09f, 0.12f, 0.09f, 0.03f]));
        var middle = new Vector3(0, 2.5f, 0);
        s.Use(Paint.Metal("#FFD65A")).Plate(Parts.Star(5, 0.95f, 0.44f), 0.2f, middle);
        s.Use(Paint.Light("#FFF3B0", 0.6f)).Ball(middle + new Vector3(0, 0, 0.16f), new(0.24f, 0.24f, 0.12f));
        string[] gems = [Palette.Fire, Palette.Lightning, Palette.Ice, Palette.Poison, Palette.Wind];
        for (var i = 0; i < gems.Length; i++)
            s.Use(Paint.Light(gems[i], 0.45f)).Ball(middle + Compass.ClockDirection(i * 72) * 0.86f + new Vector3(0, 0, 0.08f), new(0.19f, 0.19f, 0.15f));
        return s;
    }

    /// <summary>The hall of an element: columns under a round roof, and above it the sign of the element.</summary>
    private static Sculpt Hall(float detail, string light, string shade, string element, Vector2[] sign)
    {
        var s = new Sculpt(detail).Line(Ink);
        Paint roof = Paint.Fade(light, shade), glow = Paint.Light(element, 0.5f);
        Steps(s, 1.5f);
        s.Use(Paint.Fade("#5A4FB0", "#352C80")).Lathe([new(0.1f, 0.3f), new(0.62f, 0.3f), new(0.62f, 1.5f), new(0.1f, 1.5f)], sides: 16, steps: 1);
        s.Door(0, 0.32f, 0.64f, 0.44f, 0.9f, 0, glow);
        foreach (var spoke in Compass.Spokes(6, 30))
            s.Use(Cream)
                .Lathe([new(0.05f, 0.3f), new(0.18f, 0.32f), new(0.12f, 0.46f), new(0.11f, 0.95f), new(0.12f, 1.40f), new(0.19f, 1.52f), new(0.05f, 1.54f)],
                    spoke.At(0.98f, 0), sides: 10);
        s.Use(Gold).Lathe([new(0.4f, 1.48f), new(1.22f, 1.50f), new(1.24f, 1.66f), new(0.4f, 1.68f)], sides: 24, steps: 1);
        s.Use(roof).Lathe([new(0.01f, 2.46f), new(0.26f, 2.36f), new(0.50f, 2.12f), new(0.90f, 1.90f), new(1.30f, 1.72f), new(1.26f, 1.62f), new(0.6f, 1.64f)],
            sides: 22);
        s.Use(Gold).Lathe([new(0.01f, 2.62f), new(0.14f, 2.56f), new(0.20f, 2.44f), new(0.30f, 2.34f), new(0.1f, 2.32f)], sides: 12);
        return s.Use(glow).Plate(sign, 0.13f, new(0, 3.08f, 0), size: 1.15f);
    }

    private static void Steps(Sculpt s, float radius) =>
        s.Use(Slab).Lathe([new(0.1f, 0), new(radius, 0), new(radius, 0.16f), new(0.1f, 0.17f)], sides: 24, steps: 1)
            .Lathe([new(0.1f, 0.1f), new(radius - 0.22f, 0.15f), new(radius - 0.22f, 0.33f), new(0.1f, 0.34f)], sides: 24, steps: 1);
}
