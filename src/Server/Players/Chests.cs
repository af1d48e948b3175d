namespace Server;

/// <summary>Draws the content of chests and packs that only the server opens.</summary>
internal static class Chests
{
    /// <summary>Opens a chest several times. Every tenth draw is a better one, so the activity counts the draws in its ClaimedMask.</summary>
    public static List<Reward> Draw(PlayerData player, int chest, ActivityStateData draws, int times, Rand random)
    {
        var rewards = new List<Reward>();
        var generator = Generator(random);
        for (var i = 0; i < times; i++)
        {
            if (RandomDropConfigTable.Instance.GetNext(chest, draws.ClaimedMask + i) is not { } row) continue;
            var draw = new List<Reward>();
            ResourceRules.RollGroups(generator, row.DropGroupIds, row.RollCounts, draw, IsOwned);
            rewards.AddRange(draw);
        }
        draws.ClaimedMask += times;
        return rewards;

        // Heroes and other unique goods that the player owns or has just drawn. They are not drawn again as long as others are missing.
        bool IsOwned(int goods) => ResourceRules.HasUnique(player, goods) || ResourceRules.IsUnique(goods) && rewards.Exists(reward => reward.SubType == goods);
    }

    /// <summary>Returns the goods, with the content of packs instead of the packs.</summary>
    public static List<Reward> Open(IEnumerable<GoodsEntry> goods, int times, Rand random)
    {
        var rewards = new List<Reward>();
        foreach (var entry in goods)
        {
            if (entry.MainType != (int)ERewardMainType.Reward)
            {
                rewards.Add(new Reward(entry, times));
                continue;
            }
            var pack = ResourceRules.RollRewardPack(random.Range(0, int.MaxValue), entry.SubType, entry.Number * times) ?? [];
            foreach (var reward in pack) ResourceRules.MergeInto(rewards, reward.MainType, reward.SubType, reward.Number);
        }
        return rewards;
    }

    private static Random Generator(Rand random) => RandomUtil.CreateRandom(random.Range(0, int.MaxValue));
}
