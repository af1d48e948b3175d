namespace Client;

/// <summary>Shows the model of a unit, and lets it rise and fall.</summary>
public sealed class ModelComponent : EntityComponent, FrameTickable
{
    /// <summary>Height in units to which a hit throws the model: above the heads of others, and well below the camera.</summary>
    private const float RiseHeight = 2.5f;

    private const float RiseTime = 0.5f;

    /// <summary>Height in units from which a boss lands: above the upper edge of the screen.</summary>
    private const float SkyHeight = 14;

    /// <summary>Degrees by which a monster is turned to one side while it runs straight away from the camera, and the same for a boss.</summary>
    private const float MaxTwist = 85, MaxBossTwist = 50;

    /// <summary>Degrees around the direction of the camera within which a monster stays turned to the same side.</summary>
    private const float KeepSideAngle = 20;

    /// <summary>How quickly monsters are turned.</summary>
    private const float TwistSpeed = 6;

    private ModelItem? item;

    /// <summary>Seconds since a hit threw the model up, in the unit's own time. Null while it does not fly.</summary>
    private float? airTime;

    /// <summary>Height at which the hit met the model.</summary>
    private float airStart;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        RefreshModel();
    }

    public override void Detach()
    {
        StopLift();
        if (item is not null) ModelPoolManager.Instance.Despawn(item);
        item = null;
        base.Detach();
    }

    public void Tick(float delta)
    {
        if (airTime is { } time) Fly(time + delta);
        Twist(delta);
    }

    /// <summary>Monsters that run away from the camera are shown turned to one side, so that their faces can be seen over the nearer shoulder.</summary>
    private void Twist(float delta)
    {
        if (item?.Figure is not { } figure || Owner is not { IsMonster: true, NearView: true } owner) return;
        var forward = owner.Transform.Forward;
        // Degrees between the directions of monster and camera: at 0 only its back would be seen.
        var angle = MathF.IEEERemainder(MathF.Atan2(forward.X, forward.Z) * (180 / MathF.PI) - CameraManager.Instance.Yaw, 360);
        // A monster that runs nearly straight away stays turned to the same side, or it would jerk from one to the other.
        var keepsSide = MathF.Abs(angle) < KeepSideAngle && figure.Twist != 0;
        var side = keepsSide ? MathF.Sign(figure.Twist) : angle < 0 ? -1 : 1;
        var targetTwist = side * (owner.IsBoss ? MaxBossTwist : MaxTwist) * (1 - MathF.Abs(angle) / 180);
        figure.Twist += (targetTwist - figure.Twist) * (1 - MathF.Exp(-TwistSpeed * delta));
    }

    /// <summary>Shows the model of the unit, or of the skin or hero that replaces it.</summary>
    public void RefreshModel()
    {
        if ((Owner?.ModelConfig ?? Owner?.UnitConfig) is { } unit) SetModel(unit);
    }

    /// <summary>Changes the model. The unit's components are notified when the old one is gone, and again when the new one is there.</summary>
    public void SetModel(UnitConfig unit)
    {
        if (Owner is not { } owner) return;
        if (item is not null)
        {
            // The next unit that uses this model must not inherit its movement.
            StopLift();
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

    /// <summary>Returns a part of the model by its path, or the unit's root if there is no such part.</summary>
    public Transform FindModelChild(string path) => item?.Model?.Get<ModelRenderer>()?.FindNode(path) ?? Owner!.Root;

    /// <summary>Shows that a hit throws the unit up: only the model rises and falls, the unit itself stays on the ground.</summary>
    public void PlayRiseTween()
    {
        if (item is null) return;
        StopLift();
        airTime = 0;
        airStart = item.Transform.LocalPosition.Y;
    }

    /// <summary>Lets the model fall from the sky onto its shadow.</summary>
    public void PlayLandTween(Action whenDown)
    {
        if (item is null) return;
        StopLift();
        Tweens.MoveLocalY(item.Transform, 0, RiseTime).Ease(Ease.InQuad).On(TweenClock.Manual).Id(this).From(SkyHeight).OnDone(whenDown);
    }

    /// <summary>Moves the thrown model, which rises and then falls. In slow motion it flies as slowly as the unit recovers from the hit.</summary>
    private void Fly(float time)
    {
        var share = time / RiseTime;
        var height = share < 1
            ? float.Lerp(airStart, RiseHeight, Ease.OutQuad.At(share))
            : RiseHeight * (1 - Ease.InQuad.At(MathF.Min(1, share - 1)));
        item!.Transform.LocalPosition = item.Transform.LocalPosition with { Y = height };
        airTime = share < 2 ? time : null;
    }

    private void StopLift()
    {
        Tweens.Kill(this);
        airTime = null;
    }
}
