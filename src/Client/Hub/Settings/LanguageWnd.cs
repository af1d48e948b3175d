namespace Client;

/// <summary>Lets the player choose the language of the game. The name of each language is written in that language.</summary>
public sealed class LanguageWnd : WindowComponent
{
    private static readonly EnLanguageType[] Languages =
        [EnLanguageType.EN, EnLanguageType.ZH, EnLanguageType.HK, EnLanguageType.JP, EnLanguageType.KR];

    /// <summary>A toggle for each language, in the order of <see cref="Languages"/>.</summary>
    public UIToggle[] Toggles = null!;

    public override void Init()
    {
        base.Init();
        UpdateState();
    }

    private void UpdateState()
    {
        for (var i = 0; i < Toggles.Length; i++) Toggles[i].IsOn = Languages[i] == GameSettings.Language;
    }

    /// <summary>Changes the language. The hub is loaded again, so that all its texts change; a battle goes on.</summary>
    private void OnClickToggle(UIToggle pressed)
    {
        var language = Languages[Array.IndexOf(Toggles, pressed)];
        if (language == GameSettings.Language)
        {
            // The tap has switched the toggle off.
            UpdateState();
            return;
        }
        GameSettings.SetLanguage(language);
        if (MainLevel.Instance is not null) LoadingHelper.LoadLevel(ELevelID.MAIN);
        else OnClickButtonClose();
    }
}
