using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Opens windows, and knows whether there is a display for them. Without one, raylib would crash the program.</summary>
public static unsafe partial class Display
{
    public const string Missing = "There is no display to show the game on.";

    /// <summary>Beginnings of the errors for a graphics driver without OpenGL, with too old a version of it, or without a pixel format for windows.</summary>
    private static readonly string[] Fatal = ["GLFW: Error: 65542 ", "GLFW: Error: 65543 ", "GLFW: Error: 65545 "];

    public static bool Exists { get; } = !OperatingSystem.IsLinux() || HasXServer();

    public static void OpenWindow(int width, int height, string title)
    {
        Raylib.SetTraceLogCallback(&OnLog);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    /// <summary>Receives raylib's warnings while a window opens. Without OpenGL raylib would crash next, so the program ends here with a message.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnLog(int level, sbyte* text, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)values);
        Engine.Log.Warning(message);
        if (message.StartsWith("GLFW: Failed to initialize")) Environment.Exit(StartFault.Report(Missing));
        if (!Array.Exists(Fatal, message.StartsWith)) return;
        Environment.Exit(StartFault.Report("The game needs a graphics driver with OpenGL 3.3. The maker of the graphics card has one."));
    }

    /// <summary>Whether an X server answers. The connection stays open: a virtual display restarts without clients, and may then refuse the window.</summary>
    private static bool HasXServer()
    {
        try
        {
            return XOpenDisplay(0) != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);
}
