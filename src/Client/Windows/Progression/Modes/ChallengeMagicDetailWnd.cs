/*
 * Lists the chosen cards and offers one of three ways to choose, depending on how often the player
 * has chosen before. All three end in Choose, which opens ChallengeMagicWnd and sends the cards
 * once that window hands them back.
 */
namespace Client;

/// <summary>Shows the cards that help the hero in the tower. They can be chosen again: the first time for a video, later for gems.</summary>
public sealed class ChallengeMagicDetailWnd : CardListWnd
{
    public UIElement ButtonUnlock = null!, ButtonReselectAds = null!, ButtonReselect = null!;
    public PriceItem PriceItem = null!;
    public ElementsPanel ElementsPanel = null!;

    private static ChallengeMagicData Tower => ActivityDataManager.Instance.ChallengeMagic;

    public override void OnRefresh()
    {
        var cards = Tower.GetMagicRows();
        ShowCards(cards);
        ElementsPanel.Bind(cards);
        var earlierChoices = Tower.MagicCount;
        ButtonUnlock.SetActive(earlierChoices == 0);
        ButtonReselectAds.SetActive(earlierChoices == 1);
        ButtonReselect.SetActive(earlierChoices > 1);
        PriceItem.Show(TowerRules.PriceOfCards(Tower));
    }

    private void Choose() => OpenInPlace<ChallengeMagicWnd>(static window => window.Bind(static cards =>
    {
        // Keeps the state from the time of the request, so that the rule changes this object even
        // if another one is stored before the reply.
        var tower = Tower;
        ChangePlayer(EOpCode.RequestMagicTowerDataCmd, new MagicTowerDataRequest(cards), player => TowerRules.ChooseCards(player, tower, cards));
    }));

    private void OnClickButtonUnlock() => Choose();

    private void OnClickButtonReselectAds() => AdManager.Instance.ShowRewardedAd(Choose);

    private void OnClickButtonReselect()
    {
        // Checks the price before the choice opens, so that nobody picks cards he cannot pay for.
        if (CanPay(TowerRules.PriceOfCards(Tower))) Choose();
    }
}
