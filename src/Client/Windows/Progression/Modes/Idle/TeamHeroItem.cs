namespace Client;

/// <summary>A hero of a team, or one who could join it, and how well he is.</summary>
public sealed class TeamHeroItem : UIView
{
    public HeroItem HeroItem = null!;
    public UISlider SliderHealth = null!;
    public UIEvent PointerClick = new();

    public int HeroId { get; private set; }

    /// <param name="hero">One that the player has.</param>
    /// <param name="health">Per mille. Who has none left is grey.</param>
    /// <param name="isChosen">He is in the team that is being put together.</param>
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
