/*
 * Borrows a name box and a marker from their pools in Attach and returns them in Detach. In
 * between, events of the unit and the setters pass values on to the box. Either may be null, as
 * not every unit gets one, and calls for a missing box do nothing.
 */
namespace Client;

/// <summary>Decides whether a unit has a box over its head and an arrow that leads to it, and keeps both up to date.</summary>
public sealed class NameBoxComponent : EntityComponent
{
    private UnitNameBox? box;
    private HUDNavigation? marker;

    public NameBoxComponent()
    {
        Subscribe(EntityEvent.ActionOnChangeAttributes, RefreshHealth);
        Subscribe(EntityEvent.ActionChangeHealth, RefreshHealth);
        Subscribe(EntityEvent.ActionChangeShield, RefreshHealth);
        Subscribe(EntityEvent.ActionChangeElementShield, RefreshEnergy);
        // Owner is read only if there is a box, because a null box skips the argument as well.
        Subscribe(EntityEvent.ActionChangeCamp, () => box?.SetCamp(Owner!.Camp));
        Subscribe(EntityEvent.ActionOnStruck, () => box?.UpdateShowTime());
    }

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        // A unit without a configured box time still gets a box if it is a boss in a team level.
        if (owner.UnitConfig is { NameBoxTime: not 0 } || (owner.IsBoss && LevelTraits.Now.IsTeam))
        {
            box = UnitNameBoxPoolManager.Instance.Spawn(owner);
            box?.SetCamp(owner.Camp);
            if (LevelTraits.Now.ShowsNames) box?.SetName(owner.GetDisplayName());
        }
        if (LevelTraits.Now.HasEdgeArrow(owner)) marker = HudNavigationPool.Instance.Spawn(owner);
    }

    public override void Detach()
    {
        if (box is not null) UnitNameBoxPoolManager.Instance.Despawn(box);
        if (marker is not null) HudNavigationPool.Instance.Despawn(marker);
        // Forgetting the box keeps later events from changing it after its return to the pool.
        box = null;
        marker = null;
        base.Detach();
    }

    public void SetElementType(int element) => box?.SetElementType(element);

    public void SetRank(int index) => box?.SetRank(index);

    public void SetBounty(int bounty) => box?.SetBounty(bounty);

    public void SetCrystal(int count) => box?.SetCrystal(count);

    private void RefreshHealth()
    {
        if (box is not null && Owner is { } owner)
            box.SetHealth(owner.GetAttribute(EPA.CurrentHealth), owner.GetAttribute(EPA.Health), owner.GetAttribute(EPA.CurrentShield));
    }

    /// <summary>Updates the bar of the element shield, which the name box calls energy.</summary>
    private void RefreshEnergy()
    {
        if (box is null || Owner is not { } owner) return;
        var max = owner.GetAttribute(EPA.ElementShield);
        // A current value of 30 with a maximum of 120 gives 0.25; without a maximum the bar is
        // empty, which avoids dividing by zero.
        box.SetEnergy(max > 0 ? (float)owner.GetAttribute(EPA.CurrentElementShield) / max : 0);
    }
}
