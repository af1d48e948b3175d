namespace Data;

/// <summary>The kinds of money. Energy is the price of battles.</summary>
public enum EMoneySubType
{
    Gold = 1,
    Gem = 2,
    Energe = 3,
    NobilityExp = 4,
}
