using Data;
using static Content.Goods;
using static Data.BuildingIds;

namespace Content;

/// <summary>The buildings of the town and the recipes of its workshop.</summary>
internal static class Town
{
    private const int MaxLevel = 10, CraftedQualities = 4;

    /// <summary>Number of pieces of a recipe that unlock the recipe for the next quality.</summary>
    private const int PiecesForNextRecipe = 3;

    /// <summary>Buildings that only open another part of the game.</summary>
    private static readonly int[] Entrances = [CampFire, Adventure, Market, HallOfFame, Vault];

    private const int Minute = 60_000, Hour = 60 * Minute;

    /// <summary>Milliseconds of the upgrade from each level to the next. The first take a moment, the last ones a night.</summary>
    private static readonly int[] UpgradeTimes = [10_000, Minute, 5 * Minute, 15 * Minute, Hour, 2 * Hour, 3 * Hour, 5 * Hour, 8 * Hour, 12 * Hour, 0];

    /// <summary>Iron for the upgrade from each level to the next. For a month, players who come once a day can raise about one building a day.</summary>
    private static readonly int[] IronCosts = [0, 20, 40, 60, 240, 300, 360, 700, 800, 900, 0];

    public static void AddTo(TableBook book)
    {
        var levels = Enumerable.Range(0, MaxLevel + 1);
        book.Add(ShopBuildConfigTable.Instance, levels.Select(level => new ShopBuildConfig
        {
            Id = TownHall,
            Level = level,
            Name = $"build.{TownHall}",
            Desc = $"build.{TownHall}.d",
            UpgradeCost = Cost(level),
            UpgradeTime = UpgradeTimes[level],
            DamageBonus = 10 * level,
            HealthBonus = 10 * level,
        }));
        (int Building, int Product)[] producers = [(Mine, ItemIds.Iron), (Mill, ItemIds.Fabric), (Tannery, ItemIds.Leather)];
        foreach (var (id, product) in producers)
        {
            book.Add(ShopBuildConfigTable.Instance, levels.Select(level => new ShopBuildConfig
            {
                Id = id,
                Level = level,
                Name = $"build.{id}",
                Desc = $"build.{id}.d",
                UpgradeCost = Cost(level),
                UpgradeTime = UpgradeTimes[level],
                ProduceInterval = level == 0 ? 0 : Minute / level,
                ProduceItemId = product,

                // The mine stores more: the workshop needs as much iron as fabric and leather, and every upgrade needs iron, too.
                StoreLimit = (id == Mine ? 100 : 50) * (level + 1),
                NeedMainLevel = Math.Max(1, level),
                UnlockStage = id == Tannery ? StageIds.OnMap(1, 3) : 0,
            }));
        }
        book.Add(ShopBuildConfigTable.Instance, Entrances.Select(id => new ShopBuildConfig { Id = id, Name = $"build.{id}", Desc = $"build.{id}.d" }));

        // Recipes for six slots in four qualities. Each recipe is unlocked when enough pieces of the quality below have been made for the same slot.
        EItemEquipSub[] slots =
            [EItemEquipSub.Hat, EItemEquipSub.Gloves, EItemEquipSub.Shoes, EItemEquipSub.Bag, EItemEquipSub.Watch, EItemEquipSub.Necklace];
        book.Add(ShopGenConfigTable.Instance, Enumerable.Range(0, CraftedQualities).SelectMany(quality => slots.Select(slot => Recipe(book, slot, quality))));
    }

    private static List<GoodsEntry> Cost(int level) => level switch
    {
        MaxLevel => [],
        0 => [Gold(1000)],
        _ => [Gold(1000 * (level + 1)), Item(ItemIds.Iron, IronCosts[level])],
    };

    private static ShopGenConfig Recipe(TableBook book, EItemEquipSub slot, int quality)
    {
        var product = ItemIds.Gear(slot, (EItemQuality)quality);
        int[] materials = [20, 60, 150, 400], minutes = [1, 5, 20, 60];
        return new ShopGenConfig
        {
            Id = RecipeIds.Of(slot, (EItemQuality)quality),
            Name = book.Rows<ItemConfig>()[product].Name,
            Materials = [Item(ItemIds.Iron, materials[quality]), Item(ItemIds.Fabric, materials[quality]), Item(ItemIds.Leather, materials[quality])],
            Prerequisite = quality > 0 ? [RecipeIds.Of(slot, (EItemQuality)quality - 1), PiecesForNextRecipe] : [],
            ResultItemId = product,
            MakeTime = minutes[quality] * Minute,
            NeedMainLevel = Math.Max(1, quality),
        };
    }
}
