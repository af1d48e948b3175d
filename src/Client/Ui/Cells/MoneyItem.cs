namespace Client;

/// <summary>Shows how much of an item the player has, and updates itself.</summary>
public sealed class MoneyItem : UIView
{
    /// <summary>Id of the item. Gold, gems and energy have one too.</summary>
    public int Item = ItemIds.Gold;

    public UIText TextCount = null!;

    private static UserAttributes Player => PlayerManager.Instance.GetUserAttributes();

    protected override void WhenEnabled()
    {
        TextCount.Picture = ItemConfigTable.Instance.Get(Item)?.Icon;
        Show();
        WindowManager.Refreshed += Show;
    }

    protected override void WhenDisabled() => WindowManager.Refreshed -= Show;

    private void Show() => TextCount.Text = UIHelper.FormatCount(Item switch
    {
        ItemIds.Gold => Player.Gold,
        ItemIds.Gem => Player.Gem,
        ItemIds.Energy => Player.Energy,
        _ => PlayerManager.Instance.GetPackage().GetItemCount(Item),
    });
}
