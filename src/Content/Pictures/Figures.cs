using Engine;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>
/// Draws photographs of 3D figures into painted pictures. The caller says where a figure stands and how long a metre is there, so that the
/// figures of a picture have the right size beside each other.
/// </summary>
internal static class Figures
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private static readonly Dictionary<string, FigurePicture> Taken = [];

    private static readonly PhotoSettings
        Thing = new(Yaw: -24, Pitch: 34, Metre: 160),
        Scenery = new(Yaw: 0, Pitch: 34, Metre: 130, HasInk: false);

    /// <summary>The names of all figures that painted pictures show, and how each group is photographed.</summary>
    private static readonly (string Names, PhotoSettings Sitting)[] All =
    [
        ("hall inn mill tannery workshop market temple tower arena gate camp vault site smithy lifetree", Thing),
        ("model/temple/6000 model/temple/5000 model/temple/5010 model/temple/5020 model/temple/5030 model/temple/5040", new PhotoSettings(Yaw: 0, Pitch: 24, Metre: 160)),
        ("model/artifact/1 model/artifact/2 model/artifact/3", new PhotoSettings("Idle", Yaw: 0, Pitch: 12, Metre: 300)),
        ("oak blossom autumn pine snowpine palm flowers toadstool bluecap rock icerock crystal icecrystal lamp signpost parasol sandcastle beachball gift rosebush", Scenery),
        ("volt ember frost gale zephyr thistle kite briar floe", new PhotoSettings(Metre: 220)),
        ("1001 1011 1021 1041 1051 1071 1091", new PhotoSettings(Metre: 260)),
        ("pilfer", new PhotoSettings(Yaw: -14, Pitch: 14, Metre: 260)),
        ("drake", new PhotoSettings(Pitch: 14, Metre: 130)),
        ("fox cat flurry chick hoo nari", new PhotoSettings(Yaw: 14, Pitch: 20, Metre: 240)),
        ("hoard", new PhotoSettings(Yaw: 0, Pitch: 22, Metre: 130)),
    ];

    /// <summary>Photographs all figures. This comes before painting, which runs on many threads.</summary>
    public static void Prepare(Photographer photographer)
    {
        Taken.Clear();
        foreach (var (names, sitting) in All)
        {
            foreach (var name in names.Split(' ')) Taken[name] = photographer.Take(Roster.Find(name), sitting);
        }
        foreach (var (name, picture) in new Ensemble(photographer).TakeAll()) Taken[name] = picture;
    }

    /// <summary>Returns the area that the figure covers, relative to the point on which it stands, when a metre is this many canvas units long.</summary>
    public static SKRect Box(string name, float metre)
    {
        var picture = Taken[name];
        var scale = metre / picture.Metre;
        return SKRect.Create(-picture.Feet.X * scale, -picture.Feet.Y * scale, picture.Image.Width * scale, picture.Image.Height * scale);
    }

    public static void Paint(SKCanvas c, string name, float x, float y, float metre)
    {
        var box = Box(name, metre);
        box.Offset(x, y);
        c.DrawImage(Taken[name].Image, box, Smooth);
    }

    /// <summary>Paints a soft shadow on the ground, a little to the right, because the sun stands on the left.</summary>
    public static void Shadow(SKCanvas c, float x, float y, float width, float strength = 0.38f) =>
        c.Oval(x + width * 0.10f, y, width * 0.5f, width * 0.24f, Brush.Flat(Ink.Fade(strength)).Blurred(width * 0.035f));
}
