namespace Engine;

public enum TreeResult
{
    Success,
    Failure,
    Running,
}

/// <summary>
/// A leaf of a behaviour tree. Trees can set its public fields; their initial values are the defaults. A field of a <see cref="SharedVariable"/> type
/// can also be bound to a variable of the tree.
/// </summary>
public abstract class TreeTask
{
    /// <summary>Called when the tree begins this task.</summary>
    protected internal virtual void Start() { }

    /// <summary>Called in every tick, until it returns another result than running.</summary>
    protected internal abstract TreeResult Update();

    /// <summary>Called when the task ends: it has a result, the tree does something else, or it was stopped.</summary>
    protected internal virtual void End() { }

    protected static TreeResult SuccessIf(bool condition) => condition ? TreeResult.Success : TreeResult.Failure;
}

/// <summary>A leaf that does something.</summary>
public abstract class TreeAction : TreeTask;

/// <summary>A leaf that only checks something. The test of a "While" node may contain no other leaves.</summary>
public abstract class TreeConditional : TreeTask;
