namespace Content.Sounds;

/// <summary>The reverb of a small, warm concert hall: eight delay lines that feed each other, behind short all-pass filters that spread the sound.</summary>
public sealed class Reverb : AudioEffect
{
    /// <summary>Share of the treble that the walls absorb.</summary>
    private const float Absorption = 0.35f;

    /// <summary>Lengths of the delay lines in samples: prime numbers, so that their echoes do not coincide.</summary>
    private static readonly int[] Lengths = [1187, 1327, 1559, 1733, 1999, 2237, 2459, 2711];

    /// <summary>Lengths of the all-pass filters, in samples.</summary>
    private static readonly int[] Scatter = [142, 379, 107, 277];

    /// <summary>Samples by which the all-pass filters on the right are longer. So the reverb differs on both sides, and sounds wide.</summary>
    private const int RightOffset = 23;

    /// <summary>Samples after which the reverb begins.</summary>
    private const int PreDelay = 900;

    private readonly float[][] lines = Array.ConvertAll(Lengths, n => new float[n]);
    private readonly float[][] passesLeft = Array.ConvertAll(Scatter, n => new float[n]);
    private readonly float[][] passesRight = Array.ConvertAll(Scatter, n => new float[n + RightOffset]);
    private readonly int[] positions = new int[Lengths.Length], passPositionsLeft = new int[Scatter.Length], passPositionsRight = new int[Scatter.Length];
    private readonly float[] decay, damped = new float[Lengths.Length], echoes = new float[Lengths.Length], preDelay = new float[2 * PreDelay];
    private Filter highPassLeft = new(180), highPassRight = new(180), lowPassLeft = new(6500), lowPassRight = new(6500);
    private int preDelayPosition;

    public Reverb(float seconds) => decay = Array.ConvertAll(Lengths, n => MathF.Pow(0.001f, n / (seconds * StereoSound.Rate)));

    public override void Next(ref float l, ref float r)
    {
        (preDelay[preDelayPosition], l) = (l, preDelay[preDelayPosition]);
        (preDelay[preDelayPosition + 1], r) = (r, preDelay[preDelayPosition + 1]);
        preDelayPosition = (preDelayPosition + 2) % preDelay.Length;

        highPassLeft.Next(l);
        highPassRight.Next(r);
        lowPassLeft.Next(highPassLeft.High);
        lowPassRight.Next(highPassRight.High);
        var inLeft = Pass(passesLeft, passPositionsLeft, lowPassLeft.Low);
        var inRight = Pass(passesRight, passPositionsRight, lowPassRight.Low);

        var sum = 0f;
        for (var i = 0; i < lines.Length; i++)
        {
            var value = lines[i][positions[i]];
            damped[i] += (value - damped[i]) * (1 - Absorption);
            echoes[i] = damped[i] * decay[i];
            sum += echoes[i];
        }
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i][positions[i]] = echoes[i] - sum * 0.25f + (i % 2 == 0 ? inLeft : inRight);
            if (++positions[i] == lines[i].Length) positions[i] = 0;
        }
        l = (echoes[0] - echoes[2] + echoes[4] - echoes[6] + 0.4f * (echoes[1] - echoes[3])) * 0.75f;
        r = (echoes[1] - echoes[3] + echoes[5] - echoes[7] + 0.4f * (echoes[2] - echoes[0])) * 0.75f;
    }

    private static float Pass(float[][] passes, int[] positions, float x)
    {
        for (var i = 0; i < passes.Length; i++)
        {
            var old = passes[i][positions[i]];
            var input = x + old * 0.6f;
            passes[i][positions[i]] = input;
            x = old - input * 0.6f;
            if (++positions[i] == passes[i].Length) positions[i] = 0;
        }
        return x;
    }
}
