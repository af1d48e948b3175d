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
        var owned = PlayerManager.Instance.GetPackage().GetItemCount(item.ConfigId);
        TextName.Text = texts.GetValue(item.Config?.Name);
        TextDesc.Text = texts.GetValue(item.Config?.Desc);
        TextOwneCount.Text = texts.LanguageFormat("tip.owned", UIHelper.FormatShortNumber(owned));
        CountSlider.Bind(count: 1, Math.Min(owned, DevelopmentRules.MaxOpened));
    }

    /// <summary>Closes the window: the items may be open already, although the answer was lost. The bag below shows that.</summary>
    public override void ReloadData() => OnClickButtonClose();

    private void OnClickButtonOpen()
    {
        var count = CountSlider.Count;
        SendRequestOnce(EOpCode.RequestOpenItemCmd, new OpenItemRequest(item.Id, count), reply =>
        {
            var rewards = reply.Get<List<Reward>>() ?? [];
            if (!reply.IsRepeated) ReloadIfRefused(DevelopmentRules.Open(Player, item.Id, count, rewards));
            ShowRewards(rewards);
            Window<OpenItemWnd>.Close();
        });
    }
}
