namespace Client;

/// <summary>The vault of the town, whose offers are renewed every week.</summary>
public sealed class MoonlightVaultShopWnd : ModeShopWnd
{
    public override void Init()
    {
        base.Init();
        BindShop(ShopTypes.Vault, ItemIds.VaultToken);
    }
}
