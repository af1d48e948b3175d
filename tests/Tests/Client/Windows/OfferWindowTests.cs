/*
 * Drives the offer windows through purchases, claims and arrows, and checks what the player
 * receives. Tests first prepare purchases or account state, then open a window, let the game run
 * so that its cells are filled, and press. Many end with AssertAgreement, which compares the
 * client's result with the server's, so state that both sides hold is prepared through ChangeBoth.
 */
using Client;
using Data;
using Xunit;

namespace Tests;

/// <summary>The windows of offers for money, with the game's own server.</summary>
public sealed class OfferWindowTests : HubTestBase
{
    [Fact]
    public void Arrows_between_packs_skip_those_that_were_bought()
    {
        foreach (var pack in new[] { 1, 2, 6 }) Buy(OfferIds.Legends[pack]);
        Game.Open<CharacterLegendPackageIWnd>();
        Game.Click<CharacterLegendPackageIWnd>("ButtonArrowRight");
        Assert.Equal((false, true), (Window<CharacterLegendPackageIWnd>.Exist, Window<CharacterLegendPackageIVWnd>.Exist));
        Game.Click<CharacterLegendPackageIVWnd>("ButtonArrowLeft");
        Game.Click<CharacterLegendPackageIWnd>("ButtonArrowLeft");
        Assert.True(Window<CharacterLegendPackageVIWnd>.Exist);

        // Now VI is the only pack left to buy, so it has no other to lead to and its arrow
        // disappears.
        foreach (var pack in new[] { 0, 3, 4 }) Buy(OfferIds.Legends[pack]);
        var last = Game.Open<CharacterLegendPackageVIWnd>();
        Assert.Equal((true, false), (last.ButtonBuy.Object.Active, last.ButtonArrowLeft.Object.Active));
        Buy(OfferIds.Legends[5]);
        // The open window learns of the purchase only through this refresh.
        WindowManager.RefreshAll();
        Assert.Equal((false, true), (last.ButtonBuy.Object.Active, last.TextReceived.Object.Active));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    [InlineData(9, 3)]
    public void A_mystic_pack_opens_one_day_after_the_other(int daysAgo, int open)
    {
        // The day of purchase counts as the first: 0 days ago opens one gift, 1 day ago two, and 9
        // days ago still three, because there are no more.
        Buy(OfferIds.MysticPackI, daysAgo);
        var window = Game.Open<MysticPackIWnd>();
        var gems = Player.UserAttributes.Gem;
        Game.Run(0.2f);
        Assert.Equal(open, window.Days.Count(day => day.ButtonReward.Object.Active));
        Game.Click<MysticPackIWnd>("ButtonReward");
        // One click takes the first day's 200 gems and leaves the other opened days to be claimed.
        Assert.Equal((gems + 200, true, open - 1),
            (Player.UserAttributes.Gem, window.Days[0].TextReceived.Object.Active, window.Days.Count(day => day.ButtonReward.Object.Active)));
        AssertAgreement();
    }

    [Fact]
    public void The_first_purchase_gives_a_hero()
    {
        // Makes the gift claimable without a purchase.
        Account[ActivityType.FirstPay].State = ActivityState.Finished;
        var window = Game.Open<FirstPayWnd>();
        Game.Run(0.2f);
        Game.Click<FirstPayWnd>("ButtonReward");
        Assert.NotNull(Player.DevelopmentData.PackageData.GetItemByConfigId(HeroIds.Blaze));
        Assert.True(window.TextReceived.Object.Active);
        AssertAgreement();
    }

    [Fact]
    public void The_first_purchase_offers_fragments_to_players_who_have_its_hero()
    {
        ChangeBoth(static player => ResourceRules.AddItem(player, HeroIds.Blaze, 1));
        // Cells without a reward count as 0, so they can't be taken for the fragment.
        Assert.Contains(ItemIds.Fragment(HeroIds.Blaze), Game.Open<FirstPayWnd>().Object.GetAll<RewardItem>().Select(static cell => cell.Reward?.SubType ?? 0));
    }

    [Fact]
    public void The_free_gift_of_the_week_comes_once_a_week()
    {
        // Eight days lie more than a week back, so the gift is free again.
        Buy(OfferIds.Gifts[1].Free, daysAgo: 8);
        // This progress makes the first two chests below ready and leaves the third shut.
        Account[ActivityType.DailyPurchaseGift].Value = 3;
        var window = Game.Open<DailyPurchaseGiftWnd>();
        var gold = Player.UserAttributes.Gold;
        Game.Run(0.2f);
        GameScreen.Tap(window.Tabs[1].Object);
        // Child 0 is the template of the list, so the first real cell is child 1.
        var gift = window.UIDailyPurchaseGiftItem.Transform.Parent!.Child(1).Get<UIDailyPurchaseGiftItem>()!;
        Assert.True(window.Nofify[1].Object.Active && gift.ButtonBuy.Object.Active);
        gift.ButtonBuy.Get<Engine.UIButton>()!.Press();
        Game.Run(0.3f);
        Assert.Equal((gold + 2000, true, false), (Player.UserAttributes.Gold, gift.ButtonReceived.Object.Active, window.Nofify[1].Object.Active));

        var chests = window.UIDailyChestItem.Transform.Parent!.Children.Skip(1).Select(child => child.Get<UIDailyChestItem>()!).ToList();
        Assert.Equal([true, true, false], chests.Select(chest => chest.IsReady));
        chests[1].PointerClick.Raise(chests[1].Object);
        Game.Run(0.2f);
        Assert.True(chests[1].IsClaimed);
        AssertAgreement();
    }

    [Fact]
    public void Cleared_chapters_give_a_free_gift_and_a_larger_one_to_buyers_of_the_fund()
    {
        ChangeBoth(player =>
        {
            // Two chapters are cleared, so the first two rows have gifts and the third has none.
            foreach (var row in ChapterInvestConfigTable.Instance.GetAll().Take(2)) player.PveRecords.MarkWon(row.UnlockStage);
        });
        var window = Game.Open<ChapterInvestWnd>();
        var gems = Player.UserAttributes.Gem;
        Game.Run(0.2f);
        var rows = window.UIChapterInvestItem.Transform.Parent!.Children.Skip(1).Select(child => child.Get<UIChapterInvestItem>()!).ToList();
        Press();
        // A press on the first row claims the free gifts of both cleared chapters, 60 gems
        // together. The second row's larger gift is now waiting for the fund.
        Assert.Equal((gems + 60, true, true), (Player.UserAttributes.Gem, rows[1].FreeClear.Object.Active, rows[1].AchievementStateFinished.Object.Active));
        Press();
        Assert.Equal("The purple gifts are for investors", Window<MessageTipWnd>.Instance!.TextTip.Text);
        Buy(OfferIds.ChapterInvest);
        Press();
        // The fund adds 300 gems to the 60 from before, again for both rows at one press. The
        // third chapter isn't cleared, so its row stays unclaimed.
        Assert.Equal((gems + 360, true, false), (Player.UserAttributes.Gem, rows[1].AchievementStateReceived.Object.Active, rows[2].GoldClear.Object.Active));
        AssertAgreement();

        void Press()
        {
            rows[0].PointerClick.Raise(rows[0].Object);
            Game.Run(0.2f);
        }
    }
}
