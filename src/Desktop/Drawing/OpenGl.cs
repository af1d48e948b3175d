using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// What raylib asks of OpenGL but doesn't pass on. Not every system lets us see these calls, so they may only save time: most of it without
/// a graphics card.
/// </summary>
internal static unsafe class OpenGl
{
    private const int Flat = 0x0DE1, MinFilter = 0x2801, BaseLevel = 0x813C, Linear = 0x2601, Trilinear = 0x2703;

    private static readonly delegate* unmanaged<void>* Flush = (delegate* unmanaged<void>*)Find("glad_glFlush");

    private static readonly delegate* unmanaged<int, int, int, void>* SetTexture = (delegate* unmanaged<int, int, int, void>*)Find("glad_glTexParameteri");

    /// <summary>Lets drawing begin with what was handed over so far, while the rest is still being prepared: the other cores would stand idle.</summary>
    public static void StartEarly()
    {
        if (Flush != null) (*Flush)();
    }

    /// <summary>Takes all pixels of the picture that is bound from one of its smaller copies, or without one from the two that fit each pixel.</summary>
    public static void UseCopy(int? copy)
    {
        if (SetTexture == null) return;
        (*SetTexture)(Flat, BaseLevel, copy ?? 0);
        (*SetTexture)(Flat, MinFilter, copy is null ? Trilinear : Linear);
    }

    /// <summary>Where raylib keeps one of OpenGL's calls.</summary>
    private static nint Find(string name) =>
        NativeLibrary.TryLoad(Raylib.NativeLibName, typeof(Raylib).Assembly, null, out var library)
        && NativeLibrary.TryGetExport(library, name, out var place) ? place : 0;
}
