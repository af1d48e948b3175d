namespace Client;

/// <summary>Shows marks on the ground where a blow will hit. They grow while the unit prepares the blow.</summary>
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

    /// <summary>Shows a sector of a circle. Angles are in degrees, counted from the unit's right side towards its front.</summary>
    public void SpawnPie(int ident, float radius, float startAngle, float endAngle, Vector3 offset, float duration, EEffectFollowType follow) =>
        Begin(pies, ident, duration)?.DoCheck(radius, startAngle, endAngle, offset, follow);

    /// <summary>Ends the marks of a unit, except those of things that it has already thrown.</summary>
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
