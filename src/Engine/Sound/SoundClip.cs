namespace Engine;

/// <summary>Kinds of sounds, each with its own volume in the settings.</summary>
public enum SoundChannel
{
    Battle,
    Interface,
    Voice,
    Music,
}

/// <summary>A sound that can be played.</summary>
/// <param name="File">Path of the sound file.</param>
/// <param name="Seconds">Length of the sound. The engine ends the sound by it.</param>
/// <param name="Loops">Whether the sound is made to be repeated without a gap.</param>
/// <param name="Channel">Decides which volume of the settings applies.</param>
public sealed record SoundClip(string File, float Seconds, bool Loops = false, SoundChannel Channel = SoundChannel.Battle)
{
    internal static SoundClip FromFile(ContentFile file)
    {
        if (!System.IO.File.Exists(file.Path)) throw new FileNotFoundException("The sound is missing.");
        return new SoundClip(file.Path, file.Entry.Seconds, file.Entry.Loops, file.Entry.Channel);
    }

    /// <summary>Makes the template of the sound: an object with one source. The game plays copies of it.</summary>
    internal SceneObject ToTemplate()
    {
        var template = new SceneObject(Path.GetFileNameWithoutExtension(File), new Transform(), inScene: false);
        template.Add(new SoundSource { Clip = this, Loop = Loops });
        return template;
    }
}
