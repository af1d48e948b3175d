namespace Client;

/// <summary>The vault of the town. All that it sells is there again every week.</summary>
public sealed class MoonlightVaultShopWnd : ModeShopWnd
{
    public override void Init()
    {
        base.Init();
        BindShop(ShopTypes.Vault, ItemIds.VaultToken);
    }
}
