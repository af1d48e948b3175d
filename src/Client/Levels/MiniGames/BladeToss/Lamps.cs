namespace Client;

/// <summary>The lamps around the board. Neighbours light up by turns, all flash at every hit, and the lowest ones turn red when a knife comes by.</summary>
public sealed class Lamps
{
    private const int Count = 16;

    /// <summary>Radius of the ring of lamps, and of one lamp, in units.</summary>
    private const float Radius = 2.53f, Size = 0.27f;

    /// <summary>Degrees from a knife at which the lowest lamp begins to turn red.</summary>
    private const float DangerDistance = 38;

    private static readonly Vector4 Gold = Colours.Hex("#FF9A1E"), PaleGold = Colours.Hex("#FFD070"), Red = Colours.Hex("#FF2A3E");

    private readonly DiscMark[] lamps = new DiscMark[Count];
    private float time, flash, alarm;

    public Lamps(Transform board)
    {
        for (var i = 0; i < Count; i++)
        {
            lamps[i] = SceneObject.CreateWith<DiscMark>("Lamp", board);
            lamps[i].Transform.LocalPosition = Circle.Rim(i * 360f / Count, Radius);
            lamps[i].Shape = Mark.Glow;
            lamps[i].SortingOrder = DrawOrder.Things;
        }
    }

    public void Flash() => flash = 1;

    /// <summary>Turns all lamps red for some seconds.</summary>
    public void Warn(float seconds) => alarm = seconds;

    /// <param name="delta">Seconds since the last frame.</param>
    /// <param name="knifeDistance">Degrees from the lowest lamp to the nearest knife.</param>
    /// <param name="speed">How fast the lamps take turns; 1 is the usual speed.</param>
    public void Update(float delta, float knifeDistance, float speed)
    {
        time += delta * speed;
        flash = MathF.Max(0, flash - delta * 4);
        alarm -= delta;
        for (var i = 0; i < Count; i++)
        {
            // Lamp 0 is the lowest. It turns fully red, and its neighbours on both sides a little less.
            var lampsToLowest = MathF.Min(i, Count - i);
            var danger = alarm > 0 ? 1 : Num.Clamp01(1 - knifeDistance / DangerDistance) * Num.Clamp01(1.4f - lampsToLowest * 0.7f);
            var brightness = 0.5f + 0.5f * MathF.Sin((i % 2 * 0.5f + time) * MathF.Tau);
            var colour = Vector4.Lerp(Vector4.Lerp(Gold, PaleGold, flash), Red, danger);
            lamps[i].Colour = colour with { W = MathF.Min(1, 0.15f + 0.5f * brightness * brightness + 0.6f * MathF.Max(flash, danger)) };
            lamps[i].Radius = Size * (1 + 0.6f * MathF.Max(flash, danger));
        }
    }
}
