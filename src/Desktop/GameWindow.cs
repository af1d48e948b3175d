using Client;
using Data;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The game's window, in portrait format: reads the input, runs the game and draws it.</summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>Width divided by height that the game's pages are made for: that of a phone, and any from the narrowest to the widest tablet.</summary>
    private const float PhoneShape = 9 / 16f, MinTabletShape = 2 / 3f, MaxTabletShape = 3 / 4f;

    /// <summary>Seconds for which the old page may stay visible while a new one is built.</summary>
    private const double MaxChangeTime = 0.1;

    /// <summary>Frames per second while the window is minimised: enough to stay connected.</summary>
    private const int MinimisedFrameRate = 10;

    private readonly FramePainter painter;
    private readonly IEnumerator<Frame> warmup = ShaderWarmup.Frames().GetEnumerator();
    private readonly DynamicResolution scale = new();
    private readonly Loudspeaker? loudspeaker;

    /// <summary>Width divided by height of the part of the window that the game fills.</summary>
    private readonly float shape;

    /// <summary>Time at which the next frame is due, in seconds since the window opened.</summary>
    private double nextFrameTime;

    /// <summary>Seconds for which the old page has already stayed visible, while the new one is not complete.</summary>
    private double changeTime;

    /// <param name="size">In pixels; a low screen gets a smaller window of the same shape. Without it the window opens where it was last time.</param>
    /// <param name="isSilent">For screenshots: no sound, a window that cannot be resized, and its full size even on a low screen.</param>
    public GameWindow(string title, (int Width, int Height)? size = null, bool isSilent = false)
    {
        var (width, height) = size ?? (720, 1280);
        Host.Headless = false;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Hidden until the window is in its place. A minimised window has to run on, or it would not notice that it is restored or closed.
        Raylib.SetConfigFlags(ConfigFlags.VSyncHint | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow | (isSilent ? 0 : ConfigFlags.ResizableWindow));
        Display.OpenWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        var requestedShape = width / (float)height;
        shape = requestedShape < MinTabletShape ? PhoneShape : MathF.Min(requestedShape, MaxTabletShape);
        if (!isSilent)
        {
            WindowIcon.Show();
            WindowPlacement.Fit(width, height);
            if (size is null) WindowPlacement.Restore();
        }
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        FollowSize();
        painter = new FramePainter();
        if (!isSilent) loudspeaker = new Loudspeaker();
    }

    private PictureArea Area => PictureArea.FitInto((Raylib.GetRenderWidth(), Raylib.GetRenderHeight()), shape);

    /// <summary>Frames per second that the screen can show. They may be fewer than the player has chosen.</summary>
    private static int RefreshRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate ? rate : int.MaxValue;

    /// <summary>Runs the game until the player closes it or it ends by itself.</summary>
    public void Run()
    {
        WakeLock.Keep();
        var hasPage = false;
        var isPageNew = false;
        while (!Device.IsQuitting)
        {
            WaitForNextFrame();
            if (!Device.IsMinimised) scale.AddFrame(Raylib.GetFrameTime(), static () => 1f / Math.Min(Device.TargetFrameRate, RefreshRate));
            StepWithoutDrawing(TimeForNextFrame(isPageNew));
            isPageNew = CompleteNewPage();
            ReadInput();
            hasPage |= WindowManager.OpenWindows.Count > 0;
            if (hasPage) Draw();
            else DrawNothing();
            ReadInput();
            Raylib.EndDrawing();
            if (Device.TakeCopied() is { } text) Raylib.SetClipboardText(text);
        }
        WindowPlacement.Remember();
        Host.Quit();
    }

    /// <summary>Runs and draws one frame.</summary>
    public void Step(float seconds)
    {
        StepWithoutDrawing(seconds);
        Draw();
        Raylib.EndDrawing();
    }

    /// <summary>Runs one frame without drawing it, for example on the way to a screenshot.</summary>
    public void StepWithoutDrawing(float seconds)
    {
        FollowSize();
        Host.Step(seconds);
        loudspeaker?.Follow(SoundMixer.Main);
    }

    /// <summary>Draws the last frame once more and returns its pixels, beginning at the top left.</summary>
    public Image TakePicture()
    {
        Draw();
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

    /// <summary>
    /// Returns the seconds for the next frame. For a new page they are never more than usual, so that its animations are seen from
    /// the beginning. Only the music is advanced by the rest.
    /// </summary>
    private static float TimeForNextFrame(bool isPageNew)
    {
        var seconds = Raylib.GetFrameTime();
        if (!isPageNew) return seconds;
        var usual = MathF.Min(seconds, 1f / Device.TargetFrameRate);
        SoundMixer.Main.Advance(seconds - usual, SoundChannel.Music);
        return usual;
    }

    /// <summary>
    /// Runs the game without letting time pass until a new page is complete. The old page stays visible
    /// meanwhile, but only for <see cref="MaxChangeTime"/>.
    /// </summary>
    /// <returns>Whether there is a new page, or a new part of one.</returns>
    private bool CompleteNewPage()
    {
        var isPageNew = WindowManager.IsUnsettled;
        var begin = Raylib.GetTime() - changeTime;
        while (WindowManager.IsUnsettled && Raylib.GetTime() < begin + MaxChangeTime) StepWithoutDrawing(seconds: 0);
        changeTime = WindowManager.IsUnsettled ? Raylib.GetTime() - begin : 0;
        return isPageNew;
    }

    /// <summary>Sets the game's screen size to the part of the window that it fills. The first call comes before any page opens.</summary>
    private void FollowSize()
    {
        var area = Area;
        Device.ScreenSize = new Vector2(area.Width, area.Height);
    }

    /// <summary>Waits until the next frame is due, and goes on reading the input meanwhile.</summary>
    private void WaitForNextFrame()
    {
        WindowInput.Report(Area);
        while (Raylib.GetTime() < nextFrameTime)
        {
            Thread.Sleep(1);
            ReadInput();
        }
        // After a late frame the next one comes sooner, but by no more than 10 ms.
        nextFrameTime = Math.Max(nextFrameTime, Raylib.GetTime() - 0.01) + 1.0 / (Device.IsMinimised ? MinimisedFrameRate : Device.TargetFrameRate);
    }

    /// <summary>Reads the input. This happens several times in each frame, because a tap counts where the pointer is when it is read.</summary>
    private void ReadInput()
    {
        Raylib.PollInputEvents();
        WindowInput.Report(Area);
    }

    /// <summary>Draws a black window. Until the first page is open there is only an empty scene.</summary>
    private static void DrawNothing()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
    }

    private void Draw()
    {
        Raylib.BeginDrawing();
        if (Device.IsMinimised) return;
        // From the title page on, each frame also prepares one of the shaders that battles need. What is drawn next covers it.
        if (BaseLevel.Instance is { State: ELevelState.Gameing } && warmup.MoveNext()) painter.Draw(warmup.Current, ShaderWarmup.Area, scale: 1);
        // Behind the loading window the next level is drawn too, though nobody sees it: its first frame can take up to a second.
        painter.Draw(Host.Frame, Area, scale.Of(Host.Frame.RenderScale, Area), withHidden: LoadingHelper.IsLoading);
    }
}
