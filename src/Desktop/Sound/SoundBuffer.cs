using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>A short sound in memory. It can play any number of times at once; the copies for that are reused.</summary>
internal sealed class SoundBuffer(SoundClip clip) : IDisposable
{
    private readonly Raylib_cs.Sound sound = Read(clip.File);
    private readonly Stack<Copy> unused = [];

    public Playback Start()
    {
        if (!unused.TryPop(out var copy)) copy = new Copy(this);
        copy.Start();
        return copy;
    }

    public void Dispose()
    {
        foreach (var copy in unused) copy.Dispose();
        Raylib.UnloadSound(sound);
    }

    private static Raylib_cs.Sound Read(string path)
    {
        using var file = new SoundFile(path);
        return file.ReadSound();
    }

    private sealed class Copy(SoundBuffer buffer) : Playback, IDisposable
    {
        /// <summary>Empty if the file could not be read, because raylib would crash on a copy of an invalid sound.</summary>
        private readonly Raylib_cs.Sound sound = Raylib.IsSoundValid(buffer.sound) ? Raylib.LoadSoundAlias(buffer.sound) : default;

        public void Start()
        {
            ResetSettings();
            Raylib.PlaySound(sound);
        }

        public override void End()
        {
            Raylib.StopSound(sound);
            buffer.unused.Push(this);
        }

        public void Dispose() => Raylib.UnloadSoundAlias(sound);

        protected override void SetVolume(float share) => Raylib.SetSoundVolume(sound, share);

        protected override void SetPitch(float speed) => Raylib.SetSoundPitch(sound, speed);

        protected override void SetPaused(bool pause)
        {
            if (pause) Raylib.PauseSound(sound);
            else Raylib.ResumeSound(sound);
        }

        protected override void Continue(SoundVoice voice)
        {
            if (voice.Loops && !Raylib.IsSoundPlaying(sound)) Raylib.PlaySound(sound);
        }
    }
}
