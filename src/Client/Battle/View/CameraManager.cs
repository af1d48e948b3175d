namespace Client;

/// <summary>Controls the camera of the scene and its eleven views. Levels choose a view and what it follows; heavy blows shake it.</summary>
public sealed class CameraManager : SingletonMono<CameraManager>
{
    /// <summary>Degrees by which the camera looks down.</summary>
    private const float BattlePitch = 66.975f, ThirdPersonPitch = 30;

    /// <summary>How dark the edges of the screen are, and how far the dark reaches inwards: in fog and in clear air.</summary>
    private static readonly (float Intensity, float Reach) Fog = (0.85f, 0.85f), ClearAir = (0.4f, 0.2f);

    private readonly VirtualCamera?[] views = new VirtualCamera?[(int)ECameraType.MiniGame_Connect + 1];
    private CameraDirector? director;
    private Transform? anchor, lastAnchor;
    private TargetGroup? group;
    private PostVolume? dayVolume, duskVolume;
    private Transform? weather;
    private float shakeStrength, shakeTime, shakeLeft;

    public ECameraType CameraType { get; private set; }

    /// <summary>Direction in which the camera looks in battles, in degrees around the vertical axis.</summary>
    public float Yaw { get; private set; }

    /// <summary>Null until <see cref="Init"/> has run.</summary>
    public SceneCamera? MainCamera { get; private set; }

    /// <summary>Centre of all members that <see cref="AddGroupTarget"/> has added.</summary>
    public Transform? TargetGroup => group?.Transform;

    /// <summary>Loads the camera. Called once, at the start of the program.</summary>
    public void Init()
    {
        if (MainCamera is not null || AssetLoader.Instance.InstantiateSync("rig/camera", Transform) is not { } rig) return;
        MainCamera = UIExtensions.FindChildComponent<SceneCamera>(rig, "MainCamera");
        director = UIExtensions.FindChildComponent<CameraDirector>(rig, "MainCamera");
        dayVolume = UIExtensions.FindChildComponent<PostVolume>(rig, "MainCamera/VolumeA");
        duskVolume = UIExtensions.FindChildComponent<PostVolume>(rig, "MainCamera/VolumeB");
        weather = rig.Transform.Find("MainCamera/Weather");
        anchor = rig.Transform.Find("Anchor");
        lastAnchor = rig.Transform.Find("LastAnchor");
        group = UIExtensions.FindChildComponent<TargetGroup>(rig, "TargetGroup");
        for (var type = ECameraType.Normal; type <= ECameraType.MiniGame_Connect; type++)
            views[(int)type] = UIExtensions.FindChildComponent<VirtualCamera>(rig, type.ToString());
        SetCameraType(ECameraType.Disable);
    }

    /// <summary>Moves the camera to another view, and ends a shake.</summary>
    public void SetCameraType(ECameraType type)
    {
        if (type == CameraType) return;
        CameraType = type;
        foreach (var view in views) view?.Priority = 0;
        SetShake(strength: 0, seconds: 0);
        View(ECameraType.Normal)?.Noise = 0;
        View(ECameraType.NormalBoss)?.Noise = 0;
        var variant = type is >= ECameraType.Normal and <= ECameraType.WorldBoss ? LevelContext.StageConfig?.PostProcessVariant : null;
        dayVolume.SetActive(variant == 0);
        duskVolume.SetActive(variant == 1);
        View(type)?.Priority = 1;
    }

    public void SetBattleCameraTarget(Transform target) => Follow(target, ECameraType.Normal, ECameraType.NormalBoss, ECameraType.WorldBoss);

    public void SetThirdPersonCameraTarget(Transform target) => Follow(target, ECameraType.ThirdPerson);

    public void SetValentinesDayCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_ValentinesDay);

    public void SetSpringDayCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_SpringDay);

    public void SetStackTumbleCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_StackTumble);

    public void SetBladeTossCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_BladeToss);

    /// <summary>Puts the camera at its target at once. Without this it would glide there across the arena.</summary>
    public void SnapCameras()
    {
        ReadOnlySpan<ECameraType> snappingTypes =
        [
            ECameraType.Normal, ECameraType.NormalBoss, ECameraType.WorldBoss,
            ECameraType.MiniGame_StackTumble, ECameraType.MiniGame_BladeToss, ECameraType.MiniGame_Connect,
        ];
        foreach (var type in snappingTypes)
        {
            if (View(type) is { Follow: not null } view) view.Snap();
        }
    }

    public void SetYaw(float degrees)
    {
        Yaw = degrees;
        for (var type = ECameraType.Normal; type <= ECameraType.ThirdPerson; type++)
        {
            if (View(type) is not { } view) continue;
            view.Yaw = degrees;
            view.Transform.EulerAngles = new Vector3(type == ECameraType.ThirdPerson ? ThirdPersonPitch : BattlePitch, degrees, 0);
        }
    }

    /// <summary>Keeps a second unit on the screen besides the followed one, such as the boss whom the hero fights.</summary>
    public void ShowBeside(Transform? other)
    {
        foreach (var type in (ReadOnlySpan<ECameraType>)[ECameraType.Normal, ECameraType.NormalBoss, ECameraType.WorldBoss]) View(type)?.SecondTarget = other;
    }

    /// <summary>Aims the LookBoss view at a position where a unit has died. If the view still shows the previous position, it glides over.</summary>
    public void SetAnchorPosition(Vector3 position)
    {
        (anchor, lastAnchor) = (lastAnchor, anchor);
        anchor?.Position = position;
        LookAt(anchor, secondTarget: null);
    }

    /// <summary>Lets the LookBoss view show the arrival of a boss. The view follows the hero, because the player still steers him.</summary>
    public void SetArrival(Transform hero, Transform boss) => LookAt(hero, boss);

    /// <summary>Moves the battle on the screen, by shares of its width and height, to make room for a window beside it.</summary>
    public void SetLensShift(float x, float y)
    {
        View(ECameraType.Normal)?.LensShift = new Vector2(x, y);
        View(ECameraType.ThirdPerson)?.LensShift = new Vector2(x, y);
    }

    public void AddGroupTarget(Transform member)
    {
        group?.Add(member);
        group.SetActive(true);
    }

    public void RemoveGroupTarget(Transform member) => group?.Remove(member);

    public void ClearGroupTargets()
    {
        group?.Clear();
        group.SetActive(false);
        ShowBeside(null);
        SetLensShift(x: 0, y: 0);
    }

    /// <summary>Switches the post effects on, or off while a window shows models.</summary>
    public void SetPostProcessing(bool on) => MainCamera?.HasPostEffects = on;

    /// <summary>Lets the camera follow its targets, or stand still while the level is paused.</summary>
    public void SetRunning(bool on) => director?.Enabled = on;

    /// <summary>Darkens the edges of the screen more than usual, as if fog came closer.</summary>
    public void SetVignette(bool on)
    {
        foreach (var volume in (ReadOnlySpan<PostVolume?>)[dayVolume, duskVolume])
        {
            if (volume is not null) (volume.Intensity, volume.FogReach) = on ? Fog : ClearAir;
        }
    }

    /// <param name="setting">The weather, such as <see cref="LevelSetupConfig.Snowfall"/>. An unknown number switches all of it off.</param>
    public void ApplyCameraSetting(int setting)
    {
        for (var i = 0; i < weather?.ChildCount; i++) weather.Child(i).Object.SetActive(setting == i + 1);
    }

    /// <summary>Shakes the camera, less and less. Only the views of ordinary battles can shake.</summary>
    public void Shake(float strength, float seconds)
    {
        if (!GameSettings.CameraShake || CameraType is not (ECameraType.Normal or ECameraType.NormalBoss)) return;
        SetShake(strength, seconds);
        View(CameraType)?.Noise = strength;
    }

    public void UpdateShake(float delta)
    {
        if (shakeLeft <= 0) return;
        shakeLeft -= delta;
        if (CameraType is ECameraType.Normal or ECameraType.NormalBoss)
            View(CameraType)?.Noise = shakeStrength * Num.Clamp01(shakeLeft / shakeTime);
    }

    private VirtualCamera? View(ECameraType type) => views.ElementAtOrDefault((int)type);

    private void Follow(Transform target, params ReadOnlySpan<ECameraType> types)
    {
        foreach (var type in types) View(type)?.Follow = target;
    }

    private void LookAt(Transform? target, Transform? secondTarget)
    {
        if (View(ECameraType.LookBoss) is { } view)
        {
            view.Follow = target;
            view.SecondTarget = secondTarget;
        }
    }

    private void SetShake(float strength, float seconds)
    {
        shakeStrength = strength;
        shakeTime = seconds;
        shakeLeft = seconds;
    }
}
