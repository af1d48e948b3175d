namespace Client;

/// <summary>The one window of a class, if it is open.</summary>
public static class Window<T> where T : WindowComponent, new()
{
    private static InstantiateTask<SceneObject>? task;
    private static T? instance;
    private static Action? onOpen, onClose;

    static Window() => WindowManager.Meet(typeof(T).Name, Close);

    /// <summary>Runs once, when the next one has opened.</summary>
    public static Action? OnOpen { set => onOpen = value; }

    /// <summary>Runs once, when it is closed for good.</summary>
    public static Action? OnClose { set => onClose = value; }

    public static T? Instance => instance.OrNone();

    public static bool Exist => Instance is not null;

    /// <summary>Opens a new one, which replaces an open one. Windows open one after the other, in the order in which they were asked for.</summary>
    /// <param name="bind">Fills the new window.</param>
    public static InstantiateTask<SceneObject> OpenAsync(Action<T> bind) => LoadAsync(() => bind(instance!));

    public static InstantiateTask<SceneObject> OpenAsync(Action whenOpen) => LoadAsync(whenOpen);

    public static InstantiateTask<SceneObject> OpenAsync() => LoadAsync();

    public static InstantiateTask<SceneObject> LoadAsync(Action? whenOpen = null)
    {
        var load = NewLoad(whenOpen);
        WindowManager.EnqueueLoad(load);
        return load;
    }

    /// <summary>Opens a new one within this call, whatever else waits to open: what lies behind a window has to be there with it.</summary>
    /// <param name="bind">Fills the new window.</param>
    public static void OpenNow(Action<T> bind) => NewLoad(() => bind(instance!)).RunNow();

    /// <summary>Closes the open window. One that is still being loaded is not affected and opens later.</summary>
    /// <param name="triggerAction">Whether <see cref="OnClose"/> runs; it is forgotten in any case.</param>
    public static void Close(bool triggerAction)
    {
        Drop();
        onOpen = null;
        if (triggerAction) OneShot.Run(ref onClose);
        else onClose = null;
    }

    public static void Show()
    {
        if (Instance is not { } window) return;
        UIExtensions.ShowCanvasGroup(window);
        window.OnShow();
    }

    /// <summary>Makes the window invisible and lets touches through. It stays open and up to date.</summary>
    public static void Hide()
    {
        if (Instance is not { } window) return;
        UIExtensions.HideCanvasGroup(window);
        window.OnHide();
    }

    private static InstantiateTask<SceneObject> NewLoad(Action? whenOpen)
    {
        var address = typeof(T).Name;
        InstantiateTask<SceneObject> load = null!;
        load = TaskManager.NewInstantiateTask<SceneObject>(() => ContentStore.Load<SceneObject>(address), (_, layout) =>
        {
            try
            {
                if (layout is null) LogHelper.LogError("There is no layout for " + address);
                else Create(load, layout, whenOpen);
            }
            finally
            {
                WindowManager.LoadNext(load);
            }
        }, false);
        return load;
    }

    private static void Create(InstantiateTask<SceneObject> load, SceneObject layout, Action? whenOpen)
    {
        Drop();
        task = load;
        var order = layout.GetOrAdd<T>().OrderLayer;
        instance = UIExtensions.InstantiateLocal(layout, WindowManager.RootOf(order).Object).Get<T>()!;
        instance.Init();
        whenOpen?.Invoke();
        OneShot.Run(ref onOpen);
        // All that it shows is there now. A guide may have waited for it.
        if (Instance is { } open) GuideManager.Instance.OnWindowOpened(open.Transform);
    }

    /// <summary>Closes an open one and gives its layout back.</summary>
    private static void Drop()
    {
        task?.Cancel();
        task = null;
        var window = Instance;
        instance = null;
        window?.UnInit();
    }
}
