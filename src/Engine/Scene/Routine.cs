namespace Engine;

/// <summary>Code that runs a piece in one frame and goes on in a later one. Waiting for it waits for its end.</summary>
public sealed class Routine : WaitFor
{
    private static readonly List<Routine> Running = [];

    private readonly Component owner;
    private readonly IEnumerator<WaitFor?> steps;
    private WaitFor? wait;
    private int since;
    private bool inStep;

    private Routine(Component owner, IEnumerator<WaitFor?> steps)
    {
        this.owner = owner;
        this.steps = steps;
    }

    public bool IsDone { get; private set; }

    protected internal override bool KeepsWaiting => !IsDone;

    /// <summary>Ends it where it waits; nothing of it runs any more.</summary>
    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        owner.Routines?.Remove(this);
        // One that stops itself is in the middle of a step and is let go when that ends.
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

    /// <summary>Goes on with all that is due: those waiting for the end of a frame, or all others.</summary>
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
            if (!atEnd && routine.since >= Clock.Frame) continue;
            routine.Step();
        }
        Running.RemoveAll(static routine => routine.IsDone);
    }

    internal static void Reset()
    {
        foreach (var routine in Running.ToArray()) routine.Stop();
        Running.Clear();
    }

    /// <summary>Runs the next piece, unless it still waits.</summary>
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
        since = Clock.Frame;
        if (!goesOn) Stop();
    }
}
