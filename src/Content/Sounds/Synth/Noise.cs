namespace Content.Sounds;

/// <summary>White noise, and chance in general; the same seed always gives the same sound.</summary>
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
