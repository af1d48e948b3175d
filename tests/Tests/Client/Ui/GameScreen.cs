using Client;
using Data;
using Engine;

namespace Tests;

/// <summary>The game with its windows, a new player and a mouse, without a display.</summary>
internal sealed class GameScreen
{
    private const float Frame = 1 / 60f;

    public GameScreen(float width = 720, float height = 1280)
    {
        WindowManager.CloseAll(WindowManager.LeaveHub);
        Host.Reset();
        TestContent.Use();
        TemplateReader.Know(typeof(GameScreen).Assembly);
        Device.ScreenSize = new Vector2(width, height);
        PlayerManager.Instance.SetPlayerData(new PlayerData());
        WindowManager.Init();
    }

    public static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Opens a window and waits for it.</summary>
    public T Open<T>(Action<T>? bind = null) where T : WindowComponent, new()
    {
        Window<T>.OpenAsync(() => bind?.Invoke(Window<T>.Instance!));
        Run(0.1f);
        return Window<T>.Instance!;
    }

    public void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds - Frame / 2; passed += Frame) Host.Step(Frame);
    }
}
