namespace Data;

/// <summary>The kinds of attributes that a unit has, and what buffs can change besides them.</summary>
public enum EPA
{
    // Current values, which change all the time during a battle.
    CurrentHealth = 0,
    CurrentShield = 1,
    CurrentElementShield = 2,
    CurrentExp = 3,

    // The values in every attribute block. Shares and chances are per mille.

    /// <summary>Health of the unhurt unit. The current health never exceeds it.</summary>
    Health = 4,
    Damage = 5,

    /// <summary>Subtracted from the damage of every hit on the unit.</summary>
    Defense = 6,

    /// <summary>Highest value of the element shield, which lets hardly any ordinary damage through until element damage has worn it down.</summary>
    ElementShield = 7,

    /// <summary>Share by which the chance of targets to dodge is reduced.</summary>
    Hit = 8,

    /// <summary>Chance that a hit on the unit misses.</summary>
    Dodge = 9,

    /// <summary>Chance that a hit by the unit is critical.</summary>
    CriticalProbability = 10,

    /// <summary>Share by which the chance of critical hits on the unit is reduced.</summary>
    CriticalResistanceProbability = 11,

    /// <summary>Share that critical hits by the unit do in addition.</summary>
    CriticalDamage = 12,

    /// <summary>Subtracted from the <see cref="CriticalDamage"/> of attackers.</summary>
    Tenacity = 13,

    /// <summary>Share by which the damage of hits on the unit is reduced.</summary>
    ReductionCoefficient = 14,

    /// <summary>Share of a target's <see cref="ReductionCoefficient"/> that the unit's hits ignore.</summary>
    ReductionBreakCoefficient = 15,

    /// <summary>Share by which the unit's own hits are weakened.</summary>
    DamageReductionCoefficient = 16,

    /// <summary>Share of the damage of some hits that the unit regains as health.</summary>
    AbsorbCoefficient = 17,

    /// <summary>Share that every healing of the unit gives in addition.</summary>
    RevertHealthCoefficient = 18,

    /// <summary>Share of experience that the unit gets in addition.</summary>
    RevertExpCoefficient = 19,

    /// <summary>Share by which the player waits less until he can call another hero.</summary>
    CoolDownCoefficient = 20,

    /// <summary>Share by which the unit pushes its targets harder.</summary>
    KnockBackCoefficient = 21,

    /// <summary>Number of targets that a bullet of a normal attack can hit in addition.</summary>
    BulletPassCount = 22,

    /// <summary>Number of times that a bullet of a normal attack bounces off targets in addition.</summary>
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

    // For each element the damage of its hits, the share that they do in addition, and the share by which hits on the unit do less.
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

    /// <summary>Milliseconds by which the hero can dash later, or sooner if below 0.</summary>
    DashCoolDown = 101,

    /// <summary>Kills the unit if its health is not above this share of the full health, per mille.</summary>
    Kill = 102,

    /// <summary>Strikes the nearest enemies with lightning. The value is their number.</summary>
    Lightning = 103,

    /// <summary>Collects everything that lies on the ground.</summary>
    Magnet = 104,

    /// <summary>Gives a chest with cards.</summary>
    Chest = 105,

    /// <summary>Darkens the edges of the screen while the buff lasts.</summary>
    Fog = 106,

    /// <summary>Lets it snow while the buff lasts.</summary>
    Snow = 107,

    // Damage to the unit that has the buff, in proportion to the attributes of the unit that gave it.
    BaseDamage = 200,
    BaseFireDamage = 201,
    BaseIceDamage = 202,
    BaseLightningDamage = 203,
    BasePoisonDamage = 204,
    BaseWindDamage = 205,
}
