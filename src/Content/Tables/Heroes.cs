using Data;
using static Content.Goods;

namespace Content;

/// <summary>The heroes, their skins and how they grow.</summary>
internal static class Heroes
{
    public static readonly int[] All = [.. Enumerable.Range(0, 19).Select(i => 1000 + 10 * i)];

    /// <summary>A skin has the id after its hero.</summary>
    public static readonly int[] Skins = [1001, 1011, 1021, 1041, 1051, 1071, 1091];

    /// <summary>From here on heroes only appear as companions: no page offers them.</summary>
    private const int FirstCompanion = 1170;

    public const int Winnable = (FirstCompanion - 1000) / 10;

    private const int TopLevel = 60, TopStar = 6;

    /// <summary>Of their actions: what they do among themselves.</summary>
    public const int TeamGroup = 2;

    public static EElementType ElementOf(int hero) => EElementType.FIRE + (hero - 1000) / 10 % 5;

    /// <summary>How a hero fights decides the shape of the attacks.</summary>
    public static HeroWay WayOf(int hero) => hero switch
    {
        1000 or 1010 or 1020 or 1050 or 1090 => HeroWay.Gunner,
        1060 or 1110 => HeroWay.Thrower,
        1140 => HeroWay.Fighter,
        1070 or 1160 => HeroWay.Artillery,
        1130 or 1170 or 1180 => HeroWay.Guardian,
        _ => HeroWay.Caster,
    };

    /// <summary>What a hero is better at than the others.</summary>
    private static readonly Dictionary<int, (EPA Attribute, int More)[]> Gifts = new()
    {
        [1000] = [(EPA.CriticalDamage, 300)],
        [1010] = [(EPA.BulletPassCount, 1), (EPA.RevertHealthCoefficient, 300)],
        [1020] = [(EPA.CriticalProbability, 150), (EPA.BulletLaunchCount, 1)],
        [1030] = [(EPA.CoolDownCoefficient, 150)],
        [1040] = [(EPA.MoveSpeed, 750), (EPA.Dodge, 50)],
        [1050] = [(EPA.Damage, 20), (EPA.KnockBackCoefficient, 500)],
        [1060] = [(EPA.Health, 400)],
        [1070] = [(EPA.ReductionBreakCoefficient, 300), (EPA.CriticalProbability, 100)],
        [1080] = [(EPA.AbsorbCoefficient, 500)],
        [1090] = [(EPA.BulletPassCount, 1), (EPA.AttackRange, 200)],
        [1100] = [(EPA.Health, 300), (EPA.RevertExpCoefficient, 200)],
        [1110] = [(EPA.ElementShield, 200)],
        [1120] = [(EPA.BulletLaunchCount, 1)],
        [1130] = [(EPA.ReductionCoefficient, 150)],
        [1140] = [(EPA.AbsorbCoefficient, 1000), (EPA.CriticalResistanceProbability, 300)],
        [1150] = [(EPA.CriticalProbability, 100), (EPA.CriticalDamage, 200)],
        [1160] = [(EPA.Defense, 10), (EPA.ReductionBreakCoefficient, 300)],
        [1170] = [(EPA.CriticalProbability, 200)],
        [1180] = [(EPA.Health, 600), (EPA.AbsorbCoefficient, 500)],
    };

    private static bool FightsAtArmsLength(int hero) => WayOf(hero) is HeroWay.Fighter or HeroWay.Guardian;

    public static void AddTo(TableBook book)
    {
        foreach (var hero in All) AddHero(book, hero);
        foreach (var skin in Skins) AddSkin(book, skin);
        foreach (var element in Enumerable.Range(1, 5))
        {
            book.Add(KindBonusConfigTable.Instance, Enumerable.Range(1, 3).Select(members =>
                new KindBonusConfig { Id = element, MemberCount = members, Health = 20 * members, Damage = 20 * members }));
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
            Quality = 1 + (hero - 1000) / 40,
            StackLimit = 1,
            AccessTypes = [AccessTypes.HeroShop],
            Merge = hero < FirstCompanion ? new() { Count = 30, ItemId = ItemIds.Fragment(hero) } : null,
        });
        book.Add(UnitConfigTable.Instance, Unit(hero, hero, $"model/hero/{hero}", $"icon/hero/{hero}"));
        book.Add(HeroLevelAttribTable.Instance, InBattle(hero, ElementOf(hero)));

        var element = ElementOf(hero) - EElementType.FIRE;
        book.Add(EquipAttribConfigTable.Instance, Enumerable.Range(1, TopLevel).Select(level => new EquipAttribConfig
        {
            Id = hero,
            Level = level,
            Health = 100 * level,
            Damage = 5 * level,
            Defense = level,
            [EPA.FireDamage + element] = 5 * level,
            UpgradeCost = level < TopLevel ? [Gold(20 * level * (level + 4)), Item(ItemIds.HeroStone, Rise.Every(3, level))] : [],
        }));
        book.Add(RefineAttribConfigTable.Instance, Enumerable.Range(0, TopStar + 1).Select(star => new RefineAttribConfig
        {
            Id = hero,
            Level = star,
            Health = 200 * star,
            Damage = 10 * star,
            [EPA.FireProficient + element] = 50 * star,
            MagicId = star switch
            {
                1 => Cards.StrongerShots,
                3 => hero == 1000 ? Cards.SharperEdge : Cards.StrongerSkills,
                5 => Cards.MoreHealth,
                _ => 0,
            },
            UpgradeCost = star < TopStar ? [Item(ItemIds.Fragment(hero), 10 * (star + 1)), Item(ItemIds.StarStone, 5 * (star + 1))] : [],
        }));

        // A bonus for all heroes, per mille.
        book.Add(PlayerBreakConfigTable.Instance, new[] { 10, 20, 30 }.Select((level, step) =>
            new PlayerBreakConfig { HeroId = hero, RequiredLevel = level, Desc = "break.all", Health = 10 + 5 * step, Damage = 10 + 5 * step }));
    }

    private static void AddSkin(TableBook book, int skin)
    {
        var hero = skin - 1;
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
    };

    /// <summary>A level reached in a fight gives a card, not attributes: all levels are alike but for the way to the next.</summary>
    private static IEnumerable<AttributeSet> InBattle(int id, EElementType element) =>
        Enumerable.Range(1, 40).Select(level => Fighter(id, level, element, 4000 + 3000 * (level - 1)));

    /// <summary>What heroes and pets bring along before anything makes them stronger.</summary>
    public static AttributeSet Fighter(int id, int level, EElementType element, int expToNextLevel = 0)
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

            // Plain hits wear element shields down with it, so everybody needs some.
            FireDamage = 30,
        };
        var own = element - EElementType.FIRE;
        (set[EPA.FireDamage + own], set[EPA.FireProficient + own]) = (50, 100);
        foreach (var (attribute, more) in Gifts.GetValueOrDefault(id - id % 10) ?? []) set[attribute] += more;
        return set;
    }
}
