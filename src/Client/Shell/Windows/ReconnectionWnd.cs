namespace Client;

/// <summary>Restores the connection, and logs the player in again where that is necessary.</summary>
public sealed class ReconnectionWnd : WaitingWnd
{
    /// <summary>Seconds from one attempt to the next.</summary>
    private const float AttemptTime = 10;

    /// <summary>
    /// Whether the player has to log in again, which also loads his data: in the hub and after most battles. In some modes the connection alone is enough,
    /// unless answers of the server were lost: then only the server knows what the player has.
    /// </summary>
    private static bool NeedsLogin => BaseLevel.Instance switch
    {
        null or LoginLevel => false,
        GameLevel battle => battle.Traits.NeedsLogin || ClientNetworkManager.Instance.IsPlayerOutdated,
        _ => true,
    };

    public override void Init()
    {
        base.Init();
        Say("net.reconnect");
        // Hides the waiting signs of a request and of a payment, since this window has one of its own in the same place.
        Window<RequestWnd>.Instance?.Animation.SetActive(false);
        Window<PaymentWnd>.Hide();
        Start(Connect());
    }

    /// <summary>A payment that the player waits for is shown again.</summary>
    public override void UnInit()
    {
        base.UnInit();
        Window<PaymentWnd>.Show();
    }

    private static IEnumerator<WaitFor?> Connect()
    {
        for (var attempt = 0; attempt < GameConstants.MaxReconnectCount; attempt++)
        {
            ClientNetworkManager.ReconnectedAction = OnComplete;
            ClientNetworkManager.Connect();
            yield return WaitFor.RealSeconds(AttemptTime);
        }
        var reason = RealtimeClient.StartFault is not "" ? RealtimeClient.StartFault : BattleResultWnd.IsUnreported ? "battle.unheard" : "net.failed";
        LoginLevel.PendingAction = () => UIHelper.ShowError(reason);
        LoadingHelper.LoadLevel(ELevelID.LOGIN);
    }

    private static void OnComplete()
    {
        if (NeedsLogin) ClientNetworkManager.Instance.FetchPlayer();
        else ClientNetworkManager.RunConnectedAction();
    }
}
