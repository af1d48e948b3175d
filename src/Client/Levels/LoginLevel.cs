namespace Client;

/// <summary>The title page. The game starts here, and returns here when the player logs out or the connection cannot be restored.</summary>
[LevelKind(ELevelType.LOGIN)]
public sealed class LoginLevel : BaseLevel
{
    private static Action? pendingAction;

    /// <summary>Runs once when the title page opens next, for example to tell the player why he was sent there.</summary>
    public static Action? PendingAction { set => pendingAction = value; }

    public override void StartGame()
    {
        base.StartGame();
        // Opens after the title page, which was loaded behind the loading window.
        Window<NoticeWnd>.OpenAsync();
    }

    protected override void OnStart()
    {
        NetworkFacade.SetOfflineMode(false);
        PlayerManager.Instance.Clear();
        ActivityDataManager.Instance.Clear();
        RedPointManager.Instance.Clear();
        AdManager.Instance.Clear();
        ClientNetworkManager.Instance.ResetConnectionState();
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
