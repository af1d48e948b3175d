namespace Engine;

/// <summary>Darkens the edges of the screen, and covers them with fog when it is strong. Only the first active one counts.</summary>
public sealed class PostVolume : Component
{
    private static readonly List<PostVolume> Active = [];

    /// <summary>How dark the edges are, and how far the fog reaches inwards, each 0 to 1.</summary>
    public float Intensity = 0.4f, Smoothness = 0.2f;

    /// <summary>Colour by which the corners of the screen are multiplied.</summary>
    public Vector4 Dusk = Colours.Hex("#988DC6");

    private Vector2? shown;

    internal static PostVolume? Current => Active.Count > 0 ? Active[0] : null;

    /// <summary>Returns intensity and smoothness as they are drawn in this frame. They follow changes slowly, so that fog comes and goes gently.</summary>
    internal Vector2 Show()
    {
        var wanted = new Vector2(Intensity, Smoothness);
        shown = Vector2.Lerp(shown ?? wanted, wanted, 1 - MathF.Exp(-2.5f * Clock.Delta));
        return shown.Value;
    }

    protected internal override void WhenEnabled() => Active.Add(this);

    protected internal override void WhenDisabled() => Active.Remove(this);
}
