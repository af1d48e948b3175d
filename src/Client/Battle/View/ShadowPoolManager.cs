namespace Client;

/// <summary>Lends shadows to units, and to models in windows.</summary>
public sealed class ShadowPoolManager : Singleton<ShadowPoolManager>, IScenePool
{
    private readonly PoolBase<ShadowItem> shadows = new("pool/shadow");
    private readonly PoolBase<ShadowImageItem> images = new("pool/shadow-image", WindowManager.RootBackground);

    public ShadowItem? SpawnShadow() => shadows.Spawn();

    public void DespawnShadow(ShadowItem shadow) => shadows.Despawn(shadow, keepActive: false, setParent: false, park: true);

    /// <summary>Lends the shadow of a model in a window. The position is in the world space of the interface.</summary>
    public ShadowImageItem? SpawnShadowImage(Vector3 position, Vector3 scale)
    {
        if (images.Spawn() is not { } image) return null;
        image.Transform.Position = position;
        image.Transform.LocalScale = scale;
        return image;
    }

    public void DespawnShadowImage(ShadowImageItem image) => images.Despawn(image, keepActive: false, setParent: false, park: false);

    public static void UpdatePos(ShadowImageItem image, Vector3 position) => image.Transform.Position = position;

    public void Clear()
    {
        shadows.Clear(destroyRoot: false);
        images.Clear(destroyRoot: false);
    }
}
