using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Reports why the game does not start: on the console, or in a message box on Windows if the game was not started from a console.</summary>
internal static partial class StartFault
{
    /// <summary>ATTACH_PARENT_PROCESS and ERROR_ACCESS_DENIED of Windows. The error means that the program has a console already.</summary>
    private const int ParentProcess = -1, AccessDenied = 5;

    /// <summary>MB_ICONERROR of Windows.</summary>
    private const uint ErrorIcon = 0x10;

    private static readonly bool HasConsole =
        !OperatingSystem.IsWindows() || AttachConsole(ParentProcess) || Marshal.GetLastPInvokeError() == AccessDenied;

    /// <summary>Also reports crashes from now on. Where there is a console, .NET writes them there by itself.</summary>
    public static void ReportCrashes()
    {
        if (HasConsole) return;
        AppDomain.CurrentDomain.UnhandledException += (_, end) => Report($"The game had to stop. {(end.ExceptionObject as Exception)?.Message}");
    }

    /// <returns>The exit code of the program.</returns>
    public static int Report(string text)
    {
        if (HasConsole) Console.Error.WriteLine(text);
        else MessageBox(0, text, "Fivefold", ErrorIcon);
        return 1;
    }

    [LibraryImport("kernel32.dll", SetLastError = true)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
