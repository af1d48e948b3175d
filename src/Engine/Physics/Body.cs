using Jitter2.Dynamics;

namespace Engine;

/// <summary>Moves an object by velocity, and lets other colliders stop it.</summary>
public sealed class Body : Component
{
    private const float MinMass = 0.001f;

    /// <summary>Depth, in units, to which the physics library lets a body sink into a wall. Only what exceeds this depth is corrected here.</summary>
    private const float AllowedPenetration = 0.05f;

    private Solid? solid;
    private VerticalMotion verticalMotion;
    private Vector3 pushOut;
    private bool isKinematic;

    /// <summary>Settings that the rigid body of the physics library has now.</summary>
    private (bool Moves, float Mass, bool FrozenRotation, bool Continuous) applied;

    /// <summary>Whether this is a unit: it never tips over, slides along obstacles, and its height follows the ground.</summary>
    public bool Upright { get; set; }

    /// <summary>For 2D scenes: keeps z at 0 and rotates about the z axis only.</summary>
    public bool Plane { get; set; }

    /// <summary>Whether only code moves the body. For the physics it then stands still.</summary>
    public bool Kinematic
    {
        get => isKinematic;
        set
        {
            isKinematic = value;
            if (value)
            {
                Velocity = default;
                AngularVelocity = default;
                verticalMotion = default;
            }
            // The physics continues from where code has moved the body.
            else solid?.QueueMove();
        }
    }

    /// <summary>Units per second. Collisions change the velocity, except that of an upright body, which keeps the value that was set.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Degrees per second about each axis.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>The lighter of two bodies gives way.</summary>
    public float Mass { get; set; } = 1;

    /// <summary>Factor for the scene's gravity. Upright bodies ignore it and fall by a rule of their own.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>Share of its speed that the body loses per second.</summary>
    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    public bool FrozenRotation { get; set; }

    /// <summary>Only stored. The physics uses the middle of the colliders.</summary>
    public Vector3 CentreOfMass { get; set; }

    /// <summary>Whether collisions between two steps are found too, so that the body never passes through anything, however fast it is.</summary>
    public bool Continuous { get; set; }

    /// <summary>Whether the body passes through heavier units.</summary>
    public bool PassesHeavierUnits { get; set; }

    /// <summary>Whether another body pressed this one so far into a wall in the last step that it had to be pushed out again.</summary>
    public bool IsSqueezed { get; private set; }

    internal Solid Solid => solid ??= new Solid(Transform, this);

    /// <summary>Whether the last step could move the body.</summary>
    internal bool WasMovable => applied.Moves;

    private bool Moves => !isKinematic && IsRunning && !Solid.IsParked;

    /// <summary>Changes the velocity at once: the lighter the body, the more.</summary>
    public void AddImpulse(Vector3 impulse) => Velocity += impulse / Math.Max(Mass, MinMass);

    /// <summary>Applies a force for the length of one step.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Clock.FixedStep);

    protected internal override void WhenCreated()
    {
        Physics.Bodies.Add(this);
        foreach (var collider in Object.GetAll<Collider>())
        {
            // Until now the collider has had a rigid body of its own.
            if (collider.Solid is { } other && other != Solid && other.Body is null) collider.JoinNearestBody();
        }
    }

    protected internal override void WhenDestroyed()
    {
        Physics.Bodies.Remove(this);
        if (!Object.IsDestroyed)
        {
            foreach (var collider in Solid.Colliders.ToArray()) collider.JoinNearestBody();
        }
        Solid.Release();
    }

    /// <summary>Passes the mass on to the physics library, which spreads it over the shapes.</summary>
    internal void UpdateMass()
    {
        var weight = Math.Max(Mass, MinMass);
        // Squared, so that the heavier of two units hardly moves at all: a hero must not push a boss.
        Solid.Rigid.SetMassInertia(Upright ? weight * weight : weight);
        applied.Mass = Mass;
        // The physics library repeats the forces of the last step. Those between heavy bodies would throw a light one out of the arena.
        Solid.Rigid.ClearContactCache();
    }

    /// <summary>Pushes an upright body out of a wall after the step. The physics library lets the body sink in when another unit presses against it.</summary>
    /// <param name="direction">Direction out of the wall.</param>
    /// <param name="depth">Depth to which the body has sunk in, in units.</param>
    internal void LeaveWall(Vector3 direction, float depth)
    {
        // Keeps the larger value of each axis: both walls of a corner count, but only one of two that overlap. The order of the calls must not
        // matter, or the same battle would not run the same way twice.
        pushOut = Vector3.MaxMagnitude(pushOut, direction * MathF.Max(0, depth - AllowedPenetration));
    }

    internal void BeforeStep(float seconds)
    {
        ApplySettings();
        if (!applied.Moves) return;
        if (Upright)
        {
            Solid.Rigid.Velocity = Velocity with { Y = 0 };
            return;
        }
        Velocity = (Velocity + Physics.Gravity * (GravityScale * seconds)) * Math.Max(0, 1 - Drag * seconds);
        AngularVelocity *= Math.Max(0, 1 - AngularDrag * seconds);
        Solid.Rigid.Velocity = Velocity;
        Solid.Rigid.AngularVelocity = AngularVelocity * (MathF.PI / 180);
    }

    internal void AfterStep(float seconds)
    {
        if (!applied.Moves) return;
        var rigid = Solid.Rigid;
        if (Upright)
        {
            var position = (Vector3)rigid.Position + pushOut;
            IsSqueezed = pushOut != default;
            pushOut = default;
            position.Y = verticalMotion.Next(position, Solid.HalfHeight, Velocity.Y, seconds);
            if (position != (Vector3)rigid.Position) rigid.Position = position;
        }
        else
        {
            (Velocity, AngularVelocity) = (rigid.Velocity, (Vector3)rigid.AngularVelocity * (180 / MathF.PI));
            if (Plane && rigid.Position.Z != 0) rigid.Position = (Vector3)rigid.Position with { Z = 0 };
        }
        Solid.WriteTransform();
    }

    private void ApplySettings()
    {
        var settings = (Moves, Mass, FrozenRotation, Continuous);
        if (settings == applied) return;
        var rigid = Solid.Rigid;
        if (Mass != applied.Mass) UpdateMass();
        applied = settings;
        rigid.MotionType = settings.Moves ? MotionType.Dynamic : MotionType.Static;
        rigid.EnableCcd = Continuous;
        rigid.Friction = Upright ? 0 : 0.5f;
        // Never lock an axis of movement together with the rotation: under strong pressure the physics library then loses the body's position.
        rigid.AllowedMotion = Upright || FrozenRotation ? MotionAxes.Linear : Plane ? MotionAxes.PlaneXY : MotionAxes.All;
    }
}
