using Jitter2.Dynamics;

namespace Engine;

/// <summary>A rigid body of the physics library: all colliders that move together, and the transform that they belong to.</summary>
internal sealed class Solid
{
    /// <summary>Poses closer than this count as equal: converting them back and forth rounds them.</summary>
    private const float Tolerance = 1e-5f;

    private readonly Transform transform;
    private readonly List<Collider> colliders = [];
    private readonly List<NonUnitPart> nonUnitParts = [];

    /// <summary>Position and rotation of the rigid body relative to the transform.</summary>
    private Vector3 middle;
    private Quaternion bodyRotation = Quaternion.Identity;

    private Vector3 fittedScale;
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
        transform.Moved += QueueMove;
        QueueMove();
    }

    /// <summary>The component that moves the rigid body; null for objects that stand still or are moved by code.</summary>
    public Body? Body { get; }

    public RigidBody Rigid { get; }

    public SceneObject Object => transform.Object;

    public IReadOnlyList<Collider> Colliders => colliders;

    /// <summary>Whether the object waits for its next use, see <see cref="Parking"/>. The rigid body then has no shapes.</summary>
    public bool IsParked { get; private set; }

    /// <summary>Distance from the middle down to the feet, in units.</summary>
    public float HalfHeight { get; private set; }

    /// <summary>Returns the collider whose shape took part in a contact.</summary>
    public Collider ColliderOf(ArbiterKey contact)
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
        RemoveShapes();
        Refit();
    }

    /// <summary>Marks the shapes as outdated. New ones are made before the next step or query.</summary>
    public void Refit()
    {
        isFitted = false;
        QueueMove();
    }

    /// <summary>Queues the rigid body to be moved to its transform before the next step or query.</summary>
    public void QueueMove()
    {
        // Units without a collider are not in the physics world: bullets, and units that wait in their pool.
        if (isQueued || (colliders.Count == 0 && Body is { Upright: true, Kinematic: true })) return;
        isQueued = true;
        Physics.Moved.Add(this);
    }

    public void Release()
    {
        transform.Moved -= QueueMove;
        // Marked as queued for good, so that nothing queues the removed rigid body again.
        isQueued = true;
        foreach (var part in nonUnitParts) part.Remove();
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
        var target = position + Vector3.Transform(middle, rotation);
        if (Vector3.DistanceSquared(Rigid.Position, target) > Tolerance * Tolerance) Rigid.Position = target;
        if (Body is { Upright: true }) return;
        var targetRotation = rotation * bodyRotation;
        if ((Rigid.Orientation - targetRotation).LengthSquared() > Tolerance * Tolerance) Rigid.Orientation = targetRotation;
        foreach (var part in nonUnitParts) part.Place();
    }

    /// <summary>Moves the transform to the rigid body.</summary>
    public void WriteTransform()
    {
        // Marked as queued meanwhile, so that this change of the transform does not queue the rigid body.
        isQueued = true;
        if (Body is { Upright: true })
        {
            transform.Position = Rigid.Position - Vector3.Transform(middle, transform.Rotation);
        }
        else
        {
            var rotation = Quaternion.Normalize(Rigid.Orientation * Quaternion.Inverse(bodyRotation));
            transform.SetPose(Rigid.Position - Vector3.Transform(middle, rotation), rotation);
            foreach (var part in nonUnitParts) part.Place();
        }
        // Read once, because a transform reports its next change only after that.
        _ = transform.Position;
        isQueued = false;
    }

    private void QueueMove(Transform moved) => QueueMove();

    private void Fit(bool isParked)
    {
        RemoveShapes();
        IsParked = isParked;
        isFitted = true;
        fittedScale = transform.Scale;
        if (isParked) return;
        middle = default;
        bodyRotation = Quaternion.Identity;
        if (colliders is [{ Shape: not ColliderShape.Mesh } single])
        {
            // A single collider lies exactly in the middle, which saves the physics library an offset.
            (middle, bodyRotation) = PoseOf(single);
            HalfHeight = single.Size.Y * single.Transform.Scale.Y / 2;
            AddShapes(single, default, Quaternion.Identity);
        }
        else
        {
            foreach (var collider in colliders) middle += PoseOf(collider).Position / colliders.Count;
            foreach (var collider in colliders)
            {
                var (position, rotation) = PoseOf(collider);
                AddShapes(collider, position - middle, rotation);
            }
        }
        Body?.UpdateMass();
    }

    private void AddShapes(Collider collider, Vector3 position, Quaternion rotation)
    {
        foreach (var part in collider.Fit(position, rotation))
        {
            Rigid.AddShape(part, MassInertiaUpdateMode.Preserve);
            if (Body is not { Upright: true }) nonUnitParts.Add(new NonUnitPart(part));
        }
    }

    private void RemoveShapes()
    {
        for (var i = Rigid.Shapes.Count - 1; i >= 0; i--) Rigid.RemoveShape(Rigid.Shapes[i], MassInertiaUpdateMode.Preserve);
        foreach (var part in nonUnitParts) part.Remove();
        nonUnitParts.Clear();
    }

    private (Vector3 Position, Quaternion Rotation) PoseOf(Collider collider)
    {
        if (collider.Transform == transform) return (collider.Centre * transform.Scale, Quaternion.Identity);
        var inverse = Quaternion.Inverse(transform.Rotation);
        var offset = collider.Transform.TransformPoint(collider.Centre) - transform.Position;
        return (Vector3.Transform(offset, inverse), inverse * collider.Transform.Rotation);
    }
}
