using System.Reflection;

namespace Client;

/// <summary>Windows by the names of their classes, as tables give them. What has no window yet is closed for players too.</summary>
public static class NamedWindow
{
    private static readonly Dictionary<string, Handle?> Known = [];

    public static bool Exists(string name) => Find(name) is not null;

    public static bool IsOpen(string name) => Find(name)?.Instance is not null;

    /// <param name="name">Of the class.</param>
    /// <param name="whenOpen">Gets the new window.</param>
    public static void Open(string name, Action<WindowComponent>? whenOpen = null)
    {
        if (Find(name) is { } window) window.Open(whenOpen);
        else Tip(Refusal.NotOpen);
    }

    /// <summary>Opens a window within this call: what lies behind another one.</summary>
    public static void OpenNow(string name, Action<WindowComponent> whenOpen) => Find(name)!.OpenNow(whenOpen);

    /// <summary>Opens a window in the place of another one, which comes back when it closes.</summary>
    /// <param name="host">The other one.</param>
    /// <param name="name">Of the class.</param>
    /// <param name="then">One of its methods that is called, if any.</param>
    /// <param name="values">What that gets.</param>
    public static void OpenInPlaceOf(WindowComponent host, string name, string then = "", params object[] values)
    {
        if (Find(name) is { } window) window.OpenInPlaceOf(host, opened =>
        {
            if (then != "") Call(opened, then, values);
        });
        else Tip(Refusal.NotOpen);
    }

    /// <summary>Opens a window and then calls one of its methods: "Bind" with what it shows.</summary>
    public static void Open(string name, string then, params object[] values) =>
        Open(name, window => Call(window, then, values));

    /// <summary>Calls a method of an open window.</summary>
    public static void Call(string name, string method, params object[] values)
    {
        if (Find(name)?.Instance is { } window) Call(window, method, values);
    }

    /// <summary>With what was to happen when it closes.</summary>
    public static void Close(string name) => Find(name)?.Close();

    /// <summary>Unseen until <see cref="Show"/>, if it is open.</summary>
    public static void Hide(string name) => Find(name)?.Hide();

    public static void Show(string name) => Find(name)?.Show();

    private static void Call(WindowComponent window, string method, params object[] values) =>
        window.GetType().GetMethod(method)!.Invoke(window, values);

    private static Handle? Find(string name)
    {
        if (Known.TryGetValue(name, out var known)) return known;
        var type = Assembly.GetExecutingAssembly().GetType($"{nameof(Client)}.{name}");
        return Known[name] = type is null ? null : (Handle)Activator.CreateInstance(typeof(Handle<>).MakeGenericType(type))!;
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

        public override void Close() => Window<T>.Close(true);

        public override void Hide() => Window<T>.Hide();

        public override void Show() => Window<T>.Show();
    }
}
