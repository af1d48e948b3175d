using Engine;

namespace Data;

// Creates players that the game controls. The caller passes the source of random numbers.
public static partial class HeroAttributeCalc
{
    private const int MaxBotNameLength = 6;

    /// <summary>All heroes, the newest first.</summary>
    public static int[] HeroItemIds =>
        [.. UnitConfigTable.Instance.GetAll().Where(unit => unit.HeroNumber > 0).OrderByDescending(unit => unit.HeroNumber).Select(unit => unit.Id)];

    /// <summary>Creates a bot that has the player's progress and heroes. One of the heroes is selected at random.</summary>
    /// <param name="player">The player to copy.</param>
    /// <param name="random">Draws the name and the selected hero.</param>
    /// <param name="others">The other players of the battle. The bot gets a name and a selected hero that none of them has, if any are left.</param>
    public static PlayerData MakeMirrorBot(PlayerData player, Rand random, params IReadOnlyList<PlayerData> others)
    {
        var bot = new PlayerData
        {
            DevelopmentData = SerializeHelper.DeepCopy(player.DevelopmentData),
            TownData = SerializeHelper.DeepCopy(player.TownData),
            UserAttributes = MakeBotAttributes(player.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId), random, others),
        };
        bot.ResolveRows();
        return bot;
    }

    /// <summary>
    /// Creates a bot with all heroes and a full set of equipment. Their levels are close to the player's highest, but the equipment has a lower quality than
    /// the best piece that he wears, unless that is white. The name and the selected hero differ from those of the others, if any are left.
    /// </summary>
    public static PlayerData MakeBotPlayerFromBag(PlayerData player, Rand random, params IReadOnlyList<PlayerData> others)
    {
        var bag = player.DevelopmentData.PackageData;
        var worn = bag.GetEquippedEquipment();
        var heroLevel = HighestLevel(bag.GetHeroes());
        var equipLevel = HighestLevel(worn);
        var quality = worn.Select(item => item.Config!.Quality).Append(1).Max();

        var bot = new PlayerData();
        foreach (var hero in HeroItemIds) Wear(bot, hero, heroLevel + random.Range(-5, 5));
        foreach (var slot in ItemIds.GearSlots)
            Wear(bot, ItemIds.Gear(slot, (EItemQuality)random.Range(0, quality)), equipLevel + random.Range(-10, 10));
        bot.UserAttributes = MakeBotAttributes(HeroItemIds, random, others);
        return bot;
    }

    /// <summary>Draws a short name that none of the others has, as long as one is left.</summary>
    public static string RandomBotName(Rand random, params IReadOnlyList<PlayerData> others)
    {
        var names = BotNameConfigTable.Instance.GetAll().Select(row => row.Name[..Math.Min(MaxBotNameLength, row.Name.Length)]);
        return Draw(names, name => others.Any(other => NameRules.IsSame(other.UserAttributes.Name, name)), random) ?? "";
    }

    private static UserAttributes MakeBotAttributes(IEnumerable<int> heroes, Rand random, IReadOnlyList<PlayerData> others) => new()
    {
        Name = RandomBotName(random, others),
        HeroId = Draw(heroes, hero => others.Any(other => other.UserAttributes.HeroId == hero), random),
        Level = 1,
    };

    /// <summary>Draws one that is not taken, or any if all of them are. Null if there are none.</summary>
    private static T? Draw<T>(IEnumerable<T> all, Func<T, bool> isTaken, Rand random)
    {
        T[] free = [.. all.Where(item => !isTaken(item))];
        if (free.Length == 0) free = [.. all];
        return free.Length == 0 ? default : random.PickAny(free);
    }

    private static int HighestLevel(List<PackageItemData> items) => items.Select(item => item.EquipExt.Level).Append(1).Max();

    private static void Wear(PlayerData bot, int itemId, int level)
    {
        ResourceRules.AddItem(bot, itemId, 1, isEquipped: true);
        if (bot.DevelopmentData.PackageData.GetItemByConfigId(itemId) is not { } item) return;
        // Beyond its highest level an item would give nothing at all.
        item.EquipExt.Level = Math.Max(1, Math.Min(level, DevelopmentRules.GetMaxLevel(item)));
    }
}
