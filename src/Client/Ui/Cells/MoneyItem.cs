namespace Client;

/// <summary>How much the player has of something, in the head of a page. It follows by itself.</summary>
public sealed class MoneyItem : UIView
{
    /// <summary>An item; 1 is gold, 2 are gems, 4 is energy.</summary>
    public int Item = 1;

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
        1 => Player.Gold,
        2 => Player.Gem,
        4 => Player.Energy,
        _ => PlayerManager.Instance.GetPackage().GetItemCount(Item),
    });
}
