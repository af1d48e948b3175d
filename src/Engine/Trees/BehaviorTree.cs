namespace Engine;

/// <summary>Thinks for one unit. It never runs by itself: its owner ticks it as often as the unit may think.</summary>
public sealed class BehaviorTree : Component
{
    /// <summary>Hears of every task that begins. Nobody listens in a game, only where minds are looked into.</summary>
    public static Action<TreeTask>? Used { get; set; }

    private TreeAsset? asset;
    private TreeTask[] tasks = [];
    private Dictionary<string, SharedVariable> variables = [];
    private List<(SharedVariable Variable, object? Value)> authored = [];
    private List<string> arriving = [], heard = [];
    private int[] memory = [];
    private bool isTicking;

    /// <summary>What it thinks by; the same one costs nothing to load again.</summary>
    public void Load(TreeAsset? tree)
    {
        if (tree == asset) return;
        Stop();
        asset = tree;
        (tasks, variables, authored) = tree?.NewTasks() ?? ([], [], []);
        memory = new int[tree?.MemorySize ?? 0];
        Restore();
    }

    /// <summary>Thinks once: from the root or the running task on, until something takes time or the root has a result.</summary>
    public void Tick()
    {
        if (asset is null || !IsRunning || isTicking) return;
        (heard, arriving) = (arriving, heard);
        isTicking = true;
        asset.Root.Run(this);
        isTicking = false;
        heard.Clear();
        // A task has switched off the very tree that runs it, as when a unit removes itself.
        if (WasStopped) Array.Clear(memory);
        WasStopped = false;
    }

    /// <summary>Heard by the next tick only.</summary>
    public void SendEvent(string name)
    {
        if (IsRunning) arriving.Add(name);
    }

    /// <summary>Sets a variable of the tree; one that no task uses is left alone.</summary>
    public void SetVariable(string name, object? value)
    {
        if (variables.TryGetValue(name, out var variable)) variable.Boxed = value;
    }

    public T? GetVariable<T>(string name) => variables.GetValueOrDefault(name) is SharedVariable<T> variable ? variable.Value : default;

    /// <summary>Nothing more of the current tick may run.</summary>
    internal bool WasStopped { get; private set; }

    internal ref int Memory(int slot) => ref memory[slot];

    internal TreeTask Task(int index) => tasks[index];

    internal bool Hears(string name) => heard.Contains(name);

    /// <summary>A tree that served another unit begins with its authored values again.</summary>
    protected internal override void WhenEnabled() => Restore();

    protected internal override void WhenDisabled() => Stop();

    private void Restore()
    {
        foreach (var (variable, value) in authored) variable.Boxed = value;
    }

    private void Stop()
    {
        asset?.Root.Abort(this);
        arriving.Clear();
        WasStopped = isTicking;
    }
}
