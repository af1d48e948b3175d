using System.Diagnostics;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// A long sound that is read while it plays. It is kept to the game's time by playing a trace faster or slower; it jumps only when it has
/// lost its place.
/// </summary>
internal sealed unsafe class Song : Playback
{
    private const float LargestDrift = 0.08f;

    /// <summary>Nobody hears so small a difference in pitch; it makes up for 5 ms in a second.</summary>
    private const float LargestTrim = 0.005f, TrimForDrift = 0.5f;

    /// <summary>The loudspeaker takes its samples in gulps: only the mean of many looks tells where it is.</summary>
    private const float Smoothing = 0.04f;

    /// <summary>After a jump its place is certain only when the loudspeaker has played a little.</summary>
    private const float SettleTime = 0.5f;

    private readonly float length;
    private Music music;
    private long jumped;
    private float place, drift;
    private bool hasBegun;

    public Song(SoundClip clip)
    {
        length = clip.Seconds;
        music = Raylib.LoadMusicStream(clip.File);
    }

    /// <summary>As if it came from the next room; one song at a time.</summary>
    public bool IsMuffled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) Raylib.AttachAudioStreamProcessor(music.Stream, &LowPass.Process);
            else Raylib.DetachAudioStreamProcessor(music.Stream, &LowPass.Process);
        }
    }

    public override void End()
    {
        IsMuffled = false;
        Raylib.UnloadMusicStream(music);
    }

    protected override void SetVolume(float share) => Raylib.SetMusicVolume(music, share);

    protected override void SetPitch(float speed) => Raylib.SetMusicPitch(music, speed);

    protected override void SetPaused(bool pause)
    {
        if (pause) Raylib.PauseMusicStream(music);
        else Raylib.ResumeMusicStream(music);
    }

    protected override void GoOn(SoundVoice voice)
    {
        music.Looping = voice.Loops;
        if (!Raylib.IsMusicStreamPlaying(music)) Jump(voice.Time);
        // While the game's time stands still, a song only seems to be ahead of it.
        else if (Clock.UnscaledDelta > 0) KeepTogether(voice);
        Raylib.UpdateMusicStream(music);
    }

    /// <summary>The game takes over when the song has begun; from then on the song keeps to the game.</summary>
    private void KeepTogether(SoundVoice voice)
    {
        var played = (float)Stopwatch.GetElapsedTime(jumped).TotalSeconds;
        // The frame in which it began may have loaded a level before that, and the game counts all of it.
        if (!hasBegun) (voice.Time, hasBegun) = (place + played * voice.Pitch, true);
        else if (played > SettleTime) Keep(voice);
    }

    private void Keep(SoundVoice voice)
    {
        drift += (DriftFrom(voice.Time) - drift) * Smoothing;
        if (MathF.Abs(drift) > LargestDrift) Jump(voice.Time);
        else SetPitch(voice.Pitch * (1 - Math.Clamp(drift * TrimForDrift, -LargestTrim, LargestTrim)));
    }

    /// <summary>How many seconds what is heard is ahead of what should be, the short way round.</summary>
    private float DriftFrom(float time) => MathF.IEEERemainder(Raylib.GetMusicTimePlayed(music) - time, length);

    private void Jump(float time)
    {
        // Stopping first empties what was read ahead.
        Raylib.StopMusicStream(music);
        Raylib.PlayMusicStream(music);
        Raylib.SeekMusicStream(music, time);
        (jumped, place, drift) = (Stopwatch.GetTimestamp(), time, 0);
    }
}
