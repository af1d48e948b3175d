namespace Client;

/// <summary>The button that calls one of the player's heroes into the battle, with the time until this hero is ready.</summary>
public sealed class CharacterItem : TapCell
{
    /// <summary>Seconds in which a player cannot have noticed yet that the button shows another hero.</summary>
    private const float ReactionTime = 0.3f;

    public UIImage ImageIcon = null!, ImageElement = null!, SliderMainSkill = null!;
    public UIElement Frame = null!, Cooldown = null!, ImageSelected = null!;
    public UIText TextMainSkillCD = null!;

    private int lastHeroId;
    private float changedAt;

    public int HeroId { get; private set; }

    /// <summary>The hero whom the player calls with a tap: if the button has only just changed, the hero whom it showed before.</summary>
    public int SeenHeroId => Clock.Unscaled - changedAt < ReactionTime ? lastHeroId : HeroId;

    public void Bind(int heroId)
    {
        this.SetActive(true);
        if (heroId == HeroId) return;
        lastHeroId = HeroId;
        changedAt = Clock.Unscaled;
        HeroId = heroId;
        Frame.Tone = QualityColors.GetTone((EItemQuality)(ItemConfigTable.Instance.Get(heroId)?.Quality ?? 0));
        var skin = PlayerManager.Instance.GetPackage().GetLook(heroId);
        ImageIcon.Load(ItemConfigTable.Instance.Get(skin)?.Icon ?? "");
        ImageElement.Load(UnitConfigTable.Instance.Get(heroId) is { Element: > 0 } unit ? $"icon/element/{unit.Element}" : "");
    }

    /// <param name="timeLeft">Milliseconds until the hero can be called.</param>
    /// <param name="cooldown">Milliseconds of the whole cooldown.</param>
    /// <param name="isBarred">Whether no hero can be called now, not even one who is ready.</param>
    public void ShowWait(int timeLeft, int cooldown, bool isBarred)
    {
        if (!isBarred || timeLeft > 0)
        {
            CooldownText.Show(Cooldown, SliderMainSkill, TextMainSkillCD, timeLeft, cooldown);
            return;
        }
        Cooldown.SetActive(true);
        SliderMainSkill.FillAmount = 1;
        TextMainSkillCD.Text = "";
    }
}
