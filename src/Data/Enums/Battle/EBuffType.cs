namespace Data;

/// <summary>Whether a buff changes the unit once and for good, or only while it lasts.</summary>
public enum EBuffType
{
    Once = 0,
    Keep = 1,
}
