namespace Client;

// Requests to the server.
public static partial class UIHelper
{
    /// <summary>
    /// Sends a request and blocks touches until the answer. Shows refusals as errors; after a success all windows are refreshed in the same frame.
    /// </summary>
    /// <param name="code">Command of the request.</param>
    /// <param name="request">Data of the request.</param>
    /// <param name="done">Called after a success, to make the same change to the local copy of the player. The window that asked may be closed by then.</param>
    /// <param name="refused">Called with the key of the reason after a refusal, instead of showing an error.</param>
    /// <param name="number">Unique number of a request that must not be carried out twice, see <see cref="SendRequestOnce"/>.</param>
    public static void SendRequest(EOpCode code, RequestMessage request, Action<ResponseMessage> done, Action<string>? refused = null, int? number = null)
    {
        ShowRequestIndicator();
        ClientNetworkManager.Instance.SendRequest(code, request, (error, reply) =>
        {
            HideRequestIndicator();
            if (error == Refusal.None)
            {
                done(reply);
                WindowManager.RefreshSoon();
                // Any change of the player may have finished a task or made a reward ready.
                if (reply.HasChanged) RedPointManager.Instance.Request();
            }
            else if (refused is not null) refused(error);
            else ShowError(error);
        }, number);
    }

    /// <summary>Sends a request that must not be carried out twice. After a lost connection it is sent again, and the server knows it by its number.</summary>
    /// <inheritdoc cref="SendRequest"/>
    public static void SendRequestOnce(EOpCode code, RequestMessage request, Action<ResponseMessage> done, Action<string>? refused = null)
    {
        var number = RandomUtil.NewUniqueId();
        Send();

        void Send() => SendRequest(code, request, done, error =>
        {
            if (error == ClientNetworkManager.Lost) ClientNetworkManager.ConnectedAction = Send;
            else if (refused is not null) refused(error);
            else ShowError(error);
        }, number);
    }

    /// <summary>
    /// Returns the player to whom the rules give the rewards of an answer. If the server repeats the answer after a lost connection, this is a copy: the
    /// player himself was loaded again and has the rewards already, but the window still has to show them, and its record still needs the change.
    /// </summary>
    public static PlayerData ReceiverOf(ResponseMessage reply)
    {
        var player = PlayerManager.Instance.PlayerData;
        return reply.IsRepeated ? SerializeHelper.DeepCopy(player) : player;
    }

    /// <summary>Marks an item of the bag as seen. This is done at once and again with the answer, because the server may send the old bag in between.</summary>
    public static void MarkAsSeen(PackageItemData item)
    {
        if (!item.EquipExt.IsNew) return;
        ClientNetworkManager.Instance.SendRequest(EOpCode.RequestClickItemCmd, new ClickItemRequest(item.Id), (_, _) => See());
        See();

        void See()
        {
            DevelopmentRules.MarkSeen(PlayerManager.Instance.PlayerData, item.Id);
            WindowManager.RefreshSoon();
        }
    }

    /// <summary>
    /// Checks the result of a rule that repeats what the server has done. A refusal means that the player's data is out of date: it is fetched again.
    /// </summary>
    public static void ReloadIfRefused(string refusal)
    {
        if (refusal == Refusal.None) return;
        LogHelper.LogErrorFormat("The server allows what is refused here: {0}", refusal);
        ClientNetworkManager.Instance.ReloadPlayer();
    }
}
