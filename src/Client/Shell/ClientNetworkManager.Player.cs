namespace Client;

// The player as the server has him.
public sealed partial class ClientNetworkManager
{
    /// <summary>Replies were lost with the last connection: what they brought is only known to the server.</summary>
    public bool HasLostReplies { get; private set; }

    /// <summary>Something has changed that only the server knows.</summary>
    public void TakeAnew()
    {
        HasLostReplies = true;
        if (PlayerManager.Instance.HasPlayer && NetworkFacade.IsConnectedAndReady()) FetchPlayer();
    }

    /// <summary>Shows the server who is there, and gets him as he is now.</summary>
    public void FetchPlayer()
    {
        var channel = SDKManager.Instance;
        var request = new ReconnectionRequest(channel.GetUid(), channel.GetToken(), channel.GetChannelCode(), Protocol.ClientStamp);
        SendRequest(EOpCode.RequestReconnectionCmd, request, OnPlayer);
    }

    private void OnPlayer(string error, ResponseMessage reply)
    {
        // Gone once more: the next attempt comes by itself.
        if (error == Lost) return;
        if (error != "" || reply.Get<PlayerData>() is not { } player)
        {
            Window<ReconnectionWnd>.Close(true);
            var reason = error is not ("" or Refusal.Login) ? error : ReportWnd.IsUnheard ? "battle.unheard" : Refusal.Login;
            UIHelper.ShowError(reason, () => LoadingHelper.LoadLevel(ELevelID.LOGIN));
            return;
        }
        var isUncertain = HasLostReplies;
        TakeOver(player);
        RunConnectedAction();
        if (isUncertain && MainLevel.Instance is not null) WindowManager.AskAgain();
    }

    /// <summary>In the hub only the counters can have moved, unless a reply was lost: then nothing here is certain.</summary>
    private void TakeOver(PlayerData player)
    {
        if (BaseLevel.Instance is GameLevel || HasLostReplies) PlayerManager.Instance.SetPlayerData(player);
        else PlayerManager.Instance.SetUserAttributes(player.UserAttributes);
        HasLostReplies = false;
        WindowManager.RefreshAll();
    }
}
