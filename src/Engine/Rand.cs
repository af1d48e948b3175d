namespace Engine;

/// <summary>The one source of chance. A seeded one repeats its numbers.</summary>
public sealed class Rand(int seed)
{
    private readonly Random random = new(seed);

    /// <summary>For everything that nobody needs to repeat.</summary>
    public static Rand Shared { get; private set; } = new(Environment.TickCount);

    /// <summary>Makes a run repeatable from here on.</summary>
    public static void Seed(int seed) => Shared = new Rand(seed);

    /// <summary>From <paramref name="min"/> up to, but without, <paramref name="max"/>; equal ends give that number.</summary>
    public int Range(int min, int max) => min >= max ? min : random.Next(min, max);

    /// <summary>One of them, all equally likely.</summary>
    public T Any<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];

    public float Range(float min, float max) => min + (max - min) * random.NextSingle();

    /// <summary>0 up to, but without, 1.</summary>
    public float Value => random.NextSingle();

    public Vector2 InDisc()
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle());
    }

    public Vector3 InSphere()
    {
        var height = Range(-1f, 1f);
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        var ring = MathF.Sqrt(1 - height * height);
        return new Vector3(cos * ring, height, sin * ring) * MathF.Cbrt(random.NextSingle());
    }
}
