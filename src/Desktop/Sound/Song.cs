using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>A long sound that is read while it plays. It is brought back to the game's time when it has drifted away.</summary>
internal sealed class Song : Playback
{
    private const float LargestDrift = 0.05f;

    /// <summary>After a jump its place is certain only when the loudspeaker has played a little.</summary>
    private const float Patience = 0.5f;

    private readonly float length;
    private Music music;
    private float trustedFrom;

    public Song(SoundClip clip)
    {
        length = clip.Seconds;
        music = Raylib.LoadMusicStream(clip.File);
    }

    public override void End() => Raylib.UnloadMusicStream(music);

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
        else if (Clock.Real > trustedFrom && Drift(voice.Time) > LargestDrift) Jump(voice.Time);
        Raylib.UpdateMusicStream(music);
    }

    /// <summary>Seconds between what is heard and what should be, the short way round.</summary>
    private float Drift(float time)
    {
        var drift = MathF.Abs(Raylib.GetMusicTimePlayed(music) - time);
        return MathF.Min(drift, length - drift);
    }

    private void Jump(float time)
    {
        // Stopping first empties what was read ahead.
        Raylib.StopMusicStream(music);
        Raylib.PlayMusicStream(music);
        Raylib.SeekMusicStream(music, time);
        trustedFrom = Clock.Real + Patience;
    }
}
