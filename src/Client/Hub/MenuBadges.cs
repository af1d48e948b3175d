namespace Client;

/// <summary>
/// Finds out whether there is something to do on the pages of the menu, which then get a badge. The lists of all heroes and pets are in <see cref="AnimHashes"/>.
/// </summary>
public static class MenuBadges
{
    public static bool OfBag(PlayerData player)
    {
        var bag = player.DevelopmentData.PackageData;
        return bag.GetEquippedEquipment().Exists(worn => DevelopmentRules.CanUpgrade(player, worn))
            || DevelopmentRules.FindBetterEquipment(bag).Count > 0
            || OfHeroes(player) || OfPets(player);
    }

    public static bool OfHeroes(PlayerData player) => AnimHashes.HeroItemIds.Any(hero => HasBadge(player, hero));

    public static bool OfPets(PlayerData player) => AnimHashes.PetIds.Any(pet => HasBadge(player, pet));

    public static bool OfModes(PlayerData player, RedPointFlags flags) => Array.Exists(ModeDoor.All, door => door.HasBadge(player, flags));

    public static bool OfTalents(PlayerData player) => OfTreeOfLife(player) || OfTimeArtifacts(player) || OfTemple(player);

    public static bool OfTreeOfLife(PlayerData player) =>
        FeatureUnlock.IsOpen(FeatureIds.TreeOfLife, player) && NodeIds.TreeOfLife.Any(id => DevelopmentRules.CanUpgradeTalent(player, id));

    public static bool OfTimeArtifacts(PlayerData player) =>
        FeatureUnlock.IsOpen(FeatureIds.TimeArtifacts, player) && NodeIds.TimeArtifacts.Any(id => DevelopmentRules.CanUpgradeTalent(player, id));

    public static bool OfTemple(PlayerData player) =>
        FeatureUnlock.IsOpen(FeatureIds.Temple, player) && NodeIds.Halls.Append(NodeIds.Statue).Any(id => DevelopmentRules.CanUpgradeTemple(player, id));

    /// <summary>Whether there is something to do for a hero or a pet. Pets have neither stars nor skins.</summary>
    public static bool HasBadge(PlayerData player, int itemId)
    {
        var bag = player.DevelopmentData.PackageData;
        if (bag.GetItemByConfigId(itemId) is not { } owned) return DevelopmentRules.CanUnlock(player, itemId);
        return DevelopmentRules.CanUpgrade(player, owned) || DevelopmentRules.CanAddStar(player, owned) || HasNewSkin(player, itemId);
    }

    public static bool HasNewSkin(PlayerData player, int heroId) => PlayerSkinConfigTable.Instance.GetAll().Exists(skin =>
        skin.HeroId == heroId && player.DevelopmentData.PackageData.GetItemByConfigId(skin.SkinItemId) is { EquipExt: { IsNew: true, IsEquipped: false } });
}
