using SkiaSharp;

namespace Engine;

/// <summary>Something that was painted into a page of the atlas.</summary>
/// <param name="page">The page it lies on.</param>
/// <param name="x">Its left edge there, in pixels like all of this.</param>
/// <param name="y">Its upper edge.</param>
/// <param name="width">Its width with the bleed.</param>
/// <param name="height">Its height with the bleed.</param>
/// <param name="bleed">Room round it for shadows and outlines.</param>
internal sealed class Painted(AtlasPage page, int x, int y, int width, int height, int bleed)
{
    public int X => x;

    public int Y => y;

    public int Width => width;

    public int Height => height;

    public int Bleed => bleed;

    /// <summary>Its page went, because nobody had looked at it for a long time: it has to be painted again.</summary>
    public bool IsGone => page.Picture.IsReleased;

    /// <summary>For drawing it in this frame.</summary>
    public Picture Use()
    {
        page.LastUse = Clock.Frame;
        return page.Picture;
    }
}

internal sealed class AtlasPage(int width, int height)
{
    private const int Gap = 2;

    private readonly List<(int Y, int Height, int X)> shelves = [];
    private int nextShelf;

    public Picture Picture { get; } = new(width, height);

    /// <summary>For many small things; a large one has a page for itself.</summary>
    public bool IsShared { get; init; }

    public List<object> Keys { get; } = [];

    public int LastUse { get; set; } = Clock.Frame;

    /// <summary>A free place: on the first shelf that is high enough but not much too high, else on a new one.</summary>
    public (int X, int Y)? Find(int wide, int high)
    {
        (wide, high) = (wide + Gap, high + Gap);
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (shelf.Height < high || shelf.Height > high * 5 / 4 + 4 || shelf.X + wide > width + Gap) continue;
            shelves[i] = shelf with { X = shelf.X + wide };
            return (shelf.X, shelf.Y);
        }
        if (nextShelf + high > height + Gap) return null;
        shelves.Add((nextShelf, high, wide));
        nextShelf += high;
        return (0, nextShelf - high);
    }
}

/// <summary>
/// Paints each thing once, at exactly the pixels it needs on this screen, and keeps it on a page. Panels, icons and glyphs share the
/// pages, so a whole screen is a handful of runs of triangles.
/// </summary>
internal static class Atlas
{
    private const int PageSize = 2048;

    /// <summary>Of all pages together, before unused ones go.</summary>
    private const int MostPixels = 24_000_000;

    /// <summary>Frames after which an unused page may be freed, and the same while the pages hold more than twice <see cref="MostPixels"/>.</summary>
    private const int UnusedFrames = 120, LeastUnusedFrames = 2;

    private static readonly List<AtlasPage> Pages = [];
    private static readonly Dictionary<object, Painted> Known = [];

    /// <summary>What was painted under that key, or a new painting.</summary>
    /// <param name="key">Says everything that decides how it looks.</param>
    /// <param name="width">In pixels, like all lengths here.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="bleed">Room round it.</param>
    /// <param name="paint">Paints with its upper left corner at {0, 0}.</param>
    public static Painted Get(object key, int width, int height, int bleed, Action<SKCanvas> paint)
    {
        if (Known.TryGetValue(key, out var known) && !known.IsGone) return known;
        int wide = Math.Max(1, width) + 2 * bleed, high = Math.Max(1, height) + 2 * bleed;
        var (page, x, y) = Find(wide, high);
        page.Keys.Add(key);
        Paint(page.Picture, x, y, wide, high, bleed, paint);
        return Known[key] = new Painted(page, x, y, wide, high, bleed);
    }

    /// <summary>Large pictures that nobody sees any more go. Small things stay: the next screen needs most of them again.</summary>
    public static void FreeLarge()
    {
        for (var i = Pages.Count - 1; i >= 0; i--)
        {
            if (!Pages[i].IsShared && IsUnseen(Pages[i])) Drop(Pages[i]);
        }
    }

    private static (AtlasPage Page, int X, int Y) Find(int wide, int high)
    {
        if (wide > PageSize / 4 || high > PageSize / 4)
        {
            // A large picture has a page for itself. Among small things, some of which are always seen, it would stay for ever.
            var own = new AtlasPage(wide, high);
            Pages.Add(own);
            DropUnused(own);
            return (own, 0, 0);
        }
        for (var i = Pages.Count - 1; i >= 0; i--)
        {
            if (Pages[i].IsShared && Pages[i].Find(wide, high) is { } place) return (Pages[i], place.X, place.Y);
        }
        var page = new AtlasPage(PageSize, PageSize) { IsShared = true };
        Pages.Add(page);
        DropUnused(page);
        page.Find(wide, high);
        return (page, 0, 0);
    }

    private static unsafe void Paint(Picture page, int x, int y, int wide, int high, int bleed, Action<SKCanvas> paint)
    {
        fixed (uint* pixels = page.Pixels)
        {
            var info = new SKImageInfo(wide, high, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)(pixels + y * page.Width + x), page.Width * sizeof(uint));
            surface.Canvas.Translate(bleed, bleed);
            paint(surface.Canvas);
            surface.Canvas.Flush();
        }
        page.Touch(y, y + high);
    }

    /// <summary>
    /// Makes room when there are many pages: the one that was out of sight for the longest time goes. While the edge of the window is dragged,
    /// every frame paints all large pictures anew.
    /// </summary>
    private static void DropUnused(AtlasPage newest)
    {
        while (Pages.Sum(page => page.Picture.Pixels.Length) is > MostPixels and var pixels)
        {
            var oldest = Pages.Where(page => page != newest).MinBy(page => page.LastUse);
            if (oldest is null || !IsUnseen(oldest, pixels > 2 * MostPixels ? LeastUnusedFrames : UnusedFrames)) return;
            Drop(oldest);
        }
    }

    private static bool IsUnseen(AtlasPage page, int frames = UnusedFrames) => Clock.Frame - page.LastUse >= frames;

    private static void Drop(AtlasPage page)
    {
        foreach (var key in page.Keys) Known.Remove(key);
        Pages.Remove(page);
        page.Picture.Release();
    }
}
