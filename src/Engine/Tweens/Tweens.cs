using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Changes values over time and runs delayed calls. Tweens on the same clock run in the order in which they were made.</summary>
public static partial class Tweens
{
    private static readonly List<TweenState> Running = [];
    private static readonly List<TweenState> Ended = [];
    private static readonly Stack<TweenState> Unused = [];

    /// <summary>Number of running tweens with each id, so that a search for an id without any ends at once.</summary>
    private static readonly Dictionary<TweenId, int> CountOfId = [];

    /// <summary>How deeply updates are nested. Ended tweens are removed only after the outermost one.</summary>
    private static int depth;

    // The caller's delegate is itself the object that changes, which saves another closure for each tween.
    public static Tween Value(float from, float to, float seconds, Action<float> set) =>
        Value(new Vector4(from), new Vector4(to), seconds, set, static (target, _, value) => ((Action<float>)target)(value.X));

    public static Tween Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) =>
        Value(new Vector4(from, 0, 0), new Vector4(to, 0, 0), seconds, set, static (target, _, value) => ((Action<Vector2>)target)(value.AsVector2()));

    public static Tween Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> set) =>
        Value(new Vector4(from, 0), new Vector4(to, 0), seconds, set, static (target, _, value) => ((Action<Vector3>)target)(value.AsVector3()));

    /// <summary>Changes four numbers, for example a colour.</summary>
    public static Tween Value(Vector4 from, Vector4 to, float seconds, Action<Vector4> set) =>
        Value(from, to, seconds, set, static (target, _, value) => ((Action<Vector4>)target)(value));

    /// <summary>
    /// Counts in whole numbers, and calls the action on every change. The last value comes only at the very end, so that a countdown shows seconds.
    /// </summary>
    public static Tween Value(int from, int to, float seconds, Action<int> set)
    {
        var tween = New(TweenKind.Count, set);
        tween.CountFrom = from;
        tween.CountTo = to;
        tween.Seconds = seconds;
        return new Tween(tween);
    }

    /// <summary>Runs the action after this number of seconds; with <see cref="Tween.Loops"/> again and again at this interval.</summary>
    public static Tween Call(float delay, Action action)
    {
        var tween = New(TweenKind.Call, action);
        tween.Seconds = delay;
        return new Tween(tween);
    }

    public static Tween Sequence() => new(New(TweenKind.Sequence, subject: null));

    /// <summary>Stops all tweens with this id where they are, or lets them jump to their end and complete. Those that run for ever only stop.</summary>
    public static void Kill(int id, bool complete = false) => Kill(new TweenId(null, id), complete);

    public static void Kill(object id, bool complete = false) => Kill(new TweenId(id, 0), complete);

    public static void Pause(int id) => SetPaused(new TweenId(null, id), isPaused: true);

    public static void Pause(object id) => SetPaused(new TweenId(id, 0), isPaused: true);

    public static void Play(int id) => SetPaused(new TweenId(null, id), isPaused: false);

    public static void Play(object id) => SetPaused(new TweenId(id, 0), isPaused: false);

    public static bool IsPlaying(int id) => IsPlaying(new TweenId(null, id));

    public static bool IsPlaying(object id) => IsPlaying(new TweenId(id, 0));

    /// <summary>Ends all tweens. With complete, each jumps to its end first, except for those that run for ever.</summary>
    public static void KillAll(bool complete) => Kill(static (_, _) => true, default, complete);

    /// <summary>Advances the tweens on <see cref="TweenClock.Manual"/>.</summary>
    public static void ManualUpdate(float delta) => Run(TweenClock.Manual, delta);

    internal static void Update(float delta, float unscaledDelta)
    {
        Run(TweenClock.Normal, delta);
        Run(TweenClock.Unscaled, unscaledDelta);
    }

    internal static void Reset()
    {
        KillAll(complete: false);
        Sweep();
    }

    internal static void SetId(TweenState tween, TweenId id)
    {
        Uncount(tween);
        tween.Id = id;
        if (tween.Owner is null) CollectionsMarshal.GetValueRefOrAddDefault(CountOfId, id, out _)++;
    }

    /// <summary>Marks a tween as over. It is no longer found by its id.</summary>
    internal static void End(TweenState tween)
    {
        if (tween.IsOver) return;
        tween.IsOver = true;
        if (tween.Owner is null) Uncount(tween);
    }

    /// <summary>Makes a tween a step of a sequence, which runs it from now on.</summary>
    internal static void MoveInto(TweenState step, TweenState sequence)
    {
        Uncount(step);
        step.Id = default;
        step.Owner = sequence;
    }

    internal static void Kill(TweenState tween, bool complete)
    {
        End(tween);
        if (complete && tween.Loops >= 0) Complete([tween]);
    }

    private static Tween Value(Vector4 from, Vector4 to, float seconds, object set, TweenWrite write)
    {
        var tween = New(TweenKind.Value, set);
        tween.From = from;
        tween.To = to;
        tween.Seconds = seconds;
        tween.Write = write;
        return new Tween(tween);
    }

    private static TweenState New(TweenKind kind, object? subject)
    {
        if (!Unused.TryPop(out var tween)) (tween = new TweenState()).Clear();
        tween.Kind = kind;
        tween.Subject = subject;
        Running.Add(tween);
        return tween;
    }

    private static void Run(TweenClock clock, float delta)
    {
        depth++;
        // Tweens that are made by the others begin with the next update.
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = Running[i];
            if (!tween.IsOver && tween.Clock == clock && tween.Owner is null) tween.Advance(delta);
        }
        depth--;
        if (depth == 0) Sweep();
    }

    private static void Kill(TweenId id, bool complete)
    {
        if (CountOfId.ContainsKey(id)) Kill(static (tween, id) => tween.Id == id, id, complete);
    }

    /// <summary>Ends all matching tweens before the first of them calls back.</summary>
    private static void Kill(Func<TweenState, TweenId, bool> matches, TweenId id, bool complete)
    {
        List<TweenState>? completed = null;
        foreach (var tween in Running)
        {
            if (tween.IsOver || tween.Owner is not null || !matches(tween, id)) continue;
            End(tween);
            if (complete && tween.Loops >= 0) (completed ??= []).Add(tween);
        }
        if (completed is not null) Complete(completed);
    }

    private static void Complete(List<TweenState> tweens)
    {
        depth++;
        foreach (var tween in tweens) tween.Complete();
        depth--;
    }

    private static void SetPaused(TweenId id, bool isPaused)
    {
        if (!CountOfId.ContainsKey(id)) return;
        foreach (var tween in Running)
        {
            if (!tween.IsOver && tween.Id == id) tween.IsPaused = isPaused;
        }
    }

    private static bool IsPlaying(TweenId id)
    {
        if (!CountOfId.ContainsKey(id)) return false;
        foreach (var tween in Running)
        {
            if (!tween.IsOver && !tween.IsPaused && tween.Id == id) return true;
        }
        return false;
    }

    private static void Uncount(TweenState tween)
    {
        if (tween.Id == default) return;
        ref var count = ref CollectionsMarshal.GetValueRefOrNullRef(CountOfId, tween.Id);
        if (--count == 0) CountOfId.Remove(tween.Id);
    }

    /// <summary>Removes tweens that are over, and keeps them for reuse.</summary>
    private static void Sweep()
    {
        var kept = 0;
        for (var i = 0; i < Running.Count; i++)
        {
            var tween = Running[i];
            if (tween.Owner is not null) continue;
            if (tween.IsOver) Ended.Add(tween);
            else Running[kept++] = tween;
        }
        Running.RemoveRange(kept, Running.Count - kept);
        foreach (var tween in Ended) Recycle(tween);
        Ended.Clear();
    }

    private static void Recycle(TweenState tween)
    {
        foreach (var step in tween.Steps) Recycle(step);
        tween.Clear();
        Unused.Push(tween);
    }
}
