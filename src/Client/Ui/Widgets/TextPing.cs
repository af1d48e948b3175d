/*
 * Counts frames and, every half second of unscaled time, rewrites the text with the resulting
 * rate.
 */
namespace Client;

/// <summary>Shows the frames per second, and the ping to the server in milliseconds.</summary>
public sealed class TextPing : Component
{
    private const float FpsMeasurePeriod = 0.5f;

    private int frames, fps;
    private float nextUpdate;

    protected override void WhenStarted() => nextUpdate = Clock.Unscaled + FpsMeasurePeriod;

    protected override void WhenFrame(float delta)
    {
        frames++;
        if (Clock.Unscaled <= nextUpdate) return;
        // 30 frames in one period give 60.
        fps = (int)(frames / FpsMeasurePeriod);
        frames = 0;
        // Steps from the due time, not from now, so late frames do not add up to a drift.
        nextUpdate += FpsMeasurePeriod;
        Get<UIText>()!.Text = NetworkFacade.IsConnectedAndReady() ? $"{fps} FPS  {NetworkFacade.GetPing()} ms" : $"{fps} FPS";
    }
}
