namespace Content.Sounds;

/// <summary>Smoothly turns the volume down around each peak, so that no sample exceeds the ceiling.</summary>
public static class Limiter
{
    /// <summary>Number of samples before and after a peak in which the volume is lower.</summary>
    private const int Reach = 110;

    public static void Run(StereoSound clip, float ceiling, bool loop)
    {
        var count = clip.Length;
        int IndexOf(int i) => loop ? (i + count) % count : Math.Clamp(i, 0, count - 1);

        // Each peak lowers the gain on both sides of it. The average over the same width then makes these steps smooth.
        var gain = new float[count];
        Array.Fill(gain, 1);
        var isQuiet = true;
        for (var i = 0; i < count; i++)
        {
            var neededGain = ceiling / Math.Max(Math.Abs(clip.Left[i]), Math.Abs(clip.Right[i]));
            if (neededGain >= 1) continue;
            isQuiet = false;
            for (var neighbour = i - Reach; neighbour <= i + Reach; neighbour++) gain[IndexOf(neighbour)] = Math.Min(gain[IndexOf(neighbour)], neededGain);
        }
        if (isQuiet) return;

        var sum = 0.0;
        for (var i = -Reach; i < Reach; i++) sum += gain[IndexOf(i)];
        for (var i = 0; i < count; i++)
        {
            sum += gain[IndexOf(i + Reach)];
            clip.Left[i] *= (float)(sum / (2 * Reach + 1));
            clip.Right[i] *= (float)(sum / (2 * Reach + 1));
            sum -= gain[IndexOf(i - Reach)];
        }
    }
}
