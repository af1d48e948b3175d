/*
 * Checks the windows that pay out by level or by day: the season pass, the growth fund and the
 * monthly cards. Tests set level, season or purchases, open the window, let it fill its track, and
 * press lanes through the helpers Levels and Press. The gems and gold gained show which levels a
 * press has claimed. Client and server are compared after each test in Dispose.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The windows of monthly cards, season pass and investments, with the game's own server.</summary>
public sealed class PrivilegeWindowTests : HubTestBase
{
    public override void Dispose()
    {
        // Has to come before the base class is disposed, which ends the session that is compared.
        AssertAgreement();
        base.Dispose();
    }

    [Fact]
    public void The_pass_gives_all_reached_levels_of_a_lane_at_once()
    {
        Account.Pass.SeasonId = 0;
        Account.Pass.Level = 3;
        var gold = Player.UserAttributes.Gold;
        Game.Open<PrivilegeWnd>(window => window.OnClickButtonMonthCard());
        var window = Game.Open<PassWnd>();
        Game.Run(0.2f);
        var levels = Levels(window.TrackLevelItem);
        Press(levels[0].Lanes[0]);
        // A press on the first level claims levels 1 to 3 of the lane, 3000 gold in all. Level 4
        // isn't reached and must not be ready.
        Assert.Equal((gold + 500 + 1000 + 1500, true, false), (Player.UserAttributes.Gold, levels[2].Lanes[0].ImageClear.Object.Active, levels[3].Lanes[0].IsReady));

        // The third lane belongs to the pass, so before the purchase a press brings only a
        // message.
        Press(levels[0].Lanes[2]);
        Assert.Equal("These gifts come with the season's pass", Window<MessageTipWnd>.Instance!.TextTip.Text);
        var gems = Player.UserAttributes.Gem;
        Assert.Equal("steel", levels[0].Lanes[2].ImageNofify.Tone);
        Buy(OfferIds.Passes[0]);
        WindowManager.RefreshAll();
        Assert.Null(levels[0].Lanes[2].ImageNofify.Tone);
        Press(levels[0].Lanes[2]);
        Assert.Equal(gems + 60, Player.UserAttributes.Gem);
    }

    [Fact]
    public void The_pass_shows_the_time_left_in_its_month()
    {
        // From noon on 25 April to the start of May are 5 days and 12 hours.
        using var time = new TestTime(new DateTime(2026, 4, 25, 12, 0, 0));
        var window = Game.Open<PassWnd>();
        Game.Run(0.2f);
        Assert.Equal("Claim gifts within 5 d 12 h", window.TextTime.Text);
    }

    [Fact]
    public void A_season_that_comes_round_again_is_for_sale_again()
    {
        Account.Pass.SeasonId = 0;
        // The season starts two days back, so that the purchases of yesterday fall into it and
        // count as bought.
        Account.Pass.StartTime -= 2 * 86400;
        foreach (var offer in OfferIds.Passes) Buy(offer, daysAgo: 1);
        // With all gifts of the season claimed, nothing of it is left to take.
        Account.Pass.ClaimedRewards.AddRange(PassConfigTable.Instance.GetAll().FindAll(row => row.Season == Account.Pass.SeasonId).ConvertAll(row => row.Id));
        var window = Game.Open<PassWnd>();
        Game.Run(0.2f);
        Assert.False(window.ButtonBuy.Object.Active);
        Game.Click<PassWnd>("ButtonLevelUp");
        // The click moves the account to season 1. Its pass is for sale although a purchase of it
        // is on record, because that one is older than the new season.
        Assert.Equal((1, true), (Account.Pass.SeasonId, window.ButtonBuy.Object.Active));
    }

    [Fact]
    public void The_growth_fund_pays_for_levels_on_every_lane_that_was_bought()
    {
        ChangeBoth(player => player.UserAttributes.Level = 12);
        var window = Game.Open<LevelInvestWnd>();
        var gems = Player.UserAttributes.Gem;
        Game.Run(0.2f);
        var levels = Levels(window.TrackLevelItem);
        // Pressing the second level also claims the first, and 150 gems is the sum of both.
        Press(levels[1].Lanes[0]);
        Assert.Equal((gems + 150, true), (Player.UserAttributes.Gem, levels[0].Lanes[0].ImageClear.Object.Active));
        Press(levels[0].Lanes[1]);
        // The second lane pays nothing until its own fund is bought, and then adds 300 gems.
        Assert.Equal(gems + 150, Player.UserAttributes.Gem);
        Buy(OfferIds.LevelInvestII);
        Press(levels[0].Lanes[1]);
        Assert.Equal(gems + 450, Player.UserAttributes.Gem);
    }

    /// <summary>
    /// Bit 1 marks the first level as claimed and bit 2 the second. So 0b10 opens the list at index
    /// 1, the next gift, and 0b110 at index 2, where no gift is due yet.
    /// </summary>
    [Theory]
    [InlineData(0b10, 1)]
    [InlineData(0b110, 2)]
    public void The_growth_fund_opens_at_the_next_gift_or_at_the_next_level(int claimed, int shown)
    {
        ChangeBoth(player => player.UserAttributes.Level = 12);
        Account[ActivityType.LevelInvestI].ClaimedMask = claimed;
        // Makes the list so small that only one level fits.
        var window = Game.Open<LevelInvestWnd>(fund => ((UIElement)fund.ScrollRect.Transform).SizeDelta = new Vector2(0, -2300));
        Game.Run(0.2f);
        var frame = window.ScrollRect.Viewport;
        var level = Levels(window.TrackLevelItem)[shown];
        Assert.Equal(frame.Rect.Top, UIHelper.GetLocalRect((UIElement)level.Transform, frame).Top, 1f);
    }

    [Fact]
    public void A_card_gives_something_every_day()
    {
        Buy(OfferIds.PermanentMonthCard);
        // Makes today's gift of the card claimable.
        Account[ActivityType.PermanentMonthCard].State = ActivityState.Finished;
        var window = Game.Open<MonthCardWnd>();
        var gems = Player.UserAttributes.Gem;
        Game.Run(0.2f);
        Assert.Equal((false, true), (window.MonthCard.IsBought, window.PermanentMonthCard.IsBought));
        window.PermanentMonthCard.PointerClick.Raise(window.PermanentMonthCard.Object);
        Game.Run(0.2f);
        Assert.Equal((gems + 120, true), (Player.UserAttributes.Gem, window.PermanentMonthCard.TextReceived.Object.Active));
    }

    /// <summary>
    /// Skips the template, which is the first child. Call it after the window has run, when the
    /// levels exist.
    /// </summary>
    private static List<TrackLevelItem> Levels(TrackLevelItem template) =>
        [.. template.Transform.Parent!.Children.Skip(1).Select(child => child.Get<TrackLevelItem>()!)];

    /// <summary>
    /// Raises the click on the lane itself instead of tapping the screen, then runs the game so
    /// that the server's answer reaches the window.
    /// </summary>
    private void Press(UILevelInvestItem lane)
    {
        lane.PointerClick.Raise(lane.Object);
        Game.Run(0.2f);
    }
}
