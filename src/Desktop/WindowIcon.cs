using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The game's icon in the title bar and the task bar.</summary>
internal static unsafe class WindowIcon
{
    /// <summary>Hands over all sizes of the icon. The system chooses those that fit.</summary>
    public static void Show()
    {
        // On macOS only programs have an icon, not windows.
        if (OperatingSystem.IsMacOS() || ContentStore.LoadNow<byte[]>("icon/window").Result is not { } file) return;
        // The file begins with 6 bytes, of which the last two are the number of sizes. Then come 16 bytes for each size, with length and offset of its PNG.
        var sizes = new Image[BitConverter.ToInt16(file, 4)];
        for (var i = 0; i < sizes.Length; i++)
        {
            var entry = 6 + 16 * i;
            var length = BitConverter.ToInt32(file, entry + 8);
            var offset = BitConverter.ToInt32(file, entry + 12);
            sizes[i] = Raylib.LoadImageFromMemory(".png", file.AsSpan(offset, length).ToArray());
        }
        fixed (Image* first = sizes) Raylib.SetWindowIcons(first, sizes.Length);
        foreach (var size in sizes) Raylib.UnloadImage(size);
    }
}
