using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>
/// Runs the whole game without a display. It starts as for a player, with a server of its own, and tests play it by pressing what is visible.
/// </summary>
internal class GameRun : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly Action<LogLevel, string> sink = Log.Sink;

    /// <param name="folder">Folder for the players' data; null if nothing is to be kept.</param>
    public GameRun(string? folder = null)
    {
        // The game logs exceptions and goes on. They are collected here, so that the test fails in the end.
        Log.Sink = (level, text) =>
        {
            if (level == LogLevel.Error && text.Contains("Exception")) Faults.Add(text);
        };
        Host.Reset();
        TestContent.Use();
        Transport.Current = new MemoryTransport();
        Device.DataFolder = folder;
        LocalServer.Use();
        LoginLevel.PendingAction = null;
        MainScript.Run();
    }

    /// <summary>Exceptions that were logged. The test fails if any are left at its end, so it has to remove those that it expects.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>Controls that can be pressed now.</summary>
    public static List<UIControl> Controls => [.. Visible<UIControl>().Where(control => control.Interactable)];

    /// <summary>The player as the server has stored him.</summary>
    public static Account Account => LocalServer.Running!.Accounts.Find(SDKManager.Instance.GetUid())!;

    public static PlayerData ServerPlayer => Account.Player;

    /// <summary>Whether the player is in the hub, with a connection to the server.</summary>
    public static bool IsHome => BaseLevel.Instance is MainLevel && !Window<LoadingSingleWnd>.Exist && NetworkFacade.IsConnectedAndReady();

    /// <summary>Changes the player on client and server alike, as if it had happened earlier.</summary>
    public static void ChangeBoth(Action<PlayerData> change)
    {
        change(PlayerManager.Instance.PlayerData);
        change(ServerPlayer);
    }

    /// <summary>Asserts that client and server have the same player.</summary>
    /// <param name="when">What has just happened, for the message of a failed test.</param>
    public static void AssertAgreement(string when = "") => AssertSame(ServerPlayer, PlayerManager.Instance.PlayerData, when);

    /// <summary>Asserts that two copies of a player are the same, and shows what differs.</summary>
    public static void AssertSame(PlayerData onServer, PlayerData onClient, string when = "")
    {
        if (StateOf(onServer) == StateOf(onClient)) return;
        var difference = StoredText.FindDifference(StoredText.Write(CopyState(onServer)), StoredText.Write(CopyState(onClient)));
        Assert.Fail($"{when}\nThe player on the server  |  on the client:\n{difference}".TrimStart());
    }

    public void Dispose()
    {
        Log.Sink = sink;
        Host.Quit();
        LocalServer.Stop();
        Host.Reset();
        tables.Dispose();
        Assert.True(Faults.Count == 0, string.Join('\n', Faults));
    }

    /// <summary>Goes through the title page into the hub, with a new player or with an existing one.</summary>
    public void LogIn(string name, bool isNew)
    {
        if (isNew)
        {
            Begin(name);
            // The game skips the first battle if there is no window for its result.
            BattleUI.ShowResult = null;
            Click("ButtonSkip");
        }
        else
        {
            OpenProfiles();
            Press(Find<UIText>(text => text.Text == name, name));
        }
        RunUntil(() => BaseLevel.Instance is not LoginLevel && !Window<LoadingSingleWnd>.Exist, "the hub");
    }

    /// <summary>Creates a new player and waits for the opening story.</summary>
    public void Begin(string name)
    {
        OpenProfiles();
        // Enter without a name must leave the cursor in the field.
        Device.ReportKey(Key.Enter, true);
        Run(0.1f);
        Device.ReportKey(Key.Enter, false);
        Device.ReportText(name);
        Run(0.1f);
        Click("ButtonPlay");
        RunUntil(() => Window<OpenSceneWnd>.Exist, "the story");
    }

    /// <summary>Waits for the topmost control with this name and presses it as a player does: anything that covers it takes the press.</summary>
    public void Click(string name)
    {
        RunUntil(() => Visible<UIControl>().Any(control => control.Object.Name == name), name);
        // Waits a little: directly after another press it would count as the second half of a double click.
        Run(0.25f);
        Press(Find<UIControl>(control => control.Object.Name == name, name));
    }

    /// <summary>Presses the screen where the component has its centre, whatever covers it there.</summary>
    public void Press(Component target)
    {
        var element = (UIElement)target.Transform;
        var middle = UI.Camera.WorldToScreen(element.TransformPoint(new Vector3(element.Rect.Centre, 0)));
        foreach (var isPressed in new[] { true, false })
        {
            Device.ReportPointer(Pointer.Mouse, new Vector2(middle.X, middle.Y), isPressed);
            Run(0.1f);
        }
    }

    public void PressEscape()
    {
        Device.ReportKey(Key.Escape, true);
        Run(0.1f);
        Device.ReportKey(Key.Escape, false);
    }

    public void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds - Frame / 2; passed += Frame) TestContent.Step(Frame);
    }

    public void RunUntil(Func<bool> condition, string description, float timeout = 20)
    {
        for (var passed = 0f; !condition(); passed += Frame)
        {
            Assert.True(passed < timeout, $"Waited in vain for {description}. "
                + $"Open: {string.Join(", ", WindowManager.OpenWindows.Select(window => window.Object.Name))}. {(ChannelSdk.Dialog as ProfileChooser)?.Error}");
            TestContent.Step(Frame);
        }
    }

    /// <summary>Waits until the result window has shown everything, and closes windows about new levels on the way.</summary>
    public void AwaitResult(bool isWon)
    {
        while (true)
        {
            RunUntil(() => IsComplete() || Window<LevelUpWnd>.Exist || Window<ErrorWnd>.Exist, "the result", 60);
            Assert.Equal("", Window<ErrorWnd>.Instance?.TextContent.Text ?? "");
            if (IsComplete()) return;
            Click("ButtonClose");
        }

        bool IsComplete() => (isWon ? Window<PveWinResultWnd>.Instance : (PveResultWnd?)Window<PveLoseResultWnd>.Instance)?.Buttons.Object.Active == true;
    }

    /// <summary>
    /// Returns what is stored of a player, as text that can be compared. Energy and the production of buildings are left out, because client and server compute
    /// them by their own clocks.
    /// </summary>
    public static string StateOf(PlayerData player) => Convert.ToHexString(SerializeHelper.Serialize(CopyState(player)));

    private static PlayerData CopyState(PlayerData player)
    {
        var copy = SerializeHelper.DeepCopy(player);
        copy.UserAttributes.Energy = 0;
        copy.UserAttributes.EnergyTime = 0;
        foreach (var building in copy.TownData.BuildTable.Items.Values) building.Stored = 0;
        return copy;
    }

    public void OpenProfiles()
    {
        RunUntil(() => Window<NoticeWnd>.Exist, "the notice");
        Click("ButtonClose");
        Click("ButtonLogin");
        RunUntil(() => ChannelSdk.Dialog is ProfileChooser { IsWaiting: false }, "the profiles");
        Run(0.1f);
    }

    private static T Find<T>(Func<T, bool> condition, string name) where T : Component =>
        Visible<T>().LastOrDefault(condition) ?? throw new InvalidOperationException($"There is no visible '{name}'.");

    protected static IEnumerable<T> Visible<T>() where T : Component =>
        new[] { WindowManager.UIRoot, ChannelOverlay.Instance.Object }.SelectMany(root => root.GetAll<T>()).Where(item => item.Object.ActiveInTree);
}
