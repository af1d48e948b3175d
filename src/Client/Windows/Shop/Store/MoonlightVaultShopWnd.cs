namespace Client;

/// <summary>The vault of the town. What it sells changes with the week.</summary>
public sealed class MoonlightVaultShopWnd : ModeShopWnd
{
    public override void Init()
    {
        base.Init();
        BindShop(ShopTypes.Vault, ItemIds.VaultToken);
    }
}
