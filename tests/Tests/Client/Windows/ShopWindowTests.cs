/*
 * Buys in the shop, the market and the token shops, and compares money, goods and buttons before
 * and after. ChangeBoth gives the client and the server the same start, and AssertAgreement
 * compares the two after the purchases. Some tests add records to the client's player alone to see
 * how the page reacts, and these make no such comparison. Open, Refresh and TakeKeys prepare the
 * shop page. Presses act on a cell, and dialogs that they open are confirmed separately.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The windows of the shops, with the game's own server. Client and server must agree on all that is paid and given.</summary>
public sealed class ShopWindowTests : HubTestBase
{
    /// <summary>Positions of the chests in the shop, counted from 0. Their ids are higher by 1.</summary>
    private const int OakChest = 0, DragonChest = 2, HeroChest = 3, PetChest = 4, RuneChest = 5;

    [Fact]
    public void Links_to_gold_and_to_chests_scroll_the_shop_to_them()
    {
        ChangeBoth(player => player.UserAttributes.Level = 30);
        WindowManager.RefreshAll();
        UIHelper.GoToShopGold();
        Game.Run(1);
        var shop = Window<ShopWnd>.Instance!;
        // The two targets must not be in view together, or the test could not tell that the page
        // has moved.
        Assert.True(IsSeen(shop.TitleGold) && !IsSeen(shop.UIShopItemChest[RuneChest]));
        UIHelper.GoToShopRune();
        Game.Run(0.5f);
        Assert.True(IsSeen(shop.UIShopItemChest[RuneChest]) && !IsSeen(shop.TitleGold));
        UIHelper.GoToChests();
        Game.Run(0.5f);
        Assert.True(IsSeen(shop.UIShopItemChest[OakChest]));

        // True only if the whole height of the part lies within the view. The top may stick out by
        // 1 to allow for rounding.
        bool IsSeen(Component part)
        {
            var frame = shop.ScrollRect.Viewport.Rect;
            var rect = UIHelper.GetLocalRect((UIElement)part.Transform, shop.ScrollRect.Viewport);
            // y grows upwards, so a top edge inside the frame is the smaller number and a bottom
            // edge the larger.
            return rect.Top <= frame.Top + 1 && rect.Bottom >= frame.Bottom;
        }
    }

    [Theory]
    [InlineData(OakChest)]
    [InlineData(HeroChest)]
    [InlineData(PetChest)]
    public void A_hint_after_a_defeat_leads_to_the_chests_that_the_player_has_keys_for(int index)
    {
        ChangeBoth(player => player.UserAttributes.Level = 30);
        // Removes the keys of all chests first, so that the one key given next decides where the
        // hint leads.
        foreach (var row in ShopConfigTable.Instance.GetAll().Where(row => row.ShopType == ShopTypes.Chests)) TakeKeys(row.Id);
        // The parameter is a position from 0 and the table is read by id, hence the 1 that is
        // added.
        ChangeBoth(player => ResourceRules.AddItem(player, ShopConfigTable.Instance.Get(index + 1)!.PropCost!.SubType, 1));
        GrowthHint.Find(Player).Find(hint => hint.Name == "chest")!.Go();
        Game.Run(1);
        var shop = Window<ShopWnd>.Instance!;
        var chest = shop.UIShopItemChest[index];
        // The button for keys shows that the chest found is one that can be paid with the key.
        Assert.True(chest.ButtonItem.Object.Active);
        // The chest is at the top of the view, or as near to it as the page can be scrolled.
        Assert.InRange(UIHelper.GetLocalRect((UIElement)chest.Transform, shop.ScrollRect.Viewport).Top, shop.ScrollRect.Viewport.Rect.Top - 250, 1);
    }

    [Fact]
    public void A_gift_of_the_day_is_taken_once()
    {
        var shop = Open();
        var gems = Player.UserAttributes.Gem;
        // The second press must neither give another 20 gems nor upset the agreement with the
        // server.
        for (var i = 0; i < 2; i++) Press(shop.UIShopItemGem, "ButtonBuy");
        Assert.Equal((gems + 20, true, false), (Player.UserAttributes.Gem, shop.UIShopItemGem.Root_Lock.Object.Active, shop.UIShopItemGem.Nofify.Object.Active));
        AssertAgreement();
    }

    [Theory]
    [InlineData(49, false)]
    [InlineData(50, true)]
    public void Gold_is_bought_for_gems_after_a_confirmation(int gems, bool isSold)
    {
        // The price is 50 gems. With 49 the player is led to ways of getting gems, and with 50 he
        // is asked to confirm and ends with 0.
        ChangeBoth(player => player.UserAttributes.Gem = gems);
        var shop = Open();
        var gold = Player.UserAttributes.Gold;
        Press(shop.UIShopItemGoldArray[0], "ButtonBuy");
        Assert.Equal((isSold, !isSold), (Window<MessageWnd>.Exist, Window<ItemAccessWnd>.Exist));
        // There is nothing to confirm when the gems don't suffice, and gold and gems must then be
        // unchanged.
        if (isSold) Game.Click<MessageWnd>("ButtonConfirm");
        Assert.Equal((isSold ? gold + 5000 : gold, isSold ? 0 : gems), (Player.UserAttributes.Gold, Player.UserAttributes.Gem));
        AssertAgreement();
    }

    /// <summary>Ten chests at once cost less than ten single ones, and the tenth is a better one.</summary>
    [Fact]
    public void Ten_chests_are_paid_at_once()
    {
        ChangeBoth(player => player.UserAttributes.Gem = 1000);
        // Takes an id, and 3 is the dragon chest at position 2. With keys left, the chest could
        // offer those instead of its price in gems.
        TakeKeys(3);
        var chest = Open().UIShopItemChest[DragonChest];
        Press(chest, "ButtonBuyMore");
        Game.Click<MessageWnd>("ButtonConfirm");
        // Ten chests take 900 of the 1000 gems. For chests ClaimedMask holds a number of openings,
        // here 10, and not single bits.
        Assert.Equal((100, 10, true), (Player.UserAttributes.Gem, Account[ActivityType.DailyChestC].ClaimedMask, Window<ChestWnd>.Exist));
        AssertAgreement();
    }

    [Fact]
    public void A_chest_is_opened_with_keys_before_gems_and_announces_its_best_reward()
    {
        TakeKeys(1);
        // Nine keys are one less than a full ten, so after them the next chest is the tenth, the
        // better one.
        ChangeBoth(player => ResourceRules.AddItem(player, ShopConfigTable.Instance.Get(1)!.PropCost!.SubType, 9));
        var chest = Open().UIShopItemChest[OakChest];
        Assert.Equal((true, false), (chest.ButtonItem.Object.Active, chest.ButtonBuy.Object.Active));
        Press(chest, "ButtonItem");
        Window<ChestWnd>.Close();
        Game.Run(0.3f);
        // One press has spent all nine keys. The button for keys gives way to the one for gems.
        Assert.Equal(("The next chest brings an ornate piece!", false, true), (chest.TextTip.Text, chest.ButtonItem.Object.Active, chest.ButtonBuy.Object.Active));
        AssertAgreement();
    }

    [Fact]
    public void One_chest_of_a_day_costs_nothing()
    {
        var chest = Open().UIShopItemChest[OakChest];
        // The second round presses the free button although it is hidden by then. The count must
        // stay at 1.
        for (var i = 0; i < 2; i++)
        {
            Press(chest, "ButtonFree");
            // Returns to the shop at once, by the plus button beside the gold.
            UIHelper.GoToShopGold();
            Game.Run(0.3f);
            Assert.Equal((1, false), (Account[ActivityType.DailyChestA].ClaimedMask, chest.ButtonFree.Object.Active));
        }
        AssertAgreement();
    }

    /// <summary>Chests with heroes can still be opened, because heroes take no room.</summary>
    [Theory]
    [InlineData(Limits.Bag, OakChest, true)]
    [InlineData(Limits.Bag + 1, OakChest, false)]
    [InlineData(Limits.Bag + 1, HeroChest, true)]
    public void A_full_bag_keeps_chests_with_equipment_shut(int itemCount, int index, bool opens)
    {
        ChangeBoth(player =>
        {
            player.UserAttributes.Gold = 1_000_000;
            // Adds just what is missing to reach the wanted count: a bag that already holds 4
            // items gets itemCount - 4. A bag filled exactly to the limit still lets the chest
            // open, and one item more shuts it.
            ResourceRules.AddItem(player, ItemIds.Gear(EItemEquipSub.MainWeapon, EItemQuality.GREEN), itemCount - player.DevelopmentData.PackageData.Items.Count);
        });
        var chest = Open().UIShopItemChest[index];
        // Uses keys if the player has them and pays otherwise, so the test doesn't depend on what
        // a new player owns.
        Press(chest, chest.ButtonItem.Object.Active ? "ButtonItem" : "ButtonBuy");
        // Of the cases here only the hero chest asks before it takes the payment.
        if (opens && index == HeroChest) Game.Click<MessageWnd>("ButtonConfirm");
        // Exactly one of the two must appear, the opened chest or the message that refuses it.
        Assert.Equal((opens, !opens), (Window<ChestWnd>.Exist, Window<MessageTipWnd>.Exist));
        AssertAgreement();
    }

    [Fact]
    public void Boxes_are_for_sale_after_their_chapter_and_once()
    {
        var shop = Open();
        var box = shop.UIChapterBoxItem;
        Assert.False(box.Object.Active || shop.DifficultyChapterBoxItem.Object.Active);
        // Two stages are won, and each puts one box on sale. The wins are recorded for the
        // client's player alone.
        Player.PveRecords.MarkWon(StageIds.OnMap(1, 5), StageIds.OnMap(1, 9));
        Refresh();
        // The right arrow goes round: after the second box comes the first again. The third press
        // leaves the second box on display.
        foreach (var price in new[] { "$1.99", "$4.99", "$1.99" })
        {
            Assert.Equal(price, box.ButtonBuy.Text);
            Press(box, "ButtonArrowRight");
        }
        // Starting from the second box, the left arrow leads to the first and then round to the
        // second.
        foreach (var price in new[] { "$1.99", "$4.99" })
        {
            Press(box, "ButtonArrowLeft");
            Assert.Equal(price, box.ButtonBuy.Text);
        }
        Player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.ChapterBoxes[0])!.ProductId });
        Refresh();
        // With one box left there is nothing to turn to, so the arrow goes as well.
        Assert.Equal(("$4.99", false), (box.ButtonBuy.Text, box.ButtonArrowRight.Object.Active));
    }

    [Fact]
    public void Offers_for_money_disappear_after_the_purchase()
    {
        var shop = Open();
        var season = Account.Pass.SeasonId;
        // Seasons are numbered from 0 in the account and from 1 on the page. The +60 is the extra
        // for the first purchase of a gem pack.
        Assert.Equal((true, $"Season {season + 1}", "+60"), (shop.UIMonthCardContent.Object.Active, shop.HeroPass_Title.Text, shop.UIShopItemGemArray[0].TextFirstDouble.Text));
        // The pass has to be that of the current season, as each season has its own offer.
        foreach (var offer in new[] { OfferIds.HighMonthCard, OfferIds.GemPacks[0], OfferIds.Passes[season] })
        {
            var row = RechargeConfigTable.Instance.Get(offer)!;
            Player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = row.ProductId, RechargeId = offer, PurchaseTime = TimeHelper.LocalSecond });
        }
        Refresh();
        // The title above the cards has to vanish together with the last card, and the gem pack
        // loses only its extra.
        Assert.DoesNotContain(true, new Component[] { shop.UIMonthCardContent, shop.UIHeroPassContent, shop.TitleCards, shop.UIShopItemGemArray[0].TextFirstDouble }
            .Select(part => part.Object.Active));
    }

    /// <summary>Five are sold, for 20 tokens each.</summary>
    [Theory]
    [InlineData(100, 3, 2)]
    [InlineData(75, 0, 3)]
    public void The_number_for_sale_is_limited_by_the_stock_and_by_the_tokens(int tokens, int before, int max)
    {
        // Five of these goods are for sale, for 20 tokens each.
        var row = ShopConfigTable.Instance.Get(4100)!;
        // 100 tokens pay for five, but three of the five are gone, so 2 remain. 75 tokens pay for
        // three whole ones, and all five are in stock, so 3.
        ChangeBoth(player => ResourceRules.AddItem(player, row.PropCost!.SubType, tokens));
        // The window adds what it sells to this list, which is how the test sees the purchase
        // counted.
        var bought = new ShopItemListData();
        if (before > 0) bought.Add(row.Id, before);
        var window = Game.Open<BuyItemWnd>(opened => opened.Bind(bought, row));
        // 9 is more than either case allows, so the slider has to cut it down to the maximum.
        window.CountSlider.SliderCount.Value = 9;
        Assert.Equal(($"{max}/{max}", $"{max * 20}"), (window.CountSlider.TextCount.Text, window.PriceItem.TextPrice.Text));
        Game.Click<BuyItemWnd>("ButtonBuy");
        Game.Run(0.2f);
        Assert.Equal((before + max, tokens - 20 * max, false),
            (bought.CountOf(row.Id), Player.DevelopmentData.PackageData.GetItemCount(row.PropCost!.SubType), Window<BuyItemWnd>.Exist));
        AssertAgreement();
    }

    [Fact]
    public void The_market_sells_each_item_once_and_has_new_ones_after_a_video()
    {
        // The first offer is random, so the player gets the price of each.
        ChangeBoth(player => ResourceRules.ApplyRewards(player, TownNpcConfigTable.Instance.GetAll().Select(offer => offer.Price!)));
        var market = Game.Open<ShopSellWnd>();
        Game.Run(0.3f);
        // Opening the market is enough to clear the mark for new goods.
        Assert.False(PromptFlags.IsSellShopNewToday);
        var goods = market.UITeamModeShopItem.Transform.Parent!.Child(1).Get<UITeamModeShopItem>()!;
        // The second press finds the item sold out and must change nothing on either side.
        for (var i = 0; i < 2; i++) Press(goods, "ButtonBuy");
        Assert.Equal(("0/1", true), (goods.TextCount.Text, goods.ImageClear.Object.Active));
        AssertAgreement();
        // Three videos a day bring new goods, and the number on the button counts down from 2 to
        // 0.
        for (var left = 2; left >= 0; left--)
        {
            Game.Click<ShopSellWnd>("ButtonRefesh");
            WatchVideo();
            Assert.Equal(($"New Goods Now ({left})", "1/1"), (market.ButtonRefesh.Text, goods.TextCount.Text));
        }
        // The fourth attempt is refused with a message.
        Game.Click<ShopSellWnd>("ButtonRefesh");
        Assert.Equal("The traders have nothing new until tomorrow", Window<MessageTipWnd>.Instance!.TextTip.Text);
        AssertAgreement();
    }

    [Fact]
    public void Tokens_of_a_mode_buy_treasures_once_and_other_things_a_few_times()
    {
        ChangeBoth(player => ResourceRules.AddItem(player, ItemIds.TeamToken, 1000));
        var shop = Game.Open<TeamModeShopWnd>(window => window.BindShop(ShopTypes.Team, ItemIds.TeamToken));
        Game.Run(0.3f);
        var goods = ShopConfigTable.Instance.GetAll().FindAll(row => row.ShopType == ShopTypes.Team);
        // The first of the goods can be bought five times and the last once, so one purchase
        // leaves 4/5 and 0/1.
        foreach (var (row, left) in new[] { (goods[0], "4/5"), (goods[^1], "0/1") })
        {
            var cell = shop.UITeamModeShopItem.Transform.Parent!.Find($"{row.Id}")!.Get<UITeamModeShopItem>()!;
            Press(cell, "ButtonBuy");
            Game.Click<BuyItemWnd>("ButtonBuy");
            Game.Run(0.3f);
            Assert.Equal(left, cell.TextCount.Text);
        }
        // The two purchases cost 520 of the 1000 tokens.
        Assert.Equal("480", shop.PropItem.TextPrice.Text);
        AssertAgreement();

        // A new day begins while the window for energy covers the shop.
        Account.Bought.Items.Clear();
        Game.Open<StrengthWnd>();
        Game.Run(0.3f);
        WindowManager.ReloadData();
        // The reload must not fade out a shop that lies under another window.
        Assert.Equal(1, shop.Root.Get<UIGroup>()!.Alpha);
        Game.Run(0.3f);
        Window<StrengthWnd>.Close();
        Game.Run(0.3f);
        // The shop has taken over the new day although it was covered when the data came.
        Assert.Equal("5/5", shop.UITeamModeShopItem.Transform.Parent!.Find($"{goods[0].Id}")!.Get<UITeamModeShopItem>()!.TextCount.Text);
    }

    /// <summary>After 15 seconds without an answer the player can go on.</summary>
    [Fact]
    public void A_late_purchase_is_counted_and_does_not_close_the_next_dialog()
    {
        ChangeBoth(player => ResourceRules.AddItem(player, ItemIds.TeamToken, 1000));
        var shop = Game.Open<TeamModeShopWnd>(window => window.BindShop(ShopTypes.Team, ItemIds.TeamToken));
        Game.Run(0.3f);
        var goods = shop.UITeamModeShopItem.ShownCells().Take(2).ToList();
        Press(goods[0], "ButtonBuy");
        ((MemoryTransport)Transport.Current).Delay = 10;
        // The answer is still missing after 16 seconds, when the player may close the dialog. It
        // arrives during the 5 seconds that follow, while the dialog for the second item is open.
        Game.Click<BuyItemWnd>("ButtonBuy");
        Game.Run(16);
        Game.Click<BuyItemWnd>("ButtonClose");
        Press(goods[1], "ButtonBuy");
        Game.Run(5);
        // The late purchase is counted for the first item only, and the dialog of the second stays
        // open.
        Assert.Equal(("4/5", "5/5", true), (goods[0].TextCount.Text, goods[1].TextCount.Text, Window<BuyItemWnd>.Exist));
    }

    /// <summary>
    /// The run gives the page time to fill its cells, which tests press right after this.
    /// </summary>
    private ShopWnd Open()
    {
        var shop = Game.Open<ShopWnd>();
        Game.Run(0.3f);
        return shop;
    }

    /// <summary>
    /// Asks for the activity data again, which makes the open shop show changed wins and purchases.
    /// Without it the page would keep its old offers.
    /// </summary>
    private void Refresh()
    {
        ActivityDataManager.Instance.RequestActivityData();
        Game.Run(0.2f);
    }

    /// <summary>
    /// Takes the id of a chest, counted from 1, and not its position. Removes all keys on both
    /// sides, so that a test knows whether keys or gems will be spent.
    /// </summary>
    private void TakeKeys(int chest) => ChangeBoth(player =>
    {
        var key = ShopConfigTable.Instance.Get(chest)!.PropCost!.SubType;
        ResourceRules.ConsumeItem(player, key, player.DevelopmentData.PackageData.GetItemCount(key));
    });
}
