/*
 * Picks the pairs of shapes that may touch by layer, trigger flag and running state, then adjusts
 * their contacts. The first Filter drops pairs before contacts are computed; the second receives
 * the contacts of the rest. If either body is upright it rewrites the contact in place, otherwise
 * the library's triangle edge filter decides.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Who can run into whom, and how upright bodies do it.</summary>
internal sealed class Encounters : IBroadPhaseFilter, INarrowPhaseFilter
{
    private const int Games = 1 << Layers.GameGround | 1 << Layers.GamePlatform;
    private const int Units = 1 << Layers.Default | 1 << Layers.Hero | 1 << Layers.Monster;

    /// <summary>Bodies that fell into each other part over several steps, not with a bang.</summary>
    private const float DeepestPush = 0.5f;

    private readonly TriangleEdgeCollisionFilter edges = new();

    /// <summary>
    /// Reads only the first collider's row, so MetBy must stay symmetric or the order of a pair
    /// would matter.
    /// </summary>
    public static bool CanMeet(Collider one, Collider other) => (MetBy(one.Object.Layer) & 1 << other.Object.Layer) != 0;

    public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        var (one, other) = (((IPart)proxyA).Collider, ((IPart)proxyB).Collider);
        return !one.Trigger && !other.Trigger && CanMeet(one, other) && one.IsRunning && other.IsRunning;
    }

    /// <summary>Who stands upright is pushed sideways only: nobody climbs anybody in a crowd.</summary>
    public bool Filter(
        RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (!IsUpright(shapeA) && !IsUpright(shapeB))
            return edges.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration);
        var flat = MathF.Sqrt(normal.X * normal.X + normal.Z * normal.Z);
        // Nearly horizontal contacts keep their full depth.
        if (flat > 0.999f) return true;
        // A normal of (0.6, 0.8, 0) becomes (1, 0, 0); a nearly vertical one has no usable
        // sideways direction.
        normal = flat > 0.05f ? new JVector(normal.X / flat, 0, normal.Z / flat) : JVector.UnitX;
        penetration = Math.Min(penetration, DeepestPush);
        // The points must stay as far apart as the new depth says.
        pointB = pointA - normal * penetration;
        return true;
    }

    /// <summary>
    /// Needs a Solid in the Tag; without a Body it is not upright.
    /// </summary>
    private static bool IsUpright(RigidBodyShape shape) => ((Solid)shape.RigidBody!.Tag!).Body is { Upright: true };

    private static int MetBy(int layer) => layer switch
    {
        Layers.GameGround or Layers.GamePlatform => Masks.Everything,
        Layers.Default or Layers.Hero or Layers.Monster => Units | Masks.Walls | Games,
        Layers.Wall or Layers.Obstacle or Layers.Border => Units | Games,
        _ => Games,
    };
}
