namespace Client;

/// <summary>What levels ask of the windows of a battle, which answer here. Without windows a battle goes on unseen.</summary>
public static class BattleScreens
{
    /// <summary>The battle begins: everything that is seen all the time.</summary>
    public static Action? Open { get; set; }

    /// <summary>Something is coming.</summary>
    public static Action<EFightWarning>? Warn { get; set; }

    /// <summary>A line over the battle for a moment.</summary>
    public static Action<string>? Say { get; set; }

    /// <summary>The player learns something, unless he knows it: the number of a hint.</summary>
    public static Action<int>? Tell { get; set; }

    /// <summary>The hero lies on the ground: what follows when he gets up again, and when he does not.</summary>
    public static Action<Action, Action>? OfferRevive { get; set; }

    /// <summary>Heroes are about to fight each other: counts down, and the battle waits meanwhile.</summary>
    public static Action? CountDown { get; set; }

    /// <summary>Among heroes the steered one gets up again after some seconds.</summary>
    public static Action? AwaitRevive { get; set; }

    /// <summary>One hero has defeated another one.</summary>
    public static Action<ContinuousKillerData>? TellStreak { get; set; }

    /// <summary>Cards that can be found for the first time, and what follows when the player has seen them.</summary>
    public static Action<List<MagicConfig>, Action>? ShowNewCards { get; set; }

    /// <summary>The hero has earned cards or a chest: the player chooses.</summary>
    public static Action? ChooseCards { get; set; }

    /// <summary>The steered hero's level, his experience, and how much the next level takes.</summary>
    public static Action<int, int, int>? ShowExperience { get; set; }

    /// <summary>Another of the player's heroes has taken over, or given back.</summary>
    public static Action? ShowSwitchedHero { get; set; }

    /// <summary>The battle is over; its rows and its outcome are in <see cref="LevelContext"/>.</summary>
    public static Action? ShowResult { get; set; }

    /// <summary>The player looks away in the middle of the battle.</summary>
    public static Action? OfferPause { get; set; }

    /// <summary>Whether a window is open that the battle has to wait for.</summary>
    public static Func<bool>? HoldBattle { get; set; }
}

/// <summary>What the player is warned of.</summary>
public enum EFightWarning
{
    Boss = 1,
    Group = 2,
    Giant = 3,
    Strength = 4,
    Fog = 5,
    Blizzard = 6,
    Swarm = 7,
    RareSwarm = 8,

    /// <summary>The boss has had enough.</summary>
    Fury = 9,
}
