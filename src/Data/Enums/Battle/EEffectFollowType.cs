namespace Data;

/// <summary>Whether an effect stays where it began, follows the position of its target, or also follows its rotation.</summary>
public enum EEffectFollowType
{
    Once = 0,
    Pos = 1,
    PosAndRot = 2,
}
