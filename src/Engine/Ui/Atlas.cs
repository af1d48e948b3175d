using SkiaSharp;

namespace Engine;

/// <summary>An image that was painted into a page of the atlas. All lengths are pixels.</summary>
/// <param name="page">Page that holds the image.</param>
/// <param name="x">Left edge on the page.</param>
/// <param name="y">Upper edge on the page.</param>
/// <param name="width">Width, including the bleed on both sides.</param>
/// <param name="height">Height, including the bleed above and below.</param>
/// <param name="bleed">Margin on each side, for shadows and outlines.</param>
internal sealed class AtlasImage(AtlasPage page, int x, int y, int width, int height, int bleed)
{
    public int X => x;

    public int Y => y;

    public int Width => width;

    public int Height => height;

    public int Bleed => bleed;

    /// <summary>Whether the page was freed while it was not drawn. The image then has to be painted again.</summary>
    public bool IsFreed => page.Picture.IsReleased;

    /// <summary>Marks the page as used in this frame, and returns its texture for drawing.</summary>
    public Picture Use()
    {
        page.LastUse = Clock.Frame;
        return page.Picture;
    }
}

/// <summary>A texture of the atlas. Its images lie side by side on shelves, which are rows of a fixed height.</summary>
internal sealed class AtlasPage(int width, int height)
{
    private const int Gap = 2;

    /// <summary>Upper edge and height of each shelf, and where the next image begins on it.</summary>
    private readonly List<(int Y, int Height, int X)> shelves = [];

    /// <summary>Upper edge of the next shelf.</summary>
    private int nextShelf;

    public Picture Picture { get; } = new(width, height);

    /// <summary>Whether the page holds many small images. A large image has a page for itself.</summary>
    public bool IsShared { get; init; }

    public List<object> Keys { get; } = [];

    public int LastUse { get; set; } = Clock.Frame;

    /// <summary>Reserves room on the first shelf that is high enough but not much higher, or else on a new one. Returns null when the page is full.</summary>
    public (int X, int Y)? Reserve(int itemWidth, int itemHeight)
    {
        itemWidth += Gap;
        itemHeight += Gap;
        var maxShelfHeight = itemHeight * 5 / 4 + 4;
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (shelf.Height < itemHeight || shelf.Height > maxShelfHeight || shelf.X + itemWidth > width + Gap) continue;
            shelves[i] = shelf with { X = shelf.X + itemWidth };
            return (shelf.X, shelf.Y);
        }
        if (nextShelf + itemHeight > height + Gap) return null;
        shelves.Add((nextShelf, itemHeight, itemWidth));
        nextShelf += itemHeight;
        return (0, nextShelf - itemHeight);
    }
}

/// <summary>
/// Paints each image once, in exactly the size in pixels that it has on this screen, and keeps it on a page. Panels, icons and glyphs share the pages,
/// so that a whole screen takes only a few draw calls.
/// </summary>
internal static class Atlas
{
    private const int PageSize = 2048;

    /// <summary>Width or height in pixels above which an image counts as large and gets a page for itself.</summary>
    private const int MaxSharedSize = PageSize / 4;

    /// <summary>Pixels of all pages together, above which unused pages are freed.</summary>
    private const int MaxPixels = 24_000_000;

    /// <summary>Frames without use after which a page may be freed: normally, and while the pages hold more than twice <see cref="MaxPixels"/>.</summary>
    private const int UnusedFrames = 120, MinUnusedFrames = 2;

    private static readonly List<AtlasPage> Pages = [];
    private static readonly Dictionary<object, AtlasImage> Images = [];

    /// <summary>Actions that paint the new images of this frame, one each.</summary>
    private static readonly List<Action> NewImages = [];

    /// <summary>Returns the image for a key. A new one gets its place now, and is painted by <see cref="PaintNew"/>.</summary>
    /// <param name="key">Everything that decides how the image looks.</param>
    /// <param name="width">Width in pixels, without the bleed.</param>
    /// <param name="height">Height in pixels, without the bleed.</param>
    /// <param name="bleed">Margin on each side, in pixels.</param>
    /// <param name="paint">Paints the image, on any thread. Its upper left corner, inside the bleed, is at {0, 0}.</param>
    public static AtlasImage Get(object key, int width, int height, int bleed, Action<SKCanvas> paint)
    {
        if (Images.TryGetValue(key, out var known) && !known.IsFreed) return known;
        int fullWidth = Math.Max(1, width) + 2 * bleed, fullHeight = Math.Max(1, height) + 2 * bleed;
        var (page, x, y) = Reserve(fullWidth, fullHeight);
        page.Keys.Add(key);
        // The page must not be freed before the image is painted, even if the image is not drawn.
        page.LastUse = Clock.Frame;
        page.Picture.MarkChanged(y, y + fullHeight);
        NewImages.Add(() => Paint(page.Picture, x, y, fullWidth, fullHeight, bleed, paint));
        return Images[key] = new AtlasImage(page, x, y, fullWidth, fullHeight, bleed);
    }

    /// <summary>Paints the new images of a frame. A window that opens for the first time has hundreds.</summary>
    public static void PaintNew()
    {
        if (NewImages.Count == 0) return;
        RunTogether([.. NewImages]);
        NewImages.Clear();
    }

    /// <summary>Frees large images that are no longer shown. Small ones stay, because the next screen needs most of them again.</summary>
    public static void FreeLarge()
    {
        for (var i = Pages.Count - 1; i >= 0; i--)
        {
            if (!Pages[i].IsShared && IsUnused(Pages[i])) Free(Pages[i]);
        }
    }

    private static (AtlasPage Page, int X, int Y) Reserve(int width, int height)
    {
        if (width > MaxSharedSize || height > MaxSharedSize)
        {
            // On a shared page a large image would stay for ever, because some of the small ones beside it are always in use.
            var ownPage = new AtlasPage(width, height);
            Pages.Add(ownPage);
            FreeUnused(ownPage);
            return (ownPage, 0, 0);
        }
        for (var i = Pages.Count - 1; i >= 0; i--)
        {
            if (Pages[i].IsShared && Pages[i].Reserve(width, height) is { } position) return (Pages[i], position.X, position.Y);
        }
        var page = new AtlasPage(PageSize, PageSize) { IsShared = true };
        Pages.Add(page);
        FreeUnused(page);
        page.Reserve(width, height);
        return (page, 0, 0);
    }

    /// <summary>Runs actions on all processor cores. Threads that are busy with something else are not waited for.</summary>
    private static void RunTogether(Action[] actions)
    {
        var last = -1;
        var unfinished = new CountdownEvent(actions.Length);
        for (var helpers = Math.Min(actions.Length, Environment.ProcessorCount) - 1; helpers > 0; helpers--) ThreadPool.QueueUserWorkItem(_ => RunSome());
        RunSome();
        unfinished.Wait();

        // Each thread takes one action at a time, because some take a hundred times as long as others.
        void RunSome()
        {
            while (Interlocked.Increment(ref last) is var next && next < actions.Length)
            {
                try
                {
                    actions[next]();
                }
                catch (Exception exception)
                {
                    // On another thread it would end the game. Now only this image is missing.
                    Log.Fault(exception, "Painting");
                }
                unfinished.Signal();
            }
        }
    }

    private static unsafe void Paint(Picture page, int x, int y, int width, int height, int bleed, Action<SKCanvas> paint)
    {
        fixed (uint* pixels = page.Pixels)
        {
            var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)(pixels + y * page.Width + x), page.Width * sizeof(uint));
            surface.Canvas.Translate(bleed, bleed);
            paint(surface.Canvas);
            surface.Canvas.Flush();
        }
    }

    /// <summary>
    /// Frees pages while there are too many, the one that was unused for the longest time first. They fill up quickly while the player resizes the
    /// window: every frame then paints all large images anew.
    /// </summary>
    private static void FreeUnused(AtlasPage newest)
    {
        while (Pages.Sum(page => page.Picture.Pixels.Length) is > MaxPixels and var pixels)
        {
            var oldest = Pages.Where(page => page != newest).MinBy(page => page.LastUse);
            if (oldest is null || !IsUnused(oldest, pixels > 2 * MaxPixels ? MinUnusedFrames : UnusedFrames)) return;
            Free(oldest);
        }
    }

    private static bool IsUnused(AtlasPage page, int frames = UnusedFrames) => Clock.Frame - page.LastUse >= frames;

    private static void Free(AtlasPage page)
    {
        foreach (var key in page.Keys) Images.Remove(key);
        Pages.Remove(page);
        page.Picture.Release();
    }
}
