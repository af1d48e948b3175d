using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Lets drawing begin with what was handed over so far, while the rest is still being prepared. Without a graphics card the other cores
/// would stand idle meanwhile.
/// </summary>
internal static unsafe class EarlyStart
{
    /// <summary>Where raylib keeps OpenGL's own call; not every system lets us see it.</summary>
    private static readonly delegate* unmanaged<void>* Flush = (delegate* unmanaged<void>*)Find("glad_glFlush");

    public static void Now()
    {
        if (Flush != null) (*Flush)();
    }

    private static nint Find(string name) =>
        NativeLibrary.TryLoad(Raylib.NativeLibName, typeof(Raylib).Assembly, null, out var library)
        && NativeLibrary.TryGetExport(library, name, out var place) ? place : 0;
}
