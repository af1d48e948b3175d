using Core;

namespace Data;

/// <summary>
/// Rules for upgrading heroes, pets, equipment, talents and the temple. Parameters named id or ids are the ids of items in the bag.
/// The returned strings are refusals, or <see cref="Refusal.None"/> on success.
/// </summary>
public static partial class DevelopmentRules
{
    public const int MaxEquippedPets = 3;

    /// <summary>Maximum number of chests and similar items that can be opened at once.</summary>
    public const int MaxOpened = 10_000;

    /// <summary>Whether a unit only accompanies the player in stories. Such units cannot be owned or upgraded.</summary>
    public static bool IsStoryOnly(int itemId) => UnitConfigTable.Instance.Get(itemId) is { IsStoryOnly: true };

    /// <summary>Upgrades heroes, pets or equipment by one level, or with <paramref name="isAuto"/> each in turn as far as the player can pay.</summary>
    public static string Upgrade(PlayerData player, List<int> ids, bool isAuto)
    {
        if (FindAll(player, ids, EItemMain.HERO, EItemMain.PET, EItemMain.EQUIP) is not { } items) return Refusal.NotOwned;
        if (items.Exists(item => IsStoryOnly(item.ConfigId))) return Refusal.NotOwned;
        if (!isAuto)
        {
            if (items.Exists(IsAtMaxLevel)) return Refusal.Limit;
            if (ResourceRules.Consume(player, [.. items.SelectMany(item => LevelOf(item)?.UpgradeCost ?? [])]) is not Refusal.None and var missing)
                return missing;
            foreach (var item in items) AddLevels(player, item, levels: 1);
            return Refusal.None;
        }
        foreach (var item in items)
        {
            var (levels, costs) = HeroAttributeCalc.CountAffordableHeroLevels(player, item);
            foreach (var cost in costs) ResourceRules.Consume(player, cost.MainType, cost.SubType, cost.Number);
            AddLevels(player, item, levels);
        }
        return Refusal.None;
    }

    private static void AddLevels(PlayerData player, PackageItemData item, int levels)
    {
        item.EquipExt.Level += levels;
        // Ends the tutorial about equipment: the player has found out how to upgrade it.
        if (levels > 0 && item.Config?.MainType == (int)EItemMain.EQUIP)
            player.GuideProgress.Flags = RandomUtil.SetBit(player.GuideProgress.Flags, GuideIds.Equipment);
    }

    /// <summary>The highest level that a hero, a pet or a piece of equipment can reach.</summary>
    public static int GetMaxLevel(PackageItemData item)
    {
        var steps = 0;
        while (LevelOf(item, steps + 1) is not null) steps++;
        return item.EquipExt.Level + steps;
    }

    /// <summary>Gives a hero another star.</summary>
    public static string AddStar(PlayerData player, int id)
    {
        if (Find(player, id, EItemMain.HERO) is not { } hero || IsStoryOnly(hero.ConfigId)) return Refusal.NotOwned;
        var stars = RefineAttribConfigTable.Instance;
        if (stars.Get(hero.ConfigId, hero.EquipExt.Star) is not { } star || stars.Get(hero.ConfigId, hero.EquipExt.Star + 1) is null)
            return Refusal.Limit;
        if (ResourceRules.Consume(player, star.UpgradeCost) is not Refusal.None and var missing) return missing;
        hero.EquipExt.Star++;
        return Refusal.None;
    }

    /// <summary>Unlocks a hero or a pet for its price in fragments.</summary>
    /// <param name="player">The player who pays.</param>
    /// <param name="itemId">The hero or pet, by its item id.</param>
    public static string Unlock(PlayerData player, int itemId)
    {
        if (IsStoryOnly(itemId) || ItemConfigTable.Instance.Get(itemId) is not { Merge: { } price } row) return Refusal.Locked;
        if ((EItemMain)row.MainType is not (EItemMain.HERO or EItemMain.PET)) return Refusal.BadRequest;
        if (player.DevelopmentData.PackageData.GetItemByConfigId(itemId) is not null) return Refusal.Claimed;
        if (ResourceRules.ConsumeItem(player, price.ItemId, price.Count) is not Refusal.None and var missing) return missing;
        return ResourceRules.AddItem(player, itemId, 1);
    }

    /// <summary>Makes one of the player's heroes his main hero.</summary>
    /// <param name="player">The owner of the hero.</param>
    /// <param name="itemId">The hero, by its item id.</param>
    public static string ChooseHero(PlayerData player, int itemId)
    {
        if (IsStoryOnly(itemId) || player.DevelopmentData.PackageData.GetItemByConfigId(itemId) is not { Config.MainType: (int)EItemMain.HERO })
            return Refusal.NotOwned;
        player.UserAttributes.HeroId = itemId;
        return Refusal.None;
    }

    public static string EquipPet(PlayerData player, int id, bool isEquipped)
    {
        if (Find(player, id, EItemMain.PET) is not { } pet || IsStoryOnly(pet.ConfigId)) return Refusal.NotOwned;
        if (isEquipped && !pet.EquipExt.IsEquipped && player.DevelopmentData.PackageData.GetEquippedPets().Count >= MaxEquippedPets) return Refusal.Limit;
        pet.EquipExt.IsEquipped = isEquipped;
        return Refusal.None;
    }

    /// <summary>Puts a skin on or takes it off. A hero wears only one at a time.</summary>
    public static string WearSkin(PlayerData player, int id, bool isWorn)
    {
        if (Find(player, id, EItemMain.SKIN) is not { } skin) return Refusal.NotOwned;
        if (isWorn && PlayerSkinConfigTable.Instance.GetAll().Find(row => row.SkinItemId == skin.ConfigId) is { } skinRow)
        {
            foreach (var other in PlayerSkinConfigTable.Instance.GetGroup(skinRow.HeroId))
            {
                if (player.DevelopmentData.PackageData.GetItemByConfigId(other.SkinItemId) is { } worn) worn.EquipExt.IsEquipped = false;
            }
        }
        skin.EquipExt.IsEquipped = isWorn;
        return Refusal.None;
    }

    /// <param name="player">The player who pays.</param>
    /// <param name="talentId">A talent of the tree of life, or a time artifact.</param>
    /// <param name="isAuto">Whether to upgrade a talent that is unlocked already by as many levels as the player can pay for.</param>
    public static string UpgradeTalent(PlayerData player, int talentId, bool isAuto)
    {
        var talents = player.DevelopmentData.TalentData;
        var table = TalentTreeLifeConfigTable.Instance;
        var node = talents.GetNodeByConfigId(talentId);
        var level = node?.Level ?? 0;
        if (table.Get(talentId, level) is not { } row) return Refusal.BadRequest;
        if (table.Get(talentId, level + 1) is null) return Refusal.Limit;
        if (player.UserAttributes.Level < row.RequiredPlayerLevel) return Refusal.Locked;
        if (isAuto && node is not null)
        {
            var (levels, costs) = HeroAttributeCalc.CountAffordableTalentLevels(player, node);
            foreach (var cost in costs) ResourceRules.Consume(player, cost.MainType, cost.SubType, cost.Number);
            node.Level += levels;
            node.BindRow();
            return Refusal.None;
        }
        if (ResourceRules.Consume(player, row.UpgradeCost) is not Refusal.None and var missing) return missing;
        UpgradeNode(talents, node, talentId);
        return Refusal.None;
    }

    /// <summary>Upgrades the temple's statue, a hall or a skill. Skills also need a level of their hall, and points.</summary>
    public static string UpgradeTemple(PlayerData player, int nodeId)
    {
        var temple = player.DevelopmentData.TampleData;
        var table = TampleConfigTable.Instance;
        var node = temple.GetNodeByConfigId(nodeId);
        var level = node?.Level ?? 0;
        if (table.Get(nodeId, level) is not { } row) return Refusal.BadRequest;
        if (table.Get(nodeId, level + 1) is null) return Refusal.Limit;
        if (GetTempleNeed(player, row) != ETempleNeed.None) return Refusal.Locked;
        if (ResourceRules.Consume(player, row.UpgradeCost) is not Refusal.None and var missing) return missing;
        UpgradeNode(temple, node, nodeId);
        return Refusal.None;
    }

    private static void UpgradeNode<TNode>(DevelopmentTree<TNode> tree, TNode? node, int configId) where TNode : DevelopmentNode, new()
    {
        if (node is null)
        {
            tree.AddNode(configId);
            return;
        }
        node.Level++;
        node.BindRow();
    }

    private static EquipAttribConfig? LevelOf(PackageItemData item, int steps = 0) =>
        EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level + steps);

    private static PackageItemData? Find(PlayerData player, int id, EItemMain type) =>
        player.DevelopmentData.PackageData.GetItem(id) is { Config: { } row } item && row.MainType == (int)type ? item : null;

    /// <summary>Returns the items with these ids. Null when there are none, or when one is missing, of another type or named twice.</summary>
    private static List<PackageItemData>? FindAll(PlayerData player, List<int> ids, params ReadOnlySpan<EItemMain> types)
    {
        var items = new List<PackageItemData>();
        foreach (var id in ids)
        {
            if (player.DevelopmentData.PackageData.GetItem(id) is not { Config: { } row } item || !types.Contains((EItemMain)row.MainType))
                return null;
            if (items.Contains(item)) return null;
            items.Add(item);
        }
        return items.Count > 0 ? items : null;
    }
}
