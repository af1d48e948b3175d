/*
 * Sends requests for windows and passes accepted replies to their callbacks, with helpers that
 * choose the player data for a reply and reload it when client and server disagree.
 */
namespace Client;

// Requests of windows that do not use ChangePlayer and QueryServer yet.
public static partial class UIHelper
{
    public static void SendRequest(EOpCode code, RequestMessage request, Action<ResponseMessage> done, Action<string>? refused = null) =>
        SendRequestOnce(code, request, reply =>
        {
            done(reply);
            // Runs after done, which may still work on the copy from ReceiverOf; SendRequestOnce
            // alone never reloads.
            if (reply.IsRepeated) ClientNetworkManager.Instance.ReloadPlayer();
        }, refused);

    public static void SendRequestOnce(EOpCode code, RequestMessage request, Action<ResponseMessage> done, Action<string>? refused = null)
    {
        ShowRequestIndicator();
        ClientNetworkManager.Instance.SendRequest(code, request, (error, reply) =>
        {
            HideRequestIndicator();
            // On a refusal done is skipped, and the error goes to refused or, without one, to
            // ShowReason.
            if (error == Refusal.None)
            {
                done(reply);
                WindowManager.RefreshSoon();
                if (reply.HasChanged) RedPointManager.Instance.Request();
            }
            else (refused ?? ShowReason)(error);
        }, RandomUtil.NewUniqueId());
    }

    public static PlayerData ReceiverOf(ResponseMessage reply)
    {
        var player = PlayerManager.Instance.PlayerData;
        // Changes for a repeated reply land in a throwaway copy, so the live data isn't changed
        // twice.
        return reply.IsRepeated ? SerializeHelper.DeepCopy(player) : player;
    }

    public static void ReloadIfRefused(string refusal)
    {
        if (refusal == Refusal.None) return;
        LogHelper.LogErrorFormat("The server allows what is refused here: {0}", refusal);
        ClientNetworkManager.Instance.ReloadPlayer();
    }
}
