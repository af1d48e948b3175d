namespace Client;

/// <summary>Leads to a way to play besides the map.</summary>
/// <param name="Feature">Opens it; 0 for one that is always open.</param>
/// <param name="Window">Lies behind it.</param>
/// <param name="HasAttempts">Whether the menu tells that battles are left there today.</param>
/// <param name="Rewards">What it is played for.</param>
public sealed record ModeDoor(int Feature, string Window, Func<RedPointFlags, bool> HasAttempts, params Reward[] Rewards)
{
    private const int Money = (int)ERewardMainType.Money, Item = (int)ERewardMainType.Item;

    public static readonly ModeDoor
        Gold = new(FeatureIds.GoldMode, nameof(GoldModeWnd), flags => flags.GoldModeNotify, new Reward(Money, 1, 0)) { Mode = BattleMode.Gold },
        Endless = new(FeatureIds.Endless, nameof(EndlessModeWnd), flags => flags.ChallengeNotify, new Reward(Item, ItemIds.EndlessToken, 0)) { Mode = BattleMode.Endless },
        Tower = new(FeatureIds.Tower, nameof(ChallengeModeWnd), _ => false, new Reward(Item, ItemIds.TowerToken, 0)) { Mode = BattleMode.Tower },
        Boss = new(FeatureIds.WorldBoss, nameof(WorldBossModeWnd), flags => flags.WorldBossModeNotify, new Reward(Item, ItemIds.BossToken, 0), new Reward(Money, 2, 0))
        {
            Mode = BattleMode.WorldBoss,
        },
        Team = new(FeatureIds.TeamModes, nameof(TeamModeWnd), flags => flags.TeamModeNotify, new Reward(Item, ItemIds.TeamToken, 0)) { Mode = BattleMode.Brawl },
        Arena = new(FeatureIds.PeakArena, nameof(TeamPeakArenaWnd), _ => false, new Reward(Item, ItemIds.ArenaToken, 0)) { Mode = BattleMode.Arena },
        // A place of its own, without a window in the hub.
        Idle = new(0, "", _ => false);

    public static ModeDoor[] All { get; } = [Gold, Endless, Tower, Boss, Team, Arena, Idle];

    /// <summary>Whoever comes back from its battles goes through the same door again.</summary>
    public BattleMode? Mode { get; init; }

    public static ModeDoor? Of(BattleMode? mode) => mode is null ? null : Array.Find(All, door => door.Mode == mode);

    /// <summary>Why the player cannot go there; empty when he can.</summary>
    public string RefusalFor(PlayerData player) =>
        !FeatureUnlock.IsOpen(Feature, player) ? FeatureUnlock.LockedText(Feature)
        : !NamedWindow.Exists(Window) && !(this == Idle && Opened.Has(Opened.IdleBattle)) ? LanguageManager.Instance.GetValue(Refusal.NotOpen)
        : "";

    public bool HasNews(PlayerData player, RedPointFlags flags) => HasAttempts(flags) && RefusalFor(player) == "";
}
