using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Reports why the game does not start: on the console, or in a message box on Windows if the game was not started from a console.</summary>
internal static partial class StartFault
{
    private const int StartedFrom = -1, HasOneAlready = 5;
    private const uint ErrorSign = 0x10;

    private static readonly bool HasConsole =
        !OperatingSystem.IsWindows() || AttachConsole(StartedFrom) || Marshal.GetLastPInvokeError() == HasOneAlready;

    /// <summary>Also reports crashes from now on. Where there is a console, that happens without it.</summary>
    public static void ReportCrashes()
    {
        if (!HasConsole) AppDomain.CurrentDomain.UnhandledException += (_, end) => Report($"The game had to stop. {(end.ExceptionObject as Exception)?.Message}");
    }

    /// <returns>The exit code of the program.</returns>
    public static int Report(string text)
    {
        if (HasConsole) Console.Error.WriteLine(text);
        else MessageBox(0, text, "Fivefold", ErrorSign);
        return 1;
    }

    [LibraryImport("kernel32.dll", SetLastError = true)]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
