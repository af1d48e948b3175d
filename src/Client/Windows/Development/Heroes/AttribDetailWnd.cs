namespace Client;

/// <summary>All values of a hero: as he leaves the town, or as he fights at this moment.</summary>
public sealed class AttribDetailWnd : WindowComponent
{
    private static readonly EPA[] Told = [.. Enum.GetValues<EPA>().Where(one => one is >= EPA.Health and <= EPA.WindResistance).Except(Untold).Distinct()];

    public AttribItem AttribItem = null!;

    private PlayerData? player;
    private PackageItemData? hero;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <param name="playerData">Whose gear, talents and temple count.</param>
    /// <param name="item">One of his heroes.</param>
    public void Bind(PlayerData playerData, PackageItemData item)
    {
        (player, hero) = (playerData, item);
        OnInit();
    }

    /// <summary>Without a hero of its own it shows the one who fights.</summary>
    public void OnInit()
    {
        if (Source() is not { } valueOf) return;
        AttribItem.Fill(Told.Index(), (row, one) =>
            row.Bind(LanguageManager.Instance.GetValue($"attr.{one.Item}"), UIHelper.FormatAttribute(one.Item, valueOf(one.Item)), one.Index % 2 == 0));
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
        // In the bag a second tap would spend all gold on gear.
        UIHelper.StopTouches(UIHelper.Glance);
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("attr.rules"));
}
