namespace Data;

/// <summary>Computes the combat power of the player's main hero. The server does this itself and ignores the number that the client sends.</summary>
public static class HeroPower
{
    public static int Of(PlayerData player) => ValuesOf(player) is { } values ? AttributeMath.ComputeCombatPower(values) : 0;

    /// <summary>The attributes of the player's main hero; null when the player does not own him.</summary>
    public static AttributeSet? ValuesOf(PlayerData player)
    {
        var hero = player.DevelopmentData.PackageData.GetItemByConfigId(player.UserAttributes.HeroId);
        return hero is null ? null : HeroAttributeCalc.ComputeHeroAttributes(player, hero.ConfigId, hero.EquipExt.Level, hero.EquipExt.Star);
    }
}
