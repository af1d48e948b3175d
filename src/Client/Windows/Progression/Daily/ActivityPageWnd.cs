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
    public static ActivityStateData StateOf(ActivityType activity) =>
        ActivityDataManager.Instance.GetActivityStates().GetValueOrDefault(activity) ?? new ActivityStateData { Id = activity };

    /// <summary>Takes a gift: a day of a calendar, a chest, or 0 where there is nothing to choose.</summary>
    public static void Claim(ActivityType activity, int gift) => Claim(new RewardActivityRequest(activity, gift, []), [gift]);

    /// <summary>Takes all that is ready.</summary>
    protected static void ClaimAll(ActivityType activity)
    {
        var gifts = GiftRules.AllOpen(Player, StateOf(activity));
        if (gifts.Count > 0) Claim(new RewardActivityRequest(activity, 0, gifts), gifts);
    }

    private static void Claim(RewardActivityRequest request, List<int> gifts) => Ask(EOpCode.RequestRewardActivityCmd, request, _ =>
    {
        Follow(GiftRules.DoClaim(Player, StateOf(request.Ident), gifts, out var rewards));
        UIHelper.ShowRewards(rewards);
        ActivityDataManager.Instance.TellStates();
    });

    private void OnRefreshActivityData()
    {
        ShowStates();
        Root.ShowCanvasGroup();
    }
}
