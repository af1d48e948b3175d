using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>
/// Draws photographs of 3D figures into painted pictures. The caller says where a figure stands and its scale in canvas units per metre, so that the
/// figures of a picture have the right size beside each other.
/// </summary>
internal static class Figures
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private static readonly Dictionary<string, FigurePicture> Taken = [];

    private static readonly PhotoSettings
        Building = new(Yaw: -24, Pitch: 34, PixelsPerMetre: 160),
        Scenery = new(Yaw: 0, Pitch: 34, PixelsPerMetre: 130, HasInk: false);

    /// <summary>The names of all figures that painted pictures show, and how each group is photographed.</summary>
    private static readonly (string Names, PhotoSettings Settings)[] All =
    [
        ("hall inn mill tannery workshop market temple tower arena gate camp vault site smithy lifetree", Building),
        (
            "model/temple/6000 model/temple/5000 model/temple/5010 model/temple/5020 model/temple/5030 model/temple/5040",
            new PhotoSettings(Yaw: 0, Pitch: 24, PixelsPerMetre: 160)),
        ("model/artifact/1 model/artifact/2 model/artifact/3", new PhotoSettings("Idle", Yaw: 0, Pitch: 12, PixelsPerMetre: 300)),
        ("oak blossom autumn pine snowpine palm flowers toadstool bluecap rock icerock crystal icecrystal rosebush", Scenery),
        ("lamp signpost parasol sandcastle beachball gift", Scenery),
        ("volt ember frost gale zephyr thistle kite briar floe", new PhotoSettings(PixelsPerMetre: 220)),
        ("1001 1011 1021 1041 1051 1071 1091", new PhotoSettings(PixelsPerMetre: 260)), // heroes in festive skins
        ("pilfer", new PhotoSettings(Yaw: -14, Pitch: 14, PixelsPerMetre: 260)),
        ("drake", new PhotoSettings(Pitch: 14, PixelsPerMetre: 130)),
        ("fox cat flurry chick hoo nari", new PhotoSettings(Yaw: 14, Pitch: 20, PixelsPerMetre: 240)),
        ("hoard", new PhotoSettings(Yaw: 0, Pitch: 22, PixelsPerMetre: 130)),
    ];

    /// <summary>Photographs all figures. This comes before painting, which runs on many threads.</summary>
    public static void Prepare(Photographer photographer)
    {
        Taken.Clear();
        foreach (var (names, settings) in All)
        {
            foreach (var name in names.Split(' ')) Taken[name] = photographer.Take(Roster.Find(name), settings);
        }
        foreach (var (name, picture) in new GroupPictures(photographer).TakeAll()) Taken[name] = picture;
    }

    /// <summary>Returns the area that a figure covers, relative to the point on which it stands. The scale is in canvas units per metre.</summary>
    public static SKRect Box(string name, float scale)
    {
        var picture = Taken[name];
        var zoom = scale / picture.PixelsPerMetre;
        return SKRect.Create(-picture.Feet.X * zoom, -picture.Feet.Y * zoom, picture.Image.Width * zoom, picture.Image.Height * zoom);
    }

    public static void Paint(SKCanvas c, string name, float x, float y, float scale)
    {
        var box = Box(name, scale);
        box.Offset(x, y);
        c.DrawImage(Taken[name].Image, box, Smooth);
    }

    /// <summary>Paints a soft shadow on the ground, a little to the right, because the sun stands on the left.</summary>
    public static void Shadow(SKCanvas c, float x, float y, float width, float strength = 0.38f) =>
        c.Oval(x + width * 0.10f, y, width * 0.5f, width * 0.24f, Brush.Flat(Ink.Fade(strength)).Blurred(width * 0.035f));
}
