namespace Client;

/// <summary>Lends models by their addresses.</summary>
public sealed class ModelPoolManager : Singleton<ModelPoolManager>, IScenePool
{
    private readonly KeyedPools<ModelItem> pools = new("Models");

    /// <param name="address">Of the model.</param>
    /// <param name="owner">Who wears it.</param>
    /// <param name="root">Where it hangs.</param>
    /// <param name="scale">1 as it was made.</param>
    public ModelItem Spawn(string address, BattleEntity owner, Transform root, float scale)
    {
        var item = pools.Spawn(address);
        item.Transform.SetParent(root, keepPlace: false);
        (item.Transform.LocalPosition, item.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        item.Transform.LocalScale = new Vector3(scale);
        item.SetOwner(owner);
        return item;
    }

    public void Despawn(ModelItem item) => pools.Despawn(item, setParent: true);

    public void Update(float delta) => pools.Trim();

    public void Clear() => pools.Clear();
}
