namespace Client;

/// <summary>Moves the camera down the whole tower to the guests, when the game is over.</summary>
/// <param name="layers">Number of layers. The more there are, the longer the movement takes.</param>
public sealed class FinalCameraPan(int layers)
{
    /// <summary>Seconds: before the camera moves, that it moves at least and at most, and that each layer adds.</summary>
    private const float Pause = 0.8f, MinTime = 0.6f, MaxTime = 2.6f, LayerTime = 0.06f;

    private readonly float length = MathF.Min(MaxTime, MinTime + layers * LayerTime);
    private float time;

    public bool HasBegun => time > Pause;

    public bool IsOver => time > Pause + length;

    /// <summary>Height of the camera, from 1 at the tower's top to 0 in the garden.</summary>
    public float Height
    {
        get
        {
            var progress = Num.Clamp01((time - Pause) / length);
            return 1 - progress * progress * (3 - 2 * progress);
        }
    }

    public void Advance(float delta) => time += delta;
}
