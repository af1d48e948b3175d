namespace Client;

/// <summary>All that stands in a scene and comes from a pool.</summary>
public static class ScenePools
{
    /// <summary>The scene ends: units give back what they wear, then everything else goes. Music and sparks under the player's finger go on.</summary>
    public static void Clear()
    {
        SceneUnitPoolManager.Instance.Clear();
        DropItemPoolManager.Instance.Clear();
        WarningPoolManager.Instance.Clear();
        LightningPoolManager.Instance.Clear();
        FxPoolManager.Instance.Clear();
        AudioPoolManager.Instance.Clear();
        ModelPoolManager.Instance.Clear();
        CoinsPoolManager.Instance.Clear();
        BehaviorTreePoolManager.Instance.Clear();
        ShadowPoolManager.Instance.Clear();
        DamagePopupPoolManager.Instance.Clear();
        UnitNameBoxPoolManager.Instance.Clear();
        HudNavigationPool.Instance.Clear();
    }
}
