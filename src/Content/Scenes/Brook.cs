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
        Sculpt blossom = AmbientOcclusion.Bake(TreeRecipes.Blossom(TreeDetail)), flowers = AmbientOcclusion.Bake(PlantRecipes.Flowers(SmallDetail));
        Sculpt[] trees = [blossom, blossom, AmbientOcclusion.Bake(TreeRecipes.Oak(TreeDetail))];
        Sculpt[] bushes = [AmbientOcclusion.Bake(PlantRecipes.Bush(SmallDetail))];
        Sculpt[] small = [flowers, flowers, AmbientOcclusion.Bake(RockRecipes.Rock(SmallDetail))];
        foreach (var side in new[] { -1, 1 })
        {
            Row(trees, 4, distance: (7.4f, 9.4f), size: (1.7f, 2.5f));
            Row(trees, 4, distance: (11.5f, 17), size: (2.4f, 3.4f));
            Row(bushes, 4, distance: (6.3f, 7.4f), size: (1, 1.9f));
            Row(small, 7, distance: (5.7f, 6.8f), size: (0.9f, 1.5f));
            Row([Reeds(random.Range(0, 60))], 3, distance: (4.3f, 4.9f), size: (0.9f, 1.4f));

            void Row(Sculpt[] kinds, int count, (float Min, float Max) distance, (float Min, float Max) size)
            {
                for (var i = 0; i < count; i++)
                {
                    float x = side * random.Range(distance.Min, distance.Max), z = ((i + random.Range(0.1f, 0.9f)) / count - 0.5f) * BrookPainter.BanksLength;
                    SceneryGrid.Stamp(combined, random.Pick(kinds), x, z, random.Range(size.Min, size.Max), random.Range(0, 360));
                }
            }
        }
        return combined;
    }

    /// <summary>Blades with two cattails.</summary>
    private static Sculpt Reeds(float firstYaw)
    {
        var s = new Sculpt(detail: 0.6f);
        var green = Paint.Fade("#B7E67E", "#3F9A63");
        foreach (var spoke in Compass.Spokes(6, firstYaw))
        {
            var height = 0.9f + spoke.Index % 3 * 0.25f;
            s.Use(green)
                .Tube([spoke.At(0.05f, 0), spoke.At(0.12f, height * 0.6f), spoke.At(0.34f, height)], [0.045f, 0.05f, 0.006f],
                    thickness: 0.5f, spoke.Direction, sides: 4, steps: 1);
            if (spoke.Index % 3 != 0) continue;
            s.Tube([spoke.At(0.04f, 0), spoke.At(0.1f, height + 0.2f)], [0.025f, 0.02f], sides: 4)
                .Use("#A8683E").Ball(spoke.At(0.1f, height + 0.3f), new(0.07f, 0.2f, 0.07f), steps: 3);
        }
        return s;
    }
}
