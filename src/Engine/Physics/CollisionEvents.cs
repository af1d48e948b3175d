using Jitter2.Dynamics;

namespace Engine;

/// <summary>Notifies two objects once when they begin to touch, and once when they no longer do.</summary>
internal static class CollisionEvents
{
    private static readonly List<Contact> Changed = [];
    private static Dictionary<(Solid, Solid), Contact> previous = [], current = [];

    public static void Notify()
    {
        (previous, current) = (current, previous);
        current.Clear();
        foreach (var collider in Physics.Colliders)
        {
            if (collider.Object.HandlesCollisions || collider.Solid!.Object.HandlesCollisions) Gather(collider.Solid!);
        }
        Notify(current, previous, static (component, contact) => component.WhenCollisionBegan(contact));
        Notify(previous, current, static (component, contact) => component.WhenCollisionEnded(contact));
    }

    public static void Reset()
    {
        previous.Clear();
        current.Clear();
    }

    private static void Gather(Solid solid)
    {
        foreach (var arbiter in solid.Rigid.Contacts)
        {
            if (arbiter.Handle.Data.UsageMask == 0) continue;
            var solid1 = (Solid)arbiter.Body1.Tag!;
            var solid2 = (Solid)arbiter.Body2.Tag!;
            if (!current.ContainsKey((solid1, solid2)) && !current.ContainsKey((solid2, solid1))) current[(solid1, solid2)] = Read(arbiter, solid1, solid2);
        }
    }

    private static Contact Read(Arbiter arbiter, Solid solid1, Solid solid2)
    {
        ref var data = ref arbiter.Handle.Data;
        // The lower bits mark the points that touch now, the upper ones those that did during the step.
        var used = data.UsageMask | data.UsageMask >> 4;
        var point = (used & 1) != 0 ? data.Contact0 : (used & 2) != 0 ? data.Contact1 : (used & 4) != 0 ? data.Contact2 : data.Contact3;
        return new Contact(solid1.ColliderOf(data.Key), solid2.ColliderOf(data.Key), arbiter.Body1.Position + point.RelativePosition1, -point.Normal);
    }

    /// <summary>Notifies both objects of each pair that is in the first dictionary, but not in the second.</summary>
    private static void Notify(
        Dictionary<(Solid, Solid), Contact> contacts, Dictionary<(Solid, Solid), Contact> others, Action<Component, Contact> callback)
    {
        foreach (var ((solid1, solid2), contact) in contacts)
        {
            if (!others.ContainsKey((solid1, solid2)) && !others.ContainsKey((solid2, solid1))) Changed.Add(contact);
        }
        Changed.Sort(static (one, other) =>
            (one.Own.CreationNumber, one.Other.CreationNumber).CompareTo((other.Own.CreationNumber, other.Other.CreationNumber)));
        foreach (var contact in Changed)
        {
            // The first callback may have disabled one of the two colliders: then the other side is not notified.
            if (AreBothRunning(contact)) Callbacks.Notify(contact.Own, contact, callback);
            if (AreBothRunning(contact)) Callbacks.Notify(contact.Other, new Contact(contact.Other, contact.Own, contact.Point, -contact.Normal), callback);
        }
        Changed.Clear();
    }

    private static bool AreBothRunning(Contact contact) => contact.Own.IsRunning && contact.Other.IsRunning;
}
