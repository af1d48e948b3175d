/*
 * Sets up a hub that talks to a real GameServer through an in-memory transport within the test's
 * own process. The constructor starts the server, hooks its Poll into the host's inbox, logs a
 * player in and then starts the hub level. LogIn first chooses a profile over a separate
 * connection and then uses that answer for the login request.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>A new player in the hub, with the game's own server.</summary>
internal sealed class ServedHub : IDisposable
{
    public readonly GameScreen Screen = new();
    public readonly GameServer Server;

    public ServedHub()
    {
        GameConstants.Load();
        NameRules.BlockedWords = ["rogue"];
        Transport.Current = new MemoryTransport();
        Server = GameServer.Start("127.0.0.1", 0, null)!;
        // The server was started with port 0, so connections must ask it for the port it really
        // has.
        RealtimeClient.StartServer = (_, _) => Server.Port;
        Host.Inbox = Server.Poll;
        Screen.Open<RequestWnd>();
        LogIn();
        SceneObject.With<MainLevel>("Hub").StartGame();
        Screen.Run(1);
    }

    public void Dispose()
    {
        Server.Dispose();
        Screen.Dispose();
    }

    /// <summary>A video that the player watches to its end.</summary>
    public void WatchVideo()
    {
        AdManager.Instance.OnRewardArrived();
        AdManager.Instance.OnAdClosed();
        Screen.Run(1);
    }

    private void LogIn()
    {
        NetMessage? chosen = null;
        var profiles = Transport.Current.Connect("127.0.0.1", Server.Port, "profiles", []);
        profiles.Opened = () => profiles.Send(new NetMessage((byte)ProfileCode.Choose) { Values = { [1] = "", [2] = "Ann", [3] = (byte)0 } });
        profiles.Received = answer => chosen = answer;
        // No frames run here, so both ends have to be polled by hand until the answer arrives.
        while (chosen is null)
        {
            Server.Poll();
            profiles.Poll();
        }
        ClientNetworkManager.Instance.SendRequest(
            EOpCode.RequestLoginCmd, new LoginRequest(chosen.GetText(1), chosen.GetText(2), Protocol.Channel, Protocol.ClientStamp),
            (error, reply) =>
            {
                Assert.Equal("", error);
                PlayerManager.Instance.SetPlayerData(reply.Get<PlayerData>()!);
            });
        Screen.Run(0.2f);
        // The checks in the callback prove nothing if no reply comes, so this one makes a missing
        // login fail.
        Assert.True(GameScreen.Player.UserId > 0);
    }
}
