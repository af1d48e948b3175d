namespace Core;

/// <summary>
/// Runs callbacks after a delay. Its time counts milliseconds and only advances in <see cref="Update"/>. Eight wheels of 256
/// slots hold the callbacks: a slot of the first wheel spans one millisecond, and a slot of each further wheel 256 times as
/// much as one of the wheel before. A callback moves down from wheel to wheel as its time comes nearer.
/// </summary>
public sealed class ZTimer
{
    private const int Levels = 8, LevelBits = 8, Slots = 256, Mask = Slots - 1;

    /// <summary>Maximum number of callbacks that a slot runs at once; the rest waits for the next update.</summary>
    private const int MaxRunsPerSlot = 256;

    private readonly Lock gate = new();
    private readonly Dictionary<ulong, ZTimerEvent> scheduled = new(1024);

    /// <summary>The first event of each slot.</summary>
    private readonly ZTimerEvent?[] fronts = new ZTimerEvent?[Levels * Slots];

    private ulong lastToken;

    /// <summary>Milliseconds that <see cref="Update"/> still has to run.</summary>
    private ulong remaining;

    /// <summary>Whether the current millisecond is not finished, because a slot has reached <see cref="MaxRunsPerSlot"/>.</summary>
    private bool insideTick;

    public ZTimer(ulong now) => Now = now;

    /// <summary>The timer of the object pools. The game never calls its <see cref="Update"/>, so the pools keep their unused objects.</summary>
    public static ZTimer GloabalTimer { get; } = new((ulong)(DateTime.Now.Ticks / TimeSpan.TicksPerMillisecond));

    public ulong Now { get; private set; }

    public bool IsInited { get; private set; } = true;

    /// <param name="callback">The method to call.</param>
    /// <param name="delta">Milliseconds to the first run; 0 counts as 1.</param>
    /// <param name="loopInterval">Milliseconds between further runs; 0 for a single one.</param>
    /// <returns>Token with which <see cref="Cancel"/> cancels the callback; 0 after <see cref="UnInit"/>.</returns>
    public ulong Schedule(Action callback, ulong delta, ulong loopInterval) => Add(new TimerCall0(callback), delta, loopInterval);

    public ulong Schedule<T>(Action<T> callback, T data, ulong delta, ulong loopInterval) =>
        Add(new TimerCall1<T>(callback, data), delta, loopInterval);

    public ulong Schedule<T1, T2>(Action<T1, T2> callback, T1 data1, T2 data2, ulong delta, ulong loopInterval) =>
        Add(new TimerCall2<T1, T2>(callback, data1, data2), delta, loopInterval);

    public ulong Schedule<T1, T2, T3>(Action<T1, T2, T3> callback, T1 data1, T2 data2, T3 data3, ulong delta, ulong loopInterval) =>
        Add(new TimerCall3<T1, T2, T3>(callback, data1, data2, data3), delta, loopInterval);

    public ulong Schedule<T1, T2, T3, T4>(
        Action<T1, T2, T3, T4> callback, T1 data1, T2 data2, T3 data3, T4 data4, ulong delta, ulong loopInterval) =>
        Add(new TimerCall4<T1, T2, T3, T4>(callback, data1, data2, data3, data4), delta, loopInterval);

    /// <summary>Cancels a callback that was scheduled, and sets the token to 0.</summary>
    public void Cancel(ref ulong token)
    {
        if (!IsInited || token == 0) return;
        lock (gate)
        {
            if (scheduled.Remove(token, out var timerEvent))
            {
                Unlink(timerEvent);
                timerEvent.Recycle();
            }
        }
        token = 0;
    }

    /// <summary>Advances the time millisecond by millisecond, and runs the callbacks that are due.</summary>
    public void Update(ulong deltaMs)
    {
        remaining += deltaMs;
        while (remaining > 0 && IsInited)
        {
            if (!insideTick) Now++;
            insideTick = true;
            if (!RunTick()) return;
            insideTick = false;
            remaining--;
        }
    }

    /// <summary>Stops the timer for good and cancels all its callbacks.</summary>
    public void UnInit()
    {
        lock (gate)
        {
            IsInited = false;
            foreach (var timerEvent in scheduled.Values)
            {
                Unlink(timerEvent);
                timerEvent.Recycle();
            }
            scheduled.Clear();
            Now = 0;
        }
    }

    private ulong Add<TCall>(TCall call, ulong delta, ulong loopInterval) where TCall : struct, ITimerCall
    {
        if (!IsInited) return 0;
        var timerEvent = ZTimerEvent<TCall>.Rent(call);
        lock (gate)
        {
            timerEvent.Token = ++lastToken;
            timerEvent.Interval = loopInterval;
            scheduled.Add(timerEvent.Token, timerEvent);
            Place(timerEvent, delta);
            return timerEvent.Token;
        }
    }

    /// <summary>Runs the slots that this millisecond reaches, slowest wheel first. False when a slot has reached its limit of callbacks.</summary>
    private bool RunTick()
    {
        // A wheel reaches its next slot when all wheels before it are back at their first one: the time then ends with 8 zero bits for each of them.
        var level = Math.Min(BitOperations.TrailingZeroCount(Now) / LevelBits, Levels - 1);
        for (; level >= 0; level--)
        {
            if (!RunSlot(level)) return false;
        }
        return true;
    }

    private bool RunSlot(int level)
    {
        var slot = SlotAt(level, 0);
        var runs = 0;
        while (TakeFront(slot) is { } timerEvent)
        {
            if (timerEvent.Due > Now)
            {
                lock (gate) Place(timerEvent, timerEvent.Due - Now);
                continue;
            }
            Run(timerEvent);
            if (++runs == MaxRunsPerSlot) return false;
        }
        return true;
    }

    private void Run(ZTimerEvent timerEvent)
    {
        var token = timerEvent.Token;
        try
        {
            timerEvent.Execute();
        }
        catch (Exception e)
        {
            LogHelper.LogErrorFormat("A timer failed: {0}", e);
        }
        lock (gate)
        {
            // The callback may have cancelled its timer, and the event may already serve another one.
            if (timerEvent.Token != token) return;
            if (timerEvent.Interval != 0)
            {
                Place(timerEvent, timerEvent.Interval);
                return;
            }
            scheduled.Remove(token);
            timerEvent.Recycle();
        }
    }

    /// <summary>Returns the index of the slot that a wheel reaches after this number of its own steps.</summary>
    private int SlotAt(int level, ulong steps) => level * Slots + (int)(((Now >> (LevelBits * level)) + steps) & Mask);

    private void Place(ZTimerEvent timerEvent, ulong delta)
    {
        var steps = Math.Max(delta, 1);
        timerEvent.Due = Now + steps;
        var level = 0;
        // Looks for the first wheel that reaches so far. Each wheel takes a step when the one before it ends a round, and the present round has begun already.
        for (; steps > Mask && level < Levels - 1; level++)
        {
            var stepsInThisRound = (Now >> (LevelBits * level)) & Mask;
            steps = (steps + stepsInThisRound) >> LevelBits;
        }
        timerEvent.Slot = SlotAt(level, steps);
        timerEvent.Next = fronts[timerEvent.Slot];
        if (timerEvent.Next is not null) timerEvent.Next.Previous = timerEvent;
        fronts[timerEvent.Slot] = timerEvent;
    }

    private ZTimerEvent? TakeFront(int slot)
    {
        lock (gate)
        {
            var timerEvent = fronts[slot];
            if (timerEvent is not null) Unlink(timerEvent);
            return timerEvent;
        }
    }

    private void Unlink(ZTimerEvent timerEvent)
    {
        if (timerEvent.Slot < 0) return;
        if (timerEvent.Previous is not null) timerEvent.Previous.Next = timerEvent.Next;
        else fronts[timerEvent.Slot] = timerEvent.Next;
        if (timerEvent.Next is not null) timerEvent.Next.Previous = timerEvent.Previous;
        timerEvent.Previous = null;
        timerEvent.Next = null;
        timerEvent.Slot = -1;
    }
}
