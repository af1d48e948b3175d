namespace Client;

/// <summary>Handles the answer to a request. It gets the reason of a refusal, or <see cref="Refusal.None"/> and the data of the answer.</summary>
public delegate void ResponseCallback(string error, ResponseMessage reply);

/// <summary>
/// The game's only connection to its server. Requests that are made without a connection are sent when it is back, and so are those whose answers were lost
/// with it.
/// </summary>
public sealed partial class ClientNetworkManager : SingletonMono<ClientNetworkManager>
{
    /// <summary>The error of a login whose answer was lost with the connection. All other requests are repeated instead.</summary>
    public const string Lost = "net.lost";

    /// <summary>The requests whose answers somebody waits for, in the order in which they were made.</summary>
    private readonly OrderedDictionary<EOpCode, (Dictionary<byte, object> Values, ResponseCallback Callback)> pending = [];

    /// <summary>The requests that wait for the connection. Those that somebody waits for are also in <see cref="pending"/>.</summary>
    private readonly OrderedDictionary<EOpCode, Dictionary<byte, object>> queued = [];

    /// <summary>Number of answers that are still to come for each kind of request. They come in the order of the requests.</summary>
    private readonly Dictionary<EOpCode, int> unanswered = [];
    private LoadTask? reconnection;
    private Action? reconnected, connected, modeSwitched, disconnected, joinedRoom, roomChanged;

    /// <summary>Runs once when the server is reached, in place of <see cref="ConnectedAction"/>, and calls <see cref="RunConnectedAction"/> later.</summary>
    public static Action? ReconnectedAction { set => Instance.reconnected = value; }

    /// <summary>Runs once when the server is reached, for example to report a battle.</summary>
    public static Action? ConnectedAction { set => Instance.connected = value; }

    /// <summary>Runs when the mode that was set with <see cref="SetOffline"/> is reached.</summary>
    public static Action? ModeSwitchedAction { set => Instance.modeSwitched = value; }

    /// <summary>Runs once when the connection is gone.</summary>
    public static Action? DisconnectedAction { set => Instance.disconnected = value; }

    /// <summary>Runs once when a room is entered.</summary>
    public static Action? JoinedRoomAction { set => Instance.joinedRoom = value; }

    /// <summary>Runs with every change of the room's properties.</summary>
    public static Action? RoomPropertiesUpdated { set => Instance.roomChanged = value; }

    /// <summary>Whether the server has not answered all requests yet.</summary>
    public bool IsWaiting => pending.Count > 0;

    /// <summary>The changes of the player that the server has not answered yet. They outlast a new login.</summary>
    internal PlayerChanges Changes { get; } = new();

    /// <summary>Sends a request to the server. It replaces an older request of the same kind that is still waiting.</summary>
    /// <param name="code">Kind of request.</param>
    /// <param name="request">Data of the request.</param>
    /// <param name="callback">Handles the answer.</param>
    /// <param name="number">For requests that must be carried out only once: when the same number comes again, the server just repeats its answer.</param>
    /// <param name="onlyAnswer">Whether the server must not carry out the request now, but only repeat its answer if it has done so before.</param>
    public void SendRequest(EOpCode code, RequestMessage request, ResponseCallback? callback, int? number = null, bool onlyAnswer = false)
    {
        var values = new Dictionary<byte, object>
        {
            [(byte)EOpCodeKey.UserID] = PlayerManager.Instance.HasPlayer ? PlayerManager.Instance.PlayerData.UserId : -1,
            [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(request),
        };
        if (number is { } unique) values[(byte)EOpCodeKey.Number] = unique;
        if (onlyAnswer) values[(byte)EOpCodeKey.Again] = (byte)1;
        pending.Remove(code);
        queued.Remove(code);
        if (callback is not null) pending.Add(code, (values, callback));
        if (Send(code, values)) return;
        queued[code] = values;
        CheckReconnection();
    }

    /// <summary>Connects to the server. If the game is connected already, everything that waits for the connection happens at once.</summary>
    public static void Connect()
    {
        var manager = Instance;
        if (NetworkFacade.IsConnectedAndReady())
        {
            manager.FlushQueued();
            return;
        }
        RealtimeClient.Connect();
    }

    /// <summary>Sets the server's address for all connections, also for that of the title page.</summary>
    public static void SetServerAddress()
    {
        RealtimeClient.ServerAddress = GameConstants.ServerHost;
        RealtimeClient.ServerPort = GameConstants.ServerPort;
    }

    /// <summary>
    /// Called when the connection is back: runs the action that has waited for it. The window closes first, because that action may have to open it again.
    /// </summary>
    public static void RunConnectedAction()
    {
        Window<ReconnectionWnd>.Close();
        OneShot.Run(ref Instance.connected);
    }

    /// <summary>Opens the reconnection window if the connection is lost. In offline mode, and while changing to it, no connection is needed.</summary>
    public static void CheckReconnection()
    {
        var manager = Instance;
        if (NetworkFacade.IsOfflineMode() || NetworkFacade.IsConnectedAndReady() || manager.disconnected is not null) return;
        if (Window<ReconnectionWnd>.Exist || manager.reconnection is { IsDone: false, IsCancelled: false }) return;
        manager.reconnection = Window<ReconnectionWnd>.OpenAsync();
    }

    /// <summary>Changes to offline mode, in which battles are fought, or back. <see cref="ModeSwitchedAction"/> runs when the mode is reached.</summary>
    public static void SetOffline(bool offline)
    {
        if (NetworkFacade.IsOfflineMode() == offline)
        {
            Instance.modeSwitched?.Invoke();
        }
        else if (!offline)
        {
            NetworkFacade.SetOfflineMode(false);
            ConnectedAction = () => Instance.modeSwitched?.Invoke();
            Connect();
        }
        else if (NetworkFacade.IsConnectedAndReady())
        {
            DisconnectedAction = () => NetworkFacade.SetOfflineMode(true);
            NetworkFacade.Disconnect();
        }
        else
        {
            NetworkFacade.SetOfflineMode(true);
        }
    }

    /// <summary>Drops everything that still waits for the last player's connection.</summary>
    public void ResetConnectionState()
    {
        reconnected = null;
        connected = null;
        modeSwitched = null;
        disconnected = null;
        joinedRoom = null;
        roomChanged = null;
        pending.Clear();
        queued.Clear();
        HasLostReplies = false;
        reconnection?.Cancel();
        Window<ReconnectionWnd>.Close();
    }

    protected override void WhenCreated()
    {
        RealtimeClient.ConnectedToMaster = FlushQueued;
        RealtimeClient.OperationResponse = OnOperationResponse;
        RealtimeClient.Disconnected = OnDisconnected;
        RealtimeClient.RoomJoined = () => OneShot.Run(ref joinedRoom);
        RealtimeClient.RoomPropertiesChanged = () => roomChanged?.Invoke();
        RealtimeClient.CreateRoomFailed = (code, reason) => LogHelper.LogErrorFormat("No room could be made ({0}): {1}", code, reason);
    }

    /// <summary>Called when the server, or offline mode, is reached. Requests that were made meanwhile are only sent to the real server.</summary>
    private void FlushQueued()
    {
        if (NetworkFacade.IsOfflineMode())
        {
            OneShot.Run(ref modeSwitched);
            return;
        }
        if (!OneShot.Run(ref reconnected)) OneShot.Run(ref connected);
        while (queued.Count > 0 && Send(queued.GetAt(0).Key, queued.GetAt(0).Value)) queued.RemoveAt(0);
    }

    private bool Send(EOpCode code, Dictionary<byte, object> values)
    {
        if (!RealtimeClient.Send((byte)code, values)) return false;
        unanswered[code] = unanswered.GetValueOrDefault(code) + 1;
        return true;
    }

    private void OnOperationResponse(NetMessage answer)
    {
        var code = (EOpCode)answer.Code;
        var reply = new ResponseMessage(answer.Values);
        if (CountAnswer(code))
        {
            if (answer.Text == Refusal.None && reply.HasChanged) ReloadPlayer();
        }
        // Removed first, because the callback may send the same request again.
        else if (pending.Remove(code, out var request)) request.Callback(answer.Text, reply);
        else OnPush(code, reply);
    }

    /// <summary>Counts an answer. Returns whether a newer request of the same kind has replaced the answered one, so that no callback can handle it.</summary>
    private bool CountAnswer(EOpCode code)
    {
        if (!unanswered.Remove(code, out var count)) return false;
        if (count > 1) unanswered[code] = count - 1;
        return count > 1 || queued.ContainsKey(code);
    }

    /// <summary>Handles messages that the server sends without a request.</summary>
    private static void OnPush(EOpCode code, ResponseMessage push)
    {
        var player = PlayerManager.Instance;
        switch (code)
        {
            case EOpCode.PushUserAttribCmd when push.Get<UserAttributes>() is { } attributes:
                player.SetUserAttributes(attributes);
                WindowManager.RefreshAll();
                break;
            case EOpCode.PushBackPackageCmd when push.Get<PackageData>() is { } bag:
                player.SetPackageData(bag);
                WindowManager.RefreshAll();
                break;
            case EOpCode.PushPveRecordsCmd when push.Get<PveRecords>() is { } records:
                player.SetPveRecords(records);
                break;
            case EOpCode.PushOrderCmd:
                Instance.ReloadPlayer();
                break;
            case EOpCode.PushKicked:
                Instance.pending.Clear();
                LoginLevel.PendingAction = () => UIHelper.ShowError("net.kicked");
                LoadingHelper.LoadLevel(ELevelID.LOGIN);
                break;
        }
    }

    private void OnDisconnected(string cause)
    {
        HasLostReplies |= unanswered.Count > 0;
        unanswered.Clear();
        RepeatLost(isIntended: disconnected is not null);
        // The game has disconnected itself to go offline for a battle, so there is no error to report.
        if (OneShot.Run(ref disconnected)) return;
        LogHelper.LogErrorFormat("The connection is gone: {0}", cause);
        // Only the server knows whether it has carried out the lost requests, so the player is loaded again even if none has to be repeated.
        if (queued.Count > 0 || HasLostReplies && PlayerManager.Instance.HasPlayer) CheckReconnection();
    }

    /// <summary>
    /// Queues the requests whose answers were lost. They come before those that were made since the connection broke, for example while a level was loading.
    /// </summary>
    /// <param name="isIntended">Whether the game goes offline for a battle. The pages that wait for data are closed then, so only changes are repeated.</param>
    private void RepeatLost(bool isIntended)
    {
        var position = 0;
        foreach (var (code, (values, callback)) in pending.ToArray())
        {
            var isLogin = code is EOpCode.RequestLoginCmd or EOpCode.RequestReconnectionCmd;
            var isChange = values.ContainsKey((byte)EOpCodeKey.Number);
            if (queued.ContainsKey(code)) continue;
            if (isChange || !isLogin && !isIntended) queued.Insert(position++, code, values);
            else pending.Remove(code);
            if (isLogin) callback(Lost, ResponseMessage.Empty);
        }
    }
}
