namespace Engine;

/// <summary>The data folder belongs to one game at a time.</summary>
public static class FolderLock
{
    /// <summary>How Linux, macOS and Windows number a file that somebody else holds.</summary>
    private const int LinuxHeld = 11, MacHeld = 35, WindowsHeld = unchecked((int)0x80070020);

    private static FileStream? hold;

    /// <summary>Another game is at home there: this one reads, and writes nothing.</summary>
    public static bool IsOthers { get; private set; }

    /// <summary>Keeps the folder for this game, until the program ends in whatever way.</summary>
    /// <returns>False when another game has it.</returns>
    public static bool Take()
    {
        try
        {
            var folder = Directory.CreateDirectory(Device.DataFolder!).FullName;
            hold = new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // A folder that nobody may write to is no reason to wait: the player hears of it when there is something to save.
            IsOthers = fault.HResult is LinuxHeld or MacHeld or WindowsHeld;
        }
        return !IsOthers;
    }

    internal static void Reset()
    {
        hold?.Dispose();
        (hold, IsOthers) = (null, false);
    }
}
