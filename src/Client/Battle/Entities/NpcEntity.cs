namespace Client;

/// <summary>
/// A character that stands or walks about and takes no part in the fight. Units count as dead until <see cref="BattleEntity.Revive"/> is called. For
/// this one it never is, so it cannot be hurt.
/// </summary>
public sealed class NpcEntity : BattleEntity
{
    public NpcEntity()
    {
        Animator = AddComponent<AnimatorComponent>();
        BehaviorTree = AddComponent<BehaviorTreeComponent>();
        DummyPoints = AddComponent<DummyPointComponent>();
        Model = AddComponent<ModelComponent>();
    }

    public override void Bind(SceneUnit unit)
    {
        base.Bind(unit);
        EntityManager.Instance.Add(this);
        IsStarted = true;
    }

    public override void OnRecycle()
    {
        EntityManager.Instance.Remove(this);
        base.OnRecycle();
    }

    public override void Recycle() => ZObjectPool<NpcEntity>.Shared.Recycle(this);
}
