using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Purchases and videos, which the channel provides, used in the hub.</summary>
public sealed class ChannelTests : IDisposable
{
    /// <summary>A Wednesday, because on Sundays the rankings send letters, too.</summary>
    private readonly TestTime time = new(new DateTime(2024, 5, 1, 12, 0, 0));

    private readonly GameRun game = new();

    public ChannelTests() => game.LogIn("Ann", isNew: true);

    public void Dispose()
    {
        game.Dispose();
        time.Dispose();
    }

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    private static RechargeConfig Product => RechargeConfigTable.Instance.GetAll().First(row => row is { Price: > 0, LimitPeriod: 0, OnceOnly: 0, Rewards.Count: > 0 });

    /// <summary>The goods also arrive when the answer is lost and the client has to send its request again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_purchase_is_delivered_once(bool isLost)
    {
        var before = GameRun.StateOf(Player);
        PurchaseManager.Instance.Buy(Product.ProductId);
        game.Click("ButtonPay");
        if (isLost)
        {
            var net = (MemoryTransport)Transport.Current;
            net.Delay = 0.3f;
            game.RunUntil(() => GameRun.StateOf(GameRun.ServerPlayer) != before, "the server");
            // The repeated answer contains the player as he was before this.
            GameRun.ServerPlayer.UserAttributes.Gem++;
            net.Drop();
            game.RunUntil(() => Window<ReconnectionWnd>.Exist, "the reconnection");
            // Both windows say in the same place what the player waits for.
            Assert.Equal(0, Window<PaymentWnd>.Instance?.Get<UIGroup>()?.Alpha);
        }
        game.RunUntil(() => Window<RewardWnd>.Exist, "the goods", 40);
        game.Run(1);
        Assert.False(Window<PaymentWnd>.Exist);
        Assert.NotEqual(before, GameRun.StateOf(Player));
        GameRun.AssertAgreement();
    }

    /// <summary>The server has noted the payment, but the connection breaks before it says so. The player must not read that nothing was paid.</summary>
    [Fact]
    public void A_payment_counts_although_its_confirmation_was_lost()
    {
        PurchaseManager.Instance.Buy(Product.ProductId);
        game.RunUntil(static () => ChannelSdk.Dialog is PurchaseDialog, "the purchase");
        var net = (MemoryTransport)Transport.Current;
        var isConfirmed = false;
        net.Sent = message =>
        {
            // Only the request contains the order.
            if (isConfirmed || message.Code != (byte)ProfileCode.OrderPaid || message.Values.Count > 0) return;
            isConfirmed = true;
            net.Drop();
        };
        game.Click("ButtonPay");
        game.RunUntil(static () => Window<RewardWnd>.Exist, "the goods", 40);
        Assert.True(isConfirmed);
        GameRun.AssertAgreement();
    }

    /// <summary>
    /// The client has not collected its order, because the connection was gone for too long. After an hour the order comes by mail, also if the connection is
    /// gone again by then.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_purchase_that_arrives_by_mail_counts_at_once(bool isConnectionLost)
    {
        game.RunUntil(() => GameRun.IsHome && Window<MainWnd>.Exist, "the hub");
        Window<MailBoxWnd>.OpenAsync();
        game.Run(1);
        var orders = LocalServer.Running!.Orders;
        orders.MarkPaid(orders.Add(Player.UserId, RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId));
        if (isConnectionLost) ((MemoryTransport)Transport.Current).Drop();
        time.Now = time.Now.AddHours(2);
        if (isConnectionLost)
        {
            game.RunUntil(NetworkFacade.IsDisconnected, "the loss");
            RedPointManager.Instance.Request();
            game.RunUntil(() => GameRun.IsHome, "the connection");
            game.Run(1);
            time.Now = time.Now.AddMinutes(1);
        }
        game.RunUntil(() => Player.RechargeRecords.HasMonthOrVipCard, "the card");
        game.Run(1);
        Assert.Single(Window<MailBoxWnd>.Instance!.Object.GetAll<MailBoxItem>(), static letter => letter.Object.ActiveInTree);
        GameRun.AssertAgreement();
    }

    [Fact]
    public void Nothing_is_paid_that_the_server_or_the_player_refuses()
    {
        var before = GameRun.StateOf(Player);
        Assert.Equal("-", PurchaseManager.Instance.GetPriceText("nothing"));
        PurchaseManager.Instance.Buy("nothing");
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the refusal");
        Assert.Null(ChannelSdk.Dialog);
        game.Run(0.5f);
        game.Click("ButtonConfirm");

        PurchaseManager.Instance.Buy(Product.ProductId);
        game.RunUntil(() => ChannelSdk.Dialog is PurchaseDialog && Window<PaymentWnd>.Exist, "the purchase");
        ChannelSdk.Dialog!.Dismiss();
        game.RunUntil(() => !Window<PaymentWnd>.Exist, "the end of the purchase");
        game.Run(5);
        Assert.Equal((before, before), (GameRun.StateOf(Player), GameRun.StateOf(GameRun.ServerPlayer)));
    }

    [Fact]
    public void A_video_pauses_the_game_and_gives_its_reward_at_its_end()
    {
        var rewards = 0;
        AdManager.Instance.ShowRewardedAd(() => rewards++);
        game.Run(1);
        Assert.Equal((0, true), (Clock.TimeScale, SoundMixer.Main.IsPaused));
        ChannelSdk.Dialog!.Dismiss();
        game.Run(1);
        Assert.Equal((0, 1, false), (rewards, Clock.TimeScale, SoundMixer.Main.IsPaused));

        // A video that ends while the game is minimised must leave it paused until the player is back.
        AdManager.Instance.ShowRewardedAd(() => rewards++);
        Device.IsMinimised = true;
        game.RunUntil(() => rewards > 0, "the reward");
        Assert.Equal((0, true), (Clock.TimeScale, SoundMixer.Main.IsPaused));
        Device.IsMinimised = false;
        AdManager.Instance.OnRewardArrived();
        game.Run(1);
        Assert.Equal((1, 1, false), (rewards, Clock.TimeScale, AdManager.Instance.IsShowingAd));

        // Owners of this card get the reward without a video.
        var card = RechargeConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)ActivityType.HighMonthCard)!.RechargeId)!;
        Player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = card.ProductId, PurchaseTime = TimeHelper.LocalSecond });
        AdManager.Instance.ShowRewardedAd(() => rewards++);
        Assert.Equal((2, null), (rewards, ChannelSdk.Dialog));
    }
}
