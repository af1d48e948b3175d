namespace Client;

/// <summary>What is made ready once, in this order.</summary>
public static class StartUp
{
    /// <summary>What needs no window. Each part takes long on its first use, so they go side by side.</summary>
    /// <exception cref="InvalidDataException">There is no content; the message is for the player.</exception>
    public static void Prepare()
    {
        var content = Task.Run(ContentStore.Open);
        Task.Run(() =>
        {
            Understand<GlobalConfig>();
            Understand<LanguageConfig>();
            Understand<LevelSetupConfig>();
            Understand<ActivityConfig>();
        });
        TemplateReader.Know(typeof(StartUp).Assembly);
        content.GetAwaiter().GetResult();
        Symbols.Begin();
    }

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
        ClientNetworkManager.FindServer,
        EventCalendar.Update,
        () => LanguageManager.Instance.Init(),
        UIMaterials.Init,
        GameSettings.Load,
        () => BattleDataLoader.Instance.Init(),
        () => SDKManager.Instance.Init(),
    ];

    private static void Understand<T>() where T : class, new() => SerializeHelper.DeepCopy(new ConfigTableFile<T> { Rows = [new T()] });
}
