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
        foreach (var (name, recipe) in new (string, Func<float, Sculpt>)[]
        {
            ("belfry", Belfry), ("hill", Hill), ("hall", TownHallRecipe.Build), ("inn", InnRecipe.Build), ("smithy", SmithyRecipe.Build),
            ("mill", ClothMillRecipe.Build), ("workshop", WorkshopRecipe.Build), ("market", MarketRecipe.Build), ("pine", TreeRecipes.Pine),
            ("lamp", ThingRecipes.Lamp), ("garland", Garland),
            ("moon", Moon),
        })
            output.AddModel($"model/night/{name}", new ModelWriter(AtNight(recipe(Detail))).Finish());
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
        s.Use(Cream).Box(Up(0), width: 1.7f, height: 2.5f, depth: 1.5f, taper: -0.05f)
            .Use(Slab).Box(Down(0.05f), width: 2, height: 0.35f, depth: 1.8f)
            .Box(Up(1.75f), width: 2, height: 0.24f, depth: 1.8f)
            .Use(Cream).Box(Up(1.9f), width: 2, height: 2, depth: 1.7f)
            .Use(Slab).Box(Up(3.75f), width: 2.2f, height: 0.24f, depth: 1.9f);
        s.RoundRoof(Up(3.9f), radius: 1.35f, height: 1.75f, "#7C68F0");
        s.ForEachSide(side => s.RoundRoof(Left(side * 0.92f).Up(3.9f).Ahead(0.72f), radius: 0.26f, height: 0.6f, "#FF7F9E"));
        s.ForEachSide(side => s.Window(Left(side * 0.48f).Up(1.1f).Ahead(0.77f), size: 0.3f, yaw: 0, isRound: true, Gold));
        s.Door(Ahead(0.78f), width: 0.6f, height: 1);
        Vector3 face = Up(2.88f).Ahead(0.86f);
        s.Use(Gold).Disc(face, radius: 0.92f, halfThickness: 0.08f, Ahead(1), sides: 28)
            .Use(Paint.Light("#FFF3C4"), outline: 0).Disc(face.Ahead(0.05f), radius: 0.8f, halfThickness: 0.06f, Ahead(1), sides: 28)
            .Use("#5A3A6E", outline: 0);
        for (var hour = 0; hour < 12; hour++)
        {
            var size = hour % 3 == 0 ? new Vector3(0.045f, 0.1f, 0.03f) : new Vector3(0.03f, 0.05f, 0.03f);
            s.Ball(face + Compass.ClockDirection(hour * 30) * 0.66f + new Vector3(0, 0, 0.11f), size, Turned(leanLeft: hour * 30), box: 0.5f, steps: 2);
        }
        return s;
    }

    private static Sculpt Moon(float detail)
    {
        var s = new Sculpt(detail, ink: 0).Use(Paint.Light("#FFE7B4")).Ball(default, width: 2, height: 2, depth: 0.2f, steps: 16).Use(Paint.Light("#EBC793"));
        foreach (var (x, y, size) in new[] { (0.35f, 0.25f, 0.2f), (-0.3f, -0.15f, 0.28f), (0.2f, -0.5f, 0.14f), (-0.42f, 0.42f, 0.12f) })
            s.Ball(Left(x).Up(y).Ahead(0.1f), width: 2 * size, height: 2 * size, depth: 0.10f, steps: 6);
        return s;
    }

    /// <summary>Coloured lamps on a string that sags between two houses. Its ends are two units apart.</summary>
    private static Sculpt Garland(float detail)
    {
        string[] lamps = ["#FF6A5A", "#FFC64B", "#7CF06A", "#5AB4FF", "#D08AFF"];
        var s = new Sculpt(detail)
            .Use("#2A2050").Tube([.. Enumerable.Range(0, 9).Select(i => At(i / 8f))], [.. Enumerable.Repeat(0.022f, 9)], sides: 5, steps: 1);
        for (var i = 0; i < 8; i++)
            s.Use(Paint.Light(lamps[i % 5])).Ball(At((i + 0.5f) / 8) - new Vector3(0, 0.09f, 0), width: 0.15f, height: 0.19f, depth: 0.15f);
        return s;

        static Vector3 At(float part) => new(part * 2 - 1, 0.5f * (part * 2 - 1) * (part * 2 - 1) - 0.5f, 0);
    }

    /// <summary>The hill on which the town stands, wider than any window shows.</summary>
    private static Sculpt Hill(float detail) => new Sculpt(detail, ink: 0).Use("#FFFFFF").Ball(Down(3), width: 44, height: 6, depth: 12, steps: 16);
}
