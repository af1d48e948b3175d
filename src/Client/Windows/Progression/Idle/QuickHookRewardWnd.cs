namespace Client;

/// <summary>Gives the rewards of several hours at the campfire at once: for gems or for a video, a few times a day.</summary>
public sealed class QuickHookRewardWnd : WindowComponent
{
    public UIText TextCount = null!;
    public UIButton ButtonReward = null!, ButtonAd = null!;
    public UIElement NofifyQuickHookReward = null!;
    public PriceItem RewardItemBuy = null!;
    public RewardItem RewardItem = null!;

    public override void Init()
    {
        base.Init();
        if (GameConstants.QuickIdleRewardCost is { } cost) RewardItemBuy.Bind(cost);
        if (IdleRules.TierOf(Player) is { } tier) HookRewardWnd.Show(RewardItem, IdleRules.GatherQuick(Player, tier));
    }

    public override void OnRefresh()
    {
        var left = HookMenuWnd.Quick.Value;
        TextCount.Text = LanguageManager.Instance.LanguageFormat("camp.left", left);
        ButtonReward.Interactable = left > 0;
        NofifyQuickHookReward.SetActive(left > 0);
        ButtonAd.SetActive(HookMenuWnd.QuickForVideo.Value > 0);
    }

    private void OnClickButtonReward() => Use(HookMenuWnd.Quick);

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() => Use(HookMenuWnd.QuickForVideo));

    /// <summary>Pays first, and fetches the rewards with a second request. If the connection is lost in between, the server remembers the payment.</summary>
    private void Use(ActivityStateData today)
    {
        if (!CanPay(IdleRules.PriceOf(today))) return;
        SendRequestOnce(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(today.Id, Param: 1, []), reply =>
        {
            if (!reply.IsRepeated) ReloadIfRefused(IdleRules.DoBuyQuickRewards(Player, today));
            HookRewardWnd.Take(EOpCode.RequestQuickHookRewardCmd, new QuickHookRewardRequest(), OnClickButtonClose);
        });
    }
}
