/*
 * Offers two ways to gain experience towards the next rank: a signature and videos. OnRefresh
 * derives the texts and buttons from the NobilityData that ActivityDataManager holds. Both click
 * handlers end in Take, which hands ChangePlayer the request, the matching rule and the reward to
 * show.
 */
namespace Client;

/// <summary>What the player can do every day for the next rank of nobility: sign the book and watch a few videos.</summary>
public sealed class NobilitySignWnd : WindowComponent
{
    /// <summary>Names with "Ad" belong to the videos, those with "Item" to the signature.</summary>
    public UIText TextRewardAd = null!, TextRewardItem = null!, TextCountAd = null!, TextCountItem = null!;

    public UIButton ButtonAd = null!, ButtonItem = null!;
    public UIElement Nofify_NobilitySign = null!;

    private static NobilityData Nobility => ActivityDataManager.Instance.Nobility;

    /// <summary>
    /// Null if the table has no row for SignDay. The reward text is then empty, and a click on the
    /// sign button does nothing.
    /// </summary>
    private static NobilitySignConfig? Today => NobilitySignConfigTable.Instance.Get(Nobility.SignDay);

    public override void OnRefresh()
    {
        var texts = LanguageManager.Instance;
        TextRewardAd.Text = $"+{UIHelper.FormatNumber(GameConstants.AdNobilityExp)}";
        TextRewardItem.Text = Today is { } row ? $"+{UIHelper.FormatNumber(row.Exp)}" : "";
        TextCountAd.Text = texts.LanguageFormat("noble.videos", Nobility.AdSignsLeft, NobilityRules.VideosPerDay);
        TextCountItem.Text = texts.LanguageFormat("sign.day", Nobility.SignDay);
        var isHighest = NobilityRules.IsHighest(Nobility);
        ButtonAd.Interactable = !isHighest && NobilityRules.CheckWatch(Nobility) == Refusal.None;
        ButtonItem.Interactable = !isHighest && NobilityRules.CheckSign(Nobility) == Refusal.None;
        // Follows the button instead of CheckSign alone, so the mark is also off at the highest
        // rank.
        Nofify_NobilitySign.SetActive(ButtonItem.Interactable);
    }

    private void OnClickButtonSign()
    {
        if (Today is not { } row) return;
        Take(EOpCode.RequestRewardNobilitySignCmd, new RewardNobilitySignRequest(row.Day), row.Exp, NobilityRules.DoSign);
    }

    /// <summary>
    /// The request is sent only from the callback of the video, not by the click itself.
    /// </summary>
    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() =>
        Take(EOpCode.RequestRewardNobilityAdCmd, new RewardNobilityAdRequest(), GameConstants.AdNobilityExp, NobilityRules.DoWatch));

    private static void Take(EOpCode code, RequestMessage request, int exp, Func<NobilityData, string> rule)
    {
        // Read once, so that the rule changes the object that was current here, even if another
        // answer replaces the one in ActivityDataManager.
        var nobility = Nobility;
        ChangePlayer(code, request, _ => rule(nobility), () => ShowRewards([new Reward((int)ERewardMainType.Money, (int)EMoneySubType.NobilityExp, exp)]));
    }
}
