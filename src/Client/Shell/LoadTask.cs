namespace Client;

/// <summary>
/// Loads something, and lets routines wait for it. The content stays loaded until <see cref="Cancel"/> is called, which is also possible when the task is done.
/// </summary>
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
        StartLoading();
        TaskManager.Instance.Start(Wait());
    }

    /// <summary>Loads the content and runs the callback before the call returns. Meant for small assets that a new object needs at once.</summary>
    public void RunNow()
    {
        StartLoading();
        Handle!.WaitNow();
        RunCallback();
        IsDone = true;
    }

    public void Cancel()
    {
        IsCancelled = true;
        // A task that was never started is done now, so that no routine waits for it for ever.
        if (!isRunning) IsDone = true;
        isRunning = false;
        Handle?.Release();
    }

    /// <summary>Starts the actual loading.</summary>
    protected virtual void StartLoading() { }

    protected abstract void RunCallback();

    private IEnumerator<WaitFor?> Wait()
    {
        yield return null;
        while (isRunning && !Handle!.IsDone) yield return null;
        isRunning = false;
        if (!IsCancelled) RunCallback();
        IsDone = true;
    }
}

/// <summary>Loads a scene, which replaces the open one.</summary>
public sealed class SceneLoadTask(ContentHandle<SceneObject> handle, Action<ContentStatus>? callback) : LoadTask
{
    protected override ContentHandle Handle => handle;

    protected override void RunCallback() => callback?.Invoke(handle.Status);
}

/// <summary>Loads a single asset, such as a template or a picture.</summary>
public sealed class InstantiateTask<T>(Func<ContentHandle<T>> load, Action<ContentStatus, T?>? callback) : LoadTask where T : class
{
    private ContentHandle<T>? handle;

    protected override ContentHandle? Handle => handle;

    protected override void StartLoading() => handle = load();

    protected override void RunCallback() => callback?.Invoke(handle!.Status, handle.Result);
}
