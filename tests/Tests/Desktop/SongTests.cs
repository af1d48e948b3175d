/*
 * Plays a song whose file is missing, empty or no real sound, and checks that this gives a single
 * warning with the file's path. Afterwards the sound must still take all calls of a normal one
 * without throwing.
 */
using Desktop;
using Engine;
using Xunit;

namespace Tests;

public sealed class SongTests
{
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("RIFF, and no more")]
    public void A_missing_or_damaged_song_is_silent_and_named_in_the_log(string? content)
    {
        Host.Reset();
        var file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "song.wav");
        if (content is not null) File.WriteAllText(file, content);
        var source = SceneObject.CreateWith<SoundSource>("Sound");
        source.Clip = new SoundClip(file, 60, true, SoundChannel.Music);
        source.Play();
        var (sink, warnings) = (Log.Sink, new List<string>());
        Log.Sink = (_, text) => warnings.Add(text);
        var sound = new StreamedSound(source.Clip);
        // The log gets its former sink back before the checks, so a failed check cannot leave it
        // replaced.
        Log.Sink = sink;
        Assert.Contains(file, Assert.Single(warnings));
        foreach (var isPaused in new[] { false, true, false })
        {
            sound.Follow(SoundMixer.Main.Voices[0], isPaused);
            sound.IsMuffled = !isPaused;
        }
        sound.End();
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
    }
}
