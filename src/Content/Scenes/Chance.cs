namespace Content;

/// <summary>Random numbers that are the same in every run.</summary>
internal class Chance(int seed)
{
    private readonly Random random = new(seed);

    public float Some(float low, float high) => low + random.NextSingle() * (high - low);

    public T One<T>(IReadOnlyList<T> of) => of[random.Next(of.Count)];

    public bool Sometimes(float share) => random.NextSingle() < share;
}
