using System.Xml.Linq;

namespace Content;

/// <summary>A battle's scene on a terrace: ground, walls, lights, obstacles. What a mode needs besides is added to its file.</summary>
internal sealed class Arena
{
    private const float WallWidth = 4, WallHeight = 8;

    private readonly Land land;
    private readonly Random random;
    private readonly List<(Vector2 At, float Room)> taken = [];

    /// <param name="land">What it is made of.</param>
    /// <param name="squares">The addresses of what stands round it.</param>
    /// <param name="seed">Others place the obstacles elsewhere.</param>
    public Arena(Land land, IEnumerable<string> squares, int seed)
    {
        this.land = land;
        random = new Random(seed);
        File.Add("Sky", default, components: new XElement("Sky", new XAttribute("picture", $"bg/sky/{land.Name}"), new XAttribute("covered", Terrace.Edge)));
        Ground("wilds", default, Terrace.Edge * 2, Terrace.Edge * 2, 4, 4, -310);
        Ground("floor", default, Terrace.Half * 2, Terrace.Half * 2, FloorPainter.Side, FloorPainter.Side, -305);
        File.Solid("Ground", "ground", "box", new Vector3(0, -1, 0), new Vector3(Terrace.Half * 2, 2, Terrace.Half * 2), walkable: true);
        for (var side = 0; side < 4; side++) Side(side);
        foreach (var square in squares) File.Use(square, default);
        Sunbeams();
    }

    public SceneFile File { get; } = new();

    /// <summary>Keeps a round place free of obstacles.</summary>
    public Arena Free(float x, float z, float room)
    {
        taken.Add((new Vector2(x, z), room));
        return this;
    }

    /// <summary>Places that the game finds by their tag; nothing stands on them.</summary>
    public Arena Tagged(string tag, params ReadOnlySpan<(float X, float Z, float Yaw)> places)
    {
        foreach (var (x, z, _) in places) Free(x, z, 2);
        File.Tagged(tag, places);
        return this;
    }

    public Arena Emblem()
    {
        Ground("emblem", default, 6, 6, 6, 6, -300);
        return this;
    }

    /// <summary>Spreads things that block ways and shots.</summary>
    public Arena Obstacles(int count)
    {
        for (var tries = 0; count > 0 && tries < 5000; tries++)
        {
            var at = new Vector2(Some(-19, 19), Some(-19, 19));
            if (taken.Exists(other => Vector2.Distance(other.At, at) < other.Room + 1)) continue;
            Free(at.X, at.Y, 6.5f - tries * 0.001f);
            var kind = count-- % AllScenes.ObstacleNames.Length;
            var (name, radius, yaw) = (AllScenes.ObstacleNames[kind], AllScenes.ObstacleRadii[kind], random.Next(8) * 45);
            Vector3 place = new(at.X, 0, at.Y), middle = new(at.X, 1, at.Y);
            File.Mark("Shade", at, new Vector2(radius * 1.45f), 0, Shade(0.55f));
            File.Use(Terrace.AddressOf(land, name), place, yaw);
            File.Solid("Obstacle", "obstacle", "box", middle, new Vector3(radius * 1.8f, 2, radius * 1.8f), yaw);
        }
        return this;
    }

    private void Side(int side)
    {
        var (x, z, yaw) = Terrace.Along(side, 0, Terrace.Half - FloorPainter.StripWidth / 2 + 0.03f);
        Ground("strip", new Vector3(x, 0, z), Terrace.Half * 2, FloorPainter.StripWidth - 0.06f, FloorPainter.Side, FloorPainter.StripWidth, -302, yaw);

        (x, z, _) = Terrace.Along(side, 0, Terrace.Half - 0.6f + WallWidth / 2);
        File.Solid("Wall", "wall", "box", new Vector3(x, WallHeight / 2 - 1, z), new Vector3(Terrace.Half * 2 + 2 * WallWidth, WallHeight, WallWidth), yaw);

        foreach (var place in Terrace.Fires)
        {
            (x, z, _) = Terrace.Along(side, place, Terrace.Half - 0.45f);
            File.Add("Fire", new Vector3(x, 1.15f, z), components: new XElement("Lamp"));
        }
    }

    /// <summary>Long soft strips of evening light, all in the same direction.</summary>
    private void Sunbeams()
    {
        for (var i = 0; i < 14; i++)
        {
            var at = new Vector2(Some(-21, 21), Some(-19, 19));
            File.Mark("Sunbeam", at, new Vector2(Some(0.9f, 1.6f), Some(5, 8)), 196, new XAttribute("shape", "glow"), new XAttribute("light", "true"),
                new XAttribute("colour", "#FFE2A033"), new XAttribute("sorting-order", -250));
        }
    }

    private void Ground(string picture, Vector3 at, float wide, float deep, float tileWide, float tileDeep, int order, float yaw = 0) =>
        File.Add($"Ground_{picture}", at, yaw, components: new XElement("Ground", new XAttribute("picture", $"bg/land/{land.Name}/{picture}"),
            new XAttribute("size", SceneFile.Text(wide, deep)), new XAttribute("tile", SceneFile.Text(tileWide, tileDeep)),
            new XAttribute("sorting-order", order)));

    private static XAttribute[] Shade(float strength) =>
        [new("shape", "shadow"), new("colour", $"#1A2342{(int)(strength * 255):X2}"), new("sorting-order", -200)];

    private float Some(float low, float high) => low + random.NextSingle() * (high - low);
}
