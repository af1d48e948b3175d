namespace Data;

/// <summary>Whether an effect stays where it began, follows the position of its target, or also follows its rotation.</summary>
public enum EEffectFollowType
{
    /// <summary>The effect stays where it began.</summary>
    Once = 0,

    /// <summary>The effect follows the position of its target.</summary>
    Pos = 1,

    /// <summary>The effect follows the position of its target, and turns with it.</summary>
    PosAndRot = 2,
}
