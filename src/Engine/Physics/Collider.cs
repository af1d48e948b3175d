using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

public enum ColliderShape
{
    Box,
    Sphere,

    /// <summary>Stands along y; one no higher than its width is a sphere.</summary>
    Capsule,

    /// <summary>The triangles of <see cref="Collider.Mesh"/>, for things that do not move by themselves.</summary>
    Mesh,
}

/// <summary>The shape in which an object is hit.</summary>
public sealed class Collider : Component
{
    private static int lastAge;

    private ColliderShape shape;
    private Vector3 size = Vector3.One, centre;
    private Mesh? mesh;
    private Solid? own;
    private (ColliderShape, Vector3, Mesh?, Vector3, Vector3, Quaternion) fitted;

    public ColliderShape Shape
    {
        get => shape;
        set
        {
            shape = value;
            Solid?.Refit();
        }
    }

    /// <summary>Width, height and depth.</summary>
    public Vector3 Size
    {
        get => size;
        set
        {
            size = value;
            Solid?.Refit();
        }
    }

    /// <summary>Its middle, seen from its object.</summary>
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

    /// <summary>Stops nobody, but notices who comes in.</summary>
    public bool Trigger { get; set; }

    /// <summary>Ground on which ways lead.</summary>
    public bool Walkable { get; set; }

    /// <summary>A box round it in the world.</summary>
    public (Vector3 Min, Vector3 Max) Bounds
    {
        get
        {
            var half = Vector3.Abs(Transform.TransformDirection(size * Transform.Scale with { Y = 0, Z = 0 }))
                + Vector3.Abs(Transform.TransformDirection(size * Transform.Scale with { X = 0, Z = 0 }))
                + Vector3.Abs(Transform.TransformDirection(size * Transform.Scale with { X = 0, Y = 0 }));
            var middle = Transform.TransformPoint(centre);
            return (middle - half / 2, middle + half / 2);
        }
    }

    /// <summary>What it moves with in the world; none while it is switched off.</summary>
    internal Solid? Solid { get; private set; }

    /// <summary>The older come first where nothing else decides.</summary>
    internal int Age { get; private set; }

    internal RigidBodyShape[] Parts { get; private set; } = [];

    protected internal override void WhenCreated() => Age = ++lastAge;

    protected internal override void WhenEnabled()
    {
        Physics.Colliders.Add(this);
        Join();
    }

    protected internal override void WhenDisabled()
    {
        Physics.Colliders.Remove(this);
        Solid?.Remove(this);
        Solid = null;
    }

    protected internal override void WhenDestroyed() => own?.Release();

    /// <summary>Moves with the nearest body above it, else stands by itself.</summary>
    internal void Join()
    {
        Solid?.Remove(this);
        Solid = Object.GetInParents<Body>()?.Solid ?? (own ??= new Solid(Transform, null));
        Solid.Add(this);
    }

    /// <summary>Its shapes for a place beside the middle of what it moves with; the old ones where nothing has changed.</summary>
    internal RigidBodyShape[] Fit(Vector3 place, Quaternion turn)
    {
        var fit = (shape, size, mesh, Transform.Scale, place, turn);
        if (fit == fitted && Parts.Length > 0) return Parts;
        fitted = fit;
        var scaled = Vector3.Max(Vector3.Abs(size * Transform.Scale), new Vector3(0.001f));
        if (shape == ColliderShape.Mesh) return Parts = Triangles(place, turn);
        RigidBodyShape part = shape switch
        {
            ColliderShape.Box => new BoxPart(this, scaled),
            ColliderShape.Capsule => new CapsulePart(this, scaled.X / 2, Math.Max(0, scaled.Y - scaled.X)),
            _ => new SpherePart(this, scaled.X / 2),
        };
        return Parts = [place == default && turn.IsIdentity ? part : new OffsetPart(this, part, place, turn)];
    }

    private RigidBodyShape[] Triangles(Vector3 place, Quaternion turn)
    {
        if (mesh is null)
        {
            Log.Error($"{this} has no mesh");
            return [];
        }
        var corners = Array.ConvertAll(mesh.Corners, corner => (JVector)(place + Vector3.Transform(corner.At * Transform.Scale, turn)));
        var triangles = new TriangleMesh(corners, mesh.Indices.AsSpan(0, mesh.PlainIndices), true);
        var parts = new RigidBodyShape[triangles.Indices.Length];
        for (var i = 0; i < parts.Length; i++) parts[i] = new TrianglePart(this, triangles, i);
        return parts;
    }
}
