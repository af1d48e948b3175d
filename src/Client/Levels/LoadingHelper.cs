namespace Client;

/// <summary>Leads from one level to the next, behind a loading window.</summary>
public sealed class LoadingHelper : Component
{
    /// <summary>Seconds that the full bar stays.</summary>
    private const float LastLook = 1;

    /// <summary>What the old level leaves behind, in the order in which it is cleared away.</summary>
    private static readonly Action[] Clearing =
    [
        () => LocalPlayerManager.Instance.ClearLocalPlayer(),
        () => CameraManager.Instance.ClearGroupTargets(),
        () => SceneUnitPoolManager.Instance.Clear(),
        () => DropItemPoolManager.Instance.Clear(),
        () => WarningPoolManager.Instance.Clear(),
        () => LightningPoolManager.Instance.Clear(),
        () => FxPoolManager.Instance.Clear(),
        () => AudioPoolManager.Instance.Clear(),
        () => ModelPoolManager.Instance.Clear(),
        () => CoinsPoolManager.Instance.Clear(),
        () => BehaviorTreePoolManager.Instance.Clear(),
        () => ShadowPoolManager.Instance.Clear(),
    ];

    private SceneLoadTask? sceneTask;

    private static LoadingWnd? LoadingWindow => Window<LoadingSingleWnd>.Instance ?? (LoadingWnd?)Window<LoadingTeamWnd>.Instance;

    /// <summary>The player sees nothing but that the next level comes.</summary>
    public static bool IsLoading => LoadingWindow is not null;

    /// <summary>Opens the level of that set-up. A later call takes the place of one that is still under way.</summary>
    public static void LoadLevel(ELevelID level) => LoadLevel((int)level);

    public static void LoadLevel(int setupId)
    {
        if (LevelSetupConfigTable.Instance.Get(setupId) is not { } setup)
        {
            LogHelper.LogErrorFormat("There is no level {0}.", setupId);
            return;
        }
        // The connection outlives all scenes, and so does what stands on its object.
        var helper = ClientNetworkManager.Instance.Object.GetOrAdd<LoadingHelper>();
        helper.StopAllRoutines();
        helper.sceneTask?.Cancel();
        helper.sceneTask = null;
        helper.Start(helper.Load(setup));
    }

    protected override void WhenFrame(float delta)
    {
        if (sceneTask is not null) LoadingWindow?.BindProgress(sceneTask.Progress);
    }

    private IEnumerator<WaitFor?> Load(LevelSetupConfig setup)
    {
        var type = (ELevelType)setup.LevelType;
        // What the server says meanwhile is for the new level.
        NetworkFacade.SetMessageQueueRunning(false);
        LevelContext.Init();
        if (type is ELevelType.LOGIN or ELevelType.MAIN) LevelContext.ClearPlayerLists();
        Tweens.KillAll(true);
        GuideManager.Instance.Reset();
        yield return type is ELevelType.TeamBrawl or ELevelType.TeamPeakArena
            ? Window<LoadingTeamWnd>.OpenAsync()
            : Window<LoadingSingleWnd>.OpenAsync();

        WindowManager.CloseAll(WindowManager.LeaveHub);
        foreach (var clear in Clearing) clear();
        yield return sceneTask = AssetLoader.Instance.LoadScene(setup.SceneAddress);
        Device.FreeMemory();
        LevelKinds.Create(type);
        for (var i = 0; i < 3; i++) yield return WaitFor.EndOfFrame;

        NetworkFacade.SetMessageQueueRunning(true);
        if (setup.MusicList is { Count: > 0 } music) AudioPoolManager.Instance.PlayMusic(music[RandomUtil.Range(0, music.Count)]);
        else AudioPoolManager.Instance.StopMusic();
        yield return WaitFor.Seconds(LastLook);

        if (Window<LoadingSingleWnd>.Exist) Window<LoadingSingleWnd>.Close(true);
        else Window<LoadingTeamWnd>.Close(true);
        BaseLevel.Instance?.StartGame();
        Destroy();
    }
}
