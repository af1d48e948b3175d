namespace Client;

/// <summary>A request that changes the player, with everything that happens here when it is answered.</summary>
/// <param name="code">Command of the request.</param>
/// <param name="request">Data of the request.</param>
/// <param name="rule">Makes the same change to the player here, and returns the reason if it refuses that.</param>
/// <param name="show">Shows the result.</param>
/// <param name="refused">Called with the reason if the server has refused the request.</param>
internal sealed class PlayerChange(
    EOpCode code, RequestMessage request, Func<PlayerData, ResponseMessage, string> rule, Action show, Action<string> refused)
{
    private readonly int number = RandomUtil.NewUniqueId();

    /// <summary>The player before the change.</summary>
    private PlayerData? before;

    private bool onlyAnswer;

    /// <summary>Id of the player who is changed; 0 until the request is sent.</summary>
    public int UserId => before?.UserId ?? 0;

    /// <param name="onlyAnswer">Whether the server must not make the change now, but only repeat its answer if it has made it before.</param>
    public void Send(bool onlyAnswer = false)
    {
        this.onlyAnswer = onlyAnswer;
        before ??= SerializeHelper.DeepCopy(PlayerManager.Instance.PlayerData);
        UIHelper.ShowRequestIndicator();
        ClientNetworkManager.Instance.SendRequest(code, request, OnAnswer, number, onlyAnswer);
    }

    private void OnAnswer(string error, ResponseMessage reply)
    {
        UIHelper.HideRequestIndicator();
        if (error == Refusal.Login)
        {
            // The server was started again and does not know the player. The change stays first in the queue until he has logged in.
            ClientNetworkManager.AskForLogin(error);
            return;
        }
        var isDone = error == Refusal.None;
        try
        {
            if (isDone) Apply(reply);
        }
        finally
        {
            ClientNetworkManager.Instance.Changes.SendNext();
        }
        if (isDone)
        {
            show();
            WindowManager.RefreshSoon();
            // Any change of the player may have finished a task or made a reward ready.
            RedPointManager.Instance.Request();
        }
        else if (!onlyAnswer) refused(error);
    }

    private void Apply(ResponseMessage reply)
    {
        var player = PlayerManager.Instance.PlayerData;
        if (reply.IsRepeated)
        {
            // The player was loaded again when the connection was back, so he has the change already. The rule still has to find out what there is to show, and to
            // change the records that windows have loaded. It gets the player as he was before, so that it comes to the same results.
            before!.LevelRaised = player.LevelRaised;
            rule(before, reply);
        }
        else if (rule(player, reply) is not Refusal.None and var refusal)
        {
            LogHelper.LogErrorFormat("The server allows what is refused here: {0}", refusal);
            ClientNetworkManager.Instance.ReloadPlayer();
        }
    }
}
