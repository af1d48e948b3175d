namespace Engine;

/// <summary>
/// Emits particles: flat marks, pictures or models. Values over a particle's life are listed at equal intervals: with size="0,1,0.5" it starts
/// at 0, has size 1 half way, and ends at 0.5.
/// </summary>
public sealed partial class ParticleEmitter : EffectRenderer
{
    /// <summary>The golden angle in radians. Any number of particles that are each turned by it are spread evenly around a circle.</summary>
    private const float GoldenAngle = 2.399963f;

    private Particle[] particles = [];
    private int count;

    /// <summary>Number of particles that have already started, from the burst and from the steady flow.</summary>
    private int burstStarted, flowStarted;
    private float time;
    private bool isPlaying;

    /// <summary>Whether the game advances the emitter with <see cref="Simulate"/>.</summary>
    private bool isAdvancedByGame;
    private Vector3 lastPosition;

    /// <summary>Particles per second, as long as the emitter plays.</summary>
    public float Rate;

    /// <summary>Number of particles that come only once: all at the start, or spread over <see cref="Span"/> seconds.</summary>
    public int Burst;

    public float Span;

    /// <summary>Seconds before the first particle.</summary>
    public float Delay;

    /// <summary>Seconds that a particle lasts. With 0 it stays until the emitter stops.</summary>
    public float Life = 1;

    /// <summary>Greatest share by which life, speed and size of a particle are reduced at random, 0 to 1.</summary>
    public float Vary;

    /// <summary>Whether particles move with the emitter instead of staying behind.</summary>
    public bool Local;

    /// <summary>Where particles start. Those of a burst are spread from here to <see cref="To"/>.</summary>
    public Vector3 From;

    public Vector3? To;

    /// <summary>Radius of a circle on which particles start, evenly spread.</summary>
    public float Ring;

    /// <summary>How far inside that circle particles may start, from 0 for its edge only to 1 for all of it.</summary>
    public float Depth;

    /// <summary>Start speed in units per second: upwards, but at random up to <see cref="Spread"/> degrees to the side.</summary>
    public float Speed;

    public float Spread;

    /// <summary>Additional start speed away from the middle, along the ground, in units per second.</summary>
    public float Out;

    /// <summary>How quickly particles lose their speed. In total they cover the distance that their start speed would cover in 1 / Drag seconds.</summary>
    public float Drag;

    /// <summary>Downward acceleration, in units per second squared.</summary>
    public float Gravity;

    /// <summary>Degrees per second by which particles circle around the middle.</summary>
    public float Orbit;

    /// <summary>Factor for the size of all particles.</summary>
    public float StartSize { get; set; } = 1;

    /// <summary>Number of live particles.</summary>
    public int Count => count;

    private Vector3 Position => Transform.Position;

    /// <summary>Starts from the beginning. From then on the emitter advances with game time.</summary>
    public void Play()
    {
        // With room for a particle that starts just when the oldest one ends, and for rounded times.
        var max = Burst + (int)MathF.Ceiling(Rate * Life) + 2;
        if (particles.Length < max) particles = new Particle[max];
        count = 0;
        burstStarted = 0;
        flowStarted = 0;
        time = 0;
        isPlaying = true;
        isAdvancedByGame = false;
    }

    /// <summary>Stops at once and removes all particles.</summary>
    public void Stop()
    {
        isPlaying = false;
        count = 0;
    }

    /// <summary>Advances by this time. Until the next <see cref="Play"/>, the emitter then advances only with these calls.</summary>
    public void Simulate(float seconds)
    {
        isAdvancedByGame = true;
        if (isPlaying) Advance(seconds);
    }

    internal void AutoAdvance(float seconds)
    {
        if (isPlaying && !isAdvancedByGame) Advance(seconds);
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
        // An effect may be started before it is moved to its position: that jump leaves no track of particles.
        if (time == 0) lastPosition = Position;
        time += seconds;
        RemoveExpired();
        for (; burstStarted < Burst; burstStarted++)
        {
            var born = Delay + Span * burstStarted / Burst;
            if (born > time) break;
            Add(born, burstStarted, Burst, seconds);
        }
        for (; Rate > 0; flowStarted++)
        {
            var born = Delay + flowStarted / Rate;
            if (born > time) break;
            Add(born, flowStarted, total: 0, seconds);
        }
        lastPosition = Position;
    }

    private void RemoveExpired()
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            if (particle.Life > 0 && time - particle.Born >= particle.Life) continue;
            if (kept != i) particles[kept] = particle;
            kept++;
        }
        count = kept;
    }

    /// <param name="born">Start time on the emitter's own clock.</param>
    /// <param name="number">Index of the particle, to spread them evenly.</param>
    /// <param name="total">Number of particles in the burst, or 0 for one of an endless flow.</param>
    /// <param name="seconds">Seconds since the last advance.</param>
    private void Add(float born, int number, int total, float seconds)
    {
        var random = Emitters.Random;
        var life = Life * (1 - Vary * random.Value);
        if (count == particles.Length || (life > 0 && time - born >= life)) return;

        // Particles that are spread evenly look better than random ones.
        var share = total > 1 ? (float)number / (total - 1) : random.Value;
        var isWholeRing = total > 0 && Depth == 0 && Span == 0;
        var (sin, cos) = MathF.SinCos(isWholeRing ? number * MathF.Tau / total : number * GoldenAngle);
        var direction = new Vector3(sin, 0, cos);
        // Random by area and not by radius, or most particles would start near the middle.
        var emptyArea = (1 - Depth) * (1 - Depth);
        var radius = Ring * MathF.Sqrt(emptyArea + (1 - emptyArea) * random.Value);
        var start = (To is { } to ? Vector3.Lerp(From, to, share) : From) + direction * radius;
        var (horizontal, vertical) = MathF.SinCos(Spread * (MathF.PI / 180) * MathF.Sqrt(random.Value));
        var velocity = (direction * (horizontal * Speed + Out) + new Vector3(0, vertical * Speed, 0)) * (1 - Vary * random.Value);

        ref var particle = ref particles[count++];
        particle = new Particle
        {
            Offset = start,
            Velocity = velocity,
            Born = born,
            Life = life,
            Size = 1 - Vary * random.Value,
            Turn = Turn * random.Range(-1f, 1f),
        };
        if (Local) return;

        // Starts between the emitter's last position and its present one: a fast emitter would otherwise leave one heap in each frame.
        UpdateMatrix();
        particle.Origin = Vector3.Lerp(Position, lastPosition, seconds > 0 ? Num.Clamp01((time - born) / seconds) : 0);
        particle.Offset = Vector3.TransformNormal(start, Matrix);
        particle.Velocity = Vector3.TransformNormal(velocity, Matrix);
    }
}
