namespace Content.Sounds;

/// <summary>
/// Keeps the frequencies of a sound that are below, around or above a limit. Each channel needs a filter of its own, which remembers the last samples. The
/// formulas are those of Andrew Simper's state-variable filter, which stays stable when the limit changes.
/// </summary>
public struct Filter
{
    private float damping, a1, a2, a3, bandState, lowState;

    /// <param name="hertz">The limit.</param>
    /// <param name="resonance">How much frequencies at the limit are emphasised: from 0.5 (soft) to about 20 (whistling).</param>
    public Filter(float hertz, float resonance = 0.7f) => Tune(hertz, resonance);

    public void Tune(float hertz, float resonance = 0.7f)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, 20000) / StereoSound.Rate);
        damping = 1 / resonance;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    /// <summary>Returns the next sample with the frequencies below the limit: without treble.</summary>
    public float Below(float sample) => Next(sample).Low;

    /// <summary>Returns the next sample with the frequencies around the limit.</summary>
    public float Around(float sample) => Next(sample).Band * damping;

    /// <summary>Returns the next sample with the frequencies above the limit: without bass.</summary>
    public float Above(float sample)
    {
        var (low, band) = Next(sample);
        return sample - band * damping - low;
    }

    private (float Low, float Band) Next(float sample)
    {
        var rest = sample - lowState;
        var band = a1 * bandState + a2 * rest;
        var low = lowState + a2 * bandState + a3 * rest;
        bandState = 2 * band - bandState;
        lowState = 2 * low - lowState;
        return (low, band);
    }
}
