namespace Client;

/// <summary>Updates and clears all pools of the scene together. Music and the sparks under the player's finger survive a change of scene.</summary>
public static class ScenePools
{
    /// <summary>
    /// Units come first, because clearing them returns their models, effects and boxes to the other pools. The list holds functions because tests replace the
    /// pools by new ones.
    /// </summary>
    private static readonly Func<IScenePool>[] All =
    [
        static () => SceneUnitPoolManager.Instance,
        static () => DropItemPoolManager.Instance,
        static () => FxPoolManager.Instance,
        static () => ModelPoolManager.Instance,
        static () => BattlePreloader.Instance,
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
