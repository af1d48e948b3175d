namespace Client;

/// <summary>Shows a hero, a pet, a chest or another model inside a window. A finger turns it.</summary>
public sealed class PreviewCtrl : UIView
{
    /// <summary>Degrees a second for each pixel; and how much what lies on the floor leans towards the player.</summary>
    private const float TurnSpeed = 15, FloorLean = 16, FadeTime = 0.15f, CheerTime = 1.6f;

    private SceneObject? previewObject, aura;
    private ShadowImageItem? shadow;
    private NextFrameTask? placing;
    private InstantiateTask<SceneObject>? loadingAura;
    private string? auraAddress;
    private bool isHidden;

    /// <summary>The model stands where it does, turned and as large as it.</summary>
    public UIElement Root = null!;

    /// <summary>How large a metre is, in units of the interface's world.</summary>
    public float Metre
    {
        set => Root.LocalScale = new Vector3(value);
    }

    /// <summary>Before something is shown: it leans towards the player, and is turned; both in degrees.</summary>
    public void LookFrom(float lean, float turn) =>
        Root.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -lean * MathF.PI / 180) * Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn * MathF.PI / 180);

    /// <summary>The row of the unit that is shown, 0 for none.</summary>
    public int ConfigIdent { get; private set; }

    public SceneUnit? SceneUnit { get; private set; }

    public bool IsExist => SceneUnit is not null;

    private static CameraPreviewManager Previews => CameraPreviewManager.Instance;

    private static ShadowPoolManager Shadows => ShadowPoolManager.Instance;

    /// <summary>Takes the place of another unit. <see cref="OnUpdatePos"/> brings it into sight.</summary>
    public void SpawnPreviewEntity(int unitId, PlayerData? player)
    {
        RemoveUnit();
        ConfigIdent = unitId;
        SceneUnit = Previews.SpawnPreviewUnit(unitId, player, Parking.Place, Root.Rotation, Root.LocalScale);
        shadow = Shadows.SpawnShadowImage(Parking.Place, Root.LocalScale);
    }

    /// <summary>The same for the model of an address: chests, artifacts.</summary>
    public void SpawnSceneObject(string address)
    {
        if (previewObject is not null) Previews.DestroyPreviewObject(previewObject);
        previewObject = Previews.SpawnPreviewObject(address, Parking.Place, Root.Rotation, Root.LocalScale);
    }

    /// <summary>Brings everything to its place, once the window is laid out, and again until the model is there.</summary>
    public void OnUpdatePos()
    {
        placing?.Cancel();
        placing = TaskManager.RunNextFrame(() =>
        {
            if (!isHidden) Place(Root.Position);
            if (previewObject is not null) CameraPreviewManager.PlaceAtPreviewDepth(previewObject.Transform, Root.Position);
            if (SceneUnit?.Entity is { } unit && unit.Model?.GetModel() is null || previewObject is { Transform.ChildCount: 0 }) OnUpdatePos();
        });
    }

    public void Show()
    {
        isHidden = false;
        Place(Root.Position);
    }

    /// <summary>What still comes waits out of sight too.</summary>
    public void Hide()
    {
        isHidden = true;
        Place(Parking.Place);
    }

    public void OnUpdate(float delta) => SceneUnit?.OnUpdate(delta);

    public void OnFixedUpdate(float step) => SceneUnit?.OnFixedUpdate(step);

    /// <summary>A chest jumps open; one that was open falls shut first.</summary>
    public void PlayAnimator(string state) => previewObject?.GetAll<Animator>().FirstOrDefault()?.CrossFade(NameHash.Of(state), FadeTime);

    /// <summary>The unit does something and then stands as before.</summary>
    /// <param name="state">Of its model.</param>
    /// <param name="seconds">How long it takes.</param>
    public void Perform(string state, float seconds)
    {
        Tweens.Kill(this);
        Fade(NameHash.Of(state));
        Tweens.Call(seconds, () => Fade(AnimHashes.PortraitState)).On(TweenClock.Unscaled).Id(this);
    }

    /// <summary>The unit is glad about something.</summary>
    public void Cheer() => Perform("Cheer", CheerTime);

    /// <summary>Light round what is better than usual.</summary>
    public void SpawnQuality(EItemQuality quality) =>
        SpawnAura(quality is < EItemQuality.BLUE or > EItemQuality.PHANTOM ? null : $"fx/aura/{(int)quality}");

    /// <summary>Light and sparks round the feet.</summary>
    /// <param name="address">Of the effect; none takes it away.</param>
    public void SpawnAura(string? address)
    {
        if (address == auraAddress) return;
        RemoveAura();
        auraAddress = address;
        if (address is null) return;
        loadingAura = AssetLoader.Instance.LoadAssetAsync<SceneObject>(address, effect =>
        {
            if (effect is null) return;
            aura = UIExtensions.InstantiateLocal(effect);
            aura.Persist();
            aura.SetLayerBelow(Layers.Preview);
            (aura.Transform.LocalScale, aura.Transform.LocalEulerAngles) = (Root.LocalScale, new Vector3(-FloorLean, 0, 0));
            CameraPreviewManager.PlaceAtPreviewDepth(aura.Transform, isHidden ? Parking.Place : Root.Position);
        });
    }

    /// <summary>Gives back everything that stands outside the window.</summary>
    public void UnInit()
    {
        Tweens.Kill(this);
        placing?.Cancel();
        RemoveAura();
        RemoveUnit();
        if (previewObject is not null) Previews.DestroyPreviewObject(previewObject);
        previewObject = null;
    }

    protected override void WhenEnabled()
    {
        if (!isHidden) Place(Root.Position);
    }

    /// <summary>Something covers the whole screen.</summary>
    protected override void WhenDisabled() => Place(Parking.Place);

    protected override void WhenDragged(PointerEvent press)
    {
        if (SceneUnit is { } unit) unit.Transform.LocalEulerAngles += new Vector3(0, -TurnSpeed * press.Delta.X * Clock.Delta, 0);
    }

    protected override void WhenDestroyed() => UnInit();

    private void Fade(int state) => SceneUnit?.Entity?.Animator?.CrossFade(state, FadeTime, 0);

    private void Place(Vector3 position)
    {
        if (SceneUnit is { } unit) CameraPreviewManager.PlaceAtPreviewDepth(unit.Transform, position);
        if (aura is not null) CameraPreviewManager.PlaceAtPreviewDepth(aura.Transform, position);
        if (shadow is not null) ShadowPoolManager.UpdatePos(shadow, position);
    }

    private void RemoveUnit()
    {
        if (SceneUnit is { } unit) Previews.DespawnPreviewUnit(unit.ServerIdent);
        if (shadow is not null) Shadows.DespawnShadowImage(shadow);
        (ConfigIdent, SceneUnit, shadow) = (0, null, null);
    }

    private void RemoveAura()
    {
        loadingAura?.Cancel();
        aura?.Destroy();
        (aura, auraAddress) = (null, null);
    }
}
