namespace Data;

/// <summary>What a battle costs: the way in, and the feathers that brought the hero back. All is paid at its end.</summary>
public static class BattleRules
{
    public static string CanPay(PlayerData player, int stageId) =>
        PriceOf(stageId) is { } price ? ResourceRules.CheckAfford(player, [price]) : "";

    /// <summary>The feathers are gone also where the player can no longer pay for the way in.</summary>
    public static string DoPay(PlayerData player, int stageId, int revives = 0)
    {
        var feathers = Math.Clamp(revives, 0, player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather));
        if (feathers > 0) ResourceRules.ConsumeItem(player, ItemIds.PhoenixFeather, feathers);
        return PriceOf(stageId) is { } price ? ResourceRules.Consume(player, [price]) : "";
    }

    private static GoodsEntry? PriceOf(int stageId) => LevelStageConfigTable.Instance.Get(stageId)?.Cost;
}
