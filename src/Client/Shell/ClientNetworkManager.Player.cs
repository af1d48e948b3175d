namespace Client;

// Loads the player's data from the server when it may have changed there.
public sealed partial class ClientNetworkManager
{
    /// <summary>Whether the server may have changed the player in ways that are not known here: answers were lost, or a new day has begun.</summary>
    public bool IsPlayerOutdated { get; private set; }

    /// <summary>Called when only the server knows what has changed. Loads the player again, at once or as soon as the connection is back.</summary>
    public void ReloadPlayer()
    {
        IsPlayerOutdated = true;
        if (PlayerManager.Instance.HasPlayer && NetworkFacade.IsConnectedAndReady()) FetchPlayer();
    }

    /// <summary>Logs in again with the channel's account, and loads the player as he is now.</summary>
    public void FetchPlayer()
    {
        var channel = SDKManager.Instance;
        var request = new ReconnectionRequest(channel.GetUid(), channel.GetToken(), channel.GetChannelCode(), Protocol.ClientStamp);
        SendRequest(EOpCode.RequestReconnectionCmd, request, OnPlayer);
    }

    /// <summary>Shows the reason why the player has to log in again, and then the title page.</summary>
    public static void AskForLogin(string error)
    {
        var reason = error is not (Refusal.None or Refusal.Login) ? error : BattleResultWnd.IsUnreported ? "battle.unheard" : Refusal.Login;
        UIHelper.ShowError(reason, static () => LoadingHelper.LoadLevel(ELevelID.LOGIN));
    }

    private void OnPlayer(string error, ResponseMessage reply)
    {
        // The connection is lost again. The next attempt follows by itself.
        if (error == Lost) return;
        if (error != Refusal.None || reply.Get<PlayerData>() is not { } player)
        {
            Window<ReconnectionWnd>.Close();
            AskForLogin(error);
            return;
        }
        var wasOutdated = IsPlayerOutdated;
        ReplacePlayer(player);
        RunConnectedAction();
        if (wasOutdated && MainLevel.Instance is not null) WindowManager.ReloadData();
    }

    /// <summary>Replaces the player's data; in the hub only his attributes, unless the rest may be outdated, too.</summary>
    private void ReplacePlayer(PlayerData player)
    {
        if (BaseLevel.Instance is GameLevel || IsPlayerOutdated) PlayerManager.Instance.SetPlayerData(player);
        else PlayerManager.Instance.SetUserAttributes(player.UserAttributes);
        IsPlayerOutdated = false;
        WindowManager.RefreshAll();
    }
}
