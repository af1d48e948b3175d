/*
 * Keeps five fixed sets of seven colours, each built once and unchangeable afterwards, so one
 * value carries matching tones for a whole landscape.
 */
using static Engine.Colours;

namespace Content;

/// <summary>The colours of a landscape: its ground, its roads and its water.</summary>
internal sealed record Soil(Vector4 Light, Vector4 Main, Vector4 Deep, Vector4 Road, Vector4 RoadEdge, Vector4 Water, Vector4 Tuft)
{
    /// <summary>
    /// Colours are matched by position and share one type, so two swapped ones still compile: in
    /// Meadow, #FFEBBE is the road and #D9AE78 its edge.
    /// </summary>
    public static readonly Soil
        Meadow = new(Of("#B4E46A"), Of("#86CC5C"), Of("#4FA35C"), Of("#FFEBBE"), Of("#D9AE78"), Of("#4FC3F0"), Of("#C9F07A")),
        Hollow = new(Of("#9ADB8A"), Of("#5FB57C"), Of("#3A8570"), Of("#F7E0BE"), Of("#BC9486"), Of("#57CBE8"), Of("#B9EFA0")),
        Snow = new(Of("#FFFFFF"), Of("#D5EBFA"), Of("#9CC4E8"), Of("#E9EEFF"), Of("#8FA6D6"), Of("#6FD0F5"), Of("#FFFFFF")),
        Frost = new(Of("#BFE4F8"), Of("#8DBDE8"), Of("#5A86C8"), Of("#F2F7FF"), Of("#7F9CD2"), Of("#4FB8F0"), Of("#E8F6FF")),
        Brass = new(Of("#E8CF9A"), Of("#C2A276"), Of("#8E6E62"), Of("#F7E6C8"), Of("#A07A6E"), Of("#5FC0C0"), Of("#F2DCA0"));
}
