namespace Engine;

/// <summary>One sound that is playing. The loudspeaker's side follows it.</summary>
public sealed class SoundVoice
{
    internal SoundSource Source = null!;
    internal float Share;

    /// <summary>Another one whenever a sound starts, since voices are used again; 0 when it has ended.</summary>
    public int Number { get; internal set; }

    public SoundClip Clip { get; internal set; } = null!;

    /// <summary>Where it is, in seconds.</summary>
    public float Time { get; set; }

    public bool Loops { get; internal set; }

    /// <summary>All levels taken together, 0 for silence.</summary>
    public float Volume => Share * Source.Volume * SoundMixer.Main.LevelOf(Clip.Channel);

    public float Pitch => Source.Pitch * (Clip.Channel == SoundChannel.Music ? SoundMixer.Main[SoundMixer.Speed] : 1);

    /// <summary>False at its end.</summary>
    internal bool Advance(float seconds)
    {
        Time += seconds * Pitch;
        if (Time < Clip.Seconds) return true;
        if (!Loops || Clip.Seconds <= 0) return false;
        Time %= Clip.Seconds;
        return true;
    }
}
