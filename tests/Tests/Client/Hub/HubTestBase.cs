using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Base class of tests with a new player in the hub and the game's own server.</summary>
public abstract class HubTestBase : IDisposable
{
    protected HubTestBase()
    {
        NameRules.BlockedWords = ["rogue"];
        Transport.Current = new MemoryTransport();
        Server = GameServer.Start("127.0.0.1", 0, null)!;
        RealtimeClient.StartServer = (_, _) => Server.Port;
        Host.BeforeMessages = Server.Poll;
        Game.Open<RequestWnd>();
        Window<RequestWnd>.Hide();
        LogIn();
        // The season depends on the month; tests always have the first one.
        Account.Pass.SeasonId = 0;
        SceneObject.CreateWith<MainLevel>("Hub").StartGame();
        Game.Run(1);
    }

    private protected GameScreen Game { get; } = new();

    private protected GameServer Server { get; }

    /// <summary>The player as the client has him, and as the server has stored him.</summary>
    private protected static PlayerData Player => GameScreen.Player;

    private protected PlayerData ServerPlayer => Account.Player;

    private protected Account Account => Server.Accounts.Get(Player.UserId)!;

    public virtual void Dispose()
    {
        Server.Dispose();
        Game.Dispose();
    }

    /// <summary>Asserts that client and server have the same player.</summary>
    private protected virtual void AssertAgreement() => GameRun.AssertSame(ServerPlayer, Player);

    /// <summary>Changes the player for the client and for the server.</summary>
    private protected void ChangeBoth(Action<PlayerData> change)
    {
        change(Player);
        change(ServerPlayer);
    }

    /// <summary>Records an offer as bought for money, on client and server.</summary>
    private protected void Buy(int offer, int daysAgo = 0) => ChangeBoth(player => player.RechargeRecords.Records.Add(new RechargeRecord
    {
        ProductId = RechargeConfigTable.Instance.Get(offer)!.ProductId,
        RechargeId = offer,
        PurchaseTime = TimeHelper.LocalSecond - daysAgo * 86400,
    }));

    private protected void Tap(Component component)
    {
        GameScreen.Tap(component.Object);
        Game.Run(0.3f);
    }

    /// <summary>Presses a button of a window or a cell by its name.</summary>
    private protected void Press(Component owner, string button)
    {
        owner.Object.GetAll<UIButton>().Find(candidate => candidate.Object.Name == button)!.Press();
        Game.Run(0.3f);
    }

    /// <summary>Ends a video as if the player had watched all of it.</summary>
    private protected void WatchVideo()
    {
        AdManager.Instance.OnRewardArrived();
        AdManager.Instance.OnAdClosed();
        Game.Run(1);
    }

    private void LogIn()
    {
        NetMessage? chosen = null;
        var profiles = Transport.Current.Connect("127.0.0.1", Server.Port, "profiles", []);
        profiles.Opened = () => profiles.Send(new NetMessage((byte)ProfileCode.Choose)
        {
            Values = { [ProfileKey.Id] = "", [ProfileKey.Name] = "Ann", [ProfileKey.IsAdvanced] = (byte)0 },
        });
        profiles.Received = answer => chosen = answer;
        while (chosen is null)
        {
            Server.Poll();
            profiles.Poll();
        }
        SDKManager.Instance.OnLoginSuccess(new ChannelLogin(chosen.GetText(ProfileKey.Id), "Ann", chosen.GetText(ProfileKey.Token)));
        Game.Run(0.2f);
        // Skips the opening story.
        Window<OpenSceneWnd>.Close();
        Assert.True(GameScreen.Player.UserId > 0);
    }
}
