namespace Client;

/// <summary>Shows a 3D model inside a window: a hero, a pet, a chest. The player can turn units with a finger.</summary>
public sealed class PreviewCtrl : UIView
{
    /// <summary>TurnSpeed is in degrees per second for each pixel of a drag. FloorLean tilts effects on the floor towards the player, in degrees.</summary>
    private const float TurnSpeed = 15, FloorLean = 16;

    /// <summary>Seconds in which one animation blends into the next, and seconds for which a hero cheers.</summary>
    private const float FadeTime = 0.15f, CheerTime = 1.6f;

    private SceneObject? previewObject, aura;
    private ShadowImageItem? shadow;
    private NextFrameTask? placing;
    private InstantiateTask<SceneObject>? loadingAura;
    private string? auraAddress;
    private bool isHidden;

    /// <summary>The model takes over the position, rotation and scale of this element.</summary>
    public UIElement Root = null!;

    /// <summary>Size of one metre of the model, in units of the interface's world.</summary>
    public float ModelScale
    {
        set => Root.LocalScale = new Vector3(value);
    }

    /// <summary>Sets from where the model is seen: tilted towards the player and turned, both in degrees. Call this before the model is created.</summary>
    public void LookFrom(float pitch, float yaw)
    {
        var tilt = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -pitch * MathF.PI / 180);
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * MathF.PI / 180);
        Root.LocalRotation = tilt * turn;
    }

    /// <summary>Row of the unit that is shown; 0 for none.</summary>
    public int ConfigIdent { get; private set; }

    public SceneUnit? SceneUnit { get; private set; }

    public bool IsExist => SceneUnit is not null;

    private static CameraPreviewManager Previews => CameraPreviewManager.Instance;

    private static ShadowPoolManager Shadows => ShadowPoolManager.Instance;

    /// <summary>Creates the model of a unit, which replaces the last one. It is off the screen until <see cref="OnUpdatePos"/> is called.</summary>
    public void SpawnPreviewEntity(int unitId, PlayerData? player)
    {
        RemoveUnit();
        ConfigIdent = unitId;
        SceneUnit = Previews.SpawnPreviewUnit(unitId, player, Parking.Position, Root.Rotation, Root.LocalScale);
        shadow = Shadows.SpawnShadowImage(Parking.Position, Root.LocalScale);
    }

    /// <summary>Like <see cref="SpawnPreviewEntity"/>, for a model that is no unit, such as a chest or an artifact.</summary>
    public void SpawnSceneObject(string address)
    {
        if (previewObject is not null) Previews.DestroyPreviewObject(previewObject);
        previewObject = Previews.SpawnPreviewObject(address, Parking.Position, Root.Rotation, Root.LocalScale);
    }

    /// <summary>Moves the models to their element in the next frame, when the window is laid out, and repeats this until they have loaded.</summary>
    public void OnUpdatePos()
    {
        placing?.Cancel();
        placing = TaskManager.RunNextFrame(() =>
        {
            if (!isHidden) Place(Root.Position);
            if (SceneUnit?.Entity is { } unit && unit.Model?.GetModel() is null || previewObject is { Transform.ChildCount: 0 }) OnUpdatePos();
        });
    }

    public void Show()
    {
        isHidden = false;
        Place(Root.Position);
    }

    /// <summary>Moves the models off the screen, also those that are still loading.</summary>
    public void Hide()
    {
        isHidden = true;
        Place(Parking.Position);
    }

    public void OnUpdate(float delta) => SceneUnit?.OnUpdate(delta);

    public void OnFixedUpdate(float step) => SceneUnit?.OnFixedUpdate(step);

    /// <summary>Plays an animation of a model that is no unit, such as the opening of a chest.</summary>
    public void PlayAnimator(string state) => previewObject?.GetAll<Animator>().FirstOrDefault()?.CrossFade(NameHash.Of(state), FadeTime);

    /// <summary>Plays an animation of the unit and then returns to its usual pose.</summary>
    /// <param name="state">Name of the animation.</param>
    /// <param name="seconds">Seconds that the animation takes.</param>
    public void Perform(string state, float seconds)
    {
        Tweens.Kill(this);
        Fade(NameHash.Of(state));
        Tweens.Call(seconds, () => Fade(AnimHashes.PortraitState)).On(TweenClock.Unscaled).Id(this);
    }

    public void Cheer() => Perform("Cheer", CheerTime);

    /// <summary>Surrounds a model of blue or higher quality with light. For lower qualities, removes the light.</summary>
    public void SpawnQuality(EItemQuality quality) =>
        SpawnAura(quality is < EItemQuality.BLUE or > EItemQuality.PHANTOM ? null : $"fx/aura/{(int)quality}");

    /// <summary>Plays an effect around the feet of the model. A new one replaces the last.</summary>
    /// <param name="address">Address of the effect; null removes it.</param>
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
            // Like its window, the effect stays when the scene changes.
            aura.Persist();
            aura.SetLayerBelow(Layers.Preview);
            aura.Transform.LocalScale = Root.LocalScale;
            aura.Transform.LocalEulerAngles = new Vector3(-FloorLean, 0, 0);
            CameraPreviewManager.PlaceAtPreviewDepth(aura.Transform, isHidden ? Parking.Position : Root.Position);
        });
    }

    /// <summary>Removes all models and effects. They are no children of the window, so they would stay when it closes.</summary>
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

    /// <summary>The models are no children of the window: they have to be hidden separately when another one covers the screen.</summary>
    protected override void WhenDisabled() => Place(Parking.Position);

    protected override void WhenDragged(PointerEvent press)
    {
        if (SceneUnit is { } unit) unit.Transform.LocalEulerAngles += new Vector3(0, -TurnSpeed * press.Delta.X * Clock.Delta, 0);
    }

    protected override void WhenDestroyed() => UnInit();

    private void Fade(int state) => SceneUnit?.Entity?.Animator?.CrossFade(state, FadeTime, layer: 0);

    private void Place(Vector3 position)
    {
        if (SceneUnit is { } unit) CameraPreviewManager.PlaceAtPreviewDepth(unit.Transform, position);
        if (previewObject is not null) CameraPreviewManager.PlaceAtPreviewDepth(previewObject.Transform, position);
        if (aura is not null) CameraPreviewManager.PlaceAtPreviewDepth(aura.Transform, position);
        if (shadow is not null) ShadowPoolManager.UpdatePos(shadow, position);
    }

    private void RemoveUnit()
    {
        if (SceneUnit is { } unit) Previews.DespawnPreviewUnit(unit.ServerIdent);
        if (shadow is not null) Shadows.DespawnShadowImage(shadow);
        ConfigIdent = 0;
        SceneUnit = null;
        shadow = null;
    }

    private void RemoveAura()
    {
        loadingAura?.Cancel();
        aura?.Destroy();
        aura = null;
        auraAddress = null;
    }
}
