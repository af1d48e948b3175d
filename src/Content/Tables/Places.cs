using Data;

namespace Content;

/// <summary>Where levels are played and what is heard there.</summary>
internal static class Places
{
    private const string Grass = "scene/arena_a", Snow = "scene/arena_b", Team = "scene/team", SnowyTeam = "scene/team_snow";
    private const string Battle = "music/battle", Boss = "music/boss", Mini = "music/mini";

    /// <summary>Camera settings.</summary>
    private const int NoWeather = -1, Snowfall = 1, Petals = 2, Leaves = 3, Spores = 4, Fireflies = 5;

    /// <summary>The way through the garden and over the mountains, a place for each stage of the map.</summary>
    public static readonly int[] OfMap =
    [
        7000, 7000, 7002, 7003, 7004, 7004, 7005, 7005, 7006, 7006,
        7001, 7001, 7007, 7007, 7008, 7008, 7009, 7009, 7010, 7010,
    ];

    /// <summary>The clockwork has taken the garden, from the falling leaves to the first snow.</summary>
    public static readonly int[] OfDifficultMap =
    [
        7004, 7004, 7005, 7005, 7006, 7006, 7009, 7009, 7004, 7004,
        7003, 7003, 7005, 7005, 7007, 7007, 7006, 7006, StageIds.FirstDifficult, StageIds.FirstDifficult,
    ];

    /// <summary>Where the world's giants wait.</summary>
    public const int OfDrake = 19000, OfTempest = 19001;

    /// <summary>The tower is as high as the mountains: its lowest floors stand in the garden, the highest under the northern lights.</summary>
    public static readonly int[] OfTower = [8000, 8001, 8002, 8003, 8004, 8005];

    public static void AddTo(TableBook book) => book.Add(LevelSetupConfigTable.Instance,
        Place((int)ELevelID.LOGIN, ELevelType.LOGIN, "scene/login", "music/title"),
        Place((int)ELevelID.MAIN, ELevelType.MAIN, "scene/hub", "music/hub"),

        Place(7000, ELevelType.PveSurvival, Grass, Battle),
        Place(7001, ELevelType.PveSurvival, Snow, Snowfall, Battle),

        // Without music, so that the wind can be heard.
        Place(7002, ELevelType.PveSurvival, "scene/arena_blossom", Petals),

        Place(7003, ELevelType.PveSurvival, "scene/arena_blossom", Petals, Battle),
        Place(7004, ELevelType.PveSurvival, "scene/arena_autumn", Leaves, Battle),
        Place(7005, ELevelType.PveSurvival, "scene/arena_hollow", Spores, Battle),
        Place(7006, ELevelType.PveSurvival, "scene/arena_night", Fireflies, Battle),
        Place(7007, ELevelType.PveSurvival, "scene/arena_dawn", Battle),
        Place(7008, ELevelType.PveSurvival, "scene/arena_storm", Snowfall, Battle),
        Place(7009, ELevelType.PveSurvival, "scene/arena_crystal", Spores, Battle),
        Place(7010, ELevelType.PveSurvival, "scene/arena_aurora", Fireflies, Battle),
        Place(StageIds.FirstDifficult, ELevelType.PveSurvival, Snow, Battle),
        Place(OfTower[0], ELevelType.PveTower, Grass, Battle),
        Place(OfTower[1], ELevelType.PveTower, "scene/arena_autumn", Leaves, Battle),
        Place(OfTower[2], ELevelType.PveTower, "scene/arena_hollow", Spores, Battle),
        Place(OfTower[3], ELevelType.PveTower, "scene/arena_dawn", Battle),
        Place(OfTower[4], ELevelType.PveTower, "scene/arena_crystal", Spores, Battle),
        Place(OfTower[5], ELevelType.PveTower, "scene/arena_aurora", Fireflies, Battle),
        Place(9000, ELevelType.PveChallenge, "scene/arena_storm", Snowfall, Battle),
        Place(9001, ELevelType.PveEndless, "scene/arena_storm", Snowfall, Battle),
        Place(10000, ELevelType.PveGold, Grass, Battle),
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

        Place(14000, ELevelType.MiniGameValentinesDay, "scene/mini_runner", Mini),
        // Its song begins with the first leap.
        Place(15000, ELevelType.MiniGameSpringDay, "scene/mini_bounce"),
        Place(17000, ELevelType.MiniGameStackTumble, "scene/mini_tower", Mini),
        Place(18000, ELevelType.MiniGameBladeToss, "scene/mini_knife", Mini),
        Place(21000, ELevelType.MiniGameConnect, "scene/mini_connect", Mini));

    private static LevelSetupConfig Place(int id, ELevelType type, string scene, params List<string> music) =>
        Place(id, type, scene, NoWeather, music);

    private static LevelSetupConfig Place(int id, ELevelType type, string scene, int weather, params List<string> music) =>
        new() { Id = id, LevelType = (int)type, CameraSettingId = weather, SceneAddress = scene, MusicList = music };
}
