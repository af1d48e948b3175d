/*
 * Sets up the Spring Day windows, from the tabbed entrance to the result of its mini game. The
 * game window stores the running game in ListenTo and polls it every frame.
 */
using static Client.EventPage;

namespace Client;

public sealed class SpringDayWnd() : EventTabsWnd(GameEvents.SpringDay, firstPage: Game, pages: [Game, Shop, Sign]);

public sealed class SpringDayBackgroundWnd() : EventBackdropWnd(GameEvents.SpringDay);

public sealed class SpringDaySignWnd() : EventSignWnd(GameEvents.SpringDay);

public sealed class SpringDayMiniGameWnd() : EventGameWnd(EventGame.BlossomBounce);

public sealed class SpringDayShopWnd() : EventShopWnd(GameEvents.SpringDay);

/// <summary>Blossom bounce: shows the hint whenever the bud waits for a tap, at the start and after it was revived.</summary>
public sealed class FightMiniSpringDayWnd : MiniGameWnd
{
    /// <summary>
    /// Null until ListenTo has run; WhenFrame keeps the hint hidden until then.
    /// </summary>
    private BlossomBounce? game;

    protected override void ListenTo(MiniGameLevel played)
    {
        base.ListenTo(played);
        game = played.Game<BlossomBounce>();
    }

    /// <summary>
    /// The pattern is also false for null, so frames before the game is attached need no separate
    /// check.
    /// </summary>
    protected override void WhenFrame(float delta) => TextStart.SetActive(game is { IsWaiting: true });
}

/// <summary>
/// The stamp is read when the request is built, not when the window is created.
/// </summary>
public sealed class FightMiniSpringDayResultWnd() : MiniGameResultWnd(
    EOpCode.RequestFinishSpringDayLevelCmd, static (stage, score) => new FinishSpringDayLevelRequest(stage, score, Protocol.ClientStamp));
