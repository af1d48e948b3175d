using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

public sealed class LocalServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fivefold").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void A_game_uses_the_running_server_of_its_data_folder_and_starts_its_own_when_that_ends()
    {
        using var other = new ServerFixture(TestServer.CreateTransport("udp"), LocalServer.FolderOf(folder));
        Device.DataFolder = folder;
        LocalServer.Use();
        Host.BeforeMessages += other.Server.Poll;
        RealtimeClient.ServerPort = other.Server.Port;
        TestServer.Connect();
        Assert.Null(LocalServer.Running);

        other.Server.Dispose();
        TestServer.RunUntil(() => RealtimeClient.State == RealtimeState.Disconnected, "the end of the other program");
        Host.BeforeMessages -= other.Server.Poll;
        TestServer.Connect();
        Assert.Equal(RealtimeClient.ServerPort, LocalServer.Running?.Port);

        // The title page now gets the profiles from the server in this program.
        ChannelSdk.LogIn();
        var chooser = (ProfileChooser)ChannelSdk.Dialog!;
        TestServer.RunUntil(() => !chooser.IsWaiting, "the profiles");
        Assert.Equal("", chooser.Error);
        LocalServer.Stop();
        Assert.Null(LocalServer.Running);
    }

    /// <summary>The second name is longer than a host name may be, so it fails without a query to a name server.</summary>
    [Theory]
    [InlineData("203.0.113.7")]
    [InlineData("the-name-of-a-machine-may-not-be-longer-than-sixty-three-signs-but-this-one-is")]
    public void No_server_starts_at_an_address_that_this_machine_does_not_have(string host)
    {
        Transport.Current = TestServer.CreateTransport("udp");
        Assert.Null(GameServer.Start(host, 0, null));
    }

    /// <summary>Two users of one computer may play at the same time, each with his own data folder.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_server_on_the_usual_port_gets_no_players_of_another_data_folder(bool isSameFolder)
    {
        using var game = new GameRun(folder);
        using var other = GameServer.Start(GameConstants.ServerHost, GameConstants.ServerPort, isSameFolder ? LocalServer.FolderOf(folder) : null)!;
        Host.BeforeMessages += other.Poll;
        game.LogIn("Ann", isNew: true);
        var server = isSameFolder ? other : LocalServer.Running!;
        Assert.Equal("Ann", server.Accounts.Get(1)?.Player.UserAttributes.Name);
        Assert.Equal(isSameFolder, LocalServer.Running is null);
        Assert.Equal(isSameFolder, other.Accounts.Get(1) is not null);
    }

    /// <summary>Only an outdated client is sent to the store: a new version does not help against a full disk or a lost connection.</summary>
    [Theory]
    [InlineData(Refusal.Storage)]
    [InlineData(ClientNetworkManager.Lost)]
    public void A_refused_login_shows_its_reason_and_does_not_open_the_store(string reason)
    {
        using var game = new GameRun();
        game.RunUntil(() => Window<NoticeWnd>.Exist, "the notice");
        game.Click("ButtonClose");
        game.Click("ButtonLogin");
        game.RunUntil(() => ChannelSdk.Dialog is ProfileChooser { IsWaiting: false }, "the profiles");
        if (reason == Refusal.Storage) LocalServer.Running!.File.Run("CREATE TRIGGER full BEFORE INSERT ON players BEGIN SELECT RAISE(FAIL, 'no room'); END");
        ((ProfileChooser)ChannelSdk.Dialog!).Create("Ann", isAdvanced: true);
        if (reason == ClientNetworkManager.Lost)
        {
            var net = (MemoryTransport)Transport.Current;
            net.Delay = 0.1f;
            game.RunUntil(NetworkFacade.IsConnectedAndReady, "the server");
            net.Drop();
        }
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the reason");
        Assert.StartsWith(LanguageManager.Instance.GetValue(reason), Window<ErrorWnd>.Instance!.TextContent.Text);
        game.Click("ButtonConfirm");
        game.Run(1);
        Assert.Null(ChannelSdk.Dialog);
        game.Faults.RemoveAll(static fault => fault.Contains("no room"));
    }

    /// <summary>Without one of its tables the server would silently lose the rewards that stand there.</summary>
    [Fact]
    public void With_a_damaged_table_no_server_starts_and_the_player_sees_the_reason()
    {
        using var game = new GameRun();
        var read = TableFiles.Read;
        TableFiles.Read = name => name == nameof(ShopConfig) ? read(name)![..^9] : read(name);
        game.RunUntil(() => Window<NoticeWnd>.Exist, "the notice");
        game.Click("ButtonClose");
        game.Click("ButtonLogin");
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the reason");
        Assert.Equal(LanguageManager.Instance.GetValue(Refusal.Damaged), Window<ErrorWnd>.Instance!.TextContent.Text);
        Assert.Null(LocalServer.Running);

        Assert.Contains($"The table {nameof(ShopConfig)}", Assert.Single(game.Faults));
        game.Faults.Clear();

        // Once the file is repaired the same button starts the game.
        TableFiles.Read = read;
        game.Click("ButtonConfirm");
        game.Click("ButtonLogin");
        game.RunUntil(() => ChannelSdk.Dialog is ProfileChooser { IsWaiting: false }, "the profiles");
    }

    /// <summary>A server can run for weeks, and tables are read on first use: by then, a newer game on the same machine may have packed other ones.</summary>
    [Fact]
    public void A_running_server_keeps_its_tables_when_new_content_is_packed()
    {
        var read = TableFiles.Read;
        using var game = new ServerFixture();
        TestContent.Use();
        foreach (var file in Directory.GetFiles(Path.Combine(ContentStore.Folder, "table")))
            SafeFile.Write(Path.Combine(folder, "table", Path.GetFileName(file)), File.ReadAllBytes(file));
        File.Copy(Path.Combine(ContentStore.Folder, ContentManifest.FileName), Path.Combine(folder, ContentManifest.FileName));
        ContentStore.Folder = folder;
        TableFiles.Read = read;
        game.Restart();

        foreach (var file in Directory.GetFiles(Path.Combine(folder, "table"))) File.WriteAllText(file, "new");
        var rewards = game.Join().Ask<List<Reward>>(EOpCode.RequestGiftCodeCmd, new GiftCodeRequest("Fivefold"));
        Assert.Contains(rewards, reward => reward.MainType == (int)ERewardMainType.Item);
    }
}
