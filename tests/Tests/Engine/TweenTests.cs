using Engine;
using Xunit;

namespace Tests;

public sealed class TweenTests
{
    private const float Frame = 1 / 50f;

    private readonly List<string> told = [];

    public TweenTests() => Host.Reset();

    [Fact]
    public void A_countdown_shows_whole_seconds_and_zero_only_at_its_end()
    {
        var times = new Dictionary<int, int>();
        var frames = 0;
        Tweens.Value(10, 0, 10, left => times[left] = frames);
        while (frames < 520)
        {
            frames++;
            Host.Step(Frame);
        }
        Assert.Equal([(10, 1), (9, 50), (5, 250), (1, 450), (0, 500)], new[] { 10, 9, 5, 1, 0 }.Select(left => (left, times[left])));

        Tweens.Value(7, 7, 10, value => told.Add($"{value}")).OnDone(() => told.Add("done"));
        Host.Step(Frame);
        Assert.Equal(["7", "done"], told);
    }

    [Fact]
    public void Each_clock_moves_only_its_own_tweens()
    {
        Clock.TimeScale = 0;
        foreach (var clock in Enum.GetValues<TweenClock>()) Tweens.Call(0.1f, () => told.Add($"{clock}")).On(clock);
        for (var i = 0; i < 10; i++) Host.Step(Frame);
        Assert.Equal(["Unscaled"], told);
        Clock.TimeScale = 1;
        for (var i = 0; i < 10; i++) Host.Step(Frame);
        Assert.Equal(["Unscaled", "Normal"], told);
        Tweens.ManualUpdate(0.1f);
        Assert.Equal(["Unscaled", "Normal", "Manual"], told);
    }

    [Fact]
    public void A_paused_tween_keeps_its_remaining_time()
    {
        Tweens.Call(0.2f, () => told.Add("done")).Id(5).On(TweenClock.Manual);
        Tweens.ManualUpdate(0.1f);
        Tweens.Pause(5);
        Tweens.ManualUpdate(1);
        Tweens.Play(5);
        Tweens.ManualUpdate(0.05f);
        Assert.Empty(told);
        Tweens.ManualUpdate(0.05f);
        Assert.Equal(["done"], told);
    }

    [Fact]
    public void Killing_an_id_in_its_own_call_stops_its_siblings_and_the_id_can_start_again()
    {
        Tweens.Call(0.1f, () =>
        {
            told.Add("first");
            Tweens.Kill(5);
            Tweens.Call(0.1f, () => told.Add("again")).Id(5).On(TweenClock.Manual);
        }).Id(5).On(TweenClock.Manual);
        Tweens.Call(0.1f, () => told.Add("sibling")).Id(5).On(TweenClock.Manual);
        Tweens.Call(0.1f, () => told.Add("other")).Id(this).On(TweenClock.Manual);

        Tweens.ManualUpdate(0.1f);
        Assert.Equal(["first", "other"], told);
        Assert.True(Tweens.IsPlaying(5));
        Tweens.Pause(5);
        Tweens.ManualUpdate(1);
        Assert.False(Tweens.IsPlaying(5));
        Tweens.Play(5);
        Tweens.ManualUpdate(0.1f);
        Assert.Equal(["first", "other", "again"], told);
    }

    [Fact]
    public void Killing_all_with_completion_shows_every_end_once()
    {
        var icon = new SceneObject("Icon").Transform;
        var dead = new SceneObject("Dead").Transform;
        Tweens.Sequence().Wait(1).Append(Tweens.Move(icon, new Vector3(1, 2, 3), 5)).Append(Tweens.Scale(icon, 3, 1)).OnDone(() =>
        {
            told.Add("arrived");
            Tweens.Call(0.1f, () => told.Add("lives"));
        });
        Tweens.Call(5, () => told.Add("call")).Loops(4);
        Tweens.Call(5, () => told.Add("endless")).Loops(-1);
        Tweens.Scale(dead, 2, 1).OnDone(() => told.Add("dead"));
        dead.Object.Destroy();

        Tweens.KillAll(true);

        Assert.Equal(["arrived", "call"], told);
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(3)), (icon.Position, icon.LocalScale));
        // A tween on a destroyed object does not run, and does not call back.
        Tweens.Scale(dead, 2, 1).OnDone(() => told.Add("dead"));
        for (var i = 0; i < 500; i++) Host.Step(Frame);
        Assert.Equal(["arrived", "call", "lives"], told);
    }

    [Theory]
    [InlineData(0.1f, 0, -1, 0.3f, 3)]
    [InlineData(0, 0, -1, 0.3f, 1)]
    [InlineData(0.1f, 0, 0, 0.3f, 1)]
    [InlineData(0.1f, 0, 2, 0.3f, 2)]
    [InlineData(0.1f, 0.15f, -1, 0.3f, 1)]
    [InlineData(0.001f, 0, -1, 0.3f, 32)]
    public void A_repeating_call_catches_up(float interval, float delay, int loops, float passed, int runs)
    {
        Tweens.Call(interval, () => told.Add("")).Delay(delay).Loops(loops).On(TweenClock.Manual);
        Tweens.ManualUpdate(passed);
        Assert.Equal(runs, told.Count);
    }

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
        Tweens.Sequence().Append(Tweens.MoveLocalX(star, 10, 1)).Append(Tweens.MoveLocalX(star, 0, 1).From(5)).Insert(0.5f, Tweens.Call(0, () => told.Add("half"))).Loops(2);
        Assert.Equal(0, star.LocalPosition.X);
        foreach (var (at, expected) in new[] { (0.5f, 5f), (0.9f, 9f), (1.5f, 2.5f), (2f, 0f), (2.5f, 5f), (4f, 0f) })
        {
            while (Clock.Game < at - 0.001f) Host.Step(Frame);
            Assert.Equal(expected, star.LocalPosition.X, 0.01f);
        }
        Assert.Equal(["half", "half"], told);
    }

    [Fact]
    public void A_warm_battle_allocates_nothing()
    {
        var popup = new SceneObject("Popup").Transform;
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
        Frames();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
