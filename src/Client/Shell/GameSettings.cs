namespace Client;

/// <summary>The player's settings for graphics, sound and language. Every change is saved at once.</summary>
public static class GameSettings
{
    /// <summary>Frequency in hertz above which the music of a paused level is cut off.</summary>
    private const float PausedMusicCutoff = 1000;

    /// <summary>Share of the full resolution for each level of <see cref="Quality"/>, which counts from 1.</summary>
    private static readonly float[] RenderScales = [0.45f, 0.65f, 0.85f];

    /// <summary>Frames a second for each <see cref="FrameRateLevel"/>, which counts from 1.</summary>
    private static readonly int[] FrameRates = [30, 45, 60];

    private static readonly SoundChannel[] SoundChannels = [SoundChannel.Battle, SoundChannel.Interface, SoundChannel.Voice];

    public static EnLanguageType Language { get; private set; }

    public static int Quality { get; private set; }

    public static int FrameRateLevel { get; private set; }

    public static bool MusicMuted { get; private set; }

    public static float MusicVolume { get; private set; }

    public static bool SoundMuted { get; private set; }

    public static float SoundVolume { get; private set; }

    public static bool CameraShake { get; private set; }

    public static bool Effects { get; private set; }

    public static bool DamagePopups { get; private set; }

    public static bool Bloom { get; private set; }

    /// <summary>Whether the controls of a battle are mirrored.</summary>
    public static bool LeftHandMode { get; private set; }

    /// <summary>Loads the saved settings, or the default ones at the first start.</summary>
    public static void Load()
    {
        SetQuality(LocalStore.Get("settings.quality", defaultValue: 1));
        SetFrameRateLevel(LocalStore.Get("settings.frame-rate", defaultValue: 1));
        SetBloom(IsOn("settings.bloom", defaultValue: false));
        SetMusicVolume(LocalStore.Get("settings.music-volume", defaultValue: 1f));
        SetSoundVolume(LocalStore.Get("settings.sound-volume", defaultValue: 1f));
        SetMusicMuted(IsOn("settings.music-muted", defaultValue: false));
        SetSoundMuted(IsOn("settings.sound-muted", defaultValue: false));
        SetCameraShake(IsOn("settings.camera-shake", defaultValue: true));
        SetEffects(IsOn("settings.effects", defaultValue: true));
        SetDamagePopups(IsOn("settings.damage-popups", defaultValue: true));
        SetLeftHandMode(IsOn("settings.left-hand", defaultValue: false));
        LoadLanguage();
    }

    /// <summary>Loads only the language, which is needed before everything else.</summary>
    public static void LoadLanguage() => SetLanguage((EnLanguageType)LocalStore.Get("settings.language", (int)LanguageManager.GetDefaultLanguage()));

    public static void SetQuality(int level)
    {
        Save("settings.quality", Quality = level);
        if (level is >= 1 and <= 3) Host.Frame.RenderScale = RenderScales[level - 1];
    }

    public static void SetFrameRateLevel(int level)
    {
        Save("settings.frame-rate", FrameRateLevel = level);
        ApplyFrameRate();
    }

    /// <summary>Sets the chosen frame rate again, after a mini-game has used its own.</summary>
    public static void ApplyFrameRate()
    {
        if (FrameRateLevel is >= 1 and <= 3) Device.TargetFrameRate = FrameRates[FrameRateLevel - 1];
    }

    public static void SetBloom(bool on)
    {
        Save("settings.bloom", Bloom = on);
        if (SceneCamera.Main is { } camera) camera.Bloom = on;
    }

    public static void SetMusicVolume(float volume)
    {
        MusicVolume = volume;
        ApplyMusic();
        LocalStore.Set("settings.music-volume", volume);
        LocalStore.Save();
    }

    public static void SetSoundVolume(float volume)
    {
        SoundVolume = volume;
        ApplySounds();
        LocalStore.Set("settings.sound-volume", volume);
        LocalStore.Save();
    }

    public static void SetMusicMuted(bool muted)
    {
        Save("settings.music-muted", AudioPoolManager.Instance.IsMusicMuted = MusicMuted = muted);
        ApplyMusic();
    }

    public static void SetSoundMuted(bool muted)
    {
        Save("settings.sound-muted", AudioPoolManager.Instance.IsSoundMuted = SoundMuted = muted);
        ApplySounds();
    }

    public static void SetCameraShake(bool on) => Save("settings.camera-shake", CameraShake = on);

    public static void SetEffects(bool on) => Save("settings.effects", FxPoolManager.Instance.IsShown = Effects = on);

    public static void SetDamagePopups(bool on) => Save("settings.damage-popups", DamagePopups = on);

    public static void SetLeftHandMode(bool on) => Save("settings.left-hand", LeftHandMode = on);

    /// <summary>Changes the language of all texts at once.</summary>
    public static void SetLanguage(EnLanguageType language)
    {
        if (language == Language) return;
        Save("settings.language", (int)(Language = language));
        LanguageManager.Instance.ChangeLanguage(Enum.IsDefined(language) && language != EnLanguageType.None ? language : EnLanguageType.EN);
    }

    /// <summary>Muffles the music while the level is paused, as if it came from the next room.</summary>
    public static void SetPauseAudio(bool paused) => SoundMixer.Main[SoundMixer.MusicCutoff] = paused ? PausedMusicCutoff : SoundMixer.EverythingPasses;

    private static void ApplyMusic() => SetLevel(SoundChannel.Music, MusicMuted, MusicVolume);

    private static void ApplySounds()
    {
        foreach (var channel in SoundChannels) SetLevel(channel, SoundMuted, SoundVolume);
    }

    /// <summary>Sets the volume of a channel, for which the mixer expects decibels.</summary>
    private static void SetLevel(SoundChannel channel, bool muted, float volume) =>
        SoundMixer.Main[channel.ToString()] = muted ? SoundMixer.Silence : 20 * MathF.Log10(volume);

    private static bool IsOn(string key, bool defaultValue) => LocalStore.Get(key, defaultValue ? 1 : 0) == 1;

    private static void Save(string key, bool on) => Save(key, on ? 1 : 0);

    private static void Save(string key, int value)
    {
        LocalStore.Set(key, value);
        LocalStore.Save();
    }
}
