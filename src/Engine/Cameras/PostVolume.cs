namespace Engine;

/// <summary>Warms the colours of the view, darkens its edges and, at a high intensity, covers them with fog. Only the first active volume counts.</summary>
public sealed class PostVolume : Component
{
    /// <summary>How quickly the drawn values follow changes: in a second they cover all but a twelfth of the way.</summary>
    private const float Speed = 2.5f;

    private static readonly List<PostVolume> Active = [];

    /// <summary>Darkens the edges from 0 to 0.4. From 0.4 to 0.85 they stay as dark, and fog appears over them.</summary>
    public float Intensity = 0.4f;

    /// <summary>How far the fog reaches inwards, 0 to 1.</summary>
    public float FogReach = 0.2f;

    /// <summary>Colour by which the corners of the screen are multiplied.</summary>
    public Vector4 Dusk = Colours.Hex("#988DC6");

    private Vector2? smoothed;

    internal static PostVolume? Current => Active.Count > 0 ? Active[0] : null;

    /// <summary>Returns intensity and reach as they are drawn in this frame. They follow changes slowly: fog comes and goes gently.</summary>
    internal Vector2 NextValues()
    {
        var target = new Vector2(Intensity, FogReach);
        smoothed = Vector2.Lerp(smoothed ?? target, target, 1 - MathF.Exp(-Speed * Clock.Delta));
        return smoothed.Value;
    }

    protected internal override void WhenEnabled() => Active.Add(this);

    protected internal override void WhenDisabled() => Active.Remove(this);
}
