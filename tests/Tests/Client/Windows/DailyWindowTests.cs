/*
 * Plays the daily sign, task, mail and nobility windows against the test server. Tests prepare
 * state on the server's Account, or on both sides with ChangeBoth, then open a window and tap
 * through it as a player would. Text, badges and balances are checked on the client. Dispose then
 * compares client and server after each test, so a test body need not do so itself. State must be
 * set before the window that shows it is opened, or be loaded again explicitly.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Rewards that come every day, with the game's own server. Client and server must agree in the end.</summary>
public sealed class DailyWindowTests : HubTestBase
{
    public override void Dispose()
    {
        // Must run before the base class cleans up, because it still needs both the client's and
        // the server's player.
        AssertAgreement();
        base.Dispose();
    }

    [Fact]
    public void A_day_of_the_first_week_is_signed_once()
    {
        var gems = Player.UserAttributes.Gem;
        var page = Game.Open<SevenSignWnd>();
        var today = page.SevenSignItems[0];
        var tomorrow = page.SevenSignItems[1];
        Assert.Equal((true, false), (today.Nofify.Object.Active, tomorrow.Nofify.Object.Active));
        // Today is tapped twice and tomorrow once, yet the gems may rise by 20 only once: the
        // second tap finds the day signed and the third comes too early.
        foreach (var day in new[] { today, today, tomorrow }) Tap(day);
        Assert.Equal((gems + 20, true, false), (Player.UserAttributes.Gem, today.ImageSelect.Object.Active, today.Nofify.Object.Active));
        Assert.True(Window<RewardWnd>.Exist);
    }

    /// <summary>A hero whom the player has already comes as fragments.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_gifts_of_the_first_week_are_what_the_player_is_promised(bool hasHeroes)
    {
        // Both sides receive the heroes before the window opens, so that the promise is made with
        // them already owned.
        if (hasHeroes) ChangeBoth(static player =>
        {
            foreach (var hero in new[] { HeroIds.Thistle, HeroIds.Rime }) ResourceRules.AddItem(player, hero, 1);
        });
        // Moves the sign calendar to day 7, which makes its last item claimable.
        Account[ActivityType.SevenSign].Value = 7;
        var calendar = Game.Open<SevenSignWnd>();
        Assert.Equal(hasHeroes ? "Thistle" : "Thistle joins you on day 7!", calendar.TextHero.Text);
        var lastDay = (SignPrizeItem)calendar.SevenSignItems[^1];
        Claim(lastDay.RewardItem[0], lastDay.TextName);
        Assert.Equal("Thistle", calendar.TextHero.Text);

        Account.SevenTasks.Points = 1000;
        var tasks = Game.Open<SevenTaskWnd>();
        Game.Run(0.3f);
        Claim(tasks.UISevenTaskChestItems[^1].RewardItem, tasks.TextPrize);

        void Claim(RewardItem gift, UIText name)
        {
            // The promise is read before the tap, because claiming changes the texts, as the
            // hero's line in the calendar shows. Reward and name are compared as a pair, so a
            // right reward under a wrong name fails too.
            var promised = ($"{gift.Reward}", name.Text);
            Tap(gift);
            Assert.Contains(promised, Window<RewardWnd>.Instance!.RewardItem.ShownCells().Select(static cell => cell.Reward!)
                .Select(static given => ($"{given}", UIHelper.GetRewardName(given.MainType, given.SubType))));
            // Both windows are closed so that the next claim is checked against a new reward
            // window and not this one.
            Window<RewardHeroWnd>.Close();
            Window<RewardWnd>.Close();
        }
    }

    [Fact]
    public void A_signed_day_gives_its_gold_once_more_for_a_video()
    {
        var gold = Player.UserAttributes.Gold;
        var page = Game.Open<DailySignWnd>();
        var today = page.DailySignItems[0];
        // The first tap pays 1000 gold. The second starts a video and pays nothing until it has
        // been watched, after which the total is 2000. The third must not start another video.
        Tap(today);
        Assert.Equal((gold + 1000, true), (Player.UserAttributes.Gold, today.ImageSelect.Object.Active && today.TextAgain.Object.Active));
        Tap(today);
        Assert.Equal(gold + 1000, Player.UserAttributes.Gold);
        WatchVideo();
        Assert.Equal((gold + 2000, false), (Player.UserAttributes.Gold, today.TextAgain.Object.Active));
        Tap(today);
        Assert.False(AdManager.Instance.IsShowingAd);

        // The last chest cannot be opened yet. A tap only shows what is in it, and that must fit on the screen.
        var chests = page.UIDailyChestItem.Transform.Parent!;
        // The last child of the row is the chest that lies furthest along the bar, where its
        // tooltip is most likely to leave the screen.
        Tap(chests.Child(chests.ChildCount - 1));
        Game.Run(0.1f);
        var corners = new Vector3[4];
        Window<ItemToolTipWnd>.Instance!.Grid.Element.GetCorners(corners);
        Assert.InRange(WindowManager.UICamera.WorldToScreen(corners[2]).X, 0, Device.ScreenSize.X);
    }

    /// <summary>Chests that are added to the tables must not lie beyond the edge of the screen.</summary>
    [Fact]
    public void Chests_beyond_the_end_of_a_progress_bar_are_shown_at_its_end()
    {
        // Adds a chest for day 15 and one for 120 points, both past the end of their bars, before
        // the windows build their chests from the tables.
        DailySignChestConfigTable.Instance.GetAll().Add(new DailySignChestConfig { Day = 15 });
        DailyTaskChestConfigTable.Instance.GetAll().Add(new DailyTaskChestConfig { Id = 5, PointsNeeded = 120 });
        var calendar = Game.Open<DailySignWnd>();
        AssertEnd(calendar.SliderExp, calendar.UIDailyChestItem);
        var tasks = Game.Open<DailyTaskWnd>();
        AssertEnd(tasks.SliderExp, tasks.UIDailyChestItem);

        void AssertEnd(UISlider bar, UIDailyChestItem chest)
        {
            Game.Run(0.2f);
            // Positions count from the middle of the bar, so half its width is its end. A bar 600
            // wide must have its last chest at 300. The short run before lets the window place its
            // chests.
            Assert.Equal(bar.Element.Size.X / 2, ((UIElement)chest.Transform.Parent!.Children[^1]).At.X);
        }
    }

    [Fact]
    public void Mails_for_which_the_list_has_no_room_appear_when_the_others_were_taken()
    {
        for (var mail = 1; mail <= 60; mail++) PostOffice.Send(Account, "mail.companion", "mail.companion.d", attachments: []);
        var window = Game.Open<MailBoxWnd>();
        Game.Run(0.3f);
        // How many mails fit is read from the window and not fixed here. It must be at least 1 and
        // below 60, or nothing would be left to move up.
        var listed = window.MailBox.Mails.Count;
        Assert.InRange(listed, 1, 59);
        Press(window, "ButtonAutoClaim");
        // Claiming removes the listed mails and the rest follow. With 40 listed, 20 would remain.
        // The second press must then empty the mailbox on the server too.
        Assert.Equal((60 - listed, true), (window.MailBox.Mails.Count, window.RootMail.Object.Active));
        Press(window, "ButtonAutoClaim");
        Assert.Equal((0, true), (Account.Mail.Mails.Count, window.RootNull.Object.Active));
    }

    [Fact]
    public void Players_with_the_card_without_videos_see_Free_instead_of_Watch()
    {
        Assert.Equal("Watch", Game.Open<StrengthWnd>().ButtonAd.Get<UIText>()!.Text);
        Buy(GiftRules.OfferOf(ActivityType.HighMonthCard)!.Id);
        // The window is opened again after the purchase, so that its button is labelled with the
        // card already active.
        Assert.Equal("Free", Game.Open<StrengthWnd>().ButtonAd.Get<UIText>()!.Text);
    }

    [Fact]
    public void Daily_duties_raise_the_rank_of_nobility_which_opens_a_chest()
    {
        // 85 of 100 points leaves 15 to go. The two duties below bring 30 together, so the rank
        // rises to 1 and 115 - 100 = 15 points carry over towards the next 300.
        Account.Nobility.Exp = 85;
        var page = Game.Open<NobilityWnd>();
        Assert.Equal(("85/100", true), (page.TextCurExp.Text, page.Nofify_NobilitySign.Object.Active));
        Game.Open<NobilitySignWnd>();
        Game.Click<NobilitySignWnd>("ButtonItem");
        Game.Click<NobilitySignWnd>("ButtonAd");
        WatchVideo();
        Assert.Equal(("1", "15/300", false), (page.TextCurLevel.Text, page.TextCurExp.Text, page.Nofify_NobilitySign.Object.Active));
        Assert.Equal((1, 15, 4), (Account.Nobility.Level, Account.Nobility.Exp, Account.Nobility.AdSignsLeft));

        var gems = Player.UserAttributes.Gem;
        // Rank 2 is above the player's rank 1, so its video reward is locked, while that of rank 1
        // can be claimed.
        Tap(page.ToggleLevels[2]);
        Assert.True(page.UIRechargerItem_Ad.StateLocked.Object.Active);
        Tap(page.ToggleLevels[1]);
        Game.Click<NobilityWnd>("StateAd");
        WatchVideo();
        Assert.Equal((gems + 100, true), (Player.UserAttributes.Gem, page.UIRechargerItem_Ad.StateReceived.Object.Active));

        // A new day begins while the windows are open.
        Tap(page.ToggleLevels[2]);
        var signWindow = Window<NobilitySignWnd>.Instance!;
        Assert.False(signWindow.ButtonItem.Interactable);
        // Imitates the change of day on the server only. ReloadData then has to bring it into both
        // open windows, and the page must keep the tab for rank 2 that was selected before.
        Account.Nobility.SignDay = 2;
        Account.Nobility.AdSignsLeft = 5;
        WindowManager.ReloadData();
        Game.Run(0.3f);
        Assert.Equal((true, "Day 2", true), (signWindow.ButtonItem.Interactable, signWindow.TextCountItem.Text, page.ToggleLevels[2].IsOn));
    }

    [Fact]
    public void Nobody_watches_videos_for_a_rank_above_the_highest()
    {
        (Account.Nobility.Level, Account.Nobility.Exp) = (2, 595);
        var page = Game.Open<NobilityWnd>();
        Assert.True(page.ButtonNobilitySign.Object.Active);
        var duties = Game.Open<NobilitySignWnd>();
        // Five points short of 600 is little enough for one duty to reach rank 3. From there the
        // video button is disabled and the way to the duties disappears from the page.
        Game.Click<NobilitySignWnd>("ButtonItem");
        Assert.Equal(("3", false, false), (page.TextCurLevel.Text, duties.ButtonAd.Interactable, page.ButtonNobilitySign.Object.Active));
    }
}
