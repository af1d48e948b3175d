namespace Engine;

/// <summary>What the levels of the settings turn up and down.</summary>
public enum SoundChannel
{
    Battle,
    Interface,
    Voice,
    Music,
}

/// <summary>A sound that can be played.</summary>
/// <param name="File">For the loudspeaker's side.</param>
/// <param name="Seconds">How long it is; the engine counts the playing time by it.</param>
/// <param name="Loops">Made to begin again at its end.</param>
/// <param name="Channel">Its level.</param>
public sealed record SoundClip(string File, float Seconds, bool Loops = false, SoundChannel Channel = SoundChannel.Battle)
{
    internal static SoundClip Of(ContentFile file)
    {
        if (!System.IO.File.Exists(file.Path)) throw new FileNotFoundException("The sound is missing.");
        return new SoundClip(file.Path, file.Entry.Seconds, file.Entry.Loops, file.Entry.Channel);
    }

    /// <summary>What a sound is asked for as: an object with one source.</summary>
    internal SceneObject ToTemplate()
    {
        var template = new SceneObject(Path.GetFileNameWithoutExtension(File), new Transform(), false);
        template.Add(new SoundSource { Clip = this, Loop = Loops });
        return template;
    }
}
