namespace Client;

/// <summary>Shows where a blow will hit. A shape grows until it fills its outline, while the unit prepares the blow.</summary>
public abstract class WarningItem : PoolItemBase
{
    private BattleEntity? owner;
    private float duration, time;

    /// <summary>Id of the unit that strikes.</summary>
    public int Ident { get; private set; }

    /// <summary>Whether the mark warns of a bullet that is already in the air, and so stays when the unit's action is interrupted.</summary>
    protected virtual bool IsThrown => false;

    public override void OnDespawned()
    {
        owner = null;
        Ident = 0;
        duration = 0;
        time = 0;
    }

    public void Trigger(int ident, float seconds)
    {
        Ident = ident;
        duration = seconds;
        time = 0;
        owner = EntityManager.Instance.GetEntity(ident);
    }

    /// <summary>Ends the mark at the next update, unless <see cref="IsThrown"/> is set.</summary>
    public void Clear()
    {
        if (!IsThrown) duration = 0;
    }

    /// <summary>Lets the mark grow in step with the attack, or with the flying bullet, of which it warns.</summary>
    public override bool OnUpdate(float delta)
    {
        if (owner is not { IsAlive: true } unit || unit.ServerIdent != Ident || time >= duration) return false;
        time += delta * unit.UpdateSpeed * (IsThrown ? 1 : unit.AttackSpeedRatio * unit.AnimSpeed);
        Grow(MathF.Min(1, time / duration));
        Follow(unit);
        return true;
    }

    /// <summary>Sets the first position and rotation, which marks that do not follow the unit keep.</summary>
    protected void PlaceAtOwner(Vector3 offset, Vector3 rotation)
    {
        if (owner is not { IsAlive: true, Transform: var transform }) return;
        SetPositionAndRotation(transform.TransformPoint(offset), transform.Rotation * Transform.ToRotation(rotation));
    }

    /// <param name="share">Share of the full size that the growing shape has reached.</param>
    protected abstract void Grow(float share);

    protected abstract void Follow(BattleEntity unit);
}
