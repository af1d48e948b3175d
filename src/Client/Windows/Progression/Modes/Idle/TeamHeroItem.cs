namespace Client;

/// <summary>A hero who is in a team or could join it, with his health.</summary>
public sealed class TeamHeroItem : UIView
{
    public HeroItem HeroItem = null!;
    public UISlider SliderHealth = null!;
    public UIEvent PointerClick = new();

    public int HeroId { get; private set; }

    /// <param name="hero">A hero whom the player owns.</param>
    /// <param name="health">Health per mille of its maximum. A hero without health is shown in grey.</param>
    /// <param name="isChosen">Whether the hero is in the team that is being put together.</param>
    public void Bind(ItemConfig hero, int health, bool isChosen = false)
    {
        HeroId = hero.Id;
        HeroItem.Bind(hero, PlayerManager.Instance.GetPackage().GetItemByConfigId(hero.Id));
        HeroItem.Selected = isChosen;
        HeroItem.ImageIcon.Material = health > 0 ? null : UIMaterials.GreyMaterial;
        SliderHealth.Value = health * 0.001f;
    }

    private void OnClickHero() => PointerClick.Raise(Object);
}
