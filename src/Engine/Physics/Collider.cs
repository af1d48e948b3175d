using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

public enum ColliderShape
{
    Box,
    Sphere,

    /// <summary>Upright, along the y axis. A capsule that is no higher than wide is a sphere.</summary>
    Capsule,

    /// <summary>The triangles of <see cref="Collider.Mesh"/>, for objects that the physics does not move.</summary>
    Mesh,
}

/// <summary>The shape of an object for collisions, triggers and queries.</summary>
public sealed class Collider : Component
{
    private static int lastCreationNumber;

    private ColliderShape shape;
    private Vector3 size = Vector3.One, centre;
    private Mesh? mesh;
    private Solid? ownSolid;
    private (ColliderShape, Vector3, Mesh?, Vector3, Vector3, Quaternion) lastFit;

    public ColliderShape Shape
    {
        get => shape;
        set
        {
            shape = value;
            Solid?.Refit();
        }
    }

    /// <summary>Width, height and depth. Spheres use only the width, capsules width and height, meshes nothing.</summary>
    public Vector3 Size
    {
        get => size;
        set
        {
            size = value;
            Solid?.Refit();
        }
    }

    /// <summary>Centre of the shape in the local space of the object.</summary>
    public Vector3 Centre
    {
        get => centre;
        set
        {
            centre = value;
            Solid?.Refit();
        }
    }

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            Solid?.Refit();
        }
    }

    /// <summary>Whether the collider stops nothing, and only reports what enters it.</summary>
    public bool Trigger { get; set; }

    /// <summary>Whether the paths of units may lead over the collider.</summary>
    public bool Walkable { get; set; }

    /// <summary>The box around the collider, in world space. Calculated from <see cref="Size"/>, also for meshes.</summary>
    public (Vector3 Min, Vector3 Max) Bounds
    {
        get
        {
            var extent = Vector3.Abs(Transform.TransformDirection(size * Transform.Scale with { Y = 0, Z = 0 }))
                + Vector3.Abs(Transform.TransformDirection(size * Transform.Scale with { X = 0, Z = 0 }))
                + Vector3.Abs(Transform.TransformDirection(size * Transform.Scale with { X = 0, Y = 0 }));
            var middle = Transform.TransformPoint(centre);
            return (middle - extent / 2, middle + extent / 2);
        }
    }

    /// <summary>The rigid body that the collider is part of; null while the collider is disabled.</summary>
    internal Solid? Solid { get; private set; }

    /// <summary>Number in the order of creation. Where results are equal otherwise, the older collider, with the lower number, comes first.</summary>
    internal int CreationNumber { get; private set; }

    internal RigidBodyShape[] Parts { get; private set; } = [];

    protected internal override void WhenCreated() => CreationNumber = ++lastCreationNumber;

    protected internal override void WhenEnabled()
    {
        Physics.Colliders.Add(this);
        JoinNearestBody();
    }

    protected internal override void WhenDisabled()
    {
        Physics.Colliders.Remove(this);
        Solid?.Remove(this);
        Solid = null;
    }

    protected internal override void WhenDestroyed() => ownSolid?.Release();

    /// <summary>Adds the collider to the nearest body on its object or a parent, or else to a rigid body of its own.</summary>
    internal void JoinNearestBody()
    {
        Solid?.Remove(this);
        Solid = Object.GetInParents<Body>()?.Solid ?? (ownSolid ??= new Solid(Transform, body: null));
        Solid.Add(this);
    }

    /// <summary>Returns the shapes, positioned relative to the middle of the rigid body. New ones are made only when something has changed.</summary>
    internal RigidBodyShape[] Fit(Vector3 position, Quaternion rotation)
    {
        var fit = (shape, size, mesh, Transform.Scale, position, rotation);
        if (fit == lastFit && Parts.Length > 0) return Parts;
        lastFit = fit;
        var scaled = Vector3.Max(Vector3.Abs(size * Transform.Scale), new Vector3(0.001f));
        if (shape == ColliderShape.Mesh) return Parts = Triangles(position, rotation);
        RigidBodyShape part = shape switch
        {
            ColliderShape.Box => new BoxPart(this, scaled),
            ColliderShape.Capsule => new CapsulePart(this, scaled.X / 2, Math.Max(0, scaled.Y - scaled.X)),
            _ => new SpherePart(this, scaled.X / 2),
        };
        return Parts = [position == default && rotation.IsIdentity ? part : new OffsetPart(this, part, position, rotation)];
    }

    private RigidBodyShape[] Triangles(Vector3 position, Quaternion rotation)
    {
        if (mesh is null)
        {
            Log.Error($"{this} has no mesh");
            return [];
        }
        var vertices = Array.ConvertAll(mesh.Vertices, vertex => (JVector)(position + Vector3.Transform(vertex.Position * Transform.Scale, rotation)));
        var triangles = new TriangleMesh(vertices, mesh.Indices.AsSpan(0, mesh.PlainIndices), ignoreDegenerated: true);
        var parts = new RigidBodyShape[triangles.Indices.Length];
        for (var i = 0; i < parts.Length; i++) parts[i] = new TrianglePart(this, triangles, i);
        return parts;
    }
}
