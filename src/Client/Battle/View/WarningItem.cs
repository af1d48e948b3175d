namespace Client;

/// <summary>Shows where a blow will fall. A shape grows into its outline while the unit winds up for it.</summary>
public abstract class WarningItem : PoolItemBase
{
    private BattleEntity? owner;
    private float duration, time;

    /// <summary>The unit that strikes.</summary>
    public int Ident { get; private set; }

    /// <summary>It warns of something that is on its way already, whatever becomes of the unit's own action.</summary>
    protected virtual bool IsThrown => false;

    public override void OnDespawned() => (owner, Ident, duration, time) = (null, 0, 0, 0);

    public void Trigger(int ident, float seconds)
    {
        (Ident, duration, time) = (ident, seconds, 0);
        owner = EntityManager.Instance.GetEntity(ident);
    }

    /// <summary>It ends with the next update, unless there is still something to come.</summary>
    public void Clear()
    {
        if (!IsThrown) duration = 0;
    }

    /// <summary>Its time is that of the action or of the flight that it warns of.</summary>
    public override bool OnUpdate(float delta)
    {
        if (owner is not { IsAlive: true } unit || unit.ServerIdent != Ident || time >= duration) return false;
        time += delta * unit.UpdateSpeed * (IsThrown ? 1 : unit.AttackSpeedRatio * unit.AnimSpeed);
        Grow(MathF.Min(1, time / duration));
        Follow(unit);
        return true;
    }

    /// <summary>The first place, for marks that then stay there.</summary>
    protected void PlaceAtOwner(Vector3 offset, Vector3 turn)
    {
        if (owner is not { IsAlive: true, Transform: var place }) return;
        SetPositionAndRotation(place.TransformPoint(offset), place.Rotation * Transform.Turn(turn));
    }

    /// <param name="share">Of its full size.</param>
    protected abstract void Grow(float share);

    protected abstract void Follow(BattleEntity unit);
}
