using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A shape of the physics library that knows its collider.</summary>
internal interface IPart
{
    Collider Collider { get; }
}

internal sealed class BoxPart(Collider collider, Vector3 size) : BoxShape(size), IPart
{
    public Collider Collider => collider;
}

internal sealed class SpherePart(Collider collider, float radius) : SphereShape(radius), IPart
{
    public Collider Collider => collider;
}

internal sealed class CapsulePart(Collider collider, float radius, float length) : CapsuleShape(radius, length), IPart
{
    public Collider Collider => collider;
}

internal sealed class TrianglePart(Collider collider, TriangleMesh mesh, int index) : TriangleShape(mesh, index), IPart
{
    /// <summary>Share of its size by which a triangle is extended, so that no ray passes between two of them.</summary>
    private const float Seam = 1e-4f;

    public Collider Collider => collider;

    /// <summary>Rays hit the triangle from both sides, unlike in the base class. This is the Möller–Trumbore algorithm.</summary>
    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        normal = default;
        lambda = 0;
        var triangle = Mesh.Indices[Index];
        var a = Mesh.Vertices[triangle.IndexA];
        var ab = Mesh.Vertices[triangle.IndexB] - a;
        var ac = Mesh.Vertices[triangle.IndexC] - a;
        var p = JVector.Cross(direction, ac);
        var determinant = JVector.Dot(ab, p);
        if (determinant == 0) return false;
        var offset = origin - a;
        var u = JVector.Dot(offset, p) / determinant;
        var q = JVector.Cross(offset, ab);
        var v = JVector.Dot(direction, q) / determinant;
        if (u < -Seam || v < -Seam || u + v > 1 + Seam) return false;
        lambda = JVector.Dot(ac, q) / determinant;
        normal = JVector.Normalize(JVector.Cross(ab, ac)) * (determinant > 0 ? 1 : -1);
        return lambda >= 0;
    }
}

/// <summary>A shape that lies beside the middle of its rigid body.</summary>
internal sealed class OffsetPart(Collider collider, RigidBodyShape shape, Vector3 position, Quaternion rotation)
    : TransformedShape(shape, position, JMatrix.CreateFromQuaternion(rotation)), IPart
{
    public Collider Collider => collider;
}
