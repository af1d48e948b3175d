namespace Data;

/// <summary>How high a unit is above the ground.</summary>
public enum EHeightStatus
{
    Ground = 1,
    LowAir = 2,
    HighAir = 3,
    Hold = 4,
}
