namespace Client;

/// <summary>A day of the idle battle and what it brings.</summary>
public sealed class UIIdleBattleItem : UIView
{
    public UIElement Root = null!;
    public UIText TextDay = null!, TextDesc = null!;

    /// <summary>Fades while the day is revealed.</summary>
    public UIGroup CanvasGroup => Root.Object.GetOrAdd<UIGroup>();

    /// <summary>Below 0 for a line without a day.</summary>
    public int Day
    {
        set => TextDay.Text = value < 0 ? "" : LanguageManager.Instance.LanguageFormat("idle.day", value);
    }

    public string Desc
    {
        set => TextDesc.Key = value;
    }
}
