namespace Client;

/// <summary>Puts equipment on or takes it off. If the hero is weaker with a new piece, a tip explains that it starts at level 1.</summary>
internal static class GearChange
{
    /// <returns>Key of the reason why it cannot be done, or <see cref="Refusal.None"/>.</returns>
    public static string Wear(PlayerData player, List<int> pieces, bool isWorn)
    {
        var before = HeroPower.Of(player);
        var refusal = DevelopmentRules.Wear(player, pieces, isWorn);
        if (isWorn && HeroPower.Of(player) < before) UIHelper.Tip("gear.young");
        return refusal;
    }
}
