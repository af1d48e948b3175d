/*
 * Checks how ResourceRules and its neighbours give, take and roll items, money, experience and
 * energy. Every test works on one small set of config rows and on a player with level 1, 50 gold
 * and 105 energy, all built anew because xUnit makes an instance of the class per test. The
 * player's callbacks write to the events list, so a test can check what was announced and in which
 * order. Bag shows the items as id, config id and count.
 */
using Data;
using Xunit;

namespace Tests;

public sealed class ResourceRulesTests : IDisposable
{
    private const int Ore = 2100, Stone = 2200, Hero = 1000, Friend = 1010, Hat = 3000, SpecialHat = 3010;

    /// <summary>
    /// The rows are chosen so that chance cannot blur the results: a group has one entry, and where
    /// a draw must come out exactly, one candidate with equal minimum and maximum counts. Stone has
    /// no stack limit, and only Hero can be turned into fragments, 15 Ore apiece.
    /// </summary>
    private readonly TestTables tables = new TestTables()
        .With(new GlobalConfig { BaseMaxEnergy = 100, EnergyRecoverInterval = 60_000 })
        .With(
            new ItemConfig { Id = Ore, StackLimit = 99, MainType = (int)EItemMain.MATERIAL },
            new ItemConfig { Id = Stone, MainType = (int)EItemMain.MATERIAL },
            new ItemConfig { Id = Hero, StackLimit = 1, MainType = (int)EItemMain.HERO, Merge = new() { ItemId = Ore, Count = 15 } },
            new ItemConfig { Id = Friend, StackLimit = 1, MainType = (int)EItemMain.HERO },
            new ItemConfig { Id = Hat, StackLimit = 1, MainType = (int)EItemMain.EQUIP, Quality = (int)EItemQuality.RED },
            new ItemConfig { Id = SpecialHat, StackLimit = 1, MainType = (int)EItemMain.EQUIP, Quality = (int)EItemQuality.BLUE, SpecialQuality = 1 })
        .With(
            new PlayerLevelConfig { Level = 1, Exp = 100 },
            new PlayerLevelConfig { Level = 2, Exp = 200, Rewards = [Goods(ERewardMainType.Money, 2, 10)] },
            new PlayerLevelConfig { Level = 3, Exp = 300, Rewards = [Goods(ERewardMainType.Item, Ore, 1)] })
        .With(
            new EquipAffixConfig { Id = 1, AffixQuality = (int)EItemQuality.RED, Weight = 1 },
            new EquipAffixConfig { Id = 2, AffixQuality = (int)EItemQuality.BLUE, Weight = 99 })
        .With(new EquipRefinementConfig { Id = 7, Quality = (int)EItemQuality.BLUE, Weight = 5 })
        .With(new RewardPackConfig { Id = 50, DropGroupIds = [1, 2], RollCounts = [2, 1] })
        .With(
            new RandomDropGroupConfig { Id = 1, EntryIndex = 1, Weight = 10, Candidates = [3], MinCount = 4, MaxCount = 4 },
            new RandomDropGroupConfig { Id = 2, EntryIndex = 1, Weight = 0, Candidates = [1], MinCount = 1, MaxCount = 1 },
            new RandomDropGroupConfig { Id = 3, EntryIndex = 1, Weight = 1, Candidates = [Hero, Friend], MinCount = 1, MaxCount = 1 });

    private readonly TestTime time = new(new DateTime(2024, 5, 1));
    private readonly PlayerData player = new() { UserId = 1, UserAttributes = new UserAttributes { Level = 1, Gold = 50, Energy = 105 } };
    private readonly List<string> events = [];

    public ResourceRulesTests()
    {
        // The constants come from the GlobalConfig row, so they are loaded after the field
        // initialisers have filled the tables.
        GameConstants.Load();
        player.Changed = () => events.Add("changed");
        player.LevelRaised = (level, gained) => events.Add($"level {level}, {gained} gained");
    }

    private UserAttributes Attributes => player.UserAttributes;

    /// <summary>
    /// The query runs anew at each use, so it shows the bag as it is at that moment, in its own
    /// order.
    /// </summary>
    private IEnumerable<(int, int, int)> Bag => player.DevelopmentData.PackageData.Items.Values.Select(item => (item.Id, item.ConfigId, item.Count));

    public void Dispose()
    {
        time.Dispose();
        tables.Dispose();
    }

    [Fact]
    public void Items_fill_their_stacks_and_are_taken_in_the_order_of_the_bag()
    {
        ResourceRules.AddItem(player, Ore, 60);
        ResourceRules.AddItem(player, Stone, 7);
        ResourceRules.AddItem(player, Ore, 250);
        ResourceRules.AddItem(player, Stone, int.MaxValue - 7);
        // Of the 250 Ore, 39 fill stack 1 from 60 to 99, and the other 211 make new stacks of 99,
        // 99 and 13. Stone fits into one stack up to int.MaxValue without overflowing.
        Assert.Equal([(1, Ore, 99), (2, Stone, int.MaxValue), (3, Ore, 99), (4, Ore, 99), (5, Ore, 13)], Bag);

        Assert.Equal(Refusal.None, ResourceRules.ConsumeItem(player, Ore, 99));
        Assert.Equal(Refusal.None, ResourceRules.ConsumeItem(player, Ore, 100));
        // The first 99 emptied stack 1, which was removed; the next 100 took stack 3 and one piece
        // of stack 4. That leaves 98 + 13 = 111, so a request for 112 is refused and takes
        // nothing.
        Assert.Equal(ResourceRules.NoItem, ResourceRules.ConsumeItem(player, Ore, 112));
        Assert.Equal([(2, Stone, int.MaxValue), (4, Ore, 98), (5, Ore, 13)], Bag);
        Assert.Equal(ResourceRules.UnknownItem, ResourceRules.AddItem(player, 9, 1));
    }

    [Fact]
    public void A_hero_is_not_added_again_and_client_and_server_roll_the_same_equipment()
    {
        ResourceRules.AddItem(player, Hero, 3);
        // Three heroes asked for at once fill three places, but a hero already held is not added
        // again, so this call changes nothing. Equipment has no such rule.
        ResourceRules.AddItem(player, Hero, 1);
        ResourceRules.AddItem(player, Hat, 2);
        var twin = new PlayerData { UserId = 1 };
        ResourceRules.AddItem(twin, Hero, 3);
        ResourceRules.AddItem(twin, Hat, 2);

        Assert.Equal([(1, Hero, 1), (2, Hero, 1), (3, Hero, 1), (4, Hat, 1), (5, Hat, 1)], Bag);
        // The twin has the same UserId and receives the same items, and that must be enough to
        // give the same rolls. A roll from an unseeded random source would break this.
        Assert.Equal(SerializeHelper.Serialize(player.DevelopmentData), SerializeHelper.Serialize(twin.DevelopmentData));
        var hat = player.DevelopmentData.PackageData.Items[4].EquipExt;
        Assert.Equal((7, 1, true), (hat.RefinementId, hat.Level, hat.IsNew));
        Assert.InRange(hat.Affixes.Count, 5, 7);
        // Affix 2 has 99 times the weight of affix 1 but is blue, and the hat is red, so only
        // affix 1 can appear, and it may repeat. The refinement is not bound in this way: row 7 is
        // blue and is still drawn.
        Assert.All(hat.Affixes, affix => Assert.Equal(1, affix));
    }

    [Fact]
    public void The_best_piece_is_that_of_the_highest_quality()
    {
        ResourceRules.AddItem(player, SpecialHat, 1);
        ResourceRules.AddItem(player, Hat, 1);
        // The result holds bag ids, not config ids. Piece 2 is the red hat, added last, so neither
        // its place nor the other hat's SpecialQuality decides.
        Assert.Equal([2], DevelopmentRules.ChooseBestEquipment(player.DevelopmentData.PackageData));
    }

    [Fact]
    public void A_draw_gives_missing_heroes_first_and_then_fragments()
    {
        ResourceRules.AddItem(player, Friend, 1);
        List<string> rewards = [];
        for (var seed = 0; seed < 20; seed++)
        {
            List<Reward> drawn = [];
            ResourceRules.RollGroups(new Random(seed), [3], [1], drawn, goods => ResourceRules.HasUnique(player, goods));
            ResourceRules.ApplyRewards(player, drawn);
            // The reward is read after it has been applied, because applying it rewrites a hero
            // already held as its fragments. Friend is held from the start, so the first draw must
            // give Hero; later draws have no missing hero left to prefer.
            rewards.Add(drawn[0].ToString());
        }
        Assert.Equal($"3, {Hero}, 1", rewards[0]);
        Assert.Contains($"3, {Ore}, 15", rewards);
        Assert.Equal(1, player.DevelopmentData.PackageData.GetItemCount(Hero));
        Assert.Equal(15 * rewards.Count(reward => reward == $"3, {Ore}, 15"), player.DevelopmentData.PackageData.GetItemCount(Ore));

        var twice = new Reward((int)ERewardMainType.Item, Hero, 2);
        ResourceRules.ApplyReward(player, twice);
        // Both copies of a held hero are turned into fragments: 2 * 15 = 30.
        Assert.Equal($"3, {Ore}, 30", $"{twice}");
    }

    [Fact]
    public void A_price_is_paid_whole_or_not_at_all()
    {
        List<GoodsEntry> price = [Goods(ERewardMainType.Money, 1, 30), Goods(ERewardMainType.Exp, 0, 5), Goods(ERewardMainType.Money, 1, 20)];
        Assert.Equal(ResourceRules.NoGold, ResourceRules.Consume(player, price, 2));
        // One price is 30 + 20 = 50 gold. A huge multiplier must still be refused as too dear and
        // not wrap around to a small sum, and a refusal raises no change event.
        Assert.Equal(ResourceRules.NoGold, ResourceRules.Consume(player, price, int.MaxValue));
        Assert.Equal(ResourceRules.NoCost, ResourceRules.Consume(player, price, -1));
        Assert.Equal((50, 0), (Attributes.Gold, events.Count));
        Attributes.Gold = 49;
        // With 49 gold the first entry of 30 could be paid but not the 20 after it. The entries
        // must be added up before gold is taken, or 19 would be left.
        Assert.Equal((ResourceRules.NoGold, 49), (ResourceRules.Consume(player, price), Attributes.Gold));
        Attributes.Gold = 50;
        Assert.Equal(Refusal.None, ResourceRules.Consume(player, price));
        Assert.Equal(0, Attributes.Gold);

        ResourceRules.ApplyReward(player, (int)ERewardMainType.Money, (int)EMoneySubType.Gold, int.MaxValue);
        // Gold and its running total stop at int.MaxValue and do not wrap to a negative number.
        ResourceRules.ApplyReward(player, (int)ERewardMainType.Money, (int)EMoneySubType.Gold, 1);
        Assert.Equal((int.MaxValue, int.MaxValue), (Attributes.Gold, Attributes.GoldTotal));
    }

    [Fact]
    public void A_chest_opens_when_the_points_that_it_needs_are_reached()
    {
        var chest = new DailyTaskChestConfig { Id = 1, PointsNeeded = 20 };
        // The limit is inclusive: 19 points leave the chest locked and 20 open it.
        Assert.Equal([Refusal.Locked, ""], new[] { 19, 20 }.Select(points => TaskRules.CheckOpen(chest, points, opened: 0)));
    }

    [Fact]
    public void Each_level_reached_gives_its_rewards_and_the_last_one_is_announced()
    {
        ResourceRules.AddExp(player, 350);
        // 350 - 100 - 200 leaves 50 at level 3. The rows of levels 2 and 3 give the 10 gems and
        // the Ore; the two levels raise one event, after the change.
        Assert.Equal((3, 50, 10), (Attributes.Level, Attributes.Exp, Attributes.Gem));
        Assert.Equal([(1, Ore, 1)], Bag);
        Assert.Equal(["changed", "level 3, 2 gained"], events);

        ResourceRules.AddExp(player, 400);
        Assert.Equal((3, 450), (Attributes.Level, Attributes.Exp));
        ResourceRules.AddExp(player, 5);
        // There is no level 4 to rise to. 50 + 400 = 450 is kept at first; the next gain finds Exp
        // already above the 300 of the last row and leaves it at 300.
        Assert.Equal((3, 300), (Attributes.Level, Attributes.Exp));
    }

    [Fact]
    public void A_pack_is_rolled_from_its_groups_and_opened()
    {
        // Three packs with two rolls of group 1 at 4 pieces give 3 * 2 * 4 = 24, joined into one
        // reward. Group 2 has weight 0 and adds nothing.
        Assert.Equal(["2, 1, 24"], ResourceRules.RollRewardPack(5, 50, 3)!.Select(reward => reward.ToString()));
        Assert.Null(ResourceRules.RollRewardPack(5, 51, 1));
        Assert.Equal(Refusal.None, ResourceRules.ApplyReward(player, (int)ERewardMainType.Reward, 50, 3));
        Assert.Equal(24, Attributes.Exp);
        Assert.Equal(ResourceRules.NoReward, ResourceRules.ApplyReward(player, (int)ERewardMainType.Reward, 51, 1));
    }

    [Fact]
    public void Energy_regenerates_up_to_the_cap()
    {
        // The player begins above the cap, where nothing regenerates. Spending five points brings him down to it.
        ResourceRules.ConsumeMoney(player, (int)EMoneySubType.Energe, 5);
        Assert.Equal((100, TimeHelper.ServerTime), (Attributes.Energy, Attributes.EnergyTime));
        ResourceRules.ConsumeMoney(player, (int)EMoneySubType.Energe, 10);
        // The interval is 60,000 ms. After exactly one minute there is still no point; at 2.5
        // minutes there are two. The inner loop calls twice at the same moment, and the second
        // call must add nothing.
        foreach (var (minutes, energy) in new[] { (1, 90), (1.5, 92), (60, 100) })
        {
            time.Now = time.Now.AddMinutes(minutes);
            for (var i = 0; i < 2; i++) ResourceRules.RegenerateEnergy(player);
            Assert.Equal(energy, Attributes.Energy);
        }

        // Time at the cap gives nothing for later. Adding energy does not cancel what has regenerated before.
        time.Now = time.Now.AddHours(1);
        ResourceRules.ConsumeMoney(player, (int)EMoneySubType.Energe, 40);
        Assert.Equal(60, Attributes.Energy);
        time.Now = time.Now.AddMinutes(10);
        ResourceRules.AddMoney(player, (int)EMoneySubType.Energe, 50);
        // The ten minutes since the spending are credited first, 60 + 10 = 70, and then the 50 are
        // added. A gift may pass the cap of 100, unlike regeneration.
        Assert.Equal(120, Attributes.Energy);
    }

    private static GoodsEntry Goods(ERewardMainType type, int subType, int number) =>
        new() { MainType = (int)type, SubType = subType, Number = number };
}
