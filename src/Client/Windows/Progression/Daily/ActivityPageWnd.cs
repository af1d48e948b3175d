namespace Client;

/// <summary>Base class of pages with rewards or attempts: hidden until the server has sent the states of all activities, and updated with them.</summary>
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

    /// <summary>Returns the state of an activity; an empty one if the server has none.</summary>
    public static ActivityStateData StateOf(ActivityType activity) =>
        ActivityDataManager.Instance.GetActivityStates().GetValueOrDefault(activity) ?? new ActivityStateData { Id = activity };

    /// <summary>Claims a gift: a day of a calendar, a chest, or 0 where there is nothing to choose.</summary>
    public static void Claim(ActivityType activity, int gift) => Claim(new RewardActivityRequest(activity, gift, []), [gift]);

    /// <summary>Claims all gifts that are ready.</summary>
    protected static void ClaimAll(ActivityType activity)
    {
        var gifts = GiftRules.FindClaimable(Player, StateOf(activity));
        if (gifts.Count > 0) Claim(new RewardActivityRequest(activity, Param: 0, gifts), gifts);
    }

    private static void Claim(RewardActivityRequest request, List<int> gifts)
    {
        var state = StateOf(request.Ident);
        List<Reward> rewards = [];
        ChangePlayer(EOpCode.RequestRewardActivityCmd, request, player => GiftRules.DoClaim(player, state, gifts, out rewards), () =>
        {
            ShowRewards(rewards);
            ActivityDataManager.Instance.NotifyStatesChanged();
        });
    }

    private void OnRefreshActivityData()
    {
        ShowStates();
        Root.ShowCanvasGroup();
    }
}
