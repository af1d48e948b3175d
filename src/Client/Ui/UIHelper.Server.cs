namespace Client;

// Requests to the server.
public static partial class UIHelper
{
    private const float LongestWait = 15;

    /// <summary>Asks the server while nothing can be touched. A refusal is shown; after an answer all windows are up to date in that frame.</summary>
    /// <param name="code">Of the request.</param>
    /// <param name="request">What is asked.</param>
    /// <param name="done">Changes the player as the server did. The window that asked may be closed by then.</param>
    /// <param name="refused">Shows the reason in its own way.</param>
    /// <param name="number">Of a request that must happen once.</param>
    public static void Ask(EOpCode code, RequestMessage request, Action<ResponseMessage> done, Action<string>? refused = null, int? number = null)
    {
        ShowRequestIndicator();
        ClientNetworkManager.Instance.SendRequest(code, request, (error, reply) =>
        {
            HideRequestIndicator();
            if (error == "")
            {
                done(reply);
                WindowManager.RefreshSoon();
                // Whatever the player does may finish a task.
                if (reply.HasChanged) RedPointManager.Instance.Request();
            }
            else if (refused is not null) refused(error);
            else ShowError(error);
        }, number);
    }

    /// <summary>Asks for what must happen once. A lost connection comes back by itself, and then the same request goes out again.</summary>
    /// <inheritdoc cref="Ask"/>
    public static void AskOnce(EOpCode code, RequestMessage request, Action<ResponseMessage> done, Action<string>? refused = null)
    {
        var number = RandomUtil.NewUniqueId();
        Send();

        void Send() => Ask(code, request, done, error =>
        {
            if (error == ClientNetworkManager.Lost) ClientNetworkManager.ConnectedAction = Send;
            else if (refused is not null) refused(error);
            else ShowError(error);
        }, number);
    }

    /// <summary>Takes the mark off something new, at once and again with the answer: before the server hears of it, it may send the bag as it was.</summary>
    public static void LookAt(PackageItemData thing)
    {
        if (!thing.EquipExt.IsNew) return;
        ClientNetworkManager.Instance.SendRequest(EOpCode.RequestClickItemCmd, new ClickItemRequest(thing.Id), (_, _) => See());
        See();

        void See()
        {
            DevelopmentRules.LookAt(PlayerManager.Instance.PlayerData, thing.Id);
            WindowManager.RefreshSoon();
        }
    }

    /// <summary>Checks the result of a rule that repeats here what the server has done. If it refuses, the two copies of the player differ: he is fetched anew.</summary>
    public static void Follow(string refusal)
    {
        if (refusal == "") return;
        LogHelper.LogErrorFormat("The server allows what is refused here: {0}", refusal);
        ClientNetworkManager.Instance.TakeAnew();
    }
}
