namespace Content.Sounds;

/// <summary>A state-variable filter. It splits a sound into the parts below, around and above a frequency.</summary>
public struct Filter
{
    private float damp, a1, a2, a3, bandState, lowState;

    public float Low, Band, High;

    /// <summary>Resonance runs from 0.5 (soft) to about 20 (whistling).</summary>
    public Filter(float hertz, float resonance = 0.7f) => Tune(hertz, resonance);

    public void Tune(float hertz, float resonance = 0.7f)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, 20000) / StereoSound.Rate);
        damp = 1 / resonance;
        a1 = 1 / (1 + g * (g + damp));
        a2 = g * a1;
        a3 = g * a2;
    }

    public void Next(float x)
    {
        var rest = x - lowState;
        var band = a1 * bandState + a2 * rest;
        var low = lowState + a2 * bandState + a3 * rest;
        bandState = 2 * band - bandState;
        lowState = 2 * low - lowState;
        Low = low;
        Band = band * damp;
        High = x - band * damp - low;
    }
}
