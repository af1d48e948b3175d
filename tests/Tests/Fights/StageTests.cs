/*
 * Plays whole stages on simulated time and checks how the battle feels from its figures: length,
 * crowds, cards, hints, wins. The balance tests let StageRun.Play steer a full battle and read the
 * finished run, while the tests of single rules call StageRun.Prepare, then StageRun.Open, and
 * step the host themselves. Seeds are fixed, and ranges rather than exact values are asserted
 * wherever balancing may shift a figure. The level, the entities and the drops are reached through
 * static instances, so every test ends with the cleanup in Dispose. Measure asserts nothing and
 * only prints.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Whole battles of the map, in which the hero is steered like a beginner's.</summary>
public sealed class StageTests : IDisposable
{
    /// <summary>Level that players can pay for after the first battles.</summary>
    private const int UpgradedLevel = 7;

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so each one starts with its
    /// own tables.
    /// </summary>
    private readonly TestTables tables = TestTables.OfTheGame();

    public void Dispose()
    {
        // The run is cleared first, while the tables of the game still exist.
        StageRun.Clear();
        tables.Dispose();
    }

    [Fact]
    public void The_first_battle_never_lets_a_new_player_wait()
    {
        var run = StageRun.Play(StageIds.FirstStage, seed: 1);
        Assert.True(run.IsWon);
        // The first battle must last exactly to its time limit: neither an early victory nor extra
        // time passes.
        Assert.Equal(LevelContext.StageConfig!.TimeLimit, run.Level.ElapsedSeconds);
        Assert.InRange(run.Seconds, 110, 180);
        Assert.InRange(run.FirstEnemyTime, 0, 3);
        Assert.InRange(run.FirstCardTime, 6, 20);
        Assert.InRange(run.Cards, 5, 9);
        Assert.InRange(run.MaxCrowd, 20, 30);
        Assert.InRange(run.LongestPause, 0, 6);
        Assert.Equal((1, 1), (run.Level.EliteKillCount, run.Level.BossKillCount));
        Assert.Contains(EFightWarning.Boss, run.Warnings);
        Assert.InRange(run.BossDistance, 5, 20);
        // The boss is the only enemy allowed here, so the player meets it without a crowd around
        // it.
        Assert.Equal(1, run.EnemiesWithBoss);
        Assert.Contains(run.Warnings, warning => warning is EFightWarning.Swarm or EFightWarning.RareSwarm);
        // The lists are compared element by element, so a missing, additional or reordered hint
        // fails the test.
        Assert.Equal([HintIds.Walk, HintIds.Heroes, HintIds.Boss, HintIds.Dash, HintIds.LastSwarm], run.Hints);
        // After the victory no living enemy monster and no drop may be left over. Dead ones that
        // are still listed do not matter.
        Assert.DoesNotContain(EntityManager.Instance.Entities, unit => unit is { IsMonster: true, IsDead: false, Camp: EUnitCamp.ENEMY });
        Assert.Empty(DropItemPoolManager.Instance.Items);
    }

    [Fact]
    public void Stages_become_harder_until_a_hero_without_upgrades_loses()
    {
        // The second argument is a number of battles, not a seed. The fourth stage gets the most
        // because its outcome is the least certain, and a small sample would swing too much.
        var second = Play(2, seeds: 2);
        var fourth = Play(4, seeds: 8);
        var eighth = Play(8, seeds: 4);
        Assert.All(second, run => Assert.True(run.IsWon));
        // A beginner wins about half of these battles.
        Assert.InRange(fourth.Count(run => run.IsWon), 2, 7);
        // Wins alone would not show how close a battle was, so the average of the lowest health
        // must also fall by more than 0.1 between the two stages.
        Assert.True(second.Average(run => run.MinHealth) > fourth.Average(run => run.MinHealth) + 0.1f);
        Assert.InRange(eighth.Count(run => run.IsWon), 0, 1);

        // Seeds run from 1 to the given number, so the same battles are repeated each time and a
        // changed result comes from changed code or tables.
        static StageRun[] Play(int stage, int seeds) => [.. Enumerable.Range(1, seeds).Select(seed => StageRun.Play(StageIds.OnMap(1, stage), seed, UpgradedLevel))];
    }

    /// <summary>
    /// Of four battles with the seeds 1 to 4, at most one may be won without any steering. The
    /// heroes are at the upgraded level, so the loss is due to standing still and not to missing
    /// upgrades.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void From_the_third_stage_on_a_hero_who_only_stands_there_falls(int stage) =>
        Assert.InRange(Enumerable.Range(1, 4).Count(seed => StageRun.Play(StageIds.OnMap(1, stage), seed, UpgradedLevel, isIdle: true).IsWon), 0, 1);

    /// <summary>On the map, enemies have more health in this stage. On the floor of the tower they do more damage.</summary>
    [Theory]
    [InlineData(false, BuffIds.Sturdy)]
    [InlineData(true, BuffIds.Angry)]
    public void An_elite_who_rises_again_keeps_the_conditions_of_the_battle(bool isInTower, int condition)
    {
        StageRun.Prepare(seed: 1, () => TypicalPlayer.MakeWithLevel(30));
        // Both seeds are set before the stage opens, so that the floor of the tower has fixed
        // draws to work with.
        ActivityDataManager.Instance.ChallengeMagic = new ChallengeMagicData { Pool1Seed = 1, Pool2Seed = 1 };
        StageRun.Open(isInTower ? StageIds.FirstFloor : StageIds.OnMap(1, 7));
        var elite = CombatRules.SpawnUnit(UnitIds.Blubbard, 0, new Vector3(5, 0, 5), 0, ETeam.Red, 0, null)!.Entity!;
        // Makes sure that the condition is there from the start. Otherwise the comparison below
        // could succeed for an elite who never had it.
        Assert.Equal(1, BattleLogic.GetBuffLevel(elite, condition));
        var strength = Measure();
        // The elite is passed as both units of the hit, so no hero has to be near, and the largest
        // possible damage makes one hit enough.
        CombatRules.ApplyDamage(elite.ServerIdent, elite.ServerIdent, int.MaxValue, ECombatResult.DAMAGE);
        Assert.True(elite.IsDead);
        // Ends as soon as the elite stands again, or after five simulated seconds, so that a
        // missing revival fails the test instead of hanging it.
        for (var seconds = 0f; seconds < 5 && elite.IsDead; seconds += BattleFixture.Step) Host.Step(BattleFixture.Step);
        Assert.Equal(strength, Measure());
        // He does not count as defeated twice.
        Assert.Equal(0, GamePveLevel.Instance!.EliteKillCount);

        (int, int, int) Measure() => (elite.GetAttribute(EPA.CurrentHealth), elite.GetAttribute(EPA.Health), elite.GetAttribute(EPA.Damage));
    }

    /// <summary>The player is told that something huge falls from the sky. It must not walk in from beside the screen.</summary>
    [Fact]
    public void A_giant_falls_from_the_sky()
    {
        StageRun.Prepare(seed: 1, () => TypicalPlayer.MakeWithLevel(30));
        StageRun.Open(StageIds.FirstStage).DropGiant();
        // The newest entity is taken to be the giant. It has to be read before the next step,
        // which could add other units behind it.
        var giant = EntityManager.Instance.Entities[^1];
        // After one second the giant must still be high in the air. One that walked in would be
        // near the ground.
        for (var seconds = 0f; seconds < 1; seconds += BattleFixture.Step) Host.Step(BattleFixture.Step);
        Assert.InRange(giant.Transform.Position.Y, 10, 40);
    }

    /// <summary>The boss removes all other enemies from the arena. They do not die.</summary>
    [Fact]
    public void An_elite_whom_a_boss_drives_away_counts_as_defeated()
    {
        StageRun.Prepare(seed: 1, () => TypicalPlayer.MakeWithLevel(30));
        StageRun.Open(StageIds.FirstStage);
        // The order matters: the elite has to be in the arena already when the boss arrives.
        foreach (var foe in new[] { UnitIds.Brute, UnitIds.Drake }) CombatRules.SpawnUnit(foe, 0, new Vector3(5, 0, 5), 0, ETeam.Red, 0, null);
        // A step of zero seconds lets pending work of the battle run without any time for
        // fighting, so nobody can be killed in the usual way.
        Host.Step(0);
        Assert.Equal((1, 0), (GamePveLevel.Instance!.EliteKillCount, GamePveLevel.Instance.BossKillCount));
    }

    /// <summary>The number also counts for tasks and achievements. A card lets such a monster come again every ten seconds.</summary>
    [Fact]
    public void A_monster_that_has_fought_for_the_hero_is_no_defeated_foe()
    {
        StageRun.Prepare(seed: 1, () => TypicalPlayer.MakeWithLevel(30));
        StageRun.Open(StageIds.FirstStage);
        Assert.Equal((0, 1), (CountKills(ETeam.Blue), CountKills(ETeam.Red)));

        static int CountKills(ETeam team)
        {
            // Only the difference is returned, so the second call is not disturbed by what the
            // first one added.
            var before = GamePveLevel.Instance!.KillCount;
            // The monster is removed without being killed. For the red side that still counts as a
            // defeat, for the blue side it must not.
            CombatRules.DespawnUnit(CombatRules.SpawnUnit(UnitIds.Wick, 0, new Vector3(5, 0, 5), 0, team, 0, null)!.ServerIdent);
            Host.Step(0);
            return GamePveLevel.Instance.KillCount - before;
        }
    }

    /// <summary>
    /// Prints figures for balancing stages. Two environment variables choose what is played: with STAGES=7000,7060:10 and SEEDS=20 both stages are played
    /// 20 times, the second one with heroes of level 10.
    /// </summary>
    [Fact(Explicit = true)]
    public void Measure()
    {
        var seeds = int.Parse(Setting("SEEDS", "5"));
        foreach (var parts in Setting("STAGES", $"{StageIds.FirstStage}").Split(',').Select(choice => choice.Split(':')))
        {
            var stage = int.Parse(parts[0]);
            var level = parts.Length > 1 ? int.Parse(parts[1]) : 1;
            // The array is needed because every figure below goes through the runs again. A lazy
            // query would play all battles anew for each of them.
            var runs = Enumerable.Range(1, seeds).Select(seed => StageRun.Play(stage, seed, level)).ToArray();
            float Mean(Func<StageRun, float> figure) => runs.Average(figure);
            // Adds up the wounds of all battles by their key and keeps the five largest sums. They
            // are divided by the number of seeds when printed, so a total of 0.5 in five battles
            // appears as 0.10.
            var wounds = runs.SelectMany(run => run.Wounds).GroupBy(wound => wound.Key, wound => wound.Value).OrderByDescending(wound => wound.Sum()).Take(5);
            Console.WriteLine(string.Join(' ',
            [
                $"{stage} level {level} won {runs.Count(run => run.IsWon)}/{seeds} seconds {Mean(run => run.Seconds):0} with boss {Mean(run => run.BossSeconds):0}",
                $"lowest health {Mean(run => run.MinHealth):0.00} average {Mean(run => run.AverageHealth):0.00} kills {Mean(run => run.Level.KillCount):0}",
                $"cards {Mean(run => run.Cards):0.0} first after {Mean(run => run.FirstCardTime):0.0} then every {Mean(run => run.CardInterval):0.0}",
                $"first enemy after {Mean(run => run.FirstEnemyTime):0.0} most on screen {Mean(run => run.MaxCrowd):0} average {Mean(run => run.AverageCrowd):0.0} "
                    + $"share on screen {Mean(run => run.VisibleShare):0.00} longest pause {Mean(run => run.LongestPause):0.0} wounds",
                .. wounds.Select(wound => $"{wound.Key}:{wound.Sum() / seeds:0.00}"),
            ]));
        }
    }

    /// <summary>
    /// Only a variable that is not set gives the default. Any other text goes to the caller as it
    /// is, and int.Parse throws if it is no number.
    /// </summary>
    private static string Setting(string name, string defaultValue) => Environment.GetEnvironmentVariable(name) ?? defaultValue;
}
