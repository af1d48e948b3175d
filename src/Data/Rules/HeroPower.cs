namespace Data;

/// <summary>How strong the hero is that the player has chosen. The server finds it by itself, whatever the client says.</summary>
public static class HeroPower
{
    public static int Of(PlayerData player)
    {
        var hero = player.DevelopmentData.PackageData.GetItemByConfigId(player.UserAttributes.HeroId);
        return hero is null ? 0 : AttributeMath.ComputeCombatPower(
            HeroAttributeCalc.ComputeHeroAttributes(player, hero.ConfigId, hero.EquipExt.Level, hero.EquipExt.Star));
    }
}
