using System.Reflection;

namespace Client;

/// <summary>Opens and closes windows by the names of their classes. Names in tables that have no class yet count as features that are not open.</summary>
public static class NamedWindow
{
    private static readonly Dictionary<string, Handle?> Handles = [];

    public static bool Exists(string name) => Find(name) is not null;

    public static bool IsOpen(string name) => Find(name)?.Instance is not null;

    /// <param name="name">Name of the window's class.</param>
    /// <param name="whenOpen">Called with the new window, once it is open.</param>
    public static void Open(string name, Action<WindowComponent>? whenOpen = null)
    {
        if (Find(name) is { } window) window.Open(whenOpen);
        else Tip(Refusal.NotOpen);
    }

    /// <summary>Opens a window within this call, without queueing it: a backdrop must appear in the same frame as its window.</summary>
    public static void OpenNow(string name, Action<WindowComponent> whenOpen) => Find(name)!.OpenNow(whenOpen);

    /// <summary>Hides a window and opens another one instead. The first one comes back when the second closes.</summary>
    /// <param name="host">The window to hide.</param>
    /// <param name="name">Name of the class of the new window.</param>
    /// <param name="method">Name of a method to call on the new window; empty for none.</param>
    /// <param name="values">Arguments of that method.</param>
    public static void OpenInPlaceOf(WindowComponent host, string name, string method = "", params object[] values)
    {
        if (Find(name) is { } window) window.OpenInPlaceOf(host, opened =>
        {
            if (method != "") Call(opened, method, values);
        });
        else Tip(Refusal.NotOpen);
    }

    /// <summary>Opens a window and then calls one of its methods, such as "Bind" with what the window is to show.</summary>
    public static void Open(string name, string method, params object[] values) =>
        Open(name, window => Call(window, method, values));

    /// <summary>Calls a method of the window. Does nothing when the window is not open.</summary>
    public static void Call(string name, string method, params object[] values)
    {
        if (Find(name)?.Instance is { } window) Call(window, method, values);
    }

    /// <summary>Closes the window and runs the action that was set for its end.</summary>
    public static void Close(string name) => Find(name)?.Close();

    /// <summary>Makes the window invisible until <see cref="Show"/> is called. Does nothing when it is not open.</summary>
    public static void Hide(string name) => Find(name)?.Hide();

    public static void Show(string name) => Find(name)?.Show();

    private static void Call(WindowComponent window, string method, params object[] values) =>
        window.GetType().GetMethod(method)!.Invoke(window, values);

    private static Handle? Find(string name)
    {
        if (Handles.TryGetValue(name, out var handle)) return handle;
        var type = Assembly.GetExecutingAssembly().GetType($"{nameof(Client)}.{name}");
        return Handles[name] = type is null ? null : (Handle)Activator.CreateInstance(typeof(Handle<>).MakeGenericType(type))!;
    }

    private abstract class Handle
    {
        public abstract WindowComponent? Instance { get; }

        public abstract void Open(Action<WindowComponent>? whenOpen);

        public abstract void OpenNow(Action<WindowComponent> whenOpen);

        public abstract void OpenInPlaceOf(WindowComponent host, Action<WindowComponent> whenOpen);

        public abstract void Close();

        public abstract void Hide();

        public abstract void Show();
    }

    private sealed class Handle<T> : Handle where T : WindowComponent, new()
    {
        public override WindowComponent? Instance => Window<T>.Instance;

        public override void Open(Action<WindowComponent>? whenOpen)
        {
            if (whenOpen is null) Window<T>.OpenAsync();
            else Window<T>.OpenAsync(window => whenOpen(window));
        }

        public override void OpenNow(Action<WindowComponent> whenOpen) => Window<T>.OpenNow(whenOpen);

        public override void OpenInPlaceOf(WindowComponent host, Action<WindowComponent> whenOpen) => host.OpenInPlace<T>(whenOpen);

        public override void Close() => Window<T>.Close();

        public override void Hide() => Window<T>.Hide();

        public override void Show() => Window<T>.Show();
    }
}
