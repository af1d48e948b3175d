using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Returns memory to the system that native libraries, such as those for drawing, have freed.</summary>
internal static unsafe class FreedMemory
{
    /// <summary>M_MMAP_THRESHOLD: number of the setting for the size from which blocks are returned at once.</summary>
    private const int MmapThreshold = -3;

    /// <summary>Size in bytes from which a block counts as large.</summary>
    private const int LargeBlock = 256 << 10;

    /// <summary>
    /// Makes the C library return large blocks as soon as they are freed. On most Linux systems it would otherwise keep larger and larger blocks for later use:
    /// without a graphics card, a quarter of the game's memory.
    /// </summary>
    public static void ReturnAtOnce()
    {
        // Other C libraries have no such setting.
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var setOption))
            ((delegate* unmanaged<int, int, int>)setOption)(MmapThreshold, LargeBlock);
    }
}
