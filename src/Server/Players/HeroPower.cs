namespace Server;

/// <summary>How strong the player's hero is. What the client says about it does not count.</summary>
internal static class HeroPower
{
    public static int Of(PlayerData player)
    {
        var hero = player.DevelopmentData.PackageData.GetItemByConfigId(player.UserAttributes.HeroId);
        return hero is null ? 0 : AttributeMath.ComputeCombatPower(
            HeroAttributeCalc.ComputeHeroAttributes(player, hero.ConfigId, hero.EquipExt.Level, hero.EquipExt.Star));
    }
}
