namespace Content.Sounds;

/// <summary>The reverb of a small, warm concert hall: eight delay lines that feed each other, behind short all-pass filters that spread the sound.</summary>
public sealed class Reverb : AudioEffect
{
    /// <summary>Share of the treble that the walls absorb.</summary>
    private const float Absorption = 0.35f;

    /// <summary>Lengths of the delay lines in samples: prime numbers, so that their echoes do not coincide.</summary>
    private static readonly int[] Lengths = [1187, 1327, 1559, 1733, 1999, 2237, 2459, 2711];

    /// <summary>Samples after which the reverb begins: 0.02 seconds, in which the sound reaches the walls and comes back.</summary>
    private const int PreDelay = 900;

    /// <summary>Frequencies in hertz between which the hall reverberates. Below, it would drone.</summary>
    private const float Lowest = 180, Highest = 6500;

    private readonly float[][] lines = Array.ConvertAll(Lengths, n => new float[n]);
    private readonly int[] positions = new int[Lengths.Length];

    /// <summary>Share of a sound that is left after it has passed through a delay line.</summary>
    private readonly float[] decay;

    private readonly float[] damped = new float[Lengths.Length], echoes = new float[Lengths.Length];
    private readonly (float Left, float Right)[] preDelay = new (float, float)[PreDelay];
    private readonly Diffuser diffuserLeft = new(extraLength: 0), diffuserRight = new(extraLength: 23);
    private Filter bassLeft = new(Lowest), bassRight = new(Lowest), trebleLeft = new(Highest), trebleRight = new(Highest);
    private int preDelayPosition;

    /// <param name="seconds">Seconds until a thousandth of a sound is left.</param>
    public Reverb(float seconds) => decay = Array.ConvertAll(Lengths, n => MathF.Pow(0.001f, n / (seconds * StereoSound.Rate)));

    public override void Next(ref float l, ref float r)
    {
        (preDelay[preDelayPosition], (l, r)) = ((l, r), preDelay[preDelayPosition]);
        preDelayPosition = (preDelayPosition + 1) % PreDelay;

        var inLeft = diffuserLeft.Next(trebleLeft.Below(bassLeft.Above(l)));
        var inRight = diffuserRight.Next(trebleRight.Below(bassRight.Above(r)));
        ReadLines();
        WriteLines(inLeft, inRight);

        // Each side hears other lines, half of them turned upside down. Both sides therefore differ, and the hall sounds wide.
        const float crossLevel = 0.4f, level = 0.75f;
        l = (echoes[0] - echoes[2] + echoes[4] - echoes[6] + crossLevel * (echoes[1] - echoes[3])) * level;
        r = (echoes[1] - echoes[3] + echoes[5] - echoes[7] + crossLevel * (echoes[2] - echoes[0])) * level;
    }

    /// <summary>Reads what arrives at the ends of the lines: softer than at their start, and with less treble.</summary>
    private void ReadLines()
    {
        for (var i = 0; i < lines.Length; i++)
        {
            damped[i] += (lines[i][positions[i]] - damped[i]) * (1 - Absorption);
            echoes[i] = damped[i] * decay[i];
        }
    }

    /// <summary>Sends each echo through its line again, together with new sound and a part of all other echoes, so that their number grows quickly.</summary>
    private void WriteLines(float left, float right)
    {
        var sum = 0f;
        foreach (var echo in echoes) sum += echo;
        var mixed = sum * 0.25f; // 2 divided by the number of lines: then mixing makes the echoes neither louder nor softer
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i][positions[i]] = echoes[i] - mixed + (i % 2 == 0 ? left : right);
            positions[i] = (positions[i] + 1) % lines[i].Length;
        }
    }

    /// <summary>Turns each click into a short cloud of clicks: four all-pass filters, one after the other.</summary>
    /// <param name="extraLength">Samples by which the filters are longer than usual. One side has longer ones, so that both differ.</param>
    private sealed class Diffuser(int extraLength)
    {
        /// <summary>How much of the sound runs through each filter again.</summary>
        private const float Feedback = 0.6f;

        private readonly float[][] filters = Array.ConvertAll([142, 379, 107, 277], length => new float[length + extraLength]);
        private readonly int[] positions = new int[4];

        public float Next(float sample)
        {
            for (var i = 0; i < filters.Length; i++)
            {
                ref var stored = ref filters[i][positions[i]];
                var old = stored;
                stored = sample + old * Feedback;
                sample = old - stored * Feedback;
                positions[i] = (positions[i] + 1) % filters[i].Length;
            }
            return sample;
        }
    }
}
