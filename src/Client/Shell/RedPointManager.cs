namespace Client;

/// <summary>Where something waits to be claimed or bought. The server knows; windows read the flags whenever they refresh.</summary>
public sealed class RedPointManager : Singleton<RedPointManager>
{
    public RedPointFlags Flags { get; private set; } = new();

    /// <summary>The server has told. Before, nothing seems to wait for this player.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>Nothing of the last player is left.</summary>
    public void Clear() => (Flags, IsKnown) = (new RedPointFlags(), false);

    public void Request() => ClientNetworkManager.Instance.SendRequest(EOpCode.RequestRedPointCmd, new RedPointRequest(), OnReply);

    private void OnReply(string error, ResponseMessage reply)
    {
        if (error != "" || reply.Get<RedPointFlags>() is not { } flags) return;
        (Flags, IsKnown) = (flags, true);
        WindowManager.RefreshAll();
    }
}
