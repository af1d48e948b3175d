namespace Client;

/// <summary>Keeps the layers of the interface, the open windows and the queue of windows that wait to open.</summary>
public sealed class WindowManager : SingletonMono<WindowManager>
{
    /// <summary>For <see cref="CloseAll"/>: the player stays in the hub, so its menu and the resource bar stay open.</summary>
    public const int StayInHub = 0;

    /// <summary>For <see cref="CloseAll"/>: the player leaves the hub, so its menu and the resource bar are closed too.</summary>
    public const int LeaveHub = 1;

    /// <summary>For <see cref="CloseAll"/>: keeps the current page of the hub and closes only what lies over it.</summary>
    public const int StayOnPage = 2;

    /// <summary>
    /// Windows that stay open while levels change, and the bars of the hub, which stay until the player leaves it: see <see cref="CloseAll"/>.
    /// </summary>
    private static readonly string[] PersistentWindows = [nameof(RequestWnd), nameof(LoadWnd), nameof(LoadingSingleWnd), nameof(LoadingTeamWnd)],
        Bars = [nameof(MenuWnd), nameof(ResourcesWnd)];

    /// <summary>
    /// Buttons that Escape may press, in this order: they close a window or skip what it shows. Others might start the next battle. "ButtonSkin" is the
    /// misspelled name of the button that skips the opening of a chest.
    /// </summary>
    private static readonly string[] CloseButtons = ["ButtonClose", "ButtonBack", "ButtonContinue", "ButtonSkin", "ButtonSkip", "ButtonExit"];

    private static readonly List<(string Name, Action<bool> Close)> Classes = [];
    private static readonly List<WindowComponent> Open = [];
    private static readonly Queue<LoadTask> Waiting = [];
    private static LoadTask? current;
    private static bool isStale;

    /// <summary>Whether a window has closed in this frame, or since the queue of windows was last empty.</summary>
    private static bool hasClosed;

    private static int lastOpenFrame;

    public static SceneObject UIRoot { get; private set; } = null!;

    // Parents of the windows on each layer, see EWindowOrder.
    public static UIElement RootBackground { get; private set; } = null!;

    public static UIElement RootHUD { get; private set; } = null!;

    public static UIElement RootDamagePopup { get; private set; } = null!;

    public static UIElement RootNavigation { get; private set; } = null!;

    public static UIElement RootUI1 { get; private set; } = null!;

    public static UIElement RootUI2 { get; private set; } = null!;

    public static UIElement RootMessage { get; private set; } = null!;

    public static UIElement RootError { get; private set; } = null!;

    public static UIElement RootIndicator { get; private set; } = null!;

    public static UIElement RootLoading { get; private set; } = null!;

    /// <summary>Converts points of the screen to positions on the canvases.</summary>
    public static SceneCamera UICamera { get; private set; } = null!;

    /// <summary>Active only while the camera of the preview models is.</summary>
    public static SceneCamera UIBackCamera { get; private set; } = null!;

    /// <summary>
    /// <see cref="UICanvas.Match"/> of all canvases with windows: 0 fits their width to the screen; 1, for nearly square screens, their height.
    /// </summary>
    public static float Match
    {
        get
        {
            var width = Device.ScreenSize.X;
            var height = Device.ScreenSize.Y;
            var isNearlySquare = MathF.Max(width, height) <= 1.5f * MathF.Min(width, height);
            return isNearlySquare ? 1 : 0;
        }
    }

    public static IReadOnlyList<WindowComponent> OpenWindows => Open;

    /// <summary>Whether a window is loading or waits to open. Guides and hints start only when all windows are there.</summary>
    public static bool IsOpening => current is not null;

    /// <summary>
    /// Whether the last frame should stay on the screen, because windows are changing: one was just opened and has no layout yet, or one was closed and the
    /// next is still loading.
    /// </summary>
    public static bool IsUnsettled => Clock.Frame - lastOpenFrame is 0 or 1 || hasClosed && IsOpening || TaskManager.HasDelayedAction;

    /// <summary>Raised after all windows have been refreshed. Prices and amounts that update themselves subscribe to it.</summary>
    internal static event Action? Refreshed;

    /// <summary>Creates the layers. Called once when the program starts, before any window opens.</summary>
    public static void Init()
    {
        Open.Clear();
        Waiting.Clear();
        current = null;
        TemplateReader.Register(typeof(WindowManager).Assembly);
        UI.Localise = LanguageManager.Instance.GetValue;
        UI.FontOfLanguage = static () => LanguageManager.Instance.LanguageType switch
        {
            EnLanguageType.HK => "hong-kong",
            EnLanguageType.KR => "korean",
            EnLanguageType.JP => "japanese",
            _ => "chinese",
        };
        UI.PlaySound = static name => AudioPoolManager.Instance.PlaySound($"snd/{name}");
        LanguageManager.Instance.ActionUpdateLanguage -= ChangeLanguage;
        LanguageManager.Instance.ActionUpdateLanguage += ChangeLanguage;
        UIRoot = AssetLoader.Instance.InstantiateSync("rig/window", Instance.Transform)!;
        RootBackground = Layer("RootBackground");
        RootHUD = Layer("RootHUD");
        RootDamagePopup = Layer("RootDamagePopup");
        RootNavigation = Layer("RootNavigation");
        RootUI1 = Layer("RootUI1");
        RootUI2 = Layer("RootUI2");
        RootMessage = Layer("RootMessage");
        RootError = Layer("RootError");
        RootIndicator = Layer("RootIndicator");
        RootLoading = Layer("RootLoading");
        UICamera = UIExtensions.FindChildComponent<SceneCamera>(UIRoot, "UICamera")!;
        UIBackCamera = UIExtensions.FindChildComponent<SceneCamera>(UIRoot, "UIBackCamera")!;
        foreach (var canvas in UIRoot.GetAll<UICanvas>()) canvas.Match = Match;
        PlayerManager.Instance.Changed = RefreshSoon;
    }

    public static void Register(WindowComponent window)
    {
        Open.Add(window);
        lastOpenFrame = Clock.Frame;
    }

    public static void Unregister(WindowComponent window)
    {
        Open.Remove(window);
        hasClosed = true;
    }

    /// <summary>Returns the first open window of that name, or null. The guide uses it to point at elements of the window.</summary>
    public static Transform? FindWindow(string name) => Open.Find(window => window.Object.Name == name)?.Transform;

    /// <summary>Refreshes all windows once, before this frame is drawn, however often it is called.</summary>
    public static void RefreshSoon() => isStale = true;

    /// <summary>Refreshes all windows at once.</summary>
    public static void RefreshAll()
    {
        isStale = false;
        // No foreach: windows may open and close others while they refresh.
        for (var i = 0; i < Open.Count; i++) Open[i].OnRefresh();
        Refreshed?.Invoke();
    }

    /// <summary>Lets all open windows ask the server again for what they show. Called when a new day has begun or answers were lost.</summary>
    public static void ReloadData()
    {
        RedPointManager.Instance.Request();
        ActivityDataManager.Instance.RequestAll();
        foreach (var window in Open.ToList()) window.ReloadData();
    }

    /// <summary>Closes all windows and cancels those that wait to open. Actions set with <see cref="Window{T}.OnClose"/> do not run.</summary>
    /// <param name="flags"><see cref="StayInHub"/>, <see cref="LeaveHub"/> or <see cref="StayOnPage"/>.</param>
    public static void CloseAll(int flags)
    {
        current?.Cancel();
        current = null;
        while (Waiting.TryDequeue(out var load)) load.Cancel();
        UIHelper.HideLoadIndicator();
        // No foreach: closing a window may add another class to the list.
        for (var i = 0; i < Classes.Count; i++)
        {
            var name = Classes[i].Name;
            if (PersistentWindows.Contains(name) || (flags != LeaveHub && Bars.Contains(name)) || (flags == StayOnPage && IsPage(name))) continue;
            Classes[i].Close(false);
        }
    }

    /// <summary>Presses the uppermost button that leads out of a window and is not covered. Returns false when there is none.</summary>
    public static bool CloseUppermost()
    {
        var buttons = UIRoot.GetAll<UIButton>();
        foreach (var name in CloseButtons)
        {
            if (buttons.FindLast(candidate => candidate.Object.Name == name && IsFree(candidate)) is not { } button) continue;
            button.Press();
            return true;
        }
        return false;
    }

    public static UIElement RootOf(EWindowOrder order) => order switch
    {
        EWindowOrder.Background => RootBackground,
        EWindowOrder.UI2 => RootUI2,
        EWindowOrder.Message => RootMessage,
        EWindowOrder.Error => RootError,
        EWindowOrder.Indicator => RootIndicator,
        EWindowOrder.Loading => RootLoading,
        _ => RootUI1,
    };

    /// <summary>Adds a class of windows to those that <see cref="CloseAll"/> closes. Called when the class is first used.</summary>
    internal static void RegisterWindow(string name, Action<bool> close) => Classes.Add((name, close));

    /// <summary>Switches off the layers that a window covers, or on again. The pages of the hub stay off until no other window covers them.</summary>
    internal static void CoverScreen(WindowComponent window, bool isCovered)
    {
        if (!window.HasFullScreen && !window.HasHalfScreen) return;
        var isHubCovered = isCovered || Open.Exists(other => other != window && other.HasHalfScreen);
        UIExtensions.SetActive(RootUI1, !isHubCovered);
        if (window.HasFullScreen)
        {
            foreach (var layer in (ReadOnlySpan<UIElement>)[RootHUD, RootDamagePopup, RootUI2]) UIExtensions.SetActive(layer, !isCovered);
        }
        else if (isHubCovered) Window<MenuWnd>.Hide();
        else Window<MenuWnd>.Show();
    }

    internal static void EnqueueLoad(LoadTask load)
    {
        UIHelper.ShowLoadIndicator();
        Waiting.Enqueue(load);
        if (current is null) StartNext();
    }

    /// <summary>Starts the next load of the queue, unless <see cref="CloseAll"/> has cancelled the finished one and the queue with it.</summary>
    internal static void LoadNext(LoadTask done)
    {
        if (current != done) return;
        StartNext();
        if (current is null) UIHelper.HideLoadIndicator();
    }

    /// <summary>Cancels a window that is loading or waits to open. The others of the queue still open.</summary>
    internal static void CancelLoad(LoadTask load)
    {
        load.Cancel();
        LoadNext(load);
    }

    protected override void WhenLate(float delta)
    {
        if (isStale) RefreshAll();
        hasClosed &= IsOpening;
    }

    /// <summary>Texts with a language key change by themselves; a refresh makes the windows write all others again.</summary>
    private static void ChangeLanguage()
    {
        UI.ChangeLanguage();
        isStale = true;
    }

    private static bool IsPage(string name) => Open.Exists(window => window.OrderLayer == EWindowOrder.UI1 && window.Object.Name == name);

    private static void StartNext()
    {
        do current = Waiting.TryDequeue(out var next) ? next : null;
        while (current is { IsCancelled: true });
        current?.Start();
    }

    /// <summary>Whether a button is visible and not covered by another window. Guides are left alone: one that was skipped never comes again.</summary>
    internal static bool IsFree(UIButton button)
    {
        if (!button.Object.ActiveInTree || button.Object.GetInParents<WindowComponent>() is not { } window || window is GuideWnd) return false;
        var middle = UI.Camera.WorldToScreen(button.Element.TransformPoint(new Vector3(button.Element.Rect.Centre, 0)));
        return UI.Hit(new Vector2(middle.X, middle.Y))?.Object.GetInParents<WindowComponent>() == window;
    }

    private static UIElement Layer(string name) => UIExtensions.FindChildComponent<UIElement>(UIRoot, name)!;
}
