namespace Content.Sounds;

/// <summary>Makes one player sound like several: adds delayed copies of the sound whose delay changes slowly.</summary>
/// <param name="amount">Level of the copies, from 0 to 1.</param>
public sealed class Chorus(float amount) : AudioEffect
{
    /// <summary>Number of samples that are kept. The longest delay is shorter.</summary>
    private const int Size = 2048;

    /// <summary>How often the delays change back and forth, in hertz.</summary>
    private const float Speed = 0.6f;

    /// <summary>Level of the copies that come from the other side.</summary>
    private const float CrossLevel = 0.4f;

    private const uint QuarterPeriod = 1u << 30;

    private readonly float[] left = new float[Size], right = new float[Size];
    private int index;
    private uint phase;

    public override void Next(ref float l, ref float r)
    {
        left[index] = l;
        right[index] = r;

        // Delays are in samples, from 12 to 26 milliseconds: too short for an echo. They differ and change in opposite directions, so that each copy sounds
        // like another player.
        var sine = Wave.SineTable;
        var drift = Wave.At(sine, phase);
        var crossDrift = Wave.At(sine, phase + QuarterPeriod);
        l += (Delayed(left, 700 + 180 * drift) + CrossLevel * Delayed(right, 950 + 200 * crossDrift)) * amount;
        r += (Delayed(right, 760 - 180 * drift) + CrossLevel * Delayed(left, 890 - 200 * crossDrift)) * amount;

        phase += Wave.Step(Speed);
        index = (index + 1) % Size;
    }

    /// <summary>Returns the value from this number of samples ago. Between two samples, it is a mixture of both.</summary>
    private float Delayed(float[] line, float delay)
    {
        var samples = (int)delay;
        var fraction = delay - samples;
        return line[(index - samples + Size) % Size] * (1 - fraction) + line[(index - samples - 1 + Size) % Size] * fraction;
    }
}
