/*
 * Fills the buttons of the hub from three sources: unlocked features, red point flags and the
 * events that are open now. Init starts the countdown and fills the banner, and OnRefresh then
 * sets the buttons and badges again from the current flags. The banner's part of the class shares
 * its state with this one: OnRefresh refills a banner that was filled too early, and UnInit stops
 * its timer. A tap on an event's button searches for the open event anew instead of using one
 * stored by the last refresh.
 */
namespace Client;

/// <summary>Lies over the town: buttons for tasks, offers, events and rankings, and a banner with the current offers.</summary>
public sealed partial class MainWnd : WindowComponent
{
    public UIButton ButtonFirstPay = null!, ButtonTask = null!, ButtonActivity = null!, ButtonSevenTask = null!, ButtonPrivilege = null!,
        ButtonDailyPurchaseGift = null!, ButtonRank = null!, ButtonStrategyGuide = null!;
    public UIElement FirstPayRedPoint = null!, TaskRedPoint = null!, ActivityRedPoint = null!, SevenTaskPoint = null!, PrivilegePoint = null!,
        DailyPurchaseGiftRedPoint = null!, StrategyRedPoint = null!, MenuGroupRedPoint = null!;

    /// <summary>Buttons for the season's event and the festival that are open now.</summary>
    public UIButton ButtonActivityLimit = null!, ButtonFestival = null!;
    public UIImage ImageActivityLimit = null!, ImageFestival = null!;
    public UIText TextActivityLimit = null!, TextFestival = null!, ActivityLimitTime = null!;
    public UIElement ActivityLimitPoint = null!, FestivalPoint = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private static RedPointFlags Flags => RedPointManager.Instance.Flags;

    public override void Init()
    {
        // The timer first fires after a second, so the countdown is filled once by hand. It then
        // repeats without end, on a clock that ignores the game's time scale.
        UpdateTime();
        Tweens.Call(1, UpdateTime).Loops(-1).On(TweenClock.Unscaled).Id(this);
        InitBannder();
        base.Init();
    }

    public override void UnInit()
    {
        // This timer has an id of its own, unlike the countdown, which runs under the window
        // itself.
        Tweens.Kill(BannerTimer);
        base.UnInit();
    }

    public override void OnRefresh()
    {
        ShowButton(ButtonFirstPay, FeatureIds.FirstPay, Flags.FirstPayOpen, FirstPayRedPoint, Flags.FirstPayNotify);
        ShowButton(ButtonTask, FeatureIds.Tasks, isOffered: true, TaskRedPoint, Flags.DailyTaskNotify || Flags.WeekTaskNotify);
        // The same three flags light the tabs in ActivityWnd, so this badge leads to a tab that
        // has one too.
        var hasSignGift = Flags.NobilityNotify || Flags.DailySignNotify || Flags.SevenSignNotify;
        ShowButton(ButtonActivity, FeatureIds.Activities, isOffered: true, ActivityRedPoint, hasSignGift);
        ShowButton(ButtonSevenTask, FeatureIds.SevenTasks, Flags.SevenTaskOpen, SevenTaskPoint, Flags.SevenTaskNotify);
        var hasPrivilegeGift = Flags.LevelInvestNotify || Flags.PassNotify || Flags.MonthCardNotify;
        ShowButton(ButtonPrivilege, FeatureIds.Privileges, isOffered: true, PrivilegePoint, hasPrivilegeGift);
        ShowButton(ButtonDailyPurchaseGift, FeatureIds.Gifts, isOffered: true, DailyPurchaseGiftRedPoint, Flags.DailyPurchaseGiftNotify);
        ShowButton(ButtonRank, FeatureIds.Ranks, isOffered: true, badge: null, hasBadge: false);
        ShowButton(ButtonStrategyGuide, FeatureIds.Guide, isOffered: true, StrategyRedPoint, Flags.StrategyGuideNotify);
        MenuGroupRedPoint.SetActive(Flags.MailBoxNotify);

        var festival = FindOpen(GameEvents.Festivals);
        ShowButton(ButtonFestival, FeatureIds.Festivals, festival is not null, FestivalPoint, Flags.FestivalEventNotify);
        ShowEvent(festival, ImageFestival, TextFestival);
        var season = FindOpen(GameEvents.Seasons);
        ShowButton(ButtonActivityLimit, FeatureIds.Seasons, season is not null, ActivityLimitPoint, Flags.SeasonEventNotify);
        ShowEvent(season, ImageActivityLimit, TextActivityLimit);
        // Offers that depend on flags can be missing from an early banner. InitBannder clears
        // isBannerEarly once the flags are loaded, so later refreshes keep the offer that is
        // shown. The badge follows last, because a refill picks a new bannerIndex.
        if (isBannerEarly && RedPointManager.Instance.IsLoaded) InitBannder();
        InitBannderRedPoint();
    }

    /// <summary>
    /// Shows a button only if there is something to offer and its feature is unlocked. The badge
    /// follows its flag alone, even while the button is hidden.
    /// </summary>
    private static void ShowButton(UIButton button, int feature, bool isOffered, UIElement? badge, bool hasBadge)
    {
        button.SetActive(isOffered && FeatureUnlock.IsOpen(feature, Player));
        badge.SetActive(hasBadge);
    }

    /// <summary>
    /// If several events are open, the first in the array wins; null means that none is.
    /// </summary>
    private static GameEvent? FindOpen(GameEvent[] events) => Array.Find(events, gameEvent => ActivityDataManager.Instance.IsActivityOpen(gameEvent.Id));

    /// <summary>
    /// Without an event the old picture and name stay, unseen, since ShowButton has just hidden the
    /// button.
    /// </summary>
    private static void ShowEvent(GameEvent? shown, UIImage image, UIText name)
    {
        if (shown is null) return;
        image.Picture = shown.Symbol;
        name.Key = shown.ShortTitle;
    }

    private static void Open(GameEvent? gameEvent)
    {
        if (gameEvent is not null) NamedWindow.Open(gameEvent.Window);
    }

    private void OnClickButtonActivityLimit() => Open(FindOpen(GameEvents.Seasons));

    private void OnClickButtonFestival() => Open(FindOpen(GameEvents.Festivals));

    private void OnClickButtonFirstPay() => Window<FirstPayWnd>.OpenAsync();

    private void OnClickButtonTask() => Window<TaskWnd>.OpenAsync();

    private void OnClickButtonActivity() => Window<ActivityWnd>.OpenAsync();

    /// <summary>Called by <see cref="ButtonSevenTask"/>.</summary>
    private void OnClickButtonTimeLimit() => Window<SevenTaskWnd>.OpenAsync();

    private void OnClickButtonPrivilege() => Window<PrivilegeWnd>.OpenAsync(window => window.OnClickButtonMonthCard());

    private void OnClickButtonDailyPurchaseGift() => Window<DailyPurchaseGiftWnd>.OpenAsync();

    private void OnClickButtonRank() => Window<RankSeasonWnd>.OpenAsync();

    private void OnClickButtonStrategyGuide() => Window<StrategyGuideWnd>.OpenAsync();

    private void OnClickButtonMenuGroup() => Window<MenuGroupWnd>.OpenAsync();

    /// <summary>
    /// Counts down by the server's time, not the device's. The cast drops fractions, so 59.9
    /// seconds count as 59. Without an open season or a known end, the last text stays.
    /// </summary>
    private void UpdateTime()
    {
        if (FindOpen(GameEvents.Seasons)?.Row?.End is not { } end) return;
        ActivityLimitTime.Text = TimeHelper.ConvertToShortDHMS((int)(end - TimeHelper.ServerDateTime).TotalSeconds);
    }
}
