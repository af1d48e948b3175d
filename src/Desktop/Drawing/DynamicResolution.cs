namespace Desktop;

/// <summary>
/// Lowers the resolution of the 3D picture in small steps while frames are late, and raises it again when
/// there is time, up to what the player has chosen.
/// </summary>
public sealed class DynamicResolution
{
    /// <summary>Lowest scale, except in large windows: one pixel is drawn for each pixel of the window, at scale 1 it is four. Less would be noticed.</summary>
    public const float MinScale = 0.25f;

    /// <summary>Pixels of the window as it first opens. In a larger window this number of pixels is enough, so the scale may be lower there.</summary>
    private const float DefaultPixels = 720 * 1280;

    /// <summary>Seconds after which frames are judged together. If more than half of them were late, the resolution goes down.</summary>
    private const float CheckInterval = 0.5f;

    /// <summary>Minimum number of frames that are judged together. The few long ones while a battle is loading say nothing about its resolution.</summary>
    private const int MinFrames = 8;

    /// <summary>A frame is late when it took this many times as long as it may.</summary>
    private const float LateFactor = 1.25f;

    /// <summary>Factor by which each step lowers the scale.</summary>
    private const float ScaleStep = 0.92f;

    /// <summary>Seconds without many late frames before a higher resolution is tried. Each try that fails doubles them, up to the second value.</summary>
    private const float MinRetryDelay = 2, MaxRetryDelay = 60;

    /// <summary>Share of the chosen scale that is in use, from 0 to 1.</summary>
    private float factor = 1;

    private float maxFrameTime, shortestFrame = float.MaxValue, measuredTime, sinceLastChange, retryDelay = MinRetryDelay;
    private int frames, lateFrames;

    /// <summary>Whether the last change was a try to raise the resolution.</summary>
    private bool wasRaised;

    /// <summary>Measures a frame that has been shown. Lowers the resolution while most frames are late, and raises it again afterwards.</summary>
    /// <param name="seconds">Seconds since the frame before.</param>
    /// <param name="getMaxFrameTime">Returns the seconds that a frame may take. The system answers slowly, so this is not called for every frame.</param>
    public void AddFrame(float seconds, Func<float> getMaxFrameTime)
    {
        if (frames++ == 0) maxFrameTime = getMaxFrameTime();
        if (seconds > maxFrameTime * LateFactor) lateFrames++;
        shortestFrame = Math.Min(shortestFrame, seconds);
        measuredTime += seconds;
        if (measuredTime < CheckInterval || frames < MinFrames) return;

        if (lateFrames * 2 > frames) Lower();
        else TryRaise();
        shortestFrame = float.MaxValue;
        measuredTime = 0;
        frames = 0;
        lateFrames = 0;
    }

    /// <summary>Returns the scale of the next 3D picture.</summary>
    /// <param name="chosen">The scale that the player has chosen.</param>
    /// <param name="area">The part of the window that the picture fills.</param>
    public float Of(float chosen, PictureArea area)
    {
        var minScale = MinScale * Math.Min(1, DefaultPixels / (area.Width * area.Height));
        // Does not count steps below the lowest scale. They would change nothing, but undoing them would take time.
        factor = Math.Max(factor, Math.Min(1, minScale / chosen));
        return chosen * factor;
    }

    private void Lower()
    {
        // If even the shortest frame took several times as long as it may, this takes that many steps at once, so that the game is soon smooth again.
        factor *= MathF.Pow(ScaleStep, Math.Max(1, MathF.Floor(shortestFrame / maxFrameTime)));
        sinceLastChange = 0;
        // A try to raise the resolution has failed if it has to be lowered next.
        retryDelay = wasRaised ? Math.Min(retryDelay * 2, MaxRetryDelay) : MinRetryDelay;
        wasRaised = false;
    }

    private void TryRaise()
    {
        sinceLastChange += measuredTime;
        if (factor >= 1 || sinceLastChange < retryDelay) return;
        factor = Math.Min(1, factor / ScaleStep);
        sinceLastChange = 0;
        // The try before this one has succeeded.
        if (wasRaised) retryDelay = MinRetryDelay;
        wasRaised = true;
    }
}
