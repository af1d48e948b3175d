using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Decides which colliders collide, and computes the contacts of upright bodies.</summary>
internal sealed class CollisionFilter : IBroadPhaseFilter, INarrowPhaseFilter
{
    /// <summary>Layers of the mini-games.</summary>
    private const int MiniGames = 1 << Layers.GameGround | 1 << Layers.GamePlatform;

    /// <summary>Largest overlap, in units, that counts in one step: bodies that are deep inside each other are pushed apart slowly, not with a jump.</summary>
    private const float MaxOverlap = 0.5f;

    /// <summary>If the horizontal part of a normal is smaller than this, one unit stands on the other's head. Both are then pushed apart along x.</summary>
    private const float MinHorizontal = 0.05f;

    /// <summary>Keeps bodies that slide over a mesh from catching on the edges between its triangles.</summary>
    private readonly TriangleEdgeCollisionFilter edges = new();

    public static bool CanCollide(Collider one, Collider other) => (MaskFor(one.Object.Layer) & 1 << other.Object.Layer) != 0;

    public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        var colliderA = ((IPart)proxyA).Collider;
        var colliderB = ((IPart)proxyB).Collider;
        if (colliderA.Trigger || colliderB.Trigger || !CanCollide(colliderA, colliderB) || !colliderA.IsRunning || !colliderB.IsRunning) return false;
        if (proxyA is not CapsulePart unitA || proxyB is not CapsulePart unitB) return true;
        if (PassesThrough(unitA, unitB) || PassesThrough(unitB, unitA)) return false;
        if (!IsSimpleUnit(unitA) || !IsSimpleUnit(unitB)) return true;
        if (unitA.ShapeId < unitB.ShapeId) AddUnitContact(unitA, unitB);
        else AddUnitContact(unitB, unitA);
        return false;
    }

    /// <summary>Makes the contacts of upright bodies horizontal: units only push each other sideways, and never climb onto each other in a crowd.</summary>
    public bool Filter(
        RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (!IsUpright(shapeA) && !IsUpright(shapeB))
            return edges.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration);
        const float almostOne = 0.999f;
        var horizontal = MathF.Sqrt(normal.X * normal.X + normal.Z * normal.Z);
        if (horizontal <= almostOne)
        {
            normal = horizontal > MinHorizontal ? new JVector(normal.X / horizontal, 0, normal.Z / horizontal) : JVector.UnitX;
            penetration = Math.Min(penetration, MaxOverlap);
            pointB = pointA - normal * penetration;
        }
        if (BodyOf(shapeB) is null) BodyOf(shapeA)?.LeaveWall(-normal, penetration);
        else if (BodyOf(shapeA) is null) BodyOf(shapeB)?.LeaveWall(normal, penetration);
        return true;
    }

    /// <summary>
    /// Adds the contact of two units. Both stand upright, so the contact follows from their positions; the physics library would need long to find it in a
    /// dense crowd.
    /// </summary>
    private static void AddUnitContact(CapsulePart unitA, CapsulePart unitB)
    {
        var bodyA = unitA.RigidBody;
        var bodyB = unitB.RigidBody;
        var offset = (Vector3)bodyB.Position - bodyA.Position;
        var vertical = Math.Max(0, Math.Abs(offset.Y) - (unitA.Length + unitB.Length) / 2);
        var horizontal = MathF.Sqrt(offset.X * offset.X + offset.Z * offset.Z);
        var distance = MathF.Sqrt(horizontal * horizontal + vertical * vertical);
        var depth = unitA.Radius + unitB.Radius - distance;
        if (depth <= 0) return;
        var normal = Vector3.UnitX;
        if (horizontal > MinHorizontal * distance) normal = new Vector3(offset.X, 0, offset.Z) / horizontal;
        else depth = Math.Min(depth, MaxOverlap);
        var point = bodyA.Position + normal * unitA.Radius;
        // Written directly, because the library's own method locks each contact against other threads, and a step has only one.
        Physics.World.GetOrCreateArbiter(unitA.ShapeId, unitB.ShapeId, bodyA, bodyB, out var pair);
        ref var contact = ref pair.Handle.Data;
        contact.ResetMode();
        contact.AddContact(point, point - normal * depth, normal);
    }

    /// <summary>Whether <see cref="AddUnitContact"/> can handle the unit. The continuous collisions of heroes and bosses need the physics library.</summary>
    private static bool IsSimpleUnit(CapsulePart part) => IsUpright(part) && !part.RigidBody.EnableCcd;

    private static bool PassesThrough(CapsulePart one, CapsulePart other) =>
        BodyOf(one) is { PassesHeavierUnits: true } body && BodyOf(other)?.Mass > body.Mass;

    private static bool IsUpright(RigidBodyShape shape) => BodyOf(shape) is { Upright: true };

    private static Body? BodyOf(RigidBodyShape shape) => ((Solid)shape.RigidBody!.Tag!).Body;

    private static int MaskFor(int layer) => layer switch
    {
        Layers.GameGround or Layers.GamePlatform => LayerMasks.Everything,
        Layers.Default or Layers.Hero or Layers.Monster => LayerMasks.Units | LayerMasks.Walls | MiniGames,
        Layers.Wall or Layers.Obstacle or Layers.Border => LayerMasks.Units | MiniGames,
        _ => MiniGames,
    };
}
