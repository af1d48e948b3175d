namespace Client;

/// <summary>Runs an action in the next frame, unless it is cancelled before.</summary>
public sealed class NextFrameTask(Action action) : WaitFor
{
    private Action? action = action;

    public bool IsDone { get; private set; }

    protected override bool KeepsWaiting => !IsDone;

    public void Start() => TaskManager.Instance.Start(Run());

    public void Cancel() => action = null;

    private IEnumerator<WaitFor?> Run()
    {
        yield return null;
        action?.Invoke();
        IsDone = true;
    }
}
