namespace Client;

/// <summary>A line in the journal of the idle battle.</summary>
public sealed class UIIdleBattleItem : UIView
{
    /// <summary>Instead of the number of a day, in lines without one.</summary>
    public const int NoDay = -1;

    public UIElement Root = null!;
    public UIText TextDay = null!, TextDesc = null!;

    /// <summary>Fades in when the line appears.</summary>
    public UIGroup CanvasGroup => Root.Object.GetOrAdd<UIGroup>();

    /// <summary>Number of the day, or <see cref="NoDay"/>.</summary>
    public int Day
    {
        set => TextDay.Text = value == NoDay ? "" : LanguageManager.Instance.LanguageFormat("idle.day", value);
    }

    public string Desc
    {
        set => TextDesc.Key = value;
    }
}
