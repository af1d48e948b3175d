namespace Client;

/// <summary>The shop of the tower.</summary>
public sealed class ChallengeModeShopWnd : ModeShopWnd
{
    public override void Init()
    {
        base.Init();
        BindShop(ShopTypes.Tower, ItemIds.TowerToken);
    }
}
