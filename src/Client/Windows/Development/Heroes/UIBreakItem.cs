namespace Client;

/// <summary>A bonus that a hero gives from a level on.</summary>
public sealed class UIBreakItem : UIView
{
    private static readonly EPA[] Given = [EPA.Health, EPA.Damage, EPA.Defense];

    public UIElement ImageLock = null!, ImageStar = null!;
    public UIText TextLock = null!, TextDesc = null!;

    public PlayerBreakConfig? PlayerBreakConfig
    {
        get;
        set
        {
            field = value;
            if (value is null) return;
            var texts = LanguageManager.Instance;
            var gains = Given.Where(attribute => value[attribute] > 0)
                .Select(attribute => $"{texts.GetValue($"attr.{attribute}")} +{UIHelper.FormatShare(value[attribute])}");
            TextDesc.Text = string.Join('\n', gains.Prepend(texts.GetValue(value.Desc)));
        }
    }

    /// <summary>The level that the hero still has to reach, or 0.</summary>
    public int LockLevel
    {
        set
        {
            var isLocked = value > 0;
            TextLock.Text = isLocked ? LanguageManager.Instance.LanguageFormat("skill.lock", value) : "";
            TextDesc.Colour = isLocked ? QualityColors.TextLocked : QualityColors.DefaultWhite;
            ImageLock.SetActive(isLocked);
            ImageStar.SetActive(!isLocked);
        }
    }
}
