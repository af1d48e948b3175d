namespace Data;

// The workshop.
public static partial class TownRules
{
    /// <summary>Maximum number of pieces in one order.</summary>
    public const int MaxPieces = 30;

    /// <summary>Orders <paramref name="count"/> pieces of a recipe. More than one piece needs a monthly or VIP card.</summary>
    public static string Order(PlayerData player, int recipeId, int count)
    {
        if (ShopGenConfigTable.Instance.Get(recipeId) is not { } recipe || count is < 1 or > MaxPieces) return Refusal.BadRequest;
        if (player.IsRecipeLocked(recipe) || (count > 1 && !player.RechargeRecords.HasMonthOrVipCard)) return Refusal.Locked;
        if (player.GetFreeMakeSlots() < 1) return Refusal.Limit;
        if (ResourceRules.Consume(player, recipe.Materials, count) is not Refusal.None and var missing) return missing;
        return AddJob(player, recipeId, recipe.ResultItemId, TimeHelper.ServerTime, count);
    }

    public static string AddJob(PlayerData player, int recipeId, int itemId, long startTime, int count)
    {
        if (ShopGenConfigTable.Instance.Get(recipeId) is null || ItemConfigTable.Instance.Get(itemId) is null) return ResourceRules.UnknownItem;
        var table = player.TownData.MakeTable;
        var job = new ShopMakeData { Id = ++table.NextId, RecipeId = recipeId, ItemId = itemId, StartTime = startTime, Count = count };
        job.BindRows();
        table.Items[job.Id] = job;
        table.MadeCounts[recipeId] = table.MadeCounts.GetValueOrDefault(recipeId) + count;
        return Refusal.None;
    }

    public static string SpeedUpJob(PlayerData player, int jobId)
    {
        if (player.TownData.MakeTable.Get(jobId) is not { } job) return Refusal.Locked;
        job.StartTime = SpedUp;
        return Refusal.None;
    }

    /// <summary>Puts a finished order into the bag.</summary>
    public static string Collect(PlayerData player, int jobId)
    {
        if (player.TownData.MakeTable.Get(jobId) is not { ShopGenConfig: not null } job) return Refusal.Locked;
        if (!IsOver(job.StartTime, job.Duration)) return Refusal.Locked;
        CollectJob(player, jobId);
        return ResourceRules.AddItem(player, job.ItemId, job.Count);
    }

    /// <summary>Removes a finished order. Its pieces count towards the next recipe only if the town hall is already high enough for that one.</summary>
    public static string CollectJob(PlayerData player, int jobId)
    {
        var table = player.TownData.MakeTable;
        if (!table.Items.Remove(jobId, out var job)) return ResourceRules.MissingItem;
        var mainLevel = player.TownData.GetMainBuildingLevel();
        var isPrerequisite = ShopGenConfigTable.Instance.GetAll().Exists(
            recipe => recipe.RecipeBefore == job.RecipeId && recipe.NeedMainLevel <= mainLevel);
        if (isPrerequisite) table.CollectedCounts[job.RecipeId] = table.CollectedCounts.GetValueOrDefault(job.RecipeId) + job.Count;
        return Refusal.None;
    }
}
