namespace Content.Sounds;

/// <summary>An effect that changes a sound sample by sample, such as an echo.</summary>
public abstract class AudioEffect
{
    /// <summary>Number of samples before the start of a loop at which the effect begins.</summary>
    private const int LoopLeadIn = 4 * StereoSound.Rate;

    /// <summary>Number of samples at the end of a loop that are blended into its start.</summary>
    private const int LoopBlend = StereoSound.Rate / 10;

    /// <summary>Changes the next sample of both channels.</summary>
    public abstract void Next(ref float left, ref float right);

    /// <summary>Applies the effect to a whole clip. In loops it begins some seconds early, so that the echo of the end is heard at the start.</summary>
    public void Run(StereoSound clip, bool loop)
    {
        var left = clip.Left;
        var right = clip.Right;
        var beforeStart = new (float Left, float Right)[loop ? Math.Min(LoopBlend, clip.Length) : 0];
        for (var untilStart = loop ? LoopLeadIn : 0; untilStart > 0; untilStart--)
        {
            var source = clip.Length - 1 - (untilStart - 1) % clip.Length; // a short loop plays several times
            var l = left[source];
            var r = right[source];
            Next(ref l, ref r);
            if (untilStart <= beforeStart.Length) beforeStart[^untilStart] = (l, r);
        }
        for (var i = 0; i < clip.Length; i++) Next(ref left[i], ref right[i]);

        // Slow effects such as a chorus do not end as they started. The last tenth of a second is blended into what comes before the start.
        for (var i = 0; i < beforeStart.Length; i++)
        {
            var target = clip.Length - beforeStart.Length + i;
            var part = (i + 1f) / beforeStart.Length;
            left[target] += (beforeStart[i].Left - left[target]) * part;
            right[target] += (beforeStart[i].Right - right[target]) * part;
        }
    }
}
