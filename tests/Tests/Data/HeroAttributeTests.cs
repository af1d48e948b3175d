/*
 * Checks how items, talents and temple nodes add up to the attributes of a hero, and what is
 * worked out from attributes and levels: bonuses, combat power, affordable levels and bots. The
 * field tables holds a small set of rows with numbers chosen so that a total can be traced back to
 * its sources. The constructor then gives the player the items and nodes that refer to those rows.
 * The test of bot levels uses the game's own tables instead.
 */
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class HeroAttributeTests : IDisposable
{
    /// <summary>
    /// All but Gold are ids that link the rows below with each other and with the player's items.
    /// Gold is the subtype of money that Price asks for.
    /// </summary>
    private const int Hero = 1000, Friend = 1010, Hat = 3000, Rune = 9000, Pet = 10000, Skin = 1001, Card = 6600, Gold = 1;

    /// <summary>
    /// Some rows are there to be left out: affix 2 with 9999 health, the second break row with 50
    /// dodge and talent 200 with 400 tenacity. If one of them counted, the expected totals would be
    /// far off. The initializer runs before the constructor, so the rows are in place when items
    /// are added.
    /// </summary>
    private readonly TestTables tables = new TestTables()
        .With(
            Item(Hero, EItemMain.HERO), Item(Friend, EItemMain.HERO), Item(Pet, EItemMain.PET), Item(Skin, EItemMain.SKIN),
            Item(Rune, EItemMain.RUNE), Item(Hat, EItemMain.EQUIP))
        .With(new UnitConfig { Id = Hero, Element = (int)EElementType.ICE, HeroNumber = 1 }, new UnitConfig { Id = Friend, HeroNumber = 2 })
        .With(new AttributeSet
        {
            Id = Hero, Level = 1, Health = 100, AttackSpeed = 1000, ElementShield = 100, IceResistance = 500, ExpToNextLevel = 9,
        })
        .With(
            new EquipAttribConfig { Id = Hero, Level = 3, Health = 900, UpgradeCost = [Price(30)] },
            new EquipAttribConfig { Id = Hero, Level = 4, UpgradeCost = [Price(50)] },
            new EquipAttribConfig { Id = Hero, Level = 5, UpgradeCost = [Price(90)] },
            new EquipAttribConfig { Id = Hero, Level = 6 },
            new EquipAttribConfig { Id = Hat, Level = 19, Health = 1000, Hit = -5 },
            new EquipAttribConfig { Id = Rune, Level = 1, Damage = 100 },
            new EquipAttribConfig { Id = Pet, Level = 1, Damage = 1000 })
        .With(new RefineAttribConfig { Id = Hero, Level = 2, Defense = 10, MagicId = Card })
        .With(new EquipRefinementConfig { Id = 7, Defense = 100 })
        .With(
            new EquipAffixConfig { Id = 1, BasicBonus = 100, AllBonus = 50, Health = 500, MagicId = Card },
            new EquipAffixConfig { Id = 2, Health = 9999 })
        .With(
            new PlayerBreakConfig { HeroId = Friend, RequiredLevel = 1, Dodge = 7 },
            new PlayerBreakConfig { HeroId = Friend, RequiredLevel = 2, Dodge = 50 })
        .With(new PlayerSkinConfig { HeroId = Hero, SkinIndex = 1, SkinItemId = Skin, Damage = 1000 })
        .With(
            new TalentTreeLifeConfig { Id = 100, Level = 1, Kind = 1, Tenacity = 40, MagicIds = [Card] },
            new TalentTreeLifeConfig { Id = 200, Level = 1, Kind = 3, Tenacity = 400 })
        .With(new TampleConfig { Id = 5000, Level = 1, Group = 0, Hit = 3 }, new TampleConfig { Id = 5001, Level = 1, Group = 2, Health = 1000 })
        .With(
            new MagicConfig { Id = Card, Level = 1, BuffIds = [37] }, new MagicConfig { Id = Card, Level = 2, BuffIds = [37] },
            new MagicConfig { Id = Card, Level = 3, BuffIds = [37, 38] })
        .With(
            new BuffConfig { Id = 37, Level = 1, AttributeNames = ["Damage", "Tenacity"], AttributeRatios = [100, 1000], AttributeValues = [5, 0] },
            new BuffConfig { Id = 37, Level = 2, AttributeNames = ["Damage"], AttributeRatios = [500], AttributeValues = [1] },
            new BuffConfig { Id = 38, Level = 1, StackMode = 1, AttributeNames = ["Dodge", "CurrentHealth", "Kill"], AttributeValues = [1, 1, 1] });

    private readonly PlayerData player = new() { UserId = 1, UserAttributes = new UserAttributes { HeroId = Hero, Gold = 100 } };

    public HeroAttributeTests()
    {
        // The rune is missing here because it is not an item in the bag of its own; it is set into
        // the hat below.
        foreach (var item in (int[])[Hero, Friend, Pet, Skin, Hat]) ResourceRules.AddItem(player, item, 1, isEquipped: true);
        EquipExtOf(Hero).Level = 3;
        // At this level the hat has its first affix unlocked but not its second.
        EquipExtOf(Hat).Level = 19;
        EquipExtOf(Hat).Affixes = [1, 2];
        EquipExtOf(Hat).RefinementId = 7;
        EquipExtOf(Hat).Runes = [Rune];
        foreach (var talent in (int[])[100, 200]) player.DevelopmentData.TalentData.AddNode(talent);
        foreach (var node in (int[])[5000, 5001]) player.DevelopmentData.TampleData.AddNode(node);
    }

    public void Dispose() => tables.Dispose();

    [Fact]
    public void Everything_that_a_player_has_makes_his_hero_stronger()
    {
        // The 3 picks the level row with 900 health, the 2 the refine row with 10 defense and the
        // card.
        var hero = HeroAttributeCalc.ComputeHeroAttributes(player, Hero, 3, 2);

        // (100 + 900 + 1000 × 1.15) × 1.5 from the only affix that is unlocked × 2 from the temple.
        Assert.Equal(6450, hero.Health);
        // The refinement is raised only by the 50 ‰ that the affix gives to everything.
        Assert.Equal(10 + 105, hero.Defense);
        // Runes and skins are percentages of what is there. The card is granted three times, but its buff has only two levels.
        Assert.Equal(1000 * 2 * 1500 / 1000 + 1, hero.Damage);
        // In the damage above, × 2 is the skin's 1000 ‰, and the 1500 ‰ and the + 1 come from
        // level 2 of buff 37. Hit is the hat plus the temple. Dodge is 7 from the friend's first
        // break row plus 1 from buff 38, which the card brings only at level 3. Tenacity comes
        // from talent 100 alone.
        Assert.Equal((-5 + 3, 7 + 1, 40), (hero.Hit, hero.Dodge, hero.Tenacity));
        Assert.Equal((150, 909, 9), (hero.ElementShield, hero.AttackSpeed, hero.ExpToNextLevel));
    }

    /// <summary>
    /// Bonuses are in thousandths: 999 × 1.001 is 999.999 and becomes 999. In the last row 2 000
    /// 000 × 1500 is already more than an int can hold, so the product needs a wider type.
    /// </summary>
    [Theory]
    [InlineData(1000, -500, 500)]
    [InlineData(999, 1, 999)]
    [InlineData(2_000_000, 1500, 5_000_000)]
    public void A_bonus_is_cut_off_towards_zero(int health, int bonus, int expected) =>
        Assert.Equal(expected, AttributeMath.ApplyBonus(new AttributeSet { Health = health }, new AttributeSet { Health = bonus }).Health);

    [Fact]
    public void The_power_of_a_hero_is_calculated_from_all_his_attributes()
    {
        var hero = new AttributeSet
        {
            Health = 50_000, Damage = 4000, Defense = 300, ElementShield = 500, Hit = 100, Dodge = 50, CriticalProbability = 300,
            CriticalResistanceProbability = 100, CriticalDamage = 700, Tenacity = 150, ReductionCoefficient = 200, ReductionBreakCoefficient = 120,
            AbsorbCoefficient = 30, RevertHealthCoefficient = 100, RevertExpCoefficient = 50, CoolDownCoefficient = 80, KnockBackCoefficient = 10,
            MoveSpeed = 5000, AttackSpeed = 1300, PickupRange = 300, FireDamage = 900, IceDamage = 50, FireProficient = 250, FireResistance = 180,
            WindResistance = 40,
        };
        // This sum covers many attributes at once, so it has to be worked out anew whenever a
        // weight in the formula changes on purpose.
        Assert.Equal(19_676, AttributeMath.ComputeCombatPower(hero));
        Assert.Equal(200, AttributeMath.ComputeCombatPower(new AttributeSet { Health = 1000, FireResistance = -300 }));
        Assert.Equal(0, AttributeMath.ComputeCombatPower(new AttributeSet()));
    }

    [Fact]
    public void Levels_are_bought_as_long_as_the_money_lasts()
    {
        var hero = player.DevelopmentData.PackageData.GetItemByConfigId(Hero)!;
        var (levels, costs) = HeroAttributeCalc.CountAffordableHeroLevels(player, hero);
        // A row holds the price of leaving its level. From level 3 the steps cost 30 and 50, and
        // the next 90 would go beyond the 100 gold. Both prices are merged into one entry.
        Assert.Equal((2, 80), (levels, Assert.Single(costs).Number));

        // Level 6 is the last row and has no price, so the result is 0 levels and not an endless
        // run of free ones.
        hero.EquipExt.Level = 6;
        Assert.Equal(0, HeroAttributeCalc.CountAffordableHeroLevels(player, hero).Levels);
    }

    /// <summary>Above the highest level an item has no attributes: the companions of a strong player would fight as if they wore nothing.</summary>
    [Theory]
    [InlineData(3, 19)]
    [InlineData(60, 100)]
    public void Bots_have_all_heroes_and_equipment_of_about_the_players_level_as_far_as_it_exists(int heroLevel, int gearLevel)
    {
        // It is disposed at the end of the test, before the small tables of the field.
        using var game = TestTables.OfTheGame();
        var leader = new PlayerData();
        foreach (var (item, level) in new[] { (HeroIds.Ember, heroLevel), (ItemIds.Gear(ItemIds.GearSlots[0], EItemQuality.PHANTOM), gearLevel) })
        {
            ResourceRules.AddItem(leader, item, 1, isEquipped: true);
            // AddItem takes no level, so it is set on the stored item afterwards.
            leader.DevelopmentData.PackageData.GetItemByConfigId(item)!.EquipExt.Level = level;
        }
        // The fixed seed makes the random levels the same in each run.
        var bag = HeroAttributeCalc.MakeBotPlayerFromBag(leader, new Rand(1)).DevelopmentData.PackageData;
        // The leader owns a single hero, but the bot gets all of them.
        Assert.Equal(HeroAttributeCalc.HeroItemIds, bag.GetHeroes().Select(hero => hero.ConfigId));
        // With a hero of level 3 this allows 1 to 7, with one of level 60 it allows 55 to 64.
        Assert.All(bag.GetHeroes(), hero => Assert.InRange(hero.EquipExt.Level, Math.Max(1, heroLevel - 5), heroLevel + 4));
        // Most equipment ends at level 60.
        Assert.All(bag.GetEquippedEquipment(), piece => Assert.InRange(piece.EquipExt.Level, Math.Min(gearLevel - 10, 60), gearLevel + 9));
        // Being in range is not enough: each item must also have a row for exactly its level,
        // since it would have no attributes otherwise.
        Assert.All(
            bag.GetHeroes().Concat(bag.GetEquippedEquipment()),
            item => Assert.NotNull(EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level)));
    }

    [Fact]
    public void Mirrored_bots_have_copies_of_the_players_items_and_lead_with_different_heroes()
    {
        var mirror = HeroAttributeCalc.MakeMirrorBot(player, new Rand(1));
        // Changing the mirror must not reach the player's hat, which is why its level is read
        // again from the player.
        mirror.DevelopmentData.PackageData.GetItemByConfigId(Hat)!.EquipExt.Level = 1;
        Assert.Equal(19, EquipExtOf(Hat).Level);
        Assert.Contains(mirror.UserAttributes.HeroId, (int[])[Hero, Friend]);
        // The same seed would lead to the same hero again. Passing the first mirror makes the
        // second one choose another.
        Assert.NotEqual(mirror.UserAttributes.HeroId, HeroAttributeCalc.MakeMirrorBot(player, new Rand(1), mirror).UserAttributes.HeroId);
    }

    /// <summary>
    /// Returns the player's own object and not a copy, which the constructor relies on when it sets
    /// levels, affixes and runes. It throws if the player lacks the item.
    /// </summary>
    private EquipExtData EquipExtOf(int item) => player.DevelopmentData.PackageData.GetItemByConfigId(item)!.EquipExt;

    private static ItemConfig Item(int id, EItemMain type) => new() { Id = id, MainType = (int)type, StackLimit = 1, Quality = 1, SubType = 1 };

    private static GoodsEntry Price(int gold) => new() { MainType = (int)ERewardMainType.Money, SubType = Gold, Number = gold };
}
