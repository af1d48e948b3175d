/*
 * Builds the rows of the level setup table, each from a level type, a scene address, a weather and
 * a list of music. The constants and arrays hold ids, and AddTo turns these into rows through the
 * two Place overloads. The map arrays list ids in the order of the stages, so one row can serve
 * several stages: Autumn is the fifth and sixth entry of OfMap but is added once. An id that is
 * new in an array also needs its own row in AddTo, since the rows are written out by hand.
 */
using Data;
using static Data.LevelSetupConfig;

namespace Content;

/// <summary>The places where levels are played: their scene, weather and music.</summary>
internal static class Places
{
    /// <summary>
    /// Scene addresses say nothing about weather, which is a separate value of the row. Peaks and
    /// ClearPeaks both load Snow, and only the row of Peaks adds Snowfall.
    /// </summary>
    private const string Grass = "scene/arena_a", Snow = "scene/arena_b", Team = "scene/team", SnowyTeam = "scene/team_snow";
    /// <summary>
    /// These go into a row's music list. A place may name several, as the peak arena does with
    /// Battle and then Boss, or none.
    /// </summary>
    private const string Battle = "music/battle", Boss = "music/boss", Mini = "music/mini";

    /// <summary>The arenas of both maps.</summary>
    private const int Meadow = 7000, StillBlossom = 7002, Blossom = 7003, Autumn = 7004, Hollow = 7005, Night = 7006;
    /// <summary>
    /// The numbers don't follow the route: Peaks is 7001 but comes after Night, 7006, on the map.
    /// The order of stages comes only from the arrays below, so never work out a place by counting
    /// up ids.
    /// </summary>
    private const int Peaks = 7001, Dawn = 7007, Storm = 7008, Crystals = 7009, Aurora = 7010, ClearPeaks = 13000;

    /// <summary>The place of each stage of the map: first through the garden, then over the mountains.</summary>
    public static readonly int[] OfMap =
    [
        Meadow, Meadow, StillBlossom, Blossom, Autumn, Autumn, Hollow, Hollow, Night, Night,
        Peaks, Peaks, Dawn, Dawn, Storm, Storm, Crystals, Crystals, Aurora, Aurora,
    ];

    /// <summary>The place of each stage of the difficulty map.</summary>
    public static readonly int[] OfDifficultMap =
    [
        Autumn, Autumn, Hollow, Hollow, Night, Night, Crystals, Crystals, Autumn, Autumn,
        Blossom, Blossom, Hollow, Hollow, Dawn, Dawn, Night, Night, ClearPeaks, ClearPeaks,
    ];

    /// <summary>Places of the endless mode, whose first stages are hunts, and of the gold mode.</summary>
    public const int OfHunt = 9000, OfEndless = 9001, OfGoldMode = 10000;

    /// <summary>Places of the two world bosses.</summary>
    public const int OfDrake = 19000, OfTempest = 19001;

    /// <summary>Places of the tower from the bottom up: from the garden to the northern lights. Each is for several floors.</summary>
    public static readonly int[] OfTower = [8000, 8001, 8002, 8003, 8004, 8005];

    /// <summary>
    /// Each id gets one row, however often the arrays repeat it. The tower rows read OfTower by
    /// fixed index, 0 to 5: a shorter array would throw here, and a seventh id would stay without a
    /// row until a line is added for it. Places that share a scene still need separate rows,
    /// because level type, weather and music belong to the id.
    /// </summary>
    public static void AddTo(TableBook book) => book.Add(LevelSetupConfigTable.Instance,
        Place((int)ELevelID.LOGIN, ELevelType.LOGIN, "scene/login", "music/title"),
        Place((int)ELevelID.MAIN, ELevelType.MAIN, "scene/hub", "music/hub"),

        Place(Meadow, ELevelType.PveSurvival, Grass, Battle),
        Place(Peaks, ELevelType.PveSurvival, Snow, Snowfall, Battle),

        // The same place without music.
        Place(StillBlossom, ELevelType.PveSurvival, "scene/arena_blossom", Petals),

        Place(Blossom, ELevelType.PveSurvival, "scene/arena_blossom", Petals, Battle),
        Place(Autumn, ELevelType.PveSurvival, "scene/arena_autumn", Leaves, Battle),
        Place(Hollow, ELevelType.PveSurvival, "scene/arena_hollow", Spores, Battle),
        Place(Night, ELevelType.PveSurvival, "scene/arena_night", Fireflies, Battle),
        Place(Dawn, ELevelType.PveSurvival, "scene/arena_dawn", Battle),
        Place(Storm, ELevelType.PveSurvival, "scene/arena_storm", Snowfall, Battle),
        Place(Crystals, ELevelType.PveSurvival, "scene/arena_crystal", Spores, Battle),
        Place(Aurora, ELevelType.PveSurvival, "scene/arena_aurora", Fireflies, Battle),
        Place(ClearPeaks, ELevelType.PveSurvival, Snow, Battle),
        Place(OfTower[0], ELevelType.PveTower, Grass, Battle),
        Place(OfTower[1], ELevelType.PveTower, "scene/arena_autumn", Leaves, Battle),
        Place(OfTower[2], ELevelType.PveTower, "scene/arena_hollow", Spores, Battle),
        Place(OfTower[3], ELevelType.PveTower, "scene/arena_dawn", Battle),
        Place(OfTower[4], ELevelType.PveTower, "scene/arena_crystal", Spores, Battle),
        Place(OfTower[5], ELevelType.PveTower, "scene/arena_aurora", Fireflies, Battle),
        Place(OfHunt, ELevelType.PveChallenge, "scene/arena_storm", Snowfall, Battle),
        Place(OfEndless, ELevelType.PveEndless, "scene/arena_storm", Snowfall, Battle),
        Place(OfGoldMode, ELevelType.PveGold, Grass, Battle),
        Place(OfDrake, ELevelType.PveWorldBoss, "scene/arena_autumn", Leaves, Boss),
        Place(OfTempest, ELevelType.PveWorldBoss, "scene/arena_storm", Snowfall, Boss),
        Place(StageIds.Brawl, ELevelType.TeamBrawl, Team, Battle),
        Place(StageIds.PeakArena, ELevelType.TeamPeakArena, "scene/peak", Battle, Boss),
        Place(StageIds.IdleBattle, ELevelType.PveIdleBattle, "scene/idle", Battle),

        Place(StageIds.Guard, ELevelType.PveGuard, "scene/guard", Battle),
        Place(StageIds.BossRush, ELevelType.PveBoss, "scene/arena_night", Fireflies, Boss),
        Place(StageIds.HauntedEndless, ELevelType.PveEndless, "scene/arena_hollow", Spores, Battle),
        Place(StageIds.Bounty, ELevelType.TeamBounty, SnowyTeam, Snowfall, Battle),
        Place(StageIds.CrystalRush, ELevelType.TeamCrystal, SnowyTeam, Snowfall, Battle),
        Place(StageIds.SoloBoss, ELevelType.PveSoloBoss, "scene/arena_blossom", Petals, Boss),

        Place(StageIds.Runner, ELevelType.MiniGameValentinesDay, "scene/mini_runner", Mini),
        // Without music here: the game itself starts the song with the first jump.
        Place(StageIds.BlossomBounce, ELevelType.MiniGameSpringDay, "scene/mini_bounce"),
        Place(StageIds.CakeTower, ELevelType.MiniGameStackTumble, "scene/mini_tower", Mini),
        Place(StageIds.BladeToss, ELevelType.MiniGameBladeToss, "scene/mini_knife", Mini),
        Place(StageIds.FireworkLines, ELevelType.MiniGameConnect, "scene/mini_connect", Mini));

    /// <summary>
    /// The type of the fourth argument picks the overload: a string is music and lands here, a
    /// number is weather and goes to the other one. Without any music the list is empty, not null.
    /// </summary>
    private static LevelSetupConfig Place(int id, ELevelType type, string scene, params List<string> music) =>
        Place(id, type, scene, NoWeather, music);

    /// <summary>
    /// The weather is stored as the camera setting, so look there for it. Music keeps the order of
    /// the arguments: Snowfall, Battle gives that weather and a list of one track.
    /// </summary>
    private static LevelSetupConfig Place(int id, ELevelType type, string scene, int weather, params List<string> music) =>
        new() { Id = id, LevelType = (int)type, CameraSettingId = weather, SceneAddress = scene, MusicList = music };
}
