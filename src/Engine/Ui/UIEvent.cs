namespace Engine;

/// <summary>Something that happens to a control or a cell: the handler of its layout hears of it, then everybody who asked.</summary>
public sealed class UIEvent
{
    private Action[] listeners = [];
    private UIHandler? handler;
    private Component? owner;

    public void Add(Action listener) => listeners = [.. listeners, listener];

    public void Remove(Action listener) => listeners = [.. listeners.Where(one => one != listener)];

    /// <summary>Removes those that were added, not the handler of the layout.</summary>
    public void Clear() => listeners = [];

    /// <param name="source">Where it happened: handlers may ask for this object or for the row that it belongs to.</param>
    public void Raise(SceneObject source)
    {
        if (handler is not null && owner is { IsDestroyed: false })
        {
            try
            {
                handler.Call(owner, source);
            }
            catch (Exception exception)
            {
                Log.Fault(exception, $"{handler} of {owner.Object.Name}");
            }
        }
        foreach (var listener in listeners) Host.Guard(listener, source.Name);
    }

    internal void Bind(Component to, UIHandler by) => (owner, handler) = (to, by);

    /// <summary>The same for a copy: its handler is that of the copied owner.</summary>
    internal UIEvent CopyFor(Dictionary<object, object> twins)
    {
        var copy = new UIEvent();
        if (handler is not null && owner is not null) copy.Bind((Component)twins.GetValueOrDefault(owner, owner), handler);
        return copy;
    }
}
