namespace Client;

/// <summary>Base class of shops in which the player pays with the tokens of a mode.</summary>
public abstract class ModeShopWnd : WindowComponent
{
    public UIElement Root = null!;
    public PriceItem PropItem = null!;
    public UITeamModeShopItem UITeamModeShopItem = null!;

    private ShopItemListData bought = new();
    private int shopType, token;

    public override bool HasHalfScreen => true;

    private static PackageData Bag => PlayerManager.Instance.GetPackage();

    /// <param name="shopType">Type of the shop's rows in the table.</param>
    /// <param name="shopItem">Id of the token's item.</param>
    public void BindShop(int shopType, int shopItem)
    {
        this.shopType = shopType;
        token = shopItem;
        LoadData<ShopItemListData>(Root, EOpCode.RequestShopItemListDataCmd, new ShopItemListDataRequest(), answer =>
        {
            bought = answer;
            OnRefresh();
        });
    }

    /// <summary>Waits until <see cref="StrengthWnd"/> closes. It asks for the same record, and of two equal requests only the newer one is answered.</summary>
    public override void ReloadData()
    {
        if (Window<StrengthWnd>.Exist) Window<StrengthWnd>.OnClose = ReloadData;
        else if (!IsDestroyed) base.ReloadData();
    }

    public override void OnRefresh()
    {
        if (token == 0) return;
        PropItem.ShowOwned(token);
        UITeamModeShopItem.Fill(Arrange(ShopConfigTable.Instance.GetAll().Where(row => row.ShopType == shopType && row.Goods is not null)), (cell, row) =>
        {
            cell.Bind(row.Id, row.Goods!, row.PropCost, badge: "");
            if (row.IsTreasure) cell.ShowLeft(left: Bag.GetItemByConfigId(row.Goods!.SubType) is null ? 1 : 0, max: 1);
            else cell.ShowLeft(row.Count - bought.CountOf(row.Id), row.Count);
        });
    }

    /// <summary>Puts the offers in the order of the page.</summary>
    protected virtual IEnumerable<ShopConfig> Arrange(IEnumerable<ShopConfig> rows) => rows.OrderBy(row => row.SortValue);

    private void OnClickButtonItem(UITeamModeShopItem cell)
    {
        if (ShopConfigTable.Instance.Get(cell.Id) is not { PropCost: { } price } row || !UIHelper.CanPay([price])) return;
        Window<BuyItemWnd>.OpenAsync(window => window.Bind(bought, row));
    }
}
