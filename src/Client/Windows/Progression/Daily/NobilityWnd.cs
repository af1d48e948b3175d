/*
 * Shows the player's own rank with its progress, and a video chest and a paid chest for a selected
 * rank. Init loads the NobilityData and stores it in ActivityDataManager, where NobilitySignWnd
 * reads it too, then refreshes. The selected rank is separate from the player's own, so choosing
 * another one redraws only the chests.
 */
namespace Client;

/// <summary>The player's rank among the nobles, and the two chests of every rank.</summary>
public sealed class NobilityWnd : WindowComponent
{
    public UIElement Root = null!, ButtonNobilitySign = null!, Nofify_NobilitySign = null!;
    public UIToggle[] ToggleLevels = null!;
    public UIText TextLevel = null!, TextDesc = null!, TextCurLevel = null!, TextCurExp = null!;
    public UISlider SliderExp = null!;
    public UIRechargerItem UIRechargerItem_Ad = null!, UIRechargerItem_Recharger = null!;

    /// <summary>Rank whose chests are shown; null until the player's own rank is known.</summary>
    private int? level;

    public override bool HasHalfScreen => true;

    private static NobilityData Nobility => ActivityDataManager.Instance.Nobility;

    public override void Init()
    {
        base.Init();
        LoadData<NobilityData>(Root, EOpCode.RequestNobilityDataCmd, new NobilityDataRequest(), answer =>
        {
            ActivityDataManager.Instance.Nobility = answer;
            // Starts at the player's own rank, but keeps a rank that was chosen before the answer
            // came. It must be set before OnRefresh, because ShowChests shows no chests while it
            // is null.
            level ??= answer.Level;
            OnRefresh();
        });
    }

    public override void OnRefresh()
    {
        // The duties only lead to the next rank, and some of them cost a video.
        ButtonNobilitySign.SetActive(!NobilityRules.IsHighest(Nobility));
        Nofify_NobilitySign.SetActive(NobilityRules.CheckSign(Nobility) == Refusal.None);
        ShowRank();
        ShowChests();
    }

    private void ShowRank()
    {
        var texts = LanguageManager.Instance;
        if (NobilityConfigTable.Instance.Get(Nobility.Level) is not { } row) return;
        var isHighest = NobilityRules.IsHighest(Nobility);
        var exp = UIHelper.FormatNumber(Nobility.Exp);
        var need = UIHelper.FormatNumber(row.NeedExp);
        TextCurLevel.Text = $"{Nobility.Level}";
        TextCurExp.Text = isHighest ? exp : $"{exp}/{need}";
        TextDesc.Text = isHighest ? "" : texts.LanguageFormat("noble.need", UIHelper.FormatNumber(row.NeedExp - Nobility.Exp));
        // The bar is full at the highest rank. The test for less than 1 also prevents a division
        // by zero, and the cast keeps the fraction: 30 of 120 gives 0.25.
        SliderExp.Value = isHighest || row.NeedExp < 1 ? 1 : (float)Nobility.Exp / row.NeedExp;
    }

    private void ShowChests()
    {
        // The index of a toggle is its rank, counted from 0. While level is null, the comparison
        // is false for each toggle and none is on.
        for (var i = 0; i < ToggleLevels.Length; i++) ToggleLevels[i].IsOn = i == level;
        if (level is not { } rank || NobilityConfigTable.Instance.Get(rank) is not { } row) return;
        TextLevel.Key = $"noble.{rank}";
        // Lower ranks count as reached too: at rank 3, the untaken chests of rank 2 can still be
        // had.
        var isReached = Nobility.Level >= rank;
        UIRechargerItem_Ad.Bind(row);
        UIRechargerItem_Ad.ShowState(rank, isReached, RandomUtil.HasBit(Nobility.LevelRewardMask, rank));
        if (RechargeConfigTable.Instance.Get(row.RechargeId) is not { } offer) return;
        UIRechargerItem_Recharger.Bind(offer);
        // The paid chest counts as taken by the purchase records, the video chest by its rank's
        // bit in LevelRewardMask.
        UIRechargerItem_Recharger.ShowState(rank, isReached, Player.RechargeRecords.HasBought(offer.Id));
    }

    private void OnClickButtonLevel(int chosen)
    {
        level = chosen;
        ShowChests();
    }

    private void OnClickButtonReceive(UIRechargerItem chest)
    {
        // Only the chest bound to a NobilityConfig has this row; for the paid one it is null and
        // nothing happens.
        if (chest.NobilityConfig is { } row) AdManager.Instance.ShowRewardedAd(() => Receive(row));
    }

    private static void Receive(NobilityConfig row)
    {
        var nobility = Nobility;
        ChangePlayer(EOpCode.RequestRewardNobilityChestCmd, new RewardNobilityChestRequest(row.Level),
            player => NobilityRules.DoOpen(player, nobility, row.Level), rewards: row.LevelRewards);
    }

    private void OnClickButtonRecharge(UIRechargerItem chest)
    {
        if (chest.RechargeConfig is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }

    private void OnClickButtonNobilitySign() => Window<NobilitySignWnd>.OpenAsync();

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("noble.rules"));
}
