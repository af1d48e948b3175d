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
        NofifyFox.SetActive(HasBadge(ActivityType.AnimalFox));
        NofifyCat.SetActive(HasBadge(ActivityType.AnimalCat));
    }

    protected override void ShowStates()
    {
        OnRefresh();
        if (pages.Current < 0) pages.SelectTab(nameof(HookRewardWnd));
    }

    /// <summary>Whether a companion is ready for its next level, or the player has not played with it today.</summary>
    private static bool HasBadge(ActivityType companion) => CompanionRules.RowOf(Player, companion, above: 1) is not null
        && (CompanionRules.CheckBreakThrough(Player, companion) == Refusal.None
            || CompanionRules.CheckPlay(Player, StateOf(companion)) == Refusal.None
            && StateOf(companion).Value >= ActivityConfigTable.Instance.Get((int)companion)?.MaxCount);

    private void OnClickToggleHookReward() => pages.SelectTab(nameof(HookRewardWnd));

    private void OnClickToggleFox() => pages.SelectTab(nameof(HookFoxWnd));

    private void OnClickToggleCat() => pages.SelectTab(nameof(HookCatWnd));
}
