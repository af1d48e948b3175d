namespace Client;

/// <summary>A way to open a chest of the shop: once, ten times for a lower price, or as often as the player has keys.</summary>
/// <param name="Row">Row of the shop that sells the chest.</param>
/// <param name="BuyType">How the player pays, see <see cref="ShopRules"/>.</param>
/// <param name="Price">Price of one chest; for ten at once, of all ten together.</param>
/// <param name="Count">Number of chests that are opened.</param>
internal sealed record ChestDraw(ShopConfig Row, int BuyType, GoodsEntry Price, int Count)
{
    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Returns the row of the shop that sells a chest, or null. The type of a chest is the activity that records its draws.</summary>
    public static ShopConfig? RowOf(ActivityType chest) => ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)chest)?.ShopId ?? 0);

    /// <summary>Returns one of the ways to open a chest; null if there is no such price, or no key.</summary>
    public static ChestDraw? Of(ShopConfig row, int buyType)
    {
        var (price, count) = buyType switch
        {
            ShopRules.WithItems => (row.PropCost, Math.Min(CountKeyDraws(row), Limits.Keys)),
            ShopRules.TenAtOnce => (row.TenPrice, ShopRules.Ten),
            _ => (row.Price, 1),
        };
        return price is null || count < 1 ? null : new ChestDraw(row, buyType, price, count);
    }

    /// <summary>Returns all keys that the player can use for the chest; null if he has none.</summary>
    public static GoodsEntry? KeysFor(ShopConfig row) => CountKeyDraws(row) is > 0 and var draws
        ? new GoodsEntry { MainType = row.PropCost!.MainType, SubType = row.PropCost.SubType, Number = draws * row.PropCost.Number }
        : null;

    /// <summary>Whether a chest contains equipment.</summary>
    /// <param name="chest">Id of the row in the shop that sells the chest.</param>
    public static bool HasEquipment(int chest) => chest is ShopIds.OakChest or ShopIds.RoyalChest or ShopIds.DragonChest;

    /// <summary>Whether the bag has room for the contents of a chest. If it is too full for equipment, the player is told.</summary>
    public static bool HasRoom(ShopConfig row)
    {
        if (!HasEquipment(row.Id) || !ResourceRules.IsBagFull(Player)) return true;
        Tip(Refusal.BagFull);
        return false;
    }

    /// <param name="show">Called with the contents of the chests, which the player has already received.</param>
    public void Buy(Action<List<Reward>> show) => UIHelper.Buy(Row, BuyType, Count, bought: null, rewards =>
    {
        show(rewards);
        ReloadRecords();
    });

    /// <summary>Opens the free chest of the day.</summary>
    /// <param name="chest">Type of the chest.</param>
    /// <param name="show">Called with its contents, which the player has already received.</param>
    public static void TakeFree(ActivityType chest, Action<List<Reward>> show) => ChangePlayer<List<Reward>>(
        EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(chest, Param: 0, []), ResourceRules.ApplyRewards, rewards =>
        {
            show(rewards);
            ReloadRecords();
        });

    /// <summary>Fetches the records again. The shop shows which chests are still free today, and when the next rare item is due.</summary>
    private static void ReloadRecords() => ActivityDataManager.Instance.RequestActivityData();

    private static int CountKeyDraws(ShopConfig row) =>
        row.PropCost is { Number: > 0 } key ? Player.DevelopmentData.PackageData.GetItemCount(key.SubType) / key.Number : 0;
}
