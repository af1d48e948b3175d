namespace Client;

/// <summary>What is made ready once, in this order.</summary>
public static class StartUp
{
    /// <summary>Before the first window.</summary>
    public static readonly Action[] Foundations =
    [
        WindowManager.Init,
        GameSettings.LoadLanguage,
        () => LanguageManager.Instance.InitFirst(),
        () => CameraManager.Instance.Init(),
        () => CameraPreviewManager.Instance.Init(),
        ChannelOverlay.Init,
        BattleWindows.Init,
    ];

    /// <summary>As soon as the content is up to date.</summary>
    public static readonly Action[] Steps =
    [
        GameConstants.Load,
        EventCalendar.Update,
        () => LanguageManager.Instance.Init(),
        UIMaterials.Init,
        GameSettings.Load,
        () => BattleDataLoader.Instance.Init(),
        () => SDKManager.Instance.Init(),
    ];
}
