using Engine;

namespace Data;

// Players that the game plays itself. Who asks brings his own source of chance.
public static partial class HeroAttributeCalc
{
    private const int LongestBotName = 6;

    /// <summary>All heroes, the newest first.</summary>
    public static int[] HeroItemIds =>
        [.. UnitConfigTable.Instance.GetAll().Where(unit => unit.HeroNumber > 0).OrderByDescending(unit => unit.HeroNumber).Select(unit => unit.Id)];

    public static string RandomBotName(Rand chance)
    {
        var names = BotNameConfigTable.Instance.GetAll();
        var name = names.Count == 0 ? "" : names[chance.Range(0, names.Count)].Name;
        return name.Length > LongestBotName ? name[..LongestBotName] : name;
    }

    /// <summary>Somebody as far as the player himself, with one of his heroes.</summary>
    public static PlayerData MakeMirrorBot(PlayerData player, Rand chance)
    {
        var heroes = player.DevelopmentData.PackageData.GetHeroes();
        var bot = new PlayerData
        {
            DevelopmentData = SerializeHelper.DeepCopy(player.DevelopmentData),
            TownData = SerializeHelper.DeepCopy(player.TownData),
            UserAttributes = new UserAttributes
            {
                Name = RandomBotName(chance),
                HeroId = heroes.Count == 0 ? player.UserAttributes.HeroId : heroes[chance.Range(0, heroes.Count)].ConfigId,
                Level = 1,
            },
        };
        bot.ResolveRows();
        return bot;
    }

    /// <summary>Somebody with all heroes and a set of equipment, about as good as the player's best.</summary>
    public static PlayerData MakeBotPlayerFromBag(PlayerData player, Rand chance)
    {
        var bag = player.DevelopmentData.PackageData;
        var worn = bag.GetEquippedEquipment();
        var heroLevel = HighestLevel(bag.GetHeroes());
        var equipLevel = HighestLevel(worn);
        var quality = worn.Select(item => item.Config!.Quality).Append(1).Max();

        var bot = new PlayerData();
        foreach (var hero in HeroItemIds) Wear(bot, hero, heroLevel + chance.Range(-5, 5));
        foreach (var slot in ItemIds.GearSlots)
            Wear(bot, ItemIds.Gear(slot, (EItemQuality)chance.Range(0, quality)), equipLevel + chance.Range(-10, 10));
        bot.UserAttributes = new UserAttributes
        {
            Name = RandomBotName(chance), HeroId = HeroItemIds[chance.Range(0, HeroItemIds.Length)], Level = 1,
        };
        return bot;
    }

    private static int HighestLevel(List<PackageItemData> items) => items.Select(item => item.EquipExt.Level).Append(1).Max();

    private static void Wear(PlayerData bot, int itemId, int level)
    {
        ResourceRules.AddItem(bot, itemId, 1, equipState: 1);
        if (bot.DevelopmentData.PackageData.GetItemByConfigId(itemId) is { } item) item.EquipExt.Level = Math.Max(1, level);
    }
}
