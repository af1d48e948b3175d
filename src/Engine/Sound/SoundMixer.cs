namespace Engine;

/// <summary>
/// Holds all playing sounds and the volume of each channel. Volumes are set by the channel's name, in decibels: 0 is full, <see cref="Silence"/> is
/// off. Playing time is counted here and not by the loudspeaker, so that sounds end at the same moment on a machine without one.
/// </summary>
public sealed class SoundMixer
{
    /// <summary>
    /// Name of the value that muffles the music: tones above this number of hertz are cut off. From <see cref="EverythingPasses"/> on there is no
    /// filter.
    /// </summary>
    public const string MusicCutoff = "MusicCutoff";

    /// <summary>Name of the value that sets how fast music plays, 1 for its own tempo.</summary>
    public const string Speed = "Speed";

    /// <summary>Value of <see cref="MusicCutoff"/> at which the filter lets all music pass, in hertz, and decibels at which a channel is off.</summary>
    public const float EverythingPasses = 5000, Silence = -80;

    private readonly Dictionary<string, float> values = [];

    /// <summary>Factor for the volume of each channel, which follows from its decibels.</summary>
    private readonly float[] levels = new float[Enum.GetValues<SoundChannel>().Length];
    private readonly List<SoundVoice> voices = [];
    private readonly Stack<SoundVoice> unusedVoices = [];
    private int lastVoiceNumber;

    private SoundMixer() => Reset();

    public static SoundMixer Main { get; } = new();

    /// <summary>Whether all sound is paused. It still counts as playing.</summary>
    public bool IsPaused { get; set; }

    public IReadOnlyList<SoundVoice> Voices => voices;

    public float this[string name]
    {
        get => values.GetValueOrDefault(name);
        set
        {
            if (!values.ContainsKey(name))
            {
                Log.Warning($"The mixer has no '{name}'.");
                return;
            }
            values[name] = value;
            if (Enum.TryParse<SoundChannel>(name, out var channel)) levels[(int)channel] = value > Silence ? MathF.Pow(10, value / 20) : 0;
        }
    }

    /// <summary>Advances the playing sounds, and ends those that are over.</summary>
    /// <param name="seconds">Real time that has passed.</param>
    /// <param name="only">Advances this channel alone: music goes on while the rest of the game waits for something.</param>
    public void Advance(float seconds, SoundChannel? only = null)
    {
        if (IsPaused) return;
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            if (only is not null && voices[i].Clip.Channel != only) continue;
            if (!voices[i].Advance(seconds)) Stop(voices[i]);
        }
    }

    internal float LevelOf(SoundChannel channel) => levels[(int)channel];

    internal SoundVoice Start(SoundSource source, SoundClip clip, float volume, float time, bool loops)
    {
        if (!unusedVoices.TryPop(out var voice)) voice = new SoundVoice();
        voice.Source = source;
        voice.Clip = clip;
        voice.OwnVolume = volume;
        voice.Time = time;
        voice.Loops = loops;
        voice.Number = ++lastVoiceNumber;
        voices.Add(voice);
        return voice;
    }

    internal void Stop(SoundVoice voice)
    {
        voices.Remove(voice);
        voice.Number = 0;
        unusedVoices.Push(voice);
    }

    internal void StopAll(SoundSource source)
    {
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            if (voices[i].Source == source) Stop(voices[i]);
        }
    }

    internal void Reset()
    {
        while (voices.Count > 0) Stop(voices[^1]);
        IsPaused = false;
        foreach (var channel in Enum.GetNames<SoundChannel>()) values[channel] = 0;
        Array.Fill(levels, 1);
        values[MusicCutoff] = EverythingPasses;
        values[Speed] = 1;
    }
}
