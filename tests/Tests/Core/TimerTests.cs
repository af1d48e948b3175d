/*
 * Pins down when ZTimer runs its callbacks, in which order, how many in one update, and how it
 * treats repeating, cancelled and failing ones. Each test creates its own timer at a chosen start
 * time and moves it on with Update, which takes elapsed milliseconds, so no real time passes.
 */
using Core;
using Xunit;

namespace Tests;

public sealed class TimerTests
{
    private readonly List<string> ran = [];

    /// <summary>
    /// A delay of 0 still waits for the next millisecond.
    /// </summary>
    [Theory]
    [InlineData(250, 0, 1)]
    [InlineData(250, 255, 255)]
    [InlineData(250, 256, 256)]
    [InlineData(0, 512, 512)]
    [InlineData(70_001, 1_000_000, 1_000_000)]
    public void A_timer_runs_exactly_at_its_millisecond(ulong start, ulong delay, ulong runsAfter)
    {
        var timer = new ZTimer(start);
        var ranAt = 0UL;
        timer.Schedule(() => ranAt = timer.Now, delay, 0);
        timer.Update(runsAfter - 1);
        Assert.Equal(0UL, ranAt);
        // This update goes far past the due time, yet inside the callback Now is the due
        // millisecond and not the end of the update.
        timer.Update(1_000);
        Assert.Equal(start + runsAfter, ranAt);
    }

    [Fact]
    public void Of_timers_due_in_one_millisecond_the_longest_runs_first_and_then_the_last_scheduled()
    {
        var timer = new ZTimer(0);
        timer.Schedule(ran.Add, "long", 512, 0);
        timer.Update(500);
        // At 500 the long timer has 12 ms left, so all four are due at 512.
        foreach (var name in "abc") timer.Schedule(ran.Add, name.ToString(), 12, 0);
        timer.Update(12);

        Assert.Equal(["long", "c", "b", "a"], ran);
    }

    [Fact]
    public void One_update_runs_a_limited_number_of_timers_and_the_next_ones_the_rest()
    {
        var timer = new ZTimer(0);
        var count = 0;
        for (var i = 0; i < 300; i++) timer.Schedule(() => count++, 10, 0);
        timer.Schedule(() => count += 1000, 20, 0);

        timer.Update(50);
        // An update stops after 256 callbacks and leaves the clock at 10. Update(0) then runs the
        // other 44 and makes up the missing 40 ms, which includes the timer at 20.
        Assert.Equal((256, 10UL), (count, timer.Now));
        timer.Update(0);
        Assert.Equal((1300, 50UL), (count, timer.Now));
    }

    [Fact]
    public void A_repeating_timer_keeps_its_beat_until_it_is_cancelled()
    {
        var timer = new ZTimer(7);
        var token = 0UL;
        token = timer.Schedule(
            beats =>
            {
                ran.Add($"{timer.Now}");
                if (ran.Count == beats) timer.Cancel(ref token);
                // The event object of the cancelled timer is used again at once by the next one.
                if (ran.Count == beats) timer.Schedule(number => ran.Add($"other {number}"), 1, 1000, 0);
                throw new InvalidOperationException("The timer must go on although this call fails.");
            },
            3, 100, 1000);
        var log = Engine.Log.Sink;
        var faults = 0;
        Engine.Log.Sink = (_, _) => faults++;
        // From 7 the clock goes to 8, 107, 1607, 2107 and 6107.
        foreach (var part in new ulong[] { 1, 99, 1500, 500, 4000 }) timer.Update(part);
        Engine.Log.Sink = log;

        Assert.Equal(["107", "1107", "2107", "other 1"], ran);
        Assert.Equal(3, faults);
        Assert.Equal(0UL, token);
    }
}
