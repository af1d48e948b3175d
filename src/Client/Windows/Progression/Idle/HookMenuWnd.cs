namespace Client;

/// <summary>The camp fire: tabs over what has gathered there, and over the two companions.</summary>
public sealed class HookMenuWnd : ActivityPageWnd
{
    private const int Gathered = 0, Fox = 1, Cat = 2;

    private static readonly string[] Pages = [nameof(HookRewardWnd), "HookFoxWnd", "HookCatWnd"];

    public UIToggle ToggleHookReward = null!, ToggleFox = null!, ToggleCat = null!;
    public UIElement NofifyHookReward = null!, NofifyFox = null!, NofifyCat = null!;

    private readonly PageSet pages;

    public HookMenuWnd() => pages = new PageSet(this, Pages);

    public override bool HasHalfScreen => true;

    /// <summary>Quick rewards that are left today.</summary>
    public static ActivityStateData Quick => StateOf(ActivityType.DailyQuickHookReward);

    public static ActivityStateData QuickForVideo => StateOf(ActivityType.DailyQuickHookRewardAd);

    public override void Init()
    {
        base.Init();
        ToggleFox.SetActive(NamedWindow.Exists(Pages[Fox]));
        ToggleCat.SetActive(NamedWindow.Exists(Pages[Cat]));
    }

    public override void UnInit()
    {
        pages.CloseAll();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        var own = Player.UserAttributes;
        NofifyHookReward.SetActive(IdleRules.TierOf(Player) is { } tier && IdleRules.SecondsOf(Player) >= tier.MinSeconds);
        NofifyFox.SetActive(FeatureUnlock.IsOpen(FeatureIds.Fox, Player) && HasNews(AnimalFoxConfigTable.Instance.Get, own.FoxId, own.FoxExp, ActivityType.AnimalFox));
        NofifyCat.SetActive(FeatureUnlock.IsOpen(FeatureIds.Cat, Player) && HasNews(AnimalCatConfigTable.Instance.Get, own.CatId, own.CatExp, ActivityType.AnimalCat));
    }

    protected override void ShowStates()
    {
        OnRefresh();
        if (pages.Current < 0) Select(Gathered);
    }

    /// <summary>A companion was not fed today, or is ready for its next level.</summary>
    private static bool HasNews(Func<long, AnimalConfig?> rows, int id, int exp, ActivityType feeding)
    {
        if (rows(id) is not { } row || rows(id + 1) is null) return false;
        if (exp < row.NeedExp) return ActivityConfigTable.Instance.Get((int)feeding) is { } day && StateOf(feeding).Value >= day.MaxCount;
        return row.UpgradeCost.Count > 0 && ResourceRules.CheckAfford(Player, row.UpgradeCost) == "";
    }

    private void OnClickToggleHookReward() => Select(Gathered);

    private void OnClickToggleFox() => Select(Fox);

    private void OnClickToggleCat() => Select(Cat);

    private void Select(int page)
    {
        (ToggleHookReward.IsOn, ToggleFox.IsOn, ToggleCat.IsOn) = (page == Gathered, page == Fox, page == Cat);
        pages.Select(page, Transform.SetAsLastSibling);
    }
}
