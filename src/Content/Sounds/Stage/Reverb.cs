/*
 * Delays and filters the input, blurs it in Pass and feeds it into eight loops, whose mixed
 * outputs replace the sample. The result is reverb alone, without the direct sound. All buffers
 * carry over between calls, so each sound needs its own instance.
 */
namespace Content.Sounds;

/// <summary>The reverb of a small, warm concert hall: eight delay lines that feed each other, behind short all-pass filters that spread the sound.</summary>
public sealed class Reverb : AudioEffect
{
    /// <summary>Share of the treble that the walls absorb.</summary>
    private const float Absorption = 0.35f;

    /// <summary>
    /// All are primes, so the repeats of different lines seldom coincide and ring as one tone.
    /// </summary>
    private static readonly int[] Lengths = [1187, 1327, 1559, 1733, 1999, 2237, 2459, 2711];
    private static readonly int[] Scatter = [142, 379, 107, 277];

    private readonly float[][] lines = Array.ConvertAll(Lengths, n => new float[n]);
    private readonly float[][] passesLeft = Array.ConvertAll(Scatter, n => new float[n]);
    private readonly float[][] passesRight = Array.ConvertAll(Scatter, n => new float[n + 23]);
    private readonly int[] at = new int[8], passAtLeft = new int[4], passAtRight = new int[4];
    /// <summary>
    /// The pre-delay stores left and right in turn: 900 pairs last about 20 ms.
    /// </summary>
    private readonly float[] keep, damped = new float[8], now = new float[8], preDelay = new float[2 * 900];
    private Filter highPassLeft = new(180), highPassRight = new(180), lowPassLeft = new(6500), lowPassRight = new(6500);
    private int preDelayAt;

    /// <summary>
    /// Longer lines lose more per round, so that all fall to a thousandth (-60 dB) after the given
    /// seconds. For 2 seconds, 1187 samples give about 0.91.
    /// </summary>
    public Reverb(float seconds) => keep = Array.ConvertAll(Lengths, n => MathF.Pow(0.001f, n / (seconds * StereoSound.Rate)));

    public override void Next(ref float l, ref float r)
    {
        // Reverb starts a little later than the direct sound.
        (preDelay[preDelayAt], l) = (l, preDelay[preDelayAt]);
        (preDelay[preDelayAt + 1], r) = (r, preDelay[preDelayAt + 1]);
        preDelayAt = (preDelayAt + 2) % preDelay.Length;

        highPassLeft.Next(l);
        highPassRight.Next(r);
        lowPassLeft.Next(highPassLeft.High);
        lowPassRight.Next(highPassRight.High);
        var inLeft = Pass(passesLeft, passAtLeft, lowPassLeft.Low);
        var inRight = Pass(passesRight, passAtRight, lowPassRight.Low);

        var sum = 0f;
        for (var i = 0; i < 8; i++)
        {
            var value = lines[i][at[i]];
            damped[i] += (value - damped[i]) * (1 - Absorption);
            now[i] = damped[i] * keep[i];
            sum += now[i];
        }
        // Needs the finished sum, hence a second loop. Subtracting a quarter of it, 2 / 8 for
        // eight lines, mixes them without changing their total energy, so only keep and the
        // damping make the sound decay.
        for (var i = 0; i < 8; i++)
        {
            lines[i][at[i]] = now[i] - sum * 0.25f + (i % 2 == 0 ? inLeft : inRight);
            if (++at[i] == lines[i].Length) at[i] = 0;
        }
        l = (now[0] - now[2] + now[4] - now[6] + 0.4f * (now[1] - now[3])) * 0.75f;
        r = (now[1] - now[3] + now[5] - now[7] + 0.4f * (now[2] - now[0])) * 0.75f;
    }

    /// <summary>
    /// Uses the same 0.6 in both directions, which smears the sound in time but leaves the level of
    /// each frequency unchanged.
    /// </summary>
    private static float Pass(float[][] passes, int[] at, float x)
    {
        for (var i = 0; i < passes.Length; i++)
        {
            var old = passes[i][at[i]];
            var input = x + old * 0.6f;
            passes[i][at[i]] = input;
            x = old - input * 0.6f;
            if (++at[i] == passes[i].Length) at[i] = 0;
        }
        return x;
    }
}
