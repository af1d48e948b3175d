namespace Client;

/// <summary>The shadow of a model in a window: a flat picture on the backdrop.</summary>
public sealed class ShadowImageItem : PoolItemBase
{
    public override void OnSpawned() => Transform.SetAsLastSibling();
}
