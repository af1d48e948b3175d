namespace Content.Sounds;

/// <summary>Finds technical faults in a clip, such as clicks.</summary>
public static class SoundCheck
{
    /// <summary>Highest allowed sample (-1 dB), and the level below which a sample counts as silent.</summary>
    private const float Loudest = 0.891f, Silence = 0.001f;

    public static IEnumerable<string> Faults(StereoSound clip, bool loops)
    {
        if (Math.Max(clip.Left.Max(Math.Abs), clip.Right.Max(Math.Abs)) > Loudest) yield return "is too loud";
        if (Loudness.Peak(clip) < -50) yield return "cannot be heard";
        if (Math.Abs(clip.Left.Average()) > Silence) yield return "is off centre";
        if (loops && Jump(clip, clip.Length - 1) > Enumerable.Range(0, clip.Length - 1).Max(i => Jump(clip, i))) yield return "clicks at the seam";
        if (!loops && Math.Abs(clip.Left[^1]) > Silence) yield return "ends too early";
    }

    private static float Jump(StereoSound clip, int i) => Math.Abs(clip.Left[(i + 1) % clip.Length] - clip.Left[i]);
}
