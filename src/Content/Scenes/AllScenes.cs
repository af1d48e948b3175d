namespace Content;

/// <summary>Packs all scenes of the game, with their models and pictures. The XML files beside this file are scenes written by hand.</summary>
public static class AllScenes
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml"))
            output.AddTemplate($"scene/{Path.GetFileNameWithoutExtension(file)}", file);

        Ruins ruinsInGrass = new(Land.Grass), ruinsInSnow = new(Land.Snow);
        PackLand(output, Land.Grass, ruinsInGrass);
        PackLand(output, Land.Snow, ruinsInSnow);
        output.AddPicture(Land.Grass.Picture("round"), EdgePainter.PaintRound(Land.Grass), "texture");
        output.AddPicture("bg/sky/feast", FeastSky.Paint(), "texture");
        var grass = new Terrace(ruinsInGrass).Build().Pack(output, Land.Grass, "terrace");
        var snow = new Terrace(ruinsInSnow).Build().Pack(output, Land.Snow, "terrace");
        var rotunda = new Rotunda(ruinsInGrass).Build().Pack(output, Land.Grass, "round");

        NightTown.Pack(output);
        output.AddPicture("bg/sky/midnight", NightPainter.Sky());
        output.AddPicture("texture/firework-board", NightPainter.Board(), "texture");
        output.AddPicture("texture/firework-snow", NightPainter.Snow(), "texture");
        output.AddPicture(Land.Avenue.Picture("lawn"), EdgePainter.PaintWilds(Land.Lawn), "texture");
        new Avenue(Land.Avenue).Pack(output);
        Brook.Pack(output);

        foreach (var landmark in Landmark.All) output.AddModel(landmark.Model, landmark.Build());
        foreach (var variant in LandVariant.All) PackGround(output, variant.Ground);

        foreach (var (name, arena) in Arenas(grass, snow, rotunda)) output.AddTemplate($"scene/{name}", arena.File.Root);
    }

    /// <summary>Returns the scenes of all battles.</summary>
    /// <param name="grass">Addresses of the models around a terrace in the garden.</param>
    /// <param name="snow">Addresses of the models around a terrace in the snow.</param>
    /// <param name="rotunda">Addresses of the models around the arena for duels.</param>
    internal static IEnumerable<(string Name, Arena Arena)> Arenas(List<string> grass, List<string> snow, List<string> rotunda) =>
    [
        ("arena_a", Battle(Arena.OnTerrace(Land.Grass, grass, seed: 1))),
        ("arena_b", Battle(Arena.OnTerrace(Land.Snow, snow, seed: 2))),
        ("guard", Arena.OnTerrace(Land.Grass, grass, seed: 3).Emblem().KeepFree(0, 0, radius: 5)
            .Tagged("HeroSpawn", Ring(3, radius: 5, firstYaw: 0, outwards: true))
            .Tagged("MonsterSpawn", Ring(8, radius: 15, firstYaw: 0, outwards: false)).Obstacles(26)),
        ("team", Team(Arena.OnTerrace(Land.Grass, grass, seed: 4))),
        ("team_snow", Team(Arena.OnTerrace(Land.Snow, snow, seed: 4))),

        // Duels of the mode that is called peak arena.
        ("peak", Arena.InRotunda(Land.Grass, rotunda).Emblem()
            .Tagged("BlueSpawn", (0, -7, 0), (-2.5f, -6.5f, 0), (2.5f, -6.5f, 0))
            .Tagged("RedSpawn", (0, 7, 180), (2.5f, 6.5f, 180), (-2.5f, 6.5f, 180))
            .Tagged("ArenaCenter", (0, 0, 0))),
        ("idle", Arena.OnTerrace(LandVariant.All.First(static variant => variant.Name == "night"), grass, seed: 5)
            .KeepFree(0, 0, radius: 5).PlaceLandmark(Landmark.Camp, new(0, 0, -4.5f), yaw: 0)
            .Tagged("HeroSpawn", (0, 1.5f, 0), (-1.8f, -1, 0), (1.8f, -1, 0)).Tagged("MonsterSpawn", Ring(4, radius: 12, firstYaw: 45, outwards: false))
            .Tagged("IdleTeam", (0, 0, 0)).Obstacles(24)),
        .. LandVariant.All.Select((variant, i) => ($"arena_{variant.Name}", SeasonalBattle(variant, variant.Base == Land.Grass ? grass : snow, seed: 6 + i))),
    ];

    private static Arena SeasonalBattle(LandVariant variant, List<string> scenery, int seed)
    {
        var arena = Spawns(Arena.OnTerrace(variant, scenery, seed).Emblem().KeepFree(0, 0, radius: 3)).Landmarks(variant.Landmarks);
        return (variant.HasHall ? arena.Hall() : arena).Obstacles(variant.RuinCount);
    }

    private static Arena Battle(Arena arena) => Spawns(arena.Emblem().Hall()).Obstacles(20);

    /// <summary>The heroes start in the middle, the monsters on four sides.</summary>
    private static Arena Spawns(Arena arena) => arena
        .Tagged("HeroSpawn", Ring(3, radius: 3, firstYaw: 60, outwards: true))
        .Tagged("MonsterSpawn", Ring(4, radius: 20, firstYaw: 0, outwards: false));

    private static Arena Team(Arena arena) => arena.Emblem().KeepFree(0, 0, radius: 5)
        .Tagged("BrawlSpawn", Ring(8, radius: 14, firstYaw: 22.5f, outwards: false))
        // In one mode, crystals appear here. Both sides start at the same distance from them.
        .KeepFree(-4.5f, -14.5f, radius: 4)
        .Tagged("RedSpawn", (9, -11, 270), (9, -8, 270), (9, -5, 270))
        .Tagged("BlueSpawn", (-18, -11, 90), (-18, -8, 90), (-18, -5, 90))
        .Obstacles(26);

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
        foreach (var obstacle in ObstacleRecipe.Kinds) output.AddModel(land.Model(obstacle.Name), new ModelWriter(obstacle.Build(ruins)).Finish());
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
