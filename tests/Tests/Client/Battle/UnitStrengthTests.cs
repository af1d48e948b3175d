/*
 * Checks the attributes with which units enter a battle. The constructor defines the kinds of
 * units and their level rows, and the tests spawn units through CombatRules.SpawnUnit and compare
 * the attributes with values worked out from these rows. Monsters and pets grow with the index at
 * which they are spawned, a double depends on its original, and a hero on the data of his player.
 */
using Client;
using Data;
using Xunit;

namespace Tests;

public sealed class UnitStrengthTests : IDisposable
{
    private const int Monster = BattleFixture.Monster, Double = UnitIds.Double, Hero = BattleFixture.Hero, Skin = 1001, Pet = 10000;

    private readonly BattleFixture battle = new();

    public UnitStrengthTests()
    {
        battle.Define(Monster, EUnitType.MONSTER);
        battle.Define(Double, EUnitType.MONSTER);
        battle.Define(Pet, EUnitType.PET);
        battle.Define(Hero, EUnitType.PLAYER);
        battle.Define(Skin, EUnitType.PLAYER);
        battle.Open<BattleFixture.TestLevel>();
        // The odd numbers are chosen so that rounding and the source of a value show in the
        // results. Halves such as 0.5 and -2.5 tell the ways of rounding apart, and the double's
        // own health of 7 must not turn up.
        battle.Tables.With(
            new UnitLevelConfig
            {
                Id = Monster, Level = 1, Health = 1001, MoveSpeed = 3000,
                HealthGrowth = 0.5f, DamageGrowth = -2.5f, DefenseGrowth = 0.1f, FireDamageGrowth = 2,
            },
            new UnitLevelConfig { Id = Double, Level = 1, Health = 7, HealthGrowth = 9, Hit = 3 },
            new UnitLevelConfig { Id = Pet, Level = 1, DamageGrowth = 1, FireDamageGrowth = 2 });
    }

    public void Dispose() => battle.Dispose();

    [Theory]
    [InlineData(0, 1001, 0, 0, 0)]
    [InlineData(1, 1001, -2, 0, 2)]
    [InlineData(3, 1003, -8, 0, 6)]
    [InlineData(5, 1003, -12, 0, 10)]
    public void Monsters_that_come_later_are_stronger(int index, int health, int damage, int defence, int fire)
    {
        // The growth is multiplied by the index, rounded to the nearest whole number with halves
        // going to the even one, and then added. For index 3 health is 1001 + round(1.5) = 1003
        // and damage round(-7.5) = -8. For index 5 health is 1001 + round(2.5) = 1003 again, and
        // defence round(0.5) = 0.
        var unit = Spawn(Monster, index: index);
        Assert.Equal((health, health), (unit.GetAttribute(EPA.Health), unit.GetAttribute(EPA.CurrentHealth)));
        Assert.Equal((damage, defence, fire), (unit.GetAttribute(EPA.Damage), unit.GetAttribute(EPA.Defense), unit.GetAttribute(EPA.FireDamage)));
        Assert.Equal(1, unit.MoveSpeedRatio);
        Assert.Equal(0, unit.GetAttribute(EPA.Lightning));
    }

    [Fact]
    public void A_double_has_a_third_of_the_health_of_its_original_and_pets_have_no_fire_damage()
    {
        // The health of 300 comes from the 1001 of the original, about three tenths of it. The
        // double's own row would give 7 + 4 * 9 = 43. Its Hit of 3 does come from its own row.
        var copy = Spawn(Double, Spawn(Monster).ServerIdent, index: 4);
        Assert.Equal((300, 3, 1), (copy.GetAttribute(EPA.Health), copy.GetAttribute(EPA.Hit), copy.MoveSpeedRatio));
        var pet = Spawn(Pet, index: 4);
        // At index 4 the damage is 4 * 1. The fire damage would be 4 * 2 = 8 by the table, but has
        // to stay 0 for a pet.
        Assert.Equal((4, 0), (pet.GetAttribute(EPA.Damage), pet.GetAttribute(EPA.FireDamage)));
    }

    [Fact]
    public void A_hero_has_the_attributes_and_the_skin_of_his_player()
    {
        battle.Tables
            .With(
                new ItemConfig { Id = Hero, MainType = (int)EItemMain.HERO, StackLimit = 1 },
                new ItemConfig { Id = Skin, MainType = (int)EItemMain.SKIN, StackLimit = 1 })
            .With(new EquipAttribConfig { Id = Hero, Level = 1, Damage = 23, AttackSpeed = 1000 })
            .With(new PlayerSkinConfig { HeroId = Hero, SkinIndex = 1, SkinItemId = Skin, Health = 100 });
        var player = new PlayerData { UserId = 5, UserAttributes = new UserAttributes { HeroId = Hero, Name = "Ada" } };
        ResourceRules.AddItem(player, Hero, 1);
        ResourceRules.AddItem(player, Skin, 1, isEquipped: true);

        // Of the expected health of 1100 the skin gives 100, and of the damage of 123 the hero's
        // attribute row gives 23.
        var hero = (PlayerUnit)CombatRules.SpawnUnit(Hero, 0, default, 0, ETeam.None, 0, player)!.Entity!;
        // Each further bonus to the attack speed adds less, so twice the speed counts as 1667 per mille.
        Assert.Equal((1100, 123, 1667), (hero.GetAttribute(EPA.CurrentHealth), hero.GetAttribute(EPA.Damage), hero.GetAttribute(EPA.AttackSpeed)));
        // The skin changes only the model: the unit's config remains that of the hero.
        Assert.Equal((Hero, Skin, "Ada", 5), (hero.UnitConfig!.Id, hero.ModelConfig!.Id, hero.GetDisplayName(), hero.GetOwnerPlayerId()));
        var power = hero.ComputeHeroCombatPower();
        hero.Buffs!.ApplyAttributeEffect(EPA.Damage, ratio: 1000, value: 0, ECombatResult.NONE, casterIdent: 0, removing: false);
        // More damage must raise the power by at least 1, but may not more than double it.
        Assert.InRange(hero.ComputeHeroCombatPower(), power + 1, 2 * power);
    }

    /// <summary>
    /// The index is the place in the order of spawning and drives the growth, and the parent is the
    /// ident of the original for a double. If no unit is spawned, the test ends with an exception
    /// here or at its first use of the unit.
    /// </summary>
    private static BattleEntity Spawn(int unit, int parent = 0, int index = 0) =>
        CombatRules.SpawnUnit(unit, parent, default, 0, ETeam.None, index, null)!.Entity!;
}
