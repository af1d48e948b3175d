/*
 * Checks the saved form of a player's data and the rules that read it, from bag order to recipes.
 * Tests that depend on config rows add them first, because the rules look them up in shared tables
 * such as ShopGenConfigTable.Instance. TestTime holds the clock still, so that the age of a
 * purchase is exact. xUnit makes a new instance of the class for each test and disposes it
 * afterwards, which ends the clock and then the tables.
 */
using Data;
using Xunit;

namespace Tests;

public sealed class PlayerDataTests : IDisposable
{
    private readonly TestTables tables = new();
    private readonly TestTime time = new(new DateTime(2024, 5, 31));

    public void Dispose()
    {
        time.Dispose();
        tables.Dispose();
    }

    [Fact]
    public void A_player_keeps_the_order_of_his_bag_when_he_is_serialised()
    {
        tables.With(new ItemConfig { Id = 2100 });
        var player = new PlayerData { UserId = 3, UserAttributes = { Name = "Ada", RenameCount = -1, AccumulatedAmount = 1.5 } };
        foreach (var id in new[] { 5, 9, 6 }) player.DevelopmentData.PackageData.Items[id] = new PackageItemData { Id = id, ConfigId = 2100, Count = id };
        // A plain Dictionary would reuse the slot freed by 5 and list item 10 first. The bag must
        // list 9, 6, 10, the order in which they were added.
        player.DevelopmentData.PackageData.Items.Remove(5);
        player.DevelopmentData.PackageData.Items[10] = new PackageItemData { Id = 10, ConfigId = 1 };
        player.DevelopmentData.TalentData.AddNode(100);
        player.DevelopmentData.TampleData.AddNode(5000);
        player.TownData.MakeTable.MadeCounts[4] = 0;
        player.PveRecords.ChapterChests.Add(new ChapterChestData { StageId = StageIds.FirstStage, ChestIndex = 2, State = AchievementState.Finished });

        var copy = SerializeHelper.DeepCopy(player);

        Assert.Equal(SerializeHelper.Serialize(player), SerializeHelper.Serialize(copy));
        Assert.Equal([9, 6, 10], copy.DevelopmentData.PackageData.Items.Keys);
        Assert.Equal((1, 100), (copy.DevelopmentData.TalentData.NextId, copy.DevelopmentData.TalentData.Items[1].ConfigId));
        Assert.Equal(1, copy.DevelopmentData.TampleData.GetLevel(5000));
        // Items 9 and 6 hold as many pieces as their ids, 9 + 6 = 15. Item 10 was given no count.
        Assert.Equal((15, 0), (copy.DevelopmentData.PackageData.GetItemCount(2100), copy.DevelopmentData.PackageData.GetItemCount(1)));

        var empty = SerializeHelper.Deserialize<PlayerData>([]);
        Assert.Empty(empty.DevelopmentData.PackageData.Items);
        Assert.Equal(0, empty.TownData.GetMainBuildingLevel());
    }

    [Fact]
    public void Each_event_saves_the_common_fields_under_its_own_numbers()
    {
        // A tag is the field number times 8 plus the wire type. TotalScore has tag 50 here, field
        // 10, but tag 18, field 3, in the New Year record.
        Check(new ChristmasActivityData { UserId = 1, SignDay = 2, TotalScore = 3 }, "0801 2002 5003");
        Check(new HalloweenActivityData { ServerStamp = 1, TotalDamage = 2, EndlessWave = 3 }, "1001 5002 6003");
        Check(new NewYearActivityData { TotalScore = 1, SignDay = 2, BestScore = 3 }, "1801 2802 3803");
        Check(new ValentinesDayActivityData { AdDrawsLeft = 1, MyVotes = { [5] = 6 }, BestScore = 2 }, "22040805 1006 3001 5002");
        Check(new AnniversaryActivityData { Tasks = [new EventTaskData { Id = 1, Progress = 2 }], BladeTossBestScore = 3 }, "1A0408011802 5003");
        Check(new ActivityStateList { States = { [ActivityType.MoonFestival] = new() { Value = 1 } } }, "1206083F12021801");
        Check(new ReturnChristmasLuckySpine { IDs = [7] }, "0807");
        Check(new ReturnFinishTeamPeakArenaLevel { Fraction = 1, Add = 2 }, "1001 1802");
    }

    [Fact]
    public void Parts_of_the_player_are_ignored_before_he_has_logged_in()
    {
        var manager = PlayerManager.Instance;
        var changes = 0;
        manager.Changed = () => changes++;
        // Without a player the attributes are dropped and a read gives defaults. The manager is a
        // shared instance, so this step needs it to hold no player yet.
        manager.SetUserAttributes(new UserAttributes { Gold = 9 });
        Assert.Equal((false, 0), (manager.HasPlayer, manager.GetUserAttributes().Gold));

        manager.SetPlayerData(new PlayerData());
        manager.SetUserAttributes(new UserAttributes { Gold = 9 });
        ResourceRules.AddMoney(manager.PlayerData, (int)EMoneySubType.Gold, 1);
        // The copy's gold is separate: it neither moves the manager's total of 9 + 1 = 10 nor adds
        // a second change to the count.
        ResourceRules.AddMoney(SerializeHelper.DeepCopy(manager.PlayerData), (int)EMoneySubType.Gold, 1);
        Assert.Equal((10, 1), (manager.GetUserAttributes().Gold, changes));
    }

    [Fact]
    public void Each_level_of_a_temple_skill_costs_points_which_a_reset_gives_back()
    {
        tables.With(
            new TampleConfig { Id = 1, Level = 0, PointCost = 1, Group = 4 },
            new TampleConfig { Id = 1, Level = 1, PointCost = 2, Group = 4 },
            new TampleConfig { Id = 1, Level = 2, PointCost = 3, Group = 4 },
            new TampleConfig { Id = 1, Level = 3, PointCost = 9, Group = 4 },
            new TampleConfig { Id = 2, Level = 1 });
        var temple = new TampleData();
        temple.AddNode(1).Level = 3;
        temple.AddNode(2);
        temple.BindRows();
        // Climbing from level 0 to 3 uses the costs of rows 0 to 2, so 10 - (1 + 2 + 3) = 4 points
        // are free. The group total also counts the row of the level reached: 6 + 9 = 15.
        Assert.Equal((4, 15, 0), (temple.GetFreePoints(10), temple.GetSpentPointsInGroup(4), temple.GetSpentPointsInGroup(5)));

        temple.ResetSkills();
        // Skill 1 falls back to level 0, while skill 2, whose only row is of level 1, stays at 1.
        Assert.Equal((10, 0, 1), (temple.GetFreePoints(10), temple.GetLevel(1), temple.GetLevel(2)));
    }

    [Fact]
    public void Monthly_cards_raise_the_energy_cap_while_they_run()
    {
        tables.With(new GlobalConfig { BaseMaxEnergy = 100 })
            .With(
                new ActivityConfig { Id = (int)ActivityType.HighMonthCard, RechargeId = 8 },
                new ActivityConfig { Id = (int)ActivityType.PermanentMonthCard, RechargeId = 9 })
            .With(
                new RechargeConfig { Id = 7, ProductId = "month" }, new RechargeConfig { Id = 31, ProductId = "vip" },
                new RechargeConfig { Id = 8, ProductId = "high" }, new RechargeConfig { Id = 9, ProductId = "for ever" });
        GameConstants.Load();
        var bought = new RechargeRecords();
        Assert.Equal(100, bought.GetMaxEnergy());
        (string, int, int)[] purchases =
            [("Month", 0, 100), ("month", 90, 120), ("vip", 0, 120), ("high", 30, 120), ("high", 5, 120), ("for ever", 500, 220)];
        // The records pile up, so each cap belongs to the purchases so far. "Month" matches no
        // product because case counts, "month" adds 20 even after 90 days, and "for ever" adds
        // 100. "high" gives nothing at exactly 30 days, and its newer purchase does not help,
        // because the older one decides.
        foreach (var (product, daysAgo, cap) in purchases)
        {
            bought.Records.Add(new RechargeRecord { ProductId = product, PurchaseTime = TimeHelper.LocalSecond - daysAgo * 86_400 });
            Assert.Equal(cap, bought.GetMaxEnergy());
        }
        // One second earlier the older "high" purchase is just under 30 days old, so its 80 points
        // count: 220 + 80 = 300.
        time.Now = time.Now.AddSeconds(-1);
        Assert.Equal(300, bought.GetMaxEnergy());
    }

    [Fact]
    public void Every_further_pick_of_a_card_raises_it_as_far_as_it_goes()
    {
        tables.With(new MagicConfig { Id = 5, Level = 1 }, new MagicConfig { Id = 5, Level = 2 }, new MagicConfig { Id = 7, Level = 1 });
        // The second 5 raises the card to level 2, and the third changes nothing because there is
        // no row of level 3. Card 8 has no row and is left out. The cards keep the order of their
        // first pick.
        var cards = new IdleBattleData { MagicIds = [5, 5, 8, 7, 5] }.GetMagicRows();
        Assert.Equal([(5, 2), (7, 1)], cards.Select(card => (card.Id, card.Level)));
    }

    [Fact]
    public void Recipes_wait_for_the_main_building_and_for_each_other()
    {
        tables.With(
            new ShopGenConfig { Id = 1, NeedMainLevel = 2 },
            new ShopGenConfig { Id = 2, Prerequisite = [1, 3] },
            new ShopGenConfig { Id = 3, Prerequisite = [2, 1] });
        var player = new PlayerData();
        var recipes = ShopGenConfigTable.Instance.GetAll();
        (bool, bool)[] States() => [.. recipes.Select(recipe => (player.IsRecipeLocked(recipe), player.IsRecipeVisible(recipe)))];
        Assert.Equal([(true, true), (true, false), (true, false)], States());
        player.TownData.BuildTable.Items[1] = new ShopBuildData { ConfigId = 1000, Level = 2 };
        player.TownData.MakeTable.CollectedCounts[1] = 3;
        // Recipes 2 and 3 name each other, yet do not block each other for good. One collected
        // prerequisite makes a recipe visible, but the first in its list must be collected to
        // unlock it: recipe 2 lists 1 first and opens, recipe 3 lists 2 first and stays locked.
        Assert.Equal([(false, true), (false, true), (true, true)], States());
    }

    private static void Check<T>(T record, string bytes)
    {
        var written = SerializeHelper.Serialize(record);
        Assert.Equal(bytes.Replace(" ", ""), Convert.ToHexString(written));
        Assert.Equal(written, SerializeHelper.Serialize(SerializeHelper.Deserialize<T>(written)));
    }
}
