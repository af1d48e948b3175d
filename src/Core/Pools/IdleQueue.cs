namespace Core;

/// <summary>The unused objects of a pool, oldest first. While the global timer is updated, objects that stay unused for too long are dropped.</summary>
/// <param name="max">Maximum number of objects that are kept.</param>
/// <param name="step">Maximum number of objects that are dropped at once.</param>
/// <param name="interval">Milliseconds between two checks for objects to drop.</param>
/// <param name="idleTime">Returns the milliseconds that an object may stay unused, for a given number of objects.</param>
internal sealed class IdleQueue<T>(int max, int step, long interval, Func<int, long> idleTime) where T : class
{
    private readonly Lock gate = new();
    private readonly Queue<(T Item, long Since)> line = new(8);
    private Action? trim;
    private ulong trimTimer;

    public int Count => line.Count;

    public T? Take()
    {
        lock (gate) return line.TryDequeue(out var oldest) ? oldest.Item : null;
    }

    public void Add(T item)
    {
        lock (gate)
        {
            if (line.Count >= max) return;
            line.Enqueue((item, (long)ZTimer.GloabalTimer.Now));
            if (trimTimer == 0) trimTimer = ZTimer.GloabalTimer.Schedule(trim ??= Trim, (ulong)interval, (ulong)interval);
        }
    }

    private void Trim()
    {
        lock (gate)
        {
            var now = (long)ZTimer.GloabalTimer.Now;
            for (var dropped = 0; dropped < Math.Min(line.Count, step) && now - line.Peek().Since >= idleTime(line.Count); dropped++) line.Dequeue();
            if (line.Count < line.Capacity * 2 / 5) line.TrimExcess(Math.Max(line.Capacity / 2, 8));
            if (line.Count == 0) ZTimer.GloabalTimer.Cancel(ref trimTimer);
        }
    }
}
