using Jitter2.Dynamics;

namespace Engine;

/// <summary>A rigid body of the physics library: all colliders that move together, and the transform that they belong to.</summary>
internal sealed class Solid
{
    /// <summary>Poses closer than this count as equal: converting them back and forth rounds them.</summary>
    private const float Tolerance = 1e-5f;

    private readonly Transform transform;
    private readonly List<Collider> colliders = [];
    private readonly List<StandingPart> standing = [];
    private Vector3 middle, fittedScale;
    private Quaternion lean = Quaternion.Identity;
    private bool isQueued, isFitted;

    public Solid(Transform transform, Body? body)
    {
        this.transform = transform;
        Body = body;
        Rigid = Physics.World.CreateRigidBody();
        Rigid.Tag = this;
        Rigid.MotionType = MotionType.Static;
        Rigid.Damping = (0, 0);
        Rigid.AffectedByGravity = false;
        // The rougher of two bodies decides the friction: walls must have none, so that units slide along them.
        Rigid.Friction = 0;
        transform.Moved += Follow;
        Follow();
    }

    /// <summary>The component that moves it; null for objects that stand still or are moved by code.</summary>
    public Body? Body { get; }

    public RigidBody Rigid { get; }

    public SceneObject Object => transform.Object;

    public IReadOnlyList<Collider> Colliders => colliders;

    /// <summary>Whether it is out of the way until its next use, see <see cref="Parking"/>. It then has no shapes.</summary>
    public bool IsParked { get; private set; }

    /// <summary>Units from the middle down to the feet.</summary>
    public float HalfHeight { get; private set; }

    /// <summary>Returns the collider whose shape took part in a contact.</summary>
    public Collider Owner(ArbiterKey contact)
    {
        foreach (var part in Rigid.Shapes)
        {
            if (part.ShapeId == contact.Key1 || part.ShapeId == contact.Key2) return ((IPart)part).Collider;
        }
        return colliders[0];
    }

    public void Add(Collider collider)
    {
        colliders.Add(collider);
        Refit();
    }

    public void Remove(Collider collider)
    {
        colliders.Remove(collider);
        TakeOut();
        Refit();
    }

    /// <summary>Marks its shapes as outdated. New ones are made before the next step or query.</summary>
    public void Refit()
    {
        isFitted = false;
        Follow();
    }

    /// <summary>Queues it to be moved to its transform before the next step or query.</summary>
    public void Follow()
    {
        // Units without a collider are not in the physics world: bullets, and units that wait in their pool.
        if (isQueued || (colliders.Count == 0 && Body is { Upright: true, Kinematic: true })) return;
        isQueued = true;
        Physics.Moved.Add(this);
    }

    public void Release()
    {
        transform.Moved -= Follow;
        isQueued = true;
        foreach (var part in standing) part.TakeOut();
        Physics.World.Remove(Rigid);
    }

    /// <summary>Moves the rigid body to its transform.</summary>
    public void ReadTransform()
    {
        isQueued = false;
        if (transform.IsDestroyed || !Rigid.IsValid) return;
        var (position, rotation) = StepSmoothing.ExactPose(transform);
        var isParked = Parking.Holds(position);
        if (!isFitted || isParked != IsParked || transform.Scale != fittedScale) Fit(isParked);
        var at = position + Vector3.Transform(middle, rotation);
        if (Vector3.DistanceSquared(Rigid.Position, at) > Tolerance * Tolerance) Rigid.Position = at;
        if (Body is { Upright: true }) return;
        var facing = rotation * lean;
        if ((Rigid.Orientation - facing).LengthSquared() > Tolerance * Tolerance) Rigid.Orientation = facing;
        foreach (var part in standing) part.Place();
    }

    /// <summary>Moves the transform to the rigid body.</summary>
    public void WriteTransform()
    {
        isQueued = true;
        if (Body is { Upright: true })
        {
            transform.Position = Rigid.Position - Vector3.Transform(middle, transform.Rotation);
        }
        else
        {
            var rotation = Quaternion.Normalize(Rigid.Orientation * Quaternion.Inverse(lean));
            transform.SetPose(Rigid.Position - Vector3.Transform(middle, rotation), rotation);
            foreach (var part in standing) part.Place();
        }
        // Read once, because a transform reports its next change only after that.
        _ = transform.Position;
        isQueued = false;
    }

    private void Follow(Transform moved) => Follow();

    private void Fit(bool isParked)
    {
        TakeOut();
        IsParked = isParked;
        isFitted = true;
        fittedScale = transform.Scale;
        if (isParked) return;
        middle = default;
        lean = Quaternion.Identity;
        if (colliders is [{ Shape: not ColliderShape.Mesh } single])
        {
            // A single collider lies exactly in the middle, which saves the physics library an offset.
            (middle, lean) = PoseOf(single);
            HalfHeight = single.Size.Y * single.Transform.Scale.Y / 2;
            PutIn(single, default, Quaternion.Identity);
        }
        else
        {
            foreach (var collider in colliders) middle += PoseOf(collider).Position / colliders.Count;
            foreach (var collider in colliders)
            {
                var (position, rotation) = PoseOf(collider);
                PutIn(collider, position - middle, rotation);
            }
        }
        Body?.UpdateMass();
    }

    private void PutIn(Collider collider, Vector3 position, Quaternion rotation)
    {
        foreach (var part in collider.Fit(position, rotation))
        {
            Rigid.AddShape(part, MassInertiaUpdateMode.Preserve);
            if (Body is not { Upright: true }) standing.Add(new StandingPart(part));
        }
    }

    private void TakeOut()
    {
        for (var i = Rigid.Shapes.Count - 1; i >= 0; i--) Rigid.RemoveShape(Rigid.Shapes[i], MassInertiaUpdateMode.Preserve);
        foreach (var part in standing) part.TakeOut();
        standing.Clear();
    }

    private (Vector3 Position, Quaternion Rotation) PoseOf(Collider collider)
    {
        if (collider.Transform == transform) return (collider.Centre * transform.Scale, Quaternion.Identity);
        var inverse = Quaternion.Inverse(transform.Rotation);
        var offset = collider.Transform.TransformPoint(collider.Centre) - transform.Position;
        return (Vector3.Transform(offset, inverse), inverse * collider.Transform.Rotation);
    }
}
