namespace Engine;

/// <summary>What a routine can wait for. No object at all means: one frame.</summary>
public abstract class WaitFor
{
    /// <summary>The end of this frame, after it was drawn.</summary>
    public static readonly WaitFor EndOfFrame = new Always();

    /// <summary>Asked once in every frame.</summary>
    protected internal abstract bool KeepsWaiting { get; }

    /// <summary>Game time: stands still with the time scale, not with a paused level.</summary>
    public static WaitFor Seconds(float seconds) => new Moment(() => Clock.GameExact, seconds);

    public static WaitFor RealSeconds(float seconds) => new Moment(() => Clock.UnscaledExact, seconds);

    public static WaitFor Until(Func<bool> condition) => new Condition(condition);

    private sealed class Always : WaitFor
    {
        protected internal override bool KeepsWaiting => false;
    }

    private sealed class Moment(Func<double> clock, float seconds) : WaitFor
    {
        private readonly double due = clock() + seconds - 1e-6;

        protected internal override bool KeepsWaiting => clock() < due;
    }

    private sealed class Condition(Func<bool> condition) : WaitFor
    {
        protected internal override bool KeepsWaiting => !condition();
    }
}
