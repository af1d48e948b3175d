namespace Client;

/// <summary>One load that a routine can wait for. Whoever holds it keeps the content; cancelling it, even when it is done, gives that back.</summary>
public abstract class LoadTask : WaitFor
{
    private bool isRunning;

    public bool IsDone { get; private set; }

    public bool IsCancelled { get; private set; }

    public float Progress => Handle is { IsValid: true } handle ? handle.Progress : 0;

    protected override bool KeepsWaiting => !IsDone;

    protected abstract ContentHandle? Handle { get; }

    public void Start()
    {
        if (isRunning || IsDone || IsCancelled) return;
        isRunning = true;
        Ask();
        TaskManager.Instance.Start(Wait());
    }

    /// <summary>Loads it and tells so within this call: for small things that what is just made cannot do without.</summary>
    public void RunNow()
    {
        Ask();
        Handle!.WaitNow();
        Report();
        IsDone = true;
    }

    public void Cancel()
    {
        IsCancelled = true;
        // What has not begun ends here, for whoever waits for it.
        if (!isRunning) IsDone = true;
        isRunning = false;
        Handle?.Release();
    }

    /// <summary>Begins the load itself.</summary>
    protected virtual void Ask() { }

    protected abstract void Report();

    private IEnumerator<WaitFor?> Wait()
    {
        yield return null;
        while (isRunning && !Handle!.IsDone) yield return null;
        isRunning = false;
        if (!IsCancelled) Report();
        IsDone = true;
    }
}

/// <summary>The load of a scene, which takes the place of all open ones.</summary>
public sealed class SceneLoadTask(ContentHandle<SceneObject> handle, Action<ContentStatus>? callback) : LoadTask
{
    protected override ContentHandle Handle => handle;

    protected override void Report() => callback?.Invoke(handle.Status);
}

/// <summary>The load of one thing: a template, a picture.</summary>
public sealed class InstantiateTask<T>(Func<ContentHandle<T>> ask, Action<ContentStatus, T?>? callback) : LoadTask where T : class
{
    private ContentHandle<T>? handle;

    protected override ContentHandle? Handle => handle;

    protected override void Ask() => handle = ask();

    protected override void Report() => callback?.Invoke(handle!.Status, handle.Result);
}
