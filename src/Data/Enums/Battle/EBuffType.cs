namespace Data;

/// <summary>Whether a buff works once or until it ends.</summary>
public enum EBuffType
{
    Once = 0,
    Keep = 1,
}
