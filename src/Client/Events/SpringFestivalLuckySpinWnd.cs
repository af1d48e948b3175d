namespace Client;

/// <summary>A lucky draw with nine cards. Each turned card stays open, and the next one costs more, until the player has all of them dealt anew.</summary>
public sealed class SpringFestivalLuckySpinWnd() : EventWnd(GameEvents.SpringFestival)
{
    private const float TurnTime = 0.5f;

    public UISpringFestivalItem[] UISpringFestivalItems = null!;
    public UIButton ButtonRefresh = null!;

    private SpringFestivalActivityData Board => (SpringFestivalActivityData)Record;

    /// <summary>Price of the next card; null when no further card can be turned.</summary>
    private GoodsEntry? Cost => SpringFestivalLuckySpinConfigTable.Instance.Get(Board.FlippedCards.Count)?.Cost;

    public override void OnRefresh()
    {
        base.OnRefresh();
        ButtonRefresh.Interactable = Board.FlippedCards.Count > 0;
        foreach (var (index, card) in UISpringFestivalItems.Index())
        {
            if (Board.FlippedCards.TryGetValue(index, out var reward)) card.ShowReward(reward);
            else if (Cost is { } cost) card.PropItem.Bind(cost);
            card.PropItem.TextPrice.SetActive(Cost is not null);
            card.Fade = reward is not null; // turns it over, or back
        }
    }

    private void OnClickButtonItem(UISpringFestivalItem card)
    {
        if (card.Fade || Cost is not { } cost || !CanPay([cost])) return;
        var index = Array.IndexOf(UISpringFestivalItems, card);
        var board = Board;
        ChangePlayer<ReturnSpringFestivalLuckySpine>(
            EOpCode.RequestRewardSpringFestivalLuckySpinCmd, new RewardSpringFestivalLuckySpinRequest(index),
            (player, drawn) => EventRules.DoFlip(player, board, index, drawn.Reward!), drawn =>
            {
                AudioPoolManager.Instance.PlaySound("snd/flip");
                // Not tied to this window: the reward is also shown if the player has closed it meanwhile.
                Tweens.Call(TurnTime, () => UIHelper.ShowRewards([drawn.Reward!])).On(TweenClock.Unscaled);
            });
    }

    private void OnClickButtonRefresh()
    {
        var board = Board;
        ChangePlayer(EOpCode.RequestRefreshSpringFestivalLuckySpinCmd, new RefreshSpringFestivalLuckySpinRequest(), _ =>
        {
            board.FlippedCards.Clear();
            return Refusal.None;
        }, static () => AudioPoolManager.Instance.PlaySound("snd/reset"));
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("draw.rules.cards"));
}
