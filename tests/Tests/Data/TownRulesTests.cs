/*
 * Plays through the rules of the town with a new player and checks both the refusals and what the
 * player gets. xUnit makes a new instance for each test, so each one starts with its own tables,
 * player and clock. The clock stands still until a test sets time.Now, which is how building,
 * production and crafting are made to take time here. Tables and clock are put into static members
 * that the rules read, so Dispose has to put both back.
 */
using Data;
using Xunit;

namespace Tests;

public sealed class TownRulesTests : IDisposable
{
    private const int Hall = BuildingIds.TownHall, Mine = BuildingIds.Mine;

    private static readonly int Hat = RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE), BetterHat = RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.GREEN);

    /// <summary>
    /// Initializers run from top to bottom: OfTheGame resets the managers and loads the tables
    /// before the clock and the player are made.
    /// </summary>
    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly TestTime time = new(new DateTime(2024, 5, 1));
    private readonly PlayerData player = new() { UserId = 1, UserAttributes = new UserAttributes { Level = 1, Gold = 100_000 } };

    private TownData Town => player.TownData;

    public void Dispose()
    {
        time.Dispose();
        tables.Dispose();
    }

    [Fact]
    public void A_building_is_built_upgraded_and_its_products_are_collected()
    {
        // The mine is refused until the hall stands, and the hall is refused a second time once it
        // is built.
        Assert.Equal(Refusal.Locked, TownRules.Unlock(player, Mine));
        Build(Hall);
        Assert.Equal(Refusal.Locked, TownRules.Unlock(player, Hall));
        Build(Mine);
        Assert.Equal((1, 1), (Town.GetMainBuildingLevel(), Town.BuildTable.GetLevel(Mine)));

        var mine = Town.BuildTable.Find(Mine)!;
        mine.CollectTime = TimeHelper.ServerTime;
        // The seconds are steps, not totals: after 60, 119, 120 and 180 seconds the store holds 0,
        // 1, 2 and 3. The long step fills it to its limit of 200, and the next one must not pass
        // that.
        foreach (var (seconds, stored) in new[] { (60, 0), (59, 1), (1, 2), (60, 3), (100_000, 200), (60, 200) })
        {
            time.Now = time.Now.AddSeconds(seconds);
            TownRules.UpdateProduction(player);
            Assert.Equal(stored, mine.Stored);
        }
        TownRules.TakeProduction(player, Mine, new Reward((int)ERewardMainType.Item, mine.ShopBuildConfig!.ProduceItemId, 200));
        Assert.Equal((0, 200), (mine.Stored, player.DevelopmentData.PackageData.GetItemCount(mine.ShopBuildConfig.ProduceItemId)));
        Assert.Equal(Refusal.Locked, TownRules.StartUpgrade(player, BuildingIds.CampFire));
    }

    [Fact]
    public void The_workshop_makes_what_is_paid_for_and_opens_the_next_recipe()
    {
        Assert.Equal(Refusal.Locked, TownRules.Order(player, Hat, 1));
        Build(Hall);
        Assert.Equal(ResourceRules.NoItem, TownRules.Order(player, Hat, 1));
        foreach (var material in ShopGenConfigTable.Instance.Get(Hat)!.Materials) ResourceRules.AddItem(player, material.SubType, 60);
        // The 60 of each material also pay for the three single orders below, so this refusal is
        // about the number of pieces and not about the price.
        Assert.Equal(Refusal.Locked, TownRules.Order(player, Hat, 2));
        Assert.Equal(Refusal.Locked, TownRules.Order(player, BetterHat, 1));

        for (var piece = 1; piece <= 3; piece++)
        {
            Assert.Equal(Refusal.None, TownRules.Order(player, Hat, 1));
            Assert.Equal(Refusal.Locked, TownRules.Collect(player, piece));
            // Jobs are numbered from 1 in the order in which they are placed, so piece is also the
            // job's number. The first is finished by waiting, the other two by speeding up.
            if (piece == 1) time.Now = time.Now.AddMinutes(1);
            else TownRules.SpeedUpJob(player, piece);
            Assert.Equal(Refusal.None, TownRules.Collect(player, piece));
        }
        Assert.Equal(3, player.DevelopmentData.PackageData.Items.Count);
        Assert.Equal((3, 3), (Town.MakeTable.MadeCounts[Hat], Town.MakeTable.CollectedCounts[Hat]));
        // The refusal has changed from Locked to NoItem: three collected hats have opened the
        // recipe, and now only its materials are missing.
        Assert.Equal(ResourceRules.NoItem, TownRules.Order(player, BetterHat, 1));

        // With the monthly card ten pieces can be ordered at once, for ten times the materials.
        player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId });
        int Count(int item) => player.DevelopmentData.PackageData.GetItemCount(item);
        foreach (var material in ShopGenConfigTable.Instance.Get(Hat)!.Materials) ResourceRules.AddItem(player, material.SubType, 10 * material.Number);
        Assert.Equal(Refusal.None, TownRules.Order(player, Hat, 10));
        Assert.All(ShopGenConfigTable.Instance.Get(Hat)!.Materials, material => Assert.Equal(0, Count(material.SubType)));
        TownRules.SpeedUpJob(player, 4);
        Assert.Equal(Refusal.None, TownRules.Collect(player, 4));
        Assert.Equal(13, Count(ShopGenConfigTable.Instance.Get(Hat)!.ResultItemId));
    }

    [Fact]
    public void A_stage_opens_a_feature_whatever_the_level()
    {
        // These rows hide the game's tables until the method ends. Feature 4 has no row and counts
        // as open.
        using var rows = new TestTables().With(
            new FunctionOpenConfig { Id = 1, UnlockStage = StageIds.SecondStage, RequiredLevel = 10 },
            new FunctionOpenConfig { Id = 2, UnlockValue = 6 },
            new FunctionOpenConfig { Id = 3, RequiredLevel = 20 });
        bool[] Open() => [FeatureUnlock.IsOpen(1, player), FeatureUnlock.IsOpen(2, player), FeatureUnlock.IsOpen(3, player), FeatureUnlock.IsOpen(4, player)];
        player.UserAttributes.Level = 20;
        // Level 20 does not open feature 1 although its row asks for 10, because the row also
        // names a stage. Below, the won stage opens it at level 1.
        Assert.Equal([false, false, true, true], Open());
        player.UserAttributes.Level = 1;
        player.UserAttributes.AccumulatedAmount = 6;
        player.PveRecords.MarkWon(StageIds.SecondStage);
        Assert.Equal([true, true, false, true], Open());
    }

    private void Build(int id)
    {
        Assert.Equal(Refusal.None, TownRules.Unlock(player, id));
        // Finishing at once must fail, so this helper works only for buildings that take some
        // time, but at most 10 seconds.
        Assert.Equal(Refusal.Locked, TownRules.FinishUpgrade(player, id));
        time.Now = time.Now.AddSeconds(10);
        Assert.Equal(Refusal.None, TownRules.FinishUpgrade(player, id));
    }
}
