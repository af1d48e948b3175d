using SkiaSharp;

namespace Content;

/// <summary>Writes pictures as PNG files.</summary>
internal static class Png
{
    /// <summary>Takes a third of the usual time, for files that are 7 % larger.</summary>
    private static readonly SKPngEncoderOptions Quick = new(SKPngEncoderFilterFlags.AllFilters, 4);

    public static byte[] Encode(SKPixmap picture)
    {
        using var data = picture.Encode(Quick)!;
        return data.ToArray();
    }
}
