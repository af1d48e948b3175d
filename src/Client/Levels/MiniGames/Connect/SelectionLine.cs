namespace Client;

/// <summary>Draws the line through the chosen fireworks to the player's finger, like a burning fuse. The longer the line, the more it glows.</summary>
public sealed class SelectionLine : Component
{
    /// <summary>Greatest distance in units to which the line follows the finger beyond the last firework.</summary>
    private const float Reach = 0.55f;

    /// <summary>Number of fireworks at which the line reaches its strongest glow.</summary>
    private const float MaxGlowLength = 10;

    private const float FlickerSpeed = 24;

    /// <summary>Wide glow below the fireworks, and thin core above them.</summary>
    public Ribbon Glow = null!, Core = null!;

    public void Show(IReadOnlyList<GameGridElement> elements, Vector2 finger)
    {
        var count = elements.Count;
        Glow.PointCount = Core.PointCount = count + 1;
        for (var i = 0; i < count; i++) Glow[i] = Core[i] = elements[i].Position;
        var offset = new Vector3(finger, 0) - Glow[count - 1];
        Glow[count] = Core[count] = Glow[count - 1] + offset * MathF.Min(1, Reach / MathF.Max(offset.Length(), Num.Epsilon));

        var glow = MathF.Min(1, count / MaxGlowLength);
        Glow.StartColour = Glow.EndColour = elements[0].Colour;
        Glow.Width = 0.36f + 0.16f * glow + 0.04f * MathF.Sin(Clock.Game * FlickerSpeed);
        Core.Width = 0.1f + 0.05f * glow;
    }

    public void Clear() => Glow.PointCount = Core.PointCount = 0;
}
