namespace Client;

/// <summary>Says how much of an item is missing, and leads to the places where it can be found.</summary>
public sealed class ItemAccessWnd : WindowComponent
{
    public RewardItem RewardItem = null!;
    public UIText TextName = null!, TextDesc = null!;
    public UIFlow Grid = null!;
    public AccessItem AccessItem = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <param name="needed">The whole amount that is needed, not only the missing part.</param>
    public void Bind(Reward needed)
    {
        RewardItem.ShowKind(needed);
        var owned = ResourceRules.CountOf(Player, needed.MainType, needed.SubType);
        if (owned is null || ResourceRules.ItemOf(needed.MainType, needed.SubType) is not { } item) return;
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue(item.Name);
        // No page leads to this item: its description says how to get it.
        var hasNoPage = item.AccessTypes.Count == 0;
        TextDesc.Text = texts.LanguageFormat(hasNoPage ? "access.told" : "access.missing", UIHelper.FormatCount(Math.Max(0, needed.Number - owned.Value)));
        if (hasNoPage) AddRow().BindText(texts.GetValue(item.Desc));
        foreach (var type in item.AccessTypes) AddRow().Bind(type);
    }

    private AccessItem AddRow()
    {
        var row = UIExtensions.InstantiateLocal(AccessItem, Grid).Get<AccessItem>()!;
        row.SetActive(true);
        return row;
    }
}
