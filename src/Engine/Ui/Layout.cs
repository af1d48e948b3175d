namespace Engine;

/// <summary>
/// Finds places and sizes. Whoever reads one gets the right one at once; the rest is laid out before the frame is drawn.
/// </summary>
public static class Layout
{
    /// <summary>After so many rounds of elements that change each other's sizes the rest waits for the next frame.</summary>
    private const int MostRounds = 8;

    private static readonly Dictionary<Type, bool> Listeners = [];
    private static readonly List<UIElement> Resized = [];

    /// <summary>Another number after every change.</summary>
    internal static int State { get; private set; }

    /// <summary>Lays out everything that can be seen, and tells those whose size is another one now.</summary>
    public static void Update()
    {
        foreach (var canvas in UICanvas.InOrder) canvas.FollowScreen();
        for (var round = 0; round < MostRounds; round++)
        {
            foreach (var canvas in UICanvas.InOrder) canvas.Element.SettleBelow(null);
            if (Resized.Count == 0) return;
            TellResized();
        }
    }

    internal static void Change() => State++;

    /// <summary>The size of an element changed: its components hear of it when everything is in its place.</summary>
    internal static void Tell(UIElement element)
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

    private static void TellResized()
    {
        var count = Resized.Count;
        for (var i = 0; i < count; i++)
        {
            var element = Resized[i];
            for (var k = 0; k < element.Object.Components.Count; k++)
            {
                var component = element.Object.Components[k];
                if (component.IsRunning && Listens(component.GetType())) Lifecycle.Call(component, static one => one.WhenSizeChanged());
            }
        }
        Resized.RemoveRange(0, count);
    }

    private static bool Listens(Type type) => Listeners.TryGetValue(type, out var listens)
        ? listens
        : Listeners[type] = Lifecycle.Answers(type, nameof(Component.WhenSizeChanged));
}
