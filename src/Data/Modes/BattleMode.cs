using static Data.StageIds;
using static Data.TaskConditionType;

namespace Data;

/// <summary>What a way of fighting is to both sides: its stages, what a battle costs, what it counts for and what can be found there.</summary>
/// <param name="Stages">The first and the last number that belong to it.</param>
public sealed record BattleMode((int First, int Last) Stages)
{
    /// <summary>What hits on a boss may drop.</summary>
    public const int AnyBoss = 4, SoleBoss = 130200;

    public static readonly BattleMode
        Map = new(StageIds.OfMap) { Task = TCT_Total_ChallengeLevel, Sweep = 3 },
        DifficultMap = new(StageIds.OfDifficultMap) { Task = TCT_Total_ChallengeLevel, Sweep = 3 },
        Endless = new(StageIds.OfEndless) { Task = TCT_Total_EndlessMode, Attempts = ActivityType.Challenge, Sweep = 1, Purchase = 1 },
        Gold = new(StageIds.OfGoldMode) { Task = TCT_Total_EndlessMode, Attempts = ActivityType.GoldMode, Sweep = 2, Purchase = 2 },
        Tower = new(StageIds.OfTower) { Task = TCT_Total_ChallengeMode },
        WorldBoss = new(StageIds.OfWorldBoss) { Task = TCT_Total_WorldBoss, Attempts = ActivityType.WorldBossMode, Sweep = 4, HitDrops = [AnyBoss] },
        Brawl = new(Only(StageIds.Brawl)) { Task = TCT_Total_TeamMode, Attempts = ActivityType.TeamMode, Sweep = 5, Purchase = 3, HeroPrize = ItemIds.TeamToken },
        Arena = new(Only(StageIds.PeakArena)),
        Guard = new(Only(StageIds.Guard)),
        BossRush = new(Only(StageIds.BossRush)) { HitDrops = [AnyBoss] },
        HauntedEndless = new(Only(StageIds.HauntedEndless)),
        SoloBoss = new(Only(StageIds.SoloBoss)) { HitDrops = [AnyBoss, SoleBoss] },
        Bounty = new(Only(StageIds.Bounty)) { HeroPrize = ItemIds.ChristmasToken },
        CrystalRush = new(Only(StageIds.CrystalRush)) { HeroPrize = ItemIds.ChristmasToken },
        Idle = new((StageIds.IdleCamp, StageIds.IdleBattle));

    public static IReadOnlyList<BattleMode> All { get; } =
    [
        Map, DifficultMap, Endless, Gold, Tower, WorldBoss, Brawl, Arena, Guard, BossRush, HauntedEndless, SoloBoss, Bounty, CrystalRush, Idle,
    ];

    /// <summary>Counts the battles that a player may still begin today; none where each stage has its price.</summary>
    public ActivityType Attempts { get; init; }

    /// <summary>The tasks that a battle brings forward.</summary>
    public TaskConditionType Task { get; init; }

    /// <summary>Its number where battles are swept; 0 where they cannot be.</summary>
    public int Sweep { get; init; }

    /// <summary>Its number where attempts are bought; 0 where there are none for sale.</summary>
    public int Purchase { get; init; }

    /// <summary>Groups from which a hit may shake something loose.</summary>
    public IReadOnlyList<int> HitDrops { get; init; } = [];

    /// <summary>What a fallen hero leaves behind; 0 for nothing.</summary>
    public int HeroPrize { get; init; }

    /// <summary>None for a number that is no stage of a battle.</summary>
    public static BattleMode? Of(int stage) => All.FirstOrDefault(mode => IsIn(stage, mode.Stages));
}
