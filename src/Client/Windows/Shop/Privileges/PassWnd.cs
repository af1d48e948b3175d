namespace Client;

/// <summary>The pass of the season. Tasks raise its level. Each level brings rewards: some for everybody, more for players who have bought the pass.</summary>
public sealed class PassWnd : WindowComponent
{
    public UIElement Root = null!, Foot = null!, ButtonLevelUp = null!;
    public UIText TextTitle = null!, TextTime = null!, TextLevel = null!, TextExp = null!, TextInfo = null!, ButtonBuy = null!;
    public UISlider SliderExp = null!;
    public UIScroll ScrollRect = null!;
    public TrackLevelItem TrackLevelItem = null!;
    public EffectPlayer Burst = null!;

    private PassData? data;

    public override bool HasHalfScreen => true;

    private static RechargeRecords Purchases => Player.RechargeRecords;

    private List<PassConfig> Rows => PassConfigTable.Instance.GetAll().FindAll(row => row.Season == data!.SeasonId);

    private RechargeConfig? Offer => PassSeasonConfigTable.Instance.Get(data!.SeasonId)?.Offer;

    public override void Init()
    {
        base.Init();
        LoadData<PassData>(Root, EOpCode.RequestPassDataCmd, new PassDataRequest(), Show);
    }

    public override void OnRefresh()
    {
        if (data is null) return;
        var texts = LanguageManager.Instance;
        // The server counts the seasons from 0, players count them from 1.
        TextTitle.Text = texts.LanguageFormat("pass.title", data.SeasonId + 1);
        TextLevel.Text = $"{data.Level}";
        if (PassConfigTable.Instance.Get(data.Level, data.SeasonId) is { } level)
        {
            var isHighest = PassConfigTable.Instance.Get(data.Level + 1, data.SeasonId) is null;
            TextExp.Text = isHighest ? "" : $"{data.Exp}/{level.NeedExp}";
            TextInfo.Text = isHighest ? "" : texts.LanguageFormat("pass.info", Math.Max(0, level.NeedExp - data.Exp));
            SliderExp.Value = isHighest || level.NeedExp < 1 ? 1 : (float)data.Exp / level.NeedExp;
        }
        var isBought = Purchases.HasBoughtPass(data.SeasonId);
        ButtonBuy.SetActive(!isBought && Offer is not null);
        if (Offer is { } offer) ButtonBuy.Text = texts.LanguageFormat("pass.unlock", PurchaseManager.Instance.GetPriceText(offer.ProductId));
        ButtonLevelUp.SetActive(PassRules.CanStartNext(Player, data));
        Foot.SetActive(ButtonBuy.Object.Active || ButtonLevelUp.Object.Active);
        ShowLevels();
    }

    private void Show(PassData? reply)
    {
        if (IsDestroyed || reply is null) return;
        data = reply;
        PassRules.ForgetEarlier(Player, data); // purchases from when this season was played before
        // Seasons end with the month, whenever the player has started. Rewards that are not claimed by then are lost.
        TextTime.Text = LanguageManager.Instance.LanguageFormat(
            "pass.time", TimeHelper.ConvertToShortDHMS((int)(TimeHelper.NextMonth - TimeHelper.ServerDateTime).TotalSeconds));
        OnRefresh();
        TrackLevelItem.ScrollToNext(ScrollRect);
    }

    private void ShowLevels()
    {
        var rows = Rows;
        TrackLevelItem.Fill(rows.Where(row => row.Kind == PassConfig.Free), (cell, level) =>
        {
            cell.Bind(level.RequiredLevel, IsReached(level), level.RequiredLevel == data!.Level);
            // The pass has only two lanes: the one in the middle stays empty.
            if (cell.Lanes is not [var free, var middle, var premium]) return;
            ShowLane(free, level);
            ShowLane(middle, row: null);
            ShowLane(premium, rows.Find(row => row.Kind == PassConfig.Premium && row.RequiredLevel == level.RequiredLevel));
            premium.IsBought = Purchases.HasBoughtPass(data!.SeasonId);
        });
    }

    private bool IsReached(PassConfig row) => data!.Level >= row.RequiredLevel;

    private void ShowLane(UILevelInvestItem lane, PassConfig? row) =>
        lane.Bind(row?.Kind ?? 0, row?.Reward, row is not null && IsReached(row), row is not null && data!.ClaimedRewards.Contains(row.Id));

    /// <summary>Claims everything that is ready on the lane of the tapped reward. If the lane is not bought, explains the reward instead.</summary>
    private void OnClickButtonReward(TrackLevelItem level)
    {
        if (data is not { } pass || level.Pressed is not { IsReady: true, Kind: var kind }) return;
        if (kind == PassConfig.Premium && !Purchases.HasBoughtPass(pass.SeasonId))
        {
            RewardItem.Explain(level.Pressed.RewardItem.Reward!);
            Tip("pass.first");
            return;
        }
        var claimable = Rows.FindAll(row => row.Kind == kind && PassRules.CheckClaim(Player, pass, row) == Refusal.None).ConvertAll(row => row.Id);
        List<Reward> rewards = [];
        ChangePlayer(
            EOpCode.RequestRewardPassDataCmd, new RewardPassDataRequest(pass.SeasonId, claimable),
            player => PassRules.DoClaim(player, pass, claimable, out rewards), () => UIHelper.ShowRewards(rewards));
    }

    private void OnClickButtonBuy()
    {
        if (data is not null && Offer is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }

    /// <summary>Starts the next season before the month ends.</summary>
    private void OnClickButtonLevelUp() => ChangePlayer<PassData>(EOpCode.RequestPassLevelUpDataCmd, new PassLevelUpDataRequest(), static (player, next) =>
    {
        PassRules.ForgetEarlier(player, next);
        return Refusal.None;
    }, next =>
    {
        Show(next);
        AudioPoolManager.Instance.PlaySound("snd/upgrade");
        if (!IsDestroyed) Burst.Play("fx/window/pass-level");
    });
}
