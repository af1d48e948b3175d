namespace Data;

/// <summary>How a hit moves its target.</summary>
public enum EHitResult
{
    Hurt = 1,
    Knock_Up = 2,
    Knock_Back = 3,
}
