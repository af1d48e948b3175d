/*
 * Lists requests around calendars, mail, the nobility and the campfire as cases, and hands them to
 * the base class, whose Check plays each one undisturbed and with three troubles and compares the
 * outcomes. Prepare runs before the trouble is armed, so all requests but the tested one belong
 * there; Press should cause only that one. The helpers at the end set up the player first and open
 * windows afterwards. One further test stands outside the table: it runs two games on one folder,
 * to show that a payment outlives the end of the first.
 */
using Client;
using Core;
using Data;
using Engine;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>Calendars, mail, the nobility, the campfire and what else is waiting every day.</summary>
public sealed class DailyChangeTests : ChangeTests
{
    /// <summary>
    /// EveryChangeTests finds this field by reflection under the name "Cases", so it must stay a
    /// private static field with that name in each derived class. RequestRewardActivityCmd occurs
    /// several times and needs a different Variant each time, as in "RequestRewardActivityCmd, a
    /// day".
    /// </summary>
    private static readonly ChangeCase[] Cases =
    [
        new(RequestRewardNobilityChestCmd, static game => Open<NobilityWnd>(game), static game => game.Click("StateAd")),
        new(RequestRewardNobilityAdCmd, OpenNobilitySign, static game => game.Click("ButtonAd")),
        new(RequestRewardNobilitySignCmd, OpenNobilitySign, static game => game.Click("ButtonItem")),
        new(RequestMailBoxCmd, SendMails, static game => Open<MailBoxWnd>(game)),
        new(RequestPickMailCmd, static game =>
        {
            // Choosing the mail is still preparation; only ButtonPick is left for the moment when
            // the trouble is armed.
            OpenMails(game);
            game.Press(Window<MailBoxWnd>.Instance!.MailBoxItem.ShownCells().First());
        }, static game => game.Click("ButtonPick")),
        new(RequestPickAllMailCmd, OpenMails, static game => game.Click("ButtonAutoClaim")),
        new(RequestHookRewardCmd, static game =>
        {
            // Moves the start of the campfire's time back before the window opens, so that rewards
            // have gathered when ButtonReward is clicked.
            GameRun.ChangeBoth(static player => player.UserAttributes.HookTime = TimeHelper.ServerTime - 7_200_000);
            Open<HookMenuWnd>(game);
        }, static game => game.Click("ButtonReward")),
        new(RequestRewardActivityCmd, static game =>
        {
            OpenQuickRewards(game);
            // If the server ends after the payment, the next one rolls the rewards.
            var start = RealtimeClient.StartServer!;
            // Play seeds only the server that runs before the trouble. A server started later
            // would roll with its own numbers, and the rewards would differ from those of the
            // undisturbed run.
            RealtimeClient.StartServer = (host, port) =>
            {
                // The server must be started first: only then is LocalServer.Running the new one,
                // whose Random is to be replaced.
                var used = start(host, port);
                LocalServer.Running!.Random = new Rand(1);
                return used;
            };
        }, static game => game.Click("ButtonReward"), "payment of a quick reward"),
        new(RequestQuickHookRewardCmd, OpenQuickRewards, static game => game.Click("ButtonReward")),
        new(RequestFoxFeedCmd, static game => OpenCompanion<HookFoxWnd>(game, exp: 0), static game => game.Click("ButtonFeed")),
        new(RequestFoxBreakCmd, static game => OpenCompanion<HookFoxWnd>(game, exp: 300), static game => game.Click("ButtonBreak")),
        new(RequestCatFeedCmd, static game => OpenCompanion<HookCatWnd>(game, exp: 0), static game => game.Click("ButtonInteraction")),
        new(RequestCatBreakCmd, static game => OpenCompanion<HookCatWnd>(game, exp: 300), static game => game.Click("ButtonBreak")),
        new(RequestClickRankSeasonCmd, static _ => GameRun.Account.League.ChangePoint = true, static game => Open<RankSeasonWnd>(game)),
        new(RequestSweepCmd, static game =>
        {
            GameRun.ChangeBoth(static player =>
            {
                // Sweeping is prepared with a stage that is already won and a VIP card. Both are
                // set before the window is bound to that stage.
                player.PveRecords.MarkWon(StageIds.OfMap.First);
                player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = OfferIds.ProductOf(OfferIds.VipCard) });
            });
            Window<StageInfoWnd>.OpenAsync(static window => window.BindStageIndex(StageIds.OfMap.First));
            game.Run(1);
        }, static game => game.Click("ButtonSweep")),
        new(RequestRewardActivityCmd, static game => Open<SevenSignWnd>(game), static game => game.Press(Window<SevenSignWnd>.Instance!.SevenSignItems[0]), "a day"),
        new(RequestRewardActivityCmd, static game =>
        {
            // Wins the stages of the first two rows, so that a single click has two rewards to
            // claim.
            GameRun.ChangeBoth(static player => player.PveRecords.MarkWon(ChapterInvestConfigTable.Instance.GetAll().Take(2).Select(static row => row.UnlockStage)));
            Open<ChapterInvestWnd>(game);
        }, static game => game.Click("ButtonClaim"), "everything that is ready"),
    ];

    /// <summary>
    /// Only names go to the theory; Check finds the case again by its name, which therefore has to
    /// be unique.
    /// </summary>
    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <summary>The game ends after the payment and before the request that fetches the rewards. Earlier versions stored the payment in another field.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_quick_reward_that_was_paid_for_waits_at_the_campfire(bool isOldAccount)
    {
        // Both games get the same folder, so the second one starts from what the server of the
        // first has stored.
        var folder = Directory.CreateTempSubdirectory("fivefold").FullName;
        try
        {
            using (var game = new GameRun(folder))
            {
                game.LogIn("Ann", isNew: true);
                OpenQuickRewards(game);
                ((MemoryTransport)Transport.Current).Delay = 0.3f;
                game.Click("ButtonReward");
                // OpenQuickRewards sets exactly 100 gems, so fewer than 100 means that the server
                // has taken the payment. With the delay set above, the client has not yet fetched
                // the rewards, and leaving the block ends the game at this point.
                game.RunUntil(static () => GameRun.ServerPlayer.UserAttributes.Gem < 100, "the payment");
                if (isOldAccount) StorePaymentAsBefore(GameRun.Account);
            }
            using (var game = new GameRun(folder))
            {
                game.LogIn("Ann", isNew: false);
                Open<HookMenuWnd>(game);
                Open<QuickHookRewardWnd>(game);
                // Noted before the claim, to be compared with the values after it.
                var (gems, left) = (GameRun.ServerPlayer.UserAttributes.Gem, HookMenuWnd.Quick.Value);
                game.Click("ButtonClaim");
                game.RunUntil(static () => Window<RewardWnd>.Exist, "the rewards");
                game.Run(1);
                // The claim must neither cost gems again nor use up another quick reward. Gems may
                // rise, since the comparison allows for rewards that contain some.
                Assert.Equal((true, left), (GameRun.ServerPlayer.UserAttributes.Gem >= gems, HookMenuWnd.Quick.Value));
                GameRun.AssertAgreement();
                Open<QuickHookRewardWnd>(game);
                // Opened once more, the window must no longer offer the claim, or the same payment
                // could be redeemed twice.
                Assert.False(Window<QuickHookRewardWnd>.Instance!.ButtonClaim.Object.Active);
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    /// <summary>
    /// Moves the payment from the state of the activity to the flag IsQuickIdleRewardPaid, and
    /// saves the account at once. The fields are set directly and not by a request, so the explicit
    /// save puts them in the file that the second game reads.
    /// </summary>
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
        // Runs a second after opening, so that the window and its requests are done before the
        // next step.
        Window<T>.OpenAsync();
        game.Run(1);
    }

    private static void OpenNobilitySign(GameRun game)
    {
        Open<NobilityWnd>(game);
        Open<NobilitySignWnd>(game);
    }

    private static void SendMails(GameRun game)
    {
        // The mails go only to the server's account; the client learns of them when the mailbox
        // asks for its content. Two are sent so that claiming all differs from picking one.
        for (var i = 0; i < 2; i++) PostOffice.Send(GameRun.Account, "mail.companion", "mail.companion.d", GameConstants.FirstPayRewards);
    }

    private static void OpenMails(GameRun game)
    {
        // The mails must be sent before the window opens, because opening it is what requests
        // them.
        SendMails(game);
        Open<MailBoxWnd>(game);
    }

    private static void OpenQuickRewards(GameRun game)
    {
        // Play switches the guide off too, but the test with two games does not go through Play.
        MainScript.Instance!.OpenGuide = false;
        GameRun.ChangeBoth(static player => player.UserAttributes.Gem = 100);
        Open<HookMenuWnd>(game);
        Open<QuickHookRewardWnd>(game);
    }

    private static void OpenCompanion<T>(GameRun game, int exp) where T : WindowComponent, new()
    {
        // Sets the experience of fox and cat alike, so that one helper serves both windows. The
        // cases pass 0 to feed the companion and 300 to reach its break.
        GameRun.ChangeBoth(player =>
        {
            player.UserAttributes.Level = 40;
            player.UserAttributes.FoxExp = player.UserAttributes.CatExp = exp;
            ResourceRules.AddItem(player, ItemIds.CompanionTreat, 100);
        });
        Open<HookMenuWnd>(game);
        Open<T>(game);
    }
}
