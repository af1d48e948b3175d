namespace Client;

/// <summary>The model that the unit wears.</summary>
public sealed class ModelComponent : EntityComponent
{
    /// <summary>Over the heads of the others, and still well below the camera.</summary>
    private const float RiseHeight = 2.5f;

    private const float RiseTime = 0.5f;

    private readonly Action fall;
    private ModelItem? item;

    public ModelComponent() => fall = () => Lift(0, Ease.InQuad);

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        RefreshModel();
    }

    public override void Detach()
    {
        Tweens.Kill(this);
        if (item is not null) ModelPoolManager.Instance.Despawn(item);
        item = null;
        base.Detach();
    }

    /// <summary>The model of the unit's row, or of the skin or hero in its place.</summary>
    public void RefreshModel()
    {
        if ((Owner?.ModelConfig ?? Owner?.UnitConfig) is { } unit) SetModel(unit);
    }

    /// <summary>Puts on the model of a row. Everybody hears that the old one is gone, and later that the new one is there.</summary>
    public void SetModel(UnitConfig unit)
    {
        if (Owner is not { } owner) return;
        if (item is not null)
        {
            ModelPoolManager.Instance.Despawn(item);
            item = null;
            owner.OnModelChanged();
        }
        var address = owner.IsPreview ? unit.PreviewModelAsset : unit.ModelAsset;
        if (address.Length > 0) item = ModelPoolManager.Instance.Spawn(address, owner, owner.Root, unit.ModelScale);
    }

    public SceneObject? GetModel() => item?.Model;

    public IReadOnlyList<Renderer> GetRenderers() => item?.Renderers ?? [];

    public DummyPoint? FindDummyPoint() => item?.DummyPoint;

    public Animator? GetAnimator() => item?.Animator;

    /// <summary>A part of the model by its path, or where the model hangs.</summary>
    public Transform FindModelChild(string path) => item?.Model?.Get<ModelRenderer>()?.FindNode(path) ?? Owner!.Root;

    /// <summary>Thrown up by a hit, the model rises and falls while the unit stays on the ground.</summary>
    public void PlayRiseTween()
    {
        if (item is null) return;
        Tweens.Kill(this);
        Lift(RiseHeight, Ease.OutQuad).OnDone(fall);
    }

    private Tween Lift(float height, Ease ease) => Tweens.MoveLocalY(item!.Transform, height, RiseTime).Ease(ease).Id(this);
}
