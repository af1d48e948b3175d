/*
 * Sets up the Moon Festival windows. The sign-in page reads its days from the activity states, so
 * it requests them when it opens and stays hidden until a change is announced.
 */
using static Client.EventPage;

namespace Client;

public sealed class MoonFestivalWnd() : EventTabsWnd(GameEvents.MoonFestival, firstPage: Shop, pages: [Shop, Sign]);

/// <summary>This event has no record of its own: the player's progress is stored with that of the daily gifts.</summary>
public sealed class MoonFestivalSignWnd() : EventSignWnd(GameEvents.MoonFestival)
{
    public UIElement Root = null!;

    protected override ActivityStateData Days => ActivityPageWnd.StateOf(ActivityType.MoonFestival);

    public override void Init()
    {
        base.Init();
        Root.HideCanvasGroup();
        // Subscribed before the request, so that even an immediate answer reaches ShowDays.
        ActivityDataManager.Instance.ActivityStatesChanged += ShowDays;
        ActivityDataManager.Instance.RequestActivityData();
    }

    public override void UnInit()
    {
        // Otherwise the shared manager would keep calling ShowDays on a closed window.
        ActivityDataManager.Instance.ActivityStatesChanged -= ShowDays;
        base.UnInit();
    }

    protected override void Claim(int day) => ActivityPageWnd.Claim(ActivityType.MoonFestival, day);

    private void ShowDays()
    {
        // Fills in the days before the page is revealed, so that outdated ones don't flash up.
        OnRefresh();
        Root.ShowCanvasGroup();
    }
}

public sealed class MoonFestivalShopWnd() : EventShopWnd(GameEvents.MoonFestival);
