using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Places the game's window: in the middle of the screen at first, later where the player left it.</summary>
internal static class WindowPlacement
{
    private const string LeftKey = "window.left", TopKey = "window.top", WidthKey = "window.width", HeightKey = "window.height",
        MaximisedKey = "window.maximised";

    /// <summary>Usual height of a title bar, in pixels. The system adds the bar only after the window has been placed.</summary>
    private const int TitleBarHeight = 32;

    /// <summary>Largest share of the screen's height that the window takes at first.</summary>
    private const int MaxHeightPercent = 85;

    private const int MinWidth = 270, MinHeight = 480;

    /// <summary>Centres the window. A low screen gets a smaller one of the same shape, with room for its frame and the system's bars.</summary>
    public static void Fit(int width, int height)
    {
        Raylib.SetWindowMinSize(MinWidth, MinHeight);
        var screen = Raylib.GetCurrentMonitor();
        var maxHeight = Raylib.GetMonitorHeight(screen) * MaxHeightPercent / 100;
        if (maxHeight <= 0) return;
        if (maxHeight < height)
        {
            width = width * maxHeight / height;
            height = maxHeight;
            Raylib.SetWindowSize(width, height);
        }
        var origin = Raylib.GetMonitorPosition(screen);
        var top = (Raylib.GetMonitorHeight(screen) - height - TitleBarHeight) / 2 + TitleBarHeight;
        Raylib.SetWindowPosition((int)origin.X + (Raylib.GetMonitorWidth(screen) - width) / 2, (int)origin.Y + top);
    }

    /// <summary>Moves the window to its last position, if there is still a screen there.</summary>
    public static void Restore()
    {
        var left = LocalStore.Get(LeftKey, defaultValue: 0);
        var top = LocalStore.Get(TopKey, defaultValue: 0);
        var width = LocalStore.Get(WidthKey, defaultValue: 0);
        var height = LocalStore.Get(HeightKey, defaultValue: 0);
        if (width >= MinWidth && height >= MinHeight && IsOnScreen(left + width / 2, top) && IsOnScreen(left + width / 2, top + height - 1))
        {
            Raylib.SetWindowSize(width, height);
            Raylib.SetWindowPosition(left, top);
        }
        if (LocalStore.Get(MaximisedKey, defaultValue: 0) != 0) Raylib.MaximizeWindow();
    }

    /// <summary>Saves size and position of the window for the next start. A maximised one keeps those that it had before.</summary>
    public static void Remember()
    {
        if (Raylib.IsWindowMinimized()) return;
        var isMaximised = Raylib.IsWindowMaximized();
        LocalStore.Set(MaximisedKey, isMaximised ? 1 : 0);
        if (!isMaximised)
        {
            var position = Raylib.GetWindowPosition();
            LocalStore.Set(LeftKey, (int)position.X);
            LocalStore.Set(TopKey, (int)position.Y);
            LocalStore.Set(WidthKey, Raylib.GetScreenWidth());
            LocalStore.Set(HeightKey, Raylib.GetScreenHeight());
        }
        LocalStore.Save();
    }

    private static bool IsOnScreen(int x, int y)
    {
        for (var screen = 0; screen < Raylib.GetMonitorCount(); screen++)
        {
            var position = new Vector2(x, y) - Raylib.GetMonitorPosition(screen);
            if (position.X >= 0 && position.Y >= 0 && position.X < Raylib.GetMonitorWidth(screen) && position.Y < Raylib.GetMonitorHeight(screen)) return true;
        }
        return false;
    }
}
