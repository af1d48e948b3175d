using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Whether there is something to open a window on: without it raylib brings the whole program down.</summary>
public static unsafe partial class Display
{
    public const string Missing = "There is no display to show the game on.";

    /// <summary>How the complaints begin that a driver has no OpenGL, an older one, or none for windows.</summary>
    private static readonly string[] Fatal = ["GLFW: Error: 65542 ", "GLFW: Error: 65543 ", "GLFW: Error: 65545 "];

    public static bool Exists { get; } = !OperatingSystem.IsLinux() || Answers();

    public static void OpenWindow(int width, int height, string title)
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    /// <summary>Of what raylib complains while it opens the window. Without OpenGL it would fall right after that.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* text, sbyte* values)
    {
        var complaint = Logging.GetLogMessage((nint)text, (nint)values);
        Engine.Log.Warning(complaint);
        if (complaint.StartsWith("GLFW: Failed to initialize")) Environment.Exit(StartFault.Tell(Missing));
        if (!Array.Exists(Fatal, complaint.StartsWith)) return;
        Environment.Exit(StartFault.Tell("The game needs a graphics driver with OpenGL 3.3. The maker of the graphics card has one."));
    }

    /// <summary>Its connection stays open: a virtual display begins anew when its last one ends, and may refuse the window that comes next.</summary>
    private static bool Answers()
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
