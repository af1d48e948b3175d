namespace Client;

/// <summary>Timers of a level that wait, go on and end together.</summary>
/// <param name="clock">Manual for the time of the battle, which stops with it; unscaled for real time.</param>
public sealed class LevelTimers(TweenClock clock)
{
    public Tween After(float seconds, Action action) => Tweens.Call(seconds, action).On(clock).Id(this);

    public Tween Every(float seconds, Action action) => After(seconds, action).Loops(-1);

    public void Pause() => Tweens.Pause(this);

    public void GoOn() => Tweens.Play(this);

    public void Stop() => Tweens.Kill(this);
}
