namespace Data;

/// <summary>The lucky wheel: it can be turned every day and gives gems.</summary>
public static class LuckyWheel
{
    /// <summary>The offer that sells another turn.</summary>
    public const int Offer = OfferIds.LuckySpin;

    /// <summary>Gems and weight of the sectors, in anticlockwise order.</summary>
    public static readonly (int Gems, int Weight)[] Sectors =
        [(10, 30), (20, 25), (30, 15), (50, 12), (80, 8), (100, 5), (150, 3), (300, 2)];

    /// <summary>Uses up one of the turns that the player has. The wheel stores their number as <see cref="ActivityStateData.BuyCount"/>.</summary>
    public static string DoTurn(PlayerData player, ActivityStateData turns, int gems)
    {
        if (turns.BuyCount < 1) return Refusal.Limit;
        turns.BuyCount--;
        return ResourceRules.AddMoney(player, (int)EMoneySubType.Gem, gems);
    }
}
