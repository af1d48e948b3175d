using static Data.StageIds;
using static Data.TaskConditionType;

namespace Data;

/// <summary>A battle mode as client and server know it: its stages, what a battle costs, which tasks it counts for and what it drops.</summary>
/// <param name="Stages">The first and the last id of its stages.</param>
public sealed record BattleMode((int First, int Last) Stages)
{
    /// <summary>Drop group for hits on a boss, in all modes whose monsters are only bosses.</summary>
    public const int BossHitDrops = 4;

    /// <summary>Further drop group for hits on the boss of <see cref="SoloBoss"/>.</summary>
    public const int SoloBossHitDrops = 130200;

    /// <summary>Points for defeating a hero in the brawl. Any other foe gives one point.</summary>
    public const int PointsForHero = 500;

    public static readonly BattleMode
        Map = new(StageIds.OfMap) { Task = TCT_Total_ChallengeLevel, SweepType = 3 },
        DifficultMap = new(StageIds.OfDifficultMap) { Task = TCT_Total_ChallengeLevel, SweepType = 3 },
        Endless = new(StageIds.OfEndless)
        {
            Task = TCT_Total_EndlessMode, AttemptActivity = ActivityType.Challenge, SweepType = 1, PurchaseType = AttemptTypes.Endless,
        },
        Gold = new(StageIds.OfGoldMode)
        {
            Task = TCT_Total_EndlessMode,
            AttemptActivity = ActivityType.GoldMode,
            SweepType = 2,
            SweptMonsters = 200,
            PurchaseType = AttemptTypes.Gold,
        },
        Tower = new(StageIds.OfTower) { Task = TCT_Total_ChallengeMode },
        WorldBoss = new(StageIds.OfWorldBoss)
        {
            Task = TCT_Total_WorldBoss, AttemptActivity = ActivityType.WorldBossMode, SweepType = 4, HitDrops = [BossHitDrops],
        },
        Brawl = new(Only(StageIds.Brawl))
        {
            Task = TCT_Total_TeamMode,
            AttemptActivity = ActivityType.TeamMode,
            SweepType = 5,
            PurchaseType = AttemptTypes.Brawl,
            HeroPrize = ItemIds.TeamToken,
        },
        Arena = new(Only(StageIds.PeakArena)) { PurchaseType = AttemptTypes.Arena },
        Guard = new(Only(StageIds.Guard)),
        BossRush = new(Only(StageIds.BossRush)) { HitDrops = [BossHitDrops] },
        HauntedEndless = new(Only(StageIds.HauntedEndless)),
        SoloBoss = new(Only(StageIds.SoloBoss)) { HitDrops = [BossHitDrops, SoloBossHitDrops] },
        Bounty = new(Only(StageIds.Bounty)) { HeroPrize = ItemIds.ChristmasToken },
        CrystalRush = new(Only(StageIds.CrystalRush)) { HeroPrize = ItemIds.ChristmasToken },
        Idle = new((StageIds.IdleCamp, StageIds.IdleBattle));

    public static IReadOnlyList<BattleMode> All { get; } =
    [
        Map, DifficultMap, Endless, Gold, Tower, WorldBoss, Brawl, Arena, Guard, BossRush, HauntedEndless, SoloBoss, Bounty, CrystalRush, Idle,
    ];

    /// <summary>The activity that counts the attempts left today; <see cref="ActivityType.None"/> for modes without such attempts.</summary>
    public ActivityType AttemptActivity { get; init; }

    /// <summary>The kind of task that a battle counts for.</summary>
    public TaskConditionType Task { get; init; }

    /// <summary>Its number in requests to sweep a stage; 0 where stages cannot be swept.</summary>
    public int SweepType { get; init; }

    /// <summary>Number of monsters whose drops a sweep gives. In the gold mode these are what the player fights for, so a sweep gives as many as a battle.</summary>
    public int SweptMonsters { get; init; } = 30;

    /// <summary>Its number in requests to buy an attempt, see <see cref="AttemptTypes"/>; 0 where none are for sale.</summary>
    public int PurchaseType { get; init; }

    /// <summary>Drop groups that are rolled at each hit of the player on a boss.</summary>
    public IReadOnlyList<int> HitDrops { get; init; } = [];

    /// <summary>The item that a defeated hero drops; 0 for none.</summary>
    public int HeroPrize { get; init; }

    /// <summary>The mode of a stage; null for a stage without a battle.</summary>
    public static BattleMode? Of(int stage) => All.FirstOrDefault(mode => IsIn(stage, mode.Stages));
}
