/*
 * Fills one long page from config tables, activity states and purchase records, and starts
 * purchases and claims from it. ShowStates redraws everything and marks the page as filled. The
 * Focus methods may be called earlier: the part they name is then remembered, and ShowStates
 * scrolls to it at its end. Chests and UIShopItemChest are parallel arrays, so an index found in
 * one is used in the other.
 */
namespace Client;

/// <summary>The shop: boxes for won chapters, gems, gold, chests, cards and the pass.</summary>
public sealed class ShopWnd : ActivityPageWnd
{
    /// <summary>The chests in the order of the page.</summary>
    private static readonly ActivityType[] Chests =
        [ActivityType.DailyChestA, ActivityType.DailyChestB, ActivityType.DailyChestC, ActivityType.ChestHero, ActivityType.ChestPet, ActivityType.ChestRune];

    /// <summary>Indices in <see cref="Chests"/>.</summary>
    private const int HeroChest = 3, PetChest = 4, RuneChest = 5;

    public UIScroll ScrollRect = null!;
    public UIChapterBoxItem UIChapterBoxItem = null!, DifficultyChapterBoxItem = null!;
    public UIText TitleGem = null!, TitleGold = null!, TitleCards = null!;
    public UIShopItem UIShopItemGem = null!, UIShopItemGold = null!;
    /// <summary>
    /// The cells must hold their ids before ShowMoney runs, because it finds their rows by them:
    /// gems in RechargeConfigTable, gold in ShopConfigTable.
    /// </summary>
    public UIShopItem[] UIShopItemGemArray = null!, UIShopItemGoldArray = null!;
    /// <summary>
    /// Cell i shows Chests[i], so there must be a cell for each chest, in the same order.
    /// </summary>
    public UIShopChestItem[] UIShopItemChest = null!;
    public MonthCardItem UIMonthCardContent = null!;
    public UIElement UIHeroPassContent = null!;
    public UIText HeroPass_Title = null!, HeroPass_Price = null!;

    /// <summary>
    /// Part to scroll to once the page is filled; null if no request is waiting.
    /// </summary>
    private Component? focus;
    private bool isFilled;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private static RechargeRecords Purchases => Player.RechargeRecords;

    /// <summary>The current season; null if there is none, or if the player has bought its pass.</summary>
    private static PassSeasonConfig? Season
    {
        get
        {
            // Evaluated anew on each read, so once the pass is recorded as bought, the next read
            // gives null.
            var flags = RedPointManager.Instance.Flags;
            return flags.PassOpen && !Purchases.HasBoughtPass(flags.PassSeasonId) ? PassSeasonConfigTable.Instance.Get(flags.PassSeasonId) : null;
        }
    }

    public void FocusGold() => Focus(TitleGold);

    public void FocusGem() => Focus(TitleGem);

    /// <summary>
    /// Index 0 is the first of the three daily chests.
    /// </summary>
    public void FocusEquip() => Focus(UIShopItemChest[0]);

    public void FocusHero() => Focus(UIShopItemChest[HeroChest]);

    public void FocusPet() => Focus(UIShopItemChest[PetChest]);

    public void FocusRune() => Focus(UIShopItemChest[RuneChest]);

    /// <summary>Scrolls to the first chest for which the player has keys.</summary>
    public void FocusKeys() => Focus(UIShopItemChest[Math.Max(0, Array.FindIndex(Chests, HasKeys))]);

    protected override void ShowStates()
    {
        UIChapterBoxItem.Bind(OfferIds.ChapterBoxes);
        DifficultyChapterBoxItem.Bind(OfferIds.DifficultBoxes);
        ShowMoney();
        for (var i = 0; i < Chests.Length; i++) UIShopItemChest[i].Bind(StateOf(Chests[i]));
        ShowCards();
        // Must be set before the call of Focus, which would otherwise only store the part again
        // and not scroll.
        isFilled = true;
        if (focus is not null) Focus(focus);
    }

    /// <summary>
    /// A chest without a row counts as one without keys.
    /// </summary>
    private static bool HasKeys(ActivityType chest) => ChestDraw.RowOf(chest) is { } row && ChestDraw.KeysFor(row) is not null;

    /// <summary>Scrolls to a part of the page, or remembers it until the page is filled.</summary>
    private void Focus(Component part)
    {
        // A request is forgotten as it is carried out, so later refreshes do not scroll the player
        // back. Before the page is filled, a newer request replaces the older one.
        focus = isFilled ? null : part;
        if (isFilled) UIHelper.ScrollToRow(ScrollRect, part);
    }

    private void ShowMoney()
    {
        // A pack whose id has no row keeps its previous look.
        foreach (var pack in UIShopItemGemArray)
        {
            if (RechargeConfigTable.Instance.Get(pack.Id) is { } offer) pack.Bind(offer, isFirst: !Purchases.HasBought(offer.Id));
        }
        foreach (var pack in UIShopItemGoldArray)
        {
            if (ShopConfigTable.Instance.Get(pack.Id) is { Goods: { } goods, Price: { } price }) pack.Bind(goods, price);
        }
        ShowGift(UIShopItemGem, ActivityType.DailyGem);
        ShowGift(UIShopItemGold, ActivityType.DailyGold);
    }

    private static void ShowGift(UIShopItem gift, ActivityType activity)
    {
        // Gift 0 is the one that the click handlers of both daily gifts claim, so the cell
        // reflects the same claim.
        var isAvailable = GiftRules.CheckClaim(Player, StateOf(activity), gift: 0) == Refusal.None;
        if (ShopConfigTable.Instance.Get(gift.Id)?.Goods is { } goods) gift.Bind(goods, isAvailable);
    }

    private void ShowCards()
    {
        UIMonthCardContent.SetActive(!Purchases.IsHighMonthCardActive);
        // Bound even while hidden, and always as not bought. That shows the price and hides the
        // reward button and the received text, whatever the state.
        UIMonthCardContent.Bind(ActivityType.HighMonthCard, isBought: false, ActivityState.Init, left: null);
        // Hidden without a season, with a pass that is already bought, or for a season without an
        // offer.
        UIHeroPassContent.SetActive(Season?.Offer is not null);
        // Reads what the lines above have just set, so it has to follow them. The heading
        // disappears only when both cells are hidden.
        TitleCards.SetActive(UIMonthCardContent.Object.Active || UIHeroPassContent.Object.Active);
        if (Season is not { Offer: { } offer } season) return;
        // Players count the seasons from 1.
        HeroPass_Title.Text = LanguageManager.Instance.LanguageFormat("pass.title", season.Season + 1);
        HeroPass_Price.Text = PurchaseManager.Instance.GetPriceText(offer.ProductId);
    }

    private void OnClickGems(UIShopItem pack)
    {
        if (RechargeConfigTable.Instance.Get(pack.Id) is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }

    private void OnClickGold(UIShopItem pack)
    {
        // The question needs both amounts, so a row that lacks either ends here, as does a price
        // the player cannot pay.
        if (ShopConfigTable.Instance.Get(pack.Id) is not { Goods: { } goods, Price: { } price } row || !UIHelper.CanPay([price])) return;
        var question = LanguageManager.Instance.LanguageFormat(
            "shop.trade", UIHelper.FormatNumber(price.Number), NameOf(price), UIHelper.FormatNumber(goods.Number), NameOf(goods));
        // Nothing is spent until the player confirms. This page keeps no record of shop purchases,
        // so it passes null.
        Confirm(question, () => UIHelper.Buy(row, ShopRules.InMoney, count: 1, bought: null, UIHelper.ShowRewards));
    }

    private static string NameOf(GoodsEntry money) => UIHelper.GetRewardName(money.MainType, money.SubType);

    private void OnClickDailyGem() => Claim(ActivityType.DailyGem, gift: 0);

    private void OnClickDailyGold() => Claim(ActivityType.DailyGold, gift: 0);

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("shop.rules"));

    /// <summary>
    /// The card is bound here as not bought, so a tap can only mean a purchase, whereas in
    /// MonthCardWnd it may also claim.
    /// </summary>
    private void OnClickCard(MonthCardItem card) => PurchaseManager.Instance.Buy(card.Row.ProductId);

    private void OnClickButtonPass()
    {
        // Season is read again at the tap, so nothing happens if the pass has been bought since
        // the page was drawn.
        if (Season?.Offer is { } offer) PurchaseManager.Instance.Buy(offer.ProductId);
    }
}
