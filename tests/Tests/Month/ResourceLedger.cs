using Data;

namespace Tests;

/// <summary>Records how much of each item a player earns and spends, and by which actions.</summary>
internal sealed class ResourceLedger
{
    /// <summary>Ids for what is no single item: gold, gems and energy, and all runes, hero fragments and pet fragments, each counted together.</summary>
    public const int Gold = -1, Gems = -2, Energy = -3, Runes = 11_000, HeroFragments = 20_000, PetFragments = 30_000;

    private const int MaxActions = 4;

    private readonly Dictionary<(int Item, string Action), (long Earned, long Spent)> entries = [];

    public static Dictionary<int, long> Count(PlayerData player)
    {
        var amounts = player.DevelopmentData.PackageData.Items.Values
            .Where(item => (EItemMain)(item.Config?.MainType ?? 0) is EItemMain.MATERIAL or EItemMain.RUNE or EItemMain.FREE)
            .GroupBy(KindOf)
            .ToDictionary(group => group.Key, group => group.Sum(item => (long)item.Count));
        amounts[Gold] = player.UserAttributes.Gold;
        amounts[Gems] = player.UserAttributes.Gem;
        amounts[Energy] = player.UserAttributes.Energy;
        return amounts;
    }

    private static int KindOf(PackageItemData item) =>
        item.Config!.MainType == (int)EItemMain.RUNE ? Runes
        : item.ConfigId < HeroFragments ? item.ConfigId
        : item.ConfigId < PetFragments ? HeroFragments
        : PetFragments;

    /// <param name="before">What the player had before.</param>
    /// <param name="after">What he has afterwards.</param>
    /// <param name="action">Name of the action that changed it.</param>
    /// <param name="isReturn">Whether the action refunds what was spent earlier: that reduces the spending and counts as no earning.</param>
    public void Record(Dictionary<int, long> before, Dictionary<int, long> after, string action, bool isReturn = false)
    {
        foreach (var item in after.Keys.Union(before.Keys))
        {
            var change = after.GetValueOrDefault(item) - before.GetValueOrDefault(item);
            if (change == 0) continue;
            var (earned, spent) = entries.GetValueOrDefault((item, action));
            entries[(item, action)] = change > 0 && !isReturn ? (earned + change, spent) : (earned, spent - change);
        }
    }

    public (long Earned, long Spent) Of(int item)
    {
        var all = entries.Where(entry => entry.Key.Item == item).Select(entry => entry.Value).ToArray();
        return (all.Sum(entry => entry.Earned), all.Sum(entry => entry.Spent));
    }

    /// <summary>Returns one line for each item that the player ever had.</summary>
    public IEnumerable<string> Sum() =>
        from entry in entries
        group entry by entry.Key.Item into item
        orderby item.Key
        let total = Of(item.Key)
        let actions = item.OrderByDescending(entry => entry.Value.Earned + Math.Abs(entry.Value.Spent)).Take(MaxActions)
            .Select(entry => $"{entry.Key.Action} {entry.Value.Earned - entry.Value.Spent:+0;-0}")
        select $"{NameOf(item.Key),-28} {total.Earned,9} {total.Spent,9} {100 * total.Spent / Math.Max(1, total.Earned),4} %  {string.Join(", ", actions)}";

    public static string NameOf(int item) => item switch
    {
        Gold => "gold",
        Gems => "gems",
        Energy => "energy",
        Runes => "runes",
        HeroFragments => "hero fragments",
        PetFragments => "pet fragments",
        _ => $"{LanguageManager.Instance.GetValue(ItemConfigTable.Instance.Get(item)?.Name)} {item}",
    };
}
