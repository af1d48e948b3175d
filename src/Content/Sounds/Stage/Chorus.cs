/*
 * Keeps the latest samples of each side in a ring and adds two older ones to the sound: a louder
 * one from the same side and a fainter one from the other. A slow sine shifts their delays, in
 * opposite directions for left and right.
 */
namespace Content.Sounds;

/// <summary>Makes one player sound like several: adds delayed copies of the sound whose delay changes slowly.</summary>
public sealed class Chorus(float amount) : AudioEffect
{
    private const int Size = 2048;
    private readonly float[] left = new float[Size], right = new float[Size];
    private int at;
    private uint swing;

    public override void Next(ref float l, ref float r)
    {
        left[at] = l;
        right[at] = r;
        var sine = Wave.Sine.GetTable(50);
        var first = Wave.At(sine, swing);
        var second = Wave.At(sine, swing + (1u << 30));
        swing += Wave.Step(0.6f);
        l += (Read(left, 700 + 180 * first) + 0.4f * Read(right, 950 + 200 * second)) * amount;
        r += (Read(right, 760 - 180 * first) + 0.4f * Read(left, 890 - 200 * second)) * amount;
        at = (at + 1) % Size;
    }

    /// <summary>
    /// Blends two neighbouring samples, as delays are fractions: 700.25 takes 0.75 of the sample
    /// 700 back and 0.25 of the one 701 back.
    /// </summary>
    private float Read(float[] line, float delay)
    {
        var whole = (int)delay;
        var part = delay - whole;
        return line[(at - whole + Size) % Size] * (1 - part) + line[(at - whole - 1 + Size) % Size] * part;
    }
}
