/*
 * Checks the two tests that music must pass: ScoreCheck reads the notes of a tune before it is
 * played, and SoundCheck examines the finished clip. Short tunes are written in the text form of
 * TuneReader, with and without mistakes, and the reported faults are compared.
 */
using Content.Sounds;
using Xunit;

namespace Tests;

public sealed class SoundTests
{
    [Theory]
    [InlineData("flute mf | c' - - -", "")]
    [InlineData("flute mf | c' - - -\nflute2 mf | b - - -", "bar 1: flute c6 rubs against flute2 b5 in C")]
    [InlineData("flute mf | f#' - - -", "bar 1: flute holds f#6, in neither key nor chord")]
    [InlineData("flute mf | c' - g'' -", "bar 1 (A): the song leaps from c6 to g7")]
    [InlineData("chords | C | C |\nflute mf | c' - - - | f#' - - - | %", "bar 2: flute holds f#6, in neither key nor chord\nbar 3: flute holds f#6, in neither key nor chord")]
    public void The_check_of_scores_finds_notes_that_sound_wrong(string parts, string fault)
    {
        // The parts follow a first bar of C. The last case adds two bars of chords, and % repeats
        // the bar before it, so its fault is reported for bar 3 as well.
        var tune = TuneReader.Read("test", $"key C\nform A\n[A]\nchords | C |\n{parts}");
        Assert.Equal(fault, string.Join('\n', new ScoreCheck(new Score(tune)).Faults()));
    }

    [Fact]
    public void A_complete_tune_loops_without_a_click_and_a_cut_one_does_not()
    {
        var tune = TuneReader.Read("test", "key C\ntempo 240\nform A\n[A]\nchords | C | G |\nstrings mf | c' - - - | b - - -");
        var clip = Orchestra.Play(tune);
        // Two bars of four beats at 240 beats a minute: 8 times 0.25 seconds.
        Assert.Equal(2, clip.Seconds, 0.001);
        Assert.Empty(SoundCheck.Faults(clip, loops: true));

        // A cut at the loudest sample ends the clip far from silence, so it neither joins its
        // beginning nor fades out.
        var loudest = Array.IndexOf(clip.Left, clip.Left.Max());
        Assert.Contains("clicks at the seam", SoundCheck.Faults(clip.First(loudest), loops: true));
        Assert.Contains("ends too early", SoundCheck.Faults(clip.First(loudest), loops: false));
        // Changes the clip itself, so this comes last.
        clip.Scale(6);
        Assert.Contains("is too loud", SoundCheck.Faults(clip, loops: true));
    }
}
