namespace Data;

/// <summary>Whether a sound stays where it began, or follows the unit or bullet that makes it.</summary>
public enum EAudioFollowType
{
    Once = 1,
    Pos = 2,
}
