namespace Client;

/// <summary>Teleports the unit to a position near another unit.</summary>
public abstract class TeleportNearUnit : UnitAction
{
    /// <summary>Distance from the other unit, in units: at least the first value, at most the sum of both.</summary>
    public SharedVariable<float> MinWanderDistance = 1, MaxWanderDistance = 2;

    protected abstract BattleEntity? Other { get; }

    protected override TreeResult Update()
    {
        if (Other is not { IsDead: false } other) return TreeResult.Failure;
        var position = RandomUtil.RingPoint(other.Transform.Position, MinWanderDistance.Value, MaxWanderDistance.Value);
        Owner.Teleport(NavMeshUtil.SamplePosition(position, Owner.UnitConfig?.Radius ?? 0), Owner.Transform.Rotation);
        return TreeResult.Success;
    }
}

/// <summary>Teleports the unit to its summoner.</summary>
public sealed class OnResetPos : TeleportNearUnit
{
    protected override BattleEntity? Other => Owner.GetParent();
}

/// <summary>Teleports the unit to its target. Only for bosses: an effect shows where they vanish, a heavy landing where they come up.</summary>
public sealed class OnResetTargetRandomPos : TeleportNearUnit
{
    protected override BattleEntity? Other => Owner.GetTarget();

    protected override TreeResult Update()
    {
        if (Other is not { IsDead: false }) return TreeResult.Failure;
        GameLevel.ShowSign("fx/pop/large", Owner);
        base.Update();
        GameLevel.ShowLanding(Owner);
        return TreeResult.Success;
    }
}

/// <summary>Teleports the unit to a position just outside the screen.</summary>
public sealed class OnResetRandomPos : UnitAction
{
    protected override TreeResult Update()
    {
        if (GameLevel.Instance is not GamePveLevel level) return TreeResult.Failure;
        Owner.Teleport(level.FindOffscreenSpawnPoint(Owner.UnitConfig?.Radius ?? 0), Owner.Transform.Rotation);
        return TreeResult.Success;
    }
}
