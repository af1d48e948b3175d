using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>How battles are decided, on empty ground.</summary>
public sealed class LevelTests : IDisposable
{
    private sealed class SecondWave : GameLevel
    {
        public SecondWave() => Wave = 2;
    }

    private readonly BattleFixture battle = new();

    public LevelTests() => battle.Define(BattleFixture.Hero, EUnitType.PLAYER);

    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_battle_against_a_world_boss_is_lost_when_the_time_is_up() =>
        Assert.Equal(ELevelResult.Lose, RunUntilTimeIsUp<GamePveWorldBossLevel>(ownHeroes: 1, otherHeroes: 0));

    /// <summary>The battle goes on until the window with the result is open. The slow motion of a late death would then last until the next level.</summary>
    [Fact]
    public void A_death_after_the_end_of_the_battle_does_not_slow_the_game_down()
    {
        DefineBoss();
        RunUntilTimeIsUp<GamePveWorldBossLevel>(ownHeroes: 1, otherHeroes: 0);
        var boss = CombatRules.SpawnUnit(BattleFixture.Monster, 0, default, 0, ETeam.Red, 0)!.ServerIdent;
        var speed = Clock.TimeScale;
        CombatRules.KillUnit(boss);
        Assert.Equal(speed, Clock.TimeScale);
    }

    /// <summary>Bodies stay for almost a second. The floor must not be lost if the time ends meanwhile.</summary>
    [Theory]
    [InlineData(false, ELevelResult.Win)]
    [InlineData(true, ELevelResult.Lose)]
    public void A_floor_of_the_tower_is_won_if_the_last_enemy_falls_in_time_and_does_not_rise_again(bool risesAgain, ELevelResult result)
    {
        var enemy = OpenFloor(seconds: 2);
        battle.Run(1.6f);
        CombatRules.KillUnit(enemy);
        battle.Run(0.9f);
        if (risesAgain) CombatRules.ReviveUnit(enemy);
        else CombatRules.DespawnUnit(enemy);
        battle.Run(1.2f);
        Assert.Equal(result, LevelContext.Result);
    }

    /// <summary>The player must not be offered to revive his hero when nobody is left to fight.</summary>
    [Theory]
    [InlineData(false, ELevelResult.Win)]
    [InlineData(true, ELevelResult.Lose)]
    public void A_floor_of_the_tower_is_won_if_the_hero_falls_with_the_last_enemy(bool risesAgain, ELevelResult result)
    {
        var enemy = OpenFloor(seconds: 20);
        var hero = SpawnOwnHero();
        var offers = 0;
        BattleUI.OfferRevive = (_, giveUp) =>
        {
            offers++;
            giveUp();
        };
        CombatRules.KillUnit(hero.ServerIdent);
        battle.Run(1);
        CombatRules.KillUnit(enemy);
        battle.Run(1.2f);
        Assert.Equal((ELevelResult.None, 0), (LevelContext.Result, offers));

        if (risesAgain) CombatRules.ReviveUnit(enemy);
        else CombatRules.DespawnUnit(enemy);
        battle.Run(1.2f);
        Assert.Equal((result, risesAgain ? 1 : 0), (LevelContext.Result, offers));
    }

    /// <summary>Otherwise a floor could be lost to an enemy who comes in its last second.</summary>
    [Fact]
    public void No_further_enemy_comes_when_the_last_one_of_a_floor_falls()
    {
        OpenEmptyFloor(seconds: 20, spawnRate: 10);
        battle.Run(1.2f);
        var last = Assert.Single(battle.Entities.Entities);
        CombatRules.DespawnUnit(last.ServerIdent);
        battle.Run(0.5f);
        Assert.Empty(battle.Entities.Entities);
    }

    /// <summary>
    /// Otherwise a battle would be won with fewer defeated enemies than its counter asks for, such as 22/24. Summoned enemies may outlive their summoner, and
    /// the counter must not ask for them.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Enemies_whose_places_were_taken_by_summoned_ones_need_not_be_defeated(bool isSummonerFirst)
    {
        OpenEmptyFloor(seconds: 20, spawnRate: 0, quota: 2);
        var level = GamePveTowerLevel.Instance!;
        Assert.Equal(2, level.Quota);
        var summoner = CombatRules.SpawnUnit(BattleFixture.Monster, 0, default, 0, ETeam.Red, 0)!.ServerIdent;
        var summoned = CombatRules.SpawnUnit(BattleFixture.Monster, summoner, default, 0, ETeam.Red, 0)!.ServerIdent;
        Assert.Equal(1, level.Quota);
        foreach (var enemy in isSummonerFirst ? new[] { summoner, summoned } : [summoned, summoner])
        {
            CombatRules.DespawnUnit(enemy);
            battle.Run(BattleFixture.Step);
        }
        Assert.Equal((1, 1), (level.KillCount, level.Quota));
    }

    /// <summary>A choice of cards is of no use when nobody is left to fight.</summary>
    [Fact]
    public void Cards_are_offered_in_the_tower_only_while_an_enemy_stands()
    {
        var enemy = OpenFloor(seconds: 20);
        var hero = SpawnOwnHero();
        var offers = 0;
        BattleUI.ChooseCards = () => offers++;
        hero.SetLevel(2);
        CombatRules.KillUnit(enemy);
        hero.SetLevel(3);
        Assert.Equal(1, offers);
        CombatRules.ReviveUnit(enemy);
        hero.SetLevel(4);
        Assert.Equal(2, offers);
    }

    /// <summary>Otherwise a battle could be lost after "100%" of its time: the last second would pass while the hero lies on the ground.</summary>
    [Fact]
    public void A_stage_does_not_end_while_the_hero_lies_on_the_ground()
    {
        battle.Tables.With(new LevelStageConfig { Id = 1, TimeLimit = 2 });
        battle.Open<GamePveSurvivalLevel>();
        battle.Run(BattleFixture.Step);
        var hero = SpawnOwnHero();
        var seconds = 0;
        BattleUI.OfferRevive = (goOn, _) =>
        {
            seconds = BaseLevel.Instance!.ElapsedSeconds;
            CombatRules.ReviveUnit(hero.ServerIdent);
            goOn();
        };
        battle.Run(1.6f);
        CombatRules.KillUnit(hero.ServerIdent);
        battle.Run(5);
        Assert.Equal((1, 2, ELevelResult.Win), (seconds, BaseLevel.Instance!.ElapsedSeconds, LevelContext.Result));
    }

    /// <summary>Aiming slows down the battle. The player must not stand in an empty arena for as long as he holds the stick.</summary>
    [Fact]
    public void A_decided_battle_ends_also_while_the_player_aims_a_dash()
    {
        battle.Tables.With(new LevelStageConfig { Id = 1, TimeLimit = 1 });
        battle.Open<GamePveSurvivalLevel>();
        battle.Run(BattleFixture.Step);
        var hero = SpawnOwnHero();
        hero.MakeDashReady();
        battle.Run(1.2f);
        BattleInputState.Instance.IsAiming = true;
        battle.Run(3);
        BattleInputState.Instance.IsAiming = false;
        Assert.Equal(ELevelResult.Win, LevelContext.Result);
    }

    /// <summary>Also what he has not picked up yet when he falls with the boss, or when the time is up.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_a_lone_boss_has_dropped_belongs_to_the_hero(bool isKilled)
    {
        DefineBoss();
        battle.Tables.With(new LevelStageConfig { Id = 1, TimeLimit = 3 }).With(new ItemConfig { Id = ItemIds.Gem });
        battle.Open<GamePveSoloBossLevel>();
        var boss = CombatRules.SpawnUnit(BattleFixture.Monster, 0, default, 0, ETeam.Red, 0)!.ServerIdent;
        var hero = SpawnOwnHero();
        CombatRules.SpawnDrop(ItemIds.Gem, amount: 7, new Vector3(20, 0, 0));
        if (isKilled)
        {
            CombatRules.KillUnit(boss);
            CombatRules.KillUnit(hero.ServerIdent);
            battle.Run(1);
            CombatRules.DespawnUnit(boss);
        }
        battle.Run(4);
        Assert.Equal((ELevelResult.Win, 7), (LevelContext.Result, hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.Gem)));
    }

    [Theory]
    [InlineData(1, 1, ELevelResult.Win)]
    [InlineData(1, 2, ELevelResult.Lose)]
    public void The_player_wins_the_arena_if_his_team_has_at_least_as_many_heroes_left(int ownHeroes, int otherHeroes, ELevelResult result) =>
        Assert.Equal(result, RunUntilTimeIsUp<GameTeamPeakArenaLevel>(ownHeroes, otherHeroes));

    [Fact]
    public void The_last_hit_in_the_arena_counts_only_the_health_that_was_left()
    {
        battle.Open<GameTeamPeakArenaLevel>();
        var attacker = SpawnHero(ETeam.Blue);
        var target = SpawnHero(ETeam.Red);
        for (var i = 0; i < 2; i++) CombatRules.ApplyDamage(target.ServerIdent, attacker.ServerIdent, 970, ECombatResult.DAMAGE);
        Assert.Equal((true, 1000), (target.IsDead, attacker.KillRecord!.Damage));
    }

    [Fact]
    public void Monsters_spawn_as_long_as_credit_and_quota_allow()
    {
        var level = battle.Open<SecondWave>();
        var spawned = new List<int>();
        LevelContext.GenConfig = new LevelGenConfig { MonsterList = [new() { Wave = 1, UnitId = 1, Weight = 1 }, new() { Wave = 2, UnitId = 2, Weight = 1 }] };
        var spawner = new MonsterSpawner(level, () => spawned.Count, spawned.Add) { Quota = 20, Credit = 3 };
        spawner.Start();
        battle.Run(2);
        Assert.Equal([2, 2, 2], spawned);

        spawner.Credit = 1;
        spawner.IgnoresCredit = true;
        battle.Run(4);
        Assert.Equal(20, spawned.Count);
    }

    private void DefineBoss() =>
        battle.Define(new UnitConfig { Id = BattleFixture.Monster, ActionSetId = 1, ActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Grade = UnitConfig.Boss });

    /// <summary>Starts a floor of the tower with a single enemy, and returns his id.</summary>
    private int OpenFloor(int seconds)
    {
        OpenEmptyFloor(seconds, spawnRate: 0);
        return CombatRules.SpawnUnit(BattleFixture.Monster, 0, default, 0, ETeam.Red, 0)!.ServerIdent;
    }

    /// <summary>Starts a floor of the tower on which no enemy has appeared yet.</summary>
    private void OpenEmptyFloor(int seconds, float spawnRate, int quota = 1)
    {
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        battle.Tables.With(new LevelStageConfig { Id = 1, TimeLimit = seconds }).With(new LevelGenConfig
        {
            LevelGenId = 1,
            MonsterLevel = 1,
            LevelScale = 1,
            SpawnRate = spawnRate,
            QuotaList = [new() { Value = quota }],
            MonsterList = [new() { Wave = 1, UnitId = BattleFixture.Monster, Weight = 1 }],
        });
        battle.Open<GamePveTowerLevel>();
        battle.Run(BattleFixture.Step);
    }

    /// <summary>Runs a battle in which nobody acts until the time is up, and returns its result.</summary>
    private ELevelResult RunUntilTimeIsUp<TLevel>(int ownHeroes, int otherHeroes) where TLevel : GameLevel, new()
    {
        battle.Tables.With(new LevelStageConfig { Id = 1, TimeLimit = 1 });
        battle.Open<TLevel>();
        for (var i = 0; i < ownHeroes; i++) SpawnHero(ETeam.Blue, i);
        for (var i = 0; i < otherHeroes; i++) SpawnHero(ETeam.Red, i);
        battle.Run(1.2f);
        return LevelContext.Result;
    }

    private static BattleEntity SpawnHero(ETeam team, int index = 0) =>
        CombatRules.SpawnUnit(BattleFixture.Hero, 0, new Vector3(10 * index, 0, 10 * (int)team), 0, team, index, null)!.Entity!;

    private static BattleEntity SpawnOwnHero()
    {
        var hero = SpawnHero(ETeam.Blue);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        return hero;
    }
}
