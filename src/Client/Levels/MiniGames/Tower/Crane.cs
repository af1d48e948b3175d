namespace Client;

/// <summary>Swings the next layer over the tower until the player drops it.</summary>
public sealed class Crane(Transform pivot, Transform claw)
{
    /// <summary>Units between the tower's top and the underside of the hanging layer, and by how many it hangs lower on the way back.</summary>
    private const float Room = 4.6f, Dip = 0.7f;

    /// <summary>Units that the layer swings to each side.</summary>
    private const float Reach = 2.75f;

    /// <summary>Speed of the swing in radians a second: at first, added for each unit of the tower's height, and at most.</summary>
    private const float Pace = 2, PaceOfHeight = 0.045f, MaxPace = 5;

    private const float Opening = 0.35f, ClosingTime = 0.3f;

    private readonly float rope = -claw.LocalPosition.Y;
    private float swing, sinceRelease = 1;

    /// <summary>Whether the crane swings. It stands still until the first layer has been dropped, which belongs in the middle of the table.</summary>
    private bool swings;

    public CakeLayer? Held { get; private set; }

    public void Hold(CakeLayer layer) => Held = layer;

    public CakeLayer Release()
    {
        var layer = Held!;
        Held = null;
        sinceRelease = 0;
        swings = true;
        return layer;
    }

    /// <param name="delta">Seconds since the last frame.</param>
    /// <param name="summit">Top of the tower.</param>
    public void Advance(float delta, Vector3 summit)
    {
        if (swings) swing += delta * MathF.Min(MaxPace, Pace + summit.Y * PaceOfHeight);
        sinceRelease += delta;
        var length = rope + CakeLayer.Height;
        var angle = MathF.Asin(Reach / length * MathF.Sin(swing)) * (180 / MathF.PI);
        pivot.Position = summit + new Vector3(0, Room + length - Dip * (1 - MathF.Cos(swing)) / 2, 0);
        pivot.LocalEulerAngles = new Vector3(0, 0, angle);

        // The claw opens when it drops a layer, and closes again.
        var open = Opening * Num.Clamp01(1 - (sinceRelease - ClosingTime) / ClosingTime) * MathF.Min(1, sinceRelease * 20);
        claw.LocalScale = new Vector3(1 + open * 0.6f, 1 - open * 0.4f, 1 + open * 0.6f);
        if (Held is not { } layer) return;
        layer.Advance(delta);
        layer.Stand(pivot.TransformPoint(new Vector3(0, -length, 0)), angle);
    }
}
