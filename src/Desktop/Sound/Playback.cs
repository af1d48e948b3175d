using Engine;

namespace Desktop;

/// <summary>Plays one voice of the game's mixer.</summary>
internal abstract class Playback
{
    /// <summary>Seconds that a sound at full volume takes to fade out.</summary>
    private const float FadeTime = 0.4f;

    /// <summary>The settings that were applied last; -1 for none.</summary>
    private float volume = -1, pitch = -1;
    private bool isPaused;

    /// <summary>The <see cref="SoundVoice.Number"/> of that voice.</summary>
    public int Number { get; set; }

    /// <summary>Applies the settings that have changed. Called in every frame.</summary>
    public void Follow(SoundVoice voice, bool pause)
    {
        if (volume != voice.Volume) SetVolume(volume = voice.Volume);
        if (pitch != voice.Pitch) SetPitch(pitch = voice.Pitch);
        if (isPaused != pause) SetPaused(isPaused = pause);
        if (!pause) Continue(voice);
    }

    /// <summary>
    /// Fades out a sound that the game has ended. Without this, the fanfare of a victory would break off when the player leaves the result.
    /// </summary>
    /// <param name="seconds">Seconds since the last call.</param>
    /// <returns>Whether the sound can still be heard.</returns>
    public bool FadeOut(float seconds)
    {
        volume -= seconds / FadeTime;
        if (volume <= 0) return false;
        SetVolume(volume);
        return true;
    }

    public abstract void End();

    /// <summary>Forgets the last settings, so that a playback which is used again applies all of them anew.</summary>
    protected void ResetSettings()
    {
        isPaused = false;
        volume = -1;
        pitch = -1;
    }

    protected abstract void SetVolume(float share);

    protected abstract void SetPitch(float speed);

    protected abstract void SetPaused(bool pause);

    /// <summary>Called in every frame in which the voice is not paused.</summary>
    protected abstract void Continue(SoundVoice voice);
}
