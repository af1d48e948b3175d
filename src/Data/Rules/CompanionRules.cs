namespace Data;

/// <summary>Rules for the fox and the cat at the campfire: playing and feeding give experience, and a breakthrough leads to the next level.</summary>
public static class CompanionRules
{
    /// <summary>What a request to feed a companion asks for: to play with it, or to feed it.</summary>
    public const int Play = 1, Feed = 2;

    private const int PlayExp = 50, FeedExp = 100, MealsPerDay = 6;

    /// <summary>The table row of the companion's level, or of the level that is <paramref name="above"/> steps higher; null if there is none.</summary>
    public static AnimalConfig? RowOf(PlayerData player, ActivityType companion, int above = 0) => companion == ActivityType.AnimalFox
        ? AnimalFoxConfigTable.Instance.Get(player.UserAttributes.FoxId + above)
        : AnimalCatConfigTable.Instance.Get(player.UserAttributes.CatId + above);

    public static int ExpOf(PlayerData player, ActivityType companion) =>
        companion == ActivityType.AnimalFox ? player.UserAttributes.FoxExp : player.UserAttributes.CatExp;

    /// <summary>Why the player cannot play with the companion now, or <see cref="Refusal.None"/>. After the first time of a day it costs a video.</summary>
    public static string CheckPlay(PlayerData player, ActivityStateData today)
    {
        if (!NeedsExp(player, today.Id)) return Refusal.Locked;
        return today.Left < 1 ? Refusal.Limit : Refusal.None;
    }

    public static string DoPlay(PlayerData player, ActivityStateData today)
    {
        if (CheckPlay(player, today) is not Refusal.None and var refusal) return refusal;
        today.Left--;
        AddExp(player, today.Id, PlayExp);
        return Refusal.None;
    }

    public static int MealsLeft(ActivityStateData today) => Math.Max(0, MealsPerDay - today.BuyCount);

    /// <summary>The price of the next meal, which rises with every meal of the day; null when none is left today.</summary>
    public static GoodsEntry? FoodOf(ActivityStateData today)
    {
        var row = MealsLeft(today) == 0 ? null : TimeCostConfigTable.Instance.Get(today.BuyCount);
        return today.Id == ActivityType.AnimalFox ? row?.FoxFeedCost : row?.CatFeedCost;
    }

    public static string CheckFeed(PlayerData player, ActivityStateData today)
    {
        if (!NeedsExp(player, today.Id)) return Refusal.Locked;
        return FoodOf(today) is { } food ? ResourceRules.CheckAfford(player, [food]) : Refusal.Limit;
    }

    public static string DoFeed(PlayerData player, ActivityStateData today)
    {
        if (CheckFeed(player, today) is not Refusal.None and var refusal) return refusal;
        ResourceRules.Consume(player, [FoodOf(today)!]);
        today.BuyCount++;
        AddExp(player, today.Id, FeedExp);
        return Refusal.None;
    }

    public static string CheckBreakThrough(PlayerData player, ActivityType companion)
    {
        if (!IsUnlocked(player, companion) || RowOf(player, companion) is not { } row || RowOf(player, companion, above: 1) is null) return Refusal.Locked;
        return ExpOf(player, companion) < row.NeedExp ? Refusal.Locked : ResourceRules.CheckAfford(player, row.UpgradeCost);
    }

    public static string DoBreakThrough(PlayerData player, ActivityType companion)
    {
        if (CheckBreakThrough(player, companion) is not Refusal.None and var refusal) return refusal;
        ResourceRules.Consume(player, RowOf(player, companion)!.UpgradeCost);
        var user = player.UserAttributes;
        if (companion == ActivityType.AnimalFox)
        {
            user.FoxId++;
            user.FoxExp = 0;
        }
        else
        {
            user.CatId++;
            user.CatExp = 0;
        }
        return Refusal.None;
    }

    /// <summary>Whether the companion is ready for its next level, or the player has not played with it today.</summary>
    public static bool HasBadge(PlayerData player, ActivityStateData today) => RowOf(player, today.Id, above: 1) is not null
        && (CheckBreakThrough(player, today.Id) == Refusal.None
            || CheckPlay(player, today) == Refusal.None && today.Left >= ActivityConfigTable.Instance.Get((int)today.Id)?.MaxCount);

    private static bool IsUnlocked(PlayerData player, ActivityType companion) =>
        FeatureUnlock.IsOpen(companion == ActivityType.AnimalFox ? FeatureIds.Fox : FeatureIds.Cat, player);

    /// <summary>Whether the companion still needs experience. When it has enough for the next level, only a breakthrough helps it on.</summary>
    private static bool NeedsExp(PlayerData player, ActivityType companion) =>
        IsUnlocked(player, companion) && RowOf(player, companion) is { } row && ExpOf(player, companion) < row.NeedExp;

    private static void AddExp(PlayerData player, ActivityType companion, int exp)
    {
        if (companion == ActivityType.AnimalFox) player.UserAttributes.FoxExp += exp;
        else player.UserAttributes.CatExp += exp;
    }
}
