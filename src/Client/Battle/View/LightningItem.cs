/*
 * Draws a ribbon between the chests of two units and steps it through the cells of a texture. The
 * pool calls OnSpawned before Trigger supplies units and duration; OnUpdate then moves the ribbon
 * until it returns false, and OnDespawned clears that state for the next use.
 */
namespace Client;

/// <summary>Lightning that flickers between two units for a moment. It ends early if one of them is gone.</summary>
public sealed class LightningItem : PoolItemBase
{
    private readonly RenderValues cell = new();
    private BattleEntity? owner, target;
    private FxItem? hit;
    private float timeLeft, cellTime;
    private int index;

    public Ribbon LineRenderer = null!;

    /// <summary>Columns and rows of the texture, whose cells are shown one after another.</summary>
    public int Columns = 2, Rows = 2;

    public float FramesPerSecond = 10;

    public void Trigger(BattleEntity owner, BattleEntity target, float seconds)
    {
        this.owner = owner;
        this.target = target;
        timeLeft = seconds;
        if (target is { IsAlive: true, DummyPoints: { } points })
            hit = FxPoolManager.Instance.Spawn("fx/hit/lightning", points.GetDummyPoint(EDummySlotType.Spine), EEffectFollowType.Pos);
    }

    public override void OnSpawned() => ShowCell();

    public override void OnDespawned()
    {
        // Clearing the pool runs this again on idle items; hit is null by then, so the effect is
        // not returned twice.
        if (hit is not null) FxPoolManager.Instance.Despawn(hit);
        owner = null;
        target = null;
        hit = null;
        timeLeft = 0;
        cellTime = 0;
        index = 0;
        LineRenderer.PointCount = 0;
    }

    public override bool OnUpdate(float delta)
    {
        if (owner is not { IsAlive: true } || target is not { IsAlive: true } || timeLeft <= 0) return false;
        // The duration runs at the pace of the battle, while the cells below change by plain
        // delta.
        timeLeft -= delta * BaseLevel.Pace;
        LineRenderer.SetPoints([owner.Chest, target.Chest]);
        cellTime += delta;
        if (cellTime < 1 / FramesPerSecond) return true;
        index = (index + 1) % (Columns * Rows);
        cellTime = 0;
        ShowCell();
        return true;
    }

    private void ShowCell()
    {
        cell[RenderValues.TexScale] = new Vector4(1f / Columns, 1f / Rows, 0, 0);
        // With 2 by 2 cells, index 3 is column 1 of row 1, so the offset is (0.5, 0.5).
        cell[RenderValues.TexOffset] = new Vector4((float)(index % Columns) / Columns, (float)(index / Columns) / Rows, 0, 0);
        LineRenderer.Apply(cell);
    }
}
