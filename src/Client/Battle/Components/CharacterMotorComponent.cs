namespace Client;

public enum EControllerState
{
    Grounded = 0,

    /// <summary>An action has lifted the unit in this step.</summary>
    Falling = 1,
}

/// <summary>Adds up what moves the unit, its own will, pushes and the way of its action, and gives it to the body.</summary>
public sealed class CharacterMotorComponent : EntityComponent, IUpdatable
{
    private const float LeastInput = 0.001f;

    /// <summary>Who wants to walk and stays within so little room is held up.</summary>
    private const float LeastInputOfWalkers = 0.3f, LeastWay = 0.5f;

    private Vector3 lastPlace;

    public CharacterMotorComponent() => Hear(EntityEvent.ActionOnTeleport, StandStill);

    /// <summary>Where to go: from a length of 1 on at full speed. Written by whoever steers the unit.</summary>
    public Vector3 InputDirection { get; set; }

    /// <summary>Where it wants to go; zero when it stands.</summary>
    public Vector3 MoveDirection { get; private set; }

    public Vector3 Velocity { get; private set; }

    /// <summary>Seconds for which walls or others have kept it from getting on.</summary>
    public float HeldUp { get; private set; }

    public float VerticalSpeed => Velocity.Y;

    public EControllerState ControllerState { get; private set; }

    /// <summary>Where it goes, seen from the unit: x to its right, z ahead.</summary>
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
        NoteProgress(owner.Transform.Position, action.CanMove, step);
        var velocity = action.TakePush(step);
        if (action.CanMove && MoveDirection.Length() >= LeastInput) velocity += MoveDirection * (owner.GetAttribute(EPA.MoveSpeed) * 0.001f);
        if (action.PositionCurve)
        {
            velocity += action.GetCurveVelocity(step);
            if (velocity.Y > 0) ControllerState = EControllerState.Falling;
        }
        if (action.CheckCollider && body.ProbeEnemiesAhead(velocity)) velocity = default;
        Velocity = velocity;
        body.SetVelocity(velocity * owner.UpdateSpeed);
    }

    private void NoteProgress(Vector3 place, bool canMove, float step)
    {
        if (canMove && MoveDirection.Length() >= LeastInputOfWalkers && Vector3.Distance(place, lastPlace) < LeastWay) HeldUp += step;
        else (lastPlace, HeldUp) = (place, 0);
    }

    private void StandStill() => (InputDirection, MoveDirection, Velocity, HeldUp) = (default, default, default, 0);
}
