/*
 * Turns the table Roles into the rows of the monsters. AddTo goes through the roles and, for each
 * unit in them, adds a UnitConfig for looks and behaviour and a UnitLevelConfig for attributes,
 * both under the unit's id; the villager gets only the first. The grade is not written in the
 * table: GradeOf derives it from the range in which the id lies, and size, rewards and several
 * attributes follow from it. PauseOf and ActionSets let other content read the same table by
 * action set.
 */
using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>The monsters, and the few other units that are neither heroes nor pets.</summary>
internal static class Monsters
{
    /// <summary>What several monsters have in common: actions, behaviour tree and strength. They differ in looks and element.</summary>
    private sealed record Role(int ActionSet, string Tree, Strength Strength, params (int Id, EElementType Element)[] Units);

    /// <summary>Basic health and damage, and what each level adds to them, including the first.</summary>
    private sealed record Strength(int Health, int HealthGrowth, int Damage, int DamageGrowth)
    {
        /// <summary>
        /// These defaults hold for each strength that does not set its own value. Melee, for
        /// instance, keeps a range of 150, a speed of 3400 and a pause of 1500, that is, one and a
        /// half seconds.
        /// </summary>
        public int AttackRange { get; init; } = 150;
        public int MoveSpeed { get; init; } = 3400;
        /// <summary>
        /// Stays zero except for Boss. Level sets the growth to a quarter of it, so 200 grows by
        /// 50.
        /// </summary>
        public int ElementShield { get; init; }

        /// <summary>Milliseconds between two attacks.</summary>
        public int Pause { get; init; } = 1500;
    }

    /// <summary>
    /// Shared by the sporeling, the two thieves, the double and the mirrored unit, and the base of
    /// the fallen giant, so a change here reaches all of them. Since growth counts from the first
    /// level on, they start with 140 + 45 = 185 health and 28 + 7 = 35 damage.
    /// </summary>
    private static readonly Strength Melee = new(Health: 140, HealthGrowth: 45, Damage: 28, DamageGrowth: 7);
    /// <summary>
    /// At level 1 this makes 1625 + 440 = 2065 health and 70 + 14 = 84 damage, about eleven times
    /// the health of Melee.
    /// </summary>
    private static readonly Strength Elite = new(1625, 440, 70, 14) { Pause = 2000 };
    /// <summary>
    /// Less damage than an elite, 35 + 14 = 49 at level 1, but far more health, 3500 + 2100 = 5600.
    /// </summary>
    private static readonly Strength Boss = new(3500, 2100, 35, 14) { AttackRange = 300, MoveSpeed = 4800, ElementShield = 200, Pause = 2500 };

    /// <summary>
    /// Each role takes the id of its first unit as its action set, and the units after it borrow
    /// that set, as Ramble and Whizz do from Tusker. An action set must occur in one role only,
    /// since PauseOf takes the first match, and a unit must be listed once, or AddTo would add its
    /// rows twice.
    /// </summary>
    private static readonly Role[] Roles =
    [
        new(Sporeling, "tree/melee", Melee, (Sporeling, EElementType.POISON)),
        new(Flit, "tree/flier", new(80, 30, 30, 6) { MoveSpeed = 4500, AttackRange = 200, Pause = 2500 }, (Flit, EElementType.WIND)),
        new(Twang, "tree/ranged", new(90, 35, 20, 6) { AttackRange = 800, Pause = 2500 },
            (Twang, EElementType.WIND), (Ticker, EElementType.LIGHTNING)),
        new(Huffle, "tree/ranged", new(105, 35, 20, 6) { AttackRange = 700, Pause = 2500 }, (Huffle, EElementType.ICE)),
        new(Imp, "tree/ranged", new(125, 40, 30, 6) { AttackRange = 600, Pause = 4000 }, (Imp, EElementType.FIRE)),
        new(Tusker, "tree/charger", new(170, 50, 40, 8) { MoveSpeed = 6000, AttackRange = 450 },
            (Tusker, EElementType.FIRE), (Ramble, EElementType.WIND), (Whizz, EElementType.LIGHTNING)),
        new(Waxwell, "tree/ranged", new(115, 40, 30, 5) { AttackRange = 800 },
            (Waxwell, EElementType.FIRE), (Poppet, EElementType.POISON)),
        new(Tomtom, "tree/ranged", new(160, 50, 35, 6) { AttackRange = 700, Pause = 4000 }, (Tomtom, EElementType.ICE)),
        new(Fizzle, "tree/bomber", new(105, 35, 110, 17) { MoveSpeed = 4000 }, (Fizzle, EElementType.FIRE), (Steamer, EElementType.FIRE)),
        new(Prickle, "tree/bomber", new(105, 35, 65, 12) { MoveSpeed = 3000 }, (Prickle, EElementType.POISON)),
        new(GoldThief, "tree/melee", Melee, (GoldThief, EElementType.WIND)),
        new(GemThief, "tree/melee", Melee, (GemThief, EElementType.ICE)),
        new(Wick, "tree/minion", new(70, 30, 30, 5), (Wick, EElementType.FIRE)),
        new(UnitIds.Double, "tree/melee", Melee, (UnitIds.Double, EElementType.LIGHTNING)),
        new(Mirrored, "tree/melee", Melee, (Mirrored, EElementType.LIGHTNING)),
        new(FallenGiant, "tree/giant", Melee with { AttackRange = 200, MoveSpeed = 4200, Pause = 4000 }, (FallenGiant, EElementType.FIRE)),
        new(Brute, "tree/elite", Elite, (Brute, EElementType.FIRE), (Bellow, EElementType.LIGHTNING)),
        new(Blubbard, "tree/elite", Elite, (Blubbard, EElementType.ICE)),
        new(Drake, "tree/boss", Boss, (Drake, EElementType.FIRE), (Tock, EElementType.WIND)),
        new(Silka, "tree/boss", Boss, (Silka, EElementType.POISON)),
        new(Tempest, "tree/boss", Boss, (Tempest, EElementType.LIGHTNING)),
        new(Geode, "tree/boss_room", Boss, (Geode, EElementType.ICE)),
        new(CrystalHeart, "tree/guard", new(8000, 600, 0, 0), (CrystalHeart, EElementType.ICE)),
    ];

    /// <summary>
    /// Relies on the numeric order of the ids: from Brute up to the one before Drake they are
    /// elites, from Drake up to the one before Mirrored bosses. Mirrored itself is therefore a
    /// normal monster, although it has the model of Drake. A new unit gets its grade from where its
    /// id is placed.
    /// </summary>
    public static int GradeOf(int id) => id switch
    {
        >= Brute and < Drake => UnitConfig.Elite,
        >= Drake and < Mirrored => UnitConfig.Boss,
        CrystalHeart => UnitConfig.Guarded,
        _ => UnitConfig.Normal,
    };

    /// <summary>
    /// Expects an action set, not the id of any unit. For Tusker it returns 1500; for Ramble, which
    /// uses the set of Tusker, First finds no role and throws an exception.
    /// </summary>
    public static int PauseOf(int actionSet) => Roles.First(role => role.ActionSet == actionSet).Strength.Pause;

    /// <summary>Every action set of a unit that attacks.</summary>
    public static IEnumerable<int> ActionSets => Roles.Select(role => role.ActionSet).Where(set => set != CrystalHeart);

    public static void AddTo(TableBook book)
    {
        foreach (var role in Roles)
        {
            foreach (var (id, element) in role.Units)
            {
                // Both rows need the unit's own id and element, not just the role: the three
                // chargers share one strength but differ in resistance, and only Ramble, as the
                // wind unit, gets dodge.
                book.Add(UnitConfigTable.Instance, Unit(id, role, element));
                book.Add(UnitLevelTable.Instance, Level(id, element, role.Strength));
            }
        }
        // The villager is no monster and has no role, so its row is written out here. For the same
        // reason PauseOf and ActionSets do not know it.
        book.Add(UnitConfigTable.Instance, new UnitConfig
        {
            Id = Villager,
            Name = $"unit.{Villager}",
            ModelAsset = $"model/unit/{Villager}",
            PreviewModelAsset = $"model/unit/{Villager}",
            Height = 2,
            Radius = 0.5f,
            ModelScale = 1,
            ActionSetId = Villager,
            ActionGroup = 1,
            TeamActionGroup = 1,
            Element = (int)EElementType.WIND,
            UnitType = (int)EUnitType.NPC,
            NameBoxHeight = 2.4f,
            TreePath = "tree/npc",
        });
    }

    private static UnitConfig Unit(int id, Role role, EElementType element)
    {
        // The grade comes from the unit's own id, but isHuge below from the id of its model.
        // Mirrored thus has a normal grade with the height and name box height of a boss, and a
        // radius of 1 instead of 1.5.
        var grade = GradeOf(id);
        var model = $"model/unit/{ModelOf(id)}";
        var isHuge = GradeOf(ModelOf(id)) == UnitConfig.Boss;
        return new UnitConfig
        {
            Id = id,
            Name = $"unit.{id}",
            ModelAsset = model,
            PreviewModelAsset = model,
            Height = isHuge ? 3 : 2,
            // Monsters that only look like a boss are narrower, so that they can get through the crowd.
            Radius = grade switch { UnitConfig.Elite => 0.8f, UnitConfig.Boss => 1.5f, _ when isHuge => 1, _ => 0.5f },
            ModelScale = 1,
            ActionSetId = role.ActionSet,
            ActionGroup = 1,
            TeamActionGroup = id == FallenGiant ? Heroes.TeamGroup : 1,
            Element = (int)element,
            UnitType = (int)EUnitType.MONSTER,
            Grade = grade,

            // The crystal heart takes no buff except the one that makes it invulnerable.
            BuffImmunity = id == CrystalHeart ? UnitConfig.ImmuneToOthers : 0,
            BuffWhitelist = id == CrystalHeart ? [BuffIds.Untouchable] : [],
            NameBoxTime = grade == UnitConfig.Normal ? 3 : -1,
            NameBoxHeight = isHuge ? 3.6f : grade == UnitConfig.Normal ? 1.5f : 2.4f,
            TreePath = role.Tree,
        };
    }

    /// <summary>
    /// Units without a model of their own borrow one. Only looks and size follow the model; grade,
    /// element and attributes still belong to the unit itself.
    /// </summary>
    private static int ModelOf(int id) => id switch
    {
        UnitIds.Double => Sporeling,
        Mirrored => Drake,
        FallenGiant => Tock,
        _ => id,
    };

    /// <summary>
    /// Makes the attributes of a monster. All monsters have fire damage: every hit lowers the hero's element shield by it, and does only a tenth of its other
    /// damage as long as that shield holds.
    /// </summary>
    private static UnitLevelConfig Level(int id, EElementType element, Strength strength)
    {
        // The crystal heart counts as normal here, so that its grade Guarded does not enter into
        // the values computed below, such as critical probability and fire damage. Its reward is
        // therefore 3.
        var grade = id == CrystalHeart ? UnitConfig.Normal : GradeOf(id);
        // Only a row for level 1 is made, and the growth fields carry the rest. The index
        // expression picks the resistance that matches the element: FIRE gives offset 0 and thus
        // FireResistance. This needs the resistances in EPA to follow the same order as the
        // elements in EElementType.
        return new UnitLevelConfig
        {
            Id = id,
            Level = 1,
            RewardValue = id == GoldThief ? 10 : id == GemThief ? 1 : grade switch { UnitConfig.Normal => 3, UnitConfig.Elite => 30, _ => 100 },
            Health = strength.Health,
            HealthGrowth = strength.HealthGrowth,
            Damage = strength.Damage,
            DamageGrowth = strength.DamageGrowth,
            ElementShield = strength.ElementShield,
            ElementShieldGrowth = strength.ElementShield / 4f,
            CriticalProbability = 50 << grade, // doubled with each grade
            CriticalDamage = 500,
            ReductionCoefficient = 100 * grade,
            Dodge = element == EElementType.WIND ? 100 : 0,
            [EPA.FireResistance + (element - EElementType.FIRE)] = 500,
            FireDamage = 10 << grade,
            FireDamageGrowth = 2 << grade,
            MoveSpeed = strength.MoveSpeed,
            RotationSpeed = 8000,
            AttackSpeed = 1000,
            AttackRange = strength.AttackRange,
        };
    }
}
