namespace Client;

/// <summary>Swings the next layer over the tower until the player lets go of it.</summary>
public sealed class Crane(Transform pivot, Transform claw)
{
    /// <summary>From the tower's top to the underside of what hangs here, and how much less it is on the way back.</summary>
    private const float Room = 4.6f, Dip = 0.7f;

    /// <summary>How far the layer swings to each side.</summary>
    private const float Reach = 2.75f;

    /// <summary>Radians a second: at first, more for each unit of height, and at most.</summary>
    private const float Pace = 2, PaceOfHeight = 0.045f, MostPace = 5;

    private const float Opening = 0.35f, ClosingTime = 0.3f;

    private readonly float rope = -claw.LocalPosition.Y;
    private float swing, sinceRelease = 1;

    /// <summary>Not before the first layer, which lies in the middle of the table.</summary>
    private bool swings;

    public CakeLayer? Held { get; private set; }

    public void Hold(CakeLayer layer) => Held = layer;

    public CakeLayer Release()
    {
        var layer = Held!;
        (Held, sinceRelease, swings) = (null, 0, true);
        return layer;
    }

    /// <param name="delta">Seconds.</param>
    /// <param name="summit">Of the tower.</param>
    public void Advance(float delta, Vector3 summit)
    {
        if (swings) swing += delta * MathF.Min(MostPace, Pace + summit.Y * PaceOfHeight);
        sinceRelease += delta;
        var length = rope + CakeLayer.Height;
        var turn = MathF.Asin(Reach / length * MathF.Sin(swing)) * (180 / MathF.PI);
        pivot.Position = summit + new Vector3(0, Room + length - Dip * (1 - MathF.Cos(swing)) / 2, 0);
        pivot.LocalEulerAngles = new Vector3(0, 0, turn);

        // Open and lighter without its load.
        var open = Opening * Num.Clamp01(1 - (sinceRelease - ClosingTime) / ClosingTime) * MathF.Min(1, sinceRelease * 20);
        claw.LocalScale = new Vector3(1 + open * 0.6f, 1 - open * 0.4f, 1 + open * 0.6f);
        if (Held is not { } layer) return;
        layer.Advance(delta);
        layer.Stand(pivot.TransformPoint(new Vector3(0, -length, 0)), turn);
    }
}
