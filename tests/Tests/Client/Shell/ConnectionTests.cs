/*
 * Runs the client's networking against an in-memory server and checks when requests are sent,
 * answered, repeated or dropped. The constructor sets up tables, server and player; a test then
 * chooses server.Answer, sends requests and calls Run so that messages can travel. Callbacks write
 * to the events list, which the tests compare with the expected order and with what the server
 * kept in Received. Much of the state is static, so Host.Reset comes before the rest of the setup.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ConnectionTests : IDisposable
{
    private readonly TestTables tables = new();
    private readonly TestServer server;
    private readonly List<string> events = [];

    public ConnectionTests()
    {
        Host.Reset();
        TestContent.Use();
        // Echoes the request's code without a text, so the callback in SendRequest logs the bare
        // name.
        server = new TestServer(new MemoryTransport()) { Answer = (client, request) => client.Send(new NetMessage(request.Code)) };
        tables.With<GlobalConfig>(new GlobalConfig { Id = 1, ServerHost = "127.0.0.1", ServerPort = RealtimeClient.ServerPort, MaxReconnectCount = 3 });
        GameConstants.Load();
        WindowManager.Init();
        // The first test expects this id under key 0 of the request that reaches the server.
        PlayerManager.Instance.SetPlayerData(new PlayerData { UserId = 5 });
    }

    public void Dispose()
    {
        server.Dispose();
        tables.Dispose();
    }

    private static ClientNetworkManager Network => ClientNetworkManager.Instance;

    [Fact]
    public void A_newer_request_replaces_an_older_one_of_its_kind_and_its_callback_may_send_another()
    {
        // The count is read while answering and includes the current request, so the second
        // request gets "answer 2".
        server.Answer = (client, request) => client.Send(new NetMessage(request.Code) { Text = $"answer {server.Received.Count}" });
        Connect();
        SendRequest("first");
        // This has the same code as "first" and takes its place. The server still receives both,
        // hence "answer 2", but the callback of "first" must not run.
        Network.SendRequest(EOpCode.RequestRedPointCmd, new RedPointRequest(), (answer, _) =>
        {
            events.Add($"second {answer}");
            // Sent from inside a callback: the finished request must not take the new one's
            // callback away with it.
            SendRequest("third");
        });
        Run();
        Assert.Equal(["second answer 2", "third answer 3"], events);
        Assert.Equal(5, server.Received[0].Values[0]);
        Assert.Equal(new byte[0], server.Received[0].Values[1]);
    }

    [Fact]
    public void Requests_without_a_connection_are_sent_once_it_is_back_and_never_in_offline_mode()
    {
        // Nothing is connected yet, so both requests wait. They share a code, so the second
        // replaces the first and the server receives a single message.
        SendRequest("replaced");
        SendRequest("asked");
        Run();
        Assert.Equal(["asked"], events);
        Assert.Single(server.Received);

        ClientNetworkManager.ModeSwitchedAction = () => events.Add("offline");
        ClientNetworkManager.ConnectedAction = () => events.Add("back");
        ClientNetworkManager.SetOffline(true);
        SendRequest("later");
        Run();
        Assert.Equal(["asked", "offline"], events);

        // Leaving offline mode is followed by an explicit check, which brings the connection back.
        // ConnectedAction runs before "later" is answered, hence "back" precedes it.
        NetworkFacade.SetOfflineMode(false);
        ClientNetworkManager.CheckReconnection();
        Run();
        Assert.Equal(["asked", "offline", "back", "later"], events);
        Assert.Equal(2, server.Received.Count);
    }

    [Fact]
    public void A_request_whose_answer_was_lost_is_sent_again_before_newer_ones()
    {
        Connect();
        server.Answer = (_, _) => { };
        SendRequest("red points");
        // Lets the request reach the silent server before the connection drops, so that just the
        // answer is missing.
        Run();
        ((MemoryTransport)Transport.Current).Drop();
        server.Answer = (client, request) => client.Send(new NetMessage(request.Code));
        NetworkFacade.Disconnect();
        Network.SendRequest(EOpCode.RequestMailBoxCmd, new MailBoxRequest(), (_, _) => events.Add("mails"));
        Run();
        Assert.Equal(["red points", "mails"], events);
        // Three messages remain without the reconnection commands: the red point request twice and
        // the mail request once.
        Assert.Equal(3, server.Received.Count(message => message.Code != (byte)EOpCode.RequestReconnectionCmd));
    }

    /// <summary>The server remembers only the last answer, so that a change which is sent too early could be made twice.</summary>
    [Fact]
    public void Each_change_waits_for_the_one_before_it_even_if_that_is_refused_or_fails()
    {
        server.Answer = (client, request) =>
        {
            if (request.Code != (byte)EOpCode.RequestRedPointCmd) events.Add($"sent {server.Received.Count(message => message.Code == request.Code)}");
            // The first message to arrive is refused, although its local rule would allow the
            // change.
            client.Send(new NetMessage(request.Code) { Text = server.Received.Count == 1 ? Refusal.Limit : Refusal.None });
        };
        Connect();
        Change(static _ => Refusal.None, "refused");
        // The server accepts this change, but its rule throws on the client. So "sent 2" appears
        // without "failed", and "sent 3" shows that the queue moves on.
        Change(static _ => throw new InvalidOperationException("This rule fails."), "failed");
        Change(static _ => Refusal.None, "made");
        Run();
        Assert.Equal(["sent 1", $"refused {Refusal.Limit}", "sent 2", "sent 3", "made"], events);

        void Change(Func<PlayerData, string> rule, string name) => UIHelper.ChangePlayer(
            EOpCode.RequestCompletedGuideCmd, new CompletedGuideRequest(1), rule, () => events.Add(name), refused: reason => events.Add($"{name} {reason}"));
    }

    /// <summary>Another tap could pay a second time.</summary>
    [Fact]
    public void Touches_are_still_blocked_after_a_long_reconnection_if_a_change_waits_for_its_answer()
    {
        Window<RequestWnd>.OpenAsync();
        Connect();
        server.Answer = (_, _) => { };
        UIHelper.ChangePlayer(EOpCode.RequestCompletedGuideCmd, new CompletedGuideRequest(1), static _ => Refusal.None);
        var net = (MemoryTransport)Transport.Current;
        // Set before the drop, so that attempts to reconnect fail until it is cleared.
        net.Refuses = true;
        net.Drop();
        // Makes 32 rounds of half a second, which is 16 seconds of game time.
        for (var seconds = 0f; seconds < 16; seconds += 0.5f) Run();
        net.Refuses = false;
        TestServer.RunUntil(static () => RealtimeClient.IsConnectedAndReady, "the connection");
        Run();
        Assert.Equal((false, true), (Window<ReconnectionWnd>.Exist, Window<RequestWnd>.Instance!.IsShown));
    }

    /// <summary>The title page gives the reconnection up. Its window may be loading then, or wait behind another one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Windows_still_open_after_a_reconnection_was_given_up_while_its_own_window_was_loading(bool isBehindOther)
    {
        if (isBehindOther) Window<ErrorWnd>.OpenAsync();
        SendRequest("lost");
        // No frame has run since the request, so the reconnection window cannot have finished
        // loading.
        Network.ResetConnectionState();
        Window<MessageWnd>.OpenAsync();
        Run();
        Assert.Equal((true, false, false), (Window<MessageWnd>.Exist, Window<ReconnectionWnd>.Exist, WindowManager.IsOpening));
    }

    [Fact]
    public void An_answer_from_the_last_connection_does_not_belong_to_a_request_of_the_next()
    {
        Connect();
        SendRequest("first");
        // With the pump stopped, the answer to "first" stays unread while the connection is
        // replaced.
        RealtimeClient.PumpRunning = false;
        Run();
        NetworkFacade.Disconnect();
        SendRequest("second");
        RealtimeClient.PumpRunning = true;
        // The server is silent from here, so an entry in events could come only from the old
        // answer.
        server.Answer = (_, _) => { };
        Run();
        Assert.Empty(events);
        Assert.Equal(2, server.Received.Count);
    }

    [Fact]
    public void The_server_can_change_the_player_without_a_request()
    {
        Connect();
        Push(EOpCode.PushUserAttribCmd, SerializeHelper.Serialize(new UserAttributes { Gold = 7 }));
        Push(EOpCode.PushBackPackageCmd, null);
        Assert.Equal(7, PlayerManager.Instance.GetUserAttributes().Gold);
        Assert.NotNull(PlayerManager.Instance.GetPackage());
    }

    /// <summary>Modes with two teams have a row in LevelGenConfig, and none in LevelStageConfig.</summary>
    [Fact]
    public void A_battle_without_a_room_in_the_tables_leads_back_to_the_server()
    {
        tables.With<LevelStageConfig>(new LevelStageConfig { Id = 1 }, new LevelStageConfig { Id = 2 });
        // Stage 1 has a row in both tables and gets level 70. For a level room, stage 2 lacks this
        // row and stage 3 lacks the other. A team room needs just this one, so stage 3 gives level
        // 80 and stage 4 fails.
        tables.With<LevelGenConfig>(new LevelGenConfig { LevelGenId = 1, RoomLevelIds = [70] }, new LevelGenConfig { LevelGenId = 3, RoomLevelIds = [80] });
        (Action<Action?, int, int> Create, int Stage, int Level)[] cases =
        [
            (ClientNetworkManager.CreateLevelRoom, 1, 70), (ClientNetworkManager.CreateLevelRoom, 2, 0), (ClientNetworkManager.CreateLevelRoom, 3, 0),
            (ClientNetworkManager.CreateTeamRoom, 3, 80), (ClientNetworkManager.CreateTeamRoom, 4, 0),
        ];
        foreach (var (create, stage, level) in cases)
        {
            Connect();
            var joined = 0;
            ClientNetworkManager.ModeSwitchedAction = () => create(() => joined++, 1, stage);
            ClientNetworkManager.SetOffline(true);
            Run();
            var room = NetworkFacade.GetCurrentRoom();
            // A level of 0 marks a case that must fail: nobody joins, and level and stage both
            // read 0.
            Assert.Equal((level > 0 ? 1 : 0, level, level > 0 ? stage : 0), (joined, RoomProps.GetLevelId(room), RoomProps.GetStageId(room)));
            // A battle that began must be left by hand; a failed one has to return to the server
            // by itself.
            if (level > 0) ClientNetworkManager.LeaveRoom();
            Run();
            Assert.Equal((false, true), (NetworkFacade.IsOfflineMode(), NetworkFacade.IsConnectedAndReady()));
        }
    }

    /// <summary>
    /// Uses one code for all names, so a second call competes with a request that is still waiting.
    /// An error text is appended, as in "third answer 3".
    /// </summary>
    private void SendRequest(string name) =>
        Network.SendRequest(EOpCode.RequestRedPointCmd, new RedPointRequest(), (error, _) => events.Add(error == "" ? name : $"{name} {error}"));

    /// <summary>
    /// Sends through the newest client of the server, with the body under key 1. A null body gives
    /// a message without values.
    /// </summary>
    private void Push(EOpCode code, byte[]? body)
    {
        server.Clients[^1].Send(new NetMessage((byte)code) { Values = body is null ? [] : new() { [1] = body } });
        Run();
    }

    private static void Connect()
    {
        ClientNetworkManager.Connect();
        Run();
    }

    /// <summary>
    /// Steps 30 frames of 1/60 second, half a second of game time.
    /// </summary>
    private static void Run()
    {
        for (var i = 0; i < 30; i++) Host.Step(1 / 60f);
    }
}
