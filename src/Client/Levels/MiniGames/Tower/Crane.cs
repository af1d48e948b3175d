namespace Client;

/// <summary>Swings the next layer over the tower until the player drops it.</summary>
public sealed class Crane(Transform pivot, Transform claw)
{
    /// <summary>Units between the tower's top and the underside of the hanging layer, and by how many the layer hangs lower on the way back.</summary>
    private const float Height = 4.6f, Dip = 0.7f;

    /// <summary>Units that the layer swings to each side.</summary>
    private const float Reach = 2.75f;

    /// <summary>Speed of the swing in radians a second: at first, added for each unit of the tower's height, and at most.</summary>
    private const float Speed = 2, SpeedPerHeight = 0.045f, MaxSpeed = 5;

    /// <summary>How far the claw opens when it drops a layer, and the seconds in which it closes again.</summary>
    private const float OpenScale = 0.35f, CloseTime = 0.3f;

    private readonly float rope = -claw.LocalPosition.Y;
    private float swing, releaseAge = 1;

    /// <summary>Whether the crane swings. It stands still until the first layer, which belongs in the middle of the table, has been dropped.</summary>
    private bool isSwinging;

    public CakeLayer? Held { get; private set; }

    public void Take(CakeLayer layer) => Held = layer;

    public CakeLayer Release()
    {
        var layer = Held!;
        Held = null;
        releaseAge = 0;
        isSwinging = true;
        return layer;
    }

    /// <param name="delta">Seconds since the last frame.</param>
    /// <param name="top">Top of the tower.</param>
    public void Advance(float delta, Vector3 top)
    {
        if (isSwinging) swing += delta * MathF.Min(MaxSpeed, Speed + top.Y * SpeedPerHeight);
        releaseAge += delta;
        var length = rope + CakeLayer.Height;
        var angle = MathF.Asin(Reach / length * MathF.Sin(swing)) * (180 / MathF.PI);
        pivot.Position = top + new Vector3(0, Height + length - Dip * (1 - MathF.Cos(swing)) / 2, 0);
        pivot.LocalEulerAngles = new Vector3(0, 0, angle);

        // Opens in a twentieth of a second, waits for a moment and closes again.
        var open = OpenScale * Num.Clamp01(1 - (releaseAge - CloseTime) / CloseTime) * MathF.Min(1, releaseAge * 20);
        claw.LocalScale = new Vector3(1 + open * 0.6f, 1 - open * 0.4f, 1 + open * 0.6f);
        if (Held is not { } layer) return;
        layer.Advance(delta);
        layer.Stand(pivot.TransformPoint(new Vector3(0, -length, 0)), angle);
    }
}
