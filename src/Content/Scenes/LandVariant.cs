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
    public string BeamColour { get; init; } = Arena.DefaultBeamColour;

    /// <summary>Factor for the size of the patches of grass or snow on the floor.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>Number of ruins besides those of the hall in the middle.</summary>
    public int RuinCount { get; init; } = 20;

    public bool HasHall { get; init; } = true;

    public Landmark[] Landmarks { get; init; } = [];

    /// <summary>The land with its floor and sky in the colours of this season and time of day.</summary>
    public Land Ground => Base with
    {
        Name = Name,
        Spread = Spread,
        Stones = InSeason(Base.Stones),
        Mortar = InSeason(Base.Mortar),
        Lit = InSeason(Base.Lit),
        Dark = InSeason(Base.Dark),
        Growth = InSeason(Base.Growth),
        Blades = InSeason(Base.Blades),
        Fallen = InSeason(Base.Fallen),
        Sky = InSeason(Base.Sky),
        Clouds = InSeason(Base.Clouds),
    };

    public static readonly LandVariant[] All =
    [
        // The stages in the sunken garden, from one evening to the next night.

        // Light green grass, and trees in blossom.
        new("blossom", Land.Grass)
        {
            Leaves = new(0.25f, 0.2f, -0.1f), Light = new(1.12f, 1.08f, 1.04f), BeamColour = "#FFF6D050", Spread = 1.55f, RuinCount = 8, HasHall = false,
            Landmarks = [Landmark.Blossom, Landmark.Blossom, Landmark.Signpost],
        },

        // Golden leaves.
        new("autumn", Land.Grass)
        {
            Leaves = new(1.9f, -0.25f, -0.9f), Light = new(1.08f, 0.94f, 0.82f), BeamColour = "#FFC06A44", Spread = 1.25f, RuinCount = 24,
            Landmarks = [Landmark.Oak, Landmark.Temple],
        },

        // A dim hollow, where everything green is turquoise.
        new("hollow", Land.Grass)
        {
            Leaves = new(-0.5f, -0.1f, 0.9f), Light = new(0.66f, 0.80f, 0.90f), BeamColour = "#7FE8E030", Spread = 1.4f, RuinCount = 12, HasHall = false,
            Landmarks = [Landmark.Toadstool, Landmark.Bluecap, Landmark.Bluecap],
        },

        // Blue moonlight.
        new("night", Land.Grass)
        {
            Leaves = new(-0.3f, -0.2f, 0.3f), Light = new(0.46f, 0.54f, 0.86f), BeamColour = "#A0B8FF30", RuinCount = 22,
            Landmarks = [Landmark.Lamp, Landmark.Statue],
        },

        // The stages in the mountains and in the ice.

        // Pink light on the snow.
        new("dawn", Land.Snow)
        {
            Light = new(1.16f, 0.96f, 0.98f), BeamColour = "#FFC8B050", RuinCount = 8, HasHall = false, Landmarks = [Landmark.SnowPine, Landmark.Tower],
        },

        // Deep snow, and hardly any sunlight.
        new("storm", Land.Snow)
        {
            Light = new(0.94f, 1, 1.04f), BeamColour = "#FFFFFF10", Spread = 2.3f, RuinCount = 26, Landmarks = [Landmark.SnowPine, Landmark.IceRock],
        },

        // Violet light between great crystals.
        new("crystal", Land.Snow)
        {
            Light = new(0.78f, 0.60f, 0.92f), BeamColour = "#D8A0FF38", RuinCount = 10, HasHall = false,
            Landmarks = [Landmark.Crystal, Landmark.IceCrystal, Landmark.Crystal],
        },

        // A dark blue night, with strips of green light.
        new("aurora", Land.Snow)
        {
            Light = new(0.42f, 0.56f, 0.80f), BeamColour = "#5CFFB840", RuinCount = 20, Landmarks = [Landmark.Lamp, Landmark.IceCrystal],
        },
    ];

    private string InSeason(string colour)
    {
        var shown = Season.Apply(Colours.Hex(colour).AsVector3(), Leaves, Light) * 255;
        return $"#{(int)shown.X:X2}{(int)shown.Y:X2}{(int)shown.Z:X2}";
    }

    private string[] InSeason(string[] colours) => Array.ConvertAll(colours, InSeason);
}
