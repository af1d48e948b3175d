namespace Content.Sounds;

/// <summary>Something that changes a running sound.</summary>
public abstract class Process
{
    private const int Early = 4 * Clip.Rate, Seam = Clip.Rate / 10;

    public abstract void Next(ref float left, ref float right);

    /// <summary>
    /// Changes a whole clip. Loops are entered some seconds early, so that their start already carries what rings on from their end.
    /// </summary>
    public void Run(Clip clip, bool loop)
    {
        var (left, right) = (clip.Left, clip.Right);
        var before = new (float Left, float Right)[loop ? Math.Min(Seam, clip.Length) : 0];
        for (var i = loop ? -Early : 0; i < 0; i++)
        {
            var from = ((i % clip.Length) + clip.Length) % clip.Length;
            var (l, r) = (left[from], right[from]);
            Next(ref l, ref r);
            if (i >= -before.Length) before[i + before.Length] = (l, r);
        }
        for (var i = 0; i < clip.Length; i++) Next(ref left[i], ref right[i]);

        // Slow swings do not return to their start with the loop: lead them back in the last tenth of a second.
        for (var i = 0; i < before.Length; i++)
        {
            var (to, part) = (clip.Length - before.Length + i, (i + 1f) / before.Length);
            left[to] += (before[i].Left - left[to]) * part;
            right[to] += (before[i].Right - right[to]) * part;
        }
    }
}
