namespace Client;

/// <summary>Callbacks through which a level opens the windows of its battle. BattleWindows sets them; without them a battle runs unseen.</summary>
public static class BattleUI
{
    /// <summary>Opens the windows that stay on the screen during the whole battle.</summary>
    public static Action? Open { get; set; }

    public static Action<EFightWarning>? ShowWarning { get; set; }

    /// <summary>Shows a line of text over the battle for a moment.</summary>
    public static Action<string>? ShowMessage { get; set; }

    /// <summary>Shows the hint with this number, unless the player has seen it before.</summary>
    public static Action<int>? ShowHint { get; set; }

    /// <summary>Offers to revive the hero. The first action runs when he is revived, the second one when the player declines.</summary>
    public static Action<Action, Action>? OfferRevive { get; set; }

    /// <summary>Counts down to a fight between heroes, which is paused meanwhile.</summary>
    public static Action? ShowStartCountdown { get; set; }

    /// <summary>Counts down to the revival of the player's hero, in fights between heroes.</summary>
    public static Action? ShowReviveCountdown { get; set; }

    /// <summary>Reports that one hero has defeated another, and the victories in a row.</summary>
    public static Action<ContinuousKillerData>? ShowKillStreak { get; set; }

    /// <summary>Shows the cards that can be found once this stage is won. The action runs when the player has closed the window.</summary>
    public static Action<List<MagicConfig>, Action>? ShowNewCards { get; set; }

    /// <summary>Lets the player choose a card, or open a chest, that his hero has earned.</summary>
    public static Action? ChooseCards { get; set; }

    /// <summary>Shows the progress of the player's hero: his level, his experience, and the experience that the next level takes.</summary>
    public static Action<int, int, int>? ShowExperience { get; set; }

    /// <summary>Updates the controls after the player has switched to another hero, or back.</summary>
    public static Action? ShowSwitchedHero { get; set; }

    /// <summary>Shows the result of the battle, which is in <see cref="LevelContext"/>.</summary>
    public static Action? ShowResult { get; set; }

    /// <summary>Opens the pause window in the middle of a battle, for example because the game is no longer in front.</summary>
    public static Action? OfferPause { get; set; }

    /// <summary>Whether a window is open during which the battle has to stay paused.</summary>
    public static Func<bool>? MustStayPaused { get; set; }
}

/// <summary>Warnings that are shown over a battle.</summary>
public enum EFightWarning
{
    Boss = 1,

    /// <summary>Several monsters of one kind come together.</summary>
    Group = 2,

    Giant = 3,

    /// <summary>All heroes grow stronger for a while, the player's and the others.</summary>
    Strength = 4,

    Fog = 5,
    Blizzard = 6,

    /// <summary>The swarm after the last wave, with its usual kind of monster.</summary>
    Swarm = 7,

    /// <summary>The swarm after the last wave, with its rare kind of monster.</summary>
    RareSwarm = 8,

    /// <summary>The boss gets furious.</summary>
    Fury = 9,
}
