using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Calendars, mail, the nobility, the campfire and what else is waiting every day.</summary>
public sealed class DailyChangeTests
{
    /// <summary>The game ends after the payment and before the request that fetches the rewards. Earlier versions stored the payment in another field.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_quick_reward_that_was_paid_for_waits_at_the_campfire(bool isOldAccount)
    {
        var folder = Directory.CreateTempSubdirectory("fivefold").FullName;
        try
        {
            using (var game = new GameRun(folder))
            {
                game.LogIn("Ann", isNew: true);
                OpenQuickRewards(game);
                ((MemoryTransport)Transport.Current).Delay = 0.3f;
                game.Click("ButtonReward");
                game.RunUntil(static () => GameRun.ServerPlayer.UserAttributes.Gem < 100, "the payment");
                if (isOldAccount) StorePaymentAsBefore(GameRun.Account);
            }
            using (var game = new GameRun(folder))
            {
                game.LogIn("Ann", isNew: false);
                Open<HookMenuWnd>(game);
                Open<QuickHookRewardWnd>(game);
                var (gems, left) = (GameRun.ServerPlayer.UserAttributes.Gem, HookMenuWnd.Quick.Value);
                game.Click("ButtonClaim");
                game.RunUntil(static () => Window<RewardWnd>.Exist, "the rewards");
                game.Run(1);
                Assert.Equal((true, left), (GameRun.ServerPlayer.UserAttributes.Gem >= gems, HookMenuWnd.Quick.Value));
                GameRun.AssertAgreement();
                Open<QuickHookRewardWnd>(game);
                Assert.False(Window<QuickHookRewardWnd>.Instance!.ButtonClaim.Object.Active);
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    private static void StorePaymentAsBefore(Account account)
    {
        account[ActivityType.DailyQuickHookReward].State = ActivityState.Init;
        account.IsQuickIdleRewardPaid = true;
        LocalServer.Running!.File.RunInTransaction(() =>
        {
            LocalServer.Running.Accounts.Save(account);
            return true;
        });
    }

    private static void Open<T>(GameRun game) where T : WindowComponent, new()
    {
        // With this card, rewards for videos come at once.
        GameRun.ChangeBoth(static player => player.RechargeRecords.Records.Add(
            new RechargeRecord { ProductId = OfferIds.ProductOf(OfferIds.HighMonthCard), PurchaseTime = TimeHelper.LocalSecond }));
        Window<T>.OpenAsync();
        game.Run(1);
    }

    private static void OpenQuickRewards(GameRun game)
    {
        MainScript.Instance!.OpenGuide = false;
        GameRun.ChangeBoth(static player => player.UserAttributes.Gem = 100);
        Open<HookMenuWnd>(game);
        Open<QuickHookRewardWnd>(game);
    }
}
