namespace Client;

/// <summary>Stands and walks about and takes no part in the fight: nobody ever counts it as living.</summary>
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
