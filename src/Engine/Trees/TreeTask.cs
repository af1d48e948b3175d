namespace Engine;

public enum TreeResult
{
    Success,
    Failure,
    Running,
}

/// <summary>
/// A leaf of a behaviour tree. Its public fields are what a tree can set; their initial values are the defaults.
/// A field of a shared kind is a constant or a variable of the tree.
/// </summary>
public abstract class TreeTask
{
    /// <summary>The tree has come to this task.</summary>
    protected internal virtual void Start() { }

    /// <summary>Once in every tick, until it reports another result than running.</summary>
    protected internal abstract TreeResult Update();

    /// <summary>The task stops: with a result, or because the tree turned elsewhere or was switched off.</summary>
    protected internal virtual void End() { }

    protected static TreeResult When(bool condition) => condition ? TreeResult.Success : TreeResult.Failure;
}

/// <summary>A leaf that does something.</summary>
public abstract class TreeAction : TreeTask;

/// <summary>A leaf that only looks; tests are made of these.</summary>
public abstract class TreeConditional : TreeTask;
