using static Content.AmbientOcclusion;

namespace Content;

/// <summary>Packs the plants on the banks of the brook, in stretches that the game lays one after the other.</summary>
internal static class Brook
{
    private const int Stretches = 4;

    /// <summary>Factors for the number of triangles. They are low, because many plants are visible at once.</summary>
    private const float TreeDetail = 0.38f, SmallDetail = 0.45f;

    public static void Pack(PackOutput output)
    {
        output.AddPicture("bg/sky/brook", BrookPainter.PaintSky());
        output.AddPicture("bg/land/brook/water", BrookPainter.PaintWater(), "texture");
        output.AddPicture("bg/land/brook/banks", BrookPainter.PaintBanks(), "texture");
        output.AddPicture("bg/land/brook/haze", BrookPainter.PaintHaze(), "texture");
        for (var i = 0; i < Stretches; i++) output.AddModel($"model/land/brook/banks{i}", new ModelWriter(Build(i)).Finish());
    }

    /// <summary>Builds one stretch. On both sides reeds stand at the water, then bushes, then trees.</summary>
    private static Sculpt Build(int number)
    {
        var random = new SeededRandom(40 + number);
        var combined = new Sculpt(detail: 1);
        Sculpt blossom = Bake(TreeRecipes.Blossom(TreeDetail)), flowers = Bake(PlantRecipes.Flowers(SmallDetail));
        Sculpt[] trees = [blossom, blossom, Bake(TreeRecipes.Oak(TreeDetail))]; // two of three are in blossom
        Sculpt[] bushes = [Bake(PlantRecipes.Bush(SmallDetail))];
        Sculpt[] small = [flowers, flowers, Bake(RockRecipes.Rock(SmallDetail))];
        foreach (var side in new[] { -1, 1 })
        {
            Row(trees, count: 4, distance: (7.4f, 9.4f), size: (1.7f, 2.5f));
            Row(trees, count: 4, distance: (11.5f, 17), size: (2.4f, 3.4f));
            Row(bushes, count: 4, distance: (6.3f, 7.4f), size: (1, 1.9f));
            Row(small, count: 7, distance: (5.7f, 6.8f), size: (0.9f, 1.5f));
            Row([Reeds(random.Range(0, 60))], count: 3, distance: (4.3f, 4.9f), size: (0.9f, 1.4f));

            // Spreads plants along the whole stretch, at a random distance from the middle of the water.
            void Row(Sculpt[] kinds, int count, (float Min, float Max) distance, (float Min, float Max) size)
            {
                for (var i = 0; i < count; i++)
                {
                    float x = side * random.Range(distance.Min, distance.Max), z = ((i + random.Range(0.1f, 0.9f)) / count - 0.5f) * BrookPainter.BanksLength;
                    SceneryGrid.Stamp(combined, random.Pick(kinds), x, z, random.Range(size.Min, size.Max), yaw: random.Range(0, 360));
                }
            }
        }
        return combined;
    }

    /// <summary>Six blades of reed. Two of them carry a brown cattail.</summary>
    private static Sculpt Reeds(float firstYaw)
    {
        var s = new Sculpt(detail: 0.6f);
        foreach (var blade in Compass.Spokes(count: 6, firstYaw))
        {
            var height = 0.9f + blade.Index % 3 * 0.25f;
            s.Use(Paint.Fade(top: "#B7E67E", bottom: "#3F9A63")).Tube([
                (blade.At(radius: 0.05f, height: 0), radius: 0.045f),
                (blade.At(radius: 0.12f, height: height * 0.6f), 0.05f),
                (blade.At(radius: 0.34f, height), 0.006f),
            ], thickness: 0.5f, up: blade.Direction, sides: 4, steps: 1);
            if (blade.Index % 3 != 0) continue;

            s.Tube([(blade.At(radius: 0.04f, height: 0), radius: 0.025f), (blade.At(radius: 0.1f, height: height + 0.2f), 0.02f)], sides: 4)
                .Use("#A8683E").Ball(blade.At(radius: 0.1f, height: height + 0.3f), width: 0.14f, height: 0.4f, depth: 0.14f, steps: 3);
        }
        return s;
    }
}
