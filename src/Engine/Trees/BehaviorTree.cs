namespace Engine;

/// <summary>Makes the decisions of one unit. It does not run by itself: its owner calls <see cref="Tick"/> as often as the unit may decide.</summary>
public sealed class BehaviorTree : Component
{
    /// <summary>Called for every task that begins. Only for tests and tools: the game does not set it.</summary>
    public static Action<TreeTask>? TaskStarted { get; set; }

    private TreeAsset? asset;
    private TreeTask[] tasks = [];
    private Dictionary<string, SharedVariable> variables = [];
    private List<(SharedVariable Variable, object? Value)> initialValues = [];
    private List<string> sentEvents = [], currentEvents = [];
    private bool isTicking;

    /// <summary>What the nodes of the tree remember for this unit, see <see cref="TreeNode"/>.</summary>
    private int[] memory = [];

    /// <summary>Sets the tree that this component runs. Does nothing if the tree is the same as before.</summary>
    public void Load(TreeAsset? tree)
    {
        if (tree == asset) return;
        Stop();
        asset = tree;
        (tasks, variables, initialValues) = tree?.NewTasks() ?? ([], [], []);
        memory = new int[tree?.MemorySize ?? 0];
        Restore();
    }

    /// <summary>Decides once: starts at the root or the running task, and ends when a task takes time or the root has a result.</summary>
    public void Tick()
    {
        if (asset is null || !IsRunning || isTicking) return;
        (currentEvents, sentEvents) = (sentEvents, currentEvents);
        isTicking = true;
        asset.Root.Run(this);
        isTicking = false;
        currentEvents.Clear();
        // A task can stop the tree that runs it, for example by removing its unit. The next tick then starts at the root.
        if (WasStopped) Array.Clear(memory);
        WasStopped = false;
    }

    /// <summary>Sends an event to the tree. Only the next tick receives it.</summary>
    public void SendEvent(string name)
    {
        if (IsRunning) sentEvents.Add(name);
    }

    /// <summary>Sets a variable of the tree. Does nothing if the tree has none of this name.</summary>
    public void SetVariable(string name, object? value)
    {
        if (variables.TryGetValue(name, out var variable)) variable.Boxed = value;
    }

    public T? GetVariable<T>(string name) => variables.GetValueOrDefault(name) is SharedVariable<T> variable ? variable.Value : default;

    /// <summary>Whether the tree was stopped during the current tick. No other task may run in it then.</summary>
    internal bool WasStopped { get; private set; }

    internal ref int Memory(int slot) => ref memory[slot];

    internal TreeTask Task(int index) => tasks[index];

    internal bool HasReceived(string name) => currentEvents.Contains(name);

    /// <summary>Sets the initial values of all variables again: the tree may have served another unit before.</summary>
    protected internal override void WhenEnabled() => Restore();

    protected internal override void WhenDisabled() => Stop();

    private void Restore()
    {
        foreach (var (variable, value) in initialValues) variable.Boxed = value;
    }

    private void Stop()
    {
        asset?.Root.Abort(this);
        sentEvents.Clear();
        WasStopped = isTicking;
    }
}
