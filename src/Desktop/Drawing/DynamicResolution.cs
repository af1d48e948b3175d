namespace Desktop;

/// <summary>
/// Lowers the resolution of the 3D picture in small steps while frames are late, and raises it again when
/// there is time, up to what the player has chosen.
/// </summary>
public sealed class DynamicResolution
{
    /// <summary>The lowest scale: one pixel for each pixel of the window. A lower one would be noticed.</summary>
    public const float Coarsest = 0.25f;

    /// <summary>Pixels of the window as it first opens. In a larger window the picture needs no more of them to look as fine.</summary>
    private const float DefaultPixels = 720 * 1280;

    /// <summary>Seconds after which frames are judged together. If more than half of them were late, the resolution goes down.</summary>
    private const float Look = 0.5f;

    /// <summary>Minimum number of frames that are judged together. The few long ones while a battle is loading say nothing about its resolution.</summary>
    private const int MinFrames = 8;

    /// <summary>A frame is late when it took this many times as long as it may.</summary>
    private const float Late = 1.25f;

    private const float Step = 0.92f;

    /// <summary>Seconds without many late frames before a higher resolution is tried. Each try that fails doubles them, up to the second value.</summary>
    private const float MinRest = 2, MaxRest = 60;

    private float part = 1, due, quickest = float.MaxValue, looked, rested, rest = MinRest;
    private int frames, lateFrames;
    private bool isTrying;

    /// <summary>Takes note of a frame that has been shown.</summary>
    /// <param name="seconds">Seconds since the frame before.</param>
    /// <param name="mayTake">Returns the seconds that a frame may take. The system answers slowly, so this is not called for every frame.</param>
    public void Follow(float seconds, Func<float> mayTake)
    {
        if (frames++ == 0) due = mayTake();
        if (seconds > due * Late) lateFrames++;
        quickest = Math.Min(quickest, seconds);
        looked += seconds;
        if (looked < Look || frames < MinFrames) return;

        if (lateFrames * 2 > frames) Coarsen();
        else Rest();
        quickest = float.MaxValue;
        looked = 0;
        frames = 0;
        lateFrames = 0;
    }

    /// <summary>Returns the scale of the next 3D picture.</summary>
    /// <param name="chosen">The scale that the player has chosen.</param>
    public float Of(float chosen, PictureArea area)
    {
        var coarsest = Coarsest * Math.Min(1, DefaultPixels / (area.Width * area.Height));
        // Does not count steps below the lowest scale. They would change nothing, but it would take as long to undo them.
        part = Math.Max(part, Math.Min(1, coarsest / chosen));
        return chosen * part;
    }

    private void Coarsen()
    {
        // If even the quickest frame took several times as long as it may, this takes that many steps at once, so that the game is soon smooth again.
        part *= MathF.Pow(Step, Math.Max(1, MathF.Floor(quickest / due)));
        rested = 0;
        rest = isTrying ? Math.Min(rest * 2, MaxRest) : MinRest;
        isTrying = false;
    }

    private void Rest()
    {
        rested += looked;
        if (part >= 1 || rested < rest) return;
        part = Math.Min(1, part / Step);
        rested = 0;
        rest = isTrying ? MinRest : rest;
        isTrying = true;
    }
}
