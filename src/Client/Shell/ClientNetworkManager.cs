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

    /// <summary>All requests that are not answered yet, in the order in which they were made. Those of one kind are answered in this order, too.</summary>
    private readonly List<Request> requests = [];

    private LoadTask? reconnection;
    private Action? reconnected, connected, modeSwitched, disconnected, joinedRoom, roomChanged;

    /// <summary>
    /// Runs once when the server is reached, for example to log in again. <see cref="ConnectedAction"/> then waits until this action calls
    /// <see cref="RunConnectedAction"/>.
    /// </summary>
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
    public bool IsWaiting => Changes.AreWaiting || requests.Exists(static request => request.Callback is not null);

    /// <summary>The changes of the player that the server has not answered yet. They outlast a new login.</summary>
    internal PlayerChanges Changes { get; } = new();

    /// <summary>Sends a request to the server. It replaces an older one of the same kind that is still waiting, unless that one changes the player.</summary>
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
        foreach (var older in requests.FindAll(older => older.Code == code && !older.IsChange))
        {
            older.Callback = null;
            if (!older.IsSent) requests.Remove(older);
        }
        var added = new Request(code, values) { Callback = callback };
        requests.Add(added);
        if (!added.Send()) CheckReconnection();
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
        // Blocks touches again if the server still has to answer what the player has pressed before the connection broke.
        if (Instance.Changes.AreWaiting) UIHelper.ShowRequestIndicator();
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
        requests.Clear();
        IsPlayerOutdated = false;
        if (reconnection is not null) WindowManager.CancelLoad(reconnection);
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
        foreach (var request in requests.FindAll(static request => !request.IsSent)) request.Send();
    }

    private void OnOperationResponse(NetMessage answer)
    {
        var code = (EOpCode)answer.Code;
        var reply = new ResponseMessage(answer.Values);
        if (requests.Find(request => request.IsSent && request.Code == code) is not { } answered)
        {
            OnPush(code, reply);
            return;
        }
        // Removed first, because the callback may send the same request again.
        requests.Remove(answered);
        answered.Callback?.Invoke(answer.Text, reply);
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
            // The player has logged in elsewhere. If he had logged out here before, he need not be told.
            case EOpCode.PushKicked when player.HasPlayer:
                Instance.requests.Clear();
                LoginLevel.PendingAction = () => UIHelper.ShowError("net.kicked");
                LoadingHelper.LoadLevel(ELevelID.LOGIN);
                break;
        }
    }

    private void OnDisconnected(string cause)
    {
        IsPlayerOutdated |= requests.Exists(static request => request.IsSent);
        RepeatLost(isIntended: disconnected is not null);
        // The game has disconnected itself to go offline for a battle, so there is no error to report.
        if (OneShot.Run(ref disconnected)) return;
        LogHelper.LogErrorFormat("The connection is gone: {0}", cause);
        // Only the server knows whether it has carried out the lost requests, so the player is loaded again even if none has to be repeated.
        if (requests.Count > 0 || IsPlayerOutdated && PlayerManager.Instance.HasPlayer) CheckReconnection();
    }

    /// <summary>Lets the requests whose answers were lost wait for the connection, like those that were made since it broke.</summary>
    /// <param name="isIntended">Whether the game goes offline for a battle. The pages that wait for data are closed then, so only changes are repeated.</param>
    private void RepeatLost(bool isIntended)
    {
        foreach (var lost in requests.FindAll(static request => request.IsSent))
        {
            var isLogin = lost.Code is EOpCode.RequestLoginCmd or EOpCode.RequestReconnectionCmd;
            var isMissed = !isIntended && !isLogin && lost.Callback is not null;
            lost.IsSent = false;
            if (lost.IsChange || isMissed) continue;
            requests.Remove(lost);
            if (isLogin) lost.Callback?.Invoke(Lost, ResponseMessage.Empty);
        }
    }

    /// <summary>A request that the server has not answered yet.</summary>
    private sealed class Request(EOpCode code, Dictionary<byte, object> values)
    {
        public EOpCode Code => code;

        /// <summary>Null if nobody waits for the answer.</summary>
        public ResponseCallback? Callback { get; set; }

        /// <summary>Whether it was sent on the present connection.</summary>
        public bool IsSent { get; set; }

        public bool IsChange => values.ContainsKey((byte)EOpCodeKey.Number);

        /// <summary>Returns false when there is no connection.</summary>
        public bool Send() => IsSent = RealtimeClient.Send((byte)code, values);
    }
}
