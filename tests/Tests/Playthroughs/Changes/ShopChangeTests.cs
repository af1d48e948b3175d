/*
 * Checks purchases in the shops, the pass, the gift windows and the month card. Each case names
 * the request it is about, a step that gives the player what he needs and opens the window, and a
 * step that presses the button. Several cases share a request code, so those after the first carry
 * a label such as "ten chests" to tell them apart. Buttons whose name occurs more than once in a
 * window go through Press, which picks by position among the active ones.
 */
using Client;
using Data;
using Engine;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>What the player buys for gold, gems, keys and tokens, for money and for videos.</summary>
public sealed class ShopChangeTests : ChangeTests
{
    private static readonly ChangeCase[] Cases =
    [
        new(RequestShopSellDataCmd, static _ => { }, static _ => Window<ShopSellWnd>.OpenAsync()),
        new(RequestShopSellDataCmd, static _ => Window<ShopSellWnd>.OpenAsync(), static game => game.Click("ButtonRefesh"), "new offers for a video"),
        new(RequestShopSellBuyCmd, static _ =>
        {
            // The price of each offer is handed out as if it were a reward. The player can then
            // pay for whichever offers the shop happens to show.
            GameRun.ChangeBoth(static player => ResourceRules.ApplyRewards(player, TownNpcConfigTable.Instance.GetAll().Select(static offer => offer.Price!)));
            Window<ShopSellWnd>.OpenAsync();
        }, static _ => Press<ShopSellWnd>("ButtonBuy")),
        new(RequestBuyItemCmd, static _ => Window<StrengthWnd>.OpenAsync(), static game => game.Click("ButtonAd"), "energy for a video"),
        new(RequestBuyItemCmd, static _ =>
        {
            // The first treasure row of the team shop supplies both the tokens that the player
            // receives and the goods that the window shows, so the amount fits the price exactly.
            var treasure = ShopConfigTable.Instance.GetAll().Find(static row => row is { ShopType: ShopTypes.Team, IsTreasure: true })!;
            GameRun.ChangeBoth(player => ResourceRules.ApplyRewards(player, [treasure.PropCost!]));
            Window<BuyItemWnd>.OpenAsync(window => window.Bind(new ShopItemListData(), treasure));
        }, static game => game.Click("ButtonBuy"), "for tokens"),
        new(RequestBuyItemCmd, static _ => OpenShop(), static game =>
        {
            // The first press only leads to a question. The purchase itself needs the confirmation
            // after it.
            Press<ShopWnd>("ButtonBuyMore");
            game.Click("ButtonConfirm");
        }, "ten chests"),
        new(RequestRewardActivityCmd, static _ => OpenShop(), static _ => Press<ShopWnd>("ButtonFree"), "free chest"),
        new(RequestRewardPassDataCmd, static _ =>
        {
            // The level must be set before the window opens, because the action takes the first
            // row of the track and its first lane, which has to be claimable by then.
            GameRun.Account.Pass.Level = 3;
            Window<PassWnd>.OpenAsync();
        }, static _ =>
        {
            var lane = Window<PassWnd>.Instance!.TrackLevelItem.ShownCells().First().Lanes[0];
            // The click is raised on the lane directly, so it does not depend on where the lane is
            // on the screen.
            lane.PointerClick.Raise(lane.Object);
        }),
        new(RequestPassLevelUpDataCmd, static _ =>
        {
            var pass = GameRun.Account.Pass;
            pass.SeasonId = 0;
            // Every reward row of season 0 is marked as claimed, so nothing of that season is left
            // to collect when the window opens.
            pass.ClaimedRewards.AddRange(PassConfigTable.Instance.GetAll().FindAll(static row => row.Season == 0).ConvertAll(static row => row.Id));
            // The player has bought both seasons, the second one the last time that it was there.
            foreach (var (offer, time) in new[] { (OfferIds.Passes[0], TimeHelper.LocalSecond), (OfferIds.Passes[1], 1) })
                GameRun.ChangeBoth(player => player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = OfferIds.ProductOf(offer), PurchaseTime = time }));
            // Opened last, so that the window already finds the season, the claimed rows and both
            // purchases.
            Window<PassWnd>.OpenAsync();
        }, static game => game.Click("ButtonLevelUp")),
        new(RequestOrderCmd, static _ => Window<DailyPurchaseGiftWnd>.OpenAsync(), static _ => Press<DailyPurchaseGiftWnd>("ButtonBuy"), "free gift"),
        new(RequestOrderCmd, static _ => Window<DailyPurchaseGiftWnd>.OpenAsync(), static _ => Press<DailyPurchaseGiftWnd>("ButtonBuy", index: 1), "gift for a video"),
        new(RequestOrderCmd, static _ => PurchaseManager.Instance.Buy(OfferIds.ProductOf(OfferIds.GemPacks[0])), static game => game.Click("ButtonPay"), "paid"),
        new(RequestCheckOrderCmd, static _ => Window<MonthCardWnd>.OpenAsync(), static _ => Press<MonthCardWnd>("ButtonBuy")),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <summary>
    /// Used by both chest cases. The gems are there before the window opens, so the shop shows
    /// buttons for a player who can pay.
    /// </summary>
    private static void OpenShop()
    {
        GameRun.ChangeBoth(static player => player.UserAttributes.Gem = 10_000);
        Window<ShopWnd>.OpenAsync();
    }

    /// <summary>Presses a button of a window, also one that the player would have to scroll to.</summary>
    private static void Press<T>(string button, int index = 0) where T : WindowComponent, new() =>
        Window<T>.Instance!.Object.GetAll<UIButton>().Where(part => part.Object.Name == button && part.Object.ActiveInTree).ElementAt(index).Press();
}
