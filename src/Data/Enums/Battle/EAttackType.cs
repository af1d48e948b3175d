namespace Data;

/// <summary>What a hit came from.</summary>
public enum EAttackType
{
    NONE = 0,
    Attack = 1,
    Skill = 2,
    Dash = 3,
}
