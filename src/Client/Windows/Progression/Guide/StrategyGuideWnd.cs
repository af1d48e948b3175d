namespace Client;

/// <summary>Presents parts of the game that are unlocked later, with a gift for each.</summary>
public sealed class StrategyGuideWnd : ActivityPageWnd
{
    /// <summary>The server stores the claimed gifts of the guide in the activity of the VIP card.</summary>
    private const ActivityType Guide = ActivityType.VIPCard;

    public UIScroll ScrollRect = null!;
    public UIStrategyGuideItem Item = null!;

    protected override void ShowStates()
    {
        var player = Player;
        UIStrategyGuideItem? claimable = null, locked = null;
        var listed = FunctionOpenConfigTable.Instance.GetAll().Where(row => row is { GuideIndex: not 0, Reward: not null });
        Item.Fill(listed.OrderBy(row => row.GuideIndex), (cell, row) =>
        {
            var isOpen = FeatureUnlock.IsOpen(row.Id, player);
            var isClaimed = RandomUtil.HasBit(StateOf(Guide).ClaimedMask, row.GuideIndex);
            cell.Bind(row, isOpen, isClaimed);
            if (!isOpen) locked ??= cell;
            else if (!isClaimed) claimable ??= cell;
        });
        if ((claimable ?? locked) is { } first) UIHelper.ScrollToRow(ScrollRect, first);
    }

    /// <summary>Claims a gift by the id of its feature. The server marks it as claimed by its position in the guide.</summary>
    private void OnClickButtonReward(UIStrategyGuideItem item) => Claim(Guide, item.Config.Id);
}
