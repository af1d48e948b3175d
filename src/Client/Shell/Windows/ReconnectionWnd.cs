namespace Client;

/// <summary>Brings the connection back, and the player's session with it where the server has to be asked.</summary>
public sealed class ReconnectionWnd : WaitingWnd
{
    private const float AttemptTime = 10;

    /// <summary>
    /// The hub and most battles. Some modes report at once, and the ticket of the last login speaks for them; but where answers were lost, only the
    /// server knows what the player has.
    /// </summary>
    private static bool NeedsLogin => BaseLevel.Instance switch
    {
        null or LoginLevel => false,
        GameLevel battle => battle.Traits.NeedsLogin || ClientNetworkManager.Instance.HasLostReplies,
        _ => true,
    };

    public override void Init()
    {
        base.Init();
        Say("net.reconnect");
        // Hides the waiting sign of a request, since this window has one of its own.
        Window<RequestWnd>.Instance?.Animation.SetActive(false);
        Start(Connect());
    }

    private static IEnumerator<WaitFor?> Connect()
    {
        for (var attempt = 0; attempt < GameConstants.MaxReconnectCount; attempt++)
        {
            ClientNetworkManager.ReconnectedAction = OnComplete;
            ClientNetworkManager.Connect();
            yield return WaitFor.RealSeconds(AttemptTime);
        }
        var reason = RealtimeClient.StartFault is not "" ? RealtimeClient.StartFault : ReportWnd.IsUnheard ? "battle.unheard" : "net.failed";
        LoginLevel.PendingAction = () => UIHelper.ShowError(reason);
        LoadingHelper.LoadLevel(ELevelID.LOGIN);
    }

    private static void OnComplete()
    {
        if (NeedsLogin) ClientNetworkManager.Instance.FetchPlayer();
        else ClientNetworkManager.RunConnectedAction();
    }
}
