namespace Data;

/// <summary>The wheel that may be turned every day.</summary>
public static class LuckyWheel
{
    /// <summary>Sells another turn.</summary>
    public const int Offer = OfferIds.LuckySpin;

    /// <summary>What its sectors give, and how likely; they follow each other against the clock.</summary>
    public static readonly (int Gems, int Weight)[] Sectors =
        [(10, 30), (20, 25), (30, 15), (50, 12), (80, 8), (100, 5), (150, 3), (300, 2)];

    public static string DoTurn(PlayerData player, ActivityStateData turns, int gems)
    {
        if (turns.BuyCount < 1) return Refusal.Limit;
        turns.BuyCount--;
        return ResourceRules.AddMoney(player, (int)EMoneySubType.Gem, gems);
    }
}
