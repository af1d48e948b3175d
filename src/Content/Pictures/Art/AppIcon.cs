using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The program's icon in title bars, task bars and folders: a flower with the five petals of the logo.</summary>
internal static class AppIcon
{
    /// <summary>Size in pixels from which the petals have symbols. Smaller icons only have colours, with thicker dark lines between them.</summary>
    private const int MinSizeWithSymbols = 128;

    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 128, 256];

    /// <summary>Returns an .ico file, which holds all sizes: first a list of the pictures, then the pictures themselves.</summary>
    public static byte[] IconFile()
    {
        const short icon = 1, planes = 1, bitsPerPixel = 32;
        const int headerLength = 6, entryLength = 16; // in bytes
        var pictures = Array.ConvertAll(Sizes, Draw);
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write((short)0); // reserved
        writer.Write(icon);
        writer.Write((short)pictures.Length);
        var offset = headerLength + entryLength * pictures.Length;
        foreach (var (size, picture) in Sizes.Zip(pictures))
        {
            // Width and height are one byte each. The format writes 256 as 0, which is what the cast does.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((short)0); // no palette
            writer.Write(planes);
            writer.Write(bitsPerPixel);
            writer.Write(picture.Length);
            writer.Write(offset);
            offset += picture.Length;
        }
        foreach (var picture in pictures) writer.Write(picture);
        return file.ToArray();
    }

    private static byte[] Draw(int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        Paint(surface.Canvas, size);
        using var pixels = surface.PeekPixels();
        return Png.Encode(pixels);
    }

    /// <summary>Paints the flower around (0, 0), in units of its own. It is 268 of them wide, with its outline.</summary>
    private static void Paint(SKCanvas c, int size)
    {
        const float width = 268, petalLength = 121;
        var isLarge = size >= MinSizeWithSymbols;
        c.Scale(size / width);
        c.Translate(width / 2, width / 2 + 6); // a little lower, because one petal points up and none points down
        using var petal = Easel.Read("M0 0 L40 -55 C68 -94 44 -121 0 -121 C-44 -121 -68 -94 -40 -55 Z");

        // First the outlines of all petals, so that none covers its neighbour.
        PaintEach(_ => c.Path(petal, Brush.Flat(Ink).Line(26)));
        if (isLarge) PaintEach(_ => c.Path(petal, Brush.Flat(Hex("#FFE9A8")).Line(12)));
        PaintEach(i =>
        {
            var tone = ToneOf(Logo.Petals[i].Tone);
            c.Path(petal, Brush.Vertical(-petalLength, -20, tone.Light, tone.Main, tone.Deep));
            c.Path(petal, Brush.Flat(Ink).Line(isLarge ? 5 : 10));
            if (isLarge) PaintSymbol(c, Logo.Petals[i].Symbol, AngleOf(i));
        });
        c.Disc(0, 0, 34, Brush.Flat(Ink)); // the golden middle
        c.Disc(0, 0, 27, Brush.Vertical(-26, 26, Hex("#FFF9C9"), Hex("#FFD83D"), Hex("#FF9A1F")));

        void PaintEach(Action<int> paint)
        {
            for (var i = 0; i < Logo.Petals.Length; i++)
            {
                c.Save();
                c.RotateDegrees(AngleOf(i));
                paint(i);
                c.Restore();
            }
        }
    }

    /// <summary>Rotation of a petal in degrees. The middle petal of the logo points up.</summary>
    private static float AngleOf(int petal) => (petal - 2) * 72;

    /// <summary>Paints the symbol of a petal. It is upright, although the petal is rotated.</summary>
    private static void PaintSymbol(SKCanvas c, string symbol, float angle)
    {
        const float size = 58;
        c.Translate(0, -80);
        c.RotateDegrees(-angle);
        c.Translate(-size / 2, -size / 2);
        Symbols.Paint(c, symbol, size, ToneOf("snow"));
    }
}
