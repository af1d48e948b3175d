/*
 * Each call of Notify searches the physics tree around the running colliders for overlaps, reduces
 * every hit to a pair of trigger and visiting solid, and compares the pairs with those of the call
 * before. Only new pairs lead to callbacks. These run after the search has ended, so a callback
 * can add or remove colliders without disturbing the loop over them.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.DataStructures;

namespace Engine;

/// <summary>Notifies both sides once when a collider enters a trigger, whether physics or code has moved it there.</summary>
internal static class TriggerEvents
{
    private static readonly List<IDynamicTreeProxy> Near = [];
    private static readonly List<(Collider Trigger, Collider Visitor)> Entered = [];
    private static HashSet<(Collider Trigger, Solid Visitor)> previous = [], current = [];

    public static void Notify()
    {
        (previous, current) = (current, previous);
        current.Clear();
        foreach (var collider in Physics.Colliders)
        {
            // A pair is found if either side passes this test, because the search from one
            // collider also meets those that handle no triggers.
            if (collider.IsRunning && (collider.Object.HandlesTriggers || collider.Solid!.Object.HandlesTriggers)) FindOverlaps(collider);
        }
        // Sorting by creation number makes the order of callbacks independent of the order in
        // which the tree returns its hits.
        Entered.Sort(static (one, other) =>
            (one.Trigger.CreationNumber, one.Visitor.CreationNumber).CompareTo((other.Trigger.CreationNumber, other.Visitor.CreationNumber)));
        foreach (var (trigger, visitor) in Entered)
        {
            if (trigger.IsRunning && visitor.IsRunning) Callbacks.Notify(trigger, visitor, static (one, other) => one.WhenTriggerEntered(other));
            // Tested again, because the first callback may have stopped or destroyed either
            // collider.
            if (trigger.IsRunning && visitor.IsRunning) Callbacks.Notify(visitor, trigger, static (one, other) => one.WhenTriggerEntered(other));
        }
        Entered.Clear();
    }

    public static void Reset()
    {
        previous.Clear();
        current.Clear();
    }

    private static void FindOverlaps(Collider collider)
    {
        foreach (var part in collider.Parts)
        {
            if (part.RigidBody is null) continue;
            var near = new CollectionSink<IDynamicTreeProxy>(Near);
            Physics.World.DynamicTree.Query(ref near, part.WorldBoundingBox);
            foreach (var proxy in Near)
            {
                if (Overlap(part, (RigidBodyShape)proxy)) AddPair(collider, ((IPart)proxy).Collider);
            }
            Near.Clear();
        }
    }

    private static void AddPair(Collider one, Collider other)
    {
        if (one.Solid == other.Solid || !other.IsRunning || !CollisionFilter.CanCollide(one, other)) return;
        if (!one.Trigger && !other.Trigger) return;
        // If both are triggers, the older one counts as entered by the other.
        var (trigger, visitor) = one.Trigger && (!other.Trigger || one.CreationNumber < other.CreationNumber) ? (one, other) : (other, one);
        // The visitor counts as a whole solid: if two of its colliders reach the trigger, the
        // second Add returns false and one entry remains. A pair missing for one call counts as
        // new when it returns.
        if (current.Add((trigger, visitor.Solid!)) && !previous.Contains((trigger, visitor.Solid!))) Entered.Add((trigger, visitor));
    }

    private static bool Overlap(RigidBodyShape one, RigidBodyShape other)
    {
        var a = one.RigidBody;
        var b = other.RigidBody;
        return a != b && NarrowPhase.Overlap(one, other, a.Orientation, b.Orientation, a.Position, b.Position);
    }
}
