namespace Client;

/// <summary>Lists all attributes of a hero: in the hub those with which he would start a battle, in a battle the current ones.</summary>
public sealed class AttribDetailWnd : WindowComponent
{
    private static readonly EPA[] ListedAttributes =
        [.. Enum.GetValues<EPA>().Where(attribute => attribute is >= EPA.Health and <= EPA.WindResistance).Except(HiddenAttributes)];

    public AttribItem AttribItem = null!;

    private PlayerData? player;
    private PackageItemData? hero;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <param name="playerData">Player whose equipment, talents and temple count.</param>
    /// <param name="item">The hero, as an item of that player's bag.</param>
    public void Bind(PlayerData playerData, PackageItemData item)
    {
        player = playerData;
        hero = item;
        OnInit();
    }

    /// <summary>Fills the list. In a battle it shows the hero who fights, and <see cref="Bind"/> need not be called.</summary>
    public void OnInit()
    {
        if (Source() is not { } valueOf) return;
        AttribItem.Fill(ListedAttributes.Index(), (row, listed) =>
        {
            var (index, attribute) = listed;
            var value = UIHelper.FormatAttribute(attribute, valueOf(attribute));
            row.Bind(LanguageManager.Instance.GetValue($"attr.{attribute}"), value, hasBackground: index % 2 == 0);
        });
    }

    private Func<EPA, int>? Source()
    {
        if (GameLevel.Instance is not null) return LocalPlayerManager.Instance.LocalPlayer is { } unit ? unit.GetAttribute : null;
        if (player is null || hero is null) return null;
        var values = HeroAttributeCalc.ComputeHeroAttributes(player, hero.ConfigId, hero.EquipExt.Level, hero.EquipExt.Star);
        return attribute => values[attribute];
    }

    protected override void OnClickButtonClose()
    {
        base.OnClickButtonClose();
        // In the bag, a double tap would also press the button below, which spends all gold on equipment.
        UIHelper.BlockTouches(UIHelper.TouchBlockTime);
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("attr.rules"));
}
