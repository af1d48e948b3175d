using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>The whole game without a display: it starts as for a player, with a server of its own, and is played by pressing what is seen.</summary>
internal class GameRun : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly Action<LogLevel, string> sink = Log.Sink;

    /// <param name="folder">Where the player's data lies; none for a game that nobody remembers.</param>
    public GameRun(string? folder = null)
    {
        // The frame goes on after a fault, and so would the test.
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

    /// <summary>Exceptions that were logged. At the end there must be none but those that the test has taken out.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>All that can be pressed now.</summary>
    public static List<UIControl> Controls => [.. Seen<UIControl>().Where(one => one.Interactable)];

    /// <summary>What the server has of the player.</summary>
    public static Account Account => LocalServer.Running!.Accounts.Find(SDKManager.Instance.GetUid())!;

    public static PlayerData Kept => Account.Player;

    public static bool IsHome => BaseLevel.Instance is MainLevel && !Window<LoadingSingleWnd>.Exist && NetworkFacade.IsConnectedAndReady();

    /// <summary>As if it had happened long ago.</summary>
    public static void GiveBoth(Action<PlayerData> give)
    {
        give(PlayerManager.Instance.PlayerData);
        give(Kept);
    }

    /// <summary>Whatever happened, both sides know the same of it.</summary>
    public static void AssertAgreement() => Assert.Equal(StateOf(Kept), StateOf(PlayerManager.Instance.PlayerData));

    public void Dispose()
    {
        Log.Sink = sink;
        Host.Quit();
        LocalServer.Stop();
        Host.Reset();
        tables.Dispose();
        Assert.Empty(Faults);
    }

    /// <summary>Through the title page into the hub, as somebody new or as a player of this machine.</summary>
    public void LogIn(string name, bool isNew)
    {
        if (isNew)
        {
            Begin(name);
            // Without a result to lead out of it, the first battle is left out.
            BattleScreens.ShowResult = null;
            Click("ButtonSkip");
        }
        else
        {
            OpenProfiles();
            Press(Find<UIText>(text => text.Text == name, name));
        }
        RunUntil(() => BaseLevel.Instance is not LoginLevel && !Window<LoadingSingleWnd>.Exist, "the hub");
    }

    /// <summary>As somebody new, up to the story.</summary>
    public void Begin(string name)
    {
        OpenProfiles();
        // The cursor waits until there is a name.
        Device.HandKey(Key.Enter, true);
        Run(0.1f);
        Device.HandKey(Key.Enter, false);
        Device.HandText(name);
        Run(0.1f);
        Click("ButtonPlay");
        RunUntil(() => Window<OpenSceneWnd>.Exist, "the story");
    }

    /// <summary>Presses the uppermost button of that name, as a player does: whatever lies over it is in the way.</summary>
    public void Click(string name)
    {
        RunUntil(() => Seen<UIControl>().Any(one => one.Object.Name == name), name);
        Press(Find<UIControl>(one => one.Object.Name == name, name));
    }

    /// <summary>Presses the middle of something, whatever lies over it.</summary>
    public void Press(Component target)
    {
        var place = (UIElement)target.Transform;
        var middle = UI.Camera.WorldToScreen(place.TransformPoint(new Vector3(place.Rect.Centre, 0)));
        foreach (var isPressed in new[] { true, false })
        {
            Device.HandPointer(Pointer.Mouse, new Vector2(middle.X, middle.Y), isPressed);
            Run(0.1f);
        }
    }

    public void PressEscape()
    {
        Device.HandKey(Key.Escape, true);
        Run(0.1f);
        Device.HandKey(Key.Escape, false);
    }

    public void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds - Frame / 2; passed += Frame) TestContent.Step(Frame);
    }

    public void RunUntil(Func<bool> condition, string what, float patience = 20)
    {
        for (var passed = 0f; !condition(); passed += Frame)
        {
            Assert.True(passed < patience, $"Waited in vain for {what}. "
                + $"Open: {string.Join(", ", WindowManager.OpenWindows.Select(one => one.Object.Name))}. {(ChannelSdk.Dialog as ProfileChooser)?.Error}");
            TestContent.Step(Frame);
        }
    }

    /// <summary>Until everything that a battle has brought is told, new levels included.</summary>
    public void AwaitResult(bool isWon)
    {
        while (true)
        {
            RunUntil(() => IsTold() || Window<LevelUpWnd>.Exist || Window<ErrorWnd>.Exist, "the result", 60);
            Assert.Equal("", Window<ErrorWnd>.Instance?.TextContent.Text ?? "");
            if (IsTold()) return;
            Click("ButtonClose");
        }

        bool IsTold() => (isWon ? Window<PveWinResultWnd>.Instance : (PveResultWnd?)Window<PveLoseResultWnd>.Instance)?.Buttons.Object.Active == true;
    }

    /// <summary>All that lasts. Energy comes back on the clock of each side, and buildings work by it.</summary>
    public static string StateOf(PlayerData player)
    {
        var copy = SerializeHelper.DeepCopy(player);
        (copy.UserAttributes.Energy, copy.UserAttributes.EnergyTime) = (0, 0);
        foreach (var building in copy.TownData.BuildTable.Items.Values) building.Stored = 0;
        return Convert.ToHexString(SerializeHelper.Serialize(copy));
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
        Seen<T>().LastOrDefault(condition) ?? throw new InvalidOperationException($"Nobody sees '{name}'.");

    protected static IEnumerable<T> Seen<T>() where T : Component =>
        new[] { WindowManager.UIRoot, ChannelOverlay.Instance.Object }.SelectMany(root => root.GetAll<T>()).Where(one => one.Object.ActiveInTree);
}
