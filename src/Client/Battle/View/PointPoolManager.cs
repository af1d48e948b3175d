namespace Client;

/// <summary>Shows sparks where the player touches the screen, except in battles. Their canvas lies above all windows and survives a change of scene.</summary>
public sealed class PointPoolManager : ScenePool<PointPoolManager, PointItem>
{
    private const float LifeTime = 2;

    private readonly Pool pool = new();

    /// <param name="position">Position in the world space of the interface.</param>
    public void Spawn(Vector3 position)
    {
        if (pool.Spawn() is not { } spark) return;
        spark.SetPositionAndRotation(position, Quaternion.Identity);
        spark.SetDelay(LifeTime);
        Live.Add(spark);
    }

    /// <param name="point">Pixels from the lower left corner of the screen.</param>
    public void SpawnPointEffect(Vector2 point) =>
        Spawn(new Vector3((point - Device.ScreenSize / 2) * (UICanvas.ViewHeight / Device.ScreenSize.Y), 0));

    public void OnUpdate(float delta)
    {
        UpdateLive(delta);
        foreach (var pointer in Device.Pointers)
        {
            if (pointer.Began) SpawnPointEffect(pointer.Position);
        }
    }

    protected override void ReturnToPool(PointItem spark) => pool.Despawn(spark, keepActive: false, setParent: false, park: true);

    protected override void ClearIdle() => pool.Clear(destroyRoot: false);

    private sealed class Pool() : PoolBase<PointItem>("pool/tap-spark")
    {
        /// <summary>Sorting order of the canvas, higher than that of any window.</summary>
        private const int Order = 100;

        private UICanvas? canvas;

        protected override Transform ItemParent
        {
            get
            {
                if (canvas.OrNull() is { } existing) return existing.Transform;
                var element = UIElement.New("Sparks");
                canvas = (UICanvas)element.Object.Add(new UICanvas { Order = Order, OverPreviews = true });
                element.Object.Persist();
                return element;
            }
        }
    }
}
