namespace Client;

/// <summary>Sells for the tokens of a mode.</summary>
public abstract class ModeShopWnd : WindowComponent
{
    public UIElement Root = null!;
    public PriceItem PropItem = null!;
    public UITeamModeShopItem UITeamModeShopItem = null!;

    private ShopItemListData bought = new();
    private int shopType, token;

    public override bool HasHalfScreen => true;

    private static PackageData Bag => PlayerManager.Instance.GetPackage();

    /// <param name="shopType">Of its rows in the shop.</param>
    /// <param name="shopItem">The token.</param>
    public void BindShop(int shopType, int shopItem)
    {
        (this.shopType, token) = (shopType, shopItem);
        AskFirst<ShopItemListData>(Root, EOpCode.RequestShopItemListDataCmd, new ShopItemListDataRequest(), answer =>
        {
            bought = answer;
            ShowGoods();
        });
    }

    /// <summary>Whoever gets new energy over it asks for the same record, and has the only answer.</summary>
    public override void AskAgain()
    {
        if (Window<StrengthWnd>.Exist) Window<StrengthWnd>.OnClose = AskAgain;
        else if (!IsDestroyed) base.AskAgain();
    }

    /// <summary>Tokens also come with packs that are sold here.</summary>
    public override void OnRefresh()
    {
        if (token > 0) PropItem.ShowOwned(token);
    }

    protected virtual IEnumerable<ShopConfig> Arrange(IEnumerable<ShopConfig> rows) => rows.OrderBy(row => row.SortValue);

    private void ShowGoods()
    {
        if (IsDestroyed) return;
        PropItem.ShowOwned(token);
        UITeamModeShopItem.Fill(Arrange(ShopConfigTable.Instance.GetAll().Where(row => row.ShopType == shopType && row.Goods is not null)), (cell, row) =>
        {
            cell.Bind(row.Id, row.Goods!, row.PropCost, "");
            if (row.IsTreasure) cell.ShowLeft(Bag.GetItemByConfigId(row.Goods!.SubType) is null ? 1 : 0, 1);
            else cell.ShowLeft(row.Count - bought.CountOf(row.Id), row.Count);
        });
    }

    private void OnClickButtonItem(UITeamModeShopItem cell)
    {
        if (ShopConfigTable.Instance.Get(cell.Id) is not { PropCost: { } price } row || !UIHelper.CanPay([price])) return;
        Window<BuyItemWnd>.OpenAsync(window => window.Bind(bought, row));
        Window<BuyItemWnd>.OnClose = ShowGoods;
    }
}
