namespace Client;

/// <summary>The hub: every login and every battle leads back to it.</summary>
[LevelKind(ELevelType.MAIN)]
public sealed partial class MainLevel : BaseLevel
{
    private static MainLevel? instance;

    private readonly NewDay newDay = new();

    /// <summary>None outside the hub.</summary>
    public static new MainLevel? Instance => instance.OrNone();

    /// <summary>Leads the player who comes home to the page from which he left. Runs once, in place of the usual opening.</summary>
    public static Action? HubReturnAction { get; set; }

    protected override void OnAwake()
    {
        instance = this;
        PlayerManager.Instance.LevelRaised = static level => Window<LevelUpWnd>.OpenAsync(opened => opened.Bind(level));
        base.OnAwake();
    }

    protected override void OnStart()
    {
        ActivityDataManager.Instance.RefreshOpenFlags();
        CameraManager.Instance.SetCameraType(ECameraType.Disable);
        GameSettings.SetFrameRateLevel(GameSettings.FrameRateLevel);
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
        newDay.Watch();
    }

    /// <summary>Battles tell new levels with their results.</summary>
    protected override void OnDestroyed() => PlayerManager.Instance.LevelRaised = null;

    protected override void OnFixedUpdate(float step) => SceneUnitPoolManager.Instance.FixedUpdate(step);
}
