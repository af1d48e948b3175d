namespace Engine;

/// <summary>
/// A node of a behaviour tree. All units share the nodes, so what a node has to remember for one unit is kept in the memory of that unit's tree, which
/// begins with zeros.
/// </summary>
internal abstract class TreeNode
{
    /// <summary>Index at which the node's part of the memory begins.</summary>
    public int Slot { get; set; }

    public virtual int MemorySize => 1;

    public abstract TreeResult Run(BehaviorTree tree);

    /// <summary>Stops what is running in this node and below it.</summary>
    public abstract void Abort(BehaviorTree tree);
}

/// <summary>Runs a task that the game defines.</summary>
internal sealed class TaskNode(int index) : TreeNode
{
    public override TreeResult Run(BehaviorTree tree)
    {
        if (tree.WasStopped) return TreeResult.Running;
        var task = tree.Task(index);
        var result = TreeResult.Failure;
        try
        {
            if (tree.Memory(Slot) == 0)
            {
                tree.Memory(Slot) = 1;
                BehaviorTree.TaskStarted?.Invoke(task);
                task.Start();
            }
            if (!tree.WasStopped) result = task.Update();
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"{task.GetType().Name} of {tree.Object.Name}");
        }
        if (tree.WasStopped) return TreeResult.Running;
        if (result != TreeResult.Running) Abort(tree);
        return result;
    }

    public override void Abort(BehaviorTree tree)
    {
        if (tree.Memory(Slot) == 0) return;
        tree.Memory(Slot) = 0;
        try
        {
            tree.Task(index).End();
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"{tree.Task(index).GetType().Name} of {tree.Object.Name}");
        }
    }
}

/// <summary>Succeeds if the event was sent since the last tick.</summary>
internal sealed class ReceivedEvent(string name) : TreeNode
{
    public override TreeResult Run(BehaviorTree tree) => tree.HasReceived(name) ? TreeResult.Success : TreeResult.Failure;

    public override void Abort(BehaviorTree tree) { }
}

/// <summary>
/// Runs its children one after another, as long as each has a certain result: a sequence goes on while they succeed, a selector while they fail.
/// </summary>
internal class SequenceOrSelector(TreeNode[] children, TreeResult continuesOn) : TreeNode
{
    protected TreeNode[] Children => children;

    public override TreeResult Run(BehaviorTree tree)
    {
        // The memory holds the number of the running child, from 1 on.
        ref var running = ref tree.Memory(Slot);
        if (running == 0) Begin(tree);
        for (var i = Math.Max(0, running - 1); i < children.Length; i++)
        {
            running = i + 1;
            var result = ChildAt(tree, i).Run(tree);
            if (result == TreeResult.Running) return result;
            if (result == continuesOn) continue;
            running = 0;
            return result;
        }
        running = 0;
        return continuesOn;
    }

    public override void Abort(BehaviorTree tree)
    {
        ref var running = ref tree.Memory(Slot);
        if (running > 0) ChildAt(tree, running - 1).Abort(tree);
        running = 0;
    }

    protected virtual void Begin(BehaviorTree tree) { }

    protected virtual TreeNode ChildAt(BehaviorTree tree, int index) => children[index];
}

/// <summary>A selector that tries its children in random order, which is drawn anew each time.</summary>
internal sealed class RandomSelector(TreeNode[] children) : SequenceOrSelector(children, TreeResult.Failure)
{
    public override int MemorySize => 1 + Children.Length;

    protected override void Begin(BehaviorTree tree)
    {
        for (var i = 0; i < Children.Length; i++)
        {
            var other = Rand.Shared.Range(0, i + 1);
            tree.Memory(Slot + 1 + i) = tree.Memory(Slot + 1 + other);
            tree.Memory(Slot + 1 + other) = i;
        }
    }

    protected override TreeNode ChildAt(BehaviorTree tree, int index) => Children[tree.Memory(Slot + 1 + index)];
}

/// <summary>
/// Runs all its children in the same tick. Ends when one of them fails or all have succeeded; with untilFirst, when any of them has a result.
/// </summary>
internal sealed class Parallel(TreeNode[] children, bool untilFirst) : TreeNode
{
    public override int MemorySize => children.Length;

    public override TreeResult Run(BehaviorTree tree)
    {
        var isDone = true;
        for (var i = 0; i < children.Length; i++)
        {
            // The memory marks the children that have already succeeded.
            if (tree.Memory(Slot + i) > 0) continue;
            var result = children[i].Run(tree);
            if (result == TreeResult.Running)
            {
                isDone = false;
                continue;
            }
            if (untilFirst || result == TreeResult.Failure)
            {
                Abort(tree);
                return result;
            }
            tree.Memory(Slot + i) = 1;
        }
        if (!isDone) return TreeResult.Running;
        Abort(tree);
        return TreeResult.Success;
    }

    public override void Abort(BehaviorTree tree)
    {
        for (var i = 0; i < children.Length; i++)
        {
            children[i].Abort(tree);
            tree.Memory(Slot + i) = 0;
        }
    }
}

/// <summary>Runs its child only while a test succeeds. The test is repeated in every tick.</summary>
internal sealed class While(TreeNode test, TreeNode child) : TreeNode
{
    public override TreeResult Run(BehaviorTree tree)
    {
        var result = test.Run(tree);
        // A test cannot take time: the next tick begins it anew.
        if (result == TreeResult.Running) test.Abort(tree);
        if (result == TreeResult.Failure) child.Abort(tree);
        return result == TreeResult.Success ? child.Run(tree) : result;
    }

    public override void Abort(BehaviorTree tree)
    {
        test.Abort(tree);
        child.Abort(tree);
    }
}

/// <summary>Runs its child again in the next tick: a number of times, for ever, or until it fails.</summary>
internal sealed class Repeat(TreeNode child, int times, bool untilFailure) : TreeNode
{
    public const int Endless = -1;

    public override TreeResult Run(BehaviorTree tree)
    {
        if (times == 0) return TreeResult.Success;
        var result = child.Run(tree);
        if (result == TreeResult.Running) return result;
        ref var rounds = ref tree.Memory(Slot);
        rounds++;
        if (rounds != times && !(untilFailure && result == TreeResult.Failure)) return TreeResult.Running;
        rounds = 0;
        return TreeResult.Success;
    }

    public override void Abort(BehaviorTree tree)
    {
        child.Abort(tree);
        tree.Memory(Slot) = 0;
    }
}

/// <summary>Turns a failure of its child into a success.</summary>
/// <param name="child">The child.</param>
/// <param name="resultOfSuccess">Result when the child succeeds: failure for an inverter.</param>
internal sealed class ResultChanger(TreeNode child, TreeResult resultOfSuccess) : TreeNode
{
    public override TreeResult Run(BehaviorTree tree) => child.Run(tree) switch
    {
        TreeResult.Success => resultOfSuccess,
        TreeResult.Failure => TreeResult.Success,
        var running => running,
    };

    public override void Abort(BehaviorTree tree) => child.Abort(tree);
}
