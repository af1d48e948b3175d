/*
 * Gathers tune files and effect tables into one sequence of delayed jobs, which Pack runs in
 * parallel. A tune job reads, checks and plays a score, while an effect job builds and renders one
 * sound. Both end in Add, which checks the clip and stores it, so several threads call the same
 * PackOutput.
 */
using System.Collections.Concurrent;
using Engine;

namespace Content.Sounds;

/// <summary>Computes all music and sound effects of the game, and packs them as WAV files.</summary>
public static class AllSounds
{
    /// <summary>
    /// Keys become addresses as snd/key without the table's name, so a key used in two tables would
    /// give two sounds the same address.
    /// </summary>
    private static readonly (SoundChannel Channel, Dictionary<string, Func<SoundBuilder>> Sounds)[] Effects =
    [
        (SoundChannel.Interface, InterfaceSounds.All),
        (SoundChannel.Interface, DevelopmentSounds.All),
        (SoundChannel.Battle, BattleSounds.All),
        (SoundChannel.Battle, StreakSounds.All),
        (SoundChannel.Battle, CakeSounds.All),
        (SoundChannel.Battle, FireworkSounds.All),
        (SoundChannel.Battle, FairSounds.All),
        (SoundChannel.Battle, BrookSounds.All),
    ];

    public static void Pack(PackOutput output)
    {
        var tunes = Directory.EnumerateFiles(Path.Combine(output.Source, "Tunes"), "*.tune").Select(file => (Action)(() => PackTune(output, file)));
        var effects =
            from effect in Effects
            from sound in effect.Sounds
            select (Action)(() => Add(output, $"snd/{sound.Key}", sound.Value().Render(), effect.Channel, loops: false));

        // Without buffering each thread takes one sound at a time, because a tune takes as long as fifty effects. More threads than cores would
        // only need more memory.
        var options = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        // Tunes come first in the sequence, so the long jobs start early and short effects fill
        // the remaining time. The call returns only after the jobs have ended.
        Parallel.ForEach(Partitioner.Create(tunes.Concat(effects), EnumerablePartitionerOptions.NoBuffering), options, pack => pack());
    }

    private static void PackTune(PackOutput output, string file)
    {
        var score = new Score(TuneReader.Read(Path.GetFileNameWithoutExtension(file), File.ReadAllText(file)));
        foreach (var fault in new ScoreCheck(score).Faults()) output.Fault(file, fault);
        var tune = score.Tune;
        if (tune.Once) Add(output, $"snd/{tune.Name}", Orchestra.Play(score), SoundChannel.Interface, loops: false);
        else Add(output, $"music/{tune.Name}", Orchestra.Play(score), SoundChannel.Music, loops: true);
    }

    private static void Add(PackOutput output, string address, StereoSound clip, SoundChannel channel, bool loops)
    {
        // Faults are filed under the address, because effects have no source file; those of a
        // score name the tune file.
        foreach (var fault in SoundCheck.Faults(clip, loops)) output.Fault(address, fault);
        output.AddSound(address, "wav", clip.ToWav(), (float)clip.Seconds, channel, loops);
    }
}
