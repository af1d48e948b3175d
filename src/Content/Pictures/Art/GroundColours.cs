using static Engine.Colours;

namespace Content;

/// <summary>The colours of a landscape: its ground, its roads and its water.</summary>
internal sealed record GroundColours(Vector4 Light, Vector4 Main, Vector4 Deep, Vector4 Road, Vector4 RoadEdge, Vector4 Water, Vector4 Tuft)
{
    public static readonly GroundColours
        Meadow = new(Hex("#B4E46A"), Hex("#86CC5C"), Hex("#4FA35C"), Hex("#FFEBBE"), Hex("#D9AE78"), Hex("#4FC3F0"), Hex("#C9F07A")),
        Hollow = new(Hex("#9ADB8A"), Hex("#5FB57C"), Hex("#3A8570"), Hex("#F7E0BE"), Hex("#BC9486"), Hex("#57CBE8"), Hex("#B9EFA0")),
        Snow = new(Hex("#FFFFFF"), Hex("#D5EBFA"), Hex("#9CC4E8"), Hex("#E9EEFF"), Hex("#8FA6D6"), Hex("#6FD0F5"), Hex("#FFFFFF")),
        Frost = new(Hex("#BFE4F8"), Hex("#8DBDE8"), Hex("#5A86C8"), Hex("#F2F7FF"), Hex("#7F9CD2"), Hex("#4FB8F0"), Hex("#E8F6FF")),
        Brass = new(Hex("#E8CF9A"), Hex("#C2A276"), Hex("#8E6E62"), Hex("#F7E6C8"), Hex("#A07A6E"), Hex("#5FC0C0"), Hex("#F2DCA0"));
}
