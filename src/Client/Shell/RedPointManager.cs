namespace Client;

/// <summary>Holds the red badges for things that can be claimed or bought. They come from the server, and windows read them whenever they refresh.</summary>
public sealed class RedPointManager : Singleton<RedPointManager>
{
    public RedPointFlags Flags { get; private set; } = new();

    /// <summary>Whether the server has sent the badges of this player. Until then there are none.</summary>
    public bool IsLoaded { get; private set; }

    /// <summary>Forgets the last player.</summary>
    public void Clear()
    {
        Flags = new RedPointFlags();
        IsLoaded = false;
    }

    /// <summary>Fetches the badges again, and refreshes all windows when they arrive.</summary>
    public void Request() => ClientNetworkManager.Instance.SendRequest(EOpCode.RequestRedPointCmd, new RedPointRequest(), OnReply);

    private void OnReply(string error, ResponseMessage reply)
    {
        if (error != Refusal.None || reply.Get<RedPointFlags>() is not { } flags) return;
        Flags = flags;
        IsLoaded = true;
        WindowManager.RefreshAll();
    }
}
