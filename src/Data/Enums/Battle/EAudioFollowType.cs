namespace Data;

/// <summary>Whether a sound stays where it began, or follows the unit or bullet that makes it.</summary>
public enum EAudioFollowType
{
    /// <summary>The sound stays where it began.</summary>
    Once = 1,

    /// <summary>The sound follows the unit or bullet that makes it.</summary>
    Pos = 2,
}
