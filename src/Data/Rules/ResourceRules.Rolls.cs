using Core;

namespace Data;

// Random rolls. Client and server roll separately with the same seeds, so the order of the draws must not change.
public static partial class ResourceRules
{
    /// <summary>Rolls what <paramref name="count"/> reward packs contain; null for an unknown pack.</summary>
    public static List<Reward>? RollRewardPack(int seedBase, int packId, int count)
    {
        if (RewardPackConfigTable.Instance.Get(packId) is not { } pack) return null;
        var generator = RandomUtil.CreateRandom(seedBase + packId + count);
        var rewards = new List<Reward>();
        for (var i = 0; i < count; i++) RollGroups(generator, pack.DropGroupIds, pack.RollCounts, rewards);
        return rewards;
    }

    /// <summary>Gives a piece of equipment a random refinement, whose quality is at most its own.</summary>
    public static void RollRefinement(PackageItemData item, int seed)
    {
        var candidates = EquipRefinementConfigTable.Instance.GetAll().FindAll(row => row.Quality <= item.Config!.Quality);
        var refinement = RandomUtil.Pick(RandomUtil.CreateRandom(seed), candidates, row => row.Weight);
        if (refinement is not null) item.EquipExt.RefinementId = refinement.Id;
    }

    /// <summary>Gives a piece of equipment new random affixes: the higher its quality, the more.</summary>
    public static void RollAffixes(PackageItemData item, int seed)
    {
        var generator = RandomUtil.CreateRandom(seed);
        var (min, max) = ((EItemQuality)item.Config!.Quality, item.Config.SpecialQuality) switch
        {
            (EItemQuality.WHITE or EItemQuality.GREEN, _) => (2, 2),
            (EItemQuality.BLUE, _) => (2, 3),
            (EItemQuality.PURPLE, _) => (3, 4),
            (EItemQuality.ORANGE, _) => (4, 5),
            (EItemQuality.RED, _) => (5, 7),
            (EItemQuality.PHANTOM, 0) => (7, 10),
            (EItemQuality.PHANTOM, 1) => (10, 15),
            (EItemQuality.PHANTOM, 2) => (15, 20),
            _ => (0, 0),
        };
        var count = RandomUtil.Next(generator, min, max + 1);
        var candidates = EquipAffixConfigTable.Instance.GetAll().FindAll(row => row.AffixQuality == item.Config.Quality);
        var affixes = new List<int>(count);
        for (var i = 0; i < count; i++)
        {
            if (RandomUtil.Pick(generator, candidates, row => row.Weight) is { } affix) affixes.Add(affix.Id);
        }
        item.EquipExt.Affixes = affixes;
    }

    /// <summary>The types of a reward that a table names by a single number.</summary>
    public static (int MainType, int SubType) KindOf(int goods) => goods switch
    {
        ItemIds.Gold => ((int)ERewardMainType.Money, (int)EMoneySubType.Gold),
        ItemIds.Gem => ((int)ERewardMainType.Money, (int)EMoneySubType.Gem),
        ItemIds.Experience => ((int)ERewardMainType.Exp, PlayerExp),
        _ => ((int)ERewardMainType.Item, goods),
    };

    /// <summary>How much the player has of something; null for what is never kept, such as experience and packs.</summary>
    public static long? CountOf(PlayerData player, int mainType, int subType) => ((ERewardMainType)mainType, (EMoneySubType)subType) switch
    {
        (ERewardMainType.Money, EMoneySubType.Gold) => player.UserAttributes.Gold,
        (ERewardMainType.Money, EMoneySubType.Gem) => player.UserAttributes.Gem,
        (ERewardMainType.Money, EMoneySubType.Energe) => player.UserAttributes.Energy,
        (ERewardMainType.Item, _) => player.DevelopmentData.PackageData.GetItemCount(subType),
        _ => null,
    };

    /// <summary>The item whose name and icon stand for a reward. Money and experience have one too; packs have none, so they give null.</summary>
    public static ItemConfig? ItemOf(int mainType, int subType) => ItemConfigTable.Instance.Get(((ERewardMainType)mainType, (EMoneySubType)subType) switch
    {
        (ERewardMainType.Money, EMoneySubType.Gold) => ItemIds.Gold,
        (ERewardMainType.Money, EMoneySubType.Gem) => ItemIds.Gem,
        (ERewardMainType.Money, EMoneySubType.Energe) => ItemIds.Energy,
        (ERewardMainType.Exp, _) => ItemIds.Experience,
        (ERewardMainType.Item, _) => subType,
        _ => 0,
    });

    /// <summary>Rolls each group as often as its entry in <paramref name="counts"/> says. Goods that the player does not have yet are preferred.</summary>
    public static void RollGroups(Random generator, List<int> groups, List<int> counts, List<Reward> rewards, Predicate<int>? isHeld = null)
    {
        foreach (var (group, rolls) in groups.Zip(counts))
        {
            for (var roll = 0; roll < rolls; roll++) RollGroup(generator, group, rewards, isHeld);
        }
    }

    private static void RollGroup(Random generator, int group, List<Reward> rewards, Predicate<int>? isHeld)
    {
        if (RandomUtil.Pick(generator, RandomDropGroupConfigTable.Instance.GetGroup(group), row => row.Weight) is not { } drop) return;
        var candidates = drop.Candidates;
        if (isHeld is not null && candidates.FindAll(goods => !isHeld(goods)) is { Count: > 0 } missing) candidates = missing;
        var units = RandomUtil.Next(generator, drop.MinCount, drop.MaxCount + 1);
        for (var i = 0; i < units; i++)
        {
            var goods = candidates[RandomUtil.Next(generator, 0, candidates.Count)];
            var (mainType, subType) = KindOf(goods);
            MergeInto(rewards, mainType, subType, 1);
        }
    }
}
