using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Lets the loudspeaker follow what the game plays. Without one it does nothing at all.</summary>
internal sealed class Loudspeaker : IDisposable
{
    /// <summary>Longer clips are read while they play.</summary>
    private const float LongestSound = 10;

    /// <summary>So much of a song is read ahead: a level that takes its time to load must not interrupt it.</summary>
    private const int SamplesAhead = 22050;

    private readonly bool isThere;
    private readonly Dictionary<SoundClip, Recording> recordings = [];
    private readonly List<Playback> playing = [];

    public Loudspeaker()
    {
        isThere = SoundCard.Open();
        if (isThere) Raylib.SetAudioStreamBufferSizeDefault(SamplesAhead);
    }

    public void Follow(SoundMixer mixer)
    {
        if (!isThere) return;
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (!IsPlaying(mixer.Voices, playing[i].Number)) End(i);
        }
        foreach (var voice in mixer.Voices) PlaybackOf(voice).Follow(voice, mixer.IsPaused);
        Muffle(mixer[SoundMixer.Pause]);
    }

    public void Dispose()
    {
        if (!isThere) return;
        while (playing.Count > 0) End(playing.Count - 1);
        foreach (var recording in recordings.Values) recording.Dispose();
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
        foreach (var known in playing)
        {
            if (known.Number == voice.Number) return known;
        }
        Playback started;
        if (voice.Clip.Seconds > LongestSound)
        {
            started = new Song(voice.Clip);
        }
        else
        {
            if (!recordings.TryGetValue(voice.Clip, out var recording)) recordings[voice.Clip] = recording = new Recording(voice.Clip);
            started = recording.Start();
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

    /// <summary>Only the music, and of two songs the later one: what else is heard then belongs to the windows over the level.</summary>
    private void Muffle(float hertz)
    {
        LowPass.Hertz = hertz;
        var muffled = hertz < SoundMixer.EverythingPasses;
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i] is not Song song) continue;
            song.IsMuffled = muffled;
            muffled = false;
        }
    }
}
