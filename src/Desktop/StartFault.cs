using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Tells why the game does not start. On Windows it has a console only when it was started from one: elsewhere a small window says it.</summary>
internal static partial class StartFault
{
    private const int StartedFrom = -1, HasOneAlready = 5;
    private const uint ErrorSign = 0x10;

    private static readonly bool HasConsole =
        !OperatingSystem.IsWindows() || AttachConsole(StartedFrom) || Marshal.GetLastPInvokeError() == HasOneAlready;

    /// <summary>From now on a crash is told, too. A console does that by itself.</summary>
    public static void Listen()
    {
        if (!HasConsole) AppDomain.CurrentDomain.UnhandledException += (_, end) => Tell($"The game had to stop. {(end.ExceptionObject as Exception)?.Message}");
    }

    /// <returns>What the program ends with.</returns>
    public static int Tell(string text)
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
