namespace Core;

/// <summary>What waits in a pool, oldest first. While the global timer runs, what has waited too long is dropped.</summary>
/// <param name="most">Whatever comes on top of this many is dropped at once.</param>
/// <param name="step">The most that one look at the line drops.</param>
/// <param name="interval">Milliseconds between two looks.</param>
/// <param name="patience">How long things may wait, by how many there are.</param>
internal sealed class WaitingLine<T>(int most, int step, long interval, Func<int, long> patience) where T : class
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
            if (line.Count >= most) return;
            line.Enqueue((item, (long)ZTimer.GloabalTimer.Now));
            if (trimTimer == 0) trimTimer = ZTimer.GloabalTimer.Schedule(trim ??= Trim, (ulong)interval, (ulong)interval);
        }
    }

    private void Trim()
    {
        lock (gate)
        {
            var now = (long)ZTimer.GloabalTimer.Now;
            for (var dropped = 0; dropped < Math.Min(line.Count, step) && now - line.Peek().Since >= patience(line.Count); dropped++) line.Dequeue();
            if (line.Count < line.Capacity * 2 / 5) line.TrimExcess(Math.Max(line.Capacity / 2, 8));
            if (line.Count == 0) ZTimer.GloabalTimer.Cancel(ref trimTimer);
        }
    }
}
