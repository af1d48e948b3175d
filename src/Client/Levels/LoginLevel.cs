namespace Client;

/// <summary>Where the game begins, and where it ends up when a player leaves or is lost.</summary>
[LevelKind(ELevelType.LOGIN)]
public sealed class LoginLevel : BaseLevel
{
    private static Action? pendingAction;

    /// <summary>Runs once when the next login begins: whoever sends the player here says why.</summary>
    public static Action? PendingAction { set => pendingAction = value; }

    public override void StartGame()
    {
        base.StartGame();
        Window<NoticeWnd>.OpenAsync();
    }

    protected override void OnStart()
    {
        NetworkFacade.SetOfflineMode(false);
        PlayerManager.Instance.Clear();
        ActivityDataManager.Instance.Clear();
        RedPointManager.Instance.Clear();
        ClientNetworkManager.Instance.ResetConnectionState();
        GameSettings.SetQuality(GameSettings.Quality);
        OneShot.Run(ref pendingAction);
        Window<TitleWnd>.OpenAsync();
        base.OnStart();
    }

    protected override void OnUpdate(float delta)
    {
        AudioPoolManager.Instance.Update(delta);
        PointPoolManager.Instance.OnUpdate(delta);
    }
}
