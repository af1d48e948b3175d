using Client;
using Data;
using Engine;

namespace Tests;

/// <summary>The game's windows with its tables, a new player and a mouse, without a display and a server.</summary>
internal sealed class GameScreen : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly TestTables tables;

    public GameScreen(float width = 720, float height = 1280)
    {
        WindowManager.CloseAll(WindowManager.LeaveHub);
        Host.Reset();
        TemplateReader.Register(typeof(WindowManager).Assembly);
        TestContent.Use();
        tables = TestTables.OfTheGame();
        TemplateReader.Register(typeof(GameScreen).Assembly);
        Device.ScreenSize = new Vector2(width, height);
        LanguageManager.Instance.Init();
        LanguageManager.Instance.ChangeLanguage(EnLanguageType.EN);
        PlayerManager.Instance.SetPlayerData(new PlayerData());
        PromptFlags.Init();
        WindowManager.Init();
    }

    public static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Opens a window and waits for it.</summary>
    public T Open<T>(Action<T>? bind = null) where T : WindowComponent, new()
    {
        Window<T>.OpenAsync(window => bind?.Invoke(window));
        Run(0.1f);
        return Window<T>.Instance!;
    }

    /// <summary>Presses a button of an open window by its name.</summary>
    public void Click<T>(string name) where T : WindowComponent, new()
    {
        Window<T>.Instance!.Object.GetAll<UIButton>().Find(button => button.Object.Name == name)!.Press();
        Run(0.1f);
    }

    /// <summary>Clicks a switch, a row or a cell, whatever covers it.</summary>
    public static void Tap(SceneObject sceneObject) => UI.Send(sceneObject, PointerKind.Click, default);

    /// <summary>Presses the screen where the component has its centre: anything that covers it takes the press.</summary>
    public void Touch(Component component)
    {
        var position = WindowManager.UICamera.WorldToScreen(component.Transform.Position).AsVector2();
        foreach (var isDown in new[] { true, false })
        {
            Device.ReportPointer(Pointer.Mouse, position, isDown);
            Run(0.1f);
        }
    }

    public void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds - Frame / 2; passed += Frame) TestContent.Step(Frame);
    }

    public void Dispose() => tables.Dispose();
}
