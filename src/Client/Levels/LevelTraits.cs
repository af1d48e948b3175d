namespace Client;

/// <summary>
/// Settings of a level type for everything around the fight. Windows, units and rules read them from the running level instead of checking which mode it is.
/// The fight itself is up to the level's class.
/// </summary>
public sealed record LevelTraits
{
    /// <summary>Text key of the question before leaving a mode that takes one of the day's attempts at its start.</summary>
    private const string AttemptQuestion = "fight.leave.attempt";

    // Traits that several modes share.
    private static readonly LevelTraits
        Default = new(),
        Pve = new() { IsPve = true, HeroTree = "tree/hero_pve", WinWindow = nameof(PveWinResultWnd), LoseWindow = nameof(PveLoseResultWnd) },
        // The counts of gold and of defeated enemies would stay at 0 as long as the boss stands.
        Damage = Pve with { ClockWindow = nameof(FightPveBossWnd), ShowsGold = false, ShowsKills = false },
        Bosses = Damage with { ShowsNames = true, HasEdgeArrow = static unit => unit.IsBoss },
        Team = new() { IsTeam = true, HasPets = false },
        Players = Team with { ShowsNames = true, HasEdgeArrow = IsBossOrOtherHero },
        Sides = Players with { HasSides = true, KillExp = 10_000, AssistExp = 2000, Yaw = 90 },
        Endless = Pve with { ClockWindow = nameof(FightPveEndlessWnd), CanEndEarly = true },
        Idle = Pve with
        {
            ClockWindow = nameof(FightIdleBattleWnd),
            IsSteered = false,
            IsIdle = true,
            HasPets = false,
            ShowsGold = false,
            HeroTree = "tree/hero_idle",
            ChosenCards = static () => ActivityDataManager.Instance.IdleBattle.MagicIds,
        };

    private static readonly Dictionary<ELevelType, LevelTraits> ByType = new()
    {
        [ELevelType.PveSurvival] = Pve with { ClockWindow = nameof(FightPveSurvivalWnd), CanRestart = true },
        [ELevelType.PveChallenge] = Pve with { ClockWindow = nameof(FightPveChallengeWnd), CanEndEarly = true, LeaveQuestion = AttemptQuestion },
        [ELevelType.PveGold] = Pve with { ClockWindow = nameof(FightPveChallengeWnd), LeaveQuestion = AttemptQuestion },
        [ELevelType.PveEndless] = Endless with { LeaveQuestion = AttemptQuestion },
        [ELevelType.PveTower] = Pve with
        {
            ClockWindow = nameof(FightPveTowerWnd),
            WinWindow = nameof(FightPveTowerWinWnd),
            LoseWindow = nameof(FightPveTowerLoseWnd),
            ShowsGold = false,
            IsHelpedAtStart = false,
            NeedsLogin = false,
            ChosenCards = static () => ActivityDataManager.Instance.ChallengeMagic.MagicIds,
        },
        [ELevelType.PveGuard] = Pve with
        {
            ClockWindow = nameof(FightPveGuardWnd),
            WinWindow = nameof(FightSummerJubileeResultWnd),
            LoseWindow = nameof(FightSummerJubileeResultWnd),
            ShowsGold = false,
            CanEndEarly = true,
            OnlyPlayerCollects = true,
            ShowsNames = true,
            HasEdgeArrow = static unit => unit is { IsMonster: true, UnitConfig.Grade: UnitConfig.Guarded },
            Yaw = 180,
        },
        [ELevelType.PveBoss] = Bosses with
        {
            WinWindow = nameof(FightHalloweenResultWnd),
            LoseWindow = nameof(FightHalloweenResultWnd),
            OnlyPlayerCollects = true,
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
            ClockWindow = nameof(FightPveWorldBossWnd),
            WinWindow = nameof(FightPveWorldBossResultWnd),
            LoseWindow = nameof(FightPveWorldBossResultWnd),
            OnlyPlayerCollects = true,
            MarksTarget = false,
            LeaveQuestion = AttemptQuestion,
            StrengthensBosses = false,
        },
        [ELevelType.PveIdleBattle] = Idle,
        [ELevelType.TeamBrawl] = Players with
        {
            ClockWindow = nameof(FightTeamBrawlInfoWnd),
            WinWindow = nameof(TeamResultWnd),
            IsFreeForAll = true,
            HasTeamLoadingWindow = true,
            CountsScore = true,
            LeaveQuestion = AttemptQuestion,
            Score = static record => record.Score,
        },
        [ELevelType.TeamBounty] = Sides with
        {
            ClockWindow = nameof(FightTeamBountyInfoWnd),
            WinWindow = nameof(FightChristmasChallengeResultWnd),
            LoseWindow = nameof(FightChristmasChallengeResultWnd),
            HasBounties = true,
            Score = static record => record.BountyGained,
        },
        [ELevelType.TeamCrystal] = Sides with
        {
            ClockWindow = nameof(FightTeamCrystalInfoWnd),
            WinWindow = nameof(FightChristmasEndlessResultWnd),
            LoseWindow = nameof(FightChristmasEndlessResultWnd),
            PickupRadius = 1.5f,
            Score = static record => record.Crystals,
        },
        [ELevelType.TeamPeakArena] = Team with
        {
            ClockWindow = nameof(FightTeamPeakArenaWnd),
            WinWindow = nameof(FightTeamPeakArenaResultWnd),
            LoseWindow = nameof(FightTeamPeakArenaResultWnd),
            IsSteered = false,
            HasTeamLoadingWindow = true,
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

    /// <summary>Stages that differ from their level type, for example because the camera must look at their arena from a certain side.</summary>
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

    /// <summary>Traits of the running level; outside of battles the default ones.</summary>
    public static LevelTraits Now => GameLevel.Instance?.Traits ?? Default;

    /// <summary>Whether the player's hero fights monsters, alone or with companions.</summary>
    public bool IsPve { get; private init; }

    /// <summary>Whether heroes fight each other. These are the team modes, even if every hero fights for himself.</summary>
    public bool IsTeam { get; private init; }

    // What the player sees and does.

    /// <summary>Name of the window that shows the time, or what the mode counts instead.</summary>
    public string ClockWindow { get; private init; } = "";

    /// <summary>Name of the window that reports a victory; empty where no window is needed.</summary>
    public string WinWindow { get; private init; } = "";

    public string LoseWindow { get; private init; } = "";

    /// <summary>Whether the player steers a hero in the battle, and can switch to his other heroes. False for all mini-games.</summary>
    public bool IsSteered { get; private init; } = true;

    /// <summary>Whether the level has no end: the player watches as many battles as he likes, and loses nothing when he leaves.</summary>
    public bool IsIdle { get; private init; }

    /// <summary>Whether the player can end the battle in the pause window. It then counts as won, with everything gained so far.</summary>
    public bool CanEndEarly { get; private init; }

    public bool CanRestart { get; private init; }

    public bool ShowsGold { get; private init; } = true;

    /// <summary>Whether the number of defeated enemies is shown.</summary>
    public bool ShowsKills { get; private init; } = true;

    /// <summary>Whether the health of a boss is shown at the top of the screen.</summary>
    public bool ShowsBoss { get; private init; } = true;

    /// <summary>Whether a ring marks the enemy at whom the hero aims.</summary>
    public bool MarksTarget { get; private init; } = true;

    /// <summary>Whether units with a box over their heads show their names in it.</summary>
    public bool ShowsNames { get; private init; }

    /// <summary>Returns whether an arrow at the edge of the screen points to a unit that is out of sight.</summary>
    public Func<BattleEntity, bool> HasEdgeArrow { get; private init; } = static _ => false;

    /// <summary>Text key of the question that is asked when the player leaves before the end.</summary>
    public string LeaveQuestion { get; private init; } = "fight.leave.question";

    /// <summary>
    /// What the player loses in a mini-game instead of the hero, for example "bud". The offer to revive takes its texts ("revive.bud") and its picture
    /// ("icon/fallen/bud") from it.
    /// </summary>
    public string? Fallen { get; private init; }

    /// <summary>Whether the loading window for teams is shown while the level loads.</summary>
    public bool HasTeamLoadingWindow { get; private init; }

    /// <summary>Direction from which the camera sees the arena, in degrees; null for a random multiple of 90.</summary>
    public int? Yaw { get; private init; }

    /// <summary>Whether the player must log in again after a lost connection, which also loads his data. Otherwise it is enough to connect again.</summary>
    public bool NeedsLogin { get; private init; } = true;

    // What heroes and their enemies can do.

    /// <summary>Address of the behaviour tree of heroes whom no player steers.</summary>
    public string HeroTree { get; private init; } = "tree/hero_team";

    public bool HasPets { get; private init; } = true;

    /// <summary>
    /// Whether a hero starts with the card choice that his talents can give, and pushes back the enemies around him when he appears or revives.
    /// </summary>
    public bool IsHelpedAtStart { get; private init; } = true;

    /// <summary>Returns the ids of cards that the player has chosen before the battle. A card that he chose twice is listed twice.</summary>
    public Func<IReadOnlyList<int>> ChosenCards { get; private init; } = static () => [];

    /// <summary>Whether heroes of the same element on one side make each other stronger.</summary>
    public bool HasElementBonus { get; private init; }

    /// <summary>Whether bosses in battles against monsters do more damage than their tables say.</summary>
    public bool StrengthensBosses { get; private init; } = true;

    /// <summary>Whether only the player's hero can pick up drops, and not the heroes who fight beside him.</summary>
    public bool OnlyPlayerCollects { get; private init; }

    /// <summary>Distance in units at which heroes pick up drops; null for the distance in their attributes.</summary>
    public float? PickupRadius { get; private init; }

    // What is counted when heroes fight each other.

    public bool IsFreeForAll { get; private init; }

    /// <summary>Whether a blue and a red side compete for the higher score.</summary>
    public bool HasSides { get; private init; }

    /// <summary>Whether heroes get points for defeated units.</summary>
    public bool CountsScore { get; private init; }

    /// <summary>Returns the value by which heroes are ranked.</summary>
    public Func<TeamKillRecordComponent, int> Score { get; private init; } = static _ => 0;

    public bool HasBounties { get; private init; }

    /// <summary>Experience that a hero gets when he has defeated another one, and when he has helped to do so.</summary>
    public int KillExp { get; private init; }

    /// <inheritdoc cref="KillExp"/>
    public int AssistExp { get; private init; }

    public static LevelTraits Of(ELevelType type, int stage = 0) =>
        ByStage.TryGetValue(stage, out var own) ? own : ByType.GetValueOrDefault(type, Default);

    /// <summary>Traits of a mini-game. One window reports the points, whether the game was won or lost.</summary>
    private static LevelTraits Game(string display, string result, string? fallen = null) => new()
    {
        ClockWindow = display,
        WinWindow = result,
        LoseWindow = result,
        Fallen = fallen,
        LeaveQuestion = "game.leave",
        IsSteered = false,
        NeedsLogin = false,
    };

    private static bool IsBossOrOtherHero(BattleEntity unit) => unit.IsBoss || (unit.IsPlayerUnit && !LocalPlayerManager.Instance.IsLocalPlayerUnit(unit));
}
