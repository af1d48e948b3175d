namespace Core;

/// <summary>An operation stopped because its token was cancelled.</summary>
public sealed class ZCancelException : OperationCanceledException;

/// <summary>Creates tokens and cancels them, one by one or all together. A token is a plain number that is valid until it is cancelled.</summary>
public sealed class ZCancelSource : IObjPooled
{
    public static readonly ZCancelException CancelException = new();

    private static readonly ZObjectPool<ZCancelSource> Pool = new(static () => new ZCancelSource());
    private static readonly Dictionary<uint, ZCancelSource> Owners = [];
    private static readonly ZCancelSource NeverCancel = Rent();
    private static uint lastToken;

    private readonly HashSet<uint> tokens = [];

    private ZCancelSource() { }

    /// <summary>A new token that only <see cref="ReleaseToken"/> cancels.</summary>
    public static uint NeverCancelToken => NeverCancel.CreateToken();

    public bool HasToken => tokens.Count > 0;

    public static ZCancelSource Rent() => Pool.Rent();

    /// <summary>Returns the source in the variable to the pool, and sets the variable to null.</summary>
    public static void Return(ref ZCancelSource? source) => Pool.Return(ref source);

    public static bool IsCanceled(uint token) => !Owners.ContainsKey(token);

    /// <summary>Cancels a token, whichever source has created it.</summary>
    public static void ReleaseToken(uint token)
    {
        if (Owners.TryGetValue(token, out var owner)) owner.CancelToken(token);
    }

    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => CancelAll();

    public uint CreateToken()
    {
        // 0 is never a token.
        lastToken = lastToken == uint.MaxValue ? 1 : lastToken + 1;
        Owners.Add(lastToken, this);
        tokens.Add(lastToken);
        return lastToken;
    }

    public void CancelToken(uint token)
    {
        tokens.Remove(token);
        Owners.Remove(token);
    }

    public void CancelAll()
    {
        foreach (var token in tokens) Owners.Remove(token);
        tokens.Clear();
    }
}
