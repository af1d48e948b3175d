namespace Client;

/// <summary>The sheets on which windows lie, the open windows, and those that wait to open.</summary>
public sealed class WindowManager : SingletonMono<WindowManager>
{
    /// <summary>Closes the menu and the bar of the money too: the hub is left.</summary>
    public const int LeaveHub = 1;

    /// <summary>Closes only what lies over the present page of the hub.</summary>
    public const int StayOnPage = 2;

    /// <summary>What may lie over a change of levels; the bars of the hub stay when one only moves on within it.</summary>
    private static readonly string[] Lasting = [nameof(RequestWnd), nameof(LoadWnd), nameof(LoadingSingleWnd), nameof(LoadingTeamWnd)],
        Bars = [nameof(MenuWnd), nameof(ResourcesWnd)];

    /// <summary>Buttons that lead out of a window, or to the end of what it shows ("ButtonSkin" at a chest). After a battle others may lead into the next one.</summary>
    private static readonly string[] WaysOut = ["ButtonClose", "ButtonBack", "ButtonContinue", "ButtonSkin", "ButtonSkip", "ButtonExit"];

    private static readonly List<(string Name, Action<bool> Close)> Classes = [];
    private static readonly List<WindowComponent> Open = [];
    private static readonly Queue<LoadTask> Waiting = [];
    private static LoadTask? current;
    private static bool isStale, hasClosed;
    private static int openedAt;

    public static SceneObject UIRoot { get; private set; } = null!;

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

    /// <summary>Converts points of the screen to places on the canvases.</summary>
    public static SceneCamera UICamera { get; private set; } = null!;

    /// <summary>Switched together with the camera of the preview models.</summary>
    public static SceneCamera UIBackCamera { get; private set; } = null!;

    /// <summary>Of every canvas with windows: on a screen that is hardly higher than wide they keep their height and leave room at the sides.</summary>
    public static float Match
    {
        get
        {
            var (width, height) = (Device.ScreenSize.X, Device.ScreenSize.Y);
            return MathF.Max(width, height) > 1.5f * MathF.Min(width, height) ? 0 : 1;
        }
    }

    public static IReadOnlyList<WindowComponent> OpenWindows => Open;

    /// <summary>Whether windows wait to open. Guides begin with the windows that bring them.</summary>
    public static bool IsOpening => current is not null;

    /// <summary>
    /// What there is now is not worth a picture: a window has just opened and brings the rest of it to its place, or one has closed and the next
    /// is not there yet.
    /// </summary>
    public static bool IsUnsettled => Clock.Frame - openedAt is 0 or 1 || hasClosed && IsOpening || TaskManager.IsAwaited;

    /// <summary>Told after all windows: prices and amounts that keep themselves up to date listen.</summary>
    internal static event Action? Refreshed;

    /// <summary>Once at the start of the program, before any window.</summary>
    public static void Init()
    {
        Open.Clear();
        Waiting.Clear();
        current = null;
        TemplateReader.Know(typeof(WindowManager).Assembly);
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
        openedAt = Clock.Frame;
    }

    public static void Unregister(WindowComponent window)
    {
        Open.Remove(window);
        hasClosed = true;
    }

    /// <summary>The first open window of that name: the guide points at things in it.</summary>
    public static Transform? FindWindow(string name) => Open.Find(window => window.Object.Name == name)?.Transform;

    /// <summary>Brings all windows up to date with the player, once and before this frame is drawn.</summary>
    public static void RefreshSoon() => isStale = true;

    /// <summary>The same at once.</summary>
    public static void RefreshAll()
    {
        isStale = false;
        // Windows may open and close others while they refresh.
        for (var i = 0; i < Open.Count; i++) Open[i].OnRefresh();
        Refreshed?.Invoke();
    }

    /// <summary>Open pages ask the server anew for the records that they show: a new day has begun, or answers were lost.</summary>
    public static void AskAgain()
    {
        RedPointManager.Instance.Request();
        ActivityDataManager.Instance.RequestAll();
        foreach (var window in Open.ToList()) window.AskAgain();
    }

    /// <summary>Closes every window and forgets those that wait to open. Nothing that was to follow a window happens.</summary>
    /// <param name="flags"><see cref="LeaveHub"/>, <see cref="StayOnPage"/> or 0.</param>
    public static void CloseAll(int flags)
    {
        current?.Cancel();
        current = null;
        while (Waiting.TryDequeue(out var load)) load.Cancel();
        UIHelper.HideLoadIndicator();
        // Closing one may meet another class for the first time.
        for (var i = 0; i < Classes.Count; i++)
        {
            var name = Classes[i].Name;
            if (Lasting.Contains(name) || (flags != LeaveHub && Bars.Contains(name)) || (flags == StayOnPage && IsPage(name))) continue;
            Classes[i].Close(false);
        }
    }

    /// <summary>The same as a tap on the uppermost button that leads out and is free. False when there is none.</summary>
    public static bool CloseUppermost()
    {
        var buttons = UIRoot.GetAll<UIButton>();
        foreach (var name in WaysOut)
        {
            if (buttons.FindLast(one => one.Object.Name == name && IsFree(one)) is not { } button) continue;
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

    /// <summary>A class of windows is used for the first time.</summary>
    internal static void Meet(string name, Action<bool> close) => Classes.Add((name, close));

    /// <summary>
    /// Puts to rest what lies below a window that covers the screen, or wakes it again. The pages of the hub rest until no window covers them.
    /// </summary>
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

    /// <summary>A load is over. When its window closed everything else, it is no longer the one that others wait for.</summary>
    internal static void LoadNext(LoadTask done)
    {
        if (current != done) return;
        StartNext();
        if (current is null) UIHelper.HideLoadIndicator();
    }

    protected override void WhenLate(float delta)
    {
        if (isStale) RefreshAll();
        hasClosed &= IsOpening;
    }

    /// <summary>Windows write again what they have put together themselves.</summary>
    private static void ChangeLanguage()
    {
        UI.ChangeLanguage();
        isStale = true;
    }

    private static bool IsPage(string name) => Open.Exists(window => window.OrderLayer == EWindowOrder.UI1 && window.Object.Name == name);

    private static void StartNext()
    {
        current = Waiting.TryDequeue(out var next) ? next : null;
        current?.Start();
    }

    /// <summary>It can be seen, and nothing of another window lies over it. Guides are left alone: one that was skipped never comes again.</summary>
    private static bool IsFree(UIButton button)
    {
        if (!button.Object.ActiveInTree || button.Object.GetInParents<WindowComponent>() is not { } window || window is GuideWnd) return false;
        var middle = UI.Camera.WorldToScreen(button.Element.TransformPoint(new Vector3(button.Element.Rect.Centre, 0)));
        return UI.Hit(new Vector2(middle.X, middle.Y))?.Object.GetInParents<WindowComponent>() == window;
    }

    private static UIElement Layer(string name) => UIExtensions.FindChildComponent<UIElement>(UIRoot, name)!;
}
