namespace Client;

// Each event has a calendar of its own, by which its hub opens it.

public sealed class ChristmasSignWnd() : EventSignWnd(GameEvents.Christmas);

public sealed class HalloweenSignWnd() : EventSignWnd(GameEvents.Halloween);

public sealed class SpringFestivalSignWnd() : EventSignWnd(GameEvents.SpringFestival);

public sealed class SummerJubileeSignWnd() : EventSignWnd(GameEvents.SummerJubilee);

public sealed class NewYearSignWnd() : EventSignWnd(GameEvents.NewYear);

public sealed class SpringDaySignWnd() : EventSignWnd(GameEvents.SpringDay);

/// <summary>An event without a record of its own: its days are kept with the daily gifts.</summary>
public sealed class MoonFestivalSignWnd() : EventSignWnd(GameEvents.MoonFestival)
{
    public UIElement Root = null!;

    protected override ActivityStateData Days => ActivityPageWnd.StateOf(ActivityType.MoonFestival);

    public override void Init()
    {
        base.Init();
        Root.HideCanvasGroup();
        ActivityDataManager.Instance.ActivityStatesChanged += ShowDays;
        ActivityDataManager.Instance.RequestActivityData();
    }

    public override void UnInit()
    {
        ActivityDataManager.Instance.ActivityStatesChanged -= ShowDays;
        base.UnInit();
    }

    protected override void Claim(int day) => ActivityPageWnd.Claim(ActivityType.MoonFestival, day);

    private void ShowDays()
    {
        OnRefresh();
        Root.ShowCanvasGroup();
    }
}
