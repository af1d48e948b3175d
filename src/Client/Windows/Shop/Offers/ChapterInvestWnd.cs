namespace Client;

/// <summary>Rewards for cleared stages: some for everybody, many more for players who have bought the investment.</summary>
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
        // The first stage with something to claim or, if there is none, the first that is not cleared yet.
        var first = Rows.FindIndex(row => CanClaim(row));
        if (first < 0) first = Rows.FindIndex(row => !IsCleared(row));
        if (first >= 0) UIHelper.ScrollToRow(ScrollRect, UIChapterInvestItem.ShownCells().ElementAt(first));
    }

    private static bool IsCleared(ChapterInvestConfig row) => GiftRules.IsReached(Player, State, row.Id);

    private static bool CanClaim(ChapterInvestConfig row) => GiftRules.CheckClaim(Player, State, row.Id) == Refusal.None;

    /// <summary>Claims the rewards of all cleared stages at once.</summary>
    private void OnClickButtonReward(UIChapterInvestItem pressed)
    {
        if (CanClaim(pressed.Config)) ClaimAll(ActivityType.ChapterInvest);
        else Tip("invest.first");
    }

    private void OnClickButtonBuy()
    {
        if (RechargeConfigTable.Instance.Get(OfferIds.ChapterInvest) is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }
}
