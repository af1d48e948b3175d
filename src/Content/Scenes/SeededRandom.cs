namespace Content;

/// <summary>Random numbers that are the same in every run.</summary>
internal class SeededRandom(int seed)
{
    private readonly Random random = new(seed);

    /// <summary>Returns a number between low and high.</summary>
    public float Range(float low, float high) => low + random.NextSingle() * (high - low);

    /// <summary>Returns one of the elements.</summary>
    public T Pick<T>(IReadOnlyList<T> of) => of[random.Next(of.Count)];

    /// <summary>Returns true with this probability.</summary>
    public bool Sometimes(float share) => random.NextSingle() < share;
}
