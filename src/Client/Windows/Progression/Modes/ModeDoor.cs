namespace Client;

/// <summary>A mode besides the map, and how the player gets there.</summary>
/// <param name="Feature">Id of the feature that unlocks the mode; 0 if it is always open.</param>
/// <param name="Window">Name of the window that opens the mode; empty without one.</param>
/// <param name="HasAttempts">Whether the menu shows that battles are left there today.</param>
/// <param name="Rewards">The rewards for which players choose the mode, without amounts.</param>
public sealed record ModeDoor(int Feature, string Window, Func<RedPointFlags, bool> HasAttempts, params Reward[] Rewards)
{
    public static readonly ModeDoor
        Gold = new(FeatureIds.GoldMode, nameof(GoldModeWnd), flags => flags.GoldModeNotify, Money(EMoneySubType.Gold)) { Mode = BattleMode.Gold },
        Endless = new(FeatureIds.Endless, nameof(EndlessModeWnd), flags => flags.ChallengeNotify, Item(ItemIds.EndlessToken)) { Mode = BattleMode.Endless },
        Tower = new(FeatureIds.Tower, nameof(ChallengeModeWnd), _ => false, Item(ItemIds.TowerToken)) { Mode = BattleMode.Tower },
        Boss = new(
            FeatureIds.WorldBoss, nameof(WorldBossModeWnd), flags => flags.WorldBossModeNotify, Item(ItemIds.BossToken), Money(EMoneySubType.Gem))
        {
            Mode = BattleMode.WorldBoss,
        },
        Team = new(FeatureIds.TeamModes, nameof(TeamModeWnd), flags => flags.TeamModeNotify, Item(ItemIds.TeamToken)) { Mode = BattleMode.Brawl },
        Arena = new(FeatureIds.PeakArena, nameof(TeamPeakArenaWnd), _ => false, Item(ItemIds.ArenaToken)) { Mode = BattleMode.Arena },
        // The idle battle has a level of its own, and no window in the hub.
        Idle = new(Feature: 0, Window: "", _ => false);

    public static ModeDoor[] All { get; } = [Gold, Endless, Tower, Boss, Team, Arena, Idle];

    /// <summary>The mode of the battles. When the player returns from a battle of this mode, <see cref="Window"/> opens again.</summary>
    public BattleMode? Mode { get; init; }

    public static ModeDoor? Of(BattleMode? mode) => mode is null ? null : Array.Find(All, door => door.Mode == mode);

    /// <summary>Returns a text that says why the player cannot enter the mode, or <see cref="Refusal.None"/>.</summary>
    public string RefusalFor(PlayerData player)
    {
        if (!FeatureUnlock.IsOpen(Feature, player)) return FeatureUnlock.LockedText(Feature);
        return this == Idle && !Opened.Has(Opened.IdleBattle) ? LanguageManager.Instance.GetValue(Refusal.NotOpen) : Refusal.None;
    }

    public bool HasBadge(PlayerData player, RedPointFlags flags) => HasAttempts(flags) && RefusalFor(player) == Refusal.None;

    private static Reward Item(int id) => new() { MainType = (int)ERewardMainType.Item, SubType = id };

    private static Reward Money(EMoneySubType kind) => new() { MainType = (int)ERewardMainType.Money, SubType = (int)kind };
}
