namespace Client;

/// <summary>One sound, or a piece of music.</summary>
public sealed class AudioItem : AsyncPoolItem
{
    private SoundSource? source;
    private float volume = 1, timeLeft;
    private bool isEnding;

    /// <summary>Id of the unit to which the sound belongs; 0 for none.</summary>
    public int Ident { get; set; }

    public override void OnSpawned()
    {
        base.OnSpawned();
        source?.Play();
    }

    public override void OnDespawned()
    {
        base.OnDespawned();
        Tweens.Kill(this);
        Stop();
        SetVolume(1);
        Ident = 0;
        timeLeft = 0;
        isEnding = false;
    }

    /// <summary>Stops the sound. The item ends by itself with the next updates.</summary>
    public void Stop() => source?.Stop();

    /// <summary>Ends the item at the next update, or after the delay of <see cref="SetReturnDelay"/>.</summary>
    public void Despawn() => isEnding = true;

    /// <summary>Sets the seconds between <see cref="Despawn"/> and the return to the pool.</summary>
    public void SetReturnDelay(float seconds) => timeLeft = seconds;

    public void FadeVolume(float from, float to, float seconds)
    {
        Tweens.Kill(this);
        SetVolume(from);
        Tweens.Value(from, to, seconds, SetVolume).Id(this);
    }

    public override bool OnUpdate(float delta)
    {
        if (isEnding)
        {
            if (timeLeft <= 0) return false;
            timeLeft -= delta;
            return true;
        }
        isEnding = HasFailed || source is { IsPlaying: false };
        return true;
    }

    protected override void OnLoaded(SceneObject content)
    {
        source = content.Get<SoundSource>();
        SetVolume(volume);
        if (IsLive) source?.Play();
    }

    private void SetVolume(float value)
    {
        volume = value;
        if (source is not null) source.Volume = value;
    }
}
