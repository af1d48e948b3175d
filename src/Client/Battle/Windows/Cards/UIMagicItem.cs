namespace Client;

/// <summary>A magic card: its element, its effect, and its level as stars. The star that the card would add pulses.</summary>
public sealed class UIMagicItem : TapCell
{
    private const float PulseTime = 0.5f, MinAlpha = 0.2f;

    private MagicConfig? config;

    public UIImage ImageIcon = null!, ImageElement = null!;

    /// <summary>Marks a card that the hero does not have yet as new.</summary>
    public UIText TextInfo = null!;
    public UIText TextName = null!, TextDesc = null!;
    public UIElement[] RootStars = null!;
    public UIImage[] ImagesStar = null!;

    public MagicConfig? Config
    {
        get => config;
        set
        {
            OnReset();
            config = value;
            if (value is not null) Show(value);
        }
    }

    public void OnReset()
    {
        Tweens.Kill(this);
        config = null;
        ImageIcon.Load("");
        TextName.Text = "";
        TextDesc.Text = "";
        foreach (var star in ImagesStar) star.Colour.W = 1;
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);

    private void Show(MagicConfig card)
    {
        var texts = LanguageManager.Instance;
        this.Tone = QualityColors.GetElementTone(card.Element);
        ImageIcon.Load(card.Icon);
        ImageElement.Load(card.Element > 0 ? $"icon/element/{card.Element}" : "");
        TextName.Text = texts.GetValue(card.Name);
        TextDesc.Text = texts.GetValue(card.Desc);
        TextInfo.SetActive(LocalPlayerManager.Instance.LocalPlayer?.BattleCards is { } own && own.GetCardLevel(card.Id) == 0);
        ShowStars(card);
    }

    /// <summary>Shows the level as stars. If the level is higher than the number of stars, all stars change their colour and pulse together.</summary>
    private void ShowStars(MagicConfig card)
    {
        var levels = MagicConfigTable.Instance.GetGroup(card.Id).Length;
        var isAboveStars = card.Level > ImagesStar.Length;
        for (var i = 0; i < RootStars.Length; i++)
        {
            RootStars[i].SetActive(i < levels);
            ImagesStar[i].SetActive(i < card.Level);
            ImagesStar[i].Picture = isAboveStars ? "round-star:epic" : "round-star:gold";
            if (isAboveStars || i == card.Level - 1)
                Tweens.Fade(ImagesStar[i], 1, PulseTime).From(MinAlpha).Ease(Ease.InOutQuad).Loops(-1, turnBack: true).On(TweenClock.Unscaled).Id(this);
        }
    }
}
