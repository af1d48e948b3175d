namespace Client;

/// <summary>Every chapter pays: a little to everybody, much more to those who have invested in the adventure.</summary>
public sealed class ChapterInvestWnd : ActivityPageWnd
{
    public UIScroll ScrollRect = null!;
    public UIText TextPrice = null!;
    public UIElement ButtonBuy = null!;
    public UIChapterInvestItem UIChapterInvestItem = null!;

    private bool hasScrolled;

    private static List<ChapterInvestConfig> Rows => ChapterInvestConfigTable.Instance.GetAll();

    private static ActivityStateData State => StateOf(ActivityType.ChapterInvest);

    protected override void ShowStates()
    {
        ButtonBuy.SetActive(!Player.RechargeRecords.HasChapterInvest);
        if (RechargeConfigTable.Instance.Get(OfferIds.ChapterInvest) is { } offer) TextPrice.Text = PurchaseManager.Instance.GetPriceText(offer.ProductId);
        UIChapterInvestItem.Fill(Rows, static (cell, row) => cell.Bind(row, IsCleared(row), Player.RechargeRecords.HasChapterInvest, State));
        if (hasScrolled) return;
        hasScrolled = true;
        // The first that has something to give, else the first still to be cleared.
        var first = Rows.FindIndex(row => IsCleared(row) && (HasFree(row) || HasGold(row)));
        if (first < 0) first = Rows.FindIndex(row => !IsCleared(row));
        if (first >= 0) UIHelper.ScrollToRow(ScrollRect, UIChapterInvestItem.Transform.Parent!.Child(first + 1));
    }

    private static bool IsCleared(ChapterInvestConfig row) => Player.PveRecords.Stages.ContainsKey(row.UnlockStage);

    private static bool HasFree(ChapterInvestConfig row) => !RandomUtil.HasBit(State.ExtraClaimedMask, row.Id);

    private static bool HasGold(ChapterInvestConfig row) => Player.RechargeRecords.HasChapterInvest && !RandomUtil.HasBit(State.ClaimedMask, row.Id);

    /// <summary>Everything that any stage has to give by now.</summary>
    private void OnClickButtonReward(UIChapterInvestItem pressed)
    {
        if (!HasFree(pressed.Config) && !HasGold(pressed.Config))
        {
            Tip("invest.first");
            return;
        }
        var state = State;
        var open = Rows.FindAll(row => IsCleared(row) && (HasFree(row) || HasGold(row)));
        var rewards = new List<Reward>();
        foreach (var goods in open.SelectMany(row => (HasGold(row) ? row.PaidRewards : []).Concat(HasFree(row) ? row.FreeRewards : [])))
            ResourceRules.Gather(rewards, goods.MainType, goods.SubType, goods.Number);
        var isBought = Player.RechargeRecords.HasChapterInvest;
        Ask(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.ChapterInvest, 0, open.ConvertAll(row => row.Id)), _ =>
        {
            foreach (var row in open)
            {
                state.ExtraClaimedMask = RandomUtil.SetBit(state.ExtraClaimedMask, row.Id);
                if (isBought) state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, row.Id);
            }
            UIHelper.TakeRewards(rewards);
            RedPointManager.Instance.Request();
            if (!IsDestroyed) ShowStates();
        });
    }

    private void OnClickButtonBuy()
    {
        if (RechargeConfigTable.Instance.Get(OfferIds.ChapterInvest) is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }
}
