namespace Client;

/// <summary>Sets up and moves the physics body of the unit, and looks for enemies that are in its way.</summary>
public sealed class PhysicsBodyComponent : EntityComponent
{
    // The masses decide who makes way for whom: monsters yield to heroes, and nobody moves a boss or a unit that players defend.
    private const float LightMass = 1, HeavyMass = 10, HeroMass = 10_000, ImmovableMass = 1_000_000;

    /// <summary>Less than that of any living unit, so that nobody stumbles over the fallen or pushes them about.</summary>
    private const float FallenMass = 0.5f;

    /// <summary>Largest radius of a light monster, in units. Larger monsters are heavy and push light ones aside.</summary>
    private const float MaxLightRadius = 0.5f;

    /// <summary>Distance in units within which an enemy is in the way.</summary>
    private const float ContactDistance = 0.02f;

    private SceneUnit? unit;
    private bool isTrapped;

    public PhysicsBodyComponent()
    {
        Subscribe(EntityEvent.ActionOnDead, UpdateMass);
        Subscribe(EntityEvent.ActionOnRevive, UpdateMass);
    }

    /// <summary>Always true: the height of a unit follows the ground.</summary>
    public bool IsGrounded => true;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        unit = owner.SceneUnit!;
        if (owner.UnitConfig is { } row)
        {
            unit.CapsuleCollider.Size = new Vector3(row.Radius * 2, row.Height, row.Radius * 2);
            unit.CapsuleCollider.Centre = new Vector3(0, row.Height / 2, 0);
        }
        unit.CapsuleCollider.Enabled = true;
        unit.Rigidbody.Continuous = owner.IsPlayerUnit || owner.IsBoss;
        unit.Rigidbody.Kinematic = false;
        if (owner.IsPlayerUnit) unit.Object.Layer = Layers.Hero;
        else if (owner.IsMonster) unit.Object.Layer = Layers.Monster;
    }

    public override void Detach()
    {
        if (unit is not null)
        {
            unit.Rigidbody.Kinematic = true;
            unit.CapsuleCollider.Enabled = false;
            unit.Object.Layer = Layers.Default;
            unit = null;
        }
        base.Detach();
    }

    public void SetVelocity(Vector3 velocity)
    {
        if (unit is null || Owner is not { } owner) return;
        var body = unit.Rigidbody;
        body.Velocity = velocity;
        // A hero who is squeezed between a boss and a wall can pass through the boss. There may be no other way out.
        isTrapped = owner.IsPlayerUnit && (isTrapped || body.IsSqueezed) && IsInsideBoss(owner);
        body.PassesHeavierUnits = owner.IsDead || owner.ActionControl?.ActionStatus == EActionStatus.Roll || (isTrapped && velocity != default);
    }

    /// <summary>Whether an enemy is in the way in this direction.</summary>
    public bool ProbeEnemiesAhead(Vector3 direction)
    {
        if (Owner is not { UnitConfig: { } row } owner) return false;
        var position = owner.Transform.Position;
        var middle = position + Vector3.UnitY * (row.Height / 2);
        var halfLength = Vector3.UnitY * (row.Height / 2 - row.Radius);
        // The capsule reaches high above the unit, because a leaping enemy is in the way as well.
        var top = middle + halfLength * 5;
        var count = PhysicsQuery.CapsuleCastAll(top, middle - halfLength, row.Radius, direction, ContactDistance, LayerMasks.UnitProbe);
        foreach (var hit in PhysicsQuery.HitBuffer.AsSpan(0, count))
        {
            if (hit.Collider.Get<SceneUnit>()?.Entity is not { IsDead: false } other) continue;
            var isAhead = Vector3.Dot(direction, other.Transform.Position - position) >= 0;
            if (isAhead && EntityManager.Instance.MatchesCamp(owner, other, EUnitCamp.ENEMY)) return true;
        }
        return false;
    }

    private static bool IsInsideBoss(BattleEntity owner)
    {
        var units = EntityManager.Instance.Entities;
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i] is { IsBoss: true, IsDead: false } boss && boss != owner && EntityManager.Instance.GetEdgeDistance(owner, boss) < 0) return true;
        }
        return false;
    }

    private void UpdateMass()
    {
        if (unit is null || Owner is not { } owner) return;
        unit.Rigidbody.Mass = MassOf(owner);
        // Set at once: in a step of contact with the fallen unit, others would begin to push it, and would not stop.
        unit.Rigidbody.PassesHeavierUnits = owner.IsDead;
    }

    private static float MassOf(BattleEntity owner)
    {
        if (owner.IsDead) return FallenMass;
        if (owner.IsPlayerUnit) return HeroMass;
        if (owner.IsBoss || owner.UnitConfig?.Grade == UnitConfig.Guarded) return ImmovableMass;
        return owner.UnitConfig?.Radius > MaxLightRadius ? HeavyMass : LightMass;
    }
}
