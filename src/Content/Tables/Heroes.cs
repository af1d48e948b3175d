using Data;
using static Content.Goods;
using static Data.EAttackHabit;

namespace Content;

/// <summary>The heroes, their skins and how they grow.</summary>
internal static class Heroes
{
    /// <param name="Style">Way of fighting, which decides what his attacks are like.</param>
    /// <param name="Habit">When he attacks on his own, without an order of the player.</param>
    /// <param name="DamagePercent">
    /// Damage against other heroes, in percent. They have ten times the health there, and attacks that are made for crowds hit only one of them.
    /// </param>
    /// <param name="Bonuses">Attributes in which he is better than the others.</param>
    private sealed record Hero(FightingStyle Style, EAttackHabit Habit, int DamagePercent, params (EPA Attribute, int Amount)[] Bonuses)
    {
        /// <summary>Whether his legs go on walking while his arms attack.</summary>
        public bool IsLayered { get; init; }

        /// <summary>Whether he only appears in stories: players cannot win him.</summary>
        public bool IsStoryOnly { get; init; }
    }

    /// <summary>The heroes in the order in which they came to the town. Lists begin with the newest.</summary>
    private static readonly OrderedDictionary<int, Hero> Rows = new()
    {
        [HeroIds.Ember] = new(FightingStyle.Gunner, Running, DamagePercent: 230, (EPA.CriticalDamage, 300)) { IsLayered = true },
        [HeroIds.Frost] = new(FightingStyle.Gunner, Running, DamagePercent: 243, (EPA.BulletPassCount, 1), (EPA.RevertHealthCoefficient, 300))
        {
            IsLayered = true,
        },
        [HeroIds.Zephyr] = new(FightingStyle.Caster, Running, DamagePercent: 286, (EPA.MoveSpeed, 750), (EPA.Dodge, 50)) { IsLayered = true },
        [HeroIds.Volt] = new(FightingStyle.Gunner, Running, DamagePercent: 139, (EPA.CriticalProbability, 150), (EPA.BulletLaunchCount, 1), (EPA.Damage, 40))
        {
            IsLayered = true,
        },
        [HeroIds.Thistle] = new(FightingStyle.Caster, Running, DamagePercent: 193, (EPA.CoolDownCoefficient, 150)) { IsLayered = true },
        [HeroIds.Blaze] = new(FightingStyle.Gunner, Running, DamagePercent: 218, (EPA.Damage, 20), (EPA.KnockBackCoefficient, 500)) { IsLayered = true },
        [HeroIds.Rime] = new(FightingStyle.Thrower, Planted, DamagePercent: 167, (EPA.Health, 400)),
        [HeroIds.Coil] = new(FightingStyle.Artillery, Standing, DamagePercent: 68, (EPA.ReductionBreakCoefficient, 300), (EPA.CriticalProbability, 100)),
        [HeroIds.Briar] = new(FightingStyle.Caster, Running, DamagePercent: 196, (EPA.AbsorbCoefficient, 500)),
        [HeroIds.Gale] = new(FightingStyle.Gunner, Running, DamagePercent: 144, (EPA.BulletPassCount, 1), (EPA.AttackRange, 200)) { IsLayered = true },
        [HeroIds.Cinder] = new(FightingStyle.Caster, Running, DamagePercent: 342, (EPA.Health, 300), (EPA.RevertExpCoefficient, 200)) { IsLayered = true },
        [HeroIds.Floe] = new(FightingStyle.Thrower, Whirling, DamagePercent: 212, (EPA.ElementShield, 40)),
        [HeroIds.Arc] = new(FightingStyle.Caster, Running, DamagePercent: 275, (EPA.BulletLaunchCount, 1)) { IsLayered = true },
        [HeroIds.Basil] = new(FightingStyle.Guardian, Standing, DamagePercent: 116, (EPA.ReductionCoefficient, 150)),
        [HeroIds.Kite] = new(FightingStyle.Fighter, Close, DamagePercent: 270, (EPA.AbsorbCoefficient, 1000), (EPA.CriticalResistanceProbability, 300)),
        [HeroIds.Pepper] = new(FightingStyle.Caster, Running, DamagePercent: 349, (EPA.CriticalProbability, 100), (EPA.CriticalDamage, 200))
        {
            IsLayered = true,
        },
        [HeroIds.Boreal] = new(FightingStyle.Artillery, Standing, DamagePercent: 87, (EPA.Defense, 10), (EPA.ReductionBreakCoefficient, 300)),
        [HeroIds.Bolt] = new(FightingStyle.Guardian, Standing, DamagePercent: 130, (EPA.CriticalProbability, 200)) { IsStoryOnly = true },
        [HeroIds.Morel] = new(FightingStyle.Guardian, Standing, DamagePercent: 115, (EPA.Health, 600), (EPA.AbsorbCoefficient, 500)) { IsStoryOnly = true },
    };

    public static readonly int[] All = [.. Rows.Keys.Order()];

    public static readonly int[] Winnable = [.. All.Where(hero => !Rows[hero].IsStoryOnly)];

    /// <summary>
    /// Heroes whose faces players can choose as their portrait, and the item that unlocks each. The first two are free, the next two have an item of their own,
    /// and the others come with the hero.
    /// </summary>
    public static readonly (int Hero, int Item)[] Portraits =
    [
        (HeroIds.Frost, 0), (HeroIds.Ember, 0), (HeroIds.Gale, ItemIds.Portraits), (HeroIds.Kite, ItemIds.Portraits + 1),
        .. from hero in All
           where !Rows[hero].IsStoryOnly && hero is not (HeroIds.Frost or HeroIds.Ember or HeroIds.Gale or HeroIds.Kite)
           select (hero, hero),
    ];

    public static readonly int[] Skins =
        [.. new[] { HeroIds.Ember, HeroIds.Frost, HeroIds.Volt, HeroIds.Zephyr, HeroIds.Blaze, HeroIds.Coil, HeroIds.Gale }.Select(HeroIds.SkinOf)];

    private const int MaxLevel = 60, MaxStar = 6;

    /// <summary>
    /// Health and damage that one, two and three heroes of an element give their team in the peak arena, per mille. Each further one adds more:
    /// otherwise a team of one element would be no stronger than a mixed one.
    /// </summary>
    private static readonly int[] TeamBonuses = [20, 50, 90];

    /// <summary>The group of actions for fights against other heroes.</summary>
    public const int TeamGroup = 2;

    /// <summary>The elements take turns: each hero, whose id is ten above that of the one before, has the next one.</summary>
    public static EElementType ElementOf(int hero) => EElementType.FIRE + (hero - HeroIds.Ember) / 10 % AttributeMath.ElementCount;

    /// <summary>Every four heroes are of a higher quality than the four before.</summary>
    private static int QualityOf(int hero) => (int)EItemQuality.GREEN + (hero - HeroIds.Ember) / 40;

    public static FightingStyle StyleOf(int hero) => RowOf(hero)?.Style ?? FightingStyle.Caster;

    public static int DamagePercentOf(int hero) => Rows[hero].DamagePercent;

    /// <summary>Returns the row of a hero, also for the id of his skin. Null for pets.</summary>
    private static Hero? RowOf(int unit) => Rows.GetValueOrDefault(unit - unit % 10);

    private static bool FightsAtArmsLength(int hero) => StyleOf(hero) is FightingStyle.Fighter or FightingStyle.Guardian;

    public static void AddTo(TableBook book)
    {
        foreach (var hero in All) AddHero(book, hero);
        foreach (var skin in Skins) AddSkin(book, skin);
        foreach (var element in Enumerable.Range(1, AttributeMath.ElementCount))
        {
            book.Add(KindBonusConfigTable.Instance, TeamBonuses.Select((bonus, i) =>
                new KindBonusConfig { Id = element, MemberCount = i + 1, Health = bonus, Damage = bonus }));
        }
    }

    private static void AddHero(TableBook book, int hero)
    {
        book.Add(ItemConfigTable.Instance, new ItemConfig
        {
            Id = hero,
            Name = $"item.{hero}",
            Desc = $"item.{hero}.d",
            Icon = $"icon/hero/{hero}",
            Portrait = $"icon/hero/{hero}",
            MainType = (int)EItemMain.HERO,
            Quality = QualityOf(hero),
            StackLimit = 1,
            AccessTypes = [AccessTypes.HeroShop],
            Merge = !Rows[hero].IsStoryOnly ? new() { Count = 15, ItemId = ItemIds.Fragment(hero) } : null,
        });
        book.Add(UnitConfigTable.Instance, Unit(hero, hero, $"model/hero/{hero}", $"icon/hero/{hero}"));
        book.Add(HeroLevelAttribTable.Instance, InBattle(hero, ElementOf(hero)));

        var element = ElementOf(hero) - EElementType.FIRE;
        book.Add(EquipAttribConfigTable.Instance, Enumerable.Range(1, MaxLevel).Select(level => new EquipAttribConfig
        {
            Id = hero,
            Level = level,
            Health = 100 * level,
            Damage = 5 * level,
            Defense = level,
            [EPA.FireDamage + element] = 5 * level,
            UpgradeCost = level < MaxLevel ? [Gold(20 * level * (level + 4)), Item(ItemIds.HeroStone, LevelSteps.Every(2, level))] : [],
        }));
        book.Add(RefineAttribConfigTable.Instance, Enumerable.Range(0, MaxStar + 1).Select(star => new RefineAttribConfig
        {
            Id = hero,
            Level = star,
            Health = 200 * star,
            Damage = 10 * star,
            [EPA.FireProficient + element] = 50 * star,
            [EPA.FireResistance + element] = 10 * star,
            MagicId = star switch
            {
                1 => CardIds.StrongerShots,
                3 => hero == HeroIds.Ember ? CardIds.SharperEdge : CardIds.StrongerSkills,
                5 => CardIds.MoreHealth,
                _ => 0,
            },
            UpgradeCost = star < MaxStar ? [Item(ItemIds.Fragment(hero), 10 * (star + 1)), Item(ItemIds.StarStone, 18 * (star + 1))] : [],
        }));

        // Levels at which a hero gives all heroes a bonus, per mille. So it also pays to raise heroes who do not fight.
        book.Add(PlayerBreakConfigTable.Instance, new[] { 10, 25, 40 }.Select((level, step) =>
            new PlayerBreakConfig { HeroId = hero, RequiredLevel = level, Desc = "break.all", Health = 10 + 5 * step, Damage = 10 + 5 * step }));
    }

    private static void AddSkin(TableBook book, int skin)
    {
        var hero = skin - 1; // see HeroIds.SkinOf
        book.Add(ItemConfigTable.Instance, new ItemConfig
        {
            Id = skin,
            Name = $"item.{skin}",
            Desc = $"item.{skin}.d",
            Icon = $"icon/skin/{skin}",
            Portrait = $"icon/skin/{skin}",
            MainType = (int)EItemMain.SKIN,
            Quality = (int)EItemQuality.ORANGE,
            StackLimit = 1,
        });
        book.Add(UnitConfigTable.Instance, Unit(skin, hero, $"model/skin/{skin}", $"icon/skin/{skin}"));
        book.Add(HeroLevelAttribTable.Instance, InBattle(skin, ElementOf(hero)));
        book.Add(PlayerSkinConfigTable.Instance, new PlayerSkinConfig
        {
            HeroId = hero,
            SkinIndex = 1,
            Name = $"item.{skin}",
            Desc = $"item.{skin}.d",
            SkinItemId = skin,
            Health = 50,
            Damage = 50,
            Defense = 50,
            CriticalProbability = 20,
            CriticalDamage = 50,
            CriticalResistanceProbability = 10,
            Dodge = 10,
            Tenacity = 10,
            AttackSpeed = 20,
        });
    }

    private static UnitConfig Unit(int id, int hero, string model, string icon) => new()
    {
        Id = id,
        Name = $"item.{id}",
        Desc = $"item.{id}.d",
        Icon = icon,
        ModelAsset = model,
        PreviewModelAsset = $"model/show/{id}",
        Height = 2,
        Radius = 0.5f,
        ModelScale = 1.1f,
        ActionSetId = hero,
        ActionGroup = 1,
        TeamActionGroup = TeamGroup,
        Element = (int)ElementOf(hero),
        UnitType = (int)EUnitType.PLAYER,
        NameBoxTime = -1,
        NameBoxHeight = 2.4f,
        AttackHabit = (int)Rows[hero].Habit,
        IsLayered = Rows[hero].IsLayered,
        IsStoryOnly = Rows[hero].IsStoryOnly,
        HeroNumber = id == hero ? 1 + Rows.IndexOf(hero) : 0,
    };

    /// <summary>
    /// Makes the levels of a hero during a battle. A new level gives a card instead of attributes, so they differ only in the experience up to the next.
    /// </summary>
    private static IEnumerable<AttributeSet> InBattle(int id, EElementType element) =>
        Enumerable.Range(1, 40).Select(level => BaseAttributes(id, level, element, ExperienceFrom(level)));

    /// <summary>
    /// Experience from a level to the next. The first five need the same, so that the battle is well under way before the player has to choose a card.
    /// </summary>
    private static int ExperienceFrom(int level) => level <= 5 ? 9000 : 4000 + 3000 * (level - 1);

    /// <summary>Makes the attributes that heroes and pets have before levels, equipment and the like are added.</summary>
    public static AttributeSet BaseAttributes(int id, int level, EElementType element, int expToNextLevel = 0)
    {
        var set = new AttributeSet
        {
            Id = id,
            Level = level,
            ExpToNextLevel = expToNextLevel,
            Health = 2000,
            Damage = 100,
            Defense = 10,
            ElementShield = 20,
            Dodge = 10,
            CriticalProbability = 50,
            CriticalDamage = 500,
            MoveSpeed = 5000,
            RotationSpeed = 10000,
            AttackSpeed = 1000,
            AttackRange = FightsAtArmsLength(id) ? 200 : 800,
            PickupRange = 250,

            // Every hit lowers the element shield of its target by this attribute, so every hero needs some.
            FireDamage = 30,
        };
        var elementIndex = element - EElementType.FIRE;
        set[EPA.FireDamage + elementIndex] = 50;
        set[EPA.FireProficient + elementIndex] = 100;
        foreach (var (attribute, amount) in RowOf(id)?.Bonuses ?? []) set[attribute] += amount;
        return set;
    }
}
