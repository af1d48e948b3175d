namespace Client;

/// <summary>Walks along a path of the navigation map until the unit arrives.</summary>
public abstract class Walk : UnitAction
{
    protected void GoTo(Vector3 position) => Owner.Navigation?.SetDestination(position);

    protected override TreeResult Update()
    {
        // A unit that dies on the way must leave this task, or its tree would never come to the task that revives it.
        if (Owner.IsDead) return TreeResult.Failure;
        return Owner.Navigation is { HasArrived: false } ? TreeResult.Running : TreeResult.Success;
    }

    protected override void End() => Owner.Navigation?.Stop();
}

/// <summary>Walks to another unit, which may move meanwhile.</summary>
public abstract class Follow : Walk
{
    /// <summary>Whether to update the destination when the other unit moves.</summary>
    public SharedVariable<bool> CanSearch = true;

    /// <summary>Seconds between two updates of the destination.</summary>
    public SharedVariable<float> RepathRate = 0.5f;

    /// <summary>Whether to walk to a random position beside the other unit, not to its very position.</summary>
    public SharedVariable<bool> RandomPos = false;

    /// <summary>Distance from the other unit, in units: at least the first value, at most the sum of both.</summary>
    public SharedVariable<float> MinWanderDistance = 1, MaxWanderDistance = 2;

    private TreeTimer repathTimer;

    protected abstract BattleEntity? Leader { get; }

    protected override void Start() => Search();

    protected override TreeResult Update()
    {
        if (Leader is null) return TreeResult.Failure;
        var result = base.Update();
        if (result == TreeResult.Running && CanSearch.Value && RepathRate.Value > 0 && repathTimer.IsOver) Search();
        return result;
    }

    private void Search()
    {
        repathTimer = TreeTimer.Of(RepathRate.Value);
        if (Leader is not { } leader) return;
        var position = leader.Transform.Position;
        GoTo(RandomPos.Value ? RandomUtil.RingPoint(position, MinWanderDistance.Value, MaxWanderDistance.Value) : position);
    }
}

public sealed class MoveToTarget : Follow
{
    protected override BattleEntity? Leader => Owner.GetTarget();
}

/// <summary>Walks to the unit's summoner.</summary>
public sealed class MoveToParent : Follow
{
    protected override BattleEntity? Leader => Owner.GetParent();
}

/// <summary>Walks to the nearest drop. Fails when there is none, or when another unit collects it first.</summary>
public sealed class MoveToDrop : Walk
{
    private DropItem? drop;

    protected override void Start()
    {
        drop = DropItemPoolManager.Instance.FindNearest(Owner.Transform.Position);
        if (drop is not null) GoTo(drop.Transform.Position);
    }

    protected override TreeResult Update() => drop?.CanPickup(checkVelocity: false) == true ? base.Update() : TreeResult.Failure;
}

public sealed class MoveToTargetByPos : Walk
{
    public SharedVariable<Vector3> TargetPos = Vector3.Zero;

    protected override void Start() => GoTo(TargetPos.Value);
}

/// <summary>Walks to a random position nearby.</summary>
public sealed class Wander : Walk
{
    /// <summary>Distance to walk, in units: at least the first value, at most the sum of both.</summary>
    public SharedVariable<float> MinWanderDistance = 2, MaxWanderDistance = 4;

    protected override void Start() => GoTo(NavMeshUtil.SamplePosition(
        RandomUtil.RingPoint(Owner.Transform.Position, MinWanderDistance.Value, MaxWanderDistance.Value)));
}

/// <summary>Walks away from the target.</summary>
public sealed class Flee : Walk
{
    /// <summary>Distance to walk, in units.</summary>
    public SharedVariable<float> LookHeadDistance = 5;

    private bool hasTarget;

    protected override void Start()
    {
        hasTarget = Owner.GetTarget() is not null;
        if (Owner.GetTarget() is not { } target) return;
        var position = Owner.Transform.Position;
        GoTo(NavMeshUtil.SamplePosition(position + Num.Direction(position - target.Transform.Position) * LookHeadDistance.Value));
    }

    protected override TreeResult Update() => hasTarget ? base.Update() : TreeResult.Failure;
}

/// <summary>Walks a few steps around the target, to the left or right, at the best distance for the unit's own attacks.</summary>
public sealed class StepAside : Walk
{
    /// <summary>Degrees by which the unit walks around the target, and its distance from the target as a share of its attack range.</summary>
    private const float Angle = 40, RangeShare = 0.8f;

    protected override void Start()
    {
        if (Owner.GetTarget() is not { } target) return;
        var position = target.Transform.Position;
        var rotation = Transform.ToRotation(new Vector3(0, RandomUtil.Range(0, 2) == 0 ? -Angle : Angle, 0));
        var offset = Vector3.Transform(Num.Direction(Owner.Transform.Position - position), rotation);
        GoTo(NavMeshUtil.SamplePosition(position + offset * (Owner.AttackRange * RangeShare)));
    }
}
