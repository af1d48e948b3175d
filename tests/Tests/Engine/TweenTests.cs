/*
 * Checks tweens, delayed calls and sequences against a clock that moves only when a test moves it.
 * Host.Step advances the game by one frame, while Tweens.ManualUpdate advances the tweens on the
 * manual clock by any number of seconds. Callbacks write to calls, whose order is then compared.
 * Tweens and Clock are static, so the constructor resets the host before every test.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class TweenTests
{
    /// <summary>
    /// A frame is 0.02 seconds, so 50 steps make one second.
    /// </summary>
    private const float Frame = 1 / 50f;

    private readonly List<string> calls = [];

    public TweenTests() => Host.Reset();

    [Fact]
    public void A_countdown_shows_whole_seconds_and_zero_only_at_its_end()
    {
        var times = new Dictionary<int, int>();
        var frames = 0;
        // The dictionary keeps the last frame in which a number was reported, so the expected
        // frames also prove that a number is reported once and not in every frame. The value is
        // rounded up: 10 shows during the whole first second, 9 from frame 50, and 0 not before
        // frame 500.
        Tweens.Value(10, 0, 10, left => times[left] = frames);
        while (frames < 520)
        {
            frames++;
            Host.Step(Frame);
        }
        Assert.Equal([(10, 1), (9, 50), (5, 250), (1, 450), (0, 500)], new[] { 10, 9, 5, 1, 0 }.Select(left => (left, times[left])));

        // Without a distance to cover the tween is done in its first step, in spite of its ten
        // seconds.
        Tweens.Value(7, 7, 10, value => calls.Add($"{value}")).OnDone(() => calls.Add("done"));
        Host.Step(Frame);
        Assert.Equal(["7", "done"], calls);
    }

    [Fact]
    public void Each_clock_moves_only_its_own_tweens()
    {
        // With a time scale of 0 the normal clock stands still while the unscaled one goes on. Ten
        // frames are 0.2 seconds, enough for a call after 0.1.
        Clock.TimeScale = 0;
        foreach (var clock in Enum.GetValues<TweenClock>()) Tweens.Call(0.1f, () => calls.Add($"{clock}")).On(clock);
        for (var i = 0; i < 10; i++) Host.Step(Frame);
        Assert.Equal(["Unscaled"], calls);
        Clock.TimeScale = 1;
        for (var i = 0; i < 10; i++) Host.Step(Frame);
        Assert.Equal(["Unscaled", "Normal"], calls);
        Tweens.ManualUpdate(0.1f);
        Assert.Equal(["Unscaled", "Normal", "Manual"], calls);
    }

    [Fact]
    public void A_paused_tween_keeps_its_remaining_time()
    {
        Tweens.Call(0.2f, () => calls.Add("done")).Id(5).On(TweenClock.Manual);
        Tweens.ManualUpdate(0.1f);
        Tweens.Pause(5);
        // This second must not count: 0.1 of the 0.2 seconds had passed before the pause, so two
        // more steps of 0.05 are needed.
        Tweens.ManualUpdate(1);
        Tweens.Play(5);
        Tweens.ManualUpdate(0.05f);
        Assert.Empty(calls);
        Tweens.ManualUpdate(0.05f);
        Assert.Equal(["done"], calls);
    }

    [Fact]
    public void Killing_an_id_in_its_own_call_stops_its_siblings_and_the_id_can_start_again()
    {
        // All three calls are due in the same update. The kill must reach the sibling that has not
        // run yet, but not the call that is started under the same id right after it, and that one
        // must wait for a later update.
        Tweens.Call(0.1f, () =>
        {
            calls.Add("first");
            Tweens.Kill(5);
            Tweens.Call(0.1f, () => calls.Add("again")).Id(5).On(TweenClock.Manual);
        }).Id(5).On(TweenClock.Manual);
        Tweens.Call(0.1f, () => calls.Add("sibling")).Id(5).On(TweenClock.Manual);
        Tweens.Call(0.1f, () => calls.Add("other")).Id(this).On(TweenClock.Manual);

        Tweens.ManualUpdate(0.1f);
        Assert.Equal(["first", "other"], calls);
        Assert.True(Tweens.IsPlaying(5));
        Tweens.Pause(5);
        Tweens.ManualUpdate(1);
        // A paused tween does not count as playing, though it still exists and can go on.
        Assert.False(Tweens.IsPlaying(5));
        Tweens.Play(5);
        Tweens.ManualUpdate(0.1f);
        Assert.Equal(["first", "other", "again"], calls);
    }

    [Fact]
    public void Killing_all_with_completion_shows_every_end_once()
    {
        var icon = new SceneObject("Icon").Transform;
        var destroyed = new SceneObject("Dead").Transform;
        Tweens.Sequence().Wait(1).Append(Tweens.Move(icon, new Vector3(1, 2, 3), 5)).Append(Tweens.Scale(icon, 3, 1)).OnDone(() =>
        {
            calls.Add("arrived");
            Tweens.Call(0.1f, () => calls.Add("lives"));
        });
        // Completion makes this call run once, not four times. The endless one has no end to show,
        // so it is dropped without a call.
        Tweens.Call(5, () => calls.Add("call")).Loops(4);
        Tweens.Call(5, () => calls.Add("endless")).Loops(-1);
        Tweens.Scale(destroyed, 2, 1).OnDone(() => calls.Add("dead"));
        destroyed.Object.Destroy();

        // The sequence jumps to its end, so the icon gets its last position and scale. The call
        // that OnDone starts during the kill must survive it and run later.
        Tweens.KillAll(true);

        Assert.Equal(["arrived", "call"], calls);
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(3)), (icon.Position, icon.LocalScale));
        // A tween on a destroyed object does not run, and does not call back.
        Tweens.Scale(destroyed, 2, 1).OnDone(() => calls.Add("dead"));
        for (var i = 0; i < 500; i++) Host.Step(Frame);
        Assert.Equal(["arrived", "call", "lives"], calls);
    }

    /// <summary>
    /// An update of 0.3 seconds makes up for three calls at an interval of 0.1, and with a delay of
    /// 0.15 for one. An interval of 0 runs once per update instead of forever, and 0 loops count as
    /// one. At 0.001 seconds 300 calls would be due, but one update runs 32.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0, -1, 0.3f, 3)]
    [InlineData(0, 0, -1, 0.3f, 1)]
    [InlineData(0.1f, 0, 0, 0.3f, 1)]
    [InlineData(0.1f, 0, 2, 0.3f, 2)]
    [InlineData(0.1f, 0.15f, -1, 0.3f, 1)]
    [InlineData(0.001f, 0, -1, 0.3f, 32)]
    public void A_repeating_call_catches_up(float interval, float delay, int loops, float passed, int runs)
    {
        Tweens.Call(interval, () => calls.Add("")).Delay(delay).Loops(loops).On(TweenClock.Manual);
        Tweens.ManualUpdate(passed);
        Assert.Equal(runs, calls.Count);
    }

    /// <summary>
    /// From 10 to 350 the short way is 20 degrees back, so halfway lies 0 and not 180. With full
    /// turns, 0 to 5760 covers all 16 turns.
    /// </summary>
    [Theory]
    [InlineData(0, 5760, true, 2880)]
    [InlineData(3600, 180, false, 3510)]
    [InlineData(10, 350, false, 0)]
    public void A_rotation_takes_the_shortest_way_or_all_its_full_turns(float from, float to, bool fullTurns, float halfway)
    {
        var wheel = new SceneObject("Wheel").Transform;
        Tweens.Rotate(wheel, new Vector3(0, 0, to), 1, fullTurns).From(new Vector3(0, 0, from)).On(TweenClock.Manual);
        Tweens.ManualUpdate(0.5f);
        Assert.Equal(0, Num.AngleBetween(halfway, wheel.LocalEulerAngles.Z), 2);
        Tweens.ManualUpdate(0.5f);
        Assert.Equal(0, Num.AngleBetween(to, wheel.LocalEulerAngles.Z), 2);
    }

    [Fact]
    public void A_sequence_writes_from_values_when_their_step_begins_and_starts_over()
    {
        var star = new SceneObject("Star").Transform;
        Tweens.Sequence().Append(Tweens.MoveLocalX(star, 10, 1)).Append(Tweens.MoveLocalX(star, 0, 1).From(5)).Insert(0.5f, Tweens.Call(0, () => calls.Add("half"))).Loops(2);
        // Building the sequence must not move the star yet, although its second step has a start
        // value of 5.
        Assert.Equal(0, star.LocalPosition.X);
        // After 1.5 seconds the second step is halfway from 5 to 0. At 2.5 the second loop is
        // halfway from 0 to 10 again. The small margin in the loop below keeps rounding of the
        // summed frames from adding a step.
        foreach (var (time, expected) in new[] { (0.5f, 5f), (0.9f, 9f), (1.5f, 2.5f), (2f, 0f), (2.5f, 5f), (4f, 0f) })
        {
            while (Clock.Game < time - 0.001f) Host.Step(Frame);
            Assert.Equal(expected, star.LocalPosition.X, 0.01f);
        }
        Assert.Equal(["half", "half"], calls);
    }

    [Fact]
    public void Tweens_of_a_running_battle_allocate_nothing()
    {
        var popup = new SceneObject("Popup").Transform;
        // The delegates are made once, before anything is measured, so that only allocations of
        // the tweens themselves count.
        Action done = () => { };
        Action<float> set = _ => { };
        void Frames()
        {
            for (var i = 0; i < 200; i++)
            {
                Tweens.Kill(7);
                Tweens.Kill(popup);
                Tweens.Sequence().Append(Tweens.Scale(popup, 2, 0.1f).From(1)).Wait(0.1f).Append(Tweens.Scale(popup, 1, 0.1f)).Id(popup).OnDone(done).On(TweenClock.Manual);
                Tweens.Value(0f, 1f, 0.1f, set).Ease(Ease.OutQuart).Loops(-1, true).Id(7).On(TweenClock.Manual);
                Tweens.Call(0.05f, done).On(TweenClock.Manual);
                Tweens.ManualUpdate(Frame);
            }
        }
        // The first run fills whatever the tweens keep for reuse. The second does the same work
        // and must not allocate a single byte.
        Frames();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
