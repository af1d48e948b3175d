namespace Engine;

public enum ContentStatus
{
    /// <summary>Still loading.</summary>
    None,
    Succeeded,
    Failed,
}

/// <summary>
/// A request to the <see cref="ContentStore"/>. It finishes in a later frame, or at once with <see cref="WaitNow"/>. A routine can wait for it.
/// The loaded content stays in memory until <see cref="Release"/>.
/// </summary>
public abstract class ContentHandle : WaitFor
{
    private readonly int startFrame = Clock.Frame;

    /// <summary>False after <see cref="Release"/>.</summary>
    public bool IsValid { get; private set; } = true;

    public ContentStatus Status { get; private set; }

    public bool IsDone => Status != ContentStatus.None;

    /// <summary>Share of the work that is done, 0 to 1.</summary>
    public float Progress => IsDone ? 1 : ShareDone;

    protected internal override bool KeepsWaiting => IsValid && !IsDone;

    private protected abstract float ShareDone { get; }

    /// <summary>Finishes the request at once. The game stands still meanwhile.</summary>
    public void WaitNow()
    {
        if (!KeepsWaiting) return;
        FinishWork();
        Complete();
    }

    /// <summary>Gives back what was loaded. Further calls do nothing.</summary>
    public void Release()
    {
        if (!IsValid) return;
        IsValid = false;
        GiveBack();
    }

    internal void Advance()
    {
        if (KeepsWaiting && startFrame != Clock.Frame && IsReady) Complete();
    }

    private protected abstract bool IsReady { get; }

    private protected abstract void FinishWork();

    /// <summary>Takes over the result. Returns false if the request has failed.</summary>
    private protected abstract bool TakeResult();

    private protected abstract void GiveBack();

    private void Complete() => Status = TakeResult() ? ContentStatus.Succeeded : ContentStatus.Failed;
}

/// <summary>A request with a result, which is null after a failure.</summary>
public abstract class ContentHandle<T> : ContentHandle
{
    public T? Result { get; private protected set; }
}
