namespace Engine;

/// <summary>
/// Gives out particles: flat marks, pictures or models. Numbers for a life stand at equal distances from birth to end,
/// such as size="0,1,0.5".
/// </summary>
public sealed partial class ParticleEmitter : EffectRenderer
{
    private const float Golden = 2.399963f;

    private Particle[] particles = [];
    private int count, given, flowed;
    private float time;
    private bool isPlaying, isStepped;
    private Vector3 lastPlace;

    /// <summary>Particles a second, without end.</summary>
    public float Rate;

    /// <summary>So many at the start, or spread over <see cref="Span"/> seconds.</summary>
    public int Burst;

    public float Span;

    /// <summary>Seconds before the first one.</summary>
    public float Delay;

    /// <summary>Seconds; 0 stays until the emitter stops.</summary>
    public float Life = 1;

    /// <summary>How much less than written life, speed and size may be, 0 to 1.</summary>
    public float Vary;

    /// <summary>They move with the emitter instead of staying behind.</summary>
    public bool Local;

    /// <summary>Where they begin. A burst runs from here to <see cref="To"/>.</summary>
    public Vector3 From;

    public Vector3? To;

    /// <summary>They begin on a circle of this radius, evenly spread.</summary>
    public float Ring;

    /// <summary>How far inside the circle they may begin, 0 to 1.</summary>
    public float Depth;

    /// <summary>Units a second, up and as many degrees aside as <see cref="Spread"/> allows.</summary>
    public float Speed;

    public float Spread;

    /// <summary>Units a second away from the middle, over the ground.</summary>
    public float Out;

    /// <summary>How fast their own speed fades: all in all they get as far as their first speed would take them in 1 / Drag seconds.</summary>
    public float Drag;

    /// <summary>Units a second they fall faster with each second.</summary>
    public float Gravity;

    /// <summary>Degrees a second round the middle.</summary>
    public float Orbit;

    /// <summary>The size of everything: 1 as written.</summary>
    public float StartSize { get; set; } = 1;

    /// <summary>How many are to be seen.</summary>
    public int Count => count;

    private Vector3 Place => Transform.Position;

    /// <summary>From the beginning, on game time.</summary>
    public void Play()
    {
        var most = Burst + (int)MathF.Ceiling(Rate * Life) + 2;
        if (particles.Length < most) particles = new Particle[most];
        (count, given, flowed, time) = (0, 0, 0, 0);
        (isPlaying, isStepped) = (true, false);
    }

    /// <summary>Ends at once, with all that is in the air.</summary>
    public void Stop() => (isPlaying, count) = (false, 0);

    /// <summary>Goes on by this time, and from now on only when it is told to, until the next <see cref="Play"/>.</summary>
    public void Simulate(float seconds)
    {
        isStepped = true;
        if (isPlaying) Advance(seconds);
    }

    internal void RunByItself(float seconds)
    {
        if (isPlaying && !isStepped) Advance(seconds);
    }

    protected internal override void WhenCreated()
    {
        // Without a sorting order of its own: marks on the ground go below figures, everything else above them.
        if (SortingOrder == DrawOrder.Figures && Model is null) SortingOrder = Floor ? DrawOrder.Marks : DrawOrder.Effects;
        if (Picture.Length == 0) return;
        loaded = ContentStore.LoadNow<Picture>(Picture);
        picture = loaded.Result;
    }

    protected internal override void WhenEnabled()
    {
        base.WhenEnabled();
        Emitters.Add(this);
        Play();
    }

    protected internal override void WhenDisabled()
    {
        base.WhenDisabled();
        Emitters.Remove(this);
        Stop();
    }

    protected internal override void WhenDestroyed() => loaded?.Release();

    private void Advance(float seconds)
    {
        // An effect may be started before it is moved to its place: that jump leaves no track of particles.
        if (time == 0) lastPlace = Place;
        time += seconds;
        DropDead();
        for (; given < Burst && Delay + Span * given / Burst <= time; given++) Add(Delay + Span * given / Burst, given, Burst, seconds);
        for (; Rate > 0 && Delay + flowed / Rate <= time; flowed++) Add(Delay + flowed / Rate, flowed, 0, seconds);
        lastPlace = Place;
    }

    private void DropDead()
    {
        var left = 0;
        for (var i = 0; i < count; i++)
        {
            ref readonly var one = ref particles[i];
            if (one.Life > 0 && time - one.Born >= one.Life) continue;
            if (left != i) particles[left] = one;
            left++;
        }
        count = left;
    }

    /// <param name="born">On the emitter's own clock.</param>
    /// <param name="number">Counts them, to spread them evenly.</param>
    /// <param name="total">How many there will be; 0 when there is no end.</param>
    /// <param name="seconds">Since the last advance.</param>
    private void Add(float born, int number, int total, float seconds)
    {
        var chance = Emitters.Chance;
        var life = Life * (1 - Vary * chance.Value);
        if (count == particles.Length || (life > 0 && time - born >= life)) return;

        // Evenly spread looks better than thrown, and a golden angle does it for any number.
        var share = total > 1 ? (float)number / (total - 1) : chance.Value;
        var (sin, cos) = MathF.SinCos(total > 0 && Depth == 0 && Span == 0 ? number * MathF.Tau / total : number * Golden);
        var away = new Vector3(sin, 0, cos);
        var inner = (1 - Depth) * (1 - Depth);
        var start = (To is { } to ? Vector3.Lerp(From, to, share) : From) + away * (Ring * MathF.Sqrt(inner + (1 - inner) * chance.Value));
        var (aside, up) = MathF.SinCos(Spread * (MathF.PI / 180) * MathF.Sqrt(chance.Value));
        var velocity = (away * (aside * Speed + Out) + new Vector3(0, up * Speed, 0)) * (1 - Vary * chance.Value);

        ref var one = ref particles[count++];
        one = new Particle
        {
            Offset = start,
            Velocity = velocity,
            Born = born,
            Life = life,
            Size = 1 - Vary * chance.Value,
            Turn = Turn * chance.Range(-1f, 1f),
        };
        if (Local) return;

        // A fast emitter leaves an even track, not a heap for each frame.
        Measure();
        one.Origin = Vector3.Lerp(Place, lastPlace, seconds > 0 ? Num.Clamp01((time - born) / seconds) : 0);
        one.Offset = Vector3.TransformNormal(start, Matrix);
        one.Velocity = Vector3.TransformNormal(velocity, Matrix);
    }
}
