namespace Client;

/// <summary>
/// What a level type makes of everything round its fight: windows, units and rules ask the running level for these and never which mode it is.
/// How the fight itself goes is up to the class of the level.
/// </summary>
public sealed record LevelTraits
{
    /// <summary>Asked where one of the day's attempts was paid at the door.</summary>
    private const string AttemptQuestion = "fight.leave.attempt";

    private static readonly LevelTraits
        Usual = new(),
        Pve = new() { IsPve = true, HeroTree = "tree/hero_pve", WinWindow = nameof(PveWinResultWnd), LoseWindow = nameof(PveLoseResultWnd) },
        Damage = Pve with { Clock = nameof(FightPveBossWnd) },
        Bosses = Damage with { ShowsNames = true, PointsTo = static unit => unit.IsBoss },
        Team = new() { IsTeam = true, HasPets = false },
        Players = Team with { ShowsNames = true, PointsTo = IsRival },
        Sides = Players with { HasSides = true, KillExp = 10_000, AssistExp = 2000, Yaw = 90 },
        Endless = Pve with { Clock = nameof(FightPveEndlessWnd), CanSettle = true },
        Idle = Pve with
        {
            Clock = nameof(FightIdleBattleWnd),
            IsSteered = false,
            IsIdle = true,
            HasPets = false,
            CountsGold = false,
            HeroTree = "tree/hero_idle",
            ChosenCards = static () => ActivityDataManager.Instance.IdleBattle.MagicIds,
        };

    private static readonly Dictionary<ELevelType, LevelTraits> ByType = new()
    {
        [ELevelType.PveSurvival] = Pve with { Clock = nameof(FightPveSurvivalWnd), CanRestart = true },
        [ELevelType.PveChallenge] = Pve with { Clock = nameof(FightPveChallengeWnd), CanSettle = true, LeaveQuestion = AttemptQuestion },
        [ELevelType.PveGold] = Pve with { Clock = nameof(FightPveChallengeWnd), LeaveQuestion = AttemptQuestion },
        [ELevelType.PveEndless] = Endless with { LeaveQuestion = AttemptQuestion },
        [ELevelType.PveTower] = Pve with
        {
            Clock = nameof(FightPveTowerWnd),
            WinWindow = nameof(FightPveTowerWinWnd),
            LoseWindow = nameof(FightPveTowerLoseWnd),
            CountsGold = false,
            IsHelpedAtStart = false,
            NeedsLogin = false,
            ChosenCards = static () => ActivityDataManager.Instance.ChallengeMagic.MagicIds,
        },
        [ELevelType.PveGuard] = Pve with
        {
            Clock = nameof(FightPveGuardWnd),
            WinWindow = nameof(FightSummerJubileeResultWnd),
            LoseWindow = nameof(FightSummerJubileeResultWnd),
            CountsGold = false,
            CanSettle = true,
            IsShared = true,
            ShowsNames = true,
            PointsTo = static unit => unit is { IsMonster: true, UnitConfig.Grade: UnitConfig.Guarded },
            Yaw = 180,
        },
        [ELevelType.PveBoss] = Bosses with
        {
            WinWindow = nameof(FightHalloweenResultWnd),
            LoseWindow = nameof(FightHalloweenResultWnd),
            IsShared = true,
            ShowsBoss = false,
        },
        [ELevelType.PveSoloBoss] = Damage with
        {
            WinWindow = nameof(FightSpringFestivalResultWnd),
            LoseWindow = nameof(FightSpringFestivalResultWnd),
            Yaw = -90,
        },
        [ELevelType.PveWorldBoss] = Bosses with
        {
            Clock = nameof(FightPveWorldBossWnd),
            WinWindow = nameof(FightPveWorldBossResultWnd),
            LoseWindow = nameof(FightPveWorldBossResultWnd),
            MarksTarget = false,
            LeaveQuestion = AttemptQuestion,
            StrengthensBosses = false,
        },
        [ELevelType.PveIdleBattle] = Idle,
        [ELevelType.TeamBrawl] = Players with
        {
            Clock = nameof(FightTeamBrawlInfoWnd),
            WinWindow = nameof(TeamResultWnd),
            IsFreeForAll = true,
            LoadsTogether = true,
            CountsScore = true,
            LeaveQuestion = AttemptQuestion,
            Score = static record => record.Score,
        },
        [ELevelType.TeamBounty] = Sides with
        {
            Clock = nameof(FightTeamBountyInfoWnd),
            WinWindow = nameof(FightChristmasChallengeResultWnd),
            LoseWindow = nameof(FightChristmasChallengeResultWnd),
            HasBounties = true,
            Score = static record => record.BountyGained,
        },
        [ELevelType.TeamCrystal] = Sides with
        {
            Clock = nameof(FightTeamCrystalInfoWnd),
            WinWindow = nameof(FightChristmasEndlessResultWnd),
            LoseWindow = nameof(FightChristmasEndlessResultWnd),
            PickupRadius = 1.5f,
            Score = static record => record.Crystals,
        },
        [ELevelType.TeamPeakArena] = Team with
        {
            Clock = nameof(FightTeamPeakArenaWnd),
            WinWindow = nameof(FightTeamPeakArenaResultWnd),
            LoseWindow = nameof(FightTeamPeakArenaResultWnd),
            IsSteered = false,
            LoadsTogether = true,
            HasElementBonus = true,
            LeaveQuestion = AttemptQuestion,
            Score = static record => record.Damage,
            HeroTree = "tree/hero_arena",
            Yaw = 0,
        },
        [ELevelType.MiniGameValentinesDay] = Game(nameof(FightMiniValentinesDayWnd), nameof(FightMiniValentinesDayResultWnd)),
        [ELevelType.MiniGameSpringDay] = Game(nameof(FightMiniSpringDayWnd), nameof(FightMiniSpringDayResultWnd), fallen: "bud"),
        [ELevelType.MiniGameStackTumble] = Game(nameof(FightMiniAnniversaryStackTumbleWnd), nameof(FightMiniAnniversaryResultWnd)),
        [ELevelType.MiniGameBladeToss] = Game(nameof(FightMiniAnniversaryBladeTossWnd), nameof(FightMiniAnniversaryResultWnd), fallen: "blade"),
        [ELevelType.MiniGameConnect] = Game(nameof(FightMiniNewYearWnd), nameof(FightMiniNewYearResultWnd)),
    };

    /// <summary>Some arenas are made for one side.</summary>
    private static readonly Dictionary<int, LevelTraits> ByStage = new()
    {
        [StageIds.HauntedEndless] = Endless with
        {
            WinWindow = nameof(FightHalloweenResultWnd),
            LoseWindow = nameof(FightHalloweenResultWnd),
            Yaw = 90,
        },
        [StageIds.IdleCamp] = Idle with { Yaw = 180 },
    };

    /// <summary>Those of the running level; outside of battles the usual ones.</summary>
    public static LevelTraits Now => GameLevel.Instance?.Traits ?? Usual;

    /// <summary>The player's hero fights monsters, alone or with companions.</summary>
    public bool IsPve { get; private init; }

    /// <summary>Heroes fight each other, wherever they come from.</summary>
    public bool IsTeam { get; private init; }

    // What the player sees and does.

    /// <summary>The window with the time, or what else the mode counts.</summary>
    public string Clock { get; private init; } = "";

    /// <summary>Reports how it went; none where the level does so itself.</summary>
    public string WinWindow { get; private init; } = "";

    public string LoseWindow { get; private init; } = "";

    /// <summary>The player has a hero of his own in his hands, who may call others.</summary>
    public bool IsSteered { get; private init; } = true;

    /// <summary>Goes on for as long as the player likes to watch: nothing is lost when he leaves.</summary>
    public bool IsIdle { get; private init; }

    /// <summary>Counts what it has brought so far as won when the player ends it.</summary>
    public bool CanSettle { get; private init; }

    public bool CanRestart { get; private init; }

    public bool CountsGold { get; private init; } = true;

    public bool ShowsBoss { get; private init; } = true;

    public bool MarksTarget { get; private init; } = true;

    /// <summary>Over the heads of those who have a box there.</summary>
    public bool ShowsNames { get; private init; }

    /// <summary>Whom an arrow leads to when he is out of sight.</summary>
    public Func<BattleEntity, bool> PointsTo { get; private init; } = static _ => false;

    /// <summary>What it means to leave before the end.</summary>
    public string LeaveQuestion { get; private init; } = "fight.leave.question";

    /// <summary>In small games, who falls in the hero's place. Names the texts of the offer to go on ("revive.bud") and its picture ("icon/fallen/bud").</summary>
    public string? Fallen { get; private init; }

    /// <summary>Loads behind the loading window for teams.</summary>
    public bool LoadsTogether { get; private init; }

    /// <summary>How the arena is turned; any quarter if there is none.</summary>
    public int? Yaw { get; private init; }

    /// <summary>After a lost connection the player has to be fetched from the server again. Without this the ticket of the last login is enough.</summary>
    public bool NeedsLogin { get; private init; } = true;

    // What heroes and their foes bring along.

    /// <summary>How heroes think who are not steered.</summary>
    public string HeroTree { get; private init; } = "tree/hero_team";

    public bool HasPets { get; private init; } = true;

    /// <summary>A hero begins with what his talents give him, and throws back whoever stands round him when he comes to life.</summary>
    public bool IsHelpedAtStart { get; private init; } = true;

    /// <summary>Cards that the player has chosen before, each as often as he has picked it.</summary>
    public Func<IReadOnlyList<int>> ChosenCards { get; private init; } = static () => [];

    /// <summary>Heroes of one element make each other stronger.</summary>
    public bool HasElementBonus { get; private init; }

    public bool StrengthensBosses { get; private init; } = true;

    /// <summary>Others fight beside the player's hero, who alone picks up what falls.</summary>
    public bool IsShared { get; private init; }

    /// <summary>How near a hero has to come to what lies there; none for as near as his attributes say.</summary>
    public float? PickupRadius { get; private init; }

    // What heroes who fight each other count.

    public bool IsFreeForAll { get; private init; }

    /// <summary>Blue against red.</summary>
    public bool HasSides { get; private init; }

    public bool CountsScore { get; private init; }

    /// <summary>What ranks the heroes.</summary>
    public Func<TeamKillRecordComponent, int> Score { get; private init; } = static _ => 0;

    public bool HasBounties { get; private init; }

    public int KillExp { get; private init; }

    public int AssistExp { get; private init; }

    public static LevelTraits Of(ELevelType type, int stage = 0) =>
        ByStage.TryGetValue(stage, out var own) ? own : ByType.GetValueOrDefault(type, Usual);

    /// <summary>Small games tell how many points there are, whatever the outcome.</summary>
    private static LevelTraits Game(string display, string result, string? fallen = null) => new()
    {
        Clock = display,
        WinWindow = result,
        LoseWindow = result,
        Fallen = fallen,
        LeaveQuestion = "game.leave",
        IsSteered = false,
        NeedsLogin = false,
    };

    private static bool IsRival(BattleEntity unit) => unit.IsBoss || (unit.IsPlayerUnit && !LocalPlayerManager.Instance.IsLocalPlayerUnit(unit));
}
