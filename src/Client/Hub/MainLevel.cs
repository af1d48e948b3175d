namespace Client;

/// <summary>The level of the hub, in which the player usually is after a login and between battles.</summary>
[LevelKind(ELevelType.MAIN)]
public sealed partial class MainLevel : BaseLevel
{
    private static MainLevel? instance;

    private readonly NewDayRefresher refresher = new();

    /// <summary>Null outside the hub.</summary>
    public static new MainLevel? Instance => instance.OrNull();

    /// <summary>Opens the page from which the player has left the hub. It runs once, at his return, and replaces the usual opening of the town.</summary>
    public static Action? HubReturnAction { get; set; }

    protected override void OnAwake()
    {
        instance = this;
        PlayerManager.Instance.LevelRaised = static (level, gained) => Window<LevelUpWnd>.OpenAsync(opened => opened.Bind(level, gained));
        base.OnAwake();
    }

    protected override void OnStart()
    {
        ActivityDataManager.Instance.RefreshOpenFlags();
        CameraManager.Instance.SetCameraType(ECameraType.Disable);
        GameSettings.ApplyFrameRate();
        if (HubReturnAction is { } comeBack)
        {
            HubReturnAction = null;
            comeBack();
        }
        else
        {
            Window<MenuWnd>.OpenAsync(menu => menu.OnClickButtonMenu(MenuWnd.Town));
            Window<MainWnd>.OnOpen = () => Start(OfferAfterGuides());
        }
        base.OnStart();
    }

    protected override void OnUpdate(float delta)
    {
        SceneUnitPoolManager.Instance.Update(delta);
        CameraManager.Instance.UpdateShake(delta);
        AudioPoolManager.Instance.Update(delta);
        PointPoolManager.Instance.OnUpdate(delta);
        refresher.Watch();
    }

    /// <summary>Outside the hub nothing opens for a new level: battles show it with their result.</summary>
    protected override void OnDestroyed() => PlayerManager.Instance.LevelRaised = null;

    protected override void OnFixedUpdate(float step) => SceneUnitPoolManager.Instance.FixedUpdate(step);
}
