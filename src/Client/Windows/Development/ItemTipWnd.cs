/*
 * Reduces its input to a main type, a subtype and an amount, and derives the name, the count and
 * the description from the two types. A bag item is converted to that form first and then takes
 * the same path. Reward packs and nobility experience have texts of their own, while other kinds
 * are described through the item that stands for them.
 */
namespace Client;

/// <summary>Explains an item: its name, what it is good for, and how many the player has.</summary>
public sealed class ItemTipWnd : WindowComponent
{
    public RewardItem RewardItem = null!;
    public UIText TextName = null!, TextCount = null!, TextDesc = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <summary>Explains an item of the bag. Items that stand for money or experience are explained as such.</summary>
    public void Bind(PackageItemData item)
    {
        var (mainType, subType) = ResourceRules.KindOf(item.ConfigId);
        Bind(new Reward(mainType, subType, item.Count));
    }

    public void Bind(Reward reward)
    {
        RewardItem.ShowKind(reward);
        TextName.Text = BringsNobility(reward) ? LanguageManager.Instance.GetValue("daily.nobility") : UIHelper.GetRewardName(reward.MainType, reward.SubType);
        TextCount.Text = CountOf(reward);
        TextDesc.Text = DescOf(reward);
    }

    private static bool BringsNobility(Reward reward) => reward is { MainType: (int)ERewardMainType.Money, SubType: (int)EMoneySubType.NobilityExp };

    private static string CountOf(Reward reward)
    {
        var texts = LanguageManager.Instance;
        // Only a null count leads to the other texts; a count of 0 is still shown as an owned
        // amount.
        return ResourceRules.CountOf(Player, reward.MainType, reward.SubType) is { } owned
            ? texts.LanguageFormat("tip.owned", UIHelper.FormatShortNumber(owned))
            : texts.GetValue((ERewardMainType)reward.MainType == ERewardMainType.Reward ? "tip.pack" : "tip.at-once");
    }

    private static string DescOf(Reward reward)
    {
        var texts = LanguageManager.Instance;
        // The subtype of a pack is a key of the pack table, so packs are handled before the item
        // lookup.
        if ((ERewardMainType)reward.MainType == ERewardMainType.Reward) return texts.GetValue(RewardPackConfigTable.Instance.Get(reward.SubType)?.Desc);
        if (BringsNobility(reward)) return texts.GetValue("tip.nobility");
        var item = ResourceRules.ItemOf(reward.MainType, reward.SubType);
        // A rune is described by the attributes in its first row, or by its description if it has
        // no row.
        return item is { MainType: (int)EItemMain.RUNE } && EquipAttribConfigTable.Instance.GetFirst(item.Id) is { } values
            ? UIHelper.GetAttributeText(values)
            : texts.GetValue(item?.Desc);
    }
}
