namespace Client;

/// <summary>Switches from one level to another, behind a loading window.</summary>
public sealed class LoadingHelper : Component
{
    /// <summary>Seconds for which the full progress bar stays on the screen.</summary>
    private const float FullBarTime = 1;

    /// <summary>Keeps the content of the open scene in memory until another scene has replaced it.</summary>
    private static SceneLoadTask? openScene;

    private SceneLoadTask? sceneTask;

    /// <summary>Whether a loading window hides the game.</summary>
    public static bool IsLoading => Window<LoadingSingleWnd>.Exist || Window<LoadingTeamWnd>.Exist;

    /// <summary>Opens a level by its id in <see cref="LevelSetupConfig"/>. If another level is still being loaded, that is cancelled.</summary>
    public static void LoadLevel(ELevelID level) => LoadLevel((int)level);

    public static void LoadLevel(int setupId)
    {
        if (LevelSetupConfigTable.Instance.Get(setupId) is not { } setup)
        {
            LogHelper.LogErrorFormat("There is no level {0}.", setupId);
            return;
        }
        // The object of the connection survives all scene changes, so the loading routine runs on it.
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
        // Messages of the server wait until the new level exists.
        NetworkFacade.SetMessageQueueRunning(false);
        LevelContext.Init();
        if (type is ELevelType.LOGIN or ELevelType.MAIN) LevelContext.ClearPlayerLists();
        GameLevel.Instance?.Clear();
        Tweens.KillAll(complete: true);
        GuideManager.Instance.Reset();
        // Blocks touches until the loading window is open: another tap would start a second battle.
        UIHelper.ShowRequestIndicator();
        yield return LevelTraits.Of(type).HasTeamLoadingWindow
            ? Window<LoadingTeamWnd>.OpenAsync()
            : Window<LoadingSingleWnd>.OpenAsync();
        // The window may open at once. The sound of the button that was pressed would then be removed before it is played at the end of the frame.
        yield return null;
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
        // Gives the new level time to start before it gets messages of the server.
        for (var i = 0; i < 3; i++) yield return WaitFor.EndOfFrame;

        NetworkFacade.SetMessageQueueRunning(true);
        if (setup.MusicList is { Count: > 0 } music) AudioPoolManager.Instance.PlayMusic(RandomUtil.PickAny(music));
        else AudioPoolManager.Instance.StopMusic();
        yield return WaitFor.Seconds(FullBarTime);
        // The loading window closes only when all windows of the new level are open, and all figures can be seen.
        yield return WaitFor.Until(static () => !WindowManager.IsOpening && !BattlePreloader.Instance.IsLoading);

        // Both windows may be open if this level was requested while another one was still being loaded.
        Window<LoadingSingleWnd>.Close();
        Window<LoadingTeamWnd>.Close();
        BaseLevel.Instance?.StartGame();
        Destroy();
    }
}
