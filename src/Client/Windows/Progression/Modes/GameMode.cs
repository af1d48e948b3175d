namespace Client;

/// <summary>A way to play besides the map.</summary>
/// <param name="Feature">Opens it; 0 for one that is always open.</param>
/// <param name="Window">The way in.</param>
/// <param name="HasAttempts">Whether something can be done there today.</param>
/// <param name="Rewards">What it is played for.</param>
public sealed record GameMode(int Feature, string Window, Func<RedPointFlags, bool> HasAttempts, params Reward[] Rewards)
{
    private const int Money = (int)ERewardMainType.Money, Item = (int)ERewardMainType.Item;

    public static readonly GameMode
        Gold = new(35, nameof(GoldModeWnd), flags => flags.GoldModeNotify, new Reward(Money, 1, 0)),
        Endless = new(32, nameof(EndlessModeWnd), flags => flags.ChallengeNotify, new Reward(Item, 2200, 0)),
        Tower = new(31, "ChallengeModeWnd", _ => false, new Reward(Item, 2660, 0)),
        Boss = new(33, "WorldBossModeWnd", flags => flags.WorldBossModeNotify, new Reward(Item, 2650, 0), new Reward(Money, 2, 0)),
        Team = new(34, "TeamModeWnd", flags => flags.TeamModeNotify, new Reward(Item, 2700, 0)),
        Arena = new(50, "TeamPeakArenaWnd", flags => flags.TeamPeakArenaNotify, new Reward(Item, 2710, 0)),
        Idle = new(0, "", _ => false);

    public static GameMode[] All { get; } = [Gold, Endless, Tower, Boss, Team, Arena, Idle];

    /// <summary>Why the player cannot go there; empty when he can.</summary>
    public string RefusalFor(PlayerData player) =>
        !FeatureUnlock.IsOpen(Feature, player) ? FeatureUnlock.LockedText(Feature)
        : !NamedWindow.Exists(Window) ? LanguageManager.Instance.GetValue(Refusal.NotOpen)
        : "";

    public bool HasNews(PlayerData player, RedPointFlags flags) => HasAttempts(flags) && RefusalFor(player) == "";
}
