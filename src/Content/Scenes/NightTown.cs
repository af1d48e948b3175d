using static Content.Masonry;

namespace Content;

/// <summary>Packs the models of the town on New Year's Eve, with snow on the roofs, light in the windows and a clock tower.</summary>
internal static class NightTown
{
    /// <summary>Factor for the number of triangles of the models. They are only seen from a distance.</summary>
    private const float Detail = 0.6f;

    private static readonly Vector3 Moonlight = new(0.5f, 0.5f, 0.92f), Snow = Paint.Rgb("#93A4EA");

    public static void Pack(PackOutput output)
    {
        (string Name, Func<float, Sculpt> Recipe)[] models =
        [
            ("belfry", Belfry), ("hill", Hill),
            ("hall", TownHallRecipe.Build), ("inn", InnRecipe.Build), ("smithy", SmithyRecipe.Build), ("mill", ClothMillRecipe.Build),
            ("workshop", WorkshopRecipe.Build), ("market", MarketRecipe.Build), ("pine", TreeRecipes.Pine), ("lamp", FurnitureRecipes.Lamp),
            ("garland", Garland), ("moon", Moon),
        ];
        foreach (var (name, recipe) in models) output.AddModel($"model/night/{name}", new ModelWriter(AtNight(recipe(Detail))).Finish());
    }

    /// <summary>Changes the colours of a model to those of the night. Only parts that glow stay bright, and surfaces that face upwards have snow.</summary>
    private static Sculpt AtNight(Sculpt s)
    {
        for (var i = 0; i < s.Vertices.Count; i++)
        {
            var v = s.Vertices[i];
            if (v.Glow > 0.3f)
            {
                s.Vertices[i] = v with { Glow = 1, Colour = Vector3.Min(v.Colour * 1.1f, Vector3.One) };
                continue;
            }
            var covered = Math.Clamp((v.Normal.Y - 0.45f) * 4, 0, 1);
            s.Vertices[i] = v with { Colour = Vector3.Lerp(v.Colour * Moonlight, Snow, covered), Shine = 0 };
        }
        return s;
    }

    /// <summary>A clock tower, wide enough for a clock that is readable from a distance. The hands are objects of the scene.</summary>
    private static Sculpt Belfry(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Cream).Box(Ground, width: 1.7f, height: 2.5f, depth: 1.5f, taper: -0.05f) // the lower part, between two slabs
            .Use(Slab).Box(Down(0.05f), width: 2, height: 0.35f, depth: 1.8f)
            .Box(Up(1.75f), width: 2, height: 0.24f, depth: 1.8f)
            .Use(Cream).Box(Up(1.9f), width: 2, height: 2, depth: 1.7f) // the part with the clock, below a third slab
            .Use(Slab).Box(Up(3.75f), width: 2.2f, height: 0.24f, depth: 1.9f);

        s.RoundRoof(Up(3.9f), radius: 1.35f, height: 1.75f, "#7C68F0")
            .RoundRoof(Left(0.92f).Up(3.9f).Ahead(0.72f), radius: 0.26f, height: 0.6f, "#FF7F9E") // a small turret on each side
            .RoundRoof(Right(0.92f).Up(3.9f).Ahead(0.72f), radius: 0.26f, height: 0.6f, "#FF7F9E")
            .Window(Left(0.48f).Up(1.1f).Ahead(0.77f), size: 0.3f, isRound: true, frame: Gold)
            .Window(Right(0.48f).Up(1.1f).Ahead(0.77f), size: 0.3f, isRound: true, frame: Gold)
            .Door(Ahead(0.78f), width: 0.6f, height: 1);
        ClockFace(s, Up(2.88f).Ahead(0.86f));
        return s;
    }

    /// <summary>A white disc in a golden ring, with a mark for each hour. Those of 3, 6, 9 and 12 are larger.</summary>
    private static void ClockFace(Sculpt s, Vector3 centre)
    {
        s.Use(Gold).Disc(centre, radius: 0.92f, halfThickness: 0.08f, Ahead(1), sides: 28)
            .Use(Paint.Light("#FFF3C4"), outline: 0).Disc(centre.Ahead(0.05f), radius: 0.8f, halfThickness: 0.06f, Ahead(1), sides: 28);

        s.Use("#5A3A6E", outline: 0);
        for (var hour = 0; hour < 12; hour++)
        {
            var (width, height) = hour % 3 == 0 ? (0.09f, 0.2f) : (0.06f, 0.1f);
            s.Ball(centre + Compass.ClockDirection(hour * 30) * 0.66f + Ahead(0.11f), width, height, depth: 0.06f, Turned(leanLeft: hour * 30), box: 0.5f,
                steps: 2);
        }
    }

    /// <summary>A disc with four craters.</summary>
    private static Sculpt Moon(float detail)
    {
        var s = new Sculpt(detail, ink: 0).Use(Paint.Light("#FFE7B4")).Ball(default, width: 2, height: 2, depth: 0.2f, steps: 16);
        s.Use(Paint.Light("#EBC793"));
        Crater(Left(0.35f).Up(0.25f), radius: 0.2f);
        Crater(Right(0.3f).Down(0.15f), radius: 0.28f);
        Crater(Left(0.2f).Down(0.5f), radius: 0.14f);
        Crater(Right(0.42f).Up(0.42f), radius: 0.12f);
        return s;

        void Crater(Vector3 position, float radius) => s.Ball(position.Ahead(0.1f), width: 2 * radius, height: 2 * radius, depth: 0.10f, steps: 6);
    }

    /// <summary>Eight coloured lamps on a string that sags between two houses. Its ends are two units apart.</summary>
    private static Sculpt Garland(float detail)
    {
        const int lamps = 8;
        string[] colours = ["#FF6A5A", "#FFC64B", "#7CF06A", "#5AB4FF", "#D08AFF"];
        var s = new Sculpt(detail).Use("#2A2050")
            .Tube([.. Enumerable.Range(0, lamps + 1).Select(i => (PointAt(i / (float)lamps), radius: 0.022f))], sides: 5, steps: 1);
        for (var i = 0; i < lamps; i++)
            s.Use(Paint.Light(colours[i % colours.Length])).Ball(PointAt((i + 0.5f) / lamps).Down(0.09f), width: 0.15f, height: 0.19f, depth: 0.15f);
        return s;

        // From the right end of the string (0) to its left end (1).
        static Vector3 PointAt(float part)
        {
            var x = part * 2 - 1;
            return new(x, 0.5f * x * x - 0.5f, 0);
        }
    }

    /// <summary>The hill on which the town stands, wider than any window shows.</summary>
    private static Sculpt Hill(float detail) => new Sculpt(detail, ink: 0).Use("#FFFFFF").Ball(Down(3), width: 44, height: 6, depth: 12, steps: 16);
}
