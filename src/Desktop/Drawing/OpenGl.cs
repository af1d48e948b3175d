using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// What raylib asks of OpenGL but doesn't pass on. Not every system lets us see these calls, so they may only save time: most of it without
/// a graphics card.
/// </summary>
internal static unsafe class OpenGl
{
    private const int FlatTexture = 0x0DE1;

    private static readonly delegate* unmanaged<void>* Flush = (delegate* unmanaged<void>*)Find("glad_glFlush");

    private static readonly delegate* unmanaged<int, int, int, void>* TexParameter = (delegate* unmanaged<int, int, int, void>*)Find("glad_glTexParameteri");

    /// <summary>Lets drawing begin with what was handed over so far, while the rest is still being prepared: the other cores would stand idle.</summary>
    public static void StartEarly()
    {
        if (Flush != null) (*Flush)();
    }

    /// <summary>Sets a property of the texture that is bound, and lets it stay so.</summary>
    public static void SetTexture(int property, int value)
    {
        if (TexParameter != null) (*TexParameter)(FlatTexture, property, value);
    }

    /// <summary>Where raylib keeps one of OpenGL's calls.</summary>
    private static nint Find(string name) =>
        NativeLibrary.TryLoad(Raylib.NativeLibName, typeof(Raylib).Assembly, null, out var library)
        && NativeLibrary.TryGetExport(library, name, out var place) ? place : 0;
}
