namespace Client;

/// <summary>A bonus that a hero gives from a level on.</summary>
public sealed class UIBreakItem : UIView
{
    public UIElement ImageLock = null!, ImageStar = null!;
    public UIText TextLock = null!, TextDesc = null!;

    public PlayerBreakConfig? PlayerBreakConfig
    {
        get;
        set
        {
            field = value;
            if (value is null) return;
            foreach (var attribute in (ReadOnlySpan<EPA>)[EPA.Health, EPA.Damage, EPA.Defense])
            {
                if (value[attribute] < 1) continue;
                var texts = LanguageManager.Instance;
                TextDesc.Text = texts.LanguageFormat("hero.break", texts.GetValue(value.Desc), texts.GetValue($"attr.{attribute}"), value[attribute] * 0.001f);
                return;
            }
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
