namespace Client;

/// <summary>The languages of the game, each in its own words.</summary>
public sealed class LanguageWnd : WindowComponent
{
    private static readonly EnLanguageType[] Languages =
        [EnLanguageType.EN, EnLanguageType.ZH, EnLanguageType.HK, EnLanguageType.JP, EnLanguageType.KR];

    /// <summary>In the same order.</summary>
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

    /// <summary>The hub begins anew, with all its words in the other language; a battle goes on.</summary>
    private void OnClickToggle(UIToggle pressed)
    {
        var language = Languages[Array.IndexOf(Toggles, pressed)];
        if (language == GameSettings.Language)
        {
            UpdateState();
            return;
        }
        GameSettings.SetLanguage(language);
        if (MainLevel.Instance is not null) LoadingHelper.LoadLevel(ELevelID.MAIN);
        else OnClickButtonClose();
    }
}
