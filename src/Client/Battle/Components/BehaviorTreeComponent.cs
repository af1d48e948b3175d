namespace Client;

/// <summary>Runs the behaviour tree that controls the unit, for ordinary enemies less often than for others. The player's own hero has no tree.</summary>
public sealed class BehaviorTreeComponent : EntityComponent, FrameTickable
{
    private BehaviorTreeItem? item;

    /// <summary>
    /// Seconds since the tree ran last, in real time: units must not decide more often when the battle is sped up. They pass as slowly as the battle while the
    /// player aims a dash, and not at all in a pause, so that not all enemies strike at once after it.
    /// </summary>
    private float sinceLastRun = float.PositiveInfinity;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        if (TreeOf(owner) is { Length: > 0 } address) item = BehaviorTreePoolManager.Instance.Spawn(address);
        item?.SetOwner(owner);
    }

    public override void Detach()
    {
        if (item is not null) BehaviorTreePoolManager.Instance.Despawn(item);
        item = null;
        sinceLastRun = float.PositiveInfinity;
        base.Detach();
    }

    public void Tick(float delta)
    {
        sinceLastRun += Clock.UnscaledDelta * BaseLevel.Pace;
        if (item is null || sinceLastRun <= PauseOf(Owner!)) return;
        sinceLastRun = 0;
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

    /// <summary>Seconds between two runs of the tree. It runs in every frame for heroes, pets, bosses and, outside team modes, for summoned helpers.</summary>
    private static float PauseOf(BattleEntity unit)
    {
        if (!unit.IsMonster || unit.IsBoss) return 0;
        if (LevelTraits.Now.IsTeam) return 1;
        if (unit.Camp == EUnitCamp.FRIEND) return 0;
        return unit.IsElite ? 0.5f : 1;
    }
}
