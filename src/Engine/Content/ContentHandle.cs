namespace Engine;

public enum ContentStatus
{
    /// <summary>Still at work.</summary>
    None,
    Succeeded,
    Failed,
}

/// <summary>
/// Something asked of the <see cref="ContentStore"/>. It is done in a later frame at the earliest, never inside the call,
/// and a routine can wait for it. What it loaded stays until it is released.
/// </summary>
public abstract class ContentHandle : WaitFor
{
    private readonly int began = Clock.Frame;

    /// <summary>Until it is released.</summary>
    public bool IsValid { get; private set; } = true;

    public ContentStatus Status { get; private set; }

    public bool IsDone => Status != ContentStatus.None;

    /// <summary>0 to 1.</summary>
    public float Progress => IsDone ? 1 : ShareDone;

    protected internal override bool KeepsWaiting => IsValid && !IsDone;

    private protected abstract float ShareDone { get; }

    /// <summary>Finishes it here and now.</summary>
    public void WaitNow()
    {
        if (!KeepsWaiting) return;
        FinishWork();
        Complete();
    }

    /// <summary>Gives back what it loaded. Doing so again does nothing.</summary>
    public void Release()
    {
        if (!IsValid) return;
        IsValid = false;
        GiveBack();
    }

    internal void Advance()
    {
        if (KeepsWaiting && began != Clock.Frame && IsReady) Complete();
    }

    private protected abstract bool IsReady { get; }

    private protected abstract void FinishWork();

    private protected abstract bool TakeResult();

    private protected abstract void GiveBack();

    private void Complete() => Status = TakeResult() ? ContentStatus.Succeeded : ContentStatus.Failed;
}

/// <summary>With a result, which is none after a failure.</summary>
public abstract class ContentHandle<T> : ContentHandle
{
    public T? Result { get; private protected set; }
}
