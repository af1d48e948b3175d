namespace Client;

/// <summary>A talent on the tree of life. It shines from level 1 on, and gets larger with every level.</summary>
public sealed class UITalentItem : TapCell
{
    private const float MinSize = 0.9f, GrowthPerLevel = 0.025f, GrowTime = 0.5f;

    public UIImage ImageIcon = null!;
    public UIElement ImageNofify = null!, Glow = null!, Rim = null!;
    public UIText TextLevel = null!;

    private string? tone;
    private int shownLevel = -1;

    public string Icon
    {
        get => ImageIcon.Picture ?? "";
        set => ImageIcon.Picture = value;
    }

    /// <summary>Any row of the talent. The level that is shown is the one that the player has reached.</summary>
    [NotCopied]
    public TalentTreeLifeConfig? TalentTreeLifeConfig
    {
        get;
        set
        {
            field = value;
            if (value is not null) ShowLevel(PlayerManager.Instance.PlayerData.DevelopmentData.TalentData.GetLevel(value.Id));
        }
    }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Whether the page shows the details of this talent.</summary>
    public bool Selected
    {
        set => Rim.SetActive(value);
    }

    /// <summary>Scale of the cell, which grows with the level.</summary>
    [NotCopied] public float Size { get; private set; } = MinSize;

    private UIElement Element => (UIElement)Transform;

    private void ShowLevel(int level)
    {
        TextLevel.Text = LanguageManager.Instance.LanguageFormat("talent.level", level);
        tone ??= Element.Tone;
        Element.Tone = level > 0 ? tone : "steel";
        Glow.SetActive(level > 0);
        Size = MinSize + GrowthPerLevel * level;
        if (shownLevel >= 0 && level > shownLevel) Tweens.Scale(Transform, Size, GrowTime).From(Size * 1.4f).Ease(Ease.OutBack).On(TweenClock.Unscaled);
        else if (level != shownLevel) Element.LocalScale = new Vector3(Size);
        shownLevel = level;
    }
}
