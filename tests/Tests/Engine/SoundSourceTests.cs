/*
 * Plays clips through a SoundSource and reads the result back from it and from the voices of the
 * static SoundMixer.Main. Sound time moves with the frames that Run steps through, so the tests
 * need not wait for a clip to play.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class SoundSourceTests
{
    private const float Frame = 1 / 50f;

    private static readonly SoundClip Song = new("song.ogg", 60, true, SoundChannel.Music), Hit = new("hit.wav", 0.5f);

    private readonly SoundSource source;

    public SoundSourceTests()
    {
        Host.Reset();
        source = SceneObject.CreateWith<SoundSource>("Sound");
    }

    [Fact]
    public void A_sound_ends_by_itself_but_not_while_everything_is_paused_or_silent()
    {
        source.Clip = Hit;
        source.Play();
        SoundMixer.Main[nameof(SoundChannel.Battle)] = -20;
        // Levels are in decibels: -20 gives 10^(-20/20) = 0.1, while -80 counts as full silence,
        // exactly 0.
        Assert.Equal(0.1f, SoundMixer.Main.Voices[0].Volume, 0.001f);
        SoundMixer.Main[nameof(SoundChannel.Battle)] = -80;
        Assert.Equal(0, SoundMixer.Main.Voices[0].Volume);
        SoundMixer.Main.IsPaused = true;
        // Two seconds are four times the length of the clip, so only the pause keeps it alive.
        Run(2);
        Assert.True(source.IsPlaying);
        SoundMixer.Main.IsPaused = false;
        Run(0.4f);
        Assert.True(source.IsPlaying);
        Run(0.2f);
        Assert.False(source.IsPlaying);

        source.Object.Active = false;
        source.Play();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_song_goes_on_from_where_it_was_set_or_paused_and_keeps_to_the_track_speed()
    {
        source.Clip = Song;
        source.Loop = true;
        source.Time = 50;
        source.Play();
        SoundMixer.Main[SoundMixer.Speed] = 1.2f;
        Run(5);
        Assert.Equal(56, source.Time, 0.01f);
        // Five seconds at speed 1.2 advance the song by 6 s, so 56 becomes 62, which wraps at the
        // length of 60 to 2.
        Run(5);
        Assert.Equal(2, source.Time, 0.01f);
        source.Pause();
        Run(1);
        source.Play();
        Assert.Equal(2, source.Time, 0.01f);
        source.Time = 20;
        source.Play();
        Assert.Equal(20, source.Time, 0.01f);
        Run(1);
        // With neither a pause nor a new Time since the last Play, the song starts over.
        source.Play();
        Assert.Equal(0, source.Time);
    }

    [Fact]
    public void Short_sounds_overlap_and_end_when_their_source_is_destroyed()
    {
        source.Volume = 0.5f;
        source.PlayOnce(Hit);
        Run(0.3f);
        source.PlayOnce(Hit, 0.5f);
        // Makes up for a page that took long to open: music moves on, other sounds stay where they were.
        SoundMixer.Main.Advance(5, SoundChannel.Music);
        Assert.Equal([0.5f, 0.25f], SoundMixer.Main.Voices.Select(voice => voice.Volume));
        Run(0.3f);
        Assert.Single(SoundMixer.Main.Voices);
        source.Object.Destroy();
        Run(Frame);
        Assert.Empty(SoundMixer.Main.Voices);
    }

    private static void Run(float seconds)
    {
        // The margin of 0.001 keeps rounding from adding a frame: 0.4 s is 20 frames.
        for (var passed = 0f; passed < seconds - 0.001f; passed += Frame) Host.Step(Frame);
    }
}
