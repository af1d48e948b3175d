namespace Client;

/// <summary>Sparks under the player's fingers, on a sheet above all windows. They outlive the scene.</summary>
public sealed class PointPoolManager : ScenePool<PointPoolManager, PointItem>
{
    private const float LifeTime = 2;

    private readonly Pool pool = new();

    /// <param name="place">In the world of the interface.</param>
    public void Spawn(Vector3 place)
    {
        if (pool.Spawn() is not { } spark) return;
        spark.SetPositionAndRotation(place, Quaternion.Identity);
        spark.SetDelay(LifeTime);
        Live.Add(spark);
    }

    /// <param name="point">In pixels from the bottom left.</param>
    public void SpawnPointEffect(Vector2 point) =>
        Spawn(new Vector3((point - Device.ScreenSize / 2) * (UICanvas.ViewHeight / Device.ScreenSize.Y), 0));

    public void OnUpdate(float delta)
    {
        UpdateLive(delta);
        foreach (var pointer in Device.Pointers)
        {
            if (pointer.Began) SpawnPointEffect(pointer.Place);
        }
    }

    protected override void Park(PointItem spark) => pool.Despawn(spark, keepActive: false, setParent: false, park: true);

    protected override void ClearIdle() => pool.Clear(destroyRoot: false);

    private sealed class Pool() : PoolBase<PointItem>("pool/tap-spark")
    {
        /// <summary>Higher than every window.</summary>
        private const int Order = 100;

        private UICanvas? sheet;

        protected override Transform Home
        {
            get
            {
                if (sheet.OrNone() is { } there) return there.Transform;
                var element = UIElement.New("Sparks");
                sheet = (UICanvas)element.Object.Add(new UICanvas { Order = Order, OverPreviews = true });
                element.Object.Persist();
                return element;
            }
        }
    }
}
