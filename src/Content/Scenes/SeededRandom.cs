namespace Content;

/// <summary>Random numbers that are the same in every run.</summary>
internal sealed class SeededRandom(int seed)
{
    private readonly Random random = new(seed);

    /// <summary>Returns a number between min and max.</summary>
    public float Range(float min, float max) => min + random.NextSingle() * (max - min);

    /// <summary>Returns one of the elements.</summary>
    public T Pick<T>(IReadOnlyList<T> items) => items[random.Next(items.Count)];

    /// <summary>Returns true with this probability.</summary>
    public bool Sometimes(float probability) => random.NextSingle() < probability;
}
