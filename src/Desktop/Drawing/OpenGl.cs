using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// OpenGL functions that raylib uses but does not offer. They cannot be found on every system, so the game must also
/// work without them. They only save time, most of it where there is no graphics card.
/// </summary>
internal static unsafe class OpenGl
{
    /// <summary>GL_TEXTURE_2D.</summary>
    private const int Texture2D = 0x0DE1;

    private static readonly delegate* unmanaged<void>* Flush = (delegate* unmanaged<void>*)Find("glad_glFlush");

    private static readonly delegate* unmanaged<int, int, int, void>* TexParameter = (delegate* unmanaged<int, int, int, void>*)Find("glad_glTexParameteri");

    /// <summary>Lets the driver begin with what was drawn so far, while the rest is still being prepared: the other cores would be idle.</summary>
    public static void StartEarly()
    {
        if (Flush != null) (*Flush)();
    }

    /// <summary>Sets a property of the bound texture, which stays bound.</summary>
    public static void SetTexture(int property, int value)
    {
        if (TexParameter != null) (*TexParameter)(Texture2D, property, value);
    }

    /// <summary>Returns the address at which raylib keeps an OpenGL function, or 0 if it cannot be found.</summary>
    private static nint Find(string name) =>
        NativeLibrary.TryLoad(Raylib.NativeLibName, typeof(Raylib).Assembly, searchPath: null, out var library)
        && NativeLibrary.TryGetExport(library, name, out var address) ? address : 0;
}
