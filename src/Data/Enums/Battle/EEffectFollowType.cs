namespace Data;

/// <summary>How an effect follows what it belongs to.</summary>
public enum EEffectFollowType
{
    Once = 0,
    Pos = 1,
    PosAndRot = 2,
}
