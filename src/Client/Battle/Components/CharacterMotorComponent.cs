namespace Client;

public enum EControllerState
{
    Grounded = 0,

    /// <summary>An action has lifted the unit in this step.</summary>
    Falling = 1,
}

/// <summary>Adds up the velocities of walking, of pushes and of the current action, and moves the physics body with the sum.</summary>
public sealed class CharacterMotorComponent : EntityComponent, IUpdatable
{
    private const float MinInput = 0.001f;

    /// <summary>Minimum length of the input direction with which a unit can count as blocked.</summary>
    private const float MinBlockedInput = 0.3f;

    /// <summary>A unit that has moved by this distance, in units, is not blocked.</summary>
    private const float MinProgress = 0.5f;

    /// <summary>Position of the unit when it was last not blocked.</summary>
    private Vector3 lastPosition;

    public CharacterMotorComponent() => Subscribe(EntityEvent.ActionOnTeleport, StandStill);

    /// <summary>Direction in which to walk, at full speed from a length of 1 on. Set by the player's input or by the behaviour tree.</summary>
    public Vector3 InputDirection { get; set; }

    /// <summary>Direction in which the unit is trying to walk, at most 1 long; zero when it stands.</summary>
    public Vector3 MoveDirection { get; private set; }

    public Vector3 Velocity { get; private set; }

    /// <summary>Seconds for which walls or other units have kept this one from moving on.</summary>
    public float BlockedTime { get; private set; }

    public float VerticalSpeed => Velocity.Y;

    public EControllerState ControllerState { get; private set; }

    /// <summary><see cref="MoveDirection"/> relative to the unit: x is to its right, z is ahead.</summary>
    public Vector3 LocalMoveDirection => Owner is null ? default : Owner.Transform.InverseTransformDirection(MoveDirection);

    public override void Detach()
    {
        StandStill();
        ControllerState = EControllerState.Grounded;
        base.Detach();
    }

    public void Tick(float step)
    {
        if (Owner is not { ActionControl: { } action, PhysicsBody: { } body } owner) return;
        if (owner.MotionLocked)
        {
            body.SetVelocity(default);
            return;
        }
        if (ControllerState == EControllerState.Falling)
        {
            ControllerState = EControllerState.Grounded;
            owner.RaiseLand();
        }

        MoveDirection = InputDirection.LengthSquared() > 1 ? Vector3.Normalize(InputDirection) : InputDirection;
        UpdateBlockedTime(owner.Transform.Position, action.CanMove, step);
        var velocity = action.TakePush(step);
        if (action.CanMove && MoveDirection.Length() >= MinInput) velocity += MoveDirection * (owner.GetAttribute(EPA.MoveSpeed) * 0.001f);
        if (action.PositionCurve)
        {
            velocity += action.GetCurveVelocity(step);
            if (velocity.Y > 0) ControllerState = EControllerState.Falling;
        }
        if (action.CheckCollider && body.ProbeEnemiesAhead(velocity)) velocity = default;
        Velocity = velocity;
        body.SetVelocity(velocity * owner.UpdateSpeed);
    }

    private void UpdateBlockedTime(Vector3 position, bool canMove, float step)
    {
        if (canMove && MoveDirection.Length() >= MinBlockedInput && Vector3.Distance(position, lastPosition) < MinProgress) BlockedTime += step;
        else
        {
            lastPosition = position;
            BlockedTime = 0;
        }
    }

    private void StandStill()
    {
        InputDirection = default;
        MoveDirection = default;
        Velocity = default;
        BlockedTime = 0;
    }
}
