using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A shape that belongs to no unit. Such shapes are also kept in a search tree of their own, so that rays which ignore units need not search through
/// a crowd.
/// </summary>
internal sealed class NonUnitPart(RigidBodyShape shape) : IDynamicTreeProxy, IRayCastable, IPart
{
    public static DynamicTree Tree { get; private set; } = NewTree();

    /// <summary>Set by the tree; below 0 while the shape is not in it.</summary>
    public int SetIndex { get; set; } = -1;

    /// <summary>Set and read by the tree alone.</summary>
    public int NodePtr { get; set; } = -1;

    public JVector Velocity => default;

    public JBoundingBox WorldBoundingBox => shape.WorldBoundingBox;

    public Collider Collider => ((IPart)shape).Collider;

    public static void Reset() => Tree = NewTree();

    public bool RayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda) =>
        shape.RayCast(origin, direction, out normal, out lambda);

    /// <summary>Adds the shape to the tree, or updates its position there.</summary>
    public void Place()
    {
        if (SetIndex < 0) Tree.AddProxy(this, active: false);
        else Tree.Update(this);
    }

    public void Remove()
    {
        if (SetIndex >= 0) Tree.RemoveProxy(this);
    }

    private static DynamicTree NewTree() => new(static (_, _) => false);
}
