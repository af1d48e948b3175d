namespace Client;

/// <summary>Walks straight to a position, or until something is in the way. Only for units whose behaviour tree runs in every frame.</summary>
public abstract class GoStraight : UnitAction
{
    /// <summary>Seconds without progress after which the unit gives up.</summary>
    private const float GiveUpTime = 0.5f;

    /// <summary>The position to which the unit walks.</summary>
    protected Vector3 Destination { get; set; }

    /// <summary>The unit has arrived when its edge is nearer to the destination than this, in units.</summary>
    protected abstract float ArrivalDistance { get; }

    protected override TreeResult Update()
    {
        var offset = Destination - Owner.Transform.Position;
        if (offset.Length() - (Owner.UnitConfig?.Radius ?? 0) < ArrivalDistance || Owner.Motor?.BlockedTime > GiveUpTime) return TreeResult.Success;
        Owner.Motor?.InputDirection = Num.Direction(offset);
        return TreeResult.Running;
    }

    protected override void End() => Owner.Motor?.InputDirection = default;
}

/// <summary>Walks to a position relative to where the unit stands and looks.</summary>
public sealed class MoveToPos : GoStraight
{
    public Vector3 Offset;

    public SharedVariable<float> EndDistance = 0.5f;

    protected override float ArrivalDistance => EndDistance.Value;

    protected override void Start() => Destination = Owner.Transform.TransformPoint(Offset);
}

/// <summary>Walks straight to a random position nearby.</summary>
public sealed class WanderByPos : GoStraight
{
    /// <summary>Distance to walk, in units: at least the first value, at most the sum of both.</summary>
    public SharedVariable<float> MinWanderDistance = 2, MaxWanderDistance = 4;

    protected override float ArrivalDistance => 0.2f;

    protected override void Start() =>
        Destination = RandomUtil.RingPoint(Owner.Transform.Position, MinWanderDistance.Value, MaxWanderDistance.Value);
}

/// <summary>Runs towards the target and does not stop there. The tree has to end this task.</summary>
public sealed class MoveToDir : UnitAction
{
    protected override TreeResult Update()
    {
        if (Owner.GetTarget() is not { } target) return TreeResult.Failure;
        Owner.Motor?.InputDirection = target.Transform.Position - Owner.Transform.Position;
        return TreeResult.Running;
    }
}

/// <summary>Turns a running unit at a wall ahead on its right, as a ball would bounce off. The direction in which it walks does not change.</summary>
public sealed class OnReflect : UnitAction
{
    /// <summary>Distance in units between the unit's edge and a wall at which the unit turns.</summary>
    private const float WallDistance = 0.5f;

    private Vector3 lastPosition;
    private Collider? lastWall;

    protected override void Start()
    {
        lastPosition = Owner.Transform.Position;
        lastWall = null;
    }

    protected override TreeResult Update()
    {
        var position = Owner.Transform.Position;
        var reach = Owner.Transform.TransformDirection(Vector3.One) * ((Owner.UnitConfig?.Radius ?? 0) + WallDistance);
        if (PhysicsQuery.LinecastNearest(lastPosition, position + reach, LayerMasks.Reflect, out var hit))
        {
            if (hit.Collider == lastWall) return TreeResult.Running;
            lastWall = hit.Collider;
            Owner.FaceDirection(Vector3.Reflect(Owner.Motor?.Velocity ?? default, hit.Normal with { Y = 0 }));
        }
        lastPosition = position;
        return TreeResult.Running;
    }
}

/// <summary>Dashes. The task fails even after a dash, so that a Selector goes on with its next task.</summary>
public sealed class OnDash : UnitAction
{
    protected override TreeResult Update() => Owner.Sprint?.TrySprintForward() == true ? TreeResult.Running : TreeResult.Failure;
}
