using System.Diagnostics;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>A long sound that is read while it plays. To keep pace with the game, its speed changes slightly; it jumps if it is far behind or ahead.</summary>
internal sealed unsafe class StreamedSound : Playback
{
    /// <summary>Seconds that the song may be ahead or behind before it jumps.</summary>
    private const float MaxDrift = 0.08f;

    /// <summary>Largest change of speed, which corrects 5 ms in a second and cannot be heard, and the change for each second of drift.</summary>
    private const float MaxTrim = 0.005f, TrimForDrift = 0.5f;

    /// <summary>Weight of a new measurement in the mean. The sound card takes its samples in blocks, so a single measurement says little.</summary>
    private const float Smoothing = 0.04f;

    /// <summary>Seconds after a jump until the song's position can be measured: it has to play a little first.</summary>
    private const float SettleTime = 0.5f;

    private readonly float length;
    private readonly SoundFile file;
    private readonly bool isValid;
    private Music music;

    /// <summary>Time of the last jump, and the second of the song to which it led.</summary>
    private long jumpTime;
    private float jumpTarget;

    /// <summary>Mean number of seconds by which the song is ahead.</summary>
    private float drift;
    private bool hasBegun;

    public StreamedSound(SoundClip clip)
    {
        length = clip.Seconds;
        file = new SoundFile(clip.File);
        music = file.OpenMusic();
        // raylib crashes when it plays a file that could not be read.
        isValid = Raylib.IsMusicValid(music);
    }

    /// <summary>Whether the song sounds as if it came from the next room. Only one song at a time can do that.</summary>
    public bool IsMuffled
    {
        get;
        set
        {
            if (field == value || !isValid) return;
            field = value;
            if (value) Raylib.AttachAudioStreamProcessor(music.Stream, &LowPass.Process);
            else Raylib.DetachAudioStreamProcessor(music.Stream, &LowPass.Process);
        }
    }

    public override void End()
    {
        IsMuffled = false;
        Raylib.UnloadMusicStream(music);
        file.Dispose();
    }

    protected override void SetVolume(float share) => Raylib.SetMusicVolume(music, share);

    protected override void SetPitch(float speed) => Raylib.SetMusicPitch(music, speed);

    protected override void SetPaused(bool pause)
    {
        if (pause) Raylib.PauseMusicStream(music);
        else Raylib.ResumeMusicStream(music);
    }

    protected override void Continue(SoundVoice voice)
    {
        if (!isValid) return;
        music.Looping = voice.Loops;
        if (!Raylib.IsMusicStreamPlaying(music)) Jump(voice.Time);
        // While a new page loads, frames run in which no time passes for the game. The song plays on, and would seem to be ahead.
        else if (Clock.UnscaledDelta > 0) Synchronise(voice);
        Raylib.UpdateMusicStream(music);
    }

    /// <summary>Sets the voice's time to that of the song once, when the song has begun. From then on the song follows the voice.</summary>
    private void Synchronise(SoundVoice voice)
    {
        var played = (float)Stopwatch.GetElapsedTime(jumpTime).TotalSeconds;
        // The mixer has advanced the voice by the whole frame in which the song began, even by the part before the song, such as the loading of a level.
        if (!hasBegun)
        {
            voice.Time = jumpTarget + played * voice.Pitch;
            hasBegun = true;
        }
        else if (played > SettleTime) CorrectDrift(voice);
    }

    private void CorrectDrift(SoundVoice voice)
    {
        drift += (DriftFrom(voice.Time) - drift) * Smoothing;
        if (MathF.Abs(drift) > MaxDrift) Jump(voice.Time);
        else SetPitch(voice.Pitch * (1 - Math.Clamp(drift * TrimForDrift, -MaxTrim, MaxTrim)));
    }

    /// <summary>Returns how many seconds the song is ahead of where it should be. For a song that repeats, this is the shorter way round.</summary>
    private float DriftFrom(float time) => MathF.IEEERemainder(Raylib.GetMusicTimePlayed(music) - time, length);

    private void Jump(float time)
    {
        // Stopping the song first discards the samples that were read ahead.
        Raylib.StopMusicStream(music);
        Raylib.PlayMusicStream(music);
        Raylib.SeekMusicStream(music, time);
        jumpTime = Stopwatch.GetTimestamp();
        jumpTarget = time;
        drift = 0;
    }
}
