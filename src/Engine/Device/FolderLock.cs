namespace Engine;

/// <summary>Makes sure that only one running game writes to the data folder.</summary>
public static class FolderLock
{
    /// <summary>Error codes of Linux, macOS and Windows for a file that another program has locked.</summary>
    private const int LinuxHeld = 11, MacHeld = 35, WindowsHeld = unchecked((int)0x80070020);

    private static FileStream? lockFile;

    /// <summary>Whether another game uses the data folder. This game then only reads it.</summary>
    public static bool IsUsedByOther { get; private set; }

    /// <summary>Locks the data folder for this game. The lock ends with the program, even when it crashes.</summary>
    /// <returns>False when another game uses the folder.</returns>
    public static bool Take()
    {
        try
        {
            var folder = Directory.CreateDirectory(Device.DataFolder!).FullName;
            lockFile = new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A folder without write permission does not count as used by another game. The player is notified when something has to be saved.
            IsUsedByOther = exception.HResult is LinuxHeld or MacHeld or WindowsHeld;
        }
        return !IsUsedByOther;
    }

    internal static void Reset()
    {
        lockFile?.Dispose();
        lockFile = null;
        IsUsedByOther = false;
    }
}
