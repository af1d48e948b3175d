/*
 * Decodes an image file with SkiaSharp straight into the pixel array of a new picture.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Reads pictures from image files.</summary>
internal static class PictureFile
{
    public static Picture Read(ContentFile file, bool repeats)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(file.Read())) ?? throw new InvalidDataException("This is no picture.");
        // The codec converts to this layout, whatever the file holds.
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var picture = new Picture(info.Width, info.Height) { Repeats = repeats, HasMipmaps = repeats };
        // The codec writes through a raw address, so the array must not move until the handle is
        // freed.
        var pixels = GCHandle.Alloc(picture.Pixels, GCHandleType.Pinned);
        try
        {
            var result = codec.GetPixels(info, pixels.AddrOfPinnedObject());
            // A truncated file throws too, as IncompleteInput is not Success.
            return result == SKCodecResult.Success ? picture : throw new InvalidDataException($"The picture cannot be read: {result}.");
        }
        finally
        {
            pixels.Free();
        }
    }
}
