namespace Client;

/// <summary>Timers of a level that are paused, resumed and stopped together.</summary>
/// <param name="clock">Manual for the battle's own time, which stops in a pause; unscaled for real time.</param>
public sealed class LevelTimers(TweenClock clock)
{
    public Tween After(float seconds, Action action) => Tweens.Call(seconds, action).On(clock).Id(this);

    public Tween Every(float seconds, Action action) => After(seconds, action).Loops(-1);

    public void Pause() => Tweens.Pause(this);

    public void Resume() => Tweens.Play(this);

    public void Stop() => Tweens.Kill(this);
}
