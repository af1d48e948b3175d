namespace Client;

/// <summary>One effect in the scene. It runs as fast or slowly as the unit that caused it.</summary>
public sealed class FxItem : AsyncPoolItem
{
    private List<ParticleEmitter> emitters = [];
    private List<Trail> trails = [];
    private List<Ribbon> lines = [];
    private List<Animator> figures = [];

    private BattleEntity? owner;
    private Transform? target;
    private EEffectFollowType follow;
    private Vector3? offset;
    private Quaternion? rotation;
    private float timeLeft;
    private bool isEnding;

    /// <summary>Whether this is the visible part of a shot, which is shown even if effects are switched off.</summary>
    public bool IsShot { get; set; }

    protected override bool NeedsContent => !Host.Headless;

    public override void OnSpawned()
    {
        base.OnSpawned();
        foreach (var emitter in emitters) emitter.Play();
        foreach (var trail in trails) trail.Enabled = true;
        foreach (var figure in figures)
        {
            figure.Enabled = true;
            if (figure.Model.RestingClip is { } clip) figure.Play(NameHash.Of(clip.Name));
        }
    }

    public override void OnDespawned()
    {
        base.OnDespawned();
        StopAll();
        owner = null;
        target = null;
        follow = EEffectFollowType.Once;
        offset = null;
        rotation = null;
        timeLeft = 0;
        isEnding = false;
    }

    public void SetOwner(BattleEntity? unit) => owner = unit;

    /// <summary>Lets the effect follow a target from now on.</summary>
    /// <param name="target">The target to follow.</param>
    /// <param name="type">Whether the effect takes over only the target's position, or also its rotation.</param>
    /// <param name="offset">Distance from the target. It rotates with the target if the effect does.</param>
    /// <param name="rotation">Rotation that is added to the target's.</param>
    public void SetFollowTarget(Transform target, EEffectFollowType type, Vector3? offset, Quaternion? rotation)
    {
        this.target = target;
        follow = type;
        this.offset = offset;
        this.rotation = rotation;
        Follow();
    }

    /// <summary>Sets the points through which the effect's lines run.</summary>
    public void SetLinePosition(params ReadOnlySpan<Vector3> points)
    {
        foreach (var line in lines) line.SetPoints(points);
    }

    /// <summary>Sets the seconds between <see cref="Despawn"/> and the return to the pool.</summary>
    public void SetReturnDelay(float seconds) => timeLeft = seconds;

    /// <summary>Ends the effect after the delay of <see cref="SetReturnDelay"/>. Until then it stays where it is.</summary>
    public void Despawn()
    {
        target = null;
        follow = EEffectFollowType.Once;
        offset = null;
        isEnding = true;
    }

    /// <summary>Ends the effect after the delay of <see cref="SetReturnDelay"/>. Until then it goes on following its target.</summary>
    public void DespawnDontClearFollow() => isEnding = true;

    public override bool OnUpdate(float delta)
    {
        if (isEnding)
        {
            if (timeLeft <= 0) return false;
            timeLeft -= delta * BaseLevel.Pace;
        }
        Follow();
        if (owner is null) return true;
        foreach (var emitter in emitters) emitter.Simulate(owner.UpdateSpeed * delta);
        return true;
    }

    protected override void OnLoaded(SceneObject content)
    {
        emitters = content.GetAll<ParticleEmitter>();
        trails = content.GetAll<Trail>();
        lines = content.GetAll<Ribbon>();
        figures = content.GetAll<Animator>();
        if (IsLive) OnSpawned();
        else StopAll();
    }

    private void Follow()
    {
        if (target.OrNull() is not { } followed) return;
        if (follow == EEffectFollowType.PosAndRot)
        {
            var targetRotation = followed.Rotation;
            var position = offset is { } distance ? followed.Position + Vector3.Transform(distance, targetRotation) : followed.Position;
            SetPositionAndRotation(position, rotation is { } added ? targetRotation * added : targetRotation);
        }
        else if (follow == EEffectFollowType.Pos)
        {
            Transform.Position = followed.Position + (offset ?? default);
        }
    }

    private void StopAll()
    {
        foreach (var emitter in emitters) emitter.Stop();
        foreach (var trail in trails) trail.Enabled = false;
        foreach (var line in lines) line.PointCount = 0;
        foreach (var figure in figures) figure.Enabled = false;
    }
}
