namespace Client;

/// <summary>Leads from one level to the next, behind a loading window.</summary>
public sealed class LoadingHelper : Component
{
    /// <summary>Seconds that the full bar stays.</summary>
    private const float LastLook = 1;

    /// <summary>Holds what the open scene is made of, until another one has taken its place.</summary>
    private static SceneLoadTask? openScene;

    private SceneLoadTask? sceneTask;

    /// <summary>The player sees nothing but that the next level comes.</summary>
    public static bool IsLoading => Window<LoadingSingleWnd>.Exist || Window<LoadingTeamWnd>.Exist;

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
        if (sceneTask is null) return;
        Window<LoadingSingleWnd>.Instance?.BindProgress(sceneTask.Progress);
        Window<LoadingTeamWnd>.Instance?.BindProgress(sceneTask.Progress);
    }

    private IEnumerator<WaitFor?> Load(LevelSetupConfig setup)
    {
        var type = (ELevelType)setup.LevelType;
        // Messages of the server wait until the new level is there.
        NetworkFacade.SetMessageQueueRunning(false);
        LevelContext.Init();
        if (type is ELevelType.LOGIN or ELevelType.MAIN) LevelContext.ClearPlayerLists();
        GameLevel.Instance?.Clear();
        Tweens.KillAll(true);
        GuideManager.Instance.Reset();
        // Blocks the screen until the loading window is open: another tap would ask for a second battle.
        UIHelper.ShowRequestIndicator();
        yield return LevelTraits.Of(type).LoadsTogether
            ? Window<LoadingTeamWnd>.OpenAsync()
            : Window<LoadingSingleWnd>.OpenAsync();
        UIHelper.HideRequestIndicator();

        WindowManager.CloseAll(WindowManager.LeaveHub);
        LocalPlayerManager.Instance.ClearLocalPlayer();
        CameraManager.Instance.ClearGroupTargets();
        ScenePools.Clear();
        yield return sceneTask = AssetLoader.Instance.LoadScene(setup.SceneAddress);
        openScene?.Cancel();
        openScene = sceneTask;
        Device.FreeMemory();
        LevelKinds.Create(type);
        for (var i = 0; i < 3; i++) yield return WaitFor.EndOfFrame;

        NetworkFacade.SetMessageQueueRunning(true);
        if (setup.MusicList is { Count: > 0 } music) AudioPoolManager.Instance.PlayMusic(RandomUtil.Any(music));
        else AudioPoolManager.Instance.StopMusic();
        yield return WaitFor.Seconds(LastLook);
        // The loading window closes only when all windows of the new level are open.
        yield return WaitFor.Until(static () => !WindowManager.IsOpening);

        // Both are open when this level has taken the place of another.
        Window<LoadingSingleWnd>.Close(true);
        Window<LoadingTeamWnd>.Close(true);
        BaseLevel.Instance?.StartGame();
        Destroy();
    }
}
