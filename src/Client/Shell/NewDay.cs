namespace Client;

/// <summary>
/// Midnight in the hub: whoever is up gets the new day's gifts in the windows that he has open. Whoever fights or has lost the connection
/// finds them when he is back.
/// </summary>
public sealed class NewDay
{
    private DateTime shownDay = PlayerManager.Instance.Day;

    /// <summary>In every frame of the hub.</summary>
    public void Watch()
    {
        var today = TimeHelper.ServerDateTime.Date;
        // Behind the curtain the hub is being left, and there may be no server to ask.
        if (today == shownDay || LoadingHelper.IsLoading) return;
        shownDay = today;
        ActivityDataManager.Instance.RefreshOpenFlags();
        // With the player the open pages come anew, too; where the connection is lost, as soon as it is back.
        ClientNetworkManager.Instance.TakeAnew();
        ClientNetworkManager.CheckReconnection();
    }
}
