using Engine;
using Server;
using Xunit;

namespace Tests;

public sealed class LocalServerTests
{
    [Fact]
    public void A_program_joins_the_server_of_another_and_follows_it()
    {
        using var game = new ServedGame(new UdpTransport { SilenceSeconds = 0.5f, ConnectSeconds = 0.5f });
        LocalServer.Use();
        Host.Inbox += game.Server.Poll;
        RealtimeClient.ServerPort = game.Server.Port;
        TestServer.Connect();
        Assert.Null(LocalServer.Running);

        game.Server.Dispose();
        TestServer.RunUntil(() => RealtimeClient.State == RealtimeState.Disconnected, "the end of the other program");
        Host.Inbox -= game.Server.Poll;
        TestServer.Connect();
        Assert.Equal(RealtimeClient.ServerPort, LocalServer.Running?.Port);

        // The title page finds the profiles there.
        ChannelSdk.LogIn();
        var chooser = (ProfileChooser)ChannelSdk.Dialog!;
        TestServer.RunUntil(() => !chooser.IsWaiting, "the profiles");
        Assert.Equal("", chooser.Error);
        LocalServer.Stop();
        Assert.Null(LocalServer.Running);
    }
}
