namespace Data;

/// <summary>How strong the hero is that the player has chosen. The server finds it by itself, whatever the client says.</summary>
public static class HeroPower
{
    public static int Of(PlayerData player) => ValuesOf(player) is { } values ? AttributeMath.ComputeCombatPower(values) : 0;

    /// <summary>All that he is good at; none where there is no such hero.</summary>
    public static AttributeSet? ValuesOf(PlayerData player)
    {
        var hero = player.DevelopmentData.PackageData.GetItemByConfigId(player.UserAttributes.HeroId);
        return hero is null ? null : HeroAttributeCalc.ComputeHeroAttributes(player, hero.ConfigId, hero.EquipExt.Level, hero.EquipExt.Star);
    }
}
