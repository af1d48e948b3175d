namespace Core;

/// <summary>
/// The unused objects of a pool, oldest first. A timer could drop those that stay unused for too long, but the game never updates it: see
/// <see cref="ZTimer.GloabalTimer"/>.
/// </summary>
/// <param name="max">Maximum number of objects that are kept.</param>
/// <param name="step">Maximum number of objects that are dropped at once.</param>
/// <param name="interval">Milliseconds between two checks for objects to drop.</param>
/// <param name="idleTime">Returns the milliseconds that an object may stay unused, for a given number of objects.</param>
internal sealed class IdleQueue<T>(int max, int step, long interval, Func<int, long> idleTime) where T : class
{
    private readonly Lock gate = new();
    private readonly Queue<(T Item, long AddTime)> items = new(8);
    private Action? trim;
    private ulong trimTimer;

    public int Count => items.Count;

    public T? Take()
    {
        lock (gate) return items.TryDequeue(out var oldest) ? oldest.Item : null;
    }

    public void Add(T item)
    {
        lock (gate)
        {
            if (items.Count >= max) return;
            items.Enqueue((item, (long)ZTimer.GloabalTimer.Now));
            if (trimTimer == 0) trimTimer = ZTimer.GloabalTimer.Schedule(trim ??= Trim, (ulong)interval, (ulong)interval);
        }
    }

    private void Trim()
    {
        lock (gate)
        {
            var now = (long)ZTimer.GloabalTimer.Now;
            // At most half of the objects are dropped at once, rounded up.
            var maxDropped = Math.Min((items.Count + 1) / 2, step);
            for (var i = 0; i < maxDropped && now - items.Peek().AddTime >= idleTime(items.Count); i++) items.Dequeue();
            var isMostlyEmpty = items.Count < items.Capacity * 2 / 5;
            if (isMostlyEmpty) items.TrimExcess(Math.Max(items.Capacity / 2, 8));
            if (items.Count == 0) ZTimer.GloabalTimer.Cancel(ref trimTimer);
        }
    }
}
