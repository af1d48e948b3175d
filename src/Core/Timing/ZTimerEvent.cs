namespace Core;

/// <summary>A scheduled callback. Those of one slot form a linked list.</summary>
internal abstract class ZTimerEvent
{
    public ulong Token, Due, Interval;
    public ZTimerEvent? Previous, Next;

    /// <summary>Index of the slot, or -1 when the event is in none.</summary>
    public int Slot = -1;

    public abstract void Execute();

    /// <summary>Clears the event and returns it to its pool.</summary>
    public abstract void Recycle();
}

/// <summary>An event with its callback and arguments, which are kept in a struct so that nothing is boxed. Each type of struct has a pool of its own.</summary>
internal sealed class ZTimerEvent<TCall> : ZTimerEvent where TCall : struct, ITimerCall
{
    private static readonly ZPoolBucket<ZTimerEvent<TCall>> Pool = new(capacity: 64, useLock: true);
    private static readonly Func<ZTimerEvent<TCall>> Create = static () => new();

    private TCall call;

    public static ZTimerEvent<TCall> Rent(TCall call)
    {
        var timerEvent = Pool.Dequeue(Create);
        timerEvent.call = call;
        return timerEvent;
    }

    public override void Execute() => call.Run();

    public override void Recycle()
    {
        Token = 0;
        Due = 0;
        Interval = 0;
        call = default;
        Pool.Enqueue(this);
    }
}

internal interface ITimerCall
{
    void Run();
}

internal readonly record struct TimerCall0(Action Callback) : ITimerCall
{
    public void Run() => Callback();
}

internal readonly record struct TimerCall1<T>(Action<T> Callback, T Data) : ITimerCall
{
    public void Run() => Callback(Data);
}

internal readonly record struct TimerCall2<T1, T2>(Action<T1, T2> Callback, T1 Data1, T2 Data2) : ITimerCall
{
    public void Run() => Callback(Data1, Data2);
}

internal readonly record struct TimerCall3<T1, T2, T3>(Action<T1, T2, T3> Callback, T1 Data1, T2 Data2, T3 Data3) : ITimerCall
{
    public void Run() => Callback(Data1, Data2, Data3);
}

internal readonly record struct TimerCall4<T1, T2, T3, T4>(Action<T1, T2, T3, T4> Callback, T1 Data1, T2 Data2, T3 Data3, T4 Data4) : ITimerCall
{
    public void Run() => Callback(Data1, Data2, Data3, Data4);
}
