namespace Client;

/// <summary>Shows effects by their addresses, and takes them back.</summary>
public sealed class FxPoolManager : Singleton<FxPoolManager>
{
    /// <summary>Stays where it begins.</summary>
    public FxItem? Spawn(string address, Vector3 position, Quaternion rotation) => Spawn(address, null, position, rotation);

    public FxItem? Spawn(string address, BattleEntity? owner, Vector3 position, Quaternion rotation) => null;

    /// <summary>Follows something.</summary>
    public FxItem? Spawn(string address, Transform target, EEffectFollowType follow, Vector3? offset = null, Quaternion? turn = null) =>
        Spawn(address, null, target, follow, offset, turn);

    public FxItem? Spawn(
        string address, BattleEntity? owner, Transform target, EEffectFollowType follow, Vector3? offset = null, Quaternion? turn = null) => null;

    /// <param name="item">The effect to end.</param>
    /// <param name="delay">Seconds that it still has.</param>
    public void Despawn(FxItem item, float delay = 0) { }
}
