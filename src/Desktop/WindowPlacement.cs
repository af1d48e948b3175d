using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Places the game's window: in the middle of the screen at first, later where the player left it.</summary>
internal static class WindowPlacement
{
    private const string Left = "window.left", Top = "window.top", Width = "window.width", Height = "window.height", Maximised = "window.maximised";

    /// <summary>Usual height of a title bar, in pixels. The system adds it only when the window has its place.</summary>
    private const int TitleBar = 32;

    private const int MinWidth = 270, MinHeight = 480;

    /// <summary>Centres the window. A low screen gets a smaller one of the same shape, with room for its frame and the system's bars.</summary>
    public static void Fit(int width, int height)
    {
        Raylib.SetWindowMinSize(MinWidth, MinHeight);
        var screen = Raylib.GetCurrentMonitor();
        var room = Raylib.GetMonitorHeight(screen) * 85 / 100;
        if (room <= 0) return;
        if (room < height) Raylib.SetWindowSize(width = width * room / height, height = room);
        var corner = Raylib.GetMonitorPosition(screen);
        var top = (Raylib.GetMonitorHeight(screen) - height - TitleBar) / 2 + TitleBar;
        Raylib.SetWindowPosition((int)corner.X + (Raylib.GetMonitorWidth(screen) - width) / 2, (int)corner.Y + top);
    }

    /// <summary>Moves the window to its last position, if there is still a screen there.</summary>
    public static void Restore()
    {
        var left = LocalStore.Get(Left, 0);
        var top = LocalStore.Get(Top, 0);
        var width = LocalStore.Get(Width, 0);
        var height = LocalStore.Get(Height, 0);
        if (width >= MinWidth && height >= MinHeight && IsOnScreen(left + width / 2, top) && IsOnScreen(left + width / 2, top + height - 1))
        {
            Raylib.SetWindowSize(width, height);
            Raylib.SetWindowPosition(left, top);
        }
        if (LocalStore.Get(Maximised, 0) != 0) Raylib.MaximizeWindow();
    }

    /// <summary>Saves size and position of the window for the next start. A maximised one keeps those that it had before.</summary>
    public static void Remember()
    {
        if (Raylib.IsWindowMinimized()) return;
        var isMaximised = Raylib.IsWindowMaximized();
        LocalStore.Set(Maximised, isMaximised ? 1 : 0);
        if (!isMaximised)
        {
            var position = Raylib.GetWindowPosition();
            LocalStore.Set(Left, (int)position.X);
            LocalStore.Set(Top, (int)position.Y);
            LocalStore.Set(Width, Raylib.GetScreenWidth());
            LocalStore.Set(Height, Raylib.GetScreenHeight());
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
