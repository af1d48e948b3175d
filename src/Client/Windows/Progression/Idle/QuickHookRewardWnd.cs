namespace Client;

/// <summary>Gives the rewards of several hours at the campfire at once: for gems or for a video, a few times a day.</summary>
public sealed class QuickHookRewardWnd : WindowComponent
{
    public UIText TextCount = null!;
    public UIButton ButtonReward = null!, ButtonAd = null!;

    /// <summary>Takes the place of the other buttons if the player has paid already, but could not get the rewards.</summary>
    public UIButton ButtonClaim = null!;

    public UIElement NofifyQuickHookReward = null!;
    public PriceItem RewardItemBuy = null!;
    public RewardItem RewardItem = null!;

    /// <summary>Whether the player had paid already when the window was opened, or when the server last refused him the rewards.</summary>
    private bool isPaid;

    public override void Init()
    {
        isPaid = IdleRules.IsQuickPaid(HookMenuWnd.Quick);
        base.Init();
        if (GameConstants.QuickIdleRewardCost is { } cost) RewardItemBuy.Bind(cost);
        if (IdleRules.TierOf(Player) is { } tier) HookRewardWnd.Show(RewardItem, IdleRules.GatherQuick(Player, tier));
    }

    public override void OnRefresh()
    {
        var left = HookMenuWnd.Quick.Left;
        TextCount.Text = LanguageManager.Instance.LanguageFormat("camp.left", left);
        ButtonReward.Interactable = left > 0;
        NofifyQuickHookReward.SetActive(left > 0);
        ButtonClaim.SetActive(isPaid);
        ButtonReward.SetActive(!isPaid);
        ButtonAd.SetActive(!isPaid && HookMenuWnd.QuickForVideo.Left > 0);
    }

    private void OnClickButtonReward() => Use(HookMenuWnd.Quick);

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() => Use(HookMenuWnd.QuickForVideo));

    /// <summary>Pays first, and fetches the rewards with a second request.</summary>
    private void Use(ActivityStateData today)
    {
        var quick = HookMenuWnd.Quick;
        Spend(IdleRules.PriceOf(today), EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(today.Id, Param: 1, []),
            player => IdleRules.DoBuyQuickRewards(player, today, quick), OnClickButtonClaim);
    }

    private void OnClickButtonClaim() => ChangePlayer<HookRewardReply>(EOpCode.RequestQuickHookRewardCmd, new QuickHookRewardRequest(),
        // The state is read only now: after a new login, it may have arrived since the request was sent.
        (player, found) => IdleRules.DoTakeQuickRewards(player, HookMenuWnd.Quick, found), found =>
        {
            ShowRewards(found.Rewards);
            OnClickButtonClose();
        }, reason =>
        {
            isPaid = IdleRules.IsQuickPaid(HookMenuWnd.Quick);
            if (!IsDestroyed) OnRefresh();
            UIHelper.ShowError(reason);
        });
}
