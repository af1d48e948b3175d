namespace Client;

/// <summary>Lends models by their addresses.</summary>
public sealed class ModelPoolManager : Singleton<ModelPoolManager>, IScenePool
{
    private readonly KeyedPools<ModelItem> pools = new("Models");

    /// <param name="address">Address of the model.</param>
    /// <param name="owner">The unit that uses the model.</param>
    /// <param name="root">Parent of the model.</param>
    /// <param name="scale">Size of the model, 1 for its original one.</param>
    public ModelItem Spawn(string address, BattleEntity owner, Transform root, float scale)
    {
        var item = pools.Spawn(address);
        item.Transform.SetParent(root, keepWorldPose: false);
        item.Transform.LocalPosition = Vector3.Zero;
        item.Transform.LocalRotation = Quaternion.Identity;
        item.Transform.LocalScale = new Vector3(scale);
        item.SetOwner(owner);
        return item;
    }

    public void Despawn(ModelItem item) => pools.Despawn(item, setParent: true);

    public void Update(float delta) => pools.Trim();

    public void Clear() => pools.Clear();
}
