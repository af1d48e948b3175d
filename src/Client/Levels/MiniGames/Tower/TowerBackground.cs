namespace Client;

/// <summary>
/// Moves the background as the tower grows: the garden sinks, clouds float past, and the evening turns into a night full of stars and lanterns.
/// </summary>
public sealed class TowerBackground(TowerStage stage)
{
    /// <summary>Height of the camera at which the background is half way between the garden and the last stars.</summary>
    private const float HalfWay = 24;

    /// <summary>Units that the colours of the sky sink in all, and the hills, moon and stars in front of them.</summary>
    private const float SkyDistance = 210, HorizonDistance = 150;

    private const float MinCloudHeight = 10, MaxCloudHeight = 50, MinLanternHeight = 34, LanternSpeed = 0.35f;

    private readonly FloatingProps clouds = new(stage.Clouds, MinCloudHeight, MaxCloudHeight, riseSpeed: 0);
    private readonly FloatingProps lanterns = new(stage.Lanterns, MinLanternHeight, float.MaxValue, LanternSpeed);
    private readonly Vector3 air = stage.Air.Position, horizon = stage.Horizon.Position;

    /// <param name="delta">Seconds since the last frame.</param>
    /// <param name="view">Position at which the camera looks.</param>
    public void Advance(float delta, Vector3 view)
    {
        var progress = 1 - MathF.Pow(2, -view.Y / HalfWay);
        stage.Lookout.Position = view;
        stage.Air.Position = air + view - new Vector3(0, progress * SkyDistance, 0);
        stage.Horizon.Position = horizon + view - new Vector3(0, progress * HorizonDistance, 0);
        clouds.Advance(delta, view);
        lanterns.Advance(delta, view);
    }
}
