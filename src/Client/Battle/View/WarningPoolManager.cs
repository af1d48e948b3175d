namespace Client;

/// <summary>Shows marks on the ground where a blow will hit. They grow while the unit prepares the blow.</summary>
public sealed class WarningPoolManager : ScenePool<WarningPoolManager, WarningItem>, IScenePool
{
    private readonly PoolBase<WarningLineItem> lines = new("pool/warning-line");
    private readonly PoolBase<WarningSphereItem> spheres = new("pool/warning-sphere");
    private readonly PoolBase<WarningPieItem> pies = new("pool/warning-pie");

    /// <summary>Shows a strip that starts at the unit with this id. The offsets are relative to the unit; the duration is in seconds.</summary>
    public void SpawnLine(
        int ident, float distance, float width, Vector3 positionOffset, Vector3 rotationOffset, float duration, EWarningFollowType follow) =>
        Begin(lines, ident, duration)?.DoCheck(distance, width, positionOffset, rotationOffset, follow);

    /// <summary>Shows a circle. If it does not follow the unit, the offset is a position in the world.</summary>
    public void SpawnSphere(int ident, float radius, Vector3 offset, float duration, EEffectFollowType follow) =>
        Begin(spheres, ident, duration)?.DoCheck(radius, offset, follow);

    /// <summary>Shows a sector of a circle. Angles are in degrees, counted from the unit's right side towards its front.</summary>
    public void SpawnPie(int ident, float radius, float startAngle, float endAngle, Vector3 offset, float duration, EEffectFollowType follow) =>
        Begin(pies, ident, duration)?.DoCheck(radius, startAngle, endAngle, offset, follow);

    /// <summary>Ends the marks of a unit, except those for bullets that are already in the air.</summary>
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

    protected override void ReturnToPool(WarningItem mark)
    {
        if (mark is WarningLineItem line) Return(lines, line);
        else if (mark is WarningPieItem pie) Return(pies, pie);
        else if (mark is WarningSphereItem sphere) Return(spheres, sphere);
    }

    private static void Return<T>(PoolBase<T> pool, T mark) where T : WarningItem, new() =>
        pool.Despawn(mark, keepActive: false, setParent: false, park: true);
}
