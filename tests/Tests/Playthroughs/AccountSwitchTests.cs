/*
 * Takes a running game through logouts and second logins, and checks what survives on the client
 * and on the server. Ann is logged in as a new player before every test case, because xUnit
 * creates the class anew for each. LogOut leads back to the title page with the news closed, so
 * that its buttons can be clicked next. LogInElsewhere imitates another machine with a second
 * connection that the test polls itself. It needs a profile and token, which have to be read while
 * the player is still logged in.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Switches between players of one machine, and logs a player in elsewhere.</summary>
public sealed class AccountSwitchTests : IDisposable
{
    private readonly GameRun game = new();

    public AccountSwitchTests() => game.LogIn("Ann", isNew: true);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_second_player_sees_nothing_of_the_first_one_whose_progress_is_kept()
    {
        // Taken from the server's player but compared at the end with the client's data, so the
        // last check covers both the keeping and the loading of Ann's progress.
        var before = GameRun.StateOf(GameRun.ServerPlayer);
        int CountOffers() => ActivityDataManager.Instance.GetActivityStates().Count;
        ActivityDataManager.Instance.RequestActivityData();
        // Without offers on the client before the logout, the count of 0 afterwards would prove
        // nothing.
        game.RunUntil(() => CountOffers() > 0, "the offers");
        LogOut();
        Assert.Equal((false, "", 0), (PlayerManager.Instance.HasPlayer, SDKManager.Instance.GetUid(), CountOffers()));
        game.Click("ButtonLogin");
        game.Click("ButtonNew");
        game.Click("InputName");
        Device.ReportText("Bob");
        game.Run(0.1f);
        game.Click("ButtonPlay");
        game.Click("ButtonSkip");
        game.RunUntil(() => GameRun.IsHome, "Bob's hub");
        Assert.Equal("Bob", PlayerManager.Instance.GetUserAttributes().Name);
        GameRun.AssertAgreement();

        LogOut();
        game.Click("ButtonNotice");
        game.LogIn("Ann", isNew: false);
        Assert.Equal(before, GameRun.StateOf(PlayerManager.Instance.PlayerData));
    }

    /// <summary>
    /// What the player gets for a video or a purchase must not be requested on the title page: the server would ask him to log in, and so hide the real reason.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData(typeof(VideoDialog))]
    [InlineData(typeof(PurchaseDialog))]
    public void A_login_from_elsewhere_ends_the_game_here_and_is_the_reason_that_is_shown(Type? dialog)
    {
        // With null neither branch runs. The wait below then ends at once, since a missing dialog
        // also yields null as its type.
        if (dialog == typeof(VideoDialog))
            AdManager.Instance.ShowRewardedAd(static () => UIHelper.QueryServer(EOpCode.RequestMailBoxCmd, new MailBoxRequest(), static _ => { }));
        if (dialog == typeof(PurchaseDialog)) PurchaseManager.Instance.Buy(RechargeConfigTable.Instance.GetAll().First(static row => row.Price > 0).ProductId);
        game.RunUntil(() => ChannelSdk.Dialog?.GetType() == dialog, "the dialog");
        LogInElsewhere(SDKManager.Instance.GetUid(), SDKManager.Instance.GetToken());
        game.RunUntil(static () => BaseLevel.Instance is LoginLevel && Window<ErrorWnd>.Exist, "the title page and the reason");
        (ChannelSdk.Dialog as PurchaseDialog)?.Confirm();
        // Outlasts the video by a second, so that its reward, like that of the purchase confirmed
        // above, falls due on the title page. The message must still begin with the reason for the
        // kick.
        game.Run(VideoDialog.Length + 1);
        Assert.StartsWith(LanguageManager.Instance.GetValue("net.kicked"), Window<ErrorWnd>.Instance!.TextContent.Text);
    }

    [Fact]
    public void A_player_who_has_logged_out_can_go_on_elsewhere_without_a_message_here()
    {
        // Read before the logout, which leaves the client with an empty profile.
        var (profile, token) = (SDKManager.Instance.GetUid(), SDKManager.Instance.GetToken());
        LogOut();
        LogInElsewhere(profile, token);
        game.Run(3);
        Assert.Equal((false, false), (LoadingHelper.IsLoading, Window<ErrorWnd>.Exist));
        game.Click("ButtonNotice");
        game.LogIn("Ann", isNew: false);
    }

    [Fact]
    public void A_skipped_guide_does_not_come_back()
    {
        game.RunUntil(() => Window<MainWnd>.Exist, "the hub");
        game.Run(3);
        GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.GetFirst(GuideIds.TownHall);
        GuideManager.Instance.ShowGuide(Window<ShopBuildWnd>.Instance!.Transform);
        game.Run(3);
        game.Click("ButtonSkip");
        // The click alone is no proof. The test waits until the guide counts as done, and only
        // then checks that no guide is current.
        game.RunUntil(() => GuideManager.Instance.IsGuideDone(GuideIds.TownHall), "the server's word on the guide");
        Assert.Null(GuideManager.Instance.CurrentGuide);
        GameRun.AssertAgreement();
    }

    private void LogInElsewhere(string profile, string token)
    {
        var login = new LoginRequest(profile, token, Protocol.Channel, Protocol.ClientStamp);
        var other = Transport.Current.Connect("127.0.0.1", RealtimeClient.ServerPort, "game", []);
        var isAnswered = false;
        other.Opened = () => other.Send(new NetMessage((byte)EOpCode.RequestLoginCmd)
        {
            Values = { [(byte)EOpCodeKey.UserID] = -1, [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(login) },
        });
        other.Received = _ => isAnswered = true;
        game.RunUntil(() =>
        {
            // Nothing else polls this second connection, so without this call neither its login
            // would be sent nor the answer noticed. Any message counts as the answer, whatever it
            // says.
            other.Poll();
            return isAnswered;
        }, "the other login");
    }

    private void LogOut()
    {
        SDKManager.Instance.SwitchAccount();
        game.RunUntil(() => BaseLevel.Instance is LoginLevel && Window<NoticeWnd>.Exist && !LoadingHelper.IsLoading, "the title page");
        // The window can exist before its button is active, so a click right after the first wait
        // could come too early.
        game.RunUntil(() => Window<NoticeWnd>.Instance!.ButtonConfirm.Object.Active, "the news");
        game.Run(0.5f);
        game.Click("ButtonConfirm");
        game.Run(0.5f);
    }
}
