namespace Client;

/// <summary>One effect in the scene. It keeps pace with the unit that causes it.</summary>
public sealed class FxItem : LoadedItem
{
    private List<ParticleEmitter> emitters = [];
    private List<Trail> trails = [];
    private List<Ribbon> lines = [];
    private List<Animator> figures = [];

    private BattleEntity? owner;
    private Transform? target;
    private EEffectFollowType follow;
    private Vector3? offset;
    private Quaternion? turn;
    private float timeLeft;
    private bool isEnding;

    /// <summary>All that there is to be seen of a shot.</summary>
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
        Rest();
        (owner, target, follow, offset, turn) = (null, null, EEffectFollowType.Once, null, null);
        (timeLeft, isEnding) = (0, false);
    }

    public void SetOwner(BattleEntity? unit) => owner = unit;

    /// <summary>Goes where something else goes, from now on.</summary>
    /// <param name="target">What it follows.</param>
    /// <param name="type">In its place, or turned like it as well.</param>
    /// <param name="offset">From there; turned with the target if the effect turns with it.</param>
    /// <param name="turn">Beyond that of the target.</param>
    public void SetFollowTarget(Transform target, EEffectFollowType type, Vector3? offset, Quaternion? turn)
    {
        (this.target, follow, this.offset, this.turn) = (target, type, offset, turn);
        Follow();
    }

    /// <summary>Where its lines lead.</summary>
    public void SetLinePosition(params ReadOnlySpan<Vector3> places)
    {
        foreach (var line in lines) line.SetPoints(places);
    }

    /// <summary>Seconds that it still has once its end is asked for.</summary>
    public void DoDelay(float seconds) => timeLeft = seconds;

    /// <summary>Asks for its end; until then it stays where it is.</summary>
    public void Despawn()
    {
        (target, follow, offset) = (null, EEffectFollowType.Once, null);
        isEnding = true;
    }

    /// <summary>Asks for its end; until then it goes on following.</summary>
    public void DespawnDontClearFollow() => isEnding = true;

    public override bool OnUpdate(float delta)
    {
        if (isEnding)
        {
            if (timeLeft <= 0) return false;
            timeLeft -= delta;
        }
        Follow();
        if (owner is null) return true;
        foreach (var emitter in emitters) emitter.Simulate(owner.UpdateSpeed * delta);
        return true;
    }

    protected override void OnLoaded(SceneObject content)
    {
        (emitters, trails, lines, figures) =
            (content.GetAll<ParticleEmitter>(), content.GetAll<Trail>(), content.GetAll<Ribbon>(), content.GetAll<Animator>());
        if (IsLive) OnSpawned();
        else Rest();
    }

    private void Follow()
    {
        if (target.OrNone() is not { } place) return;
        if (follow == EEffectFollowType.PosAndRot)
        {
            var rotation = place.Rotation;
            var at = offset is { } beside ? place.Position + Vector3.Transform(beside, rotation) : place.Position;
            SetPositionAndRotation(at, turn is { } further ? rotation * further : rotation);
        }
        else if (follow == EEffectFollowType.Pos)
        {
            Transform.Position = place.Position + (offset ?? default);
        }
    }

    private void Rest()
    {
        foreach (var emitter in emitters) emitter.Stop();
        foreach (var trail in trails) trail.Enabled = false;
        foreach (var line in lines) line.PointCount = 0;
        foreach (var figure in figures) figure.Enabled = false;
    }
}
