namespace Data;

/// <summary>What is missing to upgrade a skill of the temple.</summary>
public enum ETempleNeed
{
    None,

    /// <summary>A higher level of its hall.</summary>
    Building,

    /// <summary>More points in skills of its element.</summary>
    Group,

    /// <summary>More free points of the player.</summary>
    Points,
}

// What the player can afford right now. Windows mark it with a badge.
public static partial class DevelopmentRules
{
    public static bool CanUpgrade(PlayerData player, PackageItemData item) =>
        !IsAtMaxLevel(item) && LevelOf(item) is { } level && CanPay(player, level.UpgradeCost);

    /// <summary>Whether the item has reached its highest level.</summary>
    public static bool IsAtMaxLevel(PackageItemData item) => LevelOf(item, steps: 1) is null;

    public static bool CanAddStar(PlayerData player, PackageItemData hero)
    {
        var stars = RefineAttribConfigTable.Instance;
        return stars.Get(hero.ConfigId, hero.EquipExt.Star) is { } star
            && stars.Get(hero.ConfigId, hero.EquipExt.Star + 1) is not null && CanPay(player, star.UpgradeCost);
    }

    /// <param name="player">The player who pays.</param>
    /// <param name="itemId">A hero or pet that the player does not have yet.</param>
    public static bool CanUnlock(PlayerData player, int itemId) =>
        ItemConfigTable.Instance.Get(itemId)?.Merge is { } price && ResourceRules.CheckItemCount(player, price.ItemId, price.Count) == Refusal.None;

    public static bool CanUpgradeTalent(PlayerData player, int talentId)
    {
        var level = player.DevelopmentData.TalentData.GetLevel(talentId);
        var table = TalentTreeLifeConfigTable.Instance;
        return table.Get(talentId, level) is { } row && table.Get(talentId, level + 1) is not null
            && player.UserAttributes.Level >= row.RequiredPlayerLevel && CanPay(player, row.UpgradeCost);
    }

    /// <param name="player">The player who pays.</param>
    /// <param name="nodeId">The statue or a hall. Skills also need points: see <see cref="GetTempleNeed"/>.</param>
    public static bool CanUpgradeTemple(PlayerData player, int nodeId)
    {
        var level = player.DevelopmentData.TampleData.GetLevel(nodeId);
        var table = TampleConfigTable.Instance;
        return table.Get(nodeId, level) is { } row && table.Get(nodeId, level + 1) is not null && CanPay(player, row.UpgradeCost);
    }

    /// <summary>All unworn pieces of a higher quality than the one worn in their slot, the best first.</summary>
    public static List<PackageItemData> FindBetterEquipment(PackageData bag)
    {
        var worn = bag.GetEquippedEquipment().ToLookup(piece => piece.Config!.SubType);
        return [.. bag.GetEquipment()
            .Where(piece => !piece.EquipExt.IsEquipped && worn[piece.Config!.SubType].All(other => other.Config!.Quality < piece.Config.Quality))
            .OrderByDescending(piece => piece.Config!.Quality).ThenByDescending(piece => piece.SortKey)];
    }

    /// <summary>For each slot the best unworn piece that is better than the worn one, by its id in the bag.</summary>
    public static List<int> ChooseBestEquipment(PackageData bag) =>
        [.. FindBetterEquipment(bag).DistinctBy(piece => piece.Config!.SubType).Select(piece => piece.Id)];

    /// <summary>What is missing to upgrade a skill of the temple, besides its price. The statue and the halls need nothing else.</summary>
    /// <param name="player">The owner of the temple.</param>
    /// <param name="row">The row of the current level.</param>
    public static ETempleNeed GetTempleNeed(PlayerData player, TampleConfig row)
    {
        if (!row.IsSkill) return ETempleNeed.None;
        var temple = player.DevelopmentData.TampleData;
        if (temple.GetLevel(row.NeededHall) < row.NeededHallLevel) return ETempleNeed.Building;
        if (temple.GetSpentPointsInGroup(row.Group) < row.NeededPoints) return ETempleNeed.Group;
        return temple.GetFreePoints(player.UserAttributes.Level) < row.PointCost ? ETempleNeed.Points : ETempleNeed.None;
    }

    private static bool CanPay(PlayerData player, List<GoodsEntry> price) => ResourceRules.CheckAfford(player, price) == Refusal.None;
}
