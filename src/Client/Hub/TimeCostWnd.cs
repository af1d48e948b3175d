namespace Client;

/// <summary>Sells another attempt in a mode whose attempts for today are used up: at first for a video, then for a price that rises.</summary>
public sealed class TimeCostWnd : WindowComponent
{
    public RewardItem RewardItemBuy = null!;
    public MoneyItem MoneyItem = null!;
    public UIButton ButtonAd = null!, ButtonBuy = null!;

    private int kind;

    /// <summary>Price of the attempt; null if the player pays with a video.</summary>
    private GoodsEntry? cost;
    private Func<PlayerData, string> addAttempt = null!;

    /// <param name="type">The mode, one of the <see cref="AttemptTypes"/>.</param>
    /// <param name="attempts">The player's attempts in this mode.</param>
    public void BindTimeCostType(int type, ActivityStateData attempts) =>
        Bind(type, attempts.BuyCount, player => ShopRules.DoAddAttempt(player, type, attempts));

    /// <inheritdoc cref="BindTimeCostType(int, ActivityStateData)"/>
    public void BindTimeCostType(int type, PeakArenaData attempts) =>
        Bind(type, attempts.BuyCount, player => ShopRules.DoAddAttempt(player, type, attempts));

    /// <summary>Closes the window when the player was loaded again: a new day, for example, brings new attempts and other prices.</summary>
    public override void ReloadData() => OnClickButtonClose();

    private void Bind(int type, int buyCount, Func<PlayerData, string> add)
    {
        kind = type;
        addAttempt = add;
        cost = TimeCostConfigTable.Instance.Get(buyCount)?.GetCost(type);
        if (ShopRules.CheckAddAttempt(Player, type, buyCount) == Refusal.Limit)
        {
            Tip($"attempt.none.{type}");
            OnClickButtonClose();
            return;
        }
        if (cost is not null)
        {
            RewardItemBuy.Reward = new Reward(cost);
            RewardItemBuy.CountReal = cost.Number;
        }
        RewardItemBuy.SetActive(cost is not null);
        MoneyItem.SetActive(cost is not null);
        ButtonBuy.SetActive(cost is not null);
        ButtonAd.SetActive(cost is null);
    }

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() => Take("attempt.given"));

    private void OnClickButtonBuy()
    {
        if (cost is not null && CanPay([cost])) Take("attempt.bought");
    }

    private void Take(string success) => ChangePlayer(EOpCode.RequestTimeCostCmd, new TimeCostRequest(kind), addAttempt, () =>
    {
        Tip(success);
        OnClickButtonClose();
    });
}
