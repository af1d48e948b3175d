/*
 * Finds drops in two ways, by a physics query around the unit or from the pool's list, and hands
 * each one that CanPickup accepts to the unit, which must be attached and alive.
 */
namespace Client;

/// <summary>Collects the drops near a hero, ten times a second.</summary>
public sealed class PickupComponent : EntityComponent, FrameTickable
{
    private const float Interval = 0.1f;

    private float lastPickupTime;

    public override void Detach()
    {
        lastPickupTime = 0;
        base.Detach();
    }

    public void Tick(float delta)
    {
        if (Owner is not { IsDead: false } owner || Clock.Unscaled <= lastPickupTime + Interval) return;
        lastPickupTime = Clock.Unscaled;
        var traits = LevelTraits.Now;
        if (traits.OnlyPlayerCollects && !LocalPlayerManager.Instance.IsLocalPlayerUnit(owner)) return;

        // A radius set by the level replaces the attribute, which counts hundredths of a unit: 250
        // gives 2.5.
        var radius = traits.PickupRadius ?? owner.GetAttribute(EPA.PickupRange) * 0.01f;
        var count = PhysicsQuery.OverlapSphere(owner.Transform.Position, radius, LayerMasks.Pickup);
        for (var i = 0; i < count; i++)
        {
            var drop = DropItemPoolManager.Instance.FindDropItemByCollider(PhysicsQuery.ColliderBuffer[i]);
            if (drop?.CanPickup(checkVelocity: true) == true) drop.Pickup(owner);
        }
    }

    /// <summary>Collects all drops of the level, however far away.</summary>
    public void CollectAllDrops()
    {
        if (Owner is not { IsDead: false } owner) return;
        var drops = DropItemPoolManager.Instance.Items;
        // Runs backwards, so that a pickup that removes its drop from the list makes the loop skip
        // none.
        for (var i = drops.Count - 1; i >= 0; i--)
        {
            if (drops[i].CanPickup(checkVelocity: false)) drops[i].Pickup(owner);
        }
    }
}
