using static Client.EventPage;

namespace Client;

public sealed class ValentinesDayWnd() : EventHubWnd(GameEvents.ValentinesDay, LoveGame, Vote, Draw, RebateShop);

public sealed class ValentinesDayBackgroundWnd() : EventBackdropWnd(GameEvents.ValentinesDay);

public sealed class ValentinesDayMiniGameWnd() : EventGameWnd(EventGame.Runner);

public sealed class ValentinesDayLuckySpinWnd() : ReelDrawWnd(GameEvents.ValentinesDay);

/// <summary>The runner is steered by a stick over the lower half, which also tells how far it is pulled.</summary>
public sealed class FightMiniValentinesDayWnd() : MiniGameWnd(learnt: 30)
{
    public UIElement InputMove = null!;

    protected override void Follow(MiniGameLevel played)
    {
        base.Follow(played);
        InputMove.SetActive(true);
        MoveHint(Anchor.Top, -560);
    }
}

public sealed class FightMiniValentinesDayResultWnd() : MiniGameResultWnd(
    EOpCode.RequestFinishValentinesDayLevelCmd, static (stage, score) => new FinishValentinesDayLevelRequest(stage, score, Protocol.ClientStamp));
