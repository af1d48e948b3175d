namespace Client;

/// <summary>What a noble does every day: signs the book, and watches a few videos.</summary>
public sealed class NobilitySignWnd : WindowComponent
{
    private const int VideosPerDay = 5;

    public UIText TextRewardAd = null!, TextRewardItem = null!, TextCountAd = null!, TextCountItem = null!;
    public UIButton ButtonAd = null!, ButtonItem = null!;
    public UIElement Nofify_NobilitySign = null!;

    private static NobilityData Own => ActivityDataManager.Instance.Nobility;

    private static NobilitySignConfig? Today => NobilitySignConfigTable.Instance.Get(Own.SignDay);

    public override void Init()
    {
        base.Init();
        InitInfo();
    }

    private void InitInfo()
    {
        var texts = LanguageManager.Instance;
        TextRewardAd.Text = $"+{UIHelper.FormatNumber(GameConstants.AdNobilityExp)}";
        TextRewardItem.Text = Today is { } row ? $"+{UIHelper.FormatNumber(row.Exp)}" : "";
        TextCountAd.Text = texts.LanguageFormat("noble.videos", Own.AdSignsLeft, VideosPerDay);
        TextCountItem.Text = texts.LanguageFormat("sign.day", Own.SignDay);
        ButtonAd.Interactable = Own.AdSignsLeft > 0;
        ButtonItem.Interactable = Today is not null && !RandomUtil.HasBit(Own.SignMask, Own.SignDay);
        Nofify_NobilitySign.SetActive(ButtonItem.Interactable);
    }

    private void OnClickButtonSign()
    {
        if (Today is not { } row) return;
        Take(EOpCode.RequestRewardNobilitySignCmd, new RewardNobilitySignRequest(row.Day), row.Exp, () => Own.SignMask = RandomUtil.SetBit(Own.SignMask, row.Day));
    }

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() =>
        Take(EOpCode.RequestRewardNobilityAdCmd, new RewardNobilityAdRequest(), GameConstants.AdNobilityExp, () => Own.AdSignsLeft--));

    private void Take(EOpCode code, RequestMessage request, int exp, Action mark) => Ask(code, request, _ =>
    {
        mark();
        ResourceRules.AddNobilityExp(Own, exp);
        RedPointManager.Instance.Request();
        Window<RewardWnd>.OpenAsync(window => window.BindReward(new Reward((int)ERewardMainType.Money, (int)EMoneySubType.NobilityExp, exp)));
        if (!IsDestroyed) InitInfo();
    });
}
