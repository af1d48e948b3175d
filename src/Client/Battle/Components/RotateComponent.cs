namespace Client;

/// <summary>Turns the unit in the direction in which it walks, or towards its target.</summary>
public sealed class RotateComponent : EntityComponent, IUpdatable
{
    private const float MinMove = 0.001f;

    private float turnRate;

    public RotateComponent() => Subscribe(EntityEvent.ActionOnChangeAttributes, RefreshTurnRate);

    public bool CanRotate => Owner is { MotionLocked: false, ActionControl.CanRotate: true };

    public override void Detach()
    {
        turnRate = 0;
        base.Detach();
    }

    public void Tick(float step)
    {
        if (!CanRotate || Owner?.Motor is not { } motor) return;
        var offset = motor.MoveDirection with { Y = 0 };
        // A standing unit keeps its direction.
        if (offset.Length() < MinMove) return;
        Owner.SetRotation(Quaternion.Lerp(Owner.Transform.Rotation, Transform.LookRotation(offset), Num.Clamp01(turnRate * step)));
    }

    /// <summary>Turns the unit towards its target by a part of the angle between them. The higher the speed, the larger the part.</summary>
    public void TurnTowardTarget(float speed)
    {
        if (Owner is null || DirectionToTarget() is not { } direction) return;
        var share = Num.Clamp01(Clock.Delta * Owner.UpdateSpeed * speed);
        Owner.SetRotation(Quaternion.Slerp(Owner.Transform.Rotation, Transform.LookRotation(direction), share));
    }

    /// <summary>Turns the unit to its target at once, unless its action does not let it rotate.</summary>
    public void FaceTargetNow()
    {
        if (DirectionToTarget() is { } direction) Owner?.FaceDirection(direction);
    }

    private Vector3? DirectionToTarget() =>
        CanRotate && Owner?.GetTarget() is { IsDead: false } target ? (target.Transform.Position - Owner.Transform.Position) with { Y = 0 } : null;

    private void RefreshTurnRate() => turnRate = Owner!.GetAttribute(EPA.RotationSpeed) * 0.001f;
}
