namespace Client;

/// <summary>A player's unit: one of his heroes, which he can switch.</summary>
public sealed class PlayerUnit : CombatUnit
{
    public override void Recycle() => ZObjectPool<PlayerUnit>.Shared.Recycle(this);
}
