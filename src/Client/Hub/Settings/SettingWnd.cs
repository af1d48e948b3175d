/*
 * Connects the widgets of the settings window to GameSettings. Init fills them through OnReset;
 * the handlers for switches, quality and frame rate write one setting and then call OnReset again,
 * so the widgets show what GameSettings holds rather than what was tapped. The volume sliders only
 * write. The remaining handlers open other windows or switch the account.
 */
namespace Client;

/// <summary>The settings of the game. Changes take effect at once.</summary>
public sealed class SettingWnd : WindowComponent
{
    /// <summary>Reads and writes the setting of each switch, in the order of the layout.</summary>
    private static readonly (Func<bool> IsOn, Action<bool> Set)[] Options =
    [
        (() => !GameSettings.MusicMuted, isOn => GameSettings.SetMusicMuted(!isOn)),
        (() => !GameSettings.SoundMuted, isOn => GameSettings.SetSoundMuted(!isOn)),
        (() => GameSettings.CameraShake, GameSettings.SetCameraShake),
        (() => GameSettings.Effects, GameSettings.SetEffects),
        (() => GameSettings.DamagePopups, GameSettings.SetDamagePopups),
        (() => GameSettings.Bloom, GameSettings.SetBloom),
        (() => GameSettings.LeftHandMode, GameSettings.SetLeftHandMode),
    ];

    public UIToggle[] Switches = null!, ToggleQuality = null!, ToggleTargetFrameRate = null!;
    public UISlider SliderMusic = null!, SliderSoundEffect = null!;
    public UIButton ButtonGiftCode = null!;

    public override void Init()
    {
        base.Init();
        // Gift codes are offered only while MainLevel exists; OnClickButtonGiftCode tests the same
        // condition again.
        ButtonGiftCode.SetActive(MainLevel.Instance is not null);
        OnReset();
    }

    /// <summary>Shows the current settings.</summary>
    private void OnReset()
    {
        // Switches and Options are matched by index, so a new switch needs its entry at the same
        // position. More switches than options would throw here.
        for (var i = 0; i < Switches.Length; i++) Switches[i].IsOn = Options[i].IsOn();
        // Levels count from 1 and toggles from 0: quality 2 lights ToggleQuality[1]. A level
        // outside the range lights none.
        for (var i = 0; i < ToggleQuality.Length; i++) ToggleQuality[i].IsOn = GameSettings.Quality == i + 1;
        for (var i = 0; i < ToggleTargetFrameRate.Length; i++) ToggleTargetFrameRate[i].IsOn = GameSettings.FrameRateLevel == i + 1;
        SliderMusic.Value = GameSettings.MusicVolume;
        SliderSoundEffect.Value = GameSettings.SoundVolume;
    }

    private void OnClickSwitch(UIToggle pressed)
    {
        // The toggle already holds its new state here. For the music switch, on becomes
        // SetMusicMuted(false).
        Options[Array.IndexOf(Switches, pressed)].Set(pressed.IsOn);
        OnReset();
    }

    private void OnClickButtonQuality(int level)
    {
        GameSettings.SetQuality(level);
        OnReset();
    }

    private void OnClickButtonTargetFrameRate(int level)
    {
        GameSettings.SetFrameRateLevel(level);
        OnReset();
    }

    private void SetMusicVolume() => GameSettings.SetMusicVolume(SliderMusic.Value);

    private void SetSoundEffectVolume() => GameSettings.SetSoundVolume(SliderSoundEffect.Value);

    private void OnClickButtonLanguage() => Window<LanguageWnd>.OpenAsync();

    private void OnClickButtonSwitchAccount()
    {
        // During a battle the player must first confirm, with the question that LevelTraits
        // supplies for the current level.
        if (GameLevel.Instance is null) SDKManager.Instance.SwitchAccount();
        else Confirm(LevelTraits.Now.LeaveQuestion, SDKManager.Instance.SwitchAccount);
    }

    private void OnClickButtonGiftCode()
    {
        if (MainLevel.Instance is not null) Window<GiftCodeWnd>.OpenAsync();
    }

    /// <summary>Shows the terms, the privacy notice or the credits. The text's language key is that of its title, followed by ".d".</summary>
    private void OnClickText(string title) => Window<RuleWnd>.OpenAsync(text => text.BindMessage(
        LanguageManager.Instance.GetValue(title), LanguageManager.Instance.GetValue(title + ".d")));
}
