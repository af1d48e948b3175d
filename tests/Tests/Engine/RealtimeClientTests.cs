using System.Net;
using Engine;
using LiteNetLib;
using Xunit;

namespace Tests;

public sealed class RealtimeClientTests
{
    private const float Frame = 1 / 60f;

    private readonly List<string> told = [];

    public RealtimeClientTests()
    {
        Host.Reset();
        RealtimeClient.ConnectedToMaster = () => told.Add("connected");
        RealtimeClient.Disconnected = cause => told.Add($"disconnected: {cause}");
        RealtimeClient.RoomCreated = () => told.Add("created");
        RealtimeClient.RoomJoined = () => told.Add($"joined {RealtimeClient.CurrentRoom!.Properties["stage"]}");
        RealtimeClient.RoomLeft = () => told.Add("left");
        RealtimeClient.CreateRoomFailed = (_, _) => told.Add("create failed");
        RealtimeClient.RoomPropertiesChanged = () => told.Add($"result {RealtimeClient.CurrentRoom!.Properties["result"]}");
        RealtimeClient.OperationResponse = message => told.Add($"answer {message.Code}");
    }

    [Fact]
    public void An_offline_room_raises_its_events_in_order_and_never_during_a_call()
    {
        var first = new Dictionary<string, object> { ["stage"] = 7000 };
        RealtimeClient.OfflineMode = true;
        RealtimeClient.CreateRoom("room", new RoomOptions { Properties = first }, "lobby");
        first.Clear();
        Assert.Empty(told);
        Host.Step(Frame);
        Assert.Equal(["connected", "created", "joined 7000"], told);

        told.Clear();
        var result = new Dictionary<string, object> { ["result"] = (byte)1 };
        RealtimeClient.PumpRunning = false;
        RealtimeClient.CurrentRoom!.SetProperties(result);
        result["result"] = (byte)2;
        RealtimeClient.CurrentRoom.SetProperties(result);
        result.Clear();
        Host.Step(Frame);
        Assert.Empty(told);

        RealtimeClient.PumpRunning = true;
        Host.Step(Frame);
        Assert.Equal(["result 1", "result 2"], told);
        Assert.IsType<byte>(RealtimeClient.CurrentRoom.Properties["result"]);
    }

    [Fact]
    public void A_callback_can_pause_the_other_events_and_its_own_calls_take_effect_a_frame_later()
    {
        RealtimeClient.RoomCreated = () => RealtimeClient.PumpRunning = false;
        RealtimeClient.ConnectedToMaster = () =>
            RealtimeClient.CreateRoom("room", new RoomOptions { Properties = { ["stage"] = 1 } }, "lobby");
        RealtimeClient.OfflineMode = true;
        Host.Step(Frame);
        Assert.Null(RealtimeClient.CurrentRoom);
        Host.Step(Frame);
        Assert.NotNull(RealtimeClient.CurrentRoom);
        Host.Step(Frame);
        Assert.Empty(told);

        RealtimeClient.PumpRunning = true;
        Host.Step(Frame);
        Assert.Equal(["joined 1"], told);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void After_a_battle_the_saved_ticket_replaces_the_login(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        server.Answer = (guest, _) => guest.Send(new NetMessage(100) { Values = { [1] = "player", [NetMessage.Ticket] = new byte[] { 7, 8, 9 } } });
        var answers = new List<NetMessage>();
        RealtimeClient.OperationResponse = answers.Add;
        TestServer.Connect();
        Assert.Empty(server.Clients[0].Ticket);
        Assert.True(RealtimeClient.Send(100, new() { [0] = -1, [1] = new byte[] { 1 } }));
        TestServer.RunUntil(() => answers.Count == 1, "the answer");
        Assert.Equal<byte>([1], answers[0].Values.Keys);
        Assert.Equal(-1, server.Received[0].Values[0]);

        RealtimeClient.OfflineMode = true;
        RealtimeClient.CreateRoom("room", new RoomOptions { Properties = { ["stage"] = 1 } }, "lobby");
        Host.Step(Frame);
        Assert.False(RealtimeClient.Send(115, []));
        told.Clear();
        RealtimeClient.CurrentRoom!.SetProperties(new Dictionary<string, object> { ["result"] = 1 });
        RealtimeClient.OfflineMode = false;
        Host.Step(Frame);
        Assert.Empty(told);
        Assert.Null(RealtimeClient.CurrentRoom);
        Assert.Equal(RealtimeState.Disconnected, RealtimeClient.State);

        TestServer.Connect();
        Assert.Equal([7, 8, 9], server.Clients[1].Ticket);
        Assert.Single(server.Received);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void Repeated_calls_make_one_connection_and_its_end_is_reported_once(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        RealtimeClient.Connect();
        RealtimeClient.Connect();
        TestServer.Connect();
        RealtimeClient.Connect();
        Host.Step(Frame);
        Assert.Single(server.Clients);
        var lost = "";
        server.Clients[0].Closed = cause => lost = cause;

        RealtimeClient.Disconnect();
        RealtimeClient.Disconnect();
        Assert.Equal(["connected"], told);
        TestServer.RunUntil(() => lost.Length > 0, "the server to notice");
        Assert.Equal(["connected", "disconnected: asked for"], told);

        RealtimeClient.Disconnect();
        Host.Step(Frame);
        Assert.Equal(3, told.Count);
    }

    [Fact]
    public void A_client_that_disconnects_while_connecting_is_never_connected()
    {
        using var server = new TestServer(TestServer.CreateTransport("memory"));
        RealtimeClient.PumpRunning = false;
        RealtimeClient.Connect();
        TestServer.RunUntil(() => server.Clients.Count == 1, "the server");
        Host.Step(Frame);
        RealtimeClient.Disconnect();
        RealtimeClient.PumpRunning = true;
        Host.Step(Frame);
        Assert.Equal((RealtimeState.Disconnected, "disconnected: asked for"), (RealtimeClient.State, Assert.Single(told)));
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void The_last_message_of_the_server_arrives_before_the_disconnect(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        TestServer.Connect();
        server.Clients[0].Close(new NetMessage(136));
        TestServer.RunUntil(() => told.Count == 3, "the end");
        Assert.Equal(["connected", "answer 136", "disconnected: closed"], told);
        Assert.Equal(RealtimeState.Disconnected, RealtimeClient.State);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void Nothing_is_lost_while_a_level_loads(string transport)
    {
        const int messages = 300;
        using var server = new TestServer(TestServer.CreateTransport(transport));
        var answers = new List<NetMessage>();
        RealtimeClient.OperationResponse = answers.Add;
        TestServer.Connect();

        // The loop takes twice as long as a connection may be silent.
        RealtimeClient.PumpRunning = false;
        for (var i = 0; i < messages; i++)
        {
            server.Clients[0].Send(new NetMessage(1) { Values = { [1] = i } });
            Host.Step(Frame);
            if (transport == "udp" && i % 3 == 0) Thread.Sleep(20);
        }
        Assert.Empty(answers);

        RealtimeClient.PumpRunning = true;
        var picture = new byte[1 << 20];
        new Random(1).NextBytes(picture);
        server.Clients[0].Send(new NetMessage(2) { Values = { [1] = picture } });
        TestServer.RunUntil(() => answers.Count > messages, "all answers");
        Assert.Equal(Enumerable.Range(0, messages), answers.Take(messages).Select(answer => (int)answer.Values[1]));
        Assert.Equal(picture, answers[^1].Values[1]);
        Assert.True(RealtimeClient.IsConnectedAndReady);
    }

    [Fact]
    public void A_program_that_stood_still_is_still_connected_and_answers_come_in_the_same_frame()
    {
        using var server = new TestServer(TestServer.CreateTransport("udp"));
        server.Answer = (guest, message) => guest.Send(new NetMessage(message.Code));
        TestServer.Connect();
        // Longer than a connection may be silent.
        Thread.Sleep(1500);
        for (var i = 0; i < 3; i++) Host.Step(Frame);
        Assert.True(RealtimeClient.Send(7, []));
        Host.Step(Frame);
        Assert.Equal(["connected", "answer 7"], told);
    }

    /// <summary>The server needs 2 ms for each message, and one of two clients sends thousands.</summary>
    [Fact]
    public void A_client_that_floods_the_server_delays_no_other_and_is_disconnected()
    {
        using var server = new TestServer(TestServer.CreateTransport("udp"));
        server.Answer = static (_, _) => Thread.Sleep(2);
        Connection[] ends = [.. Enumerable.Range(0, 2).Select(static _ => Transport.Current.Connect("127.0.0.1", RealtimeClient.ServerPort, "game", []))];
        var isOpen = false;
        var hasGone = false;
        ends[1].Opened = () => isOpen = true;
        ends[0].Closed = _ => hasGone = true;
        ends[0].Opened = () =>
        {
            for (var i = 0; i < 5000; i++) ends[0].Send(new NetMessage(1));
        };
        Await(() => isOpen && server.Received.Count > 0, "the first word");
        var before = server.Received.Count;
        ends[1].Send(new NetMessage(2));
        Await(() => server.Received.Exists(static message => message.Code == 2), "the quiet one");
        Assert.InRange(server.Received.Count - before, 1, 30);
        Await(() => hasGone, "the end of the loud one");
        Assert.False(ends[1].IsClosed);
        // The other messages of the disconnected client have been dropped.
        before = server.Received.Count;
        ends[1].Send(new NetMessage(3));
        Await(() => server.Received[^1].Code == 3, "the quiet one again");
        Assert.Equal(before + 1, server.Received.Count);

        void Await(Func<bool> condition, string what) => TestServer.RunUntil(() =>
        {
            foreach (var end in ends) end.Poll();
            return condition();
        }, what);
    }

    /// <summary>Any program on the network can send packets to a shared server.</summary>
    [Fact]
    public void A_damaged_greeting_does_not_stop_the_server()
    {
        using var listener = new UdpTransport().Listen("127.0.0.1", 0)!;
        var guests = new List<string>();
        listener.Accepted = guest => guests.Add(guest.Service);
        var stranger = new LiteNetManager(new EventBasedLiteNetListener());
        stranger.StartInManualMode(0);
        stranger.Connect(new IPEndPoint(IPAddress.Loopback, listener.Port), [4, 0, 0xff, 0xfe, 0xfd]);
        stranger.ManualUpdate(1);
        var end = Transport.Current.Connect("127.0.0.1", listener.Port, Connection.Game, []);
        TestServer.RunUntil(() =>
        {
            listener.Poll();
            end.Poll();
            return guests.Count > 0;
        }, "a guest");
        stranger.Stop();
        Assert.Equal([Connection.Game], guests);
    }

    [Fact]
    public void A_lost_refused_or_missing_connection_is_reported_once()
    {
        var net = new MemoryTransport { Delay = 0.05f };
        using (new TestServer(net))
        {
            TestServer.Connect();
            net.Drop();
            TestServer.RunUntil(() => told.Count == 2, "the loss");
            net.Refuses = true;
            RealtimeClient.Connect();
            TestServer.RunUntil(() => told.Count == 3, "the refusal");
        }
        Transport.Current = new UdpTransport { ConnectSeconds = 0.3f };
        RealtimeClient.ServerPort = 9;
        RealtimeClient.Connect();
        TestServer.RunUntil(() => told.Count == 4, "the failure");
        Host.Step(Frame);
        Assert.Equal(["connected", "disconnected: timeout", "disconnected: refused", "disconnected: no answer"], told);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void Programs_on_one_machine_share_a_server_and_the_last_one_goes_on_alone(string transport)
    {
        var ownServers = new List<Listener>();
        var elsewhere = new TestServer(TestServer.CreateTransport(transport));
        RealtimeClient.StartServer = (host, port) =>
        {
            if (Transport.Current.Listen(host, port) is { } own)
            {
                ownServers.Add(own);
                Host.BeforeMessages = own.Poll;
            }
            return port;
        };
        TestServer.Connect();
        Assert.Empty(ownServers);

        elsewhere.Dispose();
        TestServer.RunUntil(() => !RealtimeClient.IsConnectedAndReady, "the other program's end");
        TestServer.Connect();
        Assert.Single(ownServers).Dispose();
    }

    [Fact]
    public void Broken_messages_are_refused_whatever_is_wrong_with_them()
    {
        var bytes = new NetMessage(5) { Text = "why", Values = { [1] = new byte[] { 1, 2 }, [2] = "text", [3] = 4, [4] = (byte)5 } }.Write();
        Assert.Equal<byte>([1, 2, 3, 4], NetMessage.Read(bytes)!.Values.Keys);
        Assert.Null(NetMessage.Read([.. bytes, 0]));
        for (var length = 0; length < bytes.Length; length++) Assert.Null(NetMessage.Read(bytes[..length]));

        // No memory is allocated for a length that reaches far beyond the end of the message.
        bytes[6] = 0x7f;
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Null(NetMessage.Read(bytes));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
    }

    [Fact]
    public void An_idle_connection_allocates_nothing()
    {
        using var server = new TestServer(TestServer.CreateTransport("udp"));
        TestServer.Connect();
        for (var i = 0; i < 100; i++) Host.Step(Frame);
        // The connection sends a ping now and then, which may allocate. An allocation in every frame would show in all five runs.
        Assert.Contains(0, Enumerable.Range(0, 5).Select(_ => TakenBy(1000)));

        static long TakenBy(int frames)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < frames; i++) Host.Step(Frame);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
