namespace Engine;

/// <summary>Random numbers. The same seed always gives the same ones.</summary>
public sealed class Rand(int seed)
{
    private readonly Random random = new(seed);

    /// <summary>Generator that the whole program shares.</summary>
    public static Rand Shared { get; private set; } = new(Environment.TickCount);

    /// <summary>Gives <see cref="Shared"/> a seed, so that a run can be repeated exactly.</summary>
    public static void Seed(int seed) => Shared = new Rand(seed);

    /// <summary>Returns a number from <paramref name="min"/> up to, but without, <paramref name="max"/>. If both are equal, returns that number.</summary>
    public int Range(int min, int max) => min >= max ? min : random.Next(min, max);

    /// <summary>Returns a random element. All are equally likely.</summary>
    public T PickAny<T>(IReadOnlyList<T> list) => list[Range(0, list.Count)];

    public float Range(float min, float max) => min + (max - min) * random.NextSingle();

    /// <summary>A random number from 0 up to, but without, 1.</summary>
    public float Value => random.NextSingle();

    /// <summary>Returns a random point in a disc of radius 1.</summary>
    public Vector2 InDisc()
    {
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle());
    }

    /// <summary>Returns a random point in a sphere of radius 1.</summary>
    public Vector3 InSphere()
    {
        var height = Range(-1f, 1f);
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        var ringRadius = MathF.Sqrt(1 - height * height);
        return new Vector3(cos * ringRadius, height, sin * ringRadius) * MathF.Cbrt(random.NextSingle());
    }
}
