namespace Data;

/// <summary>The kind of attack that a hit belongs to.</summary>
public enum EAttackType
{
    NONE = 0,
    Attack = 1,
    Skill = 2,
    Dash = 3,
}
