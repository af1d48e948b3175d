namespace Client;

/// <summary>Brings the connection back, and the player's session with it where the server has to be asked.</summary>
public sealed class ReconnectionWnd : WaitingWnd
{
    private const float Patience = 10;

    /// <summary>The hub and most battles. Some modes report at once: the ticket of the last login speaks for them.</summary>
    private static bool NeedsLogin => BaseLevel.Instance switch
    {
        null or LoginLevel => false,
        GameLevel battle => battle.Traits.NeedsLogin,
        _ => true,
    };

    public override void Init()
    {
        base.Init();
        Say("net.reconnect");
        // Whoever waits for an answer sees one sign, not two.
        Window<RequestWnd>.Instance?.Animation.SetActive(false);
        Start(Connect());
    }

    private static IEnumerator<WaitFor?> Connect()
    {
        for (var attempt = 0; attempt < GameConstants.MaxReconnectCount; attempt++)
        {
            ClientNetworkManager.ReconnectedAction = OnComplete;
            ClientNetworkManager.Connect();
            yield return WaitFor.RealSeconds(Patience);
        }
        var reason = RealtimeClient.StartFault is "" ? "net.failed" : RealtimeClient.StartFault;
        LoginLevel.PendingAction = () => UIHelper.ShowError(reason);
        LoadingHelper.LoadLevel(ELevelID.LOGIN);
    }

    private static void OnComplete()
    {
        if (NeedsLogin) FetchPlayer();
        else GoOn();
    }

    /// <summary>The player as the server has him.</summary>
    public static void FetchPlayer()
    {
        var channel = SDKManager.Instance;
        var request = new ReconnectionRequest(channel.GetUid(), channel.GetToken(), channel.GetChannelCode(), Protocol.ClientStamp);
        Request(EOpCode.RequestReconnectionCmd, request, OnReply);
    }

    private static void OnReply(string error, ResponseMessage reply)
    {
        // Gone once more: the next attempt comes by itself.
        if (error == ClientNetworkManager.Lost) return;
        if (error != "" || reply.Get<PlayerData>() is not { } player)
        {
            Window<ReconnectionWnd>.Close(true);
            UIHelper.ShowError(error == "" ? Refusal.Login : error, () => LoadingHelper.LoadLevel(ELevelID.LOGIN));
            return;
        }
        TakeOver(player);
        GoOn();
    }

    /// <summary>In the hub only the counters can have moved, unless a reply was lost: then nothing here is certain.</summary>
    private static void TakeOver(PlayerData player)
    {
        var network = ClientNetworkManager.Instance;
        if (BaseLevel.Instance is GameLevel || network.HasLostReplies) PlayerManager.Instance.SetPlayerData(player);
        else PlayerManager.Instance.SetUserAttributes(player.UserAttributes);
        network.HasLostReplies = false;
        WindowManager.RefreshAll();
    }

    /// <summary>Closed first: what follows may need the connection anew.</summary>
    private static void GoOn()
    {
        Window<ReconnectionWnd>.Close(true);
        ClientNetworkManager.RunConnectedAction();
    }
}
