namespace Engine;

/// <summary>
/// Works out the positions and sizes of elements. Code that reads them always gets current values; the rest is laid out before the frame is drawn.
/// </summary>
public static class Layout
{
    /// <summary>Largest number of passes in a frame. If elements still change each other's sizes after that, the rest waits for the next frame.</summary>
    private const int MaxPasses = 8;

    private static readonly Dictionary<Type, bool> Listeners = [];
    private static readonly List<UIElement> Resized = [];

    /// <summary>Number that rises with every change that affects the layout.</summary>
    internal static int Version { get; private set; }

    /// <summary>Lays out everything that can be seen, and notifies components whose element has a new size.</summary>
    public static void Update()
    {
        foreach (var canvas in UICanvas.InOrder) canvas.FollowScreen();
        for (var pass = 0; pass < MaxPasses; pass++)
        {
            foreach (var canvas in UICanvas.InOrder) canvas.Element.LayOutBelow(null);
            if (Resized.Count == 0) return;
            NotifyResized();
        }
    }

    internal static void Invalidate() => Version++;

    /// <summary>Remembers an element with a new size. Its components are notified when everything is laid out.</summary>
    internal static void QueueResized(UIElement element)
    {
        var components = element.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (!Listens(components[i].GetType())) continue;
            Resized.Add(element);
            return;
        }
    }

    internal static void Reset() => Resized.Clear();

    private static void NotifyResized()
    {
        var count = Resized.Count;
        for (var i = 0; i < count; i++)
        {
            var element = Resized[i];
            for (var k = 0; k < element.Object.Components.Count; k++)
            {
                var component = element.Object.Components[k];
                if (component.IsRunning && Listens(component.GetType())) Lifecycle.Call(component, static target => target.WhenSizeChanged());
            }
        }
        Resized.RemoveRange(0, count);
    }

    private static bool Listens(Type type) => Listeners.TryGetValue(type, out var listens)
        ? listens
        : Listeners[type] = Lifecycle.Overrides(type, nameof(Component.WhenSizeChanged));
}
