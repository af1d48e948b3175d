namespace Client;

/// <summary>A character that stands or walks about and takes no part in the fight. It is never revived, and so always counts as dead.</summary>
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
