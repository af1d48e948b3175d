namespace Client;

/// <summary>Puts equipment on or off, and says so when the hero is weaker for a new piece: it begins at level 1.</summary>
internal static class GearChange
{
    /// <returns>Why it cannot be done.</returns>
    public static string Wear(PlayerData player, List<int> pieces, bool isWorn)
    {
        var before = HeroPower.Of(player);
        var refusal = DevelopmentRules.Wear(player, pieces, isWorn);
        if (isWorn && HeroPower.Of(player) < before) UIHelper.Tip("gear.young");
        return refusal;
    }
}
