namespace Content.Sounds;

/// <summary>White noise, also used as random numbers (xorshift). The same seed always gives the same values.</summary>
public struct Noise(uint seed)
{
    private uint state = seed * 2654435761u + 374761393u;

    /// <summary>The next value, from -1 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / 2147483648f);
    }
}
