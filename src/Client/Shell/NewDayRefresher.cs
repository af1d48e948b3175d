namespace Client;

/// <summary>
/// Brings the gifts of a new day to the windows that are open in the hub. Players in a battle or without a connection get them when they are back.
/// </summary>
public sealed class NewDayRefresher
{
    private DateTime shownDay = PlayerManager.Instance.Day;

    /// <summary>Called in every frame of the hub.</summary>
    public void Watch()
    {
        var today = TimeHelper.ServerDateTime.Date;
        // Behind a loading window the hub is being left, and there may be no connection.
        if (today == shownDay || LoadingHelper.IsLoading) return;
        shownDay = today;
        ActivityDataManager.Instance.RefreshOpenFlags();
        // Loads the player again, and then the records of the open pages. Without a connection this waits until it is back.
        ClientNetworkManager.Instance.ReloadPlayer();
        ClientNetworkManager.CheckReconnection();
    }
}
