namespace Engine;

internal delegate Vector4 TweenRead(object subject, int detail);

internal delegate void TweenWrite(object subject, int detail, Vector4 value);

internal enum TweenKind
{
    Value,

    /// <summary>A whole number. Like a countdown it reaches its last value only at the very end.</summary>
    Count,
    Call,
    Sequence,
}

/// <summary>The state of a running tween. These objects are reused, so the game only holds a <see cref="Tween"/>, which notices that.</summary>
internal sealed class TweenState
{
    /// <summary>Seconds by which sums of frame times may be wrong.</summary>
    private const double Tolerance = 1e-6;

    /// <summary>Maximum number of rounds in one frame, for calls and sequences that repeat faster than the frames.</summary>
    private const int MaxRounds = 32;

    public int Version;
    public TweenKind Kind;
    public TweenId Id;
    public TweenClock Clock;
    public bool IsPaused, IsOver;

    public float Seconds, Delay;

    /// <summary>Number of rounds; negative for ever.</summary>
    public int Loops;

    /// <summary>Whether every second round of a value runs backwards.</summary>
    public bool TurnsBack;
    public Ease Ease;
    public Curve? Curve;
    public Action? OnStep, OnDone;

    /// <summary>When this component is destroyed, the tween ends without completing.</summary>
    public object? Target;

    /// <summary>The object that changes, which of its values (for example an axis), and how that is read and written.</summary>
    public object? Subject;
    public int Detail;
    public TweenRead? Read;
    public TweenWrite? Write;
    public Vector4 From, To;
    public int CountFrom, CountTo;
    public bool HasFrom;

    /// <summary>Whether the values are angles, of which each takes the shortest way.</summary>
    public bool AreAngles;

    /// <summary>Value before <see cref="From"/> was written. A sequence restores it until the step begins.</summary>
    public Vector4 OriginalValue;

    /// <summary>The sequence of which this tween is a step, and the second at which the step begins there.</summary>
    public TweenState? Owner;
    public float StartTime;
    public readonly List<TweenState> Steps = [];

    /// <summary>Seconds since the start, with the delay. Calls and sequences subtract their finished rounds.</summary>
    private double time;
    private int rounds, lastCount;
    private bool hasBegun;

    /// <summary>Seconds from the start to the end, with the delay and all rounds.</summary>
    public float TotalTime => Delay + Seconds * Math.Max(1, Loops);

    public void Advance(double seconds)
    {
        if (IsPaused) return;
        if (HasLostTarget)
        {
            Tweens.End(this);
            return;
        }
        time += seconds;
        var elapsed = time - Delay;
        if (elapsed < -Tolerance) return;
        switch (Kind)
        {
            case TweenKind.Call:
                RunCalls();
                break;
            case TweenKind.Sequence:
                RunSteps(Math.Max(0, elapsed - seconds));
                break;
            default:
                RunValue(elapsed);
                break;
        }
    }

    /// <summary>Jumps to the end value, or runs the delayed call once, and calls <see cref="OnDone"/>.</summary>
    public void Complete()
    {
        IsOver = true;
        if (HasLostTarget) return;
        switch (Kind)
        {
            case TweenKind.Call:
                RunSafely((Action)Subject!);
                break;
            case TweenKind.Sequence:
                foreach (var step in Steps)
                {
                    if (!step.IsOver) step.Complete();
                }
                break;
            default:
                Show(EndShare);
                RunSafely(OnStep);
                break;
        }
        RunSafely(OnDone);
    }

    /// <summary>Resets the step for another round of its sequence.</summary>
    public void Rewind()
    {
        time = 0;
        rounds = 0;
        hasBegun = false;
        IsOver = false;
        foreach (var step in Steps) step.Rewind();
    }

    public void Clear()
    {
        Version++;
        Rewind();
        Kind = TweenKind.Value;
        Id = default;
        Clock = TweenClock.Normal;
        IsPaused = false;
        Seconds = 0;
        Delay = 0;
        Loops = 1;
        TurnsBack = false;
        Ease = Ease.Linear;
        Curve = null;
        OnStep = null;
        OnDone = null;
        Target = null;
        Owner = null;
        StartTime = 0;
        Subject = null;
        Detail = 0;
        Read = null;
        Write = null;
        HasFrom = false;
        AreAngles = false;
        Steps.Clear();
    }

    private bool HasLostTarget => Target is Component { IsDestroyed: true };

    private float EndShare => TurnsBack && Math.Max(1, Loops) % 2 == 0 ? 0 : 1;

    private void RunValue(double elapsed)
    {
        var isDone = (Loops >= 0 && elapsed >= (double)Seconds * Math.Max(1, Loops) - Tolerance) || (Kind == TweenKind.Count && CountFrom == CountTo);
        Show(isDone ? EndShare : ShareAt(elapsed));
        RunSafely(OnStep);
        if (isDone) Finish();
    }

    private double ShareAt(double elapsed)
    {
        if (Seconds <= 0) return 1;
        var round = Math.Floor(elapsed / Seconds);
        var share = elapsed / Seconds - round;
        return TurnsBack && (long)round % 2 == 1 ? 1 - share : share;
    }

    private void Show(double share)
    {
        var isFirst = !hasBegun;
        if (isFirst) Begin();
        var progress = Curve is null ? Eases.At(Ease, share) : Curve.At((float)share);
        if (Kind == TweenKind.Count) ShowCount(progress, isFirst);
        else WriteValue(Vector4.Lerp(From, To, (float)progress));
    }

    private void Begin()
    {
        hasBegun = true;
        if (Read is null) return;
        if (!HasFrom) From = Read(Subject!, Detail);
        if (AreAngles)
        {
            To = new Vector4(
                From.X + Num.AngleBetween(From.X, To.X), From.Y + Num.AngleBetween(From.Y, To.Y), From.Z + Num.AngleBetween(From.Z, To.Z), 0);
        }
    }

    private void ShowCount(double progress, bool isFirst)
    {
        // The small margin lets a countdown from 10 show 9 after exactly one second, although the sum of the frames may be a little less.
        var remaining = (long)Math.Ceiling(Math.Abs((long)CountTo - CountFrom) * (1 - progress) - 1e-4);
        var count = (int)(CountTo > CountFrom ? CountTo - remaining : CountTo + remaining);
        if (!isFirst && count == lastCount) return;
        lastCount = count;
        try
        {
            ((Action<int>)Subject!)(count);
        }
        catch (Exception exception)
        {
            Log.Fault(exception, "Tween");
        }
    }

    private void WriteValue(Vector4 value)
    {
        try
        {
            Write!(Subject!, Detail, value);
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"Tween of {Subject}");
        }
    }

    private void RunCalls()
    {
        for (var run = 0; run < MaxRounds && !IsOver && !IsPaused && time - Delay >= Seconds - Tolerance; run++)
        {
            time -= Seconds;
            var isLast = Loops >= 0 && ++rounds >= Loops;
            if (isLast) Tweens.End(this);
            RunSafely((Action)Subject!);
            if (isLast) RunSafely(OnDone);
            if (Seconds <= 0) return;
        }
    }

    /// <param name="previous">Second of this round up to which the steps have run already.</param>
    private void RunSteps(double previous)
    {
        for (var round = 0; round < MaxRounds; round++)
        {
            var elapsed = time - Delay;
            var current = Math.Min(elapsed, Seconds);
            for (var i = 0; i < Steps.Count; i++)
            {
                var step = Steps[i];
                if (step.IsOver || current < step.StartTime - Tolerance) continue;
                step.Advance(Math.Max(0, current - Math.Max(previous, step.StartTime)));
                if (IsOver) return;
            }
            RunSafely(OnStep);
            if (IsOver || elapsed < Seconds - Tolerance) return;

            foreach (var step in Steps)
            {
                if (!step.IsOver) step.Complete();
            }
            if (Loops >= 0 && ++rounds >= Loops)
            {
                Finish();
                return;
            }
            foreach (var step in Steps) step.Rewind();
            time -= Seconds;
            previous = 0;
            if (Seconds <= 0) return;
        }
    }

    private void Finish()
    {
        if (IsOver) return;
        Tweens.End(this);
        RunSafely(OnDone);
    }

    private void RunSafely(Action? callback)
    {
        if (callback is null) return;
        try
        {
            callback();
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"Tween of {Target ?? callback.Target}");
        }
    }
}
