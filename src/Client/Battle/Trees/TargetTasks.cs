namespace Client;

/// <summary>Sets the target of the unit. Fails when there is none.</summary>
public abstract class ChooseTarget : UnitAction
{
    protected TreeResult Choose(EAITraget kind, float range = EntityManager.AnyRange, bool onlyInView = false)
    {
        Owner.SetTarget(EntityManager.Instance.FindTarget(Owner, kind, range, onlyInView));
        return SuccessIf(Owner.GetTarget() is not null);
    }
}

public sealed class FindTarget : ChooseTarget
{
    public EAITraget AITarget = EAITraget.EATT_ENEMY;

    /// <summary>Despite its name, the greatest distance of the target; below 0 for any distance.</summary>
    public SharedVariable<int> MinCheck = -1;

    /// <summary>Whether to leave out units that are not on the screen.</summary>
    public SharedVariable<bool> CheckVisible = false;

    protected override TreeResult Update() => Choose(AITarget, MinCheck.Value, CheckVisible.Value);
}

/// <summary>Chooses the nearest unit on the player's side.</summary>
public sealed class FindLocalTarget : ChooseTarget
{
    protected override TreeResult Update() => Choose(EAITraget.EATT_LOCAL);
}

/// <summary>Chooses a random unit on the player's side.</summary>
public sealed class FindLocalRandomTarget : ChooseTarget
{
    protected override TreeResult Update() => Choose(EAITraget.EATT_LOCAL_RANDOM);
}

/// <summary>Despite its name, succeeds when the unit needs a new target, because it has none or a dead one.</summary>
public sealed class CheckTargetIsValid : UnitCheck
{
    protected override TreeResult Update() => SuccessIf(Owner.GetTarget() is not { IsDead: false });
}

/// <summary>Whether neither ground nor obstacles hide the target from the unit.</summary>
public sealed class CanSee : UnitCheck
{
    protected override TreeResult Update()
    {
        if (Owner.GetTarget() is not { } target) return TreeResult.Failure;
        return SuccessIf(!PhysicsQuery.LinecastNearest(Owner.Chest, target.Chest, LayerMasks.GroundOrObstacle, out _));
    }
}

/// <summary>Compares the distance to another unit, from edge to edge, with a value.</summary>
public abstract class CompareDistance : UnitCheck
{
    public ECompareType CompareType = ECompareType.ECT_EQUAL;

    public SharedVariable<float> Distance = 0;

    protected abstract BattleEntity? Other { get; }

    protected override TreeResult Update() =>
        SuccessIf(Other is { } other && RandomUtil.Compare(EntityManager.Instance.GetEdgeDistance(Owner, other), Distance.Value, CompareType));
}

/// <summary>Compares the distance to the target.</summary>
public sealed class CheckDistance : CompareDistance
{
    protected override BattleEntity? Other => Owner.GetTarget();
}

/// <summary>Compares the distance to the unit's summoner.</summary>
public sealed class CheckParentDistance : CompareDistance
{
    protected override BattleEntity? Other => Owner.GetParent();
}

/// <summary>Whether the unit is far from both its target and the player's hero, and the player does not see it.</summary>
public sealed class CheckLeftBehind : UnitCheck
{
    /// <summary>Distance from edge to edge, in units.</summary>
    private const float MinDistance = 15;

    protected override TreeResult Update() =>
        SuccessIf(!Owner.InView && IsFar(Owner.GetTarget()) && IsFar(LocalPlayerManager.Instance.LocalPlayer));

    private bool IsFar(BattleEntity? other) => other is not { IsAlive: true } || EntityManager.Instance.GetEdgeDistance(Owner, other) >= MinDistance;
}

/// <summary>Succeeds when the target is out of range, so that the unit has to go nearer.</summary>
public sealed class CheckAttackRange : UnitCheck
{
    protected override TreeResult Update() => SuccessIf(
        Owner.GetTarget() is { } target
        && EntityManager.Instance.GetEdgeDistance(Owner, target) > Owner.AttackRange);
}

/// <summary>Waits until the angle between the unit's forward direction and its target passes the comparison.</summary>
public sealed class CheckAngle : UnitCheck
{
    private const float NoLength = 1e-15f;

    public ECompareType CompareType = ECompareType.ECT_EQUAL;

    /// <summary>Angle to compare with, in degrees.</summary>
    public SharedVariable<int> Angle = 0;

    protected override TreeResult Update()
    {
        if (Owner.GetTarget() is not { } target) return TreeResult.Failure;
        var angle = (int)MathF.Ceiling(AngleTo(target.Transform.Position - Owner.Transform.Position));
        return RandomUtil.Compare(angle, Angle.Value, CompareType) ? TreeResult.Success : TreeResult.Running;
    }

    private float AngleTo(Vector3 offset)
    {
        var length = offset.Length();
        return length < NoLength ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(Owner.Transform.Forward, offset) / length, -1, 1)) * (180 / MathF.PI);
    }
}
