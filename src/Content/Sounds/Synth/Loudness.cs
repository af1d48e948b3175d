namespace Content.Sounds;

/// <summary>Measures loudness as people hear it, in LUFS (ITU-R BS.1770).</summary>
public static class Loudness
{
    /// <summary>Seconds from the start of one measured block to the next. Blocks are longer, and overlap.</summary>
    private const double Step = 0.1;

    /// <summary>Decibels by which the standard makes up for what its filters add to a tone of 1,000 hertz.</summary>
    private const double Offset = -0.691;

    /// <summary>Limits of the standard, in LUFS: quieter passages count as silence, and so do those that are this much below the average.</summary>
    private const double Silence = -70, QuietRange = 10;

    /// <summary>Returns the loudness of a whole tune. Silence and very quiet passages do not count.</summary>
    public static double Whole(StereoSound clip)
    {
        var blocks = Blocks(clip, steps: 4).Where(power => ToLufs(power) > Silence).ToArray();
        if (blocks.Length == 0) return Silence;
        var gate = ToLufs(blocks.Average()) - QuietRange;
        return ToLufs(blocks.Where(power => ToLufs(power) > gate).Average());
    }

    /// <summary>Returns the loudness of the loudest 0.2 seconds, which is the measure for short sounds.</summary>
    public static double Peak(StereoSound clip) => ToLufs(Blocks(clip, steps: 2).Max());

    private static double ToLufs(double power) => Offset + 10 * Math.Log10(Math.Max(power, 1e-12));

    /// <summary>Returns the average power of overlapping blocks. Each is this many steps of 0.1 seconds long.</summary>
    private static double[] Blocks(StereoSound clip, int steps)
    {
        var size = (int)(Step * StereoSound.Rate);
        var sums = new double[Math.Max(steps, (clip.Length + size - 1) / size)];
        foreach (var side in new[] { clip.Left, clip.Right })
        {
            var shelf = Biquad.Shelf(hertz: 1681.97, decibels: 4, q: 0.7072);
            var floor = Biquad.Floor(hertz: 38.135, q: 0.5003);
            for (var i = 0; i < side.Length; i++)
            {
                var x = floor.Next(shelf.Next(side[i]));
                sums[i / size] += x * x / size;
            }
        }
        return [.. Enumerable.Range(0, sums.Length - steps + 1).Select(i => sums.AsSpan(i, steps).ToArray().Average())];
    }

    /// <summary>One of the two filters of the standard. They weight frequencies as ears do: high ones count more, very low ones hardly.</summary>
    private sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double first, second;

        public double Next(double x)
        {
            var y = b0 * x + first;
            first = b1 * x - a1 * y + second;
            second = b2 * x - a2 * y;
            return y;
        }

        /// <summary>Makes frequencies above a limit louder, as the listener's head does.</summary>
        public static Biquad Shelf(double hertz, double decibels, double q)
        {
            var k = Math.Tan(Math.PI * hertz / StereoSound.Rate);
            var high = Math.Pow(10, decibels / 20);
            var band = Math.Pow(high, 0.4996667741545416); // gives the coefficients that the standard lists for 48,000 samples per second
            var a0 = 1 + k / q + k * k;
            return new((high + band * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - band * k / q + k * k) / a0,
                2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
        }

        /// <summary>Removes frequencies below a limit.</summary>
        public static Biquad Floor(double hertz, double q)
        {
            var k = Math.Tan(Math.PI * hertz / StereoSound.Rate);
            var a0 = 1 + k / q + k * k;
            return new(1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
        }
    }
}
