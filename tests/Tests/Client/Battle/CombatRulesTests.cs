/*
 * Checks the arithmetic of fights: damage, shields, healing, elements, kills, friend and foe,
 * rescue from death, and experience. Most tests take a hero and a monster from SpawnOpponents,
 * change their attributes with Give, and let Strike deal a plain hit of 100, so that the health
 * lost shows the effect of one rule. Other tests call CombatRules directly to choose the kind of
 * damage or to skip the steps of a full hit. Buffs and level tables have to be defined before the
 * units that use them are spawned or given them. Coefficients and chances count in thousandths.
 */
using Client;
using Data;
using Xunit;
using EventHandler = Client.EventHandler;

namespace Tests;

public sealed class CombatRulesTests : IDisposable
{
    /// <summary>
    /// The card's ident also serves as the ident of a buff. Tests give a unit that buff, and its
    /// AttributeValues name the buff that a rescue grants.
    /// </summary>
    private const int SavedByTheWind = CardIds.SavedByTheWind, Invulnerable = BuffIds.Invulnerable;

    private readonly BattleFixture battle = new();

    /// <summary>
    /// The monster is built from a full config because it needs the element ICE, on which the
    /// element tests below rely.
    /// </summary>
    public CombatRulesTests()
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        battle.Define(new UnitConfig
        {
            Id = BattleFixture.Monster, ActionSetId = 2000, ActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Element = (int)EElementType.ICE,
        });
    }

    public void Dispose() => battle.Dispose();

    /// <summary>Health that a hit of 100 costs under each rule.</summary>
    public static TheoryData<string, int, (EPA, int)[], (EPA, int)[]> Hits => new()
    {
        { "nothing special", 100, [], [] },
        { "the minimum damage", 10, [], [(EPA.Defense, 95)] },
        { "defence and reduction", 56, [], [(EPA.Defense, 30), (EPA.ReductionCoefficient, 200)] },
        { "reduction broken by half", 63, [(EPA.ReductionBreakCoefficient, 500)], [(EPA.Defense, 30), (EPA.ReductionCoefficient, 200)] },
        { "an attacker who deals less damage", 70, [(EPA.DamageReductionCoefficient, 300)], [] },
        { "a critical hit against tenacity", 150, [(EPA.CriticalProbability, 1000), (EPA.CriticalDamage, 700)], [(EPA.Tenacity, 200)] },
        { "resistance to critical hits", 100, [(EPA.CriticalProbability, 1000)], [(EPA.CriticalResistanceProbability, 1000)] },
        { "dodged", 0, [], [(EPA.Dodge, 1000)] },
        { "a hit that cannot be dodged", 100, [(EPA.Hit, 1000)], [(EPA.Dodge, 1000)] },
    };

    [Theory, MemberData(nameof(Hits))]
    public void Each_rule_changes_the_damage_of_a_hit(string rule, int lostHealth, (EPA, int)[] attackerHas, (EPA, int)[] targetHas)
    {
        var (hero, monster) = SpawnOpponents();
        Give(hero, attackerHas);
        Give(monster, targetHas);
        Strike(hero, monster);
        // The label and the actual loss go into the message, so that a failing row can be told
        // from the others.
        Assert.True(lostHealth == 1000 - Health(monster), $"{rule}: {1000 - Health(monster)}");
    }

    [Fact]
    public void Shields_come_before_health_and_healing_ends_at_the_maximum()
    {
        var (hero, monster) = SpawnOpponents();
        // The shield of 150 takes the first hit whole and keeps 50. The second hit uses up those
        // 50 and passes the other 50 on to health.
        CombatRules.AddShield(monster.ServerIdent, 150);
        Strike(hero, monster);
        Assert.Equal((1000, 50), (Health(monster), monster.GetAttribute(EPA.CurrentShield)));
        Strike(hero, monster);
        Assert.Equal((950, 0), (Health(monster), monster.GetAttribute(EPA.CurrentShield)));

        Give(monster, (EPA.RevertHealthCoefficient, 500));
        // Healing is passed as negative damage. The coefficient of 500 adds half, so 20 becomes 30
        // and health rises from 950 to 980.
        CombatRules.ResolveHit(monster.ServerIdent, hero.ServerIdent, -20, ECombatResult.RECOVERY, 0, 0, 1000, 1000, 0);
        Assert.Equal(980, Health(monster));
        CombatRules.ApplyDamage(monster.ServerIdent, hero.ServerIdent, -20, ECombatResult.RECOVERY);
        Assert.Equal(1000, Health(monster));
    }

    [Fact]
    public void A_blinded_attacker_still_hits_a_target_that_dodges_often()
    {
        var (hero, monster) = SpawnOpponents();
        // Without a bound, this penalty would make each strike miss. The expected 160 to 240 hits
        // out of 400 mean that about half still land; the margin of 40 is four standard
        // deviations, so chance will hardly break the test.
        Give(hero, (EPA.Hit, -20_000));
        // The maximum is raised before current health is filled up, as 1000 health would not last
        // for 400 strikes.
        Give(monster, (EPA.Health, 1_000_000), (EPA.Dodge, 100));
        monster.SetCurrentHealth(1_000_000);
        for (var i = 0; i < 400; i++) Strike(hero, monster);
        Assert.InRange((1_000_000 - Health(monster)) / 100, 160, 240);
    }

    [Fact]
    public void One_hit_in_twenty_steals_life()
    {
        var (hero, monster) = SpawnOpponents();
        Give(hero, (EPA.AbsorbCoefficient, 100));
        Give(monster, (EPA.Health, 1_000_000));
        // The hero starts almost dead, so that he has room to heal. Even 39 thefts of 10 stay
        // below his maximum of 1000, which would otherwise cut the count short. On average 400
        // strikes give 20 thefts.
        hero.SetCurrentHealth(1);
        for (var i = 0; i < 400; i++) Strike(hero, monster);
        // He steals a tenth of the 100 damage each time.
        Assert.InRange((Health(hero) - 1) / 10, 9, 39);
    }

    [Fact]
    public void An_element_shield_loses_most_to_the_element_of_its_own_unit()
    {
        var (hero, monster) = SpawnOpponents();
        void HitWith(EElementType element) => CombatRules.ApplyElementDamage(monster.ServerIdent, hero.ServerIdent, 10, element);

        // The monster is of ICE. Fire damage of 10 costs it only 4, ice damage the full 10, which
        // leaves 986.
        HitWith(EElementType.FIRE);
        HitWith(EElementType.ICE);
        Assert.Equal(1000 - 4 - 10, Health(monster));

        Give(monster, (EPA.ElementShield, 100), (EPA.FireResistance, 500));
        // The 200 are cut to the maximum of 100 given just above. Ice then takes 10, wind 4, fire
        // 2 because of its resistance of one half, and damage without an element 4. Health stays
        // at 986 as long as the shield holds.
        CombatRules.AddElementShield(monster, 200);
        HitWith(EElementType.ICE);
        HitWith(EElementType.WIND);
        HitWith(EElementType.FIRE);
        HitWith(EElementType.NONE);
        Assert.Equal((986, 100 - 10 - 4 - 2 - 4), (Health(monster), monster.GetAttribute(EPA.CurrentElementShield)));

        // While the element shield stands, a plain strike of 100 costs only 10 health.
        Strike(hero, monster);
        Assert.Equal(976, Health(monster));
    }

    [Fact]
    public void Element_damage_can_kill()
    {
        var (hero, monster) = SpawnOpponents();
        CombatRules.ApplyElementDamage(monster.ServerIdent, hero.ServerIdent, 1000, EElementType.ICE);
        Assert.True(monster.IsDead);
        // GetKiller, called on the attacker, returns the unit that he has killed, not the one that
        // killed him.
        Assert.Equal(monster, hero.GetKiller());
    }

    [Fact]
    public void Helpers_are_never_enemies_of_their_master_or_of_each_other()
    {
        var (master, stranger) = SpawnOpponents();
        var helpers = Enumerable.Range(0, 2).Select(_ => battle.Spawn(BattleFixture.Monster)).ToArray();
        foreach (var helper in helpers) helper.SetParent(master);
        // In the camp BOTH, units fight everybody, so only the link to their parent can keep these
        // three from being enemies. The stranger has no such link and must be the one enemy that
        // each of them finds.
        foreach (var unit in helpers.Append(master).Append(stranger)) unit.SetCamp(EUnitCamp.BOTH);
        foreach (var unit in helpers.Append(master))
            Assert.Equal([stranger], battle.Entities.Entities.Where(other => other != unit && battle.Entities.MatchesCamp(unit, other, EUnitCamp.ENEMY)));
    }

    /// <summary>In a brawl, the shields and blessings of all heroes work for themselves, not only those of the player's hero.</summary>
    [Fact]
    public void A_unit_that_fights_everybody_is_its_own_friend()
    {
        var (hero, monster) = SpawnOpponents();
        foreach (var unit in new[] { hero, monster }) unit.SetCamp(EUnitCamp.BOTH);
        Assert.Equal([hero], battle.Entities.Entities.Where(other => battle.Entities.MatchesCamp(hero, other, EUnitCamp.FRIEND)));
    }

    /// <summary>Units are pooled. A new one must not be taken for the target that the same object was before.</summary>
    [Fact]
    public void A_new_unit_in_the_pooled_object_of_a_target_is_not_the_target()
    {
        var (hero, monster) = SpawnOpponents();
        hero.SetTarget(monster);
        SceneUnitPoolManager.Instance.Despawn(monster.ServerIdent);
        battle.Run(BattleFixture.Step);
        // Spawns until the pool hands out the monster's object again. Only then can the hero's old
        // reference point to a living unit that he never chose.
        Assert.Contains(monster, Enumerable.Range(0, 1000).Select(_ => battle.Spawn(BattleFixture.Monster)));
        Assert.Null(hero.GetTarget());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_unit_that_dies_during_a_hit_counts_as_one_kill_and_after_a_revival_as_another(bool isStruck)
    {
        // A share of 1000 lets the finishing blow kill at any health, so the monster dies although
        // it has lost only a little.
        battle.DefineBuffs(BattleFixture.FinishingBlow(share: 1000));
        battle.Levels[1] = new UnitLevelConfig { Id = BattleFixture.Monster, Level = 1, Health = 1000, RewardValue = 5 };
        var (hero, monster) = SpawnOpponents();
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        var kills = 0;
        hero.Subscribe(EntityEvent.ActionAddKiller, new EventHandler(() => kills++));
        // The handler kills the victim while the strike that called it is still being resolved,
        // either by a second damage or by the buff. When the strike goes on, it meets a unit that
        // is already dead and must not count it again.
        hero.Subscribe(EntityEvent.ActionOnAfterGiveDamage, new EventHandlerRef(
            (ref int _, ref ECombatResult _, EAttackType _, int _, BattleEntity victim) =>
            {
                if (isStruck) CombatRules.ApplyDamage(victim.ServerIdent, hero.ServerIdent, 1000, ECombatResult.DAMAGE);
                else victim.GiveBuff(BuffIds.FinishingBlow, hero);
            }));

        Strike(hero, monster);
        Assert.Equal((true, 1, monster), (monster.IsDead, kills, hero.GetKiller()));
        // The monster is worth 5 gold, so 10 here would mean that the kill was rewarded twice.
        Assert.Equal(5, hero.KillRecord!.Stats[ItemIds.Gold]);

        // Revival restores full health and makes the unit count as a new victim. The handler is
        // still subscribed and kills it again.
        CombatRules.ReviveUnit(monster.ServerIdent);
        Assert.Equal(1000, Health(monster));
        Strike(hero, monster);
        Assert.Equal(2, kills);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_card_against_death_saves_a_unit_from_one_deadly_hit(bool isBurning)
    {
        // The invulnerability has no God effect here, so it shows that the card has worked but
        // does not stop the last strike. That strike can then prove that the card helps only once.
        battle.DefineBuffs(
            new BuffConfig { Id = SavedByTheWind, Level = 1, BuffType = (int)EBuffType.Keep, AttributeValues = [Invulnerable, 1] },
            BattleFixture.LastingBuff(Invulnerable));
        var (hero, monster) = SpawnOpponents();
        monster.GiveBuff(SavedByTheWind);
        monster.SetCurrentHealth(5);
        // Burning reaches the target through ApplyDamage, a strike through ResolveHit, so both
        // ways have to lead to the rescue.
        if (isBurning) CombatRules.ApplyDamage(monster.ServerIdent, hero.ServerIdent, 100, ECombatResult.Burn);
        else Strike(hero, monster);
        Assert.Equal((5, false), (Health(monster), monster.IsDead));
        Assert.NotNull(monster.Buffs!.FindBuff(Invulnerable));
        Strike(hero, monster);
        Assert.True(monster.IsDead);
    }

    /// <summary>Hits that finish off weak heroes must not kill one whom the card has just saved.</summary>
    [Fact]
    public void The_card_against_death_also_saves_from_finishing_blows()
    {
        battle.DefineBuffs(
            new BuffConfig { Id = SavedByTheWind, Level = 1, BuffType = (int)EBuffType.Keep, AttributeValues = [Invulnerable, 1] },
            BattleFixture.LastingBuff(Invulnerable, effect: EBuffEffectType.God),
            BattleFixture.FinishingBlow(share: 150));
        var (hero, monster) = SpawnOpponents();
        monster.GiveBuff(SavedByTheWind);
        // 100 of 1000 health is below the share of 150, so the blow would kill.
        monster.SetCurrentHealth(100);
        monster.GiveBuff(BuffIds.FinishingBlow, hero);
        Assert.False(monster.IsDead);
        Assert.NotNull(monster.Buffs!.FindBuff(Invulnerable));

        // The second blow is stopped by the God effect, not by the card, which is already spent.
        // Once that buff is removed, the third blow kills.
        monster.GiveBuff(BuffIds.FinishingBlow, hero);
        Assert.False(monster.IsDead);
        CombatRules.RemoveBuff(monster.ServerIdent, Invulnerable);
        monster.GiveBuff(BuffIds.FinishingBlow, hero);
        Assert.True(monster.IsDead);
    }

    /// <summary>The card saves only from hits that would really kill, with critical damage, defence and elements counted.</summary>
    [Theory]
    [InlineData(500, 60, false)]
    [InlineData(1500, 140, true)]
    [InlineData(1000, 140, true, EPA.CriticalProbability)]
    [InlineData(1000, 90, false, EPA.Defense)]
    [InlineData(1000, 90, false, EPA.Dodge)]
    [InlineData(1000, 300, true, EPA.IceDamage)]
    public void The_card_against_death_is_used_up_only_by_a_hit_that_would_kill(int share, int health, bool isSpent, EPA attribute = EPA.Hit)
    {
        battle.DefineBuffs(
            new BuffConfig { Id = SavedByTheWind, Level = 1, BuffType = (int)EBuffType.Keep, AttributeValues = [Invulnerable, 1] },
            BattleFixture.LastingBuff(Invulnerable, effect: EBuffEffectType.God));
        var (hero, monster) = SpawnOpponents();
        // Defence and dodge belong to the target, the others to the attacker. The critical bonus
        // matters only in the row that makes hits critical.
        Give(attribute is EPA.Defense or EPA.Dodge ? monster : hero, (attribute, attribute == EPA.Defense ? 50 : 1000), (EPA.CriticalDamage, 500));
        monster.GiveBuff(SavedByTheWind);
        monster.SetCurrentHealth(health);
        CombatRules.ResolveHit(monster.ServerIdent, hero.ServerIdent, 100, ECombatResult.DAMAGE, EAttackType.Attack, EElementType.ICE, share, 1000, 0);
        Assert.Equal((isSpent, false), (monster.Buffs!.FindBuff(Invulnerable) is not null, monster.IsDead));
        // A rescue cancels the whole hit, so health has to stay as it was and not drop to 1.
        if (isSpent) Assert.Equal(health, Health(monster));
    }

    [Fact]
    public void Experience_raises_a_hero_by_one_level_at_a_time_up_to_the_last()
    {
        battle.Open<BattleFixture.TestLevel>();
        battle.Tables.With(
            new AttributeSet { Id = BattleFixture.Hero, Level = 1, ExpToNextLevel = 10 },
            new AttributeSet { Id = BattleFixture.Hero, Level = 2, ExpToNextLevel = 10 },
            new AttributeSet { Id = BattleFixture.Hero, Level = 3, ExpToNextLevel = 10 });
        var hero = battle.Spawn(BattleFixture.Hero);
        Give(hero, (EPA.RevertExpCoefficient, 500));
        // Each entry holds the experience added, then the level and the rest expected. With the
        // bonus of one half, 4 counts as 6 and 20 as 30. The sum of 36 pays 10 for one level and
        // keeps 26, although that would do for another. The next call adds nothing, but still
        // raises the hero to level 3, where the rest is dropped.
        foreach (var (exp, level, left) in ((int, int, int)[])[(4, 1, 6), (20, 2, 26), (0, 3, 0), (50, 3, 0)])
        {
            CombatRules.AddExp(hero.ServerIdent, exp, true);
            Assert.Equal((level, left), (hero.Level, hero.GetAttribute(EPA.CurrentExp)));
        }
    }

    /// <summary>
    /// The hero stands at the origin and the monster 3 units ahead, in the default camp, so that
    /// they are enemies.
    /// </summary>
    private (BattleEntity Hero, BattleEntity Monster) SpawnOpponents() =>
        (battle.Spawn(BattleFixture.Hero, camp: EUnitCamp.FRIEND), battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 3)));

    private static void Give(BattleEntity unit, params ReadOnlySpan<(EPA, int)> attributes)
    {
        foreach (var (attribute, value) in attributes) unit.ChangeAttribute(attribute, value);
    }

    private static int Health(BattleEntity unit) => unit.GetAttribute(EPA.CurrentHealth);

    /// <summary>
    /// Uses no element and a full share of 1000, so that an ordinary target loses exactly 100
    /// health.
    /// </summary>
    private static void Strike(BattleEntity attacker, BattleEntity target) => CombatRules.ResolveHit(
        target.ServerIdent, attacker.ServerIdent, 100, ECombatResult.DAMAGE, EAttackType.Attack, EElementType.NONE, 1000, 1000, 0);
}
