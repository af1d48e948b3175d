/*
 * Shows a unit's model without letting it fight, and enters it among the battle's entities only
 * while the current level is idle. Bind registers it there and OnRecycle takes it out; both look
 * the level up anew, so the two steps match only if the idle level is still current at recycling.
 * OnModelChanged then fits each new model to the place where it is seen.
 */
namespace Client;

/// <summary>A model that can only be looked at: in windows, and in the camp of the idle battle, where the heroes rest.</summary>
public sealed class PreviewEntity : BattleEntity
{
    public PreviewEntity()
    {
        Animator = AddComponent<AnimatorComponent>();
        DummyPoints = AddComponent<DummyPointComponent>();
        Model = AddComponent<ModelComponent>();
    }

    private static GameLevel? IdleBattle => GameLevel.Instance is { Traits.IsIdle: true } level ? level : null;

    public override void Bind(SceneUnit unit)
    {
        if (unit.PlayerData?.DevelopmentData.PackageData.GetWornSkin(unit.EntityIdent) is { } skin)
            ModelConfig = UnitConfigTable.Instance.Get(skin.SkinItemId);
        base.Bind(unit);
        if (IdleBattle is { } level)
        {
            EntityManager.Instance.Add(this);
            level.OnUnitSpawned(this);
        }
        IsStarted = true;
    }

    public override void OnRecycle()
    {
        if (IdleBattle is { } level)
        {
            EntityManager.Instance.Remove(this);
            level.OnUnitRecycled(this);
        }
        // Takes back the preview layer that OnModelChanged may have set, so that the model does
        // not keep it after use.
        Model!.GetModel()?.SetLayerBelow(Layers.Default);
        base.OnRecycle();
    }

    public override void OnModelChanged()
    {
        base.OnModelChanged();
        if (IdleBattle is not { } level) Model!.GetModel()?.SetLayerBelow(Layers.Preview);
        else if (level.IsShownDead(UnitConfig?.Id ?? 0)) Animator!.Play(AnimHashes.DeathState, ActionLayers.Legs);
    }

    public override void Recycle() => ZObjectPool<PreviewEntity>.Shared.Recycle(this);
}
