namespace Client;

/// <summary>A bonus that a hero brings to all heroes when he reaches a certain level.</summary>
public sealed class UIBreakItem : UIView
{
    private static readonly EPA[] ListedAttributes = [EPA.Health, EPA.Damage, EPA.Defense];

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
            var gains = ListedAttributes.Where(attribute => value[attribute] > 0)
                .Select(attribute => $"{texts.GetValue($"attr.{attribute}")} +{UIHelper.FormatPercent(value[attribute])}");
            TextDesc.Text = string.Join('\n', gains.Prepend(texts.GetValue(value.Desc)));
        }
    }

    /// <summary>Hero level that unlocks the bonus; 0 if it is unlocked.</summary>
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
