namespace Client;

/// <summary>The campfire, with tabs for the rewards that have gathered there and for the two companions.</summary>
public sealed class HookMenuWnd : ActivityPageWnd
{
    public UIElement NofifyHookReward = null!, NofifyFox = null!, NofifyCat = null!;

    private readonly PageSet pages;

    public HookMenuWnd() => pages = new PageSet(this, nameof(HookRewardWnd), nameof(HookFoxWnd), nameof(HookCatWnd));

    public override bool HasHalfScreen => true;

    /// <summary>Quick rewards that are left today for gems. Those for a video are counted in <see cref="QuickForVideo"/>.</summary>
    public static ActivityStateData Quick => StateOf(ActivityType.DailyQuickHookReward);

    public static ActivityStateData QuickForVideo => StateOf(ActivityType.DailyQuickHookRewardAd);

    public override void UnInit()
    {
        pages.CloseAll();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        NofifyHookReward.SetActive(IdleRules.HasGathered(Player));
        NofifyFox.SetActive(CompanionRules.HasBadge(Player, StateOf(ActivityType.AnimalFox)));
        NofifyCat.SetActive(CompanionRules.HasBadge(Player, StateOf(ActivityType.AnimalCat)));
    }

    protected override void ShowStates()
    {
        OnRefresh();
        if (pages.Current < 0) pages.SelectTab(nameof(HookRewardWnd));
    }

    private void OnClickToggleHookReward() => pages.SelectTab(nameof(HookRewardWnd));

    private void OnClickToggleFox() => pages.SelectTab(nameof(HookFoxWnd));

    private void OnClickToggleCat() => pages.SelectTab(nameof(HookCatWnd));
}
