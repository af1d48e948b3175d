namespace Client;

/// <summary>A line in the journal of the idle battle.</summary>
public sealed class UIIdleBattleItem : UIView
{
    public UIElement Root = null!;
    public UIText TextDay = null!, TextDesc = null!;

    /// <summary>Fades in when the line appears.</summary>
    public UIGroup CanvasGroup => Root.Object.GetOrAdd<UIGroup>();

    /// <summary>Number of the day; below 0 for a line without one.</summary>
    public int Day
    {
        set => TextDay.Text = value < 0 ? "" : LanguageManager.Instance.LanguageFormat("idle.day", value);
    }

    public string Desc
    {
        set => TextDesc.Key = value;
    }
}
