using System.Net;

namespace Engine;

public enum RealtimeState
{
    Disconnected,
    Connecting,
    ConnectedToMaster,
    Offline,
}

/// <summary>The client's connection to the game server. In offline mode it holds the room in which a battle takes place instead.</summary>
public static class RealtimeClient
{
    /// <summary>Return code when a room cannot be created because the client is connected.</summary>
    private const short NotOffline = -1;

    private static readonly Queue<(int Round, Action Callback)> pending = new();

    private static Connection? connection;
    private static byte[] ticket = [];

    /// <summary>Number of times that <see cref="Pump"/> has run callbacks. A callback that is queued by another callback waits for the next time.</summary>
    private static int round;

    /// <summary>Rises when a connection or offline mode ends. Callbacks that <see cref="QueueForSession"/> has queued before are then dropped.</summary>
    private static int session;

    /// <summary>Whether a call of <see cref="Disconnected"/> is queued because the game has ended the connection.</summary>
    private static bool isDisconnectQueued;

    public static string ServerAddress { get; set; } = "127.0.0.1";

    public static int ServerPort { get; set; }

    /// <summary>Starts the game server inside this program, unless one runs already, and returns the port to connect to.
    /// Called with the wanted address and port before each connection to this machine.</summary>
    public static Func<string, int, int>? StartServer { get; set; }

    /// <summary>Key of the text that says why the server could not be started; empty when it runs, here or on another machine.</summary>
    public static string StartFault { get; set; } = "";

    public static Action? ConnectedToMaster { get; set; }

    /// <summary>Called with the reason.</summary>
    public static Action<string>? Disconnected { get; set; }

    public static Action? RoomCreated { get; set; }

    public static Action? RoomJoined { get; set; }

    public static Action? RoomLeft { get; set; }

    /// <summary>Called with a return code and the reason.</summary>
    public static Action<short, string>? CreateRoomFailed { get; set; }

    public static Action? RoomPropertiesChanged { get; set; }

    /// <summary>Called with each message of the server: the answer to a request, or news that it sends by itself.</summary>
    public static Action<NetMessage>? OperationResponse { get; set; }

    public static RealtimeState State { get; private set; }

    /// <summary>Whether requests can be sent. Always false in offline mode.</summary>
    public static bool IsConnectedAndReady => State == RealtimeState.ConnectedToMaster;

    /// <summary>Milliseconds that a message takes to the server and back.</summary>
    public static int Ping => IsConnectedAndReady ? connection!.Ping : 0;

    public static Room? CurrentRoom { get; private set; }

    /// <summary>Whether callbacks are called. While this is off they are kept, in their order, until it is on again.</summary>
    public static bool PumpRunning { get; set; } = true;

    /// <summary>Switching this on ends any connection. Switching it off leaves the client disconnected, without a call of <see cref="Disconnected"/>.</summary>
    public static bool OfflineMode
    {
        get => State == RealtimeState.Offline;
        set
        {
            if (value == OfflineMode) return;
            Leave();
            if (!value) return;
            State = RealtimeState.Offline;
            QueueForSession(() => ConnectedToMaster?.Invoke());
        }
    }

    /// <summary>Connects to the server, unless the client is connected, connecting or offline.</summary>
    public static void Connect()
    {
        if (State != RealtimeState.Disconnected) return;
        State = RealtimeState.Connecting;
        var attempt = connection = Open(Connection.Game, ticket);
        attempt.Opened = () => QueueCallback(() => FinishConnecting(attempt));
        attempt.Received = Receive;
        attempt.Closed = cause => QueueCallback(() => HandleLoss(attempt, cause));
    }

    /// <summary>Ends the connection. <see cref="Disconnected"/> is then called once, even if there was no connection.</summary>
    public static void Disconnect()
    {
        Leave();
        if (isDisconnectQueued) return;
        isDisconnectQueued = true;
        QueueCallback(() =>
        {
            isDisconnectQueued = false;
            Disconnected?.Invoke("asked for");
        });
    }

    /// <summary>Sends a request. Returns false when there is no connection.</summary>
    public static bool Send(byte code, Dictionary<byte, object> values) =>
        IsConnectedAndReady && connection!.Send(new NetMessage(code) { Values = values });

    /// <summary>Creates a room and joins it. This works in offline mode only.</summary>
    public static void CreateRoom(string name, RoomOptions options, string lobby)
    {
        if (!OfflineMode)
        {
            QueueCallback(() => CreateRoomFailed?.Invoke(NotOffline, "Rooms exist in offline mode only."));
            return;
        }
        var room = new Room(name, options, lobby);
        QueueForSession(() =>
        {
            CurrentRoom = room;
            RoomCreated?.Invoke();
        });
        QueueForSession(() => RoomJoined?.Invoke());
    }

    public static void LeaveRoom()
    {
        if (State is RealtimeState.Disconnected or RealtimeState.Connecting) return;
        QueueForSession(() =>
        {
            CurrentRoom = null;
            RoomLeft?.Invoke();
        });
        QueueForSession(() => ConnectedToMaster?.Invoke());
    }

    /// <summary>Opens a connection to a service of the server. If the server's address is this machine, the server is started first.</summary>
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
        round++;
        while (PumpRunning && pending.TryPeek(out var next) && next.Round < round)
        {
            pending.Dequeue();
            Host.RunSafely(next.Callback, "Realtime client");
        }
    }

    internal static void QueueCallback(Action callback) => pending.Enqueue((round, callback));

    internal static void Reset()
    {
        Leave();
        pending.Clear();
        ticket = [];
        Transport.Current = new UdpTransport();
        isDisconnectQueued = false;
        PumpRunning = true;
        ServerAddress = "127.0.0.1";
        ServerPort = 0;
        StartServer = null;
        StartFault = "";
        ConnectedToMaster = null;
        RoomCreated = null;
        RoomJoined = null;
        RoomLeft = null;
        RoomPropertiesChanged = null;
        Disconnected = null;
        CreateRoomFailed = null;
        OperationResponse = null;
    }

    /// <summary>Queues a callback that is only valid for the present connection or offline mode. If that ends before, the callback is dropped.</summary>
    private static void QueueForSession(Action callback)
    {
        var sessionOfRequest = session;
        QueueCallback(() =>
        {
            if (sessionOfRequest == session) callback();
        });
    }

    private static void FinishConnecting(Connection attempt)
    {
        if (attempt != connection) return;
        State = RealtimeState.ConnectedToMaster;
        ConnectedToMaster?.Invoke();
    }

    private static void HandleLoss(Connection lost, string cause)
    {
        if (lost != connection) return;
        Leave();
        Disconnected?.Invoke(cause);
    }

    private static void Receive(NetMessage message)
    {
        // The ticket proves the login on later connections. No other code needs to see it.
        if (message.Values.Remove(NetMessage.Ticket, out var proof) && proof is byte[] bytes) ticket = bytes;
        QueueCallback(() => OperationResponse?.Invoke(message));
    }

    /// <summary>Ends the connection or offline mode. Answers that have already arrived are still passed on.</summary>
    private static void Leave()
    {
        connection?.Poll();
        connection?.Close();
        connection = null;
        CurrentRoom = null;
        session++;
        State = RealtimeState.Disconnected;
    }

    private static bool IsThisMachine(string host) =>
        host == "localhost" || (IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address));
}
