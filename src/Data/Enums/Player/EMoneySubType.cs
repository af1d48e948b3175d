namespace Data;

/// <summary>The kinds of money. Energy is the price of battles.</summary>
public enum EMoneySubType
{
    Gold = 1,
    Gem = 2,
    Energe = 3,

    /// <summary>Only shown in windows. It is no money that a player can get or pay.</summary>
    NobilityExp = 4,
}
