namespace Client;

/// <summary>An obstacle in the runner's way.</summary>
public sealed class Obstacle : Component
{
    private const float GrowthTime = 0.15f, FallTime = 0.5f;

    /// <summary>Radius in units, at the scale 1.</summary>
    public float Radius = 0.5f;

    /// <summary>Change of the runner's health when he touches the obstacle.</summary>
    public int Amount = -1;

    /// <summary>Whether the runner has passed or touched the obstacle, or it is not in use.</summary>
    public bool IsPassed { get; set; } = true;

    /// <summary>Places the obstacle, which grows out of the ground.</summary>
    public void Rise(Vector3 position, float size)
    {
        Object.Active = true;
        IsPassed = false;
        Transform.SetPose(position, Quaternion.Identity);
        Transform.LocalScale = new Vector3(size);
        Tweens.Scale(Transform, size, GrowthTime).From(0.05f).Ease(Ease.OutBack).On(TweenClock.Manual);
    }

    /// <summary>Lets the obstacle fall over, away from the runner.</summary>
    public void Topple() => Tweens.Rotate(Transform, new Vector3(-80, 0, 0), FallTime).Ease(Ease.OutBounce).On(TweenClock.Manual);

    /// <summary>Returns the gap between the obstacle and a body with this position and radius. Below 0 they touch.</summary>
    public float DistanceTo(Vector3 position, float radius) =>
        new Vector2(Transform.Position.X - position.X, Transform.Position.Z - position.Z).Length() - Radius * Transform.LocalScale.Y - radius;
}
