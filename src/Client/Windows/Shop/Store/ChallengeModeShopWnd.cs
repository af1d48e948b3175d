namespace Client;

/// <summary>The shop of the tower.</summary>
public sealed class ChallengeModeShopWnd : ModeShopWnd
{
    private const int Tower = 12;

    public override void Init()
    {
        base.Init();
        BindShop(Tower, ItemIds.TowerToken);
    }
}
