using Client;
using Data;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The portrait window: takes what the player does, runs the game and shows it.</summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>What the game's pages have room in: a phone's shape, and those of tablets, on which they keep their height.</summary>
    private const float Phone = 9 / 16f, NarrowTablet = 2 / 3f, WideTablet = 3 / 4f;

    /// <summary>Seconds for which the old picture may stay while a new page is built.</summary>
    private const double LongestChange = 0.1;

    /// <summary>Frames a second while it is minimised: enough to stay connected.</summary>
    private const int UnseenFrameRate = 10;

    private readonly FramePainter painter;
    private readonly IEnumerator<Frame> rehearsal = Rehearsal.Frames().GetEnumerator();
    private readonly PictureScale scale = new();
    private readonly Loudspeaker? loudspeaker;
    private readonly float shape;
    private double due, held;

    /// <param name="title">Of the window.</param>
    /// <param name="size">In pixels; a low screen gets a smaller window of the same shape. Without it the window stands where it stood last time.</param>
    /// <param name="isSilent">For pictures: no loudspeaker, nobody who moves the window, and its full size on a low screen, too.</param>
    public GameWindow(string title, (int Width, int Height)? size = null, bool isSilent = false)
    {
        var (width, height) = size ?? (720, 1280);
        Host.Headless = false;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Hidden until it has its place. Minimised it runs on: it has to hear that, and that somebody closes it.
        Raylib.SetConfigFlags(ConfigFlags.VSyncHint | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow | (isSilent ? 0 : ConfigFlags.ResizableWindow));
        Display.OpenWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        shape = width / (float)height is >= NarrowTablet and var wanted ? MathF.Min(wanted, WideTablet) : Phone;
        if (!isSilent)
        {
            WindowIcon.Show();
            WindowPlace.Fit(width, height);
            if (size is null) WindowPlace.Restore();
        }
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        FollowSize();
        painter = new FramePainter();
        if (!isSilent) loudspeaker = new Loudspeaker();
    }

    private PictureArea Area => PictureArea.In((Raylib.GetRenderWidth(), Raylib.GetRenderHeight()), shape);

    /// <summary>The screen may show fewer pictures a second than the player wants.</summary>
    private static int RefreshRate => Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate ? rate : int.MaxValue;

    /// <summary>Plays until the player or the game ends it.</summary>
    public void Run()
    {
        Awake.Keep();
        var (hasPage, isPageNew) = (false, false);
        while (!Device.IsQuitting)
        {
            WaitForNextFrame();
            if (!Device.IsMinimised) scale.Follow(Raylib.GetFrameTime(), static () => 1f / Math.Min(Device.TargetFrameRate, RefreshRate));
            StepUnseen(PassTime(isPageNew));
            isPageNew = Settle();
            ReadInput();
            hasPage |= WindowManager.OpenWindows.Count > 0;
            if (hasPage) Draw();
            else DrawNothing();
            ReadInput();
            Raylib.EndDrawing();
            if (Device.TakeCopied() is { } text) Raylib.SetClipboardText(text);
        }
        WindowPlace.Remember();
        Host.Quit();
    }

    /// <summary>One frame, shown.</summary>
    public void Step(float seconds)
    {
        StepUnseen(seconds);
        Draw();
        Raylib.EndDrawing();
    }

    /// <summary>One frame that nobody sees, on the way to one worth a picture.</summary>
    public void StepUnseen(float seconds)
    {
        FollowSize();
        Host.Step(seconds);
        loudspeaker?.Follow(SoundMixer.Main);
    }

    /// <summary>Draws the last frame once more and gives its pixels, from the top left.</summary>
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

    /// <summary>The seconds of the next frame. What moves on a new page begins when it is seen, however long it took to open.</summary>
    private static float PassTime(bool isPageNew)
    {
        var seconds = Raylib.GetFrameTime();
        if (!isPageNew) return seconds;
        var usual = MathF.Min(seconds, 1f / Device.TargetFrameRate);
        SoundMixer.Main.Advance(seconds - usual, SoundChannel.Music);
        return usual;
    }

    /// <summary>
    /// A page is seen when all of it has its place, and the last one stays until then: the game's time stands still meanwhile. What takes long
    /// is not waited for.
    /// </summary>
    /// <returns>Whether there is a new page, or a part of one.</returns>
    private bool Settle()
    {
        var (isPageNew, begin) = (WindowManager.IsUnsettled, Raylib.GetTime() - held);
        while (WindowManager.IsUnsettled && Raylib.GetTime() < begin + LongestChange) StepUnseen(0);
        held = WindowManager.IsUnsettled ? Raylib.GetTime() - begin : 0;
        return isPageNew;
    }

    /// <summary>The game knows its shape before anything of it opens.</summary>
    private void FollowSize()
    {
        var area = Area;
        Device.ScreenSize = new Vector2(area.Width, area.Height);
    }

    /// <summary>Waits until the next frame is due, and goes on reading the input meanwhile.</summary>
    private void WaitForNextFrame()
    {
        WindowInput.HandOver(Area);
        while (Raylib.GetTime() < due)
        {
            Thread.Sleep(1);
            ReadInput();
        }
        due = Math.Max(due, Raylib.GetTime() - 0.01) + 1.0 / (Device.IsMinimised ? UnseenFrameRate : Device.TargetFrameRate);
    }

    /// <summary>Reads the input. This happens several times in each frame, because a tap counts where the pointer is when it is read.</summary>
    private void ReadInput()
    {
        Raylib.PollInputEvents();
        WindowInput.HandOver(Area);
    }

    /// <summary>Black until the first page is open: there is nothing else yet than an empty scene.</summary>
    private static void DrawNothing()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
    }

    private void Draw()
    {
        Raylib.BeginDrawing();
        if (Device.IsMinimised) return;
        // From the title page on, each frame also makes one of the shaders ready that battles need. What is drawn next covers it.
        if (BaseLevel.Instance is { State: ELevelState.Gameing } && rehearsal.MoveNext()) painter.Draw(rehearsal.Current, Rehearsal.Area, scale: 1);
        // Behind the loading window the next level is drawn too, though nobody sees it: its first picture can take up to a second.
        painter.Draw(Host.Frame, Area, scale.Of(Host.Frame.RenderScale, Area), withHidden: LoadingHelper.IsLoading);
    }
}
