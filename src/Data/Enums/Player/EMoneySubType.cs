namespace Data;

/// <summary>The money of the game. Energy is spent by battles.</summary>
public enum EMoneySubType
{
    Gold = 1,
    Gem = 2,
    Energe = 3,
    NobilityExp = 4,
}
