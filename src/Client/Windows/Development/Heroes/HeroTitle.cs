/*
 * Fills the heading from the hero id in the player's attributes: name, quality and element come
 * from config tables, level and stars from the bag.
 */
namespace Client;

/// <summary>Shows the chosen hero: his element, name, level and stars.</summary>
public sealed class HeroTitle : UIView
{
    public UIImage ImageElement = null!;
    public UIText TextName = null!, TextLv = null!;
    public StarRow StarRow = null!;

    public void Show(PlayerData player)
    {
        if (ItemConfigTable.Instance.Get(player.UserAttributes.HeroId) is not { } hero) return;
        // Null if the bag has no such hero; he is then shown at level 1 with 0 stars.
        var owned = player.DevelopmentData.PackageData.GetItemByConfigId(hero.Id)?.EquipExt;
        this.Tone = QualityColors.GetTone((EItemQuality)hero.Quality);
        TextName.Key = hero.Name;
        TextLv.Text = LanguageManager.Instance.LanguageFormat("fight.level", owned?.Level ?? 1);
        StarRow.Star = owned?.Star ?? 0;
        ImageElement.Load($"icon/element/{UnitConfigTable.Instance.Get(hero.Id)?.Element}");
    }
}
