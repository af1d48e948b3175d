namespace Content;

/// <summary>
/// The look of a landscape: its colours, plants and rocks. Floors, walls and ruins are made once for each land. Where one entry of a list is chosen at random,
/// one that is listed twice is chosen twice as often.
/// </summary>
internal sealed record Land(string Name)
{
    /// <summary>Name of the land whose models are used. Lands that differ only in light and leaves share their walls, trees and ruins.</summary>
    public string Family { get; init; } = Name;

    /// <summary>Factor for the size of the patches of grass or snow on the floor.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>Colours of the stones of the floor.</summary>
    public required string[] Stones { get; init; }

    /// <summary>Colour of the joints between the stones.</summary>
    public required string Mortar { get; init; }

    /// <summary>Colour of the edges of the stones that are in the light.</summary>
    public required string Lit { get; init; }

    /// <summary>Colour of the edges of the stones that are in the shade.</summary>
    public required string Dark { get; init; }

    /// <summary>Colours of the patches of grass or snow on the floor, from their dark rim to their middle.</summary>
    public required string[] Growth { get; init; }

    /// <summary>Colours of the blades of grass on these patches, from dark to light.</summary>
    public required string[] Blades { get; init; }

    /// <summary>Colours of the petals or snowflakes on the stones.</summary>
    public required string[] Fallen { get; init; }

    public required Paint Wall { get; init; }

    /// <summary>Colours of the stones on top of walls.</summary>
    public required Paint Cap { get; init; }

    /// <summary>Colours of the grass or snow that covers some walls and hangs over their edge.</summary>
    public required Paint Cushion { get; init; }

    /// <summary>Colours from the top of the sky down to the valley below the terrace.</summary>
    public required string[] Sky { get; init; }

    public required string[] Clouds { get; init; }

    public required Func<float, Sculpt>[] Trees { get; init; }

    public required Func<float, Sculpt> Bush { get; init; }

    public required Func<float, Sculpt> Rock { get; init; }

    /// <summary>Colours of loose tufts of grass, at their tip and at their root.</summary>
    public required (string Tip, string Root) Tuft { get; init; }

    /// <summary>Colours of the flowers in some of these tufts.</summary>
    public required string[] Flowers { get; init; }

    public string SkyPicture => $"bg/sky/{Name}";

    public string Picture(string part) => $"bg/land/{Name}/{part}";

    public string Model(string part) => $"model/land/{Family}/{part}";

    /// <summary>An evening in a garden between old walls.</summary>
    public static readonly Land Grass = new("grass")
    {
        Stones = ["#638089", "#5F7C87", "#67848B", "#5C7884", "#658288"],
        Mortar = "#46616D",
        Lit = "#82A0A3",
        Dark = "#466170",
        Growth = ["#41796A", "#52917A", "#63A67E"],
        Blades = ["#47806D", "#79BD88", "#93CF8C"],
        Fallen = ["#FFD0C6", "#F0AEB4", "#F0AEB4"],
        Wall = Paint.Fade("#B79F90", "#7C6A7C"),
        Cap = Paint.Fade("#CDB59C", "#A08A86"),
        Cushion = Paint.Fade("#83BC78", "#56966F"),
        Sky = ["#FFF0C2", "#FFDDB0", "#BFE6D6", "#6DB7B8", "#3F8798"],
        Clouds = ["#FFF1D6", "#C9EBE2"],
        Trees = [TreeRecipes.Oak, TreeRecipes.Oak, TreeRecipes.Blossom, TreeRecipes.Pine],
        Bush = PlantRecipes.Bush,
        Rock = RockRecipes.Rock,
        Tuft = ("#8CCB88", "#4E8F72"),
        Flowers = ["#FFE3DC", "#FFD978"],
    };

    /// <summary>High in the mountains, where the snow has drifted over the same stones.</summary>
    public static readonly Land Snow = new("snow")
    {
        Stones = ["#6F86A3", "#6A81A0", "#758CA8", "#667D9B", "#728AA5"],
        Mortar = "#4C6484",
        Lit = "#9DB4CB",
        Dark = "#4E6685",
        Growth = ["#86A3C2", "#9DB8D3", "#B3CADF"],
        Blades = ["#8FACCB", "#C6D9EA", "#DCE9F4"],
        Fallen = ["#C6D9EA", "#B3CADF"],
        Wall = Paint.Fade("#A6AFCB", "#6C7096"),
        Cap = Paint.Fade("#B4BDD6", "#858EB0"),
        Cushion = Paint.Fade("#DDEAF6", "#93B2D4"),
        Sky = ["#FFE9DC", "#FBD3DC", "#C9D6F2", "#8DB0DE", "#5379B4"],
        Clouds = ["#FFF4F0", "#DCE8F8"],
        Trees = [TreeRecipes.SnowPine, TreeRecipes.SnowPine, TreeRecipes.SnowPine, RockRecipes.IceCrystal],
        Bush = RockRecipes.IceRock,
        Rock = RockRecipes.IceRock,
        Tuft = ("#F2FAFF", "#8FB4D6"),
        Flowers = ["#7FE0FF", "#B9A8FF"],
    };

    /// <summary>An avenue under blossoming trees, with pink stones and fallen petals.</summary>
    public static readonly Land Avenue = Grass with
    {
        Name = "avenue",
        Family = "avenue",
        Stones = ["#CDB4C8", "#C8AEC4", "#D3BBCB", "#C4A9C2", "#CEB3C4"],
        Mortar = "#A98FB2",
        Lit = "#E6D2DC",
        Dark = "#AE93B5",
        Growth = ["#E3A3B8", "#EFB6C6", "#F8CBD5"],
        Blades = ["#F3BFCC", "#FAD2DB"],
        Fallen = ["#FFF0F2", "#FF9EBB", "#F587AB"],
        Sky = ["#B9468E", "#EE76A4", "#FFA9B8", "#FFD3C4", "#FFEBD6"],
        Clouds = ["#FFF6F0", "#F9A9C4"],
        Tuft = ("#A6DE96", "#3F9478"),
        Flowers = ["#FFFFFF", "#FFD978", "#FF8FB4"],
    };

    /// <summary>The grass beside the avenue, with petals in it.</summary>
    public static readonly Land Lawn = Avenue with { Growth = ["#7CC59A"], Blades = ["#63B08C", "#8CD3A2", "#A5DFA8", "#63B08C", "#FFC4D2"] };
}
