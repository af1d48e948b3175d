namespace Data;

/// <summary>What a buff does to a unit besides changing its attributes.</summary>
public enum EBuffEffectType
{
    None = 0,
    SlowDown = 1,
    Burn = 2,
    Poison = 3,
    Blind = 4,
    Weak = 5,

    /// <summary>Hits do not push the unit.</summary>
    IgnoreKnockBack = 6,

    /// <summary>Nothing can hurt the unit.</summary>
    God = 7,

    /// <summary>The unit can do nothing.</summary>
    Dizzy = 30,

    /// <summary>Time stands still for the unit.</summary>
    Freeze = 31,
}
