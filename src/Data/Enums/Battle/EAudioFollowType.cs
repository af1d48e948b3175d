namespace Data;

/// <summary>How a sound follows what makes it.</summary>
public enum EAudioFollowType
{
    Once = 1,
    Pos = 2,
}
