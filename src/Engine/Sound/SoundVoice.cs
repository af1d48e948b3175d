namespace Engine;

/// <summary>One playing sound. The loudspeaker reads its state in every frame.</summary>
public sealed class SoundVoice
{
    internal SoundSource Source = null!;

    /// <summary>Volume of this sound alone, 0 to 1.</summary>
    internal float OwnVolume;

    /// <summary>New for every sound that starts, since voices are reused; 0 when it has ended.</summary>
    public int Number { get; internal set; }

    public SoundClip Clip { get; internal set; } = null!;

    /// <summary>Seconds from the beginning of the clip.</summary>
    public float Time { get; set; }

    public bool Loops { get; internal set; }

    /// <summary>Volume with all levels applied; 0 is silence.</summary>
    public float Volume => OwnVolume * Source.Volume * SoundMixer.Main.LevelOf(Clip.Channel);

    public float Pitch => Source.Pitch * (Clip.Channel == SoundChannel.Music ? SoundMixer.Main[SoundMixer.Speed] : 1);

    /// <summary>Returns false when the sound is over.</summary>
    internal bool Advance(float seconds)
    {
        Time += seconds * Pitch;
        if (Time < Clip.Seconds) return true;
        if (!Loops || Clip.Seconds <= 0) return false;
        Time %= Clip.Seconds;
        return true;
    }
}
