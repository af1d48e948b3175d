namespace Engine;

/// <summary>What the machine tells and can do.</summary>
public static partial class Device
{
    private static bool minimised;

    /// <summary>Told true when the program goes into the background, false when it is back.</summary>
    public static Action<bool>? WhenPaused { get; set; }

    /// <summary>The window's inside, in pixels.</summary>
    public static Vector2 ScreenSize { get; set; } = new(720, 1280);

    /// <summary>In the background. Set by the window; the next frame tells it.</summary>
    public static bool IsMinimised { get; set; }

    /// <summary>Frames a second that the window aims at.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>The window ends its loop after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>From a dialog, or because the player closed the window.</summary>
    public static void Quit() => IsQuitting = true;

    internal static void Update()
    {
        TakeUpInput();
        if (minimised == IsMinimised) return;
        minimised = IsMinimised;
        Host.Guard(() => WhenPaused?.Invoke(minimised), "Pause notice");
    }

    internal static void DeliverAnswers() { }

    internal static void Reset()
    {
        ResetInput();
        (minimised, IsMinimised, IsQuitting, WhenPaused) = (false, false, false, null);
        (ScreenSize, TargetFrameRate) = (new Vector2(720, 1280), 60);
    }
}
