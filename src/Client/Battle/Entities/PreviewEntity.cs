namespace Client;

/// <summary>A model to look at, in windows and in the idle battle.</summary>
public sealed class PreviewEntity : BattleEntity
{
    public PreviewEntity()
    {
        Animator = AddComponent<AnimatorComponent>();
        DummyPoints = AddComponent<DummyPointComponent>();
        Model = AddComponent<ModelComponent>();
    }

    public override void Recycle() => ZObjectPool<PreviewEntity>.Shared.Recycle(this);
}
