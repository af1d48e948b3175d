namespace Desktop;

/// <summary>
/// Makes the 3D picture coarser in small steps while frames come late, and finer again when there is time. What the player chose is the
/// finest.
/// </summary>
public sealed class PictureScale
{
    /// <summary>One pixel for each of the window's: coarser would be seen.</summary>
    public const float Coarsest = 0.25f;

    /// <summary>Of the window as it first opens. In a larger one the picture needs no more to look as fine.</summary>
    private const float UsualPixels = 720 * 1280;

    /// <summary>Frames are judged together for so long, in seconds, and half of them must be late.</summary>
    private const float Look = 0.5f;

    /// <summary>So many at the least: the few long ones while a battle is loading say nothing about its picture.</summary>
    private const int Fewest = 8;

    /// <summary>A frame is late when it took so many times as long as it may.</summary>
    private const float Late = 1.25f;

    private const float Step = 0.92f;

    /// <summary>How long all must be well before a finer picture is tried. Each try that fails doubles it.</summary>
    private const float ShortestRest = 2, LongestRest = 60;

    private float part = 1, due, quickest = float.MaxValue, looked, rested, rest = ShortestRest;
    private int frames, late;
    private bool isTrying;

    /// <summary>A frame has been shown.</summary>
    /// <param name="seconds">Since the one before.</param>
    /// <param name="mayTake">How long it may take: the system needs a while to say so, and is not asked for every frame.</param>
    public void Follow(float seconds, Func<float> mayTake)
    {
        if (frames++ == 0) due = mayTake();
        if (seconds > due * Late) late++;
        quickest = Math.Min(quickest, seconds);
        looked += seconds;
        if (looked < Look || frames < Fewest) return;

        if (late * 2 > frames) Coarsen();
        else Rest();
        (quickest, looked, frames, late) = (float.MaxValue, 0, 0, 0);
    }

    /// <summary>The scale of the next picture.</summary>
    /// <param name="chosen">By the player.</param>
    /// <param name="area">Of the window.</param>
    public float Of(float chosen, PictureArea area)
    {
        var coarsest = Coarsest * Math.Min(1, UsualPixels / (area.Width * area.Height));
        // A part that is too small for this choice would take as long to come back.
        part = Math.Max(part, Math.Min(1, coarsest / chosen));
        return chosen * part;
    }

    private void Coarsen()
    {
        // Where even the quickest frame took several times as long as it may, as many steps at once: nobody waits for them one by one.
        part *= MathF.Pow(Step, Math.Max(1, MathF.Floor(quickest / due)));
        (rested, rest, isTrying) = (0, isTrying ? Math.Min(rest * 2, LongestRest) : ShortestRest, false);
    }

    private void Rest()
    {
        rested += looked;
        if (part >= 1 || rested < rest) return;
        part = Math.Min(1, part / Step);
        (rested, rest, isTrying) = (0, isTrying ? ShortestRest : rest, true);
    }
}
