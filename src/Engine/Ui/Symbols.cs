using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>The shapes of all icons: one path each, painted in a tone with a dark outline.</summary>
public static class Symbols
{
    /// <summary>Symbols of the interface itself, as lines with round ends in a box of 100 x 100, each with its width.</summary>
    private static readonly Dictionary<string, (string Line, float Width)> Signs = new()
    {
        ["back"] = ("M84 50 L24 50 M48 22 L20 50 L48 78", 21),
        ["left"] = ("M62 14 L28 50 L62 86", 26),
        ["right"] = ("M38 14 L72 50 L38 86", 26),
        ["up"] = ("M14 64 L50 28 L86 64", 26),
        ["down"] = ("M14 38 L50 72 L86 38", 26),
        ["skip"] = ("M22 18 L50 50 L22 82 M54 18 L82 50 L54 82", 19),
        ["again"] = ("M80 58 A32 32 0 1 1 70 27 M74 6 L74 32 L48 32", 17),
        ["plus"] = ("M50 16 L50 84 M16 50 L84 50", 28),
        ["minus"] = ("M16 50 L84 50", 28),
        ["check"] = ("M16 54 L40 78 L84 26", 24),
        ["close"] = ("M24 24 L76 76 M76 24 L24 76", 24),
        ["more"] = ("M18 50 L18.5 50 M50 50 L50.5 50 M82 50 L82.5 50", 22),
        ["question"] = ("M30 32 A20 19 0 1 1 56 49 Q50 53 50 62 M50 84 L50 84.5", 18),
    };

    private static readonly Lazy<Task<byte[]>> File = new(() => ContentStore.ReadEarly("icon/symbols"));
    private static readonly Lazy<Dictionary<string, (int From, int Length)>> PathPositions = new(() => FindPathPositions(FileBytes));
    private static readonly ConcurrentDictionary<string, Shape> KnownShapes = [];

    private static byte[] FileBytes => File.Value.Result;

    /// <summary>Starts to read the file of symbols: it is long, and the first window needs it.</summary>
    public static void Begin() => _ = File.Value;

    public static bool Has(string name) => Signs.ContainsKey(name) || PathPositions.Value.ContainsKey(name);

    /// <summary>Paints a symbol into a square.</summary>
    public static void Paint(SKCanvas canvas, string name, float size, Tone tone)
    {
        var shape = Find(name);
        float edge = Math.Clamp(size * 0.045f, 4, 10), innerSize = size - 2 * edge;
        // Length of one canvas unit in the box of 100 x 100 that every path fills.
        var unit = 100 / innerSize;
        canvas.Save();
        canvas.Translate(edge, edge);
        canvas.Scale(innerSize / 100);
        PaintSilhouette(canvas, shape, tone, edge, unit);
        canvas.Path(shape.Path, Brush.Vertical(8, 96, tone.Light, tone.Main, Vector4.Lerp(tone.Main, tone.Deep, 0.55f)));
        PaintLight(canvas, shape.Path, 3 * unit);
        canvas.Restore();
    }

    /// <summary>Paints the silhouette with its outline, which is a little thicker below. Gaps inside get the darkest colour of the tone.</summary>
    private static void PaintSilhouette(SKCanvas canvas, Shape shape, Tone tone, float edge, float unit)
    {
        foreach (var offsetY in (ReadOnlySpan<float>)[0, edge * 0.7f * unit])
        {
            canvas.Save();
            canvas.Translate(0, offsetY);
            foreach (var solid in shape.Solids)
            {
                canvas.Path(solid, Brush.Flat(Tone.Ink).Line(2 * edge * unit));
                canvas.Path(solid, Brush.Flat(Tone.Ink));
            }
            canvas.Restore();
        }
        foreach (var solid in shape.Solids) canvas.Path(solid, Brush.Flat(tone.Dark));
    }

    /// <summary>Paints a bright line along the upper edges, as light from above: the white shape without a copy of itself that is moved down.</summary>
    private static void PaintLight(SKCanvas canvas, SKPath path, float offsetY)
    {
        canvas.SaveLayer();
        canvas.Path(path, Brush.Flat(Colours.White, strength: 0.75f));
        canvas.Translate(0, offsetY);
        canvas.Path(path, Brush.Cut());
        canvas.Restore();
    }

    /// <summary>Returns where in the file the path of each symbol is. A line holds the name of a symbol and its path.</summary>
    private static Dictionary<string, (int From, int Length)> FindPathPositions(byte[] bytes)
    {
        var positions = new Dictionary<string, (int From, int Length)>();
        for (int from = 0, end; from < bytes.Length; from = end + 1)
        {
            end = from + bytes.AsSpan(from).IndexOf((byte)'\n');
            var blank = from + bytes.AsSpan(from).IndexOf((byte)' ');
            positions[Encoding.UTF8.GetString(bytes, from, blank - from)] = (blank + 1, end - blank - 1);
        }
        return positions;
    }

    private static Shape Find(string name) =>
        KnownShapes.GetOrAdd(name, static name => new Shape(Signs.TryGetValue(name, out var sign) ? FromLine(sign.Line, sign.Width) : FromFile(name)));

    private static SKPath FromFile(string name)
    {
        if (PathPositions.Value.TryGetValue(name, out var position)) return Easel.Read(Encoding.UTF8.GetString(FileBytes, position.From, position.Length));
        Log.Debug($"There is no symbol '{name}'");
        return FromLine(Signs["question"].Line, Signs["question"].Width);
    }

    private static SKPath FromLine(string line, float width)
    {
        using var path = Easel.Read(line);
        using var paint = Brush.Flat(Colours.White).Line(width).Paint();
        using var filled = paint.GetFillPath(path);
        return filled.Simplify();
    }

    /// <summary>A path that fills a box of 100 x 100, and each of its outlines as a separate area: together the shape without holes.</summary>
    private sealed class Shape
    {
        public readonly SKPath Path;
        public readonly SKPath[] Solids;

        public Shape(SKPath path)
        {
            var box = path.TightBounds;
            var size = 100 / MathF.Max(box.Width, box.Height);
            path.Transform(SKMatrix.CreateScaleTranslation(size, size, 50 - box.MidX * size, 50 - box.MidY * size));
            Path = path;
            var solids = new List<SKPath>();
            using var measure = new SKPathMeasure(path, forceClosed: true);
            do
            {
                if (measure.Length > 0 && measure.GetSegment(0, measure.Length, startWithMoveTo: true) is { } solid) solids.Add(solid);
            }
            while (measure.NextContour());
            Solids = [.. solids];
            // Skia completes a path when it is first read. That happens here, because several threads may paint the shape at once.
            foreach (var outline in solids.Append(path)) _ = outline.Bounds;
        }
    }
}
