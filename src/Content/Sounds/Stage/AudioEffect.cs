namespace Content.Sounds;

/// <summary>An effect that changes a sound sample by sample, such as an echo.</summary>
public abstract class AudioEffect
{
    /// <summary>Samples before a loop's start at which the effect begins, and samples at the loop's end that are blended into its start.</summary>
    private const int Early = 4 * StereoSound.Rate, Seam = StereoSound.Rate / 10;

    public abstract void Next(ref float left, ref float right);

    /// <summary>Applies the effect to a whole clip. In loops it begins some seconds early, so that the echo of the end is heard at the start.</summary>
    public void Run(StereoSound clip, bool loop)
    {
        var left = clip.Left;
        var right = clip.Right;
        var before = new (float Left, float Right)[loop ? Math.Min(Seam, clip.Length) : 0];
        for (var i = loop ? -Early : 0; i < 0; i++)
        {
            var from = ((i % clip.Length) + clip.Length) % clip.Length;
            var l = left[from];
            var r = right[from];
            Next(ref l, ref r);
            if (i >= -before.Length) before[i + before.Length] = (l, r);
        }
        for (var i = 0; i < clip.Length; i++) Next(ref left[i], ref right[i]);

        // Slow effects such as a chorus do not end as they started. The last tenth of a second is blended into what comes before the start.
        for (var i = 0; i < before.Length; i++)
        {
            var to = clip.Length - before.Length + i;
            var part = (i + 1f) / before.Length;
            left[to] += (before[i].Left - left[to]) * part;
            right[to] += (before[i].Right - right[to]) * part;
        }
    }
}
