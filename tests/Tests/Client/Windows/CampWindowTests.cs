/*
 * Checks the campfire's pages: collecting what has gathered, buying quick rewards with gems or a
 * video, and raising a companion. The constructor prepares both players and opens the menu before
 * each test, so the tests start with 100 gems and two hours of waiting. Each then clicks through a
 * page and compares client and server with AssertAgreement. One test makes the server's database
 * fail on purpose to see that a payment is not lost.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The campfire, which gathers rewards while nobody plays, with the game's own server.</summary>
public sealed class CampWindowTests : HubTestBase
{
    public CampWindowTests()
    {
        ChangeBoth(player =>
        {
            player.UserAttributes.Gem = 100;
            // Two hours back, in milliseconds. This must be set before the menu opens, which shows
            // what has gathered since.
            player.UserAttributes.HookTime = TimeHelper.ServerTime - 2 * 3600 * 1000;
        });
        Game.Open<HookMenuWnd>();
        // The reward page appears together with the menu, and the tests use it without opening it
        // themselves.
        Game.Run(0.5f);
    }

    /// <summary>The monthly card adds 50 %.</summary>
    [Theory]
    [InlineData(false, 2800, 3000)]
    [InlineData(true, 4200, 4500)]
    public void The_rewards_of_the_campfire_can_be_collected_and_start_again(bool hasCard, int min, int max)
    {
        if (hasCard) Buy(OfferIds.HighMonthCard);
        var page = Window<HookRewardWnd>.Instance!;
        Assert.Equal((true, false), (page.ButtonReward.Object.Active, page.ButtonCooldown.Object.Active));
        var gold = Player.UserAttributes.Gold;
        Game.Click<HookRewardWnd>("ButtonReward");
        // The card turns 2800 into 2800 × 1.5 = 4200 and 3000 into 4500.
        Assert.InRange(Player.UserAttributes.Gold - gold, min, max);
        Assert.Equal((false, true, true), (page.ButtonReward.Object.Active, page.ButtonCooldown.Object.Active, Window<RewardWnd>.Exist));
        AssertAgreement();
    }

    [Fact]
    public void A_quick_reward_costs_gems_or_a_video()
    {
        var window = Game.Open<QuickHookRewardWnd>();
        // Both counts are kept first, so the checks compare differences and do not depend on the
        // daily limits.
        var quickRewardsLeft = HookMenuWnd.Quick.Value;
        var videosLeft = HookMenuWnd.QuickForVideo.Value;
        Game.Click<QuickHookRewardWnd>("ButtonReward");
        Assert.Equal((quickRewardsLeft - 1, true), (HookMenuWnd.Quick.Value, window.IsDestroyed));
        // The reward itself may contain some gems.
        Assert.InRange(Player.UserAttributes.Gem, 70, 99);
        AssertAgreement();

        Game.Open<QuickHookRewardWnd>();
        Game.Click<QuickHookRewardWnd>("ButtonAd");
        WatchVideo();
        Assert.Equal((videosLeft - 1, false), (HookMenuWnd.QuickForVideo.Value, Window<QuickHookRewardWnd>.Exist));
        AssertAgreement();

        // Without gems a window shows the player where to get some.
        Player.UserAttributes.Gem = 0;
        Game.Open<QuickHookRewardWnd>();
        Game.Click<QuickHookRewardWnd>("ButtonReward");
        // Only the client's gems were set to 0, so the two sides are not compared here. No quick
        // reward may be used up.
        Assert.Equal((true, quickRewardsLeft - 1), (Window<ItemAccessWnd>.Exist, HookMenuWnd.Quick.Value));
    }

    [Fact]
    public void Quick_rewards_that_could_not_be_saved_are_not_paid_for_again()
    {
        var window = Game.Open<QuickHookRewardWnd>();
        var isDiskFull = false;
        // Polls the server first, so the payment goes through, and only then makes updates of the
        // players fail. The flag keeps this from happening a second time after the trigger has
        // been dropped.
        Host.BeforeMessages = () =>
        {
            Server.Poll();
            if (isDiskFull || !IdleRules.IsQuickPaid(Account[ActivityType.DailyQuickHookReward])) return;
            isDiskFull = true;
            Server.File.Run("CREATE TRIGGER full BEFORE UPDATE ON players BEGIN SELECT RAISE(FAIL, 'disk full'); END");
        };
        Press(window, "ButtonReward");
        // Counted after the payment. Claiming may add gems but must not take any.
        var gems = Player.UserAttributes.Gem;
        Assert.Equal((true, false), (Window<ErrorWnd>.Exist, window.ButtonReward.Object.Active));
        Server.File.Run("DROP TRIGGER full");
        // The claim button has replaced the one that costs gems.
        Press(window, "ButtonClaim");
        Assert.True(Window<RewardWnd>.Exist && Player.UserAttributes.Gem >= gems);
        AssertAgreement();
    }

    [Fact]
    public void Companions_grow_by_play_and_food()
    {
        ChangeBoth(player =>
        {
            // Empties the stock first, so that the ten treats added next are exactly what the test
            // can spend.
            ResourceRules.ConsumeItem(player, ItemIds.CompanionTreat, player.DevelopmentData.PackageData.GetItemCount(ItemIds.CompanionTreat));
            // The first two meals of a day cost 1 and 2 treats, the next level 7.
            ResourceRules.AddItem(player, ItemIds.CompanionTreat, 1 + 2 + 7);
        });
        // The second tab leads to the companion's page.
        GameScreen.Tap(Window<HookMenuWnd>.Instance!.Object.GetAll<UIToggle>()[1].Object);
        Game.Run(0.5f);
        Game.Click<HookFoxWnd>("ButtonInteraction");
        Game.Click<HookFoxWnd>("ButtonInteraction");
        WatchVideo();
        Game.Click<HookFoxWnd>("ButtonFeed");
        Game.Click<HookFoxWnd>("ButtonFeed");
        // Two rounds of play and two meals bring 300 experience together and leave 7 treats.
        Assert.Equal((1, 300), (Player.UserAttributes.FoxId, Player.UserAttributes.FoxExp));

        // The next level costs those 7 treats and sets the experience back to 0.
        Game.Click<HookFoxWnd>("ButtonBreak");
        Assert.Equal((2, 0), (Player.UserAttributes.FoxId, Player.UserAttributes.FoxExp));
        AssertAgreement();

        // The treats are used up.
        Game.Click<HookFoxWnd>("ButtonFeed");
        Assert.True(Window<ItemAccessWnd>.Exist);
        AssertAgreement();
    }

    /// <summary>Client and server begin to count at slightly different times, which are not compared.</summary>
    private protected override void AssertAgreement()
    {
        // Overwrites the client's time with the server's before the comparison, so a test that
        // looks at the client's own time must do so earlier.
        Player.UserAttributes.HookTime = ServerPlayer.UserAttributes.HookTime;
        base.AssertAgreement();
    }
}
