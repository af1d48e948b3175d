namespace Engine;

/// <summary>Plays a clip, and any number of short sounds over it. It is equally loud wherever it is, and silent while it is disabled.</summary>
public sealed class SoundSource : Component
{
    private SoundClip? clip;
    private SoundVoice? voice;

    /// <summary>Number of the voice when the clip was started. The voice has another one when it is over.</summary>
    private int voiceNumber;

    /// <summary>Seconds from the beginning of the clip at which it starts next, and the frame in which the game has set them.</summary>
    private float startTime;
    private int startTimeFrame;

    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            Stop();
            clip = value;
        }
    }

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Also true while all sound is paused or the volume is 0.</summary>
    public bool IsPlaying => voice is not null && voice.Number == voiceNumber;

    public float Length => clip?.Seconds ?? 0;

    /// <summary>Seconds from the beginning of the clip. Set before <see cref="Play"/>, the clip starts there.</summary>
    [NotCopied]
    public float Time
    {
        get => IsPlaying ? voice!.Time : startTime;
        set
        {
            startTime = Math.Clamp(value, 0, Length);
            startTimeFrame = Clock.Frame;
            if (IsPlaying) voice!.Time = startTime;
        }
    }

    /// <summary>Starts the clip at its beginning, or where it was paused or set to.</summary>
    public void Play()
    {
        if (IsPlaying)
        {
            // An earlier time was meant for the clip that is playing, and not for this start.
            if (startTimeFrame != Clock.Frame) startTime = 0;
            SoundMixer.Main.Stop(voice!);
        }
        if (clip is null || !IsRunning) return;
        voice = SoundMixer.Main.Start(this, clip, volume: 1, startTime, Loop);
        voiceNumber = voice.Number;
        startTime = 0;
    }

    /// <summary>Plays a sound once, without stopping anything else that this source plays.</summary>
    public void PlayOnce(SoundClip sound, float volume = 1)
    {
        if (IsRunning) SoundMixer.Main.Start(this, sound, volume, time: 0, loops: false);
    }

    /// <summary>Stops the clip; the next <see cref="Play"/> goes on from here.</summary>
    public void Pause()
    {
        if (!IsPlaying) return;
        startTime = voice!.Time;
        SoundMixer.Main.Stop(voice);
    }

    public void Stop()
    {
        if (IsPlaying) SoundMixer.Main.Stop(voice!);
        startTime = 0;
    }

    protected internal override void WhenDisabled()
    {
        SoundMixer.Main.StopAll(this);
        startTime = 0;
    }
}
