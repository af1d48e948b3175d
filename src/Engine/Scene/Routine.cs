namespace Engine;

/// <summary>Code that runs over several frames, with waits in between. A routine can also wait for the end of another one.</summary>
public sealed class Routine : WaitFor
{
    private static readonly List<Routine> Running = [];

    private readonly Component owner;
    private readonly IEnumerator<WaitFor?> steps;
    private WaitFor? wait;
    private int lastFrame;
    private bool inStep;

    private Routine(Component owner, IEnumerator<WaitFor?> steps)
    {
        this.owner = owner;
        this.steps = steps;
    }

    public bool IsDone { get; private set; }

    protected internal override bool KeepsWaiting => !IsDone;

    /// <summary>Ends the routine where it waits. The rest of its code does not run.</summary>
    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        owner.Routines?.Remove(this);
        // A routine that stops itself is still running. Step disposes of it afterwards.
        if (!inStep) steps.Dispose();
    }

    internal static Routine Run(Component owner, IEnumerator<WaitFor?> steps)
    {
        var routine = new Routine(owner, steps);
        (owner.Routines ??= []).Add(routine);
        routine.Step();
        if (!routine.IsDone) Running.Add(routine);
        return routine;
    }

    /// <summary>Continues all routines that are due: either those that wait for the end of the frame, or all others.</summary>
    internal static void RunDue(bool atEnd)
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = Running[i];
            if (routine.IsDone || (routine.wait == EndOfFrame) != atEnd) continue;
            if (routine.owner.IsDestroyed)
            {
                routine.Stop();
                continue;
            }
            if (!atEnd && routine.lastFrame >= Clock.Frame) continue;
            routine.Step();
        }
        Running.RemoveAll(static routine => routine.IsDone);
    }

    internal static void Reset()
    {
        foreach (var routine in Running.ToArray()) routine.Stop();
        Running.Clear();
    }

    /// <summary>Runs the routine up to its next wait, unless the present wait is not over.</summary>
    private void Step()
    {
        var goesOn = false;
        try
        {
            if (wait is { KeepsWaiting: true }) return;
            inStep = true;
            goesOn = steps.MoveNext();
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"Routine of {owner}");
        }
        inStep = false;
        if (IsDone)
        {
            steps.Dispose();
            return;
        }
        wait = goesOn ? steps.Current : null;
        lastFrame = Clock.Frame;
        if (!goesOn) Stop();
    }
}
