namespace Engine;

/// <summary>
/// Plays the clips of a model on five layers. A higher layer covers the lower ones on the nodes that its clip moves;
/// a state without a clip covers nothing.
/// </summary>
public sealed class Animator : Component
{
    public const int LayerCount = 5;

    /// <summary>The layer for clips that a trigger starts, above the base.</summary>
    private const int TriggerLayer = 1;

    /// <summary>Seconds in which such a clip fades in and out.</summary>
    private const float TriggerFade = 0.1f;

    private static readonly int MoveSpeed = NameHash.Of("MoveSpeed"), AttackSpeed = NameHash.Of("AttackSpeed"), MoveX = NameHash.Of("MoveX"),
        MoveY = NameHash.Of("MoveY");

    private readonly Layer[] layers = new Layer[LayerCount];
    private float moveRatio = 1, attackRatio = 1, moveX, moveY;
    private ModelPose? pose;

    /// <summary>The model that is animated.</summary>
    public Model Model { get; set; } = null!;

    /// <summary>Speed of all clips: 1 is the usual one, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    internal ModelPose Pose => pose ??= new ModelPose(Model);

    /// <summary>Changes to a state at once.</summary>
    /// <param name="state">Name of the state as a number, see <see cref="NameHash"/>.</param>
    /// <param name="layer">0 is the base.</param>
    /// <param name="start">Where its clip starts, from 0 to 1.</param>
    public void Play(int state, int layer = 0, float start = 0) => CrossFade(state, seconds: 0, layer, start);

    /// <summary>Changes to a state gradually, within some seconds.</summary>
    public void CrossFade(int state, float seconds, int layer = 0, float start = 0)
    {
        if (layer is < 0 or >= LayerCount) return;
        var clip = Model.Clips.GetValueOrDefault(state);
        var (loop, ratio) = AnimationStates.Find(state);
        layers[layer] = new Layer { Clip = clip, Loop = loop, Ratio = ratio, Time = start * (clip?.Length ?? 0) };
        Pose.Fade(seconds);
    }

    /// <summary>Plays the clip with this name once, on top of the present state.</summary>
    public void SetTrigger(int name)
    {
        CrossFade(name, TriggerFade, TriggerLayer);
        layers[TriggerLayer].Loop = false;
        layers[TriggerLayer].EndsItself = true;
    }

    /// <summary>Sets a speed ratio or the direction in which the figure runs. Other parameters are ignored.</summary>
    public void SetFloat(int parameter, float value)
    {
        if (parameter == MoveSpeed) moveRatio = value;
        else if (parameter == AttackSpeed) attackRatio = value;
        else if (parameter == MoveX) moveX = value;
        else if (parameter == MoveY) moveY = value;
    }

    protected internal override void WhenCreated()
    {
        if (layers[0].Clip is null && Model.RestingClip is { } clip) Play(NameHash.Of(clip.Name));
    }

    protected internal override void WhenEnabled() => Animators.Add(this);

    protected internal override void WhenDisabled() => Animators.Remove(this);

    internal void Advance(float delta)
    {
        delta *= Speed;
        var isBackward = Pose.TurnLegs(moveX, moveY, delta);
        for (var i = 0; i < LayerCount; i++)
        {
            ref var layer = ref layers[i];
            if (layer.Clip is null) continue;
            var ratio = layer.Ratio switch { SpeedRatio.Move => moveRatio, SpeedRatio.Attack => attackRatio, _ => 1 };
            layer.Advance(i == 0 && isBackward ? -delta * ratio : delta * ratio);
            if (!layer.EndsItself || layer.Time < layer.Clip.Length) continue;
            layer = default;
            Pose.Fade(TriggerFade);
        }
        Pose.Advance(delta);
    }

    /// <summary>Returns the matrix of each node at this moment, from the node's own space to the model's.</summary>
    internal Matrix4x4[] Solve()
    {
        if (!Pose.IsStale) return Pose.Matrices;
        Pose.Begin();
        for (var i = 0; i < LayerCount; i++)
        {
            if (layers[i].Clip is { } clip) Pose.ApplyClip(clip, layers[i].Time, isUpper: i > 0);
        }
        return Pose.Finish();
    }

    private struct Layer
    {
        public Clip? Clip;
        public SpeedRatio Ratio;
        public float Time;
        public bool Loop, EndsItself;

        public void Advance(float delta)
        {
            Time += delta;
            if (Loop) Time -= MathF.Floor(Time / Clip!.Length) * Clip.Length;
            else Time = Math.Clamp(Time, 0, Clip!.Length);
        }
    }
}
