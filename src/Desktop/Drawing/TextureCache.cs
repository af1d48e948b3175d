using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The pictures on the graphics card. They are loaded when they are first drawn, updated when they change,
/// and freed when the game no longer uses them.
/// </summary>
internal sealed unsafe class TextureCache : IDisposable
{
    /// <summary>GL_TEXTURE_MIN_FILTER and two of its values: GL_LINEAR and GL_LINEAR_MIPMAP_LINEAR.</summary>
    public const int MinFilter = 0x2801, Linear = 0x2601, Trilinear = 0x2703;

    /// <summary>Other properties of textures, GL_TEXTURE_..., and the values of the last two: GL_REPEAT and GL_CLAMP_TO_EDGE.</summary>
    private const int MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, Repeat = 0x2901, Clamp = 0x812F;

    private readonly List<Picture> loaded = [];

    /// <summary>Sets the picture for the next triangles. Without one they have plain colours.</summary>
    public void Show(Picture? picture)
    {
        Rlgl.ActiveTextureSlot(0);
        if (picture is null || picture.IsReleased)
        {
            Rlgl.EnableTexture(Rlgl.GetTextureIdDefault());
            return;
        }
        if (picture.GpuId == 0) Load(picture);
        else if (picture.Changed.From < picture.Changed.To) Update(picture);
        Rlgl.EnableTexture(picture.GpuId);
    }

    public void DropReleased()
    {
        for (var i = loaded.Count - 1; i >= 0; i--)
        {
            if (!loaded[i].IsReleased) continue;
            Drop(loaded[i]);
            loaded.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        foreach (var picture in loaded) Drop(picture);
    }

    private void Drop(Picture picture)
    {
        Rlgl.UnloadTexture(picture.GpuId);
        picture.GpuId = 0;
    }

    private void Load(Picture picture)
    {
        fixed (uint* pixels = picture.Pixels)
            picture.GpuId = Rlgl.LoadTexture(pixels, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var id = picture.GpuId;
        if (picture.HasMipmaps)
        {
            int count;
            Rlgl.GenTextureMipmaps(id, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &count);
        }
        Rlgl.TextureParameters(id, MagFilter, Linear);
        Rlgl.TextureParameters(id, MinFilter, picture.HasMipmaps ? Trilinear : Linear);
        Rlgl.TextureParameters(id, WrapS, picture.Repeats ? Repeat : Clamp);
        Rlgl.TextureParameters(id, WrapT, picture.Repeats ? Repeat : Clamp);
        picture.MarkUploaded();
        loaded.Add(picture);
    }

    private static void Update(Picture picture)
    {
        var (from, to) = picture.Changed;
        fixed (uint* pixels = picture.Pixels)
            Rlgl.UpdateTexture(picture.GpuId, 0, from, picture.Width, to - from, PixelFormat.UncompressedR8G8B8A8, pixels + from * picture.Width);
        picture.MarkUploaded();
    }
}
