/*
 * Plays battles of heroes against heroes and checks that they are lively and fair: falls, scores,
 * starting places, revival, movement and the strength of teams. One test takes the figures of a
 * finished TeamRun, while others use Open, which prepares a player, opens the stage and returns
 * the entities of its heroes, and then step the host themselves. Player lists live in the static
 * LevelContext, so Dispose has to empty them as well.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Whole battles of heroes against heroes.</summary>
public sealed class TeamTests : IDisposable
{
    private readonly TestTables tables = TestTables.OfTheGame();

    public void Dispose()
    {
        StageRun.Clear();
        // Lists that a test has filled would otherwise still be there when the next one opens a
        // stage.
        LevelContext.ClearPlayerLists();
        tables.Dispose();
    }

    [Theory]
    [InlineData(StageIds.Brawl)]
    [InlineData(StageIds.CrystalRush)]
    [InlineData(StageIds.PeakArena)]
    public void Heroes_defeat_each_other_in_every_team_mode(int stage)
    {
        var run = TeamRun.Play(stage, seed: 1, isGrown: false);
        // Falls of both sides count together. Too few mean that the heroes hardly fight, too many
        // that they fall at once.
        Assert.InRange(run.Falls, 3, 20);
        if (stage == StageIds.CrystalRush) Assert.InRange(run.Scores.Blue + run.Scores.Red, 5, 30);
        if (stage == StageIds.PeakArena) Assert.True(run.IsDecided);
    }

    /// <summary>
    /// The positions are read right after opening, before this test makes a step, so heroes who
    /// share a starting place cannot have moved apart.
    /// </summary>
    [Theory]
    [InlineData(StageIds.Brawl)]
    [InlineData(StageIds.CrystalRush)]
    public void Heroes_start_at_different_positions(int stage) => Assert.Equal(6, Open(stage).Select(hero => hero.Transform.Position).Distinct().Count());

    [Fact]
    public void Rivals_are_revived_as_soon_as_the_player()
    {
        var rival = Open(StageIds.Bounty)[1];
        // Takes exactly the health that is left, and only then reports the death.
        CombatRules.ChangeHealth(rival.ServerIdent, -rival.GetAttribute(EPA.CurrentHealth));
        CombatRules.KillUnit(rival.ServerIdent);
        while (rival.IsDead && GameLevel.Instance!.GetElapsedTime() < 10) Host.Step(BattleFixture.Step);
        // The rival falls before the first step of this test, so the elapsed time is the length of
        // his absence. The loop gives up at ten seconds if he never returns.
        Assert.InRange(GameLevel.Instance!.GetElapsedTime(), GameConstants.ReviveTime, GameConstants.ReviveTime + 0.6f);
    }

    /// <summary>Three heroes attack the giant at once. It must still follow them and land its own attacks.</summary>
    [Fact]
    public void A_giant_that_fell_from_the_sky_hits_only_the_other_side_and_often()
    {
        // Collects the hits of all four battles, so the range at the end applies to four times 30
        // seconds.
        var hitTeams = new List<ETeam>();
        for (var seed = 1; seed <= 4; seed++)
        {
            Open(StageIds.Bounty, seed);
            GameLevel.Instance!.DropGiant();
            // The newest entity is taken to be the giant, so it is read before any step can add
            // another unit.
            var giant = EntityManager.Instance.Entities[^1];
            giant.Subscribe(EntityEvent.ActionOnAfterGiveDamage, new EventHandlerRef((ref _, ref _, _, _, hero) => hitTeams.Add(hero.GetTeam())));
            while (GameLevel.Instance!.GetElapsedTime() < 30) Host.Step(BattleFixture.Step);
        }
        Assert.DoesNotContain(ETeam.Red, hitTeams);
        // The lower limit also gives the check above its meaning, which an empty list would pass.
        Assert.InRange(hitTeams.Count, 6, 40);
    }

    /// <summary>Heroes that stand still while they attack would fall quickly, and leave all drops to the others.</summary>
    [Theory]
    [InlineData(StageIds.Brawl, HeroIds.Rime, HeroIds.Coil, HeroIds.Boreal)]
    [InlineData(StageIds.Bounty, HeroIds.Ember, HeroIds.Arc, HeroIds.Coil)]
    public void Heroes_of_the_computer_keep_moving_while_they_fight(int stage, params int[] heroes)
    {
        // Sums three rivals over three battles of 60 seconds, that is 540 seconds of walking. The
        // range below therefore stands for an average of about 0.8 to 2.2 units per second.
        var distance = 0f;
        for (var seed = 1; seed <= 3; seed++)
        {
            var rivals = Open(stage, seed, heroes)[1..4];
            while (GameLevel.Instance!.GetElapsedTime() < 60)
            {
                // The array fixes the positions before the step. A lazy query would read them
                // afterwards and always find a distance of zero.
                var positions = rivals.Select(rival => rival.Transform.Position).ToArray();
                Host.Step(BattleFixture.Step);
                // A revived hero appears elsewhere, which must not count as a long walk.
                distance += rivals.Zip(positions).Sum(pair => MathF.Min(1, Vector3.Distance(pair.First.Transform.Position, pair.Second)));
            }
        }
        Assert.InRange(distance, 430, 1200);
    }

    [Fact]
    public void A_team_of_one_element_is_stronger_in_the_arena_than_a_mixed_one()
    {
        Assert.True(HealthOfEmberWith(HeroIds.Blaze, HeroIds.Cinder) > HealthOfEmberWith(HeroIds.Frost, HeroIds.Volt));

        static int HealthOfEmberWith(params int[] others)
        {
            var player = StageRun.Prepare(seed: 1, () => PlayerFactory.Make(1, "", false, new Rand(1)).Player);
            foreach (var hero in others) Choices.GiveHero(player, hero);
            // Ember comes first in the team because her health is read from the first entity
            // below. Only her companions differ between the two calls.
            LevelContext.ArenaAllies = ArenaTeam.Of(player, [HeroIds.Ember, .. others]);
            StageRun.Open(StageIds.PeakArena);
            return EntityManager.Instance.Entities[0].GetAttribute(EPA.Health);
        }
    }

    /// <summary>
    /// Without rivals the player list is not set here and is left to the opening of the stage. With
    /// rivals, they are given to the player first, since the team is built from what he owns.
    /// </summary>
    private static BattleEntity[] Open(int stage, int seed = 1, params int[] rivals)
    {
        var player = StageRun.Prepare(seed, () => PlayerFactory.Make(1, "", false, new Rand(1)).Player);
        foreach (var rival in rivals) Choices.GiveHero(player, rival);
        if (rivals.Length > 0) LevelContext.TeamPlayers = [player, .. ArenaTeam.Of(player, rivals)];
        return [.. ((GameTeamLevel)StageRun.Open(stage)).Heroes.Select(hero => EntityManager.Instance.GetEntity(hero.ServerIdent)!)];
    }
}
