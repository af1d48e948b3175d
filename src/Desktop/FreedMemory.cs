using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What the drawing and other libraries have freed goes back to the system.</summary>
internal static unsafe class FreedMemory
{
    private const int LargestKept = -3;

    /// <summary>Linux's usual C library would keep ever larger blocks for later: without a graphics card, a quarter of all that the game takes.</summary>
    public static void GiveBack()
    {
        // Other C libraries have no such setting.
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var set))
            ((delegate* unmanaged<int, int, int>)set)(LargestKept, 256 << 10);
    }
}
