namespace Engine;

/// <summary>The tone of the finished picture: its edges turn to dusk. The first active one counts.</summary>
public sealed class PostVolume : Component
{
    private static readonly List<PostVolume> Known = [];

    /// <summary>How dark the edges are, and how far they reach inwards, each 0 to 1.</summary>
    public float Intensity = 0.4f, Smoothness = 0.2f;

    /// <summary>What the light of the corners is multiplied with.</summary>
    public Vector4 Dusk = Colours.Of("#8A7FC0");

    internal static PostVolume? Current => Known.Count > 0 ? Known[0] : null;

    protected internal override void WhenEnabled() => Known.Add(this);

    protected internal override void WhenDisabled() => Known.Remove(this);
}
