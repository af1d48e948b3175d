using System.IO.MemoryMappedFiles;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// A sound file, which raylib reads from memory. If raylib opened it by its name, it would not find it on Windows when the path contains letters
/// that the system's code page lacks.
/// </summary>
internal sealed unsafe class SoundFile : IDisposable
{
    private readonly string path, kind;
    private readonly MemoryMappedViewAccessor? view;
    private readonly byte* bytes;
    private readonly int length;

    public SoundFile(string path)
    {
        this.path = path;
        kind = Path.GetExtension(path);
        try
        {
            length = (int)new FileInfo(path).Length;
            using var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, mapName: null, 0, MemoryMappedFileAccess.Read);
            view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
            view.SafeMemoryMappedViewHandle.AcquirePointer(ref bytes);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Warn(exception.Message);
        }
    }

    /// <summary>Opens a song. The file has to stay open while it plays.</summary>
    /// <returns>Invalid music if the file is damaged or missing.</returns>
    public Music OpenMusic()
    {
        using var name = kind.ToUtf8Buffer();
        var music = Raylib.LoadMusicStreamFromMemory(name.AsPointer(), bytes, length);
        Check(Raylib.IsMusicValid(music));
        return music;
    }

    /// <summary>Reads a short sound.</summary>
    /// <returns>An invalid sound if the file is damaged or missing.</returns>
    public Raylib_cs.Sound ReadSound()
    {
        using var name = kind.ToUtf8Buffer();
        var wave = Raylib.LoadWaveFromMemory(name.AsPointer(), bytes, length);
        var sound = Raylib.LoadSoundFromWave(wave);
        Raylib.UnloadWave(wave);
        Check(Raylib.IsSoundValid(sound));
        return sound;
    }

    public void Dispose()
    {
        if (bytes is not null) view!.SafeMemoryMappedViewHandle.ReleasePointer();
        view?.Dispose();
    }

    /// <summary>Warns about a damaged file. Files that could not even be opened have been reported before.</summary>
    private void Check(bool isValid)
    {
        if (!isValid && bytes is not null) Warn("The file is damaged.");
    }

    private void Warn(string reason) => Log.Warning($"{path} stays silent: {reason}");
}
