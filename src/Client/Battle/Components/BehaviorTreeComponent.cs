namespace Client;

/// <summary>Lets a behaviour tree decide for the unit, as often as a unit of its kind may think. The player's own hero has none.</summary>
public sealed class BehaviorTreeComponent : EntityComponent, FrameTickable
{
    private BehaviorTreeItem? item;

    /// <summary>In real time, so that units do not decide more often when the battle is sped up.</summary>
    private float lastThought = float.NegativeInfinity;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        if (TreeOf(owner) is { Length: > 0 } address) item = BehaviorTreePoolManager.Instance.Spawn(address);
        item?.SetOwner(owner);
    }

    public override void Detach()
    {
        if (item is not null) BehaviorTreePoolManager.Instance.Despawn(item);
        (item, lastThought) = (null, float.NegativeInfinity);
        base.Detach();
    }

    public void Tick(float delta)
    {
        if (item is null || Clock.Unscaled <= lastThought + PauseOf(Owner!)) return;
        lastThought = Clock.Unscaled;
        item.BehaviorTree.Tick();
    }

    public void SendEvent(string name) => item?.BehaviorTree.SendEvent(name);

    public void SetVariable(string name, object value) => item?.BehaviorTree.SetVariable(name, value);

    private static string? TreeOf(BattleEntity unit)
    {
        if (!unit.IsPlayerUnit) return unit.UnitConfig?.TreePath;
        if (LocalPlayerManager.Instance.IsLocalPlayerUnit(unit)) return null;
        return LevelTraits.Now.HeroTree;
    }

    /// <summary>Seconds between two thoughts. Only ordinary enemies are slow; the others think in every frame.</summary>
    private static float PauseOf(BattleEntity unit)
    {
        if (!unit.IsMonster || unit.IsBoss) return 0;
        if (LevelTraits.Now.IsTeam) return 1;
        if (unit.Camp == EUnitCamp.FRIEND) return 0;
        return unit.IsElite ? 0.5f : 1;
    }
}
