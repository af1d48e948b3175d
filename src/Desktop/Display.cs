using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Whether there is something to open a window on: without it raylib brings the whole program down.</summary>
public static partial class Display
{
    public static bool Exists { get; } = !OperatingSystem.IsLinux() || Answers();

    private static bool Answers()
    {
        try
        {
            var display = XOpenDisplay(0);
            if (display != 0) XCloseDisplay(display);
            return display != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
