namespace Client;

/// <summary>All that stands in a scene and comes from a pool. Music and sparks under the player's finger outlive it.</summary>
public static class ScenePools
{
    /// <summary>Units first: they give back what they wear.</summary>
    private static readonly Func<IScenePool>[] All =
    [
        static () => SceneUnitPoolManager.Instance,
        static () => DropItemPoolManager.Instance,
        static () => FxPoolManager.Instance,
        static () => ModelPoolManager.Instance,
        static () => WarningPoolManager.Instance,
        static () => LightningPoolManager.Instance,
        static () => AudioPoolManager.Instance,
        static () => CoinsPoolManager.Instance,
        static () => BehaviorTreePoolManager.Instance,
        static () => ShadowPoolManager.Instance,
        static () => UnitNameBoxPoolManager.Instance,
        static () => DamagePopupPoolManager.Instance,
        static () => HudNavigationPool.Instance,
    ];

    public static void Update(float delta)
    {
        foreach (var pool in All) pool().Update(delta);
    }

    public static void FixedUpdate(float step)
    {
        foreach (var pool in All) pool().FixedUpdate(step);
    }

    public static void LateUpdate()
    {
        foreach (var pool in All) pool().LateUpdate();
    }

    public static void Clear()
    {
        foreach (var pool in All) pool().Clear();
    }
}
