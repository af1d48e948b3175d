using Engine;
using Xunit;

namespace Tests;

public sealed class ChannelSdkTests : IChannelListener
{
    private readonly List<string> told = [];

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
        server.Answer = (guest, question) => guest.Send((ProfileCode)question.Code switch
        {
            ProfileCode.List => new NetMessage(1) { Values = { [1] = string.Join("\n", names.Select((name, i) => $"id{i}\t{name}")) } },
            ProfileCode.Choose when question.GetText(2) == "bad" => new NetMessage(2) { Text = "srv.name_bad" },
            ProfileCode.Choose => new NetMessage(2) { Values = { [1] = Register(question), [2] = "secret" } },
            _ => new NetMessage(question.Code),
        });

        string Register(NetMessage question)
        {
            if (question.GetText(1).Length > 0) return question.GetText(1);
            names.Add($"{question.GetText(2)}{question.Values[3]}");
            return $"id{names.Count - 1}";
        }

        ChannelSdk.LogIn();
        ChannelSdk.LogIn();
        var chooser = (ProfileChooser)ChannelSdk.Dialog!;
        TestServer.RunUntil(() => !chooser.IsWaiting, "the profiles");
        Assert.Equal([new ChannelProfile("id0", "Ann")], chooser.Profiles);
        chooser.Create("bad", isAdvanced: false);
        TestServer.RunUntil(() => !chooser.IsWaiting, "the refusal");
        Assert.Equal("srv.name_bad", chooser.Error);
        chooser.Create("Bob", isAdvanced: true);
        TestServer.RunUntil(() => told.Count > 0, "the login");
        Assert.Null(ChannelSdk.Dialog);

        ChannelSdk.LogIn();
        chooser = (ProfileChooser)ChannelSdk.Dialog!;
        TestServer.RunUntil(() => !chooser.IsWaiting, "the profiles");
        TestServer.RunUntil(() => server.Received.Exists(message => message.Code == (byte)ProfileCode.LogOut && message.GetText(1) == "id1"), "the farewell");
        chooser.Choose(chooser.Profiles[0]);
        TestServer.RunUntil(() => told.Count > 1, "the login");
        Assert.Equal(["login id1 Bob secret", "login id1 Bob1 secret"], told);
    }

    [Fact]
    public void A_purchase_counts_when_the_server_has_confirmed_it()
    {
        var server = new TestServer(new MemoryTransport());
        server.Answer = (guest, question) => guest.Send(new NetMessage(question.Code));
        ChannelSdk.Pay("gems", "order1");
        ((PurchaseDialog)ChannelSdk.Dialog!).Confirm();
        TestServer.RunUntil(() => told.Count == 1, "the payment");
        Assert.Equal("order1", Assert.Single(server.Received).GetText(1));

        ChannelSdk.Pay("gems", "order2");
        ChannelSdk.Pay("gems", "order3");
        ((PurchaseDialog)ChannelSdk.Dialog!).Dismiss();
        Assert.Single(told);
        TestServer.RunUntil(() => told.Count == 3, "both refusals");

        server.Dispose();
        ChannelSdk.Pay("gems", "order4");
        ((PurchaseDialog)ChannelSdk.Dialog!).Confirm();
        TestServer.RunUntil(() => told.Count == 4, "the failure");
        Assert.Equal(["paid gems order1", "not paid", "not paid", "not paid"], told);
    }

    [Fact]
    public void A_video_gives_its_reward_only_at_its_end()
    {
        Clock.TimeScale = 0;
        ChannelSdk.ShowRewardedVideo();
        ((VideoDialog)ChannelSdk.Dialog!).Dismiss();
        Assert.Empty(told);
        Host.Step(0.1f);
        ChannelSdk.ShowRewardedVideo();
        for (var time = 0f; time < 2.8f; time += 0.1f) Host.Step(0.1f);
        Assert.Equal(["skipped", "closed"], told);
        for (var time = 0f; time < 0.4f; time += 0.1f) Host.Step(0.1f);
        Assert.Equal(["skipped", "closed", "reward", "closed"], told);
    }

    void IChannelListener.OnInitSuccess() => told.Add("ready");

    void IChannelListener.OnInitFailed() => told.Add("not ready");

    void IChannelListener.OnLoginSuccess(ChannelLogin login) => told.Add($"login {login.UserId} {login.UserName} {login.Token}");

    void IChannelListener.OnLoginFailed(string error) => told.Add(error);

    void IChannelListener.OnSwitchAccountSuccess(ChannelLogin login) => told.Add("switched");

    void IChannelListener.OnLogoutSuccess() => told.Add("logged out");

    void IChannelListener.OnPaySuccess(string storeId, string orderId) => told.Add($"paid {storeId} {orderId}");

    void IChannelListener.OnPayFailed(string error) => told.Add("not paid");

    void IChannelListener.OnRewardArrived() => told.Add("reward");

    void IChannelListener.OnAdClosed() => told.Add("closed");

    void IChannelListener.OnVideoError() => told.Add("error");

    void IChannelListener.OnVideoSkipped() => told.Add("skipped");
}
