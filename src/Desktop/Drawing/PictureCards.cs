using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The pictures on the graphics card: they come when they are first drawn, follow changes, and leave when nobody holds them any more.
/// </summary>
internal sealed unsafe class PictureCards : IDisposable
{
    private const int MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803, LargestCopy = 0x813C;
    private const int Linear = 0x2601, Trilinear = 0x2703, Repeat = 0x2901, Clamp = 0x812F;

    private readonly List<Picture> known = [];

    /// <summary>The pictures with smaller copies: what lies on the ground.</summary>
    private readonly Dictionary<Picture, GroundCard> grounds = [];

    /// <summary>Lets the next triangles show it; without a picture they are plain.</summary>
    public void Show(Picture? picture)
    {
        Rlgl.ActiveTextureSlot(0);
        if (picture is null || picture.IsReleased)
        {
            Rlgl.EnableTexture(Rlgl.GetTextureIdDefault());
            return;
        }
        if (picture.CardId == 0) Load(picture);
        else if (picture.Changed.From < picture.Changed.To) Update(picture);
        Rlgl.EnableTexture(picture.CardId);
    }

    /// <summary>Lets the next triangles show a picture with smaller copies. Returns whether it hides all that is below.</summary>
    /// <param name="picture">Lies on the ground.</param>
    /// <param name="view">The camera that sees it.</param>
    /// <param name="height">Of the view in pixels.</param>
    /// <param name="corners">The first three say how large the picture lies there.</param>
    public bool ShowGround(Picture picture, FrameView view, int height, ReadOnlySpan<Corner> corners)
    {
        Show(picture);
        // Bound is then what everything without a picture shares: it has to stay as it is.
        if (picture.IsReleased) return false;
        var ground = grounds[picture];
        var copy = SmallCopies.For(view, height, corners, picture, ground.Copy);
        if (copy != ground.Copy)
        {
            ground.Copy = copy;
            OpenGl.SetTexture(LargestCopy, copy ?? 0);
            OpenGl.SetTexture(MinFilter, copy is null ? Trilinear : Linear);
        }
        return ground.IsOpaque;
    }

    public void DropReleased()
    {
        for (var i = known.Count - 1; i >= 0; i--)
        {
            if (!known[i].IsReleased) continue;
            Drop(known[i]);
            known.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        foreach (var picture in known) Drop(picture);
    }

    private void Drop(Picture picture)
    {
        grounds.Remove(picture);
        Rlgl.UnloadTexture(picture.CardId);
        picture.CardId = 0;
    }

    private void Load(Picture picture)
    {
        fixed (uint* pixels = picture.Pixels)
            picture.CardId = Rlgl.LoadTexture(pixels, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var id = picture.CardId;
        if (picture.HasMipmaps)
        {
            int count;
            Rlgl.GenTextureMipmaps(id, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &count);
            grounds[picture] = new GroundCard(IsOpaque: !picture.Pixels.AsSpan().ContainsAnyInRange(0u, 0xFEFFFFFFu));
        }
        Rlgl.TextureParameters(id, MagFilter, Linear);
        Rlgl.TextureParameters(id, MinFilter, picture.HasMipmaps ? Trilinear : Linear);
        Rlgl.TextureParameters(id, WrapS, picture.Repeats ? Repeat : Clamp);
        Rlgl.TextureParameters(id, WrapT, picture.Repeats ? Repeat : Clamp);
        picture.Uploaded();
        known.Add(picture);
    }

    private static void Update(Picture picture)
    {
        var (from, to) = picture.Changed;
        fixed (uint* pixels = picture.Pixels)
            Rlgl.UpdateTexture(picture.CardId, 0, from, picture.Width, to - from, PixelFormat.UncompressedR8G8B8A8, pixels + from * picture.Width);
        picture.Uploaded();
    }

    /// <param name="IsOpaque">None of its pixels lets anything through.</param>
    private sealed record GroundCard(bool IsOpaque)
    {
        /// <summary>The smaller copy that all pixels are taken from; without one each pixel chooses.</summary>
        public int? Copy { get; set; }
    }
}
