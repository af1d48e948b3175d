namespace Content;

/// <summary>Packs the places of the game. Those written by hand lie beside this file.</summary>
public static class AllScenes
{
    /// <summary>The obstacles of every land, and how much room each takes.</summary>
    internal static readonly string[] ObstacleNames = ["column", "rock", "gate"];

    internal static readonly float[] ObstacleRadii = [0.62f, 0.62f, 0.66f];

    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml")) output.AddTemplate($"scene/{Path.GetFileNameWithoutExtension(file)}", file);

        var meadow = PackLand(output, Land.Meadow);
        var snow = PackLand(output, Land.Snow);
        Add("arena_a", Battle(new Arena(Land.Meadow, meadow, 1)));
        Add("arena_b", Battle(new Arena(Land.Snow, snow, 2)));
        Add("guard", new Arena(Land.Meadow, meadow, 3).Emblem().Free(0, 0, 5)
            .Tagged("HeroSpawn", Ring(3, 5, 0, outwards: true)).Tagged("MonsterSpawn", Ring(4, 20, 0, outwards: false)).Obstacles(12));
        Add("team", new Arena(Land.Meadow, meadow, 4).Emblem().Free(0, 0, 5).Free(-4.5f, -14.5f, 4)
            .Tagged("BrawlSpawn", Ring(8, 14, 22.5f, outwards: false))
            .Tagged("RedSpawn", (-3, -18, 0), (0, -18, 0), (3, -18, 0)).Tagged("BlueSpawn", (3, 18, 180), (0, 18, 180), (-3, 18, 180)).Obstacles(12));
        Add("idle", new Arena(Land.Meadow, meadow, 5).Free(0, 0, 5)
            .Tagged("HeroSpawn", (0, 1.5f, 0), (-1.8f, -1, 0), (1.8f, -1, 0)).Tagged("MonsterSpawn", Ring(4, 12, 45, outwards: false))
            .Tagged("IdleTeam", (0, 0, 0)).Obstacles(10));

        void Add(string name, Arena arena) => output.AddTemplate($"scene/{name}", arena.File.Root);
    }

    private static Arena Battle(Arena arena) => arena.Emblem().Free(0, 0, 5)
        .Tagged("HeroSpawn", Ring(3, 3, 60, outwards: true)).Tagged("MonsterSpawn", Ring(4, 20, 0, outwards: false)).Obstacles(12);

    /// <summary>Places on a circle round the origin, the first one ahead.</summary>
    private static (float X, float Z, float Yaw)[] Ring(int count, float radius, float first, bool outwards) =>
        [.. Enumerable.Range(0, count).Select(i =>
        {
            var yaw = first + i * 360f / count;
            var way = Compass.Way(yaw) * radius;
            return (way.X, way.Z, (outwards ? yaw : yaw + 180) % 360);
        })];

    /// <summary>Pictures and models of a land. Returns the squares of its terrace.</summary>
    private static List<string> PackLand(PackOutput output, Land land)
    {
        output.AddPicture($"bg/sky/{land.Name}", SkyPainter.Paint(land), "texture");
        foreach (var (name, picture) in new (string, Func<Land, byte[]>)[]
        {
            ("floor", FloorPainter.PaintFloor), ("strip", FloorPainter.PaintStrip), ("wilds", FloorPainter.PaintWilds), ("emblem", FloorPainter.PaintEmblem),
        }) output.AddPicture($"bg/land/{land.Name}/{name}", picture(land), "texture");

        var ruins = new Ruins(land);
        for (var i = 0; i < ObstacleNames.Length; i++)
            output.Add(Terrace.AddressOf(land, ObstacleNames[i]), "model", "glb", new ModelWriter(ruins.Obstacles[i]).Finish());
        return new Terrace(land, ruins).Pack(output);
    }
}
