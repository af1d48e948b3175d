namespace Client;

/// <summary>A walk through everything that the game has to offer, with a gift at each place.</summary>
public sealed class StrategyGuideWnd : ActivityPageWnd
{
    /// <summary>The server keeps the guide's claims beside the card's.</summary>
    private const ActivityType Guide = ActivityType.VIPCard;

    public UIScroll ScrollRect = null!;
    public UIStrategyGuideItem Item = null!;

    protected override void ShowStates()
    {
        var player = Player;
        UIStrategyGuideItem? claimable = null, locked = null;
        Item.Fill(FunctionOpenConfigTable.Instance.GetAll().Where(row => row is { GuideIndex: not 0, Reward: not null }).OrderBy(row => row.GuideIndex), (cell, row) =>
        {
            var (isOpen, isClaimed) = (FeatureUnlock.IsOpen(row.Id, player), RandomUtil.HasBit(StateOf(Guide).ClaimedMask, row.GuideIndex));
            cell.Bind(row, isOpen, isClaimed);
            if (!isOpen) locked ??= cell;
            else if (!isClaimed) claimable ??= cell;
        });
        if ((claimable ?? locked) is { } first) UIHelper.ScrollToRow(ScrollRect, first);
    }

    private void OnClickButtonReward(UIStrategyGuideItem place) => Claim(Guide, place.Config.Id);
}
