namespace Content;

/// <summary>The ways in which heroes fight.</summary>
internal enum FightingStyle
{
    Gunner = 1,
    Caster = 2,
    Thrower = 3,
    Fighter = 4,
    Artillery = 5,
    Guardian = 6,
}
