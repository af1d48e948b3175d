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
    IgnoreKnockBack = 6,
    God = 7,
    Dizzy = 30,
    Freeze = 31,
}
