namespace Engine;

/// <summary>What a routine can wait for. A routine that yields null waits for one frame.</summary>
public abstract class WaitFor
{
    /// <summary>Waits for the end of this frame, when everything that it shows has been collected for drawing.</summary>
    public static readonly WaitFor EndOfFrame = new NoCondition();

    /// <summary>Whether the routine has to go on waiting. Read once in every frame.</summary>
    protected internal abstract bool KeepsWaiting { get; }

    /// <summary>Waits in game time. That stops when the time scale is 0, but not when the level is paused.</summary>
    public static WaitFor Seconds(float seconds) => new Delay(() => Clock.GameExact, seconds);

    public static WaitFor RealSeconds(float seconds) => new Delay(() => Clock.UnscaledExact, seconds);

    public static WaitFor Until(Func<bool> condition) => new Condition(condition);

    private sealed class NoCondition : WaitFor
    {
        protected internal override bool KeepsWaiting => false;
    }

    private sealed class Delay(Func<double> clock, float seconds) : WaitFor
    {
        // A tiny bit earlier, because sums of frame times are never exact.
        private readonly double due = clock() + seconds - 1e-6;

        protected internal override bool KeepsWaiting => clock() < due;
    }

    private sealed class Condition(Func<bool> condition) : WaitFor
    {
        protected internal override bool KeepsWaiting => !condition();
    }
}
