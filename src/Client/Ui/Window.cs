namespace Client;

/// <summary>Opens, closes and hides the window of a class. At most one window of each class is open at a time.</summary>
public static class Window<T> where T : WindowComponent, new()
{
    private static InstantiateTask<SceneObject>? task;
    private static T? instance;
    private static Action? onOpen, onClose;

    static Window() => WindowManager.RegisterWindow(typeof(T).Name, Close);

    /// <summary>Runs once, when the next window of this class has opened.</summary>
    public static Action? OnOpen { set => onOpen = value; }

    /// <summary>Runs once, when the window closes. Hiding does not count.</summary>
    public static Action? OnClose { set => onClose = value; }

    public static T? Instance => instance.OrNull();

    public static bool Exist => Instance is not null;

    /// <summary>Loads and opens a new window, which replaces one that is open. Windows open one after the other, in the order of these calls.</summary>
    /// <param name="bind">Called with the new window, to fill it.</param>
    public static InstantiateTask<SceneObject> OpenAsync(Action<T> bind) => LoadAsync(() => bind(instance!));

    public static InstantiateTask<SceneObject> OpenAsync(Action whenOpen) => LoadAsync(whenOpen);

    public static InstantiateTask<SceneObject> OpenAsync() => LoadAsync();

    public static InstantiateTask<SceneObject> LoadAsync(Action? whenOpen = null)
    {
        var load = NewLoad(whenOpen);
        WindowManager.EnqueueLoad(load);
        return load;
    }

    /// <summary>Opens a new window within this call, without queueing it: a backdrop must appear in the same frame as its window.</summary>
    /// <param name="bind">Called with the new window, to fill it.</param>
    public static void OpenNow(Action<T> bind) => NewLoad(() => bind(instance!)).RunNow();

    /// <summary>Closes the open window. A window that is still loading is not affected and opens later.</summary>
    /// <param name="triggerAction">Whether <see cref="OnClose"/> runs. It is removed in any case.</param>
    public static void Close(bool triggerAction = true)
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
        }, start: false);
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
        // The window has all its content now, so a guide that waits for it can point at its elements.
        if (Instance is { } open) GuideManager.Instance.OnWindowOpened(open.Transform);
    }

    /// <summary>Destroys the open window, if any, and releases its layout.</summary>
    private static void Drop()
    {
        task?.Cancel();
        task = null;
        var window = Instance;
        instance = null;
        window?.UnInit();
    }
}
