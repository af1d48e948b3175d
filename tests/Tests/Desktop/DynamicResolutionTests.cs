/*
 * Feeds made-up frame times to DynamicResolution and checks which scale it then gives for the
 * chosen one. Run closes the loop: the scale decides how long the next simulated frame takes, and
 * that time goes back into AddFrame. The scale object keeps its state between the runs of one
 * test, so their order matters.
 */
using Desktop;
using Xunit;

namespace Tests;

public sealed class DynamicResolutionTests
{
    private const float ChosenScale = 0.65f, FrameTime = 1 / 30f;

    private static readonly PictureArea UsualWindow = new(0, 0, 720, 1280), LargeWindow = new(0, 0, 1440, 2560);

    private readonly DynamicResolution scale = new();

    [Fact]
    public void The_resolution_falls_on_a_slow_machine_and_rises_again()
    {
        // A frame takes 0.005 + 0.04 * 0.65 = 0.031 s, less than the 0.033 s allowed, so nothing
        // may change.
        Assert.Equal(ChosenScale, Run(5, drawingTime: 0.04f).Last);

        var busy = Run(60, drawingTime: 0.08f);
        Assert.InRange(busy.Last * 0.08f + 0.005f, 0.02f, FrameTime * 1.3f);
        Assert.True(busy.LargestStep < 0.06f, $"The picture jumped by {busy.LargestStep}");
        // The scale has settled in the minute before, so only a few changes are allowed now.
        Assert.True(Run(60, drawingTime: 0.08f).Changes <= 6, "The picture flickers");

        Assert.Equal(DynamicResolution.MinScale, Run(20, drawingTime: 0.3f).Last, 0.001f);
        Assert.Equal(ChosenScale, Run(90, drawingTime: 0.02f).Last, 0.001f);
    }

    [Fact]
    public void A_very_slow_machine_soon_gets_the_lowest_resolution_whatever_the_size_of_its_window()
    {
        Assert.Equal(DynamicResolution.MinScale, Run(8, drawingTime: 1).Last, 0.001f);
        for (var i = 0; i < 100; i++) scale.AddFrame(0.2f, () => FrameTime);
        // This window has four times the pixels of the usual one, so a quarter of the scale gives
        // equally many.
        Assert.Equal(DynamicResolution.MinScale / 4, scale.Of(ChosenScale, LargeWindow), 0.001f);
    }

    [Fact]
    public void Frames_that_load_something_change_nothing()
    {
        // Twelve frames in a hundred are slow, at most three in a row.
        for (var i = 0; i < 600; i++) scale.AddFrame(i % 10 == 0 || i % 100 < 3 ? 0.6f : 0.02f, () => FrameTime);
        Assert.Equal(ChosenScale, scale.Of(ChosenScale, UsualWindow));
    }

    /// <summary>Simulates a machine that needs drawingTime seconds to draw a frame at scale 1, and 5 ms for everything else.</summary>
    private (float Last, float LargestStep, int Changes) Run(float seconds, float drawingTime)
    {
        var last = scale.Of(ChosenScale, UsualWindow);
        var largest = 0f;
        var changes = 0;
        while (seconds > 0)
        {
            // A fast machine still waits for the next frame, so no frame is shorter than
            // FrameTime.
            var frame = Math.Max(FrameTime, 0.005f + drawingTime * last);
            scale.AddFrame(frame, () => FrameTime);
            seconds -= frame;
            var next = scale.Of(ChosenScale, UsualWindow);
            if (next != last) changes++;
            largest = Math.Max(largest, Math.Abs(next - last));
            last = next;
        }
        return (last, largest, changes);
    }
}
