namespace Data;

/// <summary>How high a unit is above the ground.</summary>
public enum EHeightStatus
{
    Ground = 1,

    /// <summary>While a hit throws the unit up.</summary>
    LowAir = 2,

    /// <summary>Not used by the game, like the next one.</summary>
    HighAir = 3,
    Hold = 4,
}
