/*
 * Checks when a unit may cast the skills in its slots: after the cooldown, which the attack speed
 * shortens, in the order of an attack chain, and not during another action. Skills are put into
 * the fixture's tables before the monster that owns them is spawned, since it gets its slots from
 * there. The tests then let battle time pass and ask SkillSlots whether a cast is possible or try
 * one.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class SkillSlotTests : IDisposable
{
    private readonly BattleFixture battle = new();

    public void Dispose() => battle.Dispose();

    /// <summary>An attack speed of 1000 is normal. Battles run in steps of 0.04 seconds, so the skill is ready at the first step after its cooldown.</summary>
    [Theory]
    [InlineData(1000, 460, 0.48f)]
    [InlineData(3000, 330, 0.12f)]
    [InlineData(1500, 330, 0.24f)]
    public void Attack_speed_shortens_the_cooldown(int attackSpeed, int cooldown, float wait)
    {
        // Cooldowns are in milliseconds and are divided by the attack speed over 1000: 330 at 3000
        // are 110 ms, so the skill is ready at 0.12 s; 330 at 1500 are 220 ms, ready at 0.24 s.
        battle.Tables.With(Skill(1, cooldown));
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        // The speed comes from the level's data and has to be set before the level is opened.
        battle.Levels[0].AttackSpeed = attackSpeed;
        battle.Open<BattleFixture.TestLevel>();
        battle.Run(0.04f);
        var skills = battle.Spawn(BattleFixture.Monster).SkillSlots!;
        // One step before the expected time the skill must still be refused. A new unit has to
        // wait out its cooldown before the first cast, too.
        battle.Run(wait - 0.04f);
        Assert.False(skills.CanCastSlot(1));
        battle.Run(0.04f);
        Assert.True(skills.CanCastSlot(1));
    }

    [Fact]
    public void A_chain_of_attacks_goes_on_with_every_cast_and_then_starts_again()
    {
        battle.Tables.With(Skill(1, 500, next: 2), Skill(2, 500, next: 3), Skill(3, 500));
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        battle.Open<BattleFixture.TestLevel>();
        battle.Run(0.04f);
        var skills = battle.Spawn(BattleFixture.Monster).SkillSlots!;
        var cast = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            Assert.False(skills.CanCastSlot(1));
            battle.Run(0.48f);
            // 500 ms end between 0.48 s and 0.56 s. The refused attempt must not move the chain
            // on, or the list below would skip a skill.
            Assert.False(skills.TryCastNormalAttack());
            battle.Run(0.08f);
            Assert.True(skills.TryCastNormalAttack());
            cast.Add(skills.CurrentSkill!.Id);
        }
        Assert.Equal([1, 2, 3, 1, 2], cast);
    }

    /// <summary>Cards that react to skills must not react to a normal attack.</summary>
    [Fact]
    public void A_normal_attack_does_not_trigger_cards_for_skills()
    {
        const int card = 7, strength = 8;
        battle.Tables.With(Skill(1, 100), Skill(2, 100, group: SkillConfig.MainSkill));
        battle.DefineBuffs(BattleFixture.LastingBuff(card), BattleFixture.LastingBuff(strength));
        // The card answers the use of a skill by giving its owner the second buff, whose level
        // then shows whether the trigger fired.
        BattleFixture.SetRules(card, new LogicGroup { Triggers = [new BuffUseSkillTrigger()], Actions = [new AddBuffActionParams { BuffIdent = strength }] });
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        var unit = battle.Spawn(BattleFixture.Monster);
        unit.GiveBuff(card);
        battle.Run(0.2f);
        // Tuple parts are evaluated from left to right, so the cast is made before the buff level
        // is read.
        Assert.Equal((true, 0), (unit.SkillSlots!.TryCastNormalAttack(), BattleLogic.GetBuffLevel(unit, strength)));
        Assert.Equal((true, 1), (unit.SkillSlots.TryCastGroupTwoSkill(), BattleLogic.GetBuffLevel(unit, strength)));
    }

    [Fact]
    public void A_unit_cannot_attack_during_another_action()
    {
        battle.Tables.With(Skill(1, 100));
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER, new ActionDefinition { StateName = "Cast", Length = 0.4f, Transitions = [BattleFixture.AtEnd(1)] });
        var unit = battle.Spawn(BattleFixture.Monster);
        // This outlasts the cooldown of 100 ms, so the refusal below can only come from the
        // running action.
        battle.Run(0.2f);
        unit.ActionControl!.Play(NameHash.Of("Cast"), 1);
        Assert.False(unit.SkillSlots!.TryCastNormalAttack());
        battle.Run(0.6f);
        Assert.True(unit.SkillSlots.TryCastNormalAttack());
    }

    /// <summary>
    /// The skills belong to the fixture's monster. A next id of 0 ends a chain, after which it
    /// starts over with the first skill.
    /// </summary>
    private static SkillConfig Skill(int id, int cooldown, int next = 0, int group = SkillConfig.NormalAttack) =>
        new() { Id = id, Level = 1, OwnerId = BattleFixture.Monster, SlotGroup = group, Cooldown = cooldown, NextSkillId = next, ActionName = "Attack1" };
}
