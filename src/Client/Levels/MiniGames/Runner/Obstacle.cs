namespace Client;

/// <summary>Something that stands in the runner's way.</summary>
public sealed class Obstacle : Component
{
    private const float GrowthTime = 0.15f, FallTime = 0.5f;

    /// <summary>How much room it takes, from its middle.</summary>
    public float Radius = 0.5f;

    /// <summary>What touching it does to the runner's health.</summary>
    public int Amount = -1;

    /// <summary>He has met it, or it does not stand.</summary>
    public bool IsPassed { get; set; } = true;

    /// <summary>Grows out of the ground.</summary>
    public void Rise(Vector3 place, float size)
    {
        Object.Active = true;
        IsPassed = false;
        Transform.SetPose(place, Quaternion.Identity);
        Transform.LocalScale = new Vector3(size);
        Tweens.Scale(Transform, size, GrowthTime).From(0.05f).Ease(Ease.OutBack).On(TweenClock.Manual);
    }

    /// <summary>Falls over, away from the runner.</summary>
    public void Topple() => Tweens.Turn(Transform, new Vector3(-80, 0, 0), FallTime).Ease(Ease.OutBounce).On(TweenClock.Manual);

    /// <summary>How much air is left between it and somebody; below 0 they touch.</summary>
    public float DistanceTo(Vector3 place, float radius) =>
        new Vector2(Transform.Position.X - place.X, Transform.Position.Z - place.Z).Length() - Radius * Transform.LocalScale.Y - radius;
}
