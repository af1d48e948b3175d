/*
 * Checks that the game's settings are stored, loaded again and applied to rendering, frame rate,
 * sound and language. The constructor loads them after a reset, so a test starts from the
 * defaults, changes them through GameSettings or directly in LocalStore, and reads the effect from
 * the static engine classes. Because that state is shared, Dispose resets the host again.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class GameSettingsTests : IDisposable
{
    private readonly TestTables tables = new();

    public GameSettingsTests()
    {
        Host.Reset();
        TestContent.Use();
        GameSettings.Load();
    }

    public void Dispose()
    {
        Host.Reset();
        tables.Dispose();
    }

    /// <summary>
    /// Volume 1 reads as level 0 and volume 0.1 as -20, which fits 20 * log10(volume). A muted
    /// channel reads -80.
    /// </summary>
    private static float Music => SoundMixer.Main[nameof(SoundChannel.Music)];

    private static float[] Sounds =>
        [.. new[] { SoundChannel.Battle, SoundChannel.Interface, SoundChannel.Voice }.Select(channel => SoundMixer.Main[channel.ToString()])];

    [Fact]
    public void The_first_start_saves_the_default_settings()
    {
        Assert.Equal((1, 0.45f, 30), (GameSettings.Quality, Host.Frame.RenderScale, Device.TargetFrameRate));
        Assert.Equal((0, 1, 1), (Music, GameSettings.MusicVolume, GameSettings.SoundVolume));
        Assert.Equal([true, true, true, false, false, false, false], new[]
        {
            GameSettings.CameraShake, GameSettings.Effects, GameSettings.DamagePopups,
            GameSettings.Bloom, GameSettings.LeftHandMode, GameSettings.MusicMuted, GameSettings.SoundMuted,
        });
        // The fallback 9 would reveal a key that was not saved. Switches are stored as 1 or 0.
        Assert.Equal((1, 1, 0), (LocalStore.Get("settings.quality", 9), LocalStore.Get("settings.effects", 9), LocalStore.Get("settings.left-hand", 9)));
    }

    [Fact]
    public void A_muted_channel_gets_its_new_volume_when_it_is_switched_on_again()
    {
        GameSettings.SetMusicMuted(true);
        GameSettings.SetMusicVolume(0.1f);
        GameSettings.SetSoundVolume(0.1f);
        Assert.Equal(-80, Music);
        Assert.All(Sounds, level => Assert.Equal(-20, level, 3));
        GameSettings.SetMusicMuted(false);
        GameSettings.SetSoundMuted(true);
        Assert.Equal(-20, Music, 3);
        Assert.All(Sounds, level => Assert.Equal(-80, level));
    }

    /// <summary>The settings may come from another version of the game, or have been edited by the player.</summary>
    [Fact]
    public void Unknown_values_of_settings_do_no_harm()
    {
        // Valid values that differ from the defaults come first, so the results below cannot be
        // mistaken for a scale of 0.45 and 30 frames.
        GameSettings.SetQuality(3);
        GameSettings.SetFrameRateLevel(3);
        // Writing to the store goes past the setters, so Load itself has to cope with these
        // numbers.
        LocalStore.Set("settings.quality", 4);
        LocalStore.Set("settings.frame-rate", -1);
        LocalStore.Set("settings.effects", 2);
        LocalStore.Set("settings.language", 77);
        GameSettings.Load();
        Assert.Equal((4, 0.85f), (GameSettings.Quality, Host.Frame.RenderScale));
        Assert.Equal((-1, 60, false), (GameSettings.FrameRateLevel, Device.TargetFrameRate, GameSettings.Effects));
        Assert.Equal(EnLanguageType.EN, LanguageManager.Instance.LanguageType);
    }
}
