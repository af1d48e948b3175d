namespace Client;

/// <summary>Despite its name, succeeds whenever the unit cannot act: it is dead, frozen, stunned or thrown about, or the fight is over.</summary>
public sealed class CheckDead : UnitCheck
{
    protected override TreeResult Update() => SuccessIf(
        Owner.IsDead
        || BaseLevel.Instance is { State: ELevelState.End }
        || Owner.ActionControl is { IsHelpless: true }
        || BattleLogic.HasEffect(Owner, EBuffEffectType.Freeze));
}

/// <summary>Whether the unit's summoner is dead or gone.</summary>
public sealed class CheckParentDead : UnitCheck
{
    protected override TreeResult Update() => SuccessIf(Owner.GetParent() is not { IsDead: false });
}

/// <summary>Whether the unit is on the screen.</summary>
public sealed class CheckOwnerIsVisible : UnitCheck
{
    protected override TreeResult Update() => SuccessIf(OwnerEntity.Value is { IsAlive: true, InView: true });
}

/// <summary>Whether a bullet of an enemy is very near, or near and flying towards the unit.</summary>
public sealed class CheckInDanger : UnitCheck
{
    /// <summary>Distances in units.</summary>
    private const float VeryNear = 1.5f, Near = 4;

    /// <summary>Cosine of the angle within which a bullet flies towards the unit.</summary>
    private const float Towards = 0.9f;

    protected override TreeResult Update()
    {
        foreach (var unit in SceneUnitPoolManager.Instance.Units)
        {
            if (unit.Entity is Bullet bullet && Threatens(bullet)) return TreeResult.Success;
        }
        return TreeResult.Failure;
    }

    private bool Threatens(Bullet bullet)
    {
        var offset = (Owner.Transform.Position - bullet.Transform.Position) with { Y = 0 };
        return offset.Length() is < Near and var distance
            && (distance < VeryNear || Vector3.Dot(Num.Direction(offset), bullet.Transform.Forward) > Towards)
            && EntityManager.Instance.MatchesCamp(Owner, bullet.GetParent(), EUnitCamp.ENEMY);
    }
}

/// <summary>Waits until the unit stands on the ground.</summary>
public sealed class CheckGround : UnitCheck
{
    protected override TreeResult Update() => Owner.ActorState is { IsGrounded: true } ? TreeResult.Success : TreeResult.Running;
}

/// <summary>Compares the percentage of health that a living unit has left.</summary>
public sealed class CheckHealth : UnitCheck
{
    public ECompareType CompareType = ECompareType.ECT_EQUAL;

    public SharedVariable<int> Percentage = 0;

    protected override TreeResult Update()
    {
        var health = (long)Owner.GetAttribute(EPA.CurrentHealth);
        var full = Owner.GetAttribute(EPA.Health);
        if (health <= 0) return TreeResult.Failure;
        var percentage = full == 0 ? 0 : (int)(health * 100 / full);
        return SuccessIf(RandomUtil.Compare(percentage, Percentage.Value, CompareType));
    }
}

/// <summary>Gives a unit a buff, as if the unit had given it to itself.</summary>
public abstract class GiveBuff : UnitAction
{
    public SharedVariable<int> BuffIdent = 0;

    protected abstract BattleEntity? Receiver { get; }

    protected override TreeResult Update()
    {
        if (Receiver is not { IsAlive: true, ServerIdent: var ident }) return TreeResult.Failure;
        CombatRules.AddBuff(ident, BuffIdent.Value, level: 1, ident, skipDead: false);
        return TreeResult.Success;
    }
}

/// <summary>Gives the unit a buff.</summary>
public sealed class OnAddBuff : GiveBuff
{
    protected override BattleEntity? Receiver => OwnerEntity.Value;
}

/// <summary>Gives the unit's summoner a buff.</summary>
public sealed class OnParentAddBuff : GiveBuff
{
    protected override BattleEntity? Receiver => Owner.GetParent();
}

/// <summary>Kills the unit. In the names of tasks, "On" stands for something that they do, not for an event.</summary>
public sealed class OnDead : UnitAction
{
    protected override TreeResult Update()
    {
        CombatRules.KillUnit(Owner.ServerIdent);
        return TreeResult.Success;
    }
}

/// <summary>Waits as long as the player waits until his own hero is revived, in fights between heroes.</summary>
public sealed class AwaitRevival : TreeAction
{
    private TreeTimer timer;

    protected override void Start() => timer = TreeTimer.Of(GameConstants.ReviveTime);

    protected override TreeResult Update() => timer.IsOver ? TreeResult.Success : TreeResult.Running;
}

/// <summary>Revives the unit.</summary>
public sealed class OnRevive : UnitAction
{
    protected override TreeResult Update()
    {
        CombatRules.ReviveUnit(Owner.ServerIdent);
        return TreeResult.Success;
    }
}

/// <summary>Removes the unit from the scene.</summary>
public sealed class RemoveEntity : UnitAction
{
    protected override TreeResult Update()
    {
        CombatRules.DespawnUnit(Owner.ServerIdent);
        return TreeResult.Success;
    }
}

/// <summary>Removes all units that this one has summoned.</summary>
public sealed class RemoveSummonEntity : UnitAction
{
    protected override TreeResult Update()
    {
        foreach (var unit in EntityManager.Instance.Entities)
        {
            if (unit.GetParent() == Owner) CombatRules.DespawnUnit(unit.ServerIdent);
        }
        return TreeResult.Success;
    }
}
