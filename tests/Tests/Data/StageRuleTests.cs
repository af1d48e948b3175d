/*
 * Checks the rules around a stage: which drops are shown and rolled, how rewards are named and
 * sorted, when chests open and which conditions a seed draws. Most tests use the small tables
 * built below, where groups of fixed weight make the outcome exact or bound it. Random results are
 * tied to a seed and can be repeated. The last test puts the game's own tables in place for its
 * duration, because it checks real tower floors.
 */
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class StageRuleTests : IDisposable
{
    private const int Stage = 8, Rat = 2000, Boss = 4000, Ore = 50, Gem = 2, Bomb = 100;

    /// <summary>
    /// Some rows are gaps on purpose: drop group 99 does not exist, group 3 has weight 0, and stage
    /// 9 has no drops at all. The six challenge rows fall into pool 1 (ids 1, 3, 5) and pool 0 (2,
    /// 4, 6).
    /// </summary>
    private readonly TestTables tables = new TestTables()
        .With(new LevelStageConfig { Id = Stage, NormalDrops = [1, 99], BossDrops = [2, 3] }, new LevelStageConfig { Id = 9 })
        .With(new LevelGenConfig
        {
            LevelGenId = Stage, MonsterList = [new() { UnitId = Rat }, new() { UnitId = Rat }], BossList = [new() { UnitId = Boss }],
        })
        .With(new UnitConfig { Id = Rat }, new UnitConfig { Id = Boss, Grade = 2 })
        .With(
            new ItemConfig { Id = 1, Quality = 1 }, new ItemConfig { Id = Gem, Quality = 3 },
            new ItemConfig { Id = 3, Quality = 2 }, new ItemConfig { Id = Ore, Quality = 4 }, new ItemConfig { Id = Bomb, PickupBuff = [Bomb, 1] })
        .With(
            new RandomDropGroupConfig { Id = 1, EntryIndex = 1, Weight = 10_000, Candidates = [1], MinCount = 2, MaxCount = 2 },
            new RandomDropGroupConfig { Id = 2, EntryIndex = 1, Weight = 10_000, Candidates = [Gem, 3, Ore], MinCount = 40, MaxCount = 60 },
            new RandomDropGroupConfig { Id = 3, EntryIndex = 1, Weight = 0, Candidates = [7], MinCount = 1, MaxCount = 1 })
        .With(
            new ChapterChestConfig { StageId = Stage, ChestIndex = 1, TaskType = 2, Target = 5 },
            new ChapterChestConfig { StageId = Stage, ChestIndex = 2, TaskType = 1, Target = 120 })
        .With(Enumerable.Range(1, 6).Select(id => new LevelChallengeConfig { Id = id, Pool = id % 2, Weight = id }).ToList());

    public void Dispose() => tables.Dispose();

    [Fact]
    public void Drops_are_among_the_rewards_that_were_shown()
    {
        var shown = DropRoller.CollectLevelDrops(Stage)!;
        // The list shows the highest possible count: two rats at 2 pieces give 4, and each
        // candidate of the boss group could take all 60. Item 7 is shown despite its weight of 0,
        // and the missing group is skipped.
        Assert.Equal([(1, 4), (Gem, 60), (3, 60), (Ore, 60), (7, 1)], shown.Select(drop => (drop.Key, drop.Value)));
        Assert.Empty(DropRoller.CollectLevelDrops(9)!);
        // A stage without a row gives null, unlike one without drops, which gives an empty list.
        Assert.Null(DropRoller.CollectLevelDrops(10));

        var drops = new Dictionary<int, int>();
        DropRoller.RollUnitDrops(drops, Stage, Rat, new Rand(1));
        Assert.Equal([(1, 2)], drops.Select(drop => (drop.Key, drop.Value)));
        DropRoller.RollUnitDrops(drops, Stage, Boss, new Rand(1));
        Assert.Equal([1, Gem, 3, Ore], drops.Keys.Order());
        // The rolls add to the same dictionary, so the rat's 2 pieces are taken off. The 40 to 60
        // pieces are shared among the three candidates, not given for each.
        Assert.InRange(drops.Values.Sum() - 2, 40, 60);
    }

    [Fact]
    public void Rewards_are_named_by_their_kind_and_the_best_comes_first()
    {
        var rewards = DropRoller.BuildRewardList(new() { [1] = 50, [Ore] = 1, [3] = 7, [999] = 1, [Bomb] = 2, [Gem] = 5 });
        // Item 999 has no row and Bomb has a pickup buff, so both are left out. Items 1, 2 and 3
        // become money or experience, while Ore stays an item under its own id.
        Assert.Equal([(1, 1, 50), (3, Ore, 1), (2, 1, 7), (1, 2, 5)], rewards.Select(Tuple));
        // The order follows the item's quality, 4, 3, 2, 1, and not the number of pieces.
        Assert.Equal([(3, Ore, 1), (1, 2, 5), (2, 1, 7), (1, 1, 50)], DropRoller.SortRewards(rewards).Select(Tuple));
        Assert.Equal([(7, Ore, 1), (1, 2, 5)], DropRoller.SortRewards([new(1, Gem, 5), new((int)EItemMain.RUNE, Ore, 1)]).Select(Tuple));

        static (int, int, int) Tuple(Reward reward) => (reward.MainType, reward.SubType, reward.Number);
    }

    [Fact]
    public void Chests_of_a_stage_open_for_a_win_and_for_surviving_long_enough()
    {
        var player = new PlayerData();
        void Play(int seconds, int wins)
        {
            HeroAttributeCalc.UpdateChapterChestProgress(player, TaskConditionType.TCT_Total_LevelTime, Stage, seconds);
            HeroAttributeCalc.UpdateChapterChestProgress(player, TaskConditionType.TCT_Total_LevelClear, Stage, wins);
        }

        Play(119, 0);
        Assert.All(player.PveRecords.ChapterChests, chest => Assert.Equal(AchievementState.Init, chest.State));
        Play(120, 1);
        Play(5, 0);
        // Progress is the best single run, not a sum: 119 and 120 seconds give 120, and the later
        // run of 5 lowers nothing. One win finishes chest 1 although its Target is 5. Chest 2
        // comes first because Play reports the time before the win.
        Assert.Equal(
            [(2, AchievementState.Finished, 120), (1, AchievementState.Finished, 1)],
            player.PveRecords.ChapterChests.Select(chest => (chest.ChestIndex, chest.State, chest.Progress)));
    }

    [Fact]
    public void A_seed_always_draws_the_same_conditions_each_once()
    {
        var drawn = HeroAttributeCalc.PickWeightedMagics(77, 4, 1).Select(row => row?.Id).ToList();
        Assert.Equal(drawn, HeroAttributeCalc.PickWeightedMagics(77, 4, 1).Select(row => row?.Id));
        Assert.Equal([1, 3, 5], drawn.OfType<int>().Order());
        // Pool 1 has three rows and none is drawn twice, so the fourth place is left null.
        Assert.Null(drawn[3]);
    }

    [Fact]
    public void Thicker_shields_for_bosses_are_a_condition_only_of_floors_with_a_boss()
    {
        using var game = TestTables.OfTheGame();
        // The query runs only inside the assertion, so the game's tables must still be in place
        // there. Twenty seeds per floor give the condition enough chances to turn up on each floor
        // that allows it.
        var floors = from floor in TowerRules.Floors
                     from seed in Enumerable.Range(1, 20)
                     where TowerRules.ConditionsOf(new ChallengeMagicData { Pool2Seed = seed }, floor).Second.Exists(row => row.BuffId == BuffIds.Shielded)
                     select TowerRules.FloorOf(floor.Id);
        Assert.Equal([5, 10, 15, 20, 25, 30], floors.Distinct());
    }
}
