/*
 * Drives the static RealtimeClient through offline rooms, an in-memory transport and UDP, and
 * checks what it reports. The constructor resets the host and sets callbacks that add a word to
 * events; a test runs frames with Host.Step or TestServer.RunUntil and compares the list with the
 * exact sequence it expects. Callbacks come during a frame, not during the call that causes them.
 * TestServer hooks its listener into Host.BeforeMessages, so the same frames serve both sides. A
 * test that replaces a callback also removes that callback's word from the list.
 */
using System.Net;
using Engine;
using LiteNetLib;
using Xunit;

namespace Tests;

public sealed class RealtimeClientTests
{
    private const float Frame = 1 / 60f;

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so this list starts empty, while
    /// the client's state is static and outlives a test.
    /// </summary>
    private readonly List<string> events = [];

    public RealtimeClientTests()
    {
        Host.Reset();
        RealtimeClient.ConnectedToMaster = () => events.Add("connected");
        RealtimeClient.Disconnected = cause => events.Add($"disconnected: {cause}");
        RealtimeClient.RoomCreated = () => events.Add("created");
        // Reads the stage from the current room, so the room must be set before this is raised,
        // and a test that keeps this callback has to create its room with a stage.
        RealtimeClient.RoomJoined = () => events.Add($"joined {RealtimeClient.CurrentRoom!.Properties["stage"]}");
        RealtimeClient.RoomLeft = () => events.Add("left");
        RealtimeClient.CreateRoomFailed = (_, _) => events.Add("create failed");
        RealtimeClient.RoomPropertiesChanged = () => events.Add($"result {RealtimeClient.CurrentRoom!.Properties["result"]}");
        RealtimeClient.OperationResponse = message => events.Add($"answer {message.Code}");
    }

    [Fact]
    public void An_offline_room_raises_its_events_in_order_and_never_during_a_call()
    {
        var first = new Dictionary<string, object> { ["stage"] = 7000 };
        RealtimeClient.OfflineMode = true;
        RealtimeClient.CreateRoom("room", new RoomOptions { Properties = first }, "lobby");
        // Emptying the dictionary before the frame shows that the room keeps its own copy: the
        // join still reports 7000.
        first.Clear();
        Assert.Empty(events);
        Host.Step(Frame);
        Assert.Equal(["connected", "created", "joined 7000"], events);

        events.Clear();
        var result = new Dictionary<string, object> { ["result"] = (byte)1 };
        // With the pump stopped, a frame raises nothing, yet both changes are kept. Each is
        // applied only as its event is raised: the callback reads the live properties and finds 1
        // the first time, although 2 was already requested by then.
        RealtimeClient.PumpRunning = false;
        RealtimeClient.CurrentRoom!.SetProperties(result);
        // The same dictionary is changed and later emptied, so SetProperties has to copy the
        // values at the moment of the call.
        result["result"] = (byte)2;
        RealtimeClient.CurrentRoom.SetProperties(result);
        result.Clear();
        Host.Step(Frame);
        Assert.Empty(events);

        RealtimeClient.PumpRunning = true;
        Host.Step(Frame);
        Assert.Equal(["result 1", "result 2"], events);
        Assert.IsType<byte>(RealtimeClient.CurrentRoom.Properties["result"]);
    }

    [Fact]
    public void A_callback_can_pause_the_other_events_and_its_own_calls_take_effect_a_frame_later()
    {
        // Stops the pump from inside an event, which must hold back the join that follows. It
        // replaces the callback of the constructor, so no word for the creation appears.
        RealtimeClient.RoomCreated = () => RealtimeClient.PumpRunning = false;
        RealtimeClient.ConnectedToMaster = () =>
            RealtimeClient.CreateRoom("room", new RoomOptions { Properties = { ["stage"] = 1 } }, "lobby");
        RealtimeClient.OfflineMode = true;
        Host.Step(Frame);
        // The first frame raises ConnectedToMaster, which asks for the room, but a call made in a
        // callback waits for the next frame, so there is no room yet.
        Assert.Null(RealtimeClient.CurrentRoom);
        Host.Step(Frame);
        Assert.NotNull(RealtimeClient.CurrentRoom);
        Host.Step(Frame);
        Assert.Empty(events);

        RealtimeClient.PumpRunning = true;
        Host.Step(Frame);
        Assert.Equal(["joined 1"], events);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void After_a_battle_the_saved_ticket_replaces_the_login(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        // Answers with one ordinary value and a ticket. The client takes the ticket out before it
        // passes the message on, which is why only key 1 is left in the answer.
        server.Answer = (client, _) => client.Send(new NetMessage(100) { Values = { [1] = "player", [NetMessage.Ticket] = new byte[] { 7, 8, 9 } } });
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
        // While offline, Send returns false and the message does not reach the server.
        Assert.False(RealtimeClient.Send(115, []));
        events.Clear();
        RealtimeClient.CurrentRoom!.SetProperties(new Dictionary<string, object> { ["result"] = 1 });
        // Leaving offline mode before the next frame discards the room along with its pending
        // property change, so neither a result nor a departure is reported.
        RealtimeClient.OfflineMode = false;
        Host.Step(Frame);
        Assert.Empty(events);
        Assert.Null(RealtimeClient.CurrentRoom);
        Assert.Equal(RealtimeState.Disconnected, RealtimeClient.State);

        TestServer.Connect();
        Assert.Equal([7, 8, 9], server.Clients[1].Ticket);
        // Still just the login from before: the saved ticket made a second one unnecessary, and
        // message 115 was refused.
        Assert.Single(server.Received);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void Repeated_calls_make_one_connection_and_its_end_is_reported_once(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        // Asking before, during and after the connection is made must not open a second one.
        RealtimeClient.Connect();
        RealtimeClient.Connect();
        TestServer.Connect();
        RealtimeClient.Connect();
        Host.Step(Frame);
        Assert.Single(server.Clients);
        var closeReason = "";
        server.Clients[0].Closed = cause => closeReason = cause;

        RealtimeClient.Disconnect();
        RealtimeClient.Disconnect();
        // The end is reported by a frame, so right after the two calls the list still holds only
        // the first word.
        Assert.Equal(["connected"], events);
        TestServer.RunUntil(() => closeReason.Length > 0, "the server to notice");
        Assert.Equal(["connected", "disconnected: asked for"], events);

        // Who asks for it again is answered again, although there is no connection.
        RealtimeClient.Disconnect();
        Host.Step(Frame);
        Assert.Equal(3, events.Count);
    }

    [Fact]
    public void A_client_that_disconnects_while_connecting_is_never_connected()
    {
        using var server = new TestServer(TestServer.CreateTransport("memory"));
        // The server accepts the client, but the stopped pump keeps that news from the callbacks.
        // Disconnect then has to discard the pending event, or "connected" would be reported
        // first.
        RealtimeClient.PumpRunning = false;
        RealtimeClient.Connect();
        TestServer.RunUntil(() => server.Clients.Count == 1, "the server");
        Host.Step(Frame);
        RealtimeClient.Disconnect();
        RealtimeClient.PumpRunning = true;
        Host.Step(Frame);
        Assert.Equal((RealtimeState.Disconnected, "disconnected: asked for"), (RealtimeClient.State, Assert.Single(events)));
    }

    [Fact]
    public void A_client_learns_that_the_server_has_ended_while_it_was_connecting()
    {
        using var server = new TestServer(TestServer.CreateTransport("memory"));
        RealtimeClient.Connect();
        // Ends the listener before a frame has run, while the connection is still pending. The
        // using statement disposes the server a second time at the end.
        server.Dispose();
        Host.Step(Frame);
        Host.Step(Frame);
        Assert.Equal((RealtimeState.Disconnected, "disconnected: no answer"), (RealtimeClient.State, Assert.Single(events)));
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void The_last_message_of_the_server_arrives_before_the_disconnect(string transport)
    {
        using var server = new TestServer(TestServer.CreateTransport(transport));
        TestServer.Connect();
        // The parting message and the end of the connection arrive as two events, and the message
        // must not be lost to the closing.
        server.Clients[0].Close(new NetMessage(136));
        TestServer.RunUntil(() => events.Count == 3, "the end");
        Assert.Equal(["connected", "answer 136", "disconnected: closed"], events);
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
        // Over UDP, 100 of the 300 rounds sleep for 20 ms, at least 2 s in sum against a
        // SilenceSeconds of 1.
        for (var i = 0; i < messages; i++)
        {
            server.Clients[0].Send(new NetMessage(1) { Values = { [1] = i } });
            Host.Step(Frame);
            if (transport == "udp" && i % 3 == 0) Thread.Sleep(20);
        }
        Assert.Empty(answers);

        RealtimeClient.PumpRunning = true;
        // A megabyte is more than one UDP datagram can hold, so it must be split and put together
        // again; the fixed seed gives the same bytes in each run.
        var picture = new byte[1 << 20];
        new Random(1).NextBytes(picture);
        server.Clients[0].Send(new NetMessage(2) { Values = { [1] = picture } });
        TestServer.RunUntil(() => answers.Count > messages, "all answers");
        Assert.Equal(Enumerable.Range(0, messages), answers.Take(messages).Select(answer => (int)answer.Values[1]));
        Assert.Equal(picture, answers[^1].Values[1]);
        Assert.True(RealtimeClient.IsConnectedAndReady);
    }

    [Fact]
    public void A_program_that_froze_for_a_moment_is_still_connected_and_gets_answers_in_the_same_frame()
    {
        using var server = new TestServer(TestServer.CreateTransport("udp"));
        server.Answer = (client, message) => client.Send(new NetMessage(message.Code));
        TestServer.Connect();
        // Longer than a connection may be silent.
        Thread.Sleep(1500);
        for (var i = 0; i < 3; i++) Host.Step(Frame);
        Assert.True(RealtimeClient.Send(7, []));
        // One frame has to carry the message to the server and bring the answer back; nothing
        // steps again before the check.
        Host.Step(Frame);
        Assert.Equal(["connected", "answer 7"], events);
    }

    /// <summary>The server needs 2 ms for each message, and one of two clients sends thousands.</summary>
    [Fact]
    public void A_client_that_floods_the_server_delays_no_other_and_is_disconnected()
    {
        using var server = new TestServer(TestServer.CreateTransport("udp"));
        server.Answer = static (_, _) => Thread.Sleep(2);
        Connection[] connections = [.. Enumerable.Range(0, 2).Select(static _ => Transport.Current.Connect("127.0.0.1", RealtimeClient.ServerPort, "game", []))];
        var isOpen = false;
        var isClosed = false;
        connections[1].Opened = () => isOpen = true;
        connections[0].Closed = _ => isClosed = true;
        connections[0].Opened = () =>
        {
            // At 2 ms each, 5000 messages would keep the server busy for at least 10 s if it took
            // them strictly in order.
            for (var i = 0; i < 5000; i++) connections[0].Send(new NetMessage(1));
        };
        Await(() => isOpen && server.Received.Count > 0, "the first word");
        var before = server.Received.Count;
        connections[1].Send(new NetMessage(2));
        Await(() => server.Received.Exists(static message => message.Code == 2), "the quiet one");
        // The quiet client's own message is one of those counted, so at most 29 others, some 60 ms
        // of work, may be handled in the meantime.
        Assert.InRange(server.Received.Count - before, 1, 30);
        Await(() => isClosed, "the end of the loud one");
        Assert.False(connections[1].IsClosed);
        // The other messages of the disconnected client have been dropped.
        before = server.Received.Count;
        connections[1].Send(new NetMessage(3));
        Await(() => server.Received[^1].Code == 3, "the quiet one again");
        Assert.Equal(before + 1, server.Received.Count);

        void Await(Func<bool> condition, string description) => TestServer.RunUntil(() =>
        {
            // These connections are opened without RealtimeClient, so the test polls them itself
            // in each round.
            foreach (var connection in connections) connection.Poll();
            return condition();
        }, description);
    }

    /// <summary>Any program on the network can send packets to a shared server.</summary>
    [Fact]
    public void A_damaged_connection_request_does_not_stop_the_server()
    {
        using var listener = new UdpTransport().Listen("127.0.0.1", 0)!;
        var services = new List<string>();
        listener.Accepted = client => services.Add(client.Service);
        var stranger = new LiteNetManager(new EventBasedLiteNetListener());
        stranger.StartInManualMode(0);
        stranger.Connect(new IPEndPoint(IPAddress.Loopback, listener.Port), [4, 0, 0xff, 0xfe, 0xfd]);
        // LiteNetLib starts no threads of its own in manual mode, so this update does the
        // stranger's network work.
        stranger.ManualUpdate(1);
        var connection = Transport.Current.Connect("127.0.0.1", listener.Port, Connection.Game, []);
        TestServer.RunUntil(() =>
        {
            listener.Poll();
            connection.Poll();
            return services.Count > 0;
        }, "a client");
        stranger.Stop();
        Assert.Equal([Connection.Game], services);
    }

    [Fact]
    public void A_lost_refused_or_missing_connection_is_reported_once()
    {
        var net = new MemoryTransport { Delay = 0.05f };
        using (new TestServer(net))
        {
            TestServer.Connect();
            net.Drop();
            TestServer.RunUntil(() => events.Count == 2, "the loss");
            net.Refuses = true;
            RealtimeClient.Connect();
            TestServer.RunUntil(() => events.Count == 3, "the refusal");
        }
        // The server is gone by now, and ConnectSeconds limits the wait for an answer from port 9
        // to 0.3 s.
        Transport.Current = new UdpTransport { ConnectSeconds = 0.3f };
        RealtimeClient.ServerPort = 9;
        RealtimeClient.Connect();
        TestServer.RunUntil(() => events.Count == 4, "the failure");
        Host.Step(Frame);
        Assert.Equal(["connected", "disconnected: timeout", "disconnected: refused", "disconnected: no answer"], events);
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void A_program_uses_the_server_of_another_one_and_starts_its_own_when_that_ends(string transport)
    {
        var ownServers = new List<Listener>();
        var otherServer = new TestServer(TestServer.CreateTransport(transport));
        RealtimeClient.StartServer = (host, port) =>
        {
            // Listen gives null when it starts no listener, so ownServers counts only servers that
            // really run.
            if (Transport.Current.Listen(host, port) is { } listener)
            {
                ownServers.Add(listener);
                // Takes the place of the ended server's poll; without it no frame would serve the
                // new listener.
                Host.BeforeMessages = listener.Poll;
            }
            return port;
        };
        TestServer.Connect();
        Assert.Empty(ownServers);

        otherServer.Dispose();
        TestServer.RunUntil(() => !RealtimeClient.IsConnectedAndReady, "the end of the other program");
        TestServer.Connect();
        Assert.Single(ownServers).Dispose();
    }

    [Fact]
    public void Broken_messages_are_refused_whatever_is_wrong_with_them()
    {
        var bytes = new NetMessage(5) { Text = "why", Values = { [1] = new byte[] { 1, 2 }, [2] = "text", [3] = 4, [4] = (byte)5 } }.Write();
        Assert.Equal<byte>([1, 2, 3, 4], NetMessage.Read(bytes)!.Values.Keys);
        Assert.Null(NetMessage.Read([.. bytes, 0]));
        // Cuts the message at each length from 0 to one byte short; a reader that returned the
        // part it had understood would fail here.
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
        // Warms up first, so that work done only once is not measured.
        for (var i = 0; i < 100; i++) Host.Step(Frame);
        // The connection sends a ping now and then, which may allocate. An allocation in every frame would show in all five runs.
        Assert.Contains(0, Enumerable.Range(0, 5).Select(_ => BytesAllocatedIn(1000)));

        static long BytesAllocatedIn(int frames)
        {
            // Counts the allocations of this thread alone, so other threads cannot disturb the
            // result.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < frames; i++) Host.Step(Frame);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
