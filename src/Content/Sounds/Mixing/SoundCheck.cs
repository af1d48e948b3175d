namespace Content.Sounds;

/// <summary>Finds technical faults in a clip, such as clicks.</summary>
public static class SoundCheck
{
    /// <summary>Highest allowed sample: -1 dB.</summary>
    private const float MaxSample = 0.891f;

    /// <summary>Samples up to this level count as silent.</summary>
    private const float Silence = 0.001f;

    public static IEnumerable<string> Faults(StereoSound clip, bool loops)
    {
        float[][] channels = [clip.Left, clip.Right];
        if (channels.Any(static channel => channel.Max(Math.Abs) > MaxSample)) yield return "is too loud";
        if (Loudness.Peak(clip) < -50) yield return "cannot be heard";
        if (channels.Any(static channel => Math.Abs(channel.Average()) > Silence)) yield return "is off centre";
        if (loops && channels.Any(ClicksAtSeam)) yield return "clicks at the seam";
        if (!loops && channels.Any(static channel => Math.Abs(channel[^1]) > Silence)) yield return "ends too early";
    }

    /// <summary>Whether the step from the last sample to the first is larger than all others.</summary>
    private static bool ClicksAtSeam(float[] channel) =>
        Math.Abs(channel[0] - channel[^1]) > Enumerable.Range(0, channel.Length - 1).Max(i => Math.Abs(channel[i + 1] - channel[i]));
}
