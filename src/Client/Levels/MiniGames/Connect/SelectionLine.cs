namespace Client;

/// <summary>The fuse that the player draws: it runs through the chosen fireworks to his finger, and the longer it is the hotter it burns.</summary>
public sealed class SelectionLine : Component
{
    /// <summary>So far the finger draws it out of the last firework.</summary>
    private const float Reach = 0.55f;

    private const float HottestLine = 10, Flicker = 24;

    /// <summary>Below the fireworks and above them.</summary>
    public Ribbon Glow = null!, Core = null!;

    public void Show(IReadOnlyList<GameGridElement> elements, Vector2 finger)
    {
        var count = elements.Count;
        Glow.PointCount = Core.PointCount = count + 1;
        for (var i = 0; i < count; i++) Glow[i] = Core[i] = elements[i].Position;
        var pull = new Vector3(finger, 0) - Glow[count - 1];
        Glow[count] = Core[count] = Glow[count - 1] + pull * MathF.Min(1, Reach / MathF.Max(pull.Length(), Num.Epsilon));

        var heat = MathF.Min(1, count / HottestLine);
        Glow.StartColour = Glow.EndColour = elements[0].Colour;
        Glow.Width = 0.36f + 0.16f * heat + 0.04f * MathF.Sin(Clock.Game * Flicker);
        Core.Width = 0.1f + 0.05f * heat;
    }

    public void Clear() => Glow.PointCount = Core.PointCount = 0;
}
