namespace Data;

/// <summary>The attributes of a unit, and what buffs can change besides them.</summary>
public enum EPA
{
    // Current values, which change all the time during a battle.
    CurrentHealth = 0,
    CurrentShield = 1,
    CurrentElementShield = 2,
    CurrentExp = 3,

    // The values in every attribute block. Rates, coefficients and others that players see as a percentage are per mille.
    Health = 4,
    Damage = 5,
    Defense = 6,
    ElementShield = 7,
    Hit = 8,
    Dodge = 9,
    CriticalProbability = 10,
    CriticalResistanceProbability = 11,
    CriticalDamage = 12,
    Tenacity = 13,
    ReductionCoefficient = 14,
    ReductionBreakCoefficient = 15,
    DamageReductionCoefficient = 16,
    AbsorbCoefficient = 17,
    RevertHealthCoefficient = 18,
    RevertExpCoefficient = 19,
    CoolDownCoefficient = 20,
    KnockBackCoefficient = 21,
    BulletPassCount = 22,
    BulletLaunchCount = 23,

    /// <summary>Thousandths of a unit per second.</summary>
    MoveSpeed = 24,

    /// <summary>Share of the remaining angle by which a unit turns in a second, per mille.</summary>
    RotationSpeed = 25,

    /// <summary>Per mille: at 2000, skills are ready again in half their time.</summary>
    AttackSpeed = 26,

    /// <summary>Hundredths of a unit.</summary>
    AttackRange = 27,

    /// <summary>Hundredths of a unit.</summary>
    PickupRange = 28,

    FireDamage = 29,
    IceDamage = 30,
    LightningDamage = 31,
    PoisonDamage = 32,
    WindDamage = 33,
    FireProficient = 34,
    IceProficient = 35,
    LightningProficient = 36,
    PoisonProficient = 37,
    WindProficient = 38,
    FireResistance = 39,
    IceResistance = 40,
    LightningResistance = 41,
    PoisonResistance = 42,
    WindResistance = 43,
    MAX = 44,

    // No attributes, but things that a buff does at once or while it lasts.

    /// <summary>Milliseconds by which the player can call other heroes later, or sooner if below 0.</summary>
    SkillCoolDown = 100,
    DashCoolDown = 101,
    Kill = 102,
    Lightning = 103,
    Magnet = 104,
    Chest = 105,
    Fog = 106,
    Snow = 107,

    // Damage to the unit that has the buff, in proportion to the attributes of the unit that gave it.
    BaseDamage = 200,
    BaseFireDamage = 201,
    BaseIceDamage = 202,
    BaseLightningDamage = 203,
    BasePoisonDamage = 204,
    BaseWindDamage = 205,
}
