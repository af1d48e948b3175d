namespace Client;

/// <summary>One way to open a chest of the shop: once for money, ten times for less, or as often as there are keys.</summary>
/// <param name="Row">Sells it.</param>
/// <param name="BuyType">The way, as the server knows it.</param>
/// <param name="Price">Of one payment.</param>
/// <param name="Count">How many chests it opens.</param>
internal sealed record ChestDraw(ShopConfig Row, int BuyType, GoodsEntry Price, int Count)
{
    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Sells the chest; its record counts what it has given.</summary>
    public static ShopConfig? RowOf(ActivityType chest) => ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)chest)?.ShopId ?? 0);

    /// <summary>None without a price, and none with keys for someone who has no key.</summary>
    public static ChestDraw? Of(ShopConfig row, int buyType) => (buyType, Math.Min(CountKeyDraws(row), Limits.Keys)) switch
    {
        (ShopRules.WithItems, > 0 and var keys) => new ChestDraw(row, buyType, row.PropCost!, keys),
        (ShopRules.TenAtOnce, _) when row.TenPrice is { } price => new ChestDraw(row, buyType, price, ShopRules.Ten),
        (not (ShopRules.WithItems or ShopRules.TenAtOnce), _) when row.Price is { } price => new ChestDraw(row, buyType, price, 1),
        _ => null,
    };

    /// <summary>All keys that the player can use; none without one.</summary>
    public static GoodsEntry? KeysFor(ShopConfig row) => CountKeyDraws(row) is > 0 and var draws
        ? new GoodsEntry { MainType = row.PropCost!.MainType, SubType = row.PropCost.SubType, Number = draws * row.PropCost.Number }
        : null;

    /// <summary>Chests with equipment stay shut while the bag has no room for it, and the player is told.</summary>
    public static bool HasRoom(ShopConfig row)
    {
        if (row.Id is not (ShopIds.ChestA or ShopIds.ChestB or ShopIds.ChestC) || !ResourceRules.IsBagFull(Player)) return true;
        Tip(Refusal.BagFull);
        return false;
    }

    /// <param name="done">Gets what was in the chests; the player has it already.</param>
    public void Buy(Action<List<Reward>> done) => UIHelper.Buy(Row, BuyType, Count, null, found =>
    {
        done(found);
        CountAnew();
    });

    /// <summary>Gives the player what the server has drawn.</summary>
    public static List<Reward> Take(ResponseMessage reply)
    {
        var rewards = reply.Get<List<Reward>>() ?? [];
        ResourceRules.ApplyRewards(Player, rewards);
        CountAnew();
        return rewards;
    }

    /// <summary>The shop tells which chests are still free today, and when the next good thing comes.</summary>
    private static void CountAnew() => ActivityDataManager.Instance.RequestActivityData();

    private static int CountKeyDraws(ShopConfig row) =>
        row.PropCost is { Number: > 0 } key ? Player.DevelopmentData.PackageData.GetItemCount(key.SubType) / key.Number : 0;
}
