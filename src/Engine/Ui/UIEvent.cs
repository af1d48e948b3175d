namespace Engine;

/// <summary>An event of a control or a cell. It calls the handler that the layout names, then the listeners that code has added.</summary>
public sealed class UIEvent
{
    private Action[] listeners = [];
    private UIHandler? handler;
    private Component? owner;

    public void Add(Action listener) => listeners = [.. listeners, listener];

    public void Remove(Action listener) => listeners = [.. listeners.Where(other => other != listener)];

    /// <summary>Removes the listeners that code has added. The handler of the layout stays.</summary>
    public void Clear() => listeners = [];

    /// <param name="source">Object on which the event happened. A handler may take it as its argument, or the list row or cell that contains it.</param>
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
        foreach (var listener in listeners) Host.RunSafely(listener, source.Name);
    }

    internal void Bind(Component newOwner, UIHandler newHandler)
    {
        owner = newOwner;
        handler = newHandler;
    }

    /// <summary>Returns the event for a copy of the control. Its handler is called on the copy of the owner; listeners are not taken over.</summary>
    internal UIEvent CopyFor(Dictionary<object, object> copies)
    {
        var copy = new UIEvent();
        if (handler is not null && owner is not null) copy.Bind((Component)copies.GetValueOrDefault(owner, owner), handler);
        return copy;
    }
}
