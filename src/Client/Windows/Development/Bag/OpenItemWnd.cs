/*
 * Shows one kind of item with a slider for how many to open. Bind must run before the button is
 * used, because it sets the item and the limits of the slider. The button sends id and count, and
 * the window closes after the rewards have been shown.
 */
namespace Client;

/// <summary>Opens items that contain others, such as chests. The player chooses how many of a stack.</summary>
public sealed class OpenItemWnd : WindowComponent
{
    public RewardItem RewardItem = null!;
    public UIText TextName = null!, TextOwneCount = null!, TextDesc = null!;
    public CountSlider CountSlider = null!;

    private PackageItemData item = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void Bind(PackageItemData item)
    {
        this.item = item;
        RewardItem.ShowKind(new Reward((int)ERewardMainType.Item, item.ConfigId, item.Count));
        var texts = LanguageManager.Instance;
        // Counts by ConfigId over the whole bag, whereas the cell above shows the count of this
        // one entry.
        var owned = PlayerManager.Instance.GetPackage().GetItemCount(item.ConfigId);
        TextName.Text = texts.GetValue(item.Config?.Name);
        TextDesc.Text = texts.GetValue(item.Config?.Desc);
        TextOwneCount.Text = texts.LanguageFormat("tip.owned", UIHelper.FormatShortNumber(owned));
        // Starts at 1 and ends at the smaller of the owned number and the limit for one request.
        CountSlider.Bind(count: 1, Math.Min(owned, DevelopmentRules.MaxOpened));
    }

    private void OnClickButtonOpen()
    {
        var count = CountSlider.Count;
        // The rule receives the rewards as an argument and hands them to Open, instead of working
        // them out from the item and count.
        ChangePlayer<List<Reward>>(
            EOpCode.RequestOpenItemCmd, new OpenItemRequest(item.Id, count),
            (player, rewards) => DevelopmentRules.Open(player, item.Id, count, rewards),
            rewards =>
            {
                ShowRewards(rewards);
                OnClickButtonClose();
            });
    }
}
