using static Engine.Colours;

namespace Content;

/// <summary>The colours of a landscape: its ground, its roads and its water.</summary>
/// <param name="Light">Light patches of the ground, and the grass at the edges of roads and water.</param>
/// <param name="Main">The ground.</param>
/// <param name="Deep">Dark patches of the ground, and shadows.</param>
/// <param name="Road">The middle of roads.</param>
/// <param name="RoadEdge">The edges of roads, and pebbles.</param>
/// <param name="Water">Rivers and ponds.</param>
/// <param name="Tuft">The light one of both kinds of tufts of grass.</param>
internal sealed record GroundColours(Vector4 Light, Vector4 Main, Vector4 Deep, Vector4 Road, Vector4 RoadEdge, Vector4 Water, Vector4 Tuft)
{
    public static readonly GroundColours
        Meadow = new(
            Light: Hex("#B4E46A"), Main: Hex("#86CC5C"), Deep: Hex("#4FA35C"),
            Road: Hex("#FFEBBE"), RoadEdge: Hex("#D9AE78"), Water: Hex("#4FC3F0"), Tuft: Hex("#C9F07A")),
        Hollow = new(
            Light: Hex("#9ADB8A"), Main: Hex("#5FB57C"), Deep: Hex("#3A8570"),
            Road: Hex("#F7E0BE"), RoadEdge: Hex("#BC9486"), Water: Hex("#57CBE8"), Tuft: Hex("#B9EFA0")),
        Snow = new(
            Light: Hex("#FFFFFF"), Main: Hex("#D5EBFA"), Deep: Hex("#9CC4E8"),
            Road: Hex("#E9EEFF"), RoadEdge: Hex("#8FA6D6"), Water: Hex("#6FD0F5"), Tuft: Hex("#FFFFFF")),
        Frost = new(
            Light: Hex("#BFE4F8"), Main: Hex("#8DBDE8"), Deep: Hex("#5A86C8"),
            Road: Hex("#F2F7FF"), RoadEdge: Hex("#7F9CD2"), Water: Hex("#4FB8F0"), Tuft: Hex("#E8F6FF")),
        Brass = new(
            Light: Hex("#E8CF9A"), Main: Hex("#C2A276"), Deep: Hex("#8E6E62"),
            Road: Hex("#F7E6C8"), RoadEdge: Hex("#A07A6E"), Water: Hex("#5FC0C0"), Tuft: Hex("#F2DCA0"));
}
