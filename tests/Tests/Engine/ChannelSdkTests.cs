/*
 * Plays a user of ChannelSdk who logs in, pays and watches a video through the dialogs it opens,
 * with a TestServer answering where one is needed. The class is itself the listener: each callback
 * adds a line of text to events, and the tests compare that list, which checks the order and
 * number of callbacks as well as their content. Callbacks arrive while the host is stepped and not
 * inside the call that causes them, so tests wait with TestServer.RunUntil or Host.Step before
 * they look.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class ChannelSdkTests : IChannelListener
{
    private readonly List<string> events = [];

    public ChannelSdkTests()
    {
        Host.Reset();
        ChannelSdk.Listener = this;
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void A_player_makes_a_profile_and_finds_it_again(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        var names = new List<string> { "Ann" };
        // Stands in for the profile server. The list is one "id, tab, name" per line, a refusal
        // carries a text instead of values, and a successful choice returns the id and a token.
        // Other requests get their own code back.
        server.Answer = (client, request) => client.Send((ProfileCode)request.Code switch
        {
            ProfileCode.List => new NetMessage(1) { Values = { [1] = string.Join("\n", names.Select((name, i) => $"id{i}\t{name}")) } },
            ProfileCode.Choose when request.GetText(2) == "bad" => new NetMessage(2) { Text = "srv.name_bad" },
            ProfileCode.Choose => new NetMessage(2) { Values = { [1] = Register(request), [2] = "secret" } },
            _ => new NetMessage(request.Code),
        });

        string Register(NetMessage request)
        {
            // A request with an id chooses an existing profile. An empty id asks for a new one,
            // named after the text and the flag: "Bob" and the advanced flag give "Bob1" with id1,
            // as Ann holds id0.
            if (request.GetText(1).Length > 0) return request.GetText(1);
            names.Add($"{request.GetText(2)}{request.Values[3]}");
            return $"id{names.Count - 1}";
        }

        ChannelSdk.LogIn();
        // A second call while the dialog is open must not lead to a second login; the final list
        // shows one for this round.
        ChannelSdk.LogIn();
        var chooser = (ProfileChooser)ChannelSdk.Dialog!;
        TestServer.RunUntil(() => !chooser.IsWaiting, "the profiles");
        Assert.Equal([new ChannelProfile("id0", "Ann")], chooser.Profiles);
        chooser.Create("bad", isAdvanced: false);
        TestServer.RunUntil(() => !chooser.IsWaiting, "the refusal");
        Assert.Equal("srv.name_bad", chooser.Error);
        chooser.Create("Bob", isAdvanced: true);
        TestServer.RunUntil(() => events.Count > 0, "the login");
        Assert.Null(ChannelSdk.Dialog);

        ChannelSdk.LogIn();
        chooser = (ProfileChooser)ChannelSdk.Dialog!;
        TestServer.RunUntil(() => !chooser.IsWaiting, "the profiles");
        // Logging in again first signs the current profile off at the server.
        TestServer.RunUntil(() => server.Received.Exists(message => message.Code == (byte)ProfileCode.LogOut && message.GetText(1) == "id1"), "the farewell");
        // The first entry is id1, although the server lists id0 first: the profile used last comes
        // to the top. Its name is now the server's "Bob1", not the typed "Bob".
        chooser.Choose(chooser.Profiles[0]);
        TestServer.RunUntil(() => events.Count > 1, "the login");
        Assert.Equal(["login id1 Bob secret", "login id1 Bob1 secret"], events);
    }

    [Fact]
    public void A_purchase_counts_when_the_server_has_confirmed_it()
    {
        // Not in a using statement, because the test shuts the server down halfway to see a
        // payment fail.
        var server = new TestServer(new MemoryTransport());
        server.Answer = (client, request) => client.Send(new NetMessage(request.Code));
        ChannelSdk.Pay("gems", "order1");
        ((PurchaseDialog)ChannelSdk.Dialog!).Confirm();
        TestServer.RunUntil(() => events.Count == 1, "the payment");
        Assert.Equal("order1", Assert.Single(server.Received).GetText(1));

        ChannelSdk.Pay("gems", "order2");
        // Asks for another payment while the dialog for order2 is still open. Both orders must end
        // in a refusal, so none is left without an answer.
        ChannelSdk.Pay("gems", "order3");
        ((PurchaseDialog)ChannelSdk.Dialog!).Dismiss();
        // The refusals are not reported from within Pay or Dismiss.
        Assert.Single(events);
        TestServer.RunUntil(() => events.Count == 3, "both refusals");

        server.Dispose();
        ChannelSdk.Pay("gems", "order4");
        ((PurchaseDialog)ChannelSdk.Dialog!).Confirm();
        // Without a server the confirmed payment must still come to an end, as a failure.
        TestServer.RunUntil(() => events.Count == 4, "the failure");
        Assert.Equal(["paid gems order1", "not paid", "not paid", "not paid"], events);
    }

    [Fact]
    public void A_video_gives_its_reward_only_at_its_end()
    {
        // The game stands still during a video, so the video has to run on real time. If it used
        // scaled time, the reward below would never come.
        Clock.TimeScale = 0;
        ChannelSdk.ShowRewardedVideo();
        ((VideoDialog)ChannelSdk.Dialog!).Dismiss();
        Assert.Empty(events);
        Host.Step(0.1f);
        ChannelSdk.ShowRewardedVideo();
        for (var time = 0f; time < 2.8f; time += 0.1f) Host.Step(0.1f);
        // After about 2.8 s the second video has not paid out yet. The two events belong to the
        // one that was dismissed.
        Assert.Equal(["skipped", "closed"], events);
        for (var time = 0f; time < 0.4f; time += 0.1f) Host.Step(0.1f);
        Assert.Equal(["skipped", "closed", "reward", "closed"], events);
    }

    void IChannelListener.OnInitSuccess() => events.Add("ready");

    void IChannelListener.OnInitFailed() => events.Add("not ready");

    void IChannelListener.OnLoginSuccess(ChannelLogin login) => events.Add($"login {login.UserId} {login.UserName} {login.Token}");

    void IChannelListener.OnLoginFailed(string error) => events.Add(error);

    void IChannelListener.OnSwitchAccountSuccess(ChannelLogin login) => events.Add("switched");

    void IChannelListener.OnLogoutSuccess() => events.Add("logged out");

    void IChannelListener.OnPaySuccess(string storeId, string orderId) => events.Add($"paid {storeId} {orderId}");

    /// <summary>
    /// Leaves out the error text, so the tests do not depend on its wording.
    /// </summary>
    void IChannelListener.OnPayFailed(string error) => events.Add("not paid");

    void IChannelListener.OnRewardArrived() => events.Add("reward");

    void IChannelListener.OnAdClosed() => events.Add("closed");

    void IChannelListener.OnVideoError() => events.Add("error");

    void IChannelListener.OnVideoSkipped() => events.Add("skipped");
}
