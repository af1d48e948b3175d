namespace Client;

/// <summary>Rewards for the player's level: one lane for everybody, and two that have to be bought.</summary>
public sealed class LevelInvestWnd : ActivityPageWnd
{
    /// <summary>Kinds of rewards: on the lane for everybody, and on the first lane that has to be bought. The lane after that has the next kind.</summary>
    private const int Free = 1, FirstPaid = 2;

    public UIText[] ButtonsBuy = null!, TextsTotal = null!;
    public UIScroll ScrollRect = null!;
    public TrackLevelItem TrackLevelItem = null!;

    private bool hasScrolled;

    public override bool HasHalfScreen => true;

    private static List<LevelInvestConfig> Rows => LevelInvestConfigTable.Instance.GetAll();

    protected override void ShowStates()
    {
        for (var i = 0; i < ButtonsBuy.Length; i++)
        {
            var kind = FirstPaid + i;
            ButtonsBuy[i].SetActive(!IsBought(kind));
            ButtonsBuy[i].Text = OfferOf(kind) is { } offer ? PurchaseManager.Instance.GetPriceText(offer.ProductId) : "";
            ShowTotal(TextsTotal[i], Rows.FindAll(row => row.Kind == kind).ConvertAll(row => row.StepReward!));
        }
        var last = Rows.FindLast(row => row.Kind == Free && IsReached(row));
        TrackLevelItem.Fill(Rows.Where(row => row.Kind == Free), (cell, level) =>
        {
            cell.Bind(level.RequiredLevel, IsReached(level), level == last);
            for (var i = 0; i < cell.Lanes.Length; i++)
            {
                if (LevelInvestConfigTable.Instance.Get(Free + i, level.Id) is not { } row) continue;
                cell.Lanes[i].Bind(row.Kind, row.StepReward, IsReached(row), RandomUtil.HasBit(StateOf(ActivityOf(row.Kind)).ClaimedMask, row.Id));
                cell.Lanes[i].IsBought = IsBought(row.Kind);
            }
        });
        if (!hasScrolled) TrackLevelItem.ScrollToNext(ScrollRect);
        hasScrolled = true;
    }

    /// <summary>Shows the sum of all rewards of a lane.</summary>
    private static void ShowTotal(UIText text, List<GoodsEntry> goods)
    {
        text.Picture = ResourceRules.ItemOf(goods[0].MainType, goods[0].SubType)?.Icon;
        text.Text = UIHelper.FormatNumber(goods.Sum(part => part.Number));
    }

    private static ActivityType ActivityOf(int kind) => ActivityType.LevelInvestI + kind - Free;

    private static bool IsReached(LevelInvestConfig row) => Player.UserAttributes.Level >= row.RequiredLevel;

    private static RechargeConfig? OfferOf(int kind) =>
        ActivityConfigTable.Instance.Get((int)ActivityOf(kind)) is { } row ? RechargeConfigTable.Instance.Get(row.RechargeId) : null;

    private static bool IsBought(int kind) => kind == Free || OfferOf(kind) is { } offer && Player.RechargeRecords.HasBought(offer.Id);

    /// <summary>Claims everything that is ready on the lane of the tapped reward. If the lane is not bought, explains the reward instead.</summary>
    private void OnClickButtonReward(TrackLevelItem level)
    {
        if (level.Pressed is not { IsReady: true, Kind: var kind }) return;
        if (IsBought(kind))
        {
            ClaimAll(ActivityOf(kind));
            return;
        }
        RewardItem.Explain(level.Pressed.RewardItem.Reward!);
        Tip("invest.lane");
    }

    private void OnClickBuy(int kind)
    {
        if (OfferOf(kind) is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }
}
