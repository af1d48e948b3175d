namespace Client;

/// <summary>The camera of the world and its eleven views. Levels choose a view and say whom it follows; heavy blows shake it.</summary>
public sealed class CameraManager : SingletonMono<CameraManager>
{
    private const float BattlePitch = 66.975f, ThirdPersonPitch = 30;

    /// <summary>How dark the edges of the picture are and how far they reach inwards, in fog and in clear air.</summary>
    private static readonly (float Intensity, float Smoothness) Fog = (0.85f, 0.85f), ClearAir = (0.4f, 0.2f);

    private readonly VirtualCamera?[] views = new VirtualCamera?[(int)ECameraType.MiniGame_Connect + 1];
    private CameraDirector? director;
    private Transform? anchor;
    private TargetGroup? group;
    private PostVolume? volumeA, volumeB;
    private Transform? weather;
    private float shakeStrength, shakeTime, shakeLeft;

    public ECameraType CameraType { get; private set; }

    /// <summary>From which side battles are seen, in degrees.</summary>
    public float Yaw { get; private set; }

    /// <summary>None until the program has started.</summary>
    public SceneCamera? MainCamera { get; private set; }

    /// <summary>The middle of those who are seen together.</summary>
    public Transform? TargetGroup => group?.Transform;

    /// <summary>Once at the start of the program.</summary>
    public void Init()
    {
        if (MainCamera is not null || AssetLoader.Instance.InstantiateSync("rig/camera", Transform) is not { } rig) return;
        MainCamera = UIExtensions.FindChildComponent<SceneCamera>(rig, "MainCamera");
        director = UIExtensions.FindChildComponent<CameraDirector>(rig, "MainCamera");
        volumeA = UIExtensions.FindChildComponent<PostVolume>(rig, "MainCamera/VolumeA");
        volumeB = UIExtensions.FindChildComponent<PostVolume>(rig, "MainCamera/VolumeB");
        weather = rig.Transform.Find("MainCamera/Weather");
        anchor = rig.Transform.Find("Anchor");
        group = UIExtensions.FindChildComponent<TargetGroup>(rig, "TargetGroup");
        for (var type = ECameraType.Normal; type <= ECameraType.MiniGame_Connect; type++)
            views[(int)type] = UIExtensions.FindChildComponent<VirtualCamera>(rig, type.ToString());
        SetCameraType(ECameraType.Disable);
    }

    /// <summary>The picture travels to that view. A shake ends.</summary>
    public void SetCameraType(ECameraType type)
    {
        if (type == CameraType) return;
        CameraType = type;
        foreach (var view in views) view?.Priority = 0;
        SetShake(0, 0);
        View(ECameraType.Normal)?.Noise = 0;
        View(ECameraType.NormalBoss)?.Noise = 0;
        var tone = type is >= ECameraType.Normal and <= ECameraType.WorldBoss ? LevelContext.StageConfig?.PostProcessVariant : null;
        volumeA.SetActive(tone == 0);
        volumeB.SetActive(tone == 1);
        View(type)?.Priority = 1;
    }

    public void SetBattleCameraTarget(Transform target) => Follow(target, ECameraType.Normal, ECameraType.NormalBoss, ECameraType.WorldBoss);

    public void SetThirdPersonCameraTarget(Transform target) => Follow(target, ECameraType.ThirdPerson);

    public void SetValentinesDayCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_ValentinesDay);

    public void SetSpringDayCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_SpringDay);

    public void SetStackTumbleCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_StackTumble);

    public void SetBladeTossCameraTarget(Transform target) => Follow(target, ECameraType.MiniGame_BladeToss);

    /// <summary>The picture is at its target at once, instead of travelling across the arena.</summary>
    public void SnapCameras()
    {
        ReadOnlySpan<ECameraType> jumping =
        [
            ECameraType.Normal, ECameraType.NormalBoss, ECameraType.WorldBoss,
            ECameraType.MiniGame_StackTumble, ECameraType.MiniGame_BladeToss, ECameraType.MiniGame_Connect,
        ];
        foreach (var type in jumping)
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

    /// <summary>Somebody else is seen together with the target of battles, such as a boss with the hero who fights him.</summary>
    public void ShowBeside(Transform? other)
    {
        foreach (var type in (ReadOnlySpan<ECameraType>)[ECameraType.Normal, ECameraType.NormalBoss, ECameraType.WorldBoss]) View(type)?.Beside = other;
    }

    /// <summary>The view of somebody who falls looks there.</summary>
    public void SetAnchorPosition(Vector3 place)
    {
        anchor?.Position = place;
        LookAt(anchor, null);
    }

    /// <summary>The same view shows how a boss comes. It goes with the hero, whom the player steers on.</summary>
    public void SetArrival(Transform hero, Transform boss) => LookAt(hero, boss);

    /// <summary>Moves the battle in the picture, by parts of its size: room for a window beside it.</summary>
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
        SetLensShift(0, 0);
    }

    /// <summary>Off while models are looked at in a window.</summary>
    public void SetPostProcessing(bool on) => MainCamera?.HasPostEffects = on;

    /// <summary>Off in a paused level: the view stands still.</summary>
    public void SetRunning(bool on) => director?.Enabled = on;

    /// <summary>Fog closes in from the edges of the picture.</summary>
    public void SetVignette(bool on)
    {
        foreach (var volume in (ReadOnlySpan<PostVolume?>)[volumeA, volumeB])
        {
            if (volume is not null) (volume.Intensity, volume.Smoothness) = on ? Fog : ClearAir;
        }
    }

    /// <param name="setting">1 lets it snow; petals, leaves and what else there is in the air follow.</param>
    public void ApplyCameraSetting(int setting)
    {
        for (var i = 0; i < weather?.ChildCount; i++) weather.Child(i).Object.SetActive(setting == i + 1);
    }

    /// <summary>The picture trembles, less and less. Only the views of ordinary battles do.</summary>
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

    private void LookAt(Transform? target, Transform? beside)
    {
        if (View(ECameraType.LookBoss) is { } view) (view.Follow, view.Beside) = (target, beside);
    }

    private void SetShake(float strength, float seconds) => (shakeStrength, shakeTime, shakeLeft) = (strength, seconds, seconds);
}
