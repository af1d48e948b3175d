using Engine;

namespace Content;

/// <summary>
/// A variant of a land in another season and at another time of day, with its own landmarks. It shares the models of the land; only ground
/// and sky are painted for it.
/// </summary>
/// <param name="Name">Name of its scene, which follows "arena_".</param>
/// <param name="Base">The land of which this is a variant.</param>
internal sealed record LandVariant(string Name, Land Base)
{
    /// <summary>How the season changes colours: see <see cref="Season.Leaves"/> and <see cref="Season.Light"/>.</summary>
    public Vector3 Leaves { get; init; }

    public Vector3 Light { get; init; } = Vector3.One;

    /// <summary>Colour of the strips of light on the ground.</summary>
    public string Beams { get; init; } = Arena.DefaultBeams;

    /// <summary>Factor for the size of the patches of grass or snow on the floor.</summary>
    public float Growth { get; init; } = 1;

    /// <summary>Number of ruins besides those of the hall in the middle.</summary>
    public int Ruins { get; init; } = 20;

    public bool HasHall { get; init; } = true;

    public Landmark[] Landmarks { get; init; } = [];

    /// <summary>The land with its floor and sky in the colours of this season and time of day.</summary>
    public Land Ground => Base with
    {
        Name = Name,
        Spread = Growth,
        Stones = Show(Base.Stones),
        Mortar = Show(Base.Mortar),
        Lit = Show(Base.Lit),
        Dark = Show(Base.Dark),
        Growth = Show(Base.Growth),
        Blades = Show(Base.Blades),
        Fallen = Show(Base.Fallen),
        Sky = Show(Base.Sky),
        Clouds = Show(Base.Clouds),
    };

    public static readonly LandVariant[] All =
    [
        // The stages in the sunken garden, from one evening to the next night.
        new("blossom", Land.Meadow)
        {
            Leaves = new(0.25f, 0.2f, -0.1f), Light = new(1.12f, 1.08f, 1.04f), Beams = "#FFF6D050", Growth = 1.55f, Ruins = 8, HasHall = false,
            Landmarks = [Landmark.Blossom, Landmark.Blossom, Landmark.Signpost],
        },
        new("autumn", Land.Meadow)
        {
            Leaves = new(1.9f, -0.25f, -0.9f), Light = new(1.08f, 0.94f, 0.82f), Beams = "#FFC06A44", Growth = 1.25f, Ruins = 24,
            Landmarks = [Landmark.Oak, Landmark.Temple],
        },
        new("hollow", Land.Meadow)
        {
            Leaves = new(-0.5f, -0.1f, 0.9f), Light = new(0.66f, 0.80f, 0.90f), Beams = "#7FE8E030", Growth = 1.4f, Ruins = 12, HasHall = false,
            Landmarks = [Landmark.Toadstool, Landmark.Bluecap, Landmark.Bluecap],
        },
        new("night", Land.Meadow)
        {
            Leaves = new(-0.3f, -0.2f, 0.3f), Light = new(0.46f, 0.54f, 0.86f), Beams = "#A0B8FF30", Ruins = 22, Landmarks = [Landmark.Lamp, Landmark.Statue],
        },

        // The stages in the mountains and in the ice.
        new("dawn", Land.Snow)
        {
            Light = new(1.16f, 0.96f, 0.98f), Beams = "#FFC8B050", Ruins = 8, HasHall = false, Landmarks = [Landmark.SnowPine, Landmark.Tower],
        },
        new("storm", Land.Snow)
        {
            Light = new(0.94f, 1, 1.04f), Beams = "#FFFFFF10", Growth = 2.3f, Ruins = 26, Landmarks = [Landmark.SnowPine, Landmark.IceRock],
        },
        new("crystal", Land.Snow)
        {
            Light = new(0.78f, 0.60f, 0.92f), Beams = "#D8A0FF38", Ruins = 10, HasHall = false,
            Landmarks = [Landmark.Crystal, Landmark.IceCrystal, Landmark.Crystal],
        },
        new("aurora", Land.Snow)
        {
            Light = new(0.42f, 0.56f, 0.80f), Beams = "#5CFFB840", Ruins = 20, Landmarks = [Landmark.Lamp, Landmark.IceCrystal],
        },
    ];

    private string Show(string colour)
    {
        var shown = Season.Show(Colours.Hex(colour).AsVector3(), Leaves, Light) * 255;
        return $"#{(int)shown.X:X2}{(int)shown.Y:X2}{(int)shown.Z:X2}";
    }

    private string[] Show(string[] colours) => Array.ConvertAll(colours, Show);
}
