namespace Client;

/// <summary>A page of what comes every day, or is given once. It stays unseen until the server has told how the player stands, and follows every news of that.</summary>
public abstract class ActivityPageWnd : WindowComponent
{
    public UIElement Root = null!;

    public override void Init()
    {
        base.Init();
        Root.HideCanvasGroup();
        ActivityDataManager.Instance.ActivityStatesChanged += OnRefreshActivityData;
        ActivityDataManager.Instance.RequestActivityData();
    }

    public override void UnInit()
    {
        ActivityDataManager.Instance.ActivityStatesChanged -= OnRefreshActivityData;
        RedPointManager.Instance.Request();
        base.UnInit();
    }

    protected abstract void ShowStates();

    /// <summary>How the player stands; an empty record where the server has none.</summary>
    protected static ActivityStateData StateOf(ActivityType activity) =>
        ActivityDataManager.Instance.GetActivityStates().GetValueOrDefault(activity) ?? new ActivityStateData { Id = activity };

    /// <summary>Takes what a day gives.</summary>
    /// <param name="activity">The calendar, its chests, or an offer.</param>
    /// <param name="day">Or 0 where there is nothing to choose.</param>
    /// <param name="rewards">What the server gives for it.</param>
    /// <param name="done">Runs once the server has agreed, also when this page has closed meanwhile.</param>
    protected static void Claim(ActivityType activity, int day, IEnumerable<GoodsEntry> rewards, Action done) =>
        Ask(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(activity, day, []), _ =>
        {
            done();
            RedPointManager.Instance.Request();
            UIHelper.TakeRewards([.. rewards.Select(goods => new Reward(goods))]);
        });

    private void OnRefreshActivityData()
    {
        ShowStates();
        Root.ShowCanvasGroup();
    }
}
