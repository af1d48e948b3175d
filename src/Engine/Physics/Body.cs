using Jitter2.Dynamics;

namespace Engine;

/// <summary>Lets an object be moved by velocity, and be stopped by what is in its way.</summary>
public sealed class Body : Component
{
    private const float LeastMass = 0.001f;

    /// <summary>How deep the physics library itself lets a body sink into a wall.</summary>
    private const float Leaning = 0.05f;

    private Solid? solid;
    private Footing footing;
    private Vector3 wayOut;
    private bool isKinematic;
    private (bool Moves, float Mass, bool FrozenRotation, bool Continuous) applied;

    /// <summary>A unit: it never tips over, slides along what stops it, and its height follows the ground.</summary>
    public bool Upright { get; set; }

    /// <summary>Stays at depth 0 and turns in the plane only.</summary>
    public bool Plane { get; set; }

    /// <summary>Stands still for the world; only code moves it.</summary>
    public bool Kinematic
    {
        get => isKinematic;
        set
        {
            isKinematic = value;
            if (value) (Velocity, AngularVelocity, footing) = (default, default, default);
            else solid?.Follow();
        }
    }

    /// <summary>Units per second. An upright body keeps to it until it is told another one.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Degrees per second about each axis.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>Decides who yields.</summary>
    public float Mass { get; set; } = 1;

    /// <summary>How much of the scene's gravity pulls it; an upright body falls by itself.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>The share of its speed that it loses in a second.</summary>
    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    public bool FrozenRotation { get; set; }

    /// <summary>Kept for those who ask; the world weighs a body by its shapes.</summary>
    public Vector3 CentreOfMass { get; set; }

    /// <summary>Never passes through anything, however fast it is.</summary>
    public bool Continuous { get; set; }

    /// <summary>Passes through heavier bodies all the same, even while <see cref="Continuous"/> is on.</summary>
    public bool Slips { get; set; }

    /// <summary>In the last step a wall had to hold it against somebody.</summary>
    public bool IsSqueezed { get; private set; }

    internal Solid Solid => solid ??= new Solid(Transform, this);

    /// <summary>Took part in the last step.</summary>
    internal bool IsMoving => applied.Moves;

    private bool Moves => !isKinematic && IsRunning && !Solid.IsParked;

    /// <summary>A blow: the lighter the body, the faster it flies.</summary>
    public void AddImpulse(Vector3 impulse) => Velocity += impulse / Math.Max(Mass, LeastMass);

    /// <summary>A force that acts for one step.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Clock.FixedStep);

    protected internal override void WhenCreated()
    {
        Physics.Bodies.Add(this);
        foreach (var collider in Object.GetAll<Collider>())
        {
            if (collider.Solid is { } other && other != Solid && other.Body is null) collider.Join();
        }
    }

    protected internal override void WhenDestroyed()
    {
        Physics.Bodies.Remove(this);
        if (!Object.IsDestroyed)
        {
            foreach (var collider in Solid.Colliders.ToArray()) collider.Join();
        }
        Solid.Release();
    }

    /// <summary>Spreads its mass over its shapes.</summary>
    internal void Weigh()
    {
        var weight = Math.Max(Mass, LeastMass);
        // Among units the difference counts twice: a hero does not shift a boss by a hair.
        Solid.Rigid.SetMassInertia(Upright ? weight * weight : weight);
        applied.Mass = Mass;
    }

    /// <summary>A wall holds whoever presses an upright body against it: between the two the world would let it sink in.</summary>
    /// <param name="way">Out of the wall.</param>
    /// <param name="depth">How far it is in there.</param>
    internal void LeaveWall(Vector3 way, float depth)
    {
        // In a corner two walls count, of two that lie in each other only one. Their order must not matter: a battle could not be played again.
        wayOut = Vector3.MaxMagnitude(wayOut, way * MathF.Max(0, depth - Leaning));
    }

    internal void BeforeStep(float seconds)
    {
        Apply();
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
            var place = (Vector3)rigid.Position + wayOut;
            (IsSqueezed, wayOut) = (wayOut != default, default);
            place.Y = footing.Next(place, Solid.HalfHeight, Velocity.Y, seconds);
            if (place != (Vector3)rigid.Position) rigid.Position = place;
        }
        else
        {
            (Velocity, AngularVelocity) = (rigid.Velocity, (Vector3)rigid.AngularVelocity * (180 / MathF.PI));
            if (Plane && rigid.Position.Z != 0) rigid.Position = (Vector3)rigid.Position with { Z = 0 };
        }
        Solid.GivePose();
    }

    private void Apply()
    {
        var wanted = (Moves, Mass, FrozenRotation, Continuous);
        if (wanted == applied) return;
        var rigid = Solid.Rigid;
        if (Mass != applied.Mass) Weigh();
        applied = wanted;
        rigid.MotionType = wanted.Moves ? MotionType.Dynamic : MotionType.Static;
        rigid.EnableCcd = Continuous;
        rigid.Friction = Upright ? 0 : 0.5f;
        // Never lock an axis of movement together with the rotation: under strong pressure the physics library then loses the body's position.
        rigid.AllowedMotion = Upright || FrozenRotation ? MotionAxes.Linear : Plane ? MotionAxes.PlaneXY : MotionAxes.All;
    }
}
