using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Plays the sounds of the game's mixer. Without a sound card it does nothing at all.</summary>
internal sealed class Loudspeaker : IDisposable
{
    /// <summary>Longest clip that is kept in memory, in seconds. Longer ones are read from their file while they play.</summary>
    private const float MaxBufferedSeconds = 10;

    /// <summary>Samples of a song that are read ahead, so that it goes on while a level is loading.</summary>
    private const int SamplesAhead = 22050;

    private readonly bool hasSoundCard;
    private readonly Dictionary<SoundClip, SoundBuffer> buffers = [];
    private readonly List<Playback> playing = [];

    public Loudspeaker()
    {
        hasSoundCard = SoundCard.Open();
        if (hasSoundCard) Raylib.SetAudioStreamBufferSizeDefault(SamplesAhead);
    }

    /// <summary>Starts, changes and ends sounds to match the voices of the mixer. Called in every frame.</summary>
    public void Follow(SoundMixer mixer)
    {
        if (!hasSoundCard) return;
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (!IsPlaying(mixer.Voices, playing[i].Number) && !playing[i].FadeOut(Clock.UnscaledDelta)) End(i);
        }
        foreach (var voice in mixer.Voices) PlaybackOf(voice).Follow(voice, mixer.IsPaused);
        Muffle(mixer[SoundMixer.MusicCutoff]);
    }

    public void Dispose()
    {
        if (!hasSoundCard) return;
        while (playing.Count > 0) End(playing.Count - 1);
        foreach (var buffer in buffers.Values) buffer.Dispose();
        Raylib.CloseAudioDevice();
    }

    private static bool IsPlaying(IReadOnlyList<SoundVoice> voices, int number)
    {
        for (var i = 0; i < voices.Count; i++)
        {
            if (voices[i].Number == number) return true;
        }
        return false;
    }

    private Playback PlaybackOf(SoundVoice voice)
    {
        foreach (var playback in playing)
        {
            if (playback.Number == voice.Number) return playback;
        }
        Playback started;
        if (voice.Clip.Seconds > MaxBufferedSeconds)
        {
            started = new StreamedSound(voice.Clip);
        }
        else
        {
            if (!buffers.TryGetValue(voice.Clip, out var buffer)) buffers[voice.Clip] = buffer = new SoundBuffer(voice.Clip);
            started = buffer.Start();
        }
        started.Number = voice.Number;
        playing.Add(started);
        return started;
    }

    private void End(int index)
    {
        playing[index].End();
        playing.RemoveAt(index);
    }

    /// <summary>Muffles the music. Other sounds belong to the windows above the level and stay clear. Of two songs only the later one is muffled.</summary>
    private void Muffle(float hertz)
    {
        LowPass.Hertz = hertz;
        var muffled = hertz < SoundMixer.EverythingPasses;
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i] is not StreamedSound sound) continue;
            sound.IsMuffled = muffled;
            muffled = false;
        }
    }
}
