namespace Content.Sounds;

/// <summary>Makes one player sound like several: adds delayed copies of the sound whose delay changes slowly.</summary>
public sealed class Chorus(float amount) : AudioEffect
{
    private const int Size = 2048;
    private readonly float[] left = new float[Size], right = new float[Size];
    private int index;
    private uint sinePhase;

    public override void Next(ref float l, ref float r)
    {
        left[index] = l;
        right[index] = r;
        var sine = Wave.SineTable;
        var first = Wave.At(sine, sinePhase);
        var second = Wave.At(sine, sinePhase + (1u << 30));
        sinePhase += Wave.Step(0.6f);
        l += (Read(left, 700 + 180 * first) + 0.4f * Read(right, 950 + 200 * second)) * amount;
        r += (Read(right, 760 - 180 * first) + 0.4f * Read(left, 890 - 200 * second)) * amount;
        index = (index + 1) % Size;
    }

    private float Read(float[] line, float delay)
    {
        var samples = (int)delay;
        var fraction = delay - samples;
        return line[(index - samples + Size) % Size] * (1 - fraction) + line[(index - samples - 1 + Size) % Size] * fraction;
    }
}
