using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.DataStructures;

namespace Engine;

/// <summary>Notifies both sides once when a collider enters a trigger, whether physics or code has moved it there.</summary>
internal static class TriggerEvents
{
    private static readonly List<IDynamicTreeProxy> Near = [];
    private static readonly List<(Collider Trigger, Collider Guest)> News = [];
    private static HashSet<(Collider Trigger, Solid Guest)> last = [], now = [];

    public static void Notify()
    {
        (last, now) = (now, last);
        now.Clear();
        foreach (var collider in Physics.Colliders)
        {
            if (collider.IsRunning && (collider.Object.HandlesTriggers || collider.Solid!.Object.HandlesTriggers)) LookRound(collider);
        }
        News.Sort(static (one, other) => (one.Trigger.Age, one.Guest.Age).CompareTo((other.Trigger.Age, other.Guest.Age)));
        foreach (var (trigger, guest) in News)
        {
            if (trigger.IsRunning && guest.IsRunning) Callbacks.Notify(trigger, guest, static (one, other) => one.WhenTriggerEntered(other));
            if (trigger.IsRunning && guest.IsRunning) Callbacks.Notify(guest, trigger, static (one, other) => one.WhenTriggerEntered(other));
        }
        News.Clear();
    }

    public static void Reset()
    {
        last.Clear();
        now.Clear();
    }

    private static void LookRound(Collider collider)
    {
        foreach (var part in collider.Parts)
        {
            if (part.RigidBody is null) continue;
            var near = new CollectionSink<IDynamicTreeProxy>(Near);
            Physics.World.DynamicTree.Query(ref near, part.WorldBoundingBox);
            foreach (var proxy in Near)
            {
                if (Overlap(part, (RigidBodyShape)proxy)) Note(collider, ((IPart)proxy).Collider);
            }
            Near.Clear();
        }
    }

    private static void Note(Collider one, Collider other)
    {
        if (one.Solid == other.Solid || !other.IsRunning || !CollisionFilter.CanCollide(one, other)) return;
        if (!one.Trigger && !other.Trigger) return;
        // Where both are triggers, the older one is the one that is entered.
        var (trigger, guest) = one.Trigger && (!other.Trigger || one.Age < other.Age) ? (one, other) : (other, one);
        if (now.Add((trigger, guest.Solid!)) && !last.Contains((trigger, guest.Solid!))) News.Add((trigger, guest));
    }

    private static bool Overlap(RigidBodyShape one, RigidBodyShape other)
    {
        var a = one.RigidBody;
        var b = other.RigidBody;
        return a != b && NarrowPhase.Overlap(one, other, a.Orientation, b.Orientation, a.Position, b.Position);
    }
}
