namespace Engine;

public enum TweenClock
{
    /// <summary>Game time with its time scale. Goes on while the level is paused.</summary>
    Normal,

    /// <summary>Real time.</summary>
    Unscaled,

    /// <summary>Advanced by the level, so it stops while the level is paused.</summary>
    Manual,
}

/// <summary>
/// A value that changes over time, a delayed call or a sequence of both. Options must be set before the tween's first frame. Once the tween is
/// over, its methods have no effect.
/// </summary>
public readonly struct Tween
{
    private static readonly TweenState Nothing = new();

    private readonly TweenState? state;
    private readonly int version;

    internal Tween(TweenState state)
    {
        this.state = state;
        version = state.Version;
    }

    public bool IsAlive => state is { IsOver: false } && state.Version == version;

    /// <summary>Current value of what the tween changes.</summary>
    internal Vector4 CurrentValue => State.Read?.Invoke(State.Subject!, State.Detail) ?? default;

    /// <summary>The state of the running tween. When it is over, options are written to an unused object, without any effect.</summary>
    private TweenState State => IsAlive ? state! : Nothing;

    public Tween Ease(Ease ease)
    {
        State.Ease = ease;
        return this;
    }

    /// <summary>Follows a curve, which runs from 0 to 1 in the time from 0 to 1.</summary>
    public Tween Ease(Curve curve)
    {
        State.Curve = curve;
        return this;
    }

    /// <summary>
    /// Runs the tween this number of times, or for ever if negative. With turnBack every second round of a value runs backwards; a sequence always begins
    /// again.
    /// </summary>
    public Tween Loops(int count, bool turnBack = false)
    {
        State.Loops = count == 0 ? 1 : count;
        State.TurnsBack = turnBack;
        return this;
    }

    public Tween Id(int id) => WithId(new TweenId(null, id));

    public Tween Id(object id) => WithId(new TweenId(id, 0));

    public Tween On(TweenClock clock)
    {
        State.Clock = clock;
        return this;
    }

    public Tween Delay(float seconds)
    {
        State.Delay = seconds;
        return this;
    }

    /// <summary>Starts with this value. It is set at once; in a sequence, when its step begins.</summary>
    public Tween From(Vector3 value) => From(new Vector4(value, 0));

    public Tween From(float value) => From(new Vector4(value));

    public Tween From(Vector4 value)
    {
        var tween = State;
        if (tween.Read is null) return this;
        tween.OriginalValue = tween.Read(tween.Subject!, tween.Detail);
        tween.From = value;
        tween.HasFrom = true;
        tween.Write!(tween.Subject!, tween.Detail, value);
        return this;
    }

    /// <summary>Calls the action in every frame in which the value or sequence runs, after its changes. Delayed calls ignore it.</summary>
    public Tween OnStep(Action action)
    {
        State.OnStep = action;
        return this;
    }

    public Tween OnDone(Action action)
    {
        State.OnDone = action;
        return this;
    }

    /// <summary>Ends the tween without completing it when this component is destroyed.</summary>
    public Tween Target(Component target)
    {
        State.Target = target;
        return this;
    }

    /// <summary>Adds a step to this sequence that begins after all others.</summary>
    public Tween Append(Tween step) => Insert(State.Seconds, step);

    public Tween Wait(float seconds)
    {
        State.Seconds += seconds;
        return this;
    }

    /// <summary>Adds a step to this sequence that begins at this second, beside others.</summary>
    public Tween Insert(float at, Tween step)
    {
        if (!IsAlive || !step.IsAlive) return this;
        var sequence = state!;
        var added = step.state!;
        if (added.HasFrom) added.Write!(added.Subject!, added.Detail, added.OriginalValue);
        Tweens.MoveInto(added, sequence);
        added.StartTime = at;
        sequence.Steps.Add(added);
        sequence.Seconds = Math.Max(sequence.Seconds, at + added.TotalTime);
        return this;
    }

    /// <summary>Stops the tween where it is, or lets it jump to its end and complete. One that runs for ever only stops.</summary>
    public void Kill(bool complete = false)
    {
        if (IsAlive) Tweens.Kill(state!, complete);
    }

    private Tween WithId(TweenId id)
    {
        if (IsAlive) Tweens.SetId(state!, id);
        return this;
    }
}

/// <summary>A number or an object by which tweens can be found.</summary>
internal readonly record struct TweenId(object? Object, int Number);
