namespace Client;

/// <summary>The vault of the town. What it sells changes with the week.</summary>
public sealed class MoonlightVaultShopWnd : ModeShopWnd
{
    private const int Vault = 6;

    public override void Init()
    {
        base.Init();
        BindShop(Vault, ItemIds.VaultToken);
    }
}
