namespace Client;

/// <summary>Prepares the parts of the game once, in the right order.</summary>
public static class StartUp
{
    /// <summary>Prepares everything that needs no window. Each part is slow at its first use, so they run side by side.</summary>
    /// <exception cref="InvalidDataException">The content is missing or damaged. The message can be shown to the player.</exception>
    public static void Prepare()
    {
        var content = Task.Run(ContentStore.Open);
        Task.Run(() =>
        {
            WarmUpSerializer<GlobalConfig>();
            WarmUpSerializer<LanguageConfig>();
            WarmUpSerializer<LevelSetupConfig>();
            WarmUpSerializer<ActivityConfig>();
        });
        TemplateReader.Register(typeof(StartUp).Assembly);
        content.GetAwaiter().GetResult();
        Symbols.Begin();
    }

    /// <summary>Steps that run before the first window opens.</summary>
    public static readonly Action[] FirstSteps =
    [
        WindowManager.Init,
        GameSettings.LoadLanguage,
        () => LanguageManager.Instance.InitFirst(),
        () => CameraManager.Instance.Init(),
        () => CameraPreviewManager.Instance.Init(),
        ChannelOverlay.Init,
        BattleWindows.Init,
    ];

    /// <summary>Steps that run as soon as the content is up to date.</summary>
    public static readonly Action[] Steps =
    [
        Styles.Load,
        GameConstants.Load,
        ClientNetworkManager.SetServerAddress,
        EventCalendar.Update,
        () => LanguageManager.Instance.Init(),
        UIMaterials.Init,
        GameSettings.Load,
        () => BattleDataLoader.Instance.Init(),
        () => SDKManager.Instance.Init(),
    ];

    /// <summary>Copies a small table, so that the serialiser knows its type when the real one is loaded.</summary>
    private static void WarmUpSerializer<T>() where T : class, new() => SerializeHelper.DeepCopy(new ConfigTableFile<T> { Rows = [new T()] });
}
