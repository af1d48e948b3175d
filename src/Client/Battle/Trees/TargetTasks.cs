namespace Client;

/// <summary>Chooses whom the unit fights.</summary>
public abstract class ChooseTarget : UnitAction
{
    protected TreeResult Choose(EAITraget kind, float range = -1, bool onlyInView = false)
    {
        Owner.SetTarget(EntityManager.Instance.FindTarget(Owner, kind, range, onlyInView));
        return When(Owner.GetTarget() is not null);
    }
}

public sealed class FindTarget : ChooseTarget
{
    public EAITraget AITarget = EAITraget.EATT_ENEMY;

    /// <summary>How far away at most; below 0 anywhere.</summary>
    public SharedVariable<int> MinCheck = -1;

    /// <summary>Only units that the player sees.</summary>
    public SharedVariable<bool> CheckVisible = false;

    protected override TreeResult Update() => Choose(AITarget, MinCheck.Value, CheckVisible.Value);
}

/// <summary>The nearest on the player's side.</summary>
public sealed class FindLocalTarget : ChooseTarget
{
    protected override TreeResult Update() => Choose(EAITraget.EATT_LOCAL);
}

/// <summary>Anybody on the player's side.</summary>
public sealed class FindLocalRandomTarget : ChooseTarget
{
    protected override TreeResult Update() => Choose(EAITraget.EATT_LOCAL_RANDOM);
}

/// <summary>Asks for a new target: true when there is none, or a dead one.</summary>
public sealed class CheckTargetIsValid : UnitCheck
{
    protected override TreeResult Update() => When(Owner.GetTarget() is not { IsDead: false });
}

/// <summary>Nothing hides the target.</summary>
public sealed class CanSee : UnitCheck
{
    protected override TreeResult Update()
    {
        if (Owner.GetTarget() is not { } target) return TreeResult.Failure;
        return When(!PhysicsQuery.LinecastNearest(Owner.Chest, target.Chest, LayerMasks.GroundOrObstacle, out _));
    }
}

/// <summary>Compares how far away somebody is, from edge to edge.</summary>
public abstract class CompareDistance : UnitCheck
{
    public ECompareType CompareType = ECompareType.ECT_EQUAL;

    public SharedVariable<float> Distance = 0;

    protected abstract BattleEntity? Other { get; }

    protected override TreeResult Update() =>
        When(Other is { } other && RandomUtil.Compare(EntityManager.Instance.GetEdgeDistance(Owner, other), Distance.Value, CompareType));
}

public sealed class CheckDistance : CompareDistance
{
    protected override BattleEntity? Other => Owner.GetTarget();
}

public sealed class CheckParentDistance : CompareDistance
{
    protected override BattleEntity? Other => Owner.GetParent();
}

/// <summary>Asks whether to go nearer: true when the target is out of range.</summary>
public sealed class CheckAttackRange : UnitCheck
{
    protected override TreeResult Update() => When(
        Owner.GetTarget() is { } target
        && EntityManager.Instance.GetEdgeDistance(Owner, target) > Owner.GetAttribute(EPA.AttackRange) * 0.01f);
}

/// <summary>Compares by how much the unit looks past its target, and waits until that is as wanted.</summary>
public sealed class CheckAngle : UnitCheck
{
    private const float NoLength = 1e-15f;

    public ECompareType CompareType = ECompareType.ECT_EQUAL;

    /// <summary>Degrees.</summary>
    public SharedVariable<int> Angle = 0;

    protected override TreeResult Update()
    {
        if (Owner.GetTarget() is not { } target) return TreeResult.Failure;
        var angle = (int)MathF.Ceiling(AngleTo(target.Transform.Position - Owner.Transform.Position));
        return RandomUtil.Compare(angle, Angle.Value, CompareType) ? TreeResult.Success : TreeResult.Running;
    }

    private float AngleTo(Vector3 way)
    {
        var length = way.Length();
        return length < NoLength ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(Owner.Transform.Forward, way) / length, -1, 1)) * (180 / MathF.PI);
    }
}
