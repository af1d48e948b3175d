namespace Client;

/// <summary>Marks on the ground where a blow will fall. They grow as long as the unit winds up for it.</summary>
public sealed class WarningPoolManager : ScenePool<WarningPoolManager, WarningItem>, IScenePool
{
    private readonly PoolBase<WarningLineItem> lines = new("pool/warning-line");
    private readonly PoolBase<WarningSphereItem> spheres = new("pool/warning-sphere");
    private readonly PoolBase<WarningPieItem> pies = new("pool/warning-pie");

    public void SpawnLine(
        int ident, float distance, float width, Vector3 positionOffset, Vector3 rotationOffset, float duration, EWarningFollowType follow) =>
        Begin(lines, ident, duration)?.DoCheck(distance, width, positionOffset, rotationOffset, follow);

    public void SpawnSphere(int ident, float radius, Vector3 offset, float duration, EEffectFollowType follow) =>
        Begin(spheres, ident, duration)?.DoCheck(radius, offset, follow);

    /// <summary>Angles in degrees from the right over the front.</summary>
    public void SpawnPie(int ident, float radius, float startAngle, float endAngle, Vector3 offset, float duration, EEffectFollowType follow) =>
        Begin(pies, ident, duration)?.DoCheck(radius, startAngle, endAngle, offset, follow);

    /// <summary>Ends all marks of a unit.</summary>
    public void ClearByIdent(int ident)
    {
        foreach (var mark in Live)
        {
            if (mark.Ident == ident) mark.Clear();
        }
    }

    public void Update(float delta) => UpdateLive(delta);

    protected override void ClearIdle()
    {
        lines.Clear(destroyRoot: false);
        spheres.Clear(destroyRoot: false);
        pies.Clear(destroyRoot: false);
    }

    private T? Begin<T>(PoolBase<T> pool, int ident, float duration) where T : WarningItem, new()
    {
        if (pool.Spawn() is not { } mark) return null;
        mark.Trigger(ident, duration);
        Live.Add(mark);
        return mark;
    }

    protected override void Park(WarningItem mark)
    {
        if (mark is WarningLineItem line) Park(lines, line);
        else if (mark is WarningPieItem pie) Park(pies, pie);
        else if (mark is WarningSphereItem sphere) Park(spheres, sphere);
    }

    private static void Park<T>(PoolBase<T> pool, T mark) where T : WarningItem, new() =>
        pool.Despawn(mark, keepActive: false, setParent: false, park: true);
}
