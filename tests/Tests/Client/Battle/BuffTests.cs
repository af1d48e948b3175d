using Client;
using Content;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class BuffTests : IDisposable
{
    private const int Monster = BattleFixture.Monster, Elite = 3000, Boss = 4000;

    private readonly BattleFixture battle = new();

    public BuffTests()
    {
        // The elite is immune to all buffs except 17.
        for (var grade = 0; grade < 3; grade++)
        {
            battle.Define(new UnitConfig
            {
                Id = Monster + grade * 1000, ActionSetId = 1, ActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Grade = grade,
                BuffImmunity = grade == 1 ? -2 : 0, BuffWhitelist = [17],
            });
        }
    }

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Buffs_change_attributes_by_their_level_until_they_end()
    {
        battle.AddBuffs(
            Keep(1, "Damage", 200, 5, seconds: 1), Keep(1, "Damage", 500, 0, level: 2, seconds: 1),
            Keep(2, "Damage", 0, 7, stackMode: 1, seconds: 1));
        var unit = battle.Spawn(Monster);
        Assert.Equal([125, 150, 150], Enumerable.Range(0, 3).Select(_ => After(unit, 1)));
        Assert.Equal([157, 164], Enumerable.Range(0, 2).Select(_ => After(unit, 2)));
        battle.Run(1.2f);
        Assert.Equal(100, unit.GetAttribute(EPA.Damage));

        static int After(BattleEntity unit, int buff)
        {
            CombatRules.AddBuff(unit.ServerIdent, buff, 1, unit.ServerIdent, true);
            return unit.GetAttribute(EPA.Damage);
        }
    }

    [Theory]
    [InlineData(Monster, 2)]
    [InlineData(Elite, 1)]
    [InlineData(Boss, 0.1f)]
    public void Elites_and_bosses_are_stunned_for_a_shorter_time(int kind, float seconds)
    {
        battle.AddBuffs(Keep(17, "", 0, 0, seconds: 2, effect: EBuffEffectType.Dizzy), Keep(18, "Damage", 1000, 0));
        var unit = battle.Spawn(kind);
        CombatRules.AddBuff(unit.ServerIdent, 17, 1, unit.ServerIdent, true);
        battle.Run(seconds - 0.08f);
        Assert.True(unit.Buffs!.HasEffect(EBuffEffectType.Dizzy));
        battle.Run(0.16f);
        Assert.False(unit.Buffs!.HasEffect(EBuffEffectType.Dizzy));

        CombatRules.AddBuff(unit.ServerIdent, 18, 1, unit.ServerIdent, true);
        Assert.Equal(kind == Elite ? 100 : 200, unit.GetAttribute(EPA.Damage));
    }

    [Fact]
    public void A_stage_gives_each_side_its_own_buffs()
    {
        battle.AddBuffs(Keep(1, "Damage", 0, 1), Keep(2, "Damage", 0, 1));
        battle.Tables.With(new LevelStageConfig { Id = 1, FriendBuffs = [1], EnemyBuffs = [2] });
        battle.Open<BattleFixture.TestLevel>();
        Assert.Equal([(1, 0), (0, 1)], new[] { ETeam.Blue, ETeam.Red }
            .Select(team => CombatRules.SpawnUnit(Monster, 0, default, 0, team, 0, null)!.Entity)
            .Select(unit => (BattleLogic.GetBuffLevel(unit, 1), BattleLogic.GetBuffLevel(unit, 2))));
    }

    [Fact]
    public void A_buff_for_an_area_reaches_only_the_chosen_side_within_its_radius()
    {
        battle.AddBuffs(Keep(1, "Damage", 0, 1));
        var unit = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        var friend = battle.Spawn(Monster, new Vector3(2, 0, 0), EUnitCamp.FRIEND);
        var foe = battle.Spawn(Monster, new Vector3(-2, 0, 0));
        var far = battle.Spawn(Monster, new Vector3(9, 0, 0), EUnitCamp.FRIEND);
        BattleLogic.AddRangeBuff(unit, unit, 1, 1, 3, EUnitCamp.FRIEND, false);
        Assert.Equal([1, 0, 0], new[] { friend, foe, far }.Select(entity => BattleLogic.GetBuffLevel(entity, 1)));
    }

    [Fact]
    public void A_dead_hero_gets_no_buffs()
    {
        battle.AddBuffs(Keep(1, "Damage", 0, 1));
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var hero = battle.Spawn(BattleFixture.Hero);
        hero.Die();
        CombatRules.AddBuff(hero.ServerIdent, 1, 1, hero.ServerIdent, skipDead: true);
        Assert.Equal(0, BattleLogic.GetBuffLevel(hero, 1));
    }

    /// <summary>The target takes two hits of 100 each, and more if the attacker's card applies to them.</summary>
    [Theory]
    [InlineData("attacks", 320, 2, 9999, Monster, EAttackType.Attack)]
    [InlineData("attacks, no skills", 200, 2, 9999, Monster, EAttackType.Skill)]
    [InlineData("skills", 320, 3, 9999, Monster, EAttackType.Skill)]
    [InlineData("skills, no attacks", 200, 3, 9999, Monster, EAttackType.Attack)]
    [InlineData("elites", 300, 0, CardIds.GiantHunter, Elite, EAttackType.Attack)]
    [InlineData("bosses", 300, 0, CardIds.GiantHunter, Boss, EAttackType.Attack)]
    [InlineData("nobody else", 200, 0, CardIds.GiantHunter, Monster, EAttackType.Attack)]
    [InlineData("the first bite", 250, 0, CardIds.FirstBite, Monster, EAttackType.Attack)]
    public void A_card_strengthens_only_the_hits_that_it_names(string hits, int lostHealth, int rule, int buff, int victim, EAttackType type)
    {
        battle.AddBuffs(new BuffConfig { Id = buff, Level = 1, BuffType = (int)EBuffType.Keep, AttributeRatios = [500], DamageBonusRule = rule == 0 ? [] : [rule, 500, 10] });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(victim, camp: EUnitCamp.FRIEND);
        CombatRules.AddBuff(attacker.ServerIdent, buff, 1, attacker.ServerIdent, true);
        for (var i = 0; i < 2; i++) CombatRules.ResolveHit(target.ServerIdent, attacker.ServerIdent, 100, ECombatResult.DAMAGE, type, EElementType.NONE, 1000, 0, 0);
        Assert.Equal((hits, 1000 - lostHealth), (hits, target.GetAttribute(EPA.CurrentHealth)));
    }

    /// <summary>The damage of a hero with the best of everything, and 90 affixes that strengthen his main skill. It must not overflow.</summary>
    [Fact]
    public void The_bonus_on_the_strongest_possible_hit_does_not_overflow()
    {
        battle.AddBuffs(new BuffConfig { Id = 9999, Level = 1, BuffType = (int)EBuffType.Keep, DamageBonusRule = [3, 9000, 0] });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        CombatRules.AddBuff(attacker.ServerIdent, 9999, 1, attacker.ServerIdent, true);
        CombatRules.ResolveHit(target.ServerIdent, attacker.ServerIdent, 350_000, ECombatResult.DAMAGE, EAttackType.Skill, EElementType.NONE, 1000, 0, 0);
        Assert.True(target.IsDead);
    }

    [Fact]
    public void Poison_hurts_at_once_and_then_after_each_interval()
    {
        battle.AddBuffs(new BuffConfig
        {
            Id = 12, Level = 1, BuffType = 1, Duration = 2500, Interval = 1000, ResultType = 8,
            AttributeNames = ["BaseDamage"], AttributeRatios = [200],
        });
        var unit = battle.Spawn(Monster);
        var attacker = battle.Spawn(Monster);
        CombatRules.AddBuff(unit.ServerIdent, 12, 1, attacker.ServerIdent, true);
        foreach (var (wait, health) in ((float, int)[])[(0.04f, 980), (0.9f, 980), (0.2f, 960), (1, 940), (2, 940)])
        {
            battle.Run(wait);
            Assert.Equal(health, unit.GetAttribute(EPA.CurrentHealth));
        }
    }

    /// <summary>A pet must not weaken the poison of its hero. The stronger unit does 200 damage at each interval, the weaker one 20.</summary>
    [Theory]
    [InlineData(true, 600)]
    [InlineData(false, 780)]
    public void Poison_that_is_renewed_hurts_as_much_as_the_stronger_of_both(bool isStrongFirst, int health)
    {
        battle.AddBuffs(
            new BuffConfig { Id = 12, Level = 1, BuffType = 1, Duration = 2500, Interval = 1000, AttributeNames = ["BaseDamage"], AttributeRatios = [200] },
            Keep(1, "Damage", 0, 900));
        var unit = battle.Spawn(Monster);
        var (strong, weak) = (battle.Spawn(Monster), battle.Spawn(Monster));
        CombatRules.AddBuff(strong.ServerIdent, 1, 1, strong.ServerIdent, true);
        foreach (var attacker in isStrongFirst ? [strong, weak] : new[] { weak, strong })
        {
            CombatRules.AddBuff(unit.ServerIdent, 12, 1, attacker.ServerIdent, true);
            battle.Run(0.6f);
        }
        Assert.Equal(health, unit.GetAttribute(EPA.CurrentHealth));
    }

    [Fact]
    public void A_new_maximum_keeps_the_share_of_health_and_only_weak_units_are_executed()
    {
        battle.AddBuffs(
            Keep(37, "Health", 500, 0, seconds: 1), Keep(38, "Health", 0, 2_999_000),
            new BuffConfig { Id = 28, Level = 1, AttributeNames = ["Kill"], AttributeValues = [300] });
        var unit = battle.Spawn(Monster);
        void Give(int buff) => CombatRules.AddBuff(unit.ServerIdent, buff, 1, unit.ServerIdent, true);

        unit.SetCurrentHealth(500);
        Give(37);
        Assert.Equal((750, 1500), (unit.GetAttribute(EPA.CurrentHealth), unit.GetAttribute(EPA.Health)));
        battle.Run(1.2f);
        Assert.Equal((500, 1000), (unit.GetAttribute(EPA.CurrentHealth), unit.GetAttribute(EPA.Health)));

        Give(38);
        Give(28);
        Assert.False(unit.IsDead);
        unit.SetCurrentHealth(903_000);
        Give(28);
        Assert.False(unit.IsDead);
        unit.SetCurrentHealth(900_000);
        Give(28);
        Assert.True(unit.IsDead);
    }

    /// <summary>In rankings of damage it used to count as the full health of the boss.</summary>
    [Fact]
    public void A_finishing_blow_counts_as_the_damage_that_it_does()
    {
        battle.AddBuffs(new BuffConfig { Id = 28, Level = 1, AttributeNames = ["Kill"], AttributeValues = [300] });
        var level = battle.Open<DamageLevel>();
        var unit = battle.Spawn(Monster);
        unit.SetCurrentHealth(200);
        CombatRules.AddBuff(unit.ServerIdent, 28, 1, unit.ServerIdent, true);
        Assert.Equal((true, 200), (unit.IsDead, level.Damage));
    }

    [Fact]
    public void Rules_of_a_buff_react_to_events_when_all_their_conditions_hold()
    {
        battle.AddBuffs(Keep(6000, "", 0, 0), Keep(24, "Damage", 0, 1, stackMode: 1), Keep(25, "Damage", 0, 100, stackMode: 1));
        BattleFixture.SetRules(
            6000,
            new LogicGroup
            {
                Triggers = [new BuffAfterGiveDamageTrigger()],
                Conditions = [new AttackTypeCondition { AttackType = EAttackType.Attack }, new TriggerCountCondition { Count = 2 }],
                Actions =
                [
                    new AddBuffActionParams { BuffIdent = 24 }, new AddBuffActionParams { BuffIdent = 25, OwnerType = EBuffOwnerType.GIVE },
                ],
            },
            new LogicGroup
            {
                Triggers = [new BuffTimerTrigger { Delay = 500, Interval = 100, Loops = 3 }],
                Actions = [new AddBuffActionParams { BuffIdent = 24 }],
            });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        CombatRules.AddBuff(attacker.ServerIdent, 6000, 1, attacker.ServerIdent, true);
        foreach (var attack in (EAttackType[])[EAttackType.Attack, EAttackType.Skill, EAttackType.Skill, EAttackType.Attack, EAttackType.Attack])
            Strike(attacker, target, attack);
        Assert.Equal((101, 200), (attacker.GetAttribute(EPA.Damage), target.GetAttribute(EPA.Damage)));

        battle.Run(2);
        Assert.Equal(104, attacker.GetAttribute(EPA.Damage));
    }

    [Fact]
    public void Rules_of_a_buff_give_buffs_to_units_around_and_summon_helpers_up_to_a_maximum()
    {
        battle.AddBuffs(Keep(6400, "", 0, 0), Keep(24, "Damage", 0, 1));
        BattleFixture.SetRules(6400, new LogicGroup
        {
            Triggers = [new BuffPickupTrigger()],
            Actions =
            [
                new AddRangeBuffActionParams { BuffIdent = 24, Radius = 4, Camp = EUnitCamp.ENEMY },
                new SummonEntityActionParams { UnitIdent = Monster, MaxCount = 2 },
                new SummonEntityActionParams { UnitIdent = 404 }, new SummonBulletActionParams { BulletIdent = 404 },
            ],
        });
        var unit = battle.Spawn(Monster);
        var near = battle.Spawn(Monster, new Vector3(0, 0, 4.4f), EUnitCamp.FRIEND);
        var far = battle.Spawn(Monster, new Vector3(0, 0, 4.6f), EUnitCamp.FRIEND);
        CombatRules.AddBuff(unit.ServerIdent, 6400, 1, unit.ServerIdent, true);
        for (var i = 0; i < 3; i++) unit.RaisePickup();

        Assert.Equal((101, 100), (near.GetAttribute(EPA.Damage), far.GetAttribute(EPA.Damage)));
        var helpers = battle.Entities.Entities.Where(entity => entity.GetParent() == unit).ToList();
        Assert.Equal(2, helpers.Count);
        Assert.All(helpers, entity => Assert.InRange(entity.Transform.Position.Length(), 1, 3));
    }

    [Fact]
    public void A_rule_with_a_count_of_three_runs_at_every_third_event()
    {
        battle.AddBuffs(Keep(6120, "", 0, 0), Keep(24, "Damage", 0, 1));
        BattleFixture.SetRules(6120, new LogicGroup
        {
            Triggers = [new BuffPickupTrigger()], Conditions = [new TriggerCountCondition { Count = 3 }], Actions = [new AddBuffActionParams { BuffIdent = 24 }],
        });
        var unit = battle.Spawn(Monster);
        CombatRules.AddBuff(unit.ServerIdent, 6120, 1, unit.ServerIdent, true);
        Assert.Equal([100, 100, 101], Enumerable.Range(0, 3).Select(_ =>
        {
            unit.RaisePickup();
            return unit.GetAttribute(EPA.Damage);
        }));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Rules_on_a_kill_can_check_the_buffs_of_the_victim(bool isFinishedOff)
    {
        battle.AddBuffs(
            Keep(6110, "", 0, 0), Keep(24, "Damage", 0, 1), Keep(10, "", 0, 0, effect: EBuffEffectType.Burn), Keep(6650, "", 0, 0),
            new BuffConfig { Id = 28, Level = 1, AttributeNames = ["Kill"], AttributeValues = [300] });
        BattleFixture.SetRules(6650, new LogicGroup
        {
            Triggers = [new BuffAfterGiveDamageTrigger()],
            Actions = [new AddBuffActionParams { BuffIdent = 28, OwnerType = EBuffOwnerType.GIVE, SourceType = EBuffOwnerType.SELF }],
        });
        BattleFixture.SetRules(6110, new LogicGroup
        {
            Triggers = [new BuffKillerTrigger()],
            Conditions = [new CheckBuffSpecialTypeCondition { OwnerType = EBuffOwnerType.KILLER, EffectType = EBuffEffectType.Burn }],
            Actions = [new AddBuffActionParams { BuffIdent = 24 }],
        });
        var killer = battle.Spawn(Monster);
        var victim = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        CombatRules.AddBuff(killer.ServerIdent, 6110, 1, killer.ServerIdent, true);
        if (isFinishedOff) CombatRules.AddBuff(killer.ServerIdent, 6650, 1, killer.ServerIdent, true);
        CombatRules.AddBuff(victim.ServerIdent, 10, 1, killer.ServerIdent, true);
        victim.SetCurrentHealth(1);
        Strike(killer, victim, EAttackType.Attack);
        Assert.Equal((true, 101), (victim.IsDead, killer.GetAttribute(EPA.Damage)));
        battle.Run(0.1f);
        Assert.False(victim.Buffs!.HasEffect(EBuffEffectType.Burn));
    }

    [Fact]
    public void A_critical_chance_for_one_attack_is_removed_after_it_even_if_it_was_dodged()
    {
        battle.AddBuffs(new BuffConfig { Id = 4170, Level = 1, BuffType = 1, AttributeValues = [100] });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        CombatRules.AddBuff(attacker.ServerIdent, 4170, 1, attacker.ServerIdent, true);
        for (var i = 0; i < 2; i++) Strike(attacker, target, EAttackType.Attack);
        target.Buffs!.ApplyAttributeEffect(EPA.Dodge, 0, 1000, ECombatResult.NONE, 0, false);
        for (var i = 0; i < 5; i++) Strike(attacker, target, EAttackType.Attack);
        Assert.Equal(100, attacker.GetAttribute(EPA.CriticalProbability));
        attacker.Buffs!.EndBuff(4170);
        Assert.Equal(0, attacker.GetAttribute(EPA.CriticalProbability));
    }

    [Fact]
    public void A_buff_that_gives_itself_does_not_crash_the_game()
    {
        battle.AddBuffs(new BuffConfig { Id = 9, Level = 1 });
        BattleFixture.SetRules(9, new LogicGroup { Triggers = [new BuffCreateTrigger()], Actions = [new AddBuffActionParams { BuffIdent = 9 }] });
        var unit = battle.Spawn(Monster);
        CombatRules.AddBuff(unit.ServerIdent, 9, 1, unit.ServerIdent, true);
        Assert.False(unit.IsDead);
    }

    /// <summary>A hero's figure changes while another hero is called in.</summary>
    [Fact]
    public void An_effect_stays_on_its_unit_when_its_model_changes()
    {
        battle.AddBuffs(Keep(10, "", 0, 0));
        BattleFixture.SetRules(10, new LogicGroup
        {
            Triggers = [new BuffCreateTrigger()],
            Actions =
            [
                new PlayEffectActionParams
                {
                    EffectName = "fx/burn", BindType = EEffectBindType.SUB, StopMode = EEffectStopMode.ACTION, DummySlot = EDummySlotType.Fire,
                },
            ],
        });
        var unit = battle.Spawn(Monster, new Vector3(3, 0, 0));
        SetFigure(Roster.Figures.First());
        CombatRules.AddBuff(unit.ServerIdent, 10, 1, unit.ServerIdent, true);
        var flames = Scenes.Named("fx/burn")!.Transform;
        Assert.Equal(new Vector3(3, 0.7f, 0.6f), flames.Position);
        SetFigure(Roster.Figures.Last());
        unit.SetPosition(new Vector3(5, 0, 0));
        battle.Run(0.1f);
        Assert.Equal(new Vector3(5, 0.7f, 0.6f), flames.Position);

        void SetFigure(Figure figure)
        {
            unit.Model!.SetModel(new UnitConfig { ModelAsset = figure.Address, ModelScale = 1 });
            battle.Run(0.5f);
        }
    }

    [Fact]
    public void Hits_and_buffs_allocate_nothing()
    {
        battle.AddBuffs(
            Keep(11, "Damage", 0, 1, seconds: 0.1f),
            new BuffConfig { Id = 20, Level = 1, AttributeNames = ["CurrentShield"], AttributeValues = [5], ResultType = 11 },
            new BuffConfig { Id = 25, Level = 1, AttributeNames = ["Lightning"], AttributeRatios = [1], AttributeValues = [3] });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        Fight(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Fight(1000);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Fight(int rounds)
        {
            for (var i = 0; i < rounds; i++)
            {
                target.SetCurrentHealth(1000);
                Strike(attacker, target, EAttackType.Attack);
                for (var buff = 11; buff < 30; buff++) CombatRules.AddBuff(target.ServerIdent, buff, 1, attacker.ServerIdent, true);
                target.Buffs!.Tick(0.04f);
            }
        }
    }

    private static void Strike(BattleEntity attacker, BattleEntity target, EAttackType type) => CombatRules.ResolveHit(
        target.ServerIdent, attacker.ServerIdent, 1, ECombatResult.DAMAGE, type, EElementType.FIRE, 1000, 1000, 0);

    private static BuffConfig Keep(
        int id, string attribute, int ratio, int value, int level = 1, int stackMode = 0, float seconds = 0, EBuffEffectType effect = 0) => new()
        {
            Id = id, Level = level, BuffType = (int)EBuffType.Keep, Duration = (int)(seconds * 1000), StackMode = stackMode, EffectType = (int)effect,
            AttributeNames = attribute == "" ? [] : [attribute], AttributeRatios = [ratio], AttributeValues = [value],
        };

    private sealed class DamageLevel : GameLevel
    {
        public int Damage { get; private set; }

        public override bool OnDamage(BattleEntity target, BattleEntity attacker, int damage)
        {
            Damage += damage;
            return true;
        }
    }
}
