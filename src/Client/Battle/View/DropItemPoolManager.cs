namespace Client;

/// <summary>All that lies on the ground.</summary>
public sealed class DropItemPoolManager : Singleton<DropItemPoolManager>
{
    public DropItem? Spawn(int itemIdent, float number, Vector3 position) => null;
}
