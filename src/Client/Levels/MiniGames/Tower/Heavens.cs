namespace Client;

/// <summary>The way up: the garden sinks, clouds float past, and the evening turns into a night full of stars and lanterns.</summary>
public sealed class Heavens(TowerStage stage)
{
    /// <summary>Half of the way to the last stars lies below this height.</summary>
    private const float HalfWay = 24;

    /// <summary>How far the colours of the air and what shines in it sink on this way.</summary>
    private const float AirWay = 210, HorizonWay = 150;

    private const float LowestCloud = 10, HighestCloud = 50, LowestLantern = 34, LanternSpeed = 0.35f;

    private readonly Drifters clouds = new(stage.Clouds, LowestCloud, HighestCloud, 0);
    private readonly Drifters lanterns = new(stage.Lanterns, LowestLantern, float.MaxValue, LanternSpeed);
    private readonly Vector3 air = stage.Air.Position, horizon = stage.Horizon.Position;

    /// <param name="delta">Seconds.</param>
    /// <param name="view">What is looked at.</param>
    public void Advance(float delta, Vector3 view)
    {
        var way = 1 - MathF.Pow(2, -view.Y / HalfWay);
        stage.Lookout.Position = view;
        stage.Air.Position = air + view - new Vector3(0, way * AirWay, 0);
        stage.Horizon.Position = horizon + view - new Vector3(0, way * HorizonWay, 0);
        clouds.Advance(delta, view);
        lanterns.Advance(delta, view);
    }
}
