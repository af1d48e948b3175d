namespace Data;

/// <summary>How a warning on the ground follows the unit that it belongs to.</summary>
public enum EWarningFollowType
{
    /// <summary>It stays where it has appeared.</summary>
    Once = 0,

    /// <summary>It moves with the unit, but does not turn.</summary>
    Pos = 1,

    /// <summary>It moves and turns with the unit.</summary>
    PosAndRot = 2,

    /// <summary>It moves with the unit and points at the unit's target.</summary>
    FaceTarget = 3,
}
