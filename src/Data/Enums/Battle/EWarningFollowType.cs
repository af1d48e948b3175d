namespace Data;

/// <summary>How a warning on the ground follows the unit that it belongs to.</summary>
public enum EWarningFollowType
{
    Once = 0,
    Pos = 1,
    PosAndRot = 2,
    FaceTarget = 3,
}
