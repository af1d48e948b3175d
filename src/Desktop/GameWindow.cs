using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The portrait window: takes what the player does, runs the game and shows it.</summary>
public sealed class GameWindow : IDisposable
{
    private readonly FramePainter painter;
    private readonly Loudspeaker? loudspeaker;
    private double due;

    /// <param name="title">Of the window.</param>
    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels; a low screen gets a smaller window of the same shape.</param>
    /// <param name="isSilent">Pictures need no loudspeaker.</param>
    public GameWindow(string title, int width = 720, int height = 1280, bool isSilent = false)
    {
        Host.Headless = false;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        FitOnScreen(width, height);
        painter = new FramePainter();
        if (!isSilent) loudspeaker = new Loudspeaker();
    }

    private static (int Width, int Height) Size => (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>Plays until the player or the game ends it.</summary>
    public void Run()
    {
        Awake.Keep();
        while (!Device.IsQuitting)
        {
            if (Raylib.WindowShouldClose()) Device.Quit();
            WaitForNextFrame();
            Step(Raylib.GetFrameTime());
            if (Device.TakeCopied() is { } text) Raylib.SetClipboardText(text);
        }
        Host.Quit();
    }

    /// <summary>One frame, shown.</summary>
    public void Step(float seconds)
    {
        StepUnseen(seconds);
        var (width, height) = Size;
        Raylib.BeginDrawing();
        painter.Draw(Host.Frame, width, height);
        Raylib.EndDrawing();
    }

    /// <summary>One frame that nobody sees, on the way to one worth a picture.</summary>
    public void StepUnseen(float seconds)
    {
        var (width, height) = Size;
        Device.ScreenSize = new Vector2(width, height);
        Host.Step(seconds);
        loudspeaker?.Follow(SoundMixer.Main);
    }

    /// <summary>Draws the last frame once more and gives its pixels, from the top left.</summary>
    public Image TakePicture()
    {
        var (width, height) = Size;
        Raylib.BeginDrawing();
        painter.Draw(Host.Frame, width, height);
        var picture = Raylib.LoadImageFromScreen();
        Raylib.EndDrawing();
        return picture;
    }

    public void Dispose()
    {
        painter.Dispose();
        loudspeaker?.Dispose();
        Raylib.CloseWindow();
        Host.Headless = true;
    }

    /// <summary>Watches the player while it keeps the frame rate: a tap that begins and ends between two looks would be lost.</summary>
    private void WaitForNextFrame()
    {
        WindowInput.HandOver();
        while (Raylib.GetTime() < due)
        {
            Thread.Sleep(1);
            Raylib.PollInputEvents();
            WindowInput.HandOver();
        }
        due = Math.Max(due, Raylib.GetTime() - 0.01) + 1.0 / Device.TargetFrameRate;
    }

    /// <summary>A low screen gets a smaller window of the same shape.</summary>
    private static void FitOnScreen(int width, int height)
    {
        var room = Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()) * 9 / 10;
        if (room > 0 && room < height) Raylib.SetWindowSize(width * room / height, room);
    }
}
