using System.Net;

namespace Engine;

public enum RealtimeState
{
    Disconnected,
    Connecting,
    ConnectedToMaster,
    Offline,
}

/// <summary>The connection to the game's server and, while it is offline, the room that a battle takes place in.</summary>
public static class RealtimeClient
{
    private static readonly Queue<(int Round, Action Tell)> untold = new();

    private static Connection? connection;
    private static byte[] ticket = [];
    private static int round, visit;
    private static bool isLeaving;

    public static string ServerAddress { get; set; } = "127.0.0.1";

    public static int ServerPort { get; set; }

    /// <summary>Starts the game's server inside this program, unless one runs already, and answers the port to connect to.
    /// Asked before every connection to this machine.</summary>
    public static Func<string, int, int>? StartServer { get; set; }

    /// <summary>The key of a text that says why it could not be started; empty when it runs, here or elsewhere.</summary>
    public static string StartFault { get; set; } = "";

    public static Action? ConnectedToMaster { get; set; }

    /// <summary>Told with the cause.</summary>
    public static Action<string>? Disconnected { get; set; }

    public static Action? RoomCreated { get; set; }

    public static Action? RoomJoined { get; set; }

    public static Action? RoomLeft { get; set; }

    /// <summary>Told with a return code and the reason.</summary>
    public static Action<short, string>? CreateRoomFailed { get; set; }

    public static Action? RoomPropertiesChanged { get; set; }

    /// <summary>An answer to a request, or something that the server says by itself.</summary>
    public static Action<NetMessage>? OperationResponse { get; set; }

    public static RealtimeState State { get; private set; }

    /// <summary>Requests can go out. Never so in offline mode.</summary>
    public static bool IsConnectedAndReady => State == RealtimeState.ConnectedToMaster;

    /// <summary>The time there and back, in milliseconds.</summary>
    public static int Ping => IsConnectedAndReady ? connection!.Ping : 0;

    public static Room? CurrentRoom { get; private set; }

    /// <summary>Off: answers and everything else are kept, in order, until it is on again.</summary>
    public static bool PumpRunning { get; set; } = true;

    /// <summary>Switched on it takes the place of any connection; switched off it leaves the client disconnected, without a word.</summary>
    public static bool OfflineMode
    {
        get => State == RealtimeState.Offline;
        set
        {
            if (value == OfflineMode) return;
            Leave();
            if (!value) return;
            State = RealtimeState.Offline;
            TellHere(() => ConnectedToMaster?.Invoke());
        }
    }

    /// <summary>Goes to the server, unless the client is there, on its way or offline.</summary>
    public static void Connect()
    {
        if (State != RealtimeState.Disconnected) return;
        State = RealtimeState.Connecting;
        var attempt = connection = Open(Connection.Game, ticket);
        attempt.Opened = () => Tell(() => Arrive(attempt));
        attempt.Received = Receive;
        attempt.Closed = cause => Tell(() => Lose(attempt, cause));
    }

    /// <summary>Answered by exactly one <see cref="Disconnected"/>, also when there was no connection.</summary>
    public static void Disconnect()
    {
        Leave();
        if (isLeaving) return;
        isLeaving = true;
        Tell(() =>
        {
            isLeaving = false;
            Disconnected?.Invoke("asked for");
        });
    }

    /// <summary>Sends a request; false when nobody is there to get it.</summary>
    public static bool Send(byte code, Dictionary<byte, object> values) =>
        IsConnectedAndReady && connection!.Send(new NetMessage(code) { Values = values });

    /// <summary>Makes a room and joins it.</summary>
    public static void CreateRoom(string name, RoomOptions options, string lobby)
    {
        if (!OfflineMode)
        {
            Tell(() => CreateRoomFailed?.Invoke(-1, "Rooms exist in offline mode only."));
            return;
        }
        var room = new Room(name, options, lobby);
        TellHere(() =>
        {
            CurrentRoom = room;
            RoomCreated?.Invoke();
        });
        TellHere(() => RoomJoined?.Invoke());
    }

    public static void LeaveRoom()
    {
        if (State is RealtimeState.Disconnected or RealtimeState.Connecting) return;
        TellHere(() =>
        {
            CurrentRoom = null;
            RoomLeft?.Invoke();
        });
        TellHere(() => ConnectedToMaster?.Invoke());
    }

    /// <summary>Opens a connection to a service of the server, which is started first if it belongs on this machine.</summary>
    internal static Connection Open(string service, byte[] ticket)
    {
        var port = ServerPort;
        if (StartServer is not null && IsThisMachine(ServerAddress)) port = StartServer(ServerAddress, port);
        return Transport.Current.Connect(ServerAddress, port, service, ticket);
    }

    internal static void Pump()
    {
        connection?.Poll();
        if (!PumpRunning) return;
        // What a callback causes waits for the next frame.
        round++;
        while (PumpRunning && untold.TryPeek(out var next) && next.Round < round)
        {
            untold.Dequeue();
            Host.Guard(next.Tell, "Realtime client");
        }
    }

    internal static void Tell(Action tell) => untold.Enqueue((round, tell));

    internal static void Reset()
    {
        Leave();
        untold.Clear();
        ticket = [];
        Transport.Current = new UdpTransport();
        (isLeaving, PumpRunning) = (false, true);
        (ServerAddress, ServerPort, StartServer, StartFault) = ("127.0.0.1", 0, null, "");
        (ConnectedToMaster, RoomCreated, RoomJoined, RoomLeft, RoomPropertiesChanged) = (null, null, null, null, null);
        (Disconnected, CreateRoomFailed, OperationResponse) = (null, null, null);
    }

    /// <summary>Concerns the client as it is now: nobody hears of it once it has gone elsewhere.</summary>
    private static void TellHere(Action tell)
    {
        var asked = visit;
        Tell(() =>
        {
            if (asked == visit) tell();
        });
    }

    private static void Arrive(Connection attempt)
    {
        if (attempt != connection) return;
        State = RealtimeState.ConnectedToMaster;
        ConnectedToMaster?.Invoke();
    }

    private static void Lose(Connection lost, string cause)
    {
        if (lost != connection) return;
        Leave();
        Disconnected?.Invoke(cause);
    }

    private static void Receive(NetMessage message)
    {
        // The ticket stands for the login on every later connection, and is nobody else's business.
        if (message.Values.Remove(NetMessage.Ticket, out var proof) && proof is byte[] bytes) ticket = bytes;
        Tell(() => OperationResponse?.Invoke(message));
    }

    /// <summary>Ends whatever the client is in. Answers that are here already are still told.</summary>
    private static void Leave()
    {
        connection?.Poll();
        connection?.Close();
        connection = null;
        CurrentRoom = null;
        visit++;
        State = RealtimeState.Disconnected;
    }

    private static bool IsThisMachine(string host) =>
        host == "localhost" || (IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address));
}
