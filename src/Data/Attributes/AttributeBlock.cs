/*
 * Keeps a set of battle attributes in one flat int array, where the position of a value follows
 * from its number in EPA. The named properties go through the indexer, and the span exposes the
 * same array, so a write by one way is seen by the others. UnitAttributeBlock relies on this when
 * it zeroes its attributes through the span on recycling. AttributesFromAttribute walks the same
 * range of EPA to work out field numbers.
 */
namespace Data;

/// <summary>The forty battle attributes of a unit, or of something that changes them, such as equipment. Rates and coefficients are per mille.</summary>
public abstract class AttributeBlock
{
    /// <summary>
    /// Number 4, so the current values 0 to 3 lie outside the block. Changing either bound moves
    /// the array positions and also the field numbers that AttributesFromAttribute yields.
    /// </summary>
    public const EPA First = EPA.Health;
    /// <summary>
    /// Inclusive, unlike EPA.MAX, which is one past it.
    /// </summary>
    public const EPA Last = EPA.WindResistance;

    /// <summary>
    /// 43 - 4 + 1 = 40 entries, all 0 at first. EPA must stay without gaps between the two bounds,
    /// or entries would belong to no attribute.
    /// </summary>
    private readonly int[] values = new int[Last - First + 1];

    /// <summary>
    /// Accepts only attributes from First to Last. Others, such as CurrentHealth (0 - 4 = -4) or
    /// MAX (44 - 4 = 40), throw an IndexOutOfRangeException.
    /// </summary>
    public int this[EPA attribute]
    {
        get => values[attribute - First];
        // Stores the number as given, without clamping, so negative values are kept.
        set => values[attribute - First] = value;
    }

    /// <summary>All forty in the order of <see cref="EPA"/>, for sums over whole blocks.</summary>
    public Span<int> Values => values;

    /// <summary>
    /// Number 4, hence entry 0.
    /// </summary>
    public int Health { get => this[EPA.Health]; set => this[EPA.Health] = value; }
    public int Damage { get => this[EPA.Damage]; set => this[EPA.Damage] = value; }
    public int Defense { get => this[EPA.Defense]; set => this[EPA.Defense] = value; }
    public int ElementShield { get => this[EPA.ElementShield]; set => this[EPA.ElementShield] = value; }

    public int Hit { get => this[EPA.Hit]; set => this[EPA.Hit] = value; }
    public int Dodge { get => this[EPA.Dodge]; set => this[EPA.Dodge] = value; }
    public int CriticalProbability { get => this[EPA.CriticalProbability]; set => this[EPA.CriticalProbability] = value; }
    public int CriticalResistanceProbability { get => this[EPA.CriticalResistanceProbability]; set => this[EPA.CriticalResistanceProbability] = value; }
    public int CriticalDamage { get => this[EPA.CriticalDamage]; set => this[EPA.CriticalDamage] = value; }
    public int Tenacity { get => this[EPA.Tenacity]; set => this[EPA.Tenacity] = value; }
    /// <summary>
    /// Applies to hits the unit takes, whereas DamageReductionCoefficient weakens the hits it
    /// deals.
    /// </summary>
    public int ReductionCoefficient { get => this[EPA.ReductionCoefficient]; set => this[EPA.ReductionCoefficient] = value; }
    public int ReductionBreakCoefficient { get => this[EPA.ReductionBreakCoefficient]; set => this[EPA.ReductionBreakCoefficient] = value; }
    public int DamageReductionCoefficient { get => this[EPA.DamageReductionCoefficient]; set => this[EPA.DamageReductionCoefficient] = value; }
    public int AbsorbCoefficient { get => this[EPA.AbsorbCoefficient]; set => this[EPA.AbsorbCoefficient] = value; }
    public int RevertHealthCoefficient { get => this[EPA.RevertHealthCoefficient]; set => this[EPA.RevertHealthCoefficient] = value; }
    public int RevertExpCoefficient { get => this[EPA.RevertExpCoefficient]; set => this[EPA.RevertExpCoefficient] = value; }
    public int CoolDownCoefficient { get => this[EPA.CoolDownCoefficient]; set => this[EPA.CoolDownCoefficient] = value; }
    public int KnockBackCoefficient { get => this[EPA.KnockBackCoefficient]; set => this[EPA.KnockBackCoefficient] = value; }

    /// <summary>
    /// A plain count, not per mille.
    /// </summary>
    public int BulletPassCount { get => this[EPA.BulletPassCount]; set => this[EPA.BulletPassCount] = value; }
    public int BulletLaunchCount { get => this[EPA.BulletLaunchCount]; set => this[EPA.BulletLaunchCount] = value; }

    /// <summary>
    /// The units differ within this group: a MoveSpeed of 3500 is 3.5 units per second, but an
    /// AttackRange of 250 is 2.5 units.
    /// </summary>
    public int MoveSpeed { get => this[EPA.MoveSpeed]; set => this[EPA.MoveSpeed] = value; }
    public int RotationSpeed { get => this[EPA.RotationSpeed]; set => this[EPA.RotationSpeed] = value; }
    public int AttackSpeed { get => this[EPA.AttackSpeed]; set => this[EPA.AttackSpeed] = value; }
    public int AttackRange { get => this[EPA.AttackRange]; set => this[EPA.AttackRange] = value; }
    public int PickupRange { get => this[EPA.PickupRange]; set => this[EPA.PickupRange] = value; }

    /// <summary>
    /// The three elemental groups keep the same order of elements, so an element's entries lie five
    /// apart: IceDamage is at 26, IceProficient at 31 and IceResistance at 36.
    /// </summary>
    public int FireDamage { get => this[EPA.FireDamage]; set => this[EPA.FireDamage] = value; }
    public int IceDamage { get => this[EPA.IceDamage]; set => this[EPA.IceDamage] = value; }
    public int LightningDamage { get => this[EPA.LightningDamage]; set => this[EPA.LightningDamage] = value; }
    public int PoisonDamage { get => this[EPA.PoisonDamage]; set => this[EPA.PoisonDamage] = value; }
    public int WindDamage { get => this[EPA.WindDamage]; set => this[EPA.WindDamage] = value; }

    public int FireProficient { get => this[EPA.FireProficient]; set => this[EPA.FireProficient] = value; }
    public int IceProficient { get => this[EPA.IceProficient]; set => this[EPA.IceProficient] = value; }
    public int LightningProficient { get => this[EPA.LightningProficient]; set => this[EPA.LightningProficient] = value; }
    public int PoisonProficient { get => this[EPA.PoisonProficient]; set => this[EPA.PoisonProficient] = value; }
    public int WindProficient { get => this[EPA.WindProficient]; set => this[EPA.WindProficient] = value; }

    public int FireResistance { get => this[EPA.FireResistance]; set => this[EPA.FireResistance] = value; }
    public int IceResistance { get => this[EPA.IceResistance]; set => this[EPA.IceResistance] = value; }
    public int LightningResistance { get => this[EPA.LightningResistance]; set => this[EPA.LightningResistance] = value; }
    public int PoisonResistance { get => this[EPA.PoisonResistance]; set => this[EPA.PoisonResistance] = value; }
    /// <summary>
    /// Number 43, hence entry 39, the end of the array.
    /// </summary>
    public int WindResistance { get => this[EPA.WindResistance]; set => this[EPA.WindResistance] = value; }
}
