/*
 * Checks how buffs behave in a battle: their levels, times and stacking, who may receive them,
 * what they do to damage and health, and which rules they run on events. Each test defines its
 * buffs first, then spawns units, gives buffs through GiveBuff or CombatRules, and compares
 * attributes with numbers that follow from the fixture's base of 1000 health and 100 damage. The
 * order matters, because the first spawn opens the level and writes the unit tables. Time stands
 * still unless a test calls Run or ticks the buffs itself, so what is checked before that has
 * happened at once.
 */
using Client;
using Content;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class BuffTests : IDisposable
{
    /// <summary>
    /// These ids have to match the constructor, which defines Monster + grade * 1000 for the grades
    /// 0 to 2.
    /// </summary>
    private const int Monster = BattleFixture.Monster, Elite = 3000, Boss = 4000;

    /// <summary>A buff that stands for a card: the test decides what it does.</summary>
    private const int Card = 6000;

    /// <summary>
    /// The test framework creates a new instance of this class for each test case, so each one
    /// starts with a fresh battle and Dispose clears it away.
    /// </summary>
    private readonly BattleFixture battle = new();

    /// <summary>
    /// Defines the three units before any test spawns one, since opening the level writes the unit
    /// tables. The grades 0, 1 and 2 become the ids 2000, 3000 and 4000, and all three share one
    /// action set.
    /// </summary>
    public BuffTests()
    {
        // The elite is immune to all buffs except the stun.
        for (var grade = 0; grade < 3; grade++)
        {
            battle.Define(new UnitConfig
            {
                Id = Monster + grade * 1000, ActionSetId = 1, ActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Grade = grade,
                BuffImmunity = grade == 1 ? -2 : 0, BuffWhitelist = [BuffIds.Dizzy],
            });
        }
    }

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// Renewing a buff moves it to its next level if there is a row for it. The first gift makes
    /// 100 * 1.2 + 5 = 125, the second uses level 2 and makes 100 * 1.5 = 150, and the third finds
    /// no higher row and leaves 150. The stacking buff adds 7 with each gift on top of that, which
    /// gives 157 and 164. After 1.2 seconds all of them have run out.
    /// </summary>
    [Fact]
    public void Buffs_change_attributes_by_their_level_until_they_end()
    {
        const int restarting = 1, stacking = 2;
        battle.DefineBuffs(
            BattleFixture.LastingBuff(restarting, "Damage", ratio: 200, value: 5, seconds: 1), BattleFixture.LastingBuff(restarting, "Damage", ratio: 500, level: 2, seconds: 1),
            BattleFixture.LastingBuff(stacking, "Damage", value: 7, stackMode: BuffConfig.AddSecond, seconds: 1));
        var unit = battle.Spawn(Monster);
        Assert.Equal([125, 150, 150], Enumerable.Range(0, 3).Select(_ => After(unit, restarting)));
        Assert.Equal([157, 164], Enumerable.Range(0, 2).Select(_ => After(unit, stacking)));
        battle.Run(1.2f);
        Assert.Equal(100, unit.GetAttribute(EPA.Damage));

        // Select calls this only while the assertion walks through the sequence, so each gift is
        // followed at once by its own reading.
        static int After(BattleEntity unit, int buff)
        {
            unit.GiveBuff(buff);
            return unit.GetAttribute(EPA.Damage);
        }
    }

    /// <summary>
    /// The same stun of 2 seconds is given to each grade, and the expected time is what is left of
    /// it: all of it, half of it, or 0.1 seconds.
    /// </summary>
    [Theory]
    [InlineData(Monster, 2)]
    [InlineData(Elite, 1)]
    [InlineData(Boss, 0.1f)]
    public void Elites_and_bosses_are_stunned_for_a_shorter_time(int kind, float seconds)
    {
        battle.DefineBuffs(
            BattleFixture.LastingBuff(BuffIds.Dizzy, seconds: 2, effect: EBuffEffectType.Dizzy), BattleFixture.LastingBuff(BuffIds.Strong, "Damage", ratio: 1000));
        var unit = battle.Spawn(kind);
        unit.GiveBuff(BuffIds.Dizzy);
        // The two checks lie 0.08 seconds before and after the expected end, for the elite at 0.92
        // and 1.08 seconds. This leaves room for time that advances in whole steps.
        battle.Run(seconds - 0.08f);
        Assert.True(unit.Buffs!.HasEffect(EBuffEffectType.Dizzy));
        battle.Run(0.16f);
        Assert.False(unit.Buffs!.HasEffect(EBuffEffectType.Dizzy));

        // The elite's whitelist holds only the stun, so this buff does not reach it and its damage
        // stays 100. The ratio of 1000 per mille doubles the damage of the others to 200.
        unit.GiveBuff(BuffIds.Strong);
        Assert.Equal(kind == Elite ? 100 : 200, unit.GetAttribute(EPA.Damage));
    }

    [Fact]
    public void A_stage_gives_each_side_its_own_buffs()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Strong), BattleFixture.LastingBuff(BuffIds.Weak));
        // The row carries the id of the stage that the fixture opens, and it has to be there
        // before Open.
        battle.Tables.With(new LevelStageConfig { Id = 1, FriendBuffs = [BuffIds.Strong], EnemyBuffs = [BuffIds.Weak] });
        battle.Open<BattleFixture.TestLevel>();
        // Units are spawned through CombatRules because the team is chosen there; the fixture's
        // Spawn only sets a camp. Each pair holds the levels of Strong and Weak, so (1, 0) means
        // that Blue got Strong alone.
        Assert.Equal([(1, 0), (0, 1)], new[] { ETeam.Blue, ETeam.Red }
            .Select(team => CombatRules.SpawnUnit(Monster, 0, default, 0, team, 0, null)!.Entity)
            .Select(unit => (BattleLogic.GetBuffLevel(unit, BuffIds.Strong), BattleLogic.GetBuffLevel(unit, BuffIds.Weak))));
    }

    /// <summary>
    /// The foe stands as near as the friend, 2 units away, so only its camp can keep the buff from
    /// it. The far friend has the right camp but stands 9 units away, beyond the radius of 3.
    /// </summary>
    [Fact]
    public void A_buff_for_an_area_reaches_only_the_chosen_side_within_its_radius()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Strong));
        var unit = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        var friend = battle.Spawn(Monster, new Vector3(2, 0, 0), EUnitCamp.FRIEND);
        var foe = battle.Spawn(Monster, new Vector3(-2, 0, 0));
        var far = battle.Spawn(Monster, new Vector3(9, 0, 0), EUnitCamp.FRIEND);
        BattleLogic.AddRangeBuff(unit, unit, BuffIds.Strong, level: 1, radius: 3, EUnitCamp.FRIEND);
        Assert.Equal([1, 0, 0], new[] { friend, foe, far }.Select(entity => BattleLogic.GetBuffLevel(entity, BuffIds.Strong)));
    }

    [Fact]
    public void A_dead_hero_gets_no_buffs()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Strong));
        // The hero is not among the units of the constructor and has to be defined before the
        // first spawn.
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var hero = battle.Spawn(BattleFixture.Hero);
        hero.Die();
        CombatRules.AddBuff(hero.ServerIdent, BuffIds.Strong, level: 1, hero.ServerIdent, skipDead: true);
        Assert.Equal(0, BattleLogic.GetBuffLevel(hero, BuffIds.Strong));
    }

    /// <summary>The target takes two hits of 100 each, and more if the attacker's card applies to them.</summary>
    [Theory]
    [InlineData("attacks", 320, BuffConfig.OfAttacks, Card, Monster, EAttackType.Attack)]
    [InlineData("attacks, no skills", 200, BuffConfig.OfAttacks, Card, Monster, EAttackType.Skill)]
    [InlineData("skills", 320, BuffConfig.OfSkills, Card, Monster, EAttackType.Skill)]
    [InlineData("skills, no attacks", 200, BuffConfig.OfSkills, Card, Monster, EAttackType.Attack)]
    [InlineData("elites", 300, 0, CardIds.GiantHunter, Elite, EAttackType.Attack)]
    [InlineData("bosses", 300, 0, CardIds.GiantHunter, Boss, EAttackType.Attack)]
    [InlineData("nobody else", 200, 0, CardIds.GiantHunter, Monster, EAttackType.Attack)]
    [InlineData("the first bite", 250, 0, CardIds.FirstBite, Monster, EAttackType.Attack)]
    public void A_card_strengthens_only_the_hits_that_it_names(string hits, int lostHealth, int rule, int card, int victim, EAttackType type)
    {
        // A bonus rule holds the kind of hit, a ratio per mille and a fixed number: 100 + 50 % +
        // 10 = 160, and two such hits cost 320. The cards without a rule take their 500 per mille
        // from AttributeRatios. Giant hunter makes 150 of each hit, 300 in all, while the first
        // bite strengthens only one of the two, 150 + 100 = 250.
        battle.DefineBuffs(new BuffConfig
        {
            Id = card, Level = 1, BuffType = (int)EBuffType.Keep, AttributeRatios = [500], DamageBonusRule = rule == 0 ? [] : [rule, 500, 10],
        });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(victim, camp: EUnitCamp.FRIEND);
        attacker.GiveBuff(card);
        for (var i = 0; i < 2; i++) CombatRules.ResolveHit(target.ServerIdent, attacker.ServerIdent, 100, ECombatResult.DAMAGE, type, EElementType.NONE, 1000, 0, 0);
        // The name of the case is compared along with the health, so that a failure shows which
        // case it was.
        Assert.Equal((hits, 1000 - lostHealth), (hits, target.GetAttribute(EPA.CurrentHealth)));
    }

    /// <summary>The damage of a hero with the best of everything, and 90 affixes that strengthen his main skill. It must not overflow.</summary>
    [Fact]
    public void The_bonus_on_the_strongest_possible_hit_does_not_overflow()
    {
        // 350,000 * 9000 is 3,150,000,000, more than the 2,147,483,647 that an int can hold. A
        // product that wrapped round would be negative, and the target would survive a hit that
        // should take ten times 350,000.
        battle.DefineBuffs(new BuffConfig { Id = Card, Level = 1, BuffType = (int)EBuffType.Keep, DamageBonusRule = [BuffConfig.OfSkills, 9000, 0] });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        attacker.GiveBuff(Card);
        CombatRules.ResolveHit(target.ServerIdent, attacker.ServerIdent, 350_000, ECombatResult.DAMAGE, EAttackType.Skill, EElementType.NONE, 1000, 0, 0);
        Assert.True(target.IsDead);
    }

    /// <summary>
    /// The poison takes 200 per mille of the attacker's damage, 20 health each time. It hurts at 0,
    /// 1 and 2 seconds; a fourth time at 3 seconds would lie beyond its duration of 2.5 seconds.
    /// The waits add up to 0.04, 0.94, 1.14, 2.14 and 4.14 seconds, so they look just before and
    /// after the second hit and long after the end.
    /// </summary>
    [Fact]
    public void Poison_hurts_at_once_and_then_after_each_interval()
    {
        battle.DefineBuffs(new BuffConfig
        {
            Id = BuffIds.Poisoned, Level = 1, BuffType = (int)EBuffType.Keep, Duration = 2500, Interval = 1000, ResultType = (int)ECombatResult.POISON,
            AttributeNames = ["BaseDamage"], AttributeRatios = [200],
        });
        var unit = battle.Spawn(Monster);
        var attacker = battle.Spawn(Monster);
        unit.GiveBuff(BuffIds.Poisoned, attacker);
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
        // Strong raises one attacker's damage from 100 to 1000, and 200 per mille of that is 200.
        // In the 1.2 seconds of the test the poison hurts twice. With the strong one first that
        // costs 200 + 200, because the weak renewal must not lower it; with the weak one first it
        // costs 20 + 200.
        battle.DefineBuffs(
            new BuffConfig
            {
                Id = BuffIds.Poisoned, Level = 1, BuffType = (int)EBuffType.Keep, Duration = 2500, Interval = 1000,
                AttributeNames = ["BaseDamage"], AttributeRatios = [200],
            },
            BattleFixture.LastingBuff(BuffIds.Strong, "Damage", value: 900));
        var unit = battle.Spawn(Monster);
        var (strong, weak) = (battle.Spawn(Monster), battle.Spawn(Monster));
        strong.GiveBuff(BuffIds.Strong);
        foreach (var attacker in isStrongFirst ? [strong, weak] : new[] { weak, strong })
        {
            unit.GiveBuff(BuffIds.Poisoned, attacker);
            battle.Run(0.6f);
        }
        Assert.Equal(health, unit.GetAttribute(EPA.CurrentHealth));
    }

    /// <summary>
    /// Current health moves with the maximum in both directions: 500 of 1000 becomes 750 of 1500,
    /// and 500 of 1000 again once the buff has ended.
    /// </summary>
    [Fact]
    public void A_new_maximum_keeps_the_share_of_health()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Healthy, "Health", ratio: 500, seconds: 1));
        var unit = battle.Spawn(Monster);
        unit.SetCurrentHealth(500);
        unit.GiveBuff(BuffIds.Healthy);
        Assert.Equal((750, 1500), (unit.GetAttribute(EPA.CurrentHealth), unit.GetAttribute(EPA.Health)));
        battle.Run(1.2f);
        Assert.Equal((500, 1000), (unit.GetAttribute(EPA.CurrentHealth), unit.GetAttribute(EPA.Health)));
    }

    /// <summary>A thousand times the health of this boss does not fit into an int.</summary>
    [Theory]
    [InlineData(3_000_000, false)]
    [InlineData(903_000, false)]
    [InlineData(900_000, true)]
    public void A_finishing_blow_kills_only_weak_units(int health, bool isDeadly)
    {
        // The maximum becomes 1000 + 2,999,000 = 3,000,000, and 300 per mille of it is 900,000. So
        // 900,000 is just low enough to die, and 903,000 is not. At full health, 3,000,000 * 1000
        // would wrap round to a negative int and look like a share below 300, which would kill a
        // healthy boss.
        battle.DefineBuffs(BattleFixture.FinishingBlow(share: 300));
        var boss = battle.Spawn(Boss);
        boss.ChangeAttribute(EPA.Health, 2_999_000);
        // Health is set after the maximum, so that the change of the maximum cannot alter the
        // number under test.
        boss.SetCurrentHealth(health);
        boss.GiveBuff(BuffIds.FinishingBlow);
        Assert.Equal(isDeadly, boss.IsDead);
    }

    /// <summary>Rankings of damage must not count the boss's full health instead.</summary>
    [Fact]
    public void A_finishing_blow_counts_as_the_damage_that_it_does()
    {
        battle.DefineBuffs(BattleFixture.FinishingBlow(share: 300));
        // The level has to be opened before the first spawn, which would otherwise open a
        // TestLevel that does not count damage.
        var level = battle.Open<DamageLevel>();
        var unit = battle.Spawn(Monster);
        // 200 of 1000 is below the limit of 300 per mille, so the blow kills and has to be
        // reported as 200.
        unit.SetCurrentHealth(200);
        unit.GiveBuff(BuffIds.FinishingBlow);
        Assert.Equal((true, 200), (unit.IsDead, level.Damage));
    }

    /// <summary>
    /// Covers two groups of rules on one card. The first answers every second normal attack, the
    /// second runs on a timer, and the buffs they give stack so that each run can be read from the
    /// damage.
    /// </summary>
    [Fact]
    public void Rules_of_a_buff_react_to_events_when_all_their_conditions_hold()
    {
        const int onAttacker = 24, onTarget = 25;
        battle.DefineBuffs(
            BattleFixture.LastingBuff(Card), BattleFixture.LastingBuff(onAttacker, "Damage", value: 1, stackMode: BuffConfig.AddSecond),
            BattleFixture.LastingBuff(onTarget, "Damage", value: 100, stackMode: BuffConfig.AddSecond));
        BattleFixture.SetRules(
            Card,
            new LogicGroup
            {
                Triggers = [new BuffAfterGiveDamageTrigger()],
                Conditions = [new AttackTypeCondition { AttackType = EAttackType.Attack }, new TriggerCountCondition { Count = 2 }],
                Actions =
                [
                    new AddBuffActionParams { BuffIdent = onAttacker }, new AddBuffActionParams { BuffIdent = onTarget, OwnerType = EBuffOwnerType.GIVE },
                ],
            },
            new LogicGroup
            {
                Triggers = [new BuffTimerTrigger { Delay = 500, Interval = 100, Loops = 3 }],
                Actions = [new AddBuffActionParams { BuffIdent = onAttacker }],
            });
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        attacker.GiveBuff(Card);
        // Only the first, fourth and fifth strike are of the right type. The fourth is the second
        // that counts, so the rule runs once: the attacker gets 1 more damage and the target 100
        // more, because GIVE points the action at the unit that was hit. No time has passed yet,
        // so the timer has added nothing.
        foreach (var attack in (EAttackType[])[EAttackType.Attack, EAttackType.Skill, EAttackType.Skill, EAttackType.Attack, EAttackType.Attack])
            Strike(attacker, target, attack);
        Assert.Equal((101, 200), (attacker.GetAttribute(EPA.Damage), target.GetAttribute(EPA.Damage)));

        // The timer runs three times after its delay, well within 2 seconds, and each run adds 1
        // to the 101.
        battle.Run(2);
        Assert.Equal(104, attacker.GetAttribute(EPA.Damage));
    }

    /// <summary>
    /// The buff's owner stands in the ENEMY camp by default, and yet its action for ENEMY reaches a
    /// unit of the FRIEND camp: the camp in a rule is seen from the owner.
    /// </summary>
    [Fact]
    public void Rules_of_a_buff_give_buffs_to_units_around_and_summon_helpers_up_to_a_maximum()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(Card), BattleFixture.LastingBuff(BuffIds.Strong, "Damage", value: 1));
        BattleFixture.SetRules(Card, new LogicGroup
        {
            Triggers = [new BuffPickupTrigger()],
            Actions =
            [
                new AddRangeBuffActionParams { BuffIdent = BuffIds.Strong, Radius = 4, Camp = EUnitCamp.ENEMY },
                new SummonEntityActionParams { UnitIdent = Monster, MaxCount = 2 },
                // Units and bullets that do not exist are left out.
                new SummonEntityActionParams { UnitIdent = 404 }, new SummonBulletActionParams { BulletIdent = 404 },
            ],
        });
        var unit = battle.Spawn(Monster);
        // The action's radius is 4, but a unit at 4.4 still counts as within reach and one at 4.6
        // does not. The limit is therefore not simply the distance between the two positions.
        var near = battle.Spawn(Monster, new Vector3(0, 0, 4.4f), EUnitCamp.FRIEND);
        var far = battle.Spawn(Monster, new Vector3(0, 0, 4.6f), EUnitCamp.FRIEND);
        unit.GiveBuff(Card);
        // Three pickups show both limits. Strong restarts instead of stacking, so the near unit
        // stays at 101, and the third pickup summons no one because two helpers are there already.
        for (var i = 0; i < 3; i++) unit.RaisePickup();

        Assert.Equal((101, 100), (near.GetAttribute(EPA.Damage), far.GetAttribute(EPA.Damage)));
        var helpers = battle.Entities.Entities.Where(entity => entity.GetParent() == unit).ToList();
        Assert.Equal(2, helpers.Count);
        // The owner stands at the origin, so the length of a helper's position is its distance
        // from the owner.
        Assert.All(helpers, entity => Assert.InRange(entity.Transform.Position.Length(), 1, 3));
    }

    /// <summary>
    /// The first two pickups only advance the count and leave the damage at 100; the third runs the
    /// action, which makes it 101.
    /// </summary>
    [Fact]
    public void A_rule_with_a_count_of_three_runs_at_every_third_event()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(Card), BattleFixture.LastingBuff(BuffIds.Strong, "Damage", value: 1));
        BattleFixture.SetRules(Card, new LogicGroup
        {
            Triggers = [new BuffPickupTrigger()], Conditions = [new TriggerCountCondition { Count = 3 }],
            Actions = [new AddBuffActionParams { BuffIdent = BuffIds.Strong }],
        });
        var unit = battle.Spawn(Monster);
        unit.GiveBuff(Card);
        Assert.Equal([100, 100, 101], Enumerable.Range(0, 3).Select(_ =>
        {
            unit.RaisePickup();
            return unit.GetAttribute(EPA.Damage);
        }));
    }

    /// <summary>
    /// The victim dies either from the strike alone or with a finishing blow that another rule adds
    /// to it. In both cases its burning has to be still readable when the killer's rules are
    /// checked, or the killer would not get Strong.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Rules_on_a_kill_can_check_the_buffs_of_the_victim(bool isFinishedOff)
    {
        const int finisher = 6001;
        battle.DefineBuffs(
            BattleFixture.LastingBuff(Card), BattleFixture.LastingBuff(BuffIds.Strong, "Damage", value: 1),
            BattleFixture.LastingBuff(BuffIds.Burning, effect: EBuffEffectType.Burn),
            BattleFixture.LastingBuff(finisher), BattleFixture.FinishingBlow(share: 300));
        BattleFixture.SetRules(finisher, new LogicGroup
        {
            Triggers = [new BuffAfterGiveDamageTrigger()],
            Actions = [new AddBuffActionParams { BuffIdent = BuffIds.FinishingBlow, OwnerType = EBuffOwnerType.GIVE, SourceType = EBuffOwnerType.SELF }],
        });
        BattleFixture.SetRules(Card, new LogicGroup
        {
            Triggers = [new BuffKillerTrigger()],
            Conditions = [new CheckBuffSpecialTypeCondition { OwnerType = EBuffOwnerType.KILLER, EffectType = EBuffEffectType.Burn }],
            Actions = [new AddBuffActionParams { BuffIdent = BuffIds.Strong }],
        });
        var killer = battle.Spawn(Monster);
        var victim = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        killer.GiveBuff(Card);
        if (isFinishedOff) killer.GiveBuff(finisher);
        victim.GiveBuff(BuffIds.Burning, killer);
        victim.SetCurrentHealth(1);
        Strike(killer, victim, EAttackType.Attack);
        Assert.Equal((true, 101), (victim.IsDead, killer.GetAttribute(EPA.Damage)));
        // The burning has no duration, so it can only have ended because its owner died.
        battle.Run(0.1f);
        Assert.False(victim.Buffs!.HasEffect(EBuffEffectType.Burn));
    }

    /// <summary>
    /// The card's 100 has to show up exactly once after seven strikes. If the chance of an earlier
    /// attack were not taken back, be it a hit or a dodge, the sum would grow beyond 100. Ending
    /// the buff then has to bring the chance back to 0.
    /// </summary>
    [Fact]
    public void A_critical_chance_for_one_attack_is_removed_after_it_even_if_it_was_dodged()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(CardIds.KeenEye, value: 100));
        var attacker = battle.Spawn(Monster);
        var target = battle.Spawn(Monster, camp: EUnitCamp.FRIEND);
        attacker.GiveBuff(CardIds.KeenEye);
        for (var i = 0; i < 2; i++) Strike(attacker, target, EAttackType.Attack);
        target.ChangeAttribute(EPA.Dodge, 1000);
        for (var i = 0; i < 5; i++) Strike(attacker, target, EAttackType.Attack);
        Assert.Equal(100, attacker.GetAttribute(EPA.CriticalProbability));
        attacker.Buffs!.EndBuff(CardIds.KeenEye);
        Assert.Equal(0, attacker.GetAttribute(EPA.CriticalProbability));
    }

    /// <summary>
    /// Creating the buff triggers a rule that gives the same buff again. Without a limit this would
    /// recurse until the stack overflows, which ends the whole process and cannot be caught.
    /// Reaching the assertion is thus the real check.
    /// </summary>
    [Fact]
    public void A_buff_that_gives_itself_does_not_crash_the_game()
    {
        battle.DefineBuffs(new BuffConfig { Id = Card, Level = 1 });
        BattleFixture.SetRules(Card, new LogicGroup { Triggers = [new BuffCreateTrigger()], Actions = [new AddBuffActionParams { BuffIdent = Card }] });
        var unit = battle.Spawn(Monster);
        unit.GiveBuff(Card);
        Assert.False(unit.IsDead);
    }

    /// <summary>A hero's figure changes while another hero is called in.</summary>
    [Fact]
    public void An_effect_stays_on_its_unit_when_its_model_changes()
    {
        // The flames sit 0.7 above and 0.6 in front of the unit. They are looked up once and the
        // same transform is checked again later, so the effect has to survive the change of the
        // model and follow the unit from x = 3 to x = 5 with an unchanged offset.
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Burning));
        BattleFixture.SetRules(BuffIds.Burning, new LogicGroup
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
        unit.GiveBuff(BuffIds.Burning);
        var flames = Scenes.Named("fx/burn")!.Transform;
        Assert.Equal(new Vector3(3, 0.7f, 0.6f), flames.Position);
        SetFigure(Roster.Figures.Last());
        unit.SetPosition(new Vector3(5, 0, 0));
        battle.Run(0.1f);
        Assert.Equal(new Vector3(5, 0.7f, 0.6f), flames.Position);

        // Changes only the look of the unit, not its table row, and runs half a second so that the
        // change has taken place before the test goes on.
        void SetFigure(Figure figure)
        {
            unit.Model!.SetModel(new UnitConfig { ModelAsset = figure.Address, ModelScale = 1 });
            battle.Run(0.5f);
        }
    }

    /// <summary>
    /// The first 100 rounds are not measured: they let one-time allocations happen, such as those
    /// for collections that grow. The 1000 rounds after them must not add a single byte on this
    /// thread.
    /// </summary>
    [Fact]
    public void Hits_and_buffs_allocate_nothing()
    {
        battle.DefineBuffs(
            BattleFixture.LastingBuff(BuffIds.Strong, "Damage", value: 1, seconds: 0.1f),
            new BuffConfig { Id = BuffIds.Shield, Level = 1, AttributeNames = ["CurrentShield"], AttributeValues = [5], ResultType = (int)ECombatResult.SHIELD },
            new BuffConfig { Id = BuffIds.Lightning, Level = 1, AttributeNames = ["Lightning"], AttributeRatios = [1], AttributeValues = [3] });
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
                // Health is refilled in each round, because a dead target would no longer go
                // through the code that is measured.
                target.SetCurrentHealth(1000);
                Strike(attacker, target, EAttackType.Attack);
                // The span matters: an array in its place would be allocated in each round and
                // spoil the count.
                foreach (var buff in (ReadOnlySpan<int>)[BuffIds.Strong, BuffIds.Shield, BuffIds.Lightning]) target.GiveBuff(buff, attacker);
                // Moves on only the target's buffs. Running the battle would step the whole
                // program and count its allocations too.
                target.Buffs!.Tick(0.04f);
            }
        }
    }

    /// <summary>
    /// Deals just 1 damage, so that a unit with full health survives a series of strikes and the
    /// tests can read the effects of rules and cards instead.
    /// </summary>
    private static void Strike(BattleEntity attacker, BattleEntity target, EAttackType type) => CombatRules.ResolveHit(
        target.ServerIdent, attacker.ServerIdent, 1, ECombatResult.DAMAGE, type, EElementType.FIRE, 1000, 1000, 0);

    /// <summary>
    /// Adds up the damage that is reported to the level, so that a test can compare the sum with
    /// the health that was really lost.
    /// </summary>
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
