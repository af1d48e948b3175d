namespace Client;

/// <summary>Gets the answer to a request: the reason of a refusal, or an empty text and what came with the answer.</summary>
public delegate void ResponseCallback(string error, ResponseMessage reply);

/// <summary>The game's one connection to its server. What is asked while it is down goes out when it is back.</summary>
public sealed partial class ClientNetworkManager : SingletonMono<ClientNetworkManager>
{
    /// <summary>The error of a request whose answer was lost with the connection.</summary>
    public const string Lost = "net.lost";

    private readonly Dictionary<EOpCode, ResponseCallback> pending = [];
    private readonly OrderedDictionary<EOpCode, Dictionary<byte, object>> queued = [];

    /// <summary>How many answers of a kind are under way. They come in the order of the requests.</summary>
    private readonly Dictionary<EOpCode, int> unanswered = [];
    private LoadTask? reconnection;
    private Action? reconnected, connected, modeSwitched, disconnected, joinedRoom, roomChanged;

    /// <summary>Runs once when the server is reached, in place of <see cref="ConnectedAction"/>.</summary>
    public static Action? ReconnectedAction { set => Instance.reconnected = value; }

    /// <summary>Runs once when the server is reached: the report of a battle waits here.</summary>
    public static Action? ConnectedAction { set => Instance.connected = value; }

    /// <summary>Runs once when <see cref="SetOffline"/> has done its work.</summary>
    public static Action? ModeSwitchedAction { set => Instance.modeSwitched = value; }

    /// <summary>Runs once when the connection is gone.</summary>
    public static Action? DisconnectedAction { set => Instance.disconnected = value; }

    /// <summary>Runs once when a room is entered.</summary>
    public static Action? JoinedRoomAction { set => Instance.joinedRoom = value; }

    /// <summary>Runs with every change of the room's properties.</summary>
    public static Action? RoomPropertiesUpdated { set => Instance.roomChanged = value; }

    /// <summary>The server has not answered everything yet.</summary>
    public bool IsWaiting => pending.Count > 0;

    /// <summary>Asks the server. A newer request of a kind takes the place of an older one that waits.</summary>
    /// <param name="code">What is asked.</param>
    /// <param name="request">With what.</param>
    /// <param name="callback">Gets the answer.</param>
    /// <param name="number">Of a request that must happen once: whenever it comes again by the same one, the server only repeats its answer.</param>
    public void SendRequest(EOpCode code, RequestMessage request, ResponseCallback? callback, int? number = null)
    {
        var values = new Dictionary<byte, object>
        {
            [(byte)EOpCodeKey.UserID] = PlayerManager.Instance.HasPlayer ? PlayerManager.Instance.PlayerData.UserId : -1,
            [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(request),
        };
        if (number is { } own) values[(byte)EOpCodeKey.Number] = own;
        pending.Remove(code);
        queued.Remove(code);
        if (callback is not null) pending[code] = callback;
        if (Send(code, values)) return;
        queued[code] = values;
        CheckReconnection();
    }

    /// <summary>Goes to the server; when it is there already, what waits for it happens now.</summary>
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

    /// <summary>Where everybody finds the server, the title page included.</summary>
    public static void FindServer() => (RealtimeClient.ServerAddress, RealtimeClient.ServerPort) = (GameConstants.ServerHost, GameConstants.ServerPort);

    /// <summary>The connection is back, and what has waited for it goes on. The window closes first: that may need the connection anew.</summary>
    public static void RunConnectedAction()
    {
        Window<ReconnectionWnd>.Close(true);
        OneShot.Run(ref Instance.connected);
    }

    /// <summary>Opens the reconnection window if the connection is lost. In offline mode, and while changing to it, that is intended.</summary>
    public static void CheckReconnection()
    {
        var manager = Instance;
        if (NetworkFacade.IsOfflineMode() || NetworkFacade.IsConnectedAndReady() || manager.disconnected is not null) return;
        if (Window<ReconnectionWnd>.Exist || manager.reconnection is { IsDone: false, IsCancelled: false }) return;
        manager.reconnection = Window<ReconnectionWnd>.OpenAsync();
    }

    /// <summary>Battles are fought offline. <see cref="ModeSwitchedAction"/> follows when the mode is reached.</summary>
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

    /// <summary>Nothing of the last player waits any more.</summary>
    public void ResetConnectionState()
    {
        (reconnected, connected, modeSwitched, disconnected, joinedRoom, roomChanged) = (null, null, null, null, null, null);
        pending.Clear();
        queued.Clear();
        HasLostReplies = false;
        reconnection?.Cancel();
        Window<ReconnectionWnd>.Close(true);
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

    /// <summary>The server is reached, or offline mode. What was asked meanwhile waits for the real server.</summary>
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
        var (code, reply) = ((EOpCode)answer.Code, new ResponseMessage(answer.Values));
        if (IsLate(code))
        {
            if (answer.Text == "" && reply.HasChanged) TakeAnew();
        }
        // Taken out first: the callback may ask the same again.
        else if (pending.Remove(code, out var callback)) callback(answer.Text, reply);
        else OnPush(code, reply);
    }

    /// <summary>The answer belongs to a request that a newer one has replaced: nobody here can follow it.</summary>
    private bool IsLate(EOpCode code)
    {
        if (!unanswered.Remove(code, out var count)) return false;
        if (count > 1) unanswered[code] = count - 1;
        return count > 1 || queued.ContainsKey(code);
    }

    /// <summary>What the server says by itself.</summary>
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
                Instance.TakeAnew();
                break;
            case EOpCode.PushKicked:
                Instance.pending.Clear();
                LoginLevel.PendingAction = () => UIHelper.ShowError("net.kicked");
                LoadingHelper.LoadLevel(ELevelID.LOGIN);
                break;
        }
    }

    /// <summary>What was sent is never sent again, and its answer will not come: those who wait for it are told.</summary>
    private void OnDisconnected(string cause)
    {
        var lost = pending.Where(one => !queued.ContainsKey(one.Key)).ToArray();
        HasLostReplies |= unanswered.Count > 0;
        unanswered.Clear();
        foreach (var (code, _) in lost) pending.Remove(code);
        // This disconnect was wanted, to go offline for a battle: nobody has to be told.
        if (OneShot.Run(ref disconnected)) return;
        LogHelper.LogErrorFormat("The connection is gone: {0}", cause);
        foreach (var (_, callback) in lost) callback(Lost, ResponseMessage.Empty);
        // Only the server knows what came of it. The player must see that before he asks, and pays, again.
        if (lost is not [] && PlayerManager.Instance.HasPlayer) CheckReconnection();
    }
}
