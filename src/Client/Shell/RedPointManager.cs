namespace Client;

/// <summary>Where something waits to be claimed or bought. The server knows; windows read the flags whenever they refresh.</summary>
public sealed class RedPointManager : Singleton<RedPointManager>
{
    public RedPointFlags Flags { get; private set; } = new();

    /// <summary>Nothing of the last player is left.</summary>
    public void Clear() => Flags = new RedPointFlags();

    public void Request() => ClientNetworkManager.Instance.SendRequest(EOpCode.RequestRedPointCmd, new RedPointRequest(), OnReply);

    private void OnReply(string error, ResponseMessage reply)
    {
        if (error != "" || reply.Get<RedPointFlags>() is not { } flags) return;
        Flags = flags;
        WindowManager.RefreshAll();
    }
}
