namespace Client;

/// <summary>The model that the unit wears.</summary>
public sealed class ModelComponent : EntityComponent, FrameTickable
{
    /// <summary>Over the heads of the others, and still well below the camera.</summary>
    private const float RiseHeight = 2.5f;

    private const float RiseTime = 0.5f;

    /// <summary>Above the picture.</summary>
    private const float SkyHeight = 14;

    /// <summary>Who turns his back to the viewer is shown so many degrees farther round. Near the middle it stays the side that it was.</summary>
    private const float LeastFace = 85, LeastBossFace = 50, Undecided = 20;

    private const float FaceSpeed = 6;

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

    /// <summary>Monsters that run away from the camera are shown turned a little, so that their faces can be seen over the nearer shoulder.</summary>
    public void Tick(float delta)
    {
        if (item?.Figure is not { } figure || Owner is not { IsMonster: true, NearView: true } owner) return;
        var forward = owner.Transform.Forward;
        // 0 would show nothing but the back.
        var away = MathF.IEEERemainder(MathF.Atan2(forward.X, forward.Z) * (180 / MathF.PI) - CameraManager.Instance.Yaw, 360);
        var side = MathF.Abs(away) < Undecided && figure.Twist != 0 ? MathF.Sign(figure.Twist) : away < 0 ? -1 : 1;
        var wanted = side * (owner.IsBoss ? LeastBossFace : LeastFace) * (1 - MathF.Abs(away) / 180);
        figure.Twist += (wanted - figure.Twist) * (1 - MathF.Exp(-FaceSpeed * delta));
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
            // The next unit that uses this model must not inherit its movement.
            Tweens.Kill(this);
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

    /// <summary>Comes down from the sky, where its shadow waits for it.</summary>
    public void PlayLandTween(Action whenDown)
    {
        if (item is null) return;
        Tweens.Kill(this);
        Lift(0, Ease.InQuad).From(SkyHeight).OnDone(whenDown);
    }

    private Tween Lift(float height, Ease ease) => Tweens.MoveLocalY(item!.Transform, height, RiseTime).Ease(ease).On(TweenClock.Manual).Id(this);
}
