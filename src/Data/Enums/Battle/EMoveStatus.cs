namespace Data;

/// <summary>Whether a unit stands or walks.</summary>
public enum EMoveStatus
{
    Idle = 1,
    Move = 2,
}
