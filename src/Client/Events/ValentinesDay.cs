using static Client.EventPage;

namespace Client;

public sealed class ValentinesDayWnd() : EventHubWnd(GameEvents.ValentinesDay, LoveGame, Vote, Draw, RebateShop);

public sealed class ValentinesDayBackgroundWnd() : EventBackdropWnd(GameEvents.ValentinesDay);

public sealed class ValentinesDayMiniGameWnd() : EventGameWnd(EventGame.Runner);

public sealed class ValentinesDayLuckySpinWnd() : ReelDrawWnd(GameEvents.ValentinesDay);

/// <summary>The runner is steered with a stick in the lower half of the screen. It also matters how far the stick is pulled.</summary>
public sealed class FightMiniValentinesDayWnd() : MiniGameWnd(hintScore: 30)
{
    public UIElement InputMove = null!;

    protected override void ListenTo(MiniGameLevel played)
    {
        base.ListenTo(played);
        InputMove.SetActive(true);
        MoveHint(Anchor.Top, y: -560);
    }
}

public sealed class FightMiniValentinesDayResultWnd() : MiniGameResultWnd(
    EOpCode.RequestFinishValentinesDayLevelCmd, static (stage, score) => new FinishValentinesDayLevelRequest(stage, score, Protocol.ClientStamp));
