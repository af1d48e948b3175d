namespace Client;

/// <summary>The handlers of one event of one entity, in the order in which they subscribed.</summary>
public sealed class EventSlot
{
    private readonly List<IEventHandler?> handlers = new(4);

    /// <summary>Number of running loops over the handlers. A handler can raise the same event again.</summary>
    private int raisingDepth;

    private bool hasGaps;

    /// <summary>
    /// Number of handlers. While the event is being raised, it includes the gaps of removed handlers, and also new handlers, which are called as well.
    /// </summary>
    public int Count => handlers.Count;

    /// <summary>Null where a handler was removed while the event was being raised.</summary>
    public IEventHandler? this[int index] => handlers[index];

    public void Add(IEventHandler handler)
    {
        if (handlers.Contains(handler)) throw new ArgumentException("This handler listens to the event already");
        handlers.Add(handler);
    }

    public void Remove(IEventHandler handler)
    {
        var index = handlers.IndexOf(handler);
        if (index < 0) return;
        if (raisingDepth == 0)
        {
            handlers.RemoveAt(index);
            return;
        }
        handlers[index] = null;
        hasGaps = true;
    }

    /// <summary>Until the result is disposed, removed handlers leave a null behind, so that the indices stay as they are.</summary>
    public RaisingScope BeginRaising()
    {
        raisingDepth++;
        return new RaisingScope(this);
    }

    public void Clear()
    {
        // The entity may leave the scene while an event is being raised. The loop over the handlers then ends, since none is left.
        handlers.Clear();
        hasGaps = false;
    }

    private void EndRaising()
    {
        raisingDepth--;
        if (raisingDepth > 0 || !hasGaps) return;
        handlers.RemoveAll(static handler => handler is null);
        hasGaps = false;
    }

    public readonly struct RaisingScope(EventSlot slot) : IDisposable
    {
        public void Dispose() => slot.EndRaising();
    }
}
