namespace Data;

/// <summary>The quality of an item, from the lowest to the highest.</summary>
public enum EItemQuality
{
    WHITE = 0,
    GREEN = 1,
    BLUE = 2,
    PURPLE = 3,
    ORANGE = 4,
    RED = 5,
    PHANTOM = 6,

    /// <summary>The number of qualities, not a quality itself.</summary>
    MAX = 7,
}
