namespace Client;

/// <summary>Walks by the ways of the map, until it is there.</summary>
public abstract class Walk : UnitAction
{
    protected void GoTo(Vector3 place) => Owner.Navigation?.SetDestination(place);

    protected override TreeResult Update()
    {
        // Who falls on his way has to think anew, or he would never get up again.
        if (Owner.IsDead) return TreeResult.Failure;
        return Owner.Navigation is { HasArrived: false } ? TreeResult.Running : TreeResult.Success;
    }

    protected override void End() => Owner.Navigation?.Stop();
}

/// <summary>Walks to somebody who moves himself.</summary>
public abstract class Follow : Walk
{
    /// <summary>Looks again and again where he is.</summary>
    public SharedVariable<bool> CanSearch = true;

    /// <summary>Seconds between two looks.</summary>
    public SharedVariable<float> RepathRate = 0.5f;

    /// <summary>Beside him, not into him.</summary>
    public SharedVariable<bool> RandomPos = false;

    public SharedVariable<float> MinWanderDistance = 1, MaxWanderDistance = 2;

    private LevelTimer untilLook;

    protected abstract BattleEntity? Leader { get; }

    protected override void Start() => Search();

    protected override TreeResult Update()
    {
        if (Leader is null) return TreeResult.Failure;
        var result = base.Update();
        if (result == TreeResult.Running && CanSearch.Value && RepathRate.Value > 0 && untilLook.IsOver) Search();
        return result;
    }

    private void Search()
    {
        untilLook = LevelTimer.Of(RepathRate.Value);
        if (Leader is not { } leader) return;
        var place = leader.Transform.Position;
        GoTo(RandomPos.Value ? RandomUtil.RingPoint(place, MinWanderDistance.Value, MaxWanderDistance.Value) : place);
    }
}

public sealed class MoveToTarget : Follow
{
    protected override BattleEntity? Leader => Owner.GetTarget();
}

public sealed class MoveToParent : Follow
{
    protected override BattleEntity? Leader => Owner.GetParent();
}

/// <summary>Fetches what lies nearest, until it is there or somebody else has taken it.</summary>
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

public sealed class Wander : Walk
{
    public SharedVariable<float> MinWanderDistance = 2, MaxWanderDistance = 4;

    protected override void Start() => GoTo(NavMeshUtil.SamplePosition(
        RandomUtil.RingPoint(Owner.Transform.Position, MinWanderDistance.Value, MaxWanderDistance.Value)));
}

/// <summary>Away from the target.</summary>
public sealed class Flee : Walk
{
    public SharedVariable<float> LookHeadDistance = 5;

    private bool isChased;

    protected override void Start()
    {
        isChased = Owner.GetTarget() is not null;
        if (Owner.GetTarget() is not { } target) return;
        var place = Owner.Transform.Position;
        GoTo(NavMeshUtil.SamplePosition(place + Num.Direction(place - target.Transform.Position) * LookHeadDistance.Value));
    }

    protected override TreeResult Update() => isChased ? base.Update() : TreeResult.Failure;
}

/// <summary>A few steps round the target, to the left or right, and as far from it as the unit's own attacks like it best.</summary>
public sealed class StepAside : Walk
{
    /// <summary>Degrees seen from the target, and the share of the reach of its attacks.</summary>
    private const float Turn = 40, Share = 0.8f;

    protected override void Start()
    {
        if (Owner.GetTarget() is not { } target) return;
        var place = target.Transform.Position;
        var turn = Transform.Turn(new Vector3(0, RandomUtil.Range(0, 2) == 0 ? -Turn : Turn, 0));
        var way = Vector3.Transform(Num.Direction(Owner.Transform.Position - place), turn);
        GoTo(NavMeshUtil.SamplePosition(place + way * (Owner.GetAttribute(EPA.AttackRange) * 0.01f * Share)));
    }
}
