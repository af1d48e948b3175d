namespace Data;

/// <summary>From plain to one of a kind.</summary>
public enum EItemQuality
{
    WHITE = 0,
    GREEN = 1,
    BLUE = 2,
    PURPLE = 3,
    ORANGE = 4,
    RED = 5,
    PHANTOM = 6,
    MAX = 7,
}
