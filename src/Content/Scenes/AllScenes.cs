namespace Content;

/// <summary>Packs all scenes of the game, with their models and pictures. The XML files beside this file are scenes written by hand.</summary>
public static class AllScenes
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml"))
            output.AddTemplate($"scene/{Path.GetFileNameWithoutExtension(file)}", file);

        Ruins garden = new(Land.Meadow), peaks = new(Land.Snow);
        PackLand(output, Land.Meadow, garden);
        PackLand(output, Land.Snow, peaks);
        output.AddPicture(Land.Meadow.Picture("round"), EdgePainter.PaintRound(Land.Meadow), "texture");
        output.AddPicture("bg/sky/feast", FeastSky.Paint(), "texture");
        var meadow = new Terrace(garden).Build().Pack(output, Land.Meadow, "terrace");
        var snow = new Terrace(peaks).Build().Pack(output, Land.Snow, "terrace");
        var rotunda = new Rotunda(garden).Build().Pack(output, Land.Meadow, "round");

        NightTown.Pack(output);
        output.AddPicture("bg/sky/midnight", NightPainter.Sky());
        output.AddPicture("texture/firework-board", NightPainter.Board(), "texture");
        output.AddPicture("texture/firework-snow", NightPainter.Snow(), "texture");
        output.AddPicture(Land.Avenue.Picture("lawn"), EdgePainter.PaintWilds(Land.Lawn), "texture");
        new Avenue(Land.Avenue).Pack(output);
        Brook.Pack(output);

        foreach (var landmark in Landmark.All) output.Add(landmark.Model, "model", "glb", landmark.Build());
        foreach (var variant in LandVariant.All) PackGround(output, variant.Ground);

        foreach (var (name, arena) in Arenas(meadow, snow, rotunda)) output.AddTemplate($"scene/{name}", arena.File.Root);
    }

    /// <summary>Returns the scenes of all battles.</summary>
    /// <param name="meadow">Addresses of the models around a terrace in the garden.</param>
    /// <param name="snow">Addresses of the models around a terrace in the snow.</param>
    /// <param name="rotunda">Addresses of the models around the arena for duels.</param>
    internal static IEnumerable<(string Name, Arena Arena)> Arenas(List<string> meadow, List<string> snow, List<string> rotunda) =>
    [
        ("arena_a", Battle(Arena.OnTerrace(Land.Meadow, meadow, 1))),
        ("arena_b", Battle(Arena.OnTerrace(Land.Snow, snow, 2))),
        ("guard", Arena.OnTerrace(Land.Meadow, meadow, 3).Emblem().KeepFree(0, 0, 5)
            .Tagged("HeroSpawn", Ring(3, 5, 0, outwards: true)).Tagged("MonsterSpawn", Ring(8, 15, 0, outwards: false)).Obstacles(26)),
        ("team", Team(Arena.OnTerrace(Land.Meadow, meadow, 4))),
        ("team_snow", Team(Arena.OnTerrace(Land.Snow, snow, 4))),
        ("peak", Arena.InRotunda(Land.Meadow, rotunda).Emblem()
            .Tagged("BlueSpawn", (0, -7, 0), (-2.5f, -6.5f, 0), (2.5f, -6.5f, 0))
            .Tagged("RedSpawn", (0, 7, 180), (2.5f, 6.5f, 180), (-2.5f, 6.5f, 180))
            .Tagged("ArenaCenter", (0, 0, 0))),
        ("idle", Arena.OnTerrace(LandVariant.All.First(static variant => variant.Name == "night"), meadow, 5).KeepFree(0, 0, 5).PlaceLandmark(Landmark.Camp, new(0, 0, -4.5f), 0)
            .Tagged("HeroSpawn", (0, 1.5f, 0), (-1.8f, -1, 0), (1.8f, -1, 0)).Tagged("MonsterSpawn", Ring(4, 12, 45, outwards: false))
            .Tagged("IdleTeam", (0, 0, 0)).Obstacles(24)),
        .. LandVariant.All.Select((variant, i) => ($"arena_{variant.Name}", SeasonalBattle(variant, variant.Base == Land.Meadow ? meadow : snow, 6 + i))),
    ];

    private static Arena SeasonalBattle(LandVariant variant, List<string> squares, int seed)
    {
        var arena = Arena.OnTerrace(variant, squares, seed).Emblem().KeepFree(0, 0, 3).Tagged("HeroSpawn", Ring(3, 3, 60, outwards: true))
            .Tagged("MonsterSpawn", Ring(4, 20, 0, outwards: false));
        arena.Landmarks(variant.Landmarks);
        return (variant.HasHall ? arena.Hall() : arena).Obstacles(variant.RuinCount);
    }

    private static Arena Battle(Arena arena) => arena.Emblem().Hall()
        .Tagged("HeroSpawn", Ring(3, 3, 60, outwards: true)).Tagged("MonsterSpawn", Ring(4, 20, 0, outwards: false)).Obstacles(20);

    private static Arena Team(Arena arena) => arena.Emblem().KeepFree(0, 0, 5).KeepFree(-4.5f, -14.5f, 4)
        .Tagged("BrawlSpawn", Ring(8, 14, 22.5f, outwards: false))
        // Both sides start at the same distance from the crystals.
        .Tagged("RedSpawn", (9, -11, 270), (9, -8, 270), (9, -5, 270)).Tagged("BlueSpawn", (-18, -11, 90), (-18, -8, 90), (-18, -5, 90)).Obstacles(26);

    /// <summary>Returns evenly spaced positions on a circle around the origin, with yaws that face outwards or towards the middle.</summary>
    private static (float X, float Z, float Yaw)[] Ring(int count, float radius, float firstYaw, bool outwards) =>
        [.. Enumerable.Range(0, count).Select(i =>
        {
            var yaw = firstYaw + i * 360f / count;
            var direction = Compass.Direction(yaw) * radius;
            return (direction.X, direction.Z, (outwards ? yaw : yaw + 180) % 360);
        })];

    /// <summary>Packs the pictures and the obstacles of a land.</summary>
    private static void PackLand(PackOutput output, Land land, Ruins ruins)
    {
        PackGround(output, land);
        foreach (var obstacle in ObstacleRecipe.Kinds) output.Add(land.Model(obstacle.Name), "model", "glb", new ModelWriter(obstacle.Build(ruins)).Finish());
    }

    private static void PackGround(PackOutput output, Land land)
    {
        output.AddPicture(land.SkyPicture, SkyPainter.Paint(land));
        output.AddPicture(land.Picture("floor"), FloorPainter.Paint(land), "texture");
        output.AddPicture(land.Picture("strip"), EdgePainter.PaintStrip(land), "texture");
        output.AddPicture(land.Picture("wilds"), EdgePainter.PaintWilds(land), "texture");
        output.AddPicture(land.Picture("emblem"), EmblemPainter.Paint(land), "texture");
        output.AddPicture(land.Picture("growth"), FloorPainter.PaintGrowth(land), "texture");
    }
}
