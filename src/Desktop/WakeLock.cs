using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Keeps the screen on while the game runs: in battles the player may not touch mouse or keyboard for a while.</summary>
internal static partial class WakeLock
{
    /// <summary>ES_CONTINUOUS, ES_SYSTEM_REQUIRED and ES_DISPLAY_REQUIRED of Windows.</summary>
    private const uint Continuous = 0x80000000, SystemRequired = 1, DisplayRequired = 2;

    public static void Keep()
    {
        // The helper programs of macOS and Linux end by themselves when the game ends.
        var game = Environment.ProcessId.ToString();
        if (OperatingSystem.IsWindows()) SetThreadExecutionState(Continuous | SystemRequired | DisplayRequired);
        else if (OperatingSystem.IsMacOS()) Start("caffeinate", "-d", "-w", game);
        else Start("systemd-inhibit", "--what=idle", "--who=Fivefold", "--why=The game is running", "tail", $"--pid={game}", "-f", "/dev/null");
    }

    private static void Start(string program, params string[] arguments)
    {
        try
        {
            using var helper = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardError = true });
        }
        catch (System.ComponentModel.Win32Exception)
        {
            Engine.Log.Debug($"Without {program} the screen may turn dark while the game runs.");
        }
    }

    [LibraryImport("kernel32.dll")]
    private static partial uint SetThreadExecutionState(uint state);
}
