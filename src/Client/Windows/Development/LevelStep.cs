namespace Client;

/// <summary>Shows the current level and, if there is one, an arrow to the next.</summary>
public sealed class LevelStep : UIView
{
    public UIText TextCurLevel = null!, TextNextLevel = null!;
    public UIElement ArrowLevel = null!;

    public void Show(int level, bool hasNext)
    {
        TextCurLevel.Text = LanguageManager.Instance.LanguageFormat("build.level", level);
        TextNextLevel.Text = LanguageManager.Instance.LanguageFormat("build.level", level + 1);
        TextNextLevel.SetActive(hasNext);
        ArrowLevel.SetActive(hasNext);
    }
}
