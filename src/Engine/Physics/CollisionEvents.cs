using Jitter2.Dynamics;

namespace Engine;

/// <summary>Notifies two objects once when they begin to touch, and once when they part.</summary>
internal static class CollisionEvents
{
    private static readonly List<Contact> News = [];
    private static Dictionary<(Solid, Solid), Contact> last = [], now = [];

    public static void Notify()
    {
        (last, now) = (now, last);
        now.Clear();
        foreach (var collider in Physics.Colliders)
        {
            if (collider.Object.HandlesCollisions || collider.Solid!.Object.HandlesCollisions) Gather(collider.Solid!);
        }
        Notify(now, last, static (component, contact) => component.WhenCollisionBegan(contact));
        Notify(last, now, static (component, contact) => component.WhenCollisionEnded(contact));
    }

    public static void Reset()
    {
        last.Clear();
        now.Clear();
    }

    private static void Gather(Solid solid)
    {
        foreach (var arbiter in solid.Rigid.Contacts)
        {
            if (arbiter.Handle.Data.UsageMask == 0) continue;
            var one = (Solid)arbiter.Body1.Tag!;
            var other = (Solid)arbiter.Body2.Tag!;
            if (!now.ContainsKey((one, other)) && !now.ContainsKey((other, one))) now[(one, other)] = Read(arbiter, one, other);
        }
    }

    private static Contact Read(Arbiter arbiter, Solid one, Solid other)
    {
        ref var data = ref arbiter.Handle.Data;
        // The lower bits mark the points that touch now, the upper ones those that did during the step.
        var used = data.UsageMask | data.UsageMask >> 4;
        var point = (used & 1) != 0 ? data.Contact0 : (used & 2) != 0 ? data.Contact1 : (used & 4) != 0 ? data.Contact2 : data.Contact3;
        return new Contact(one.Owner(data.Key), other.Owner(data.Key), arbiter.Body1.Position + point.RelativePosition1, -point.Normal);
    }

    /// <summary>Notifies both sides of each pair that is only in the first of the two lists.</summary>
    private static void Notify(
        Dictionary<(Solid, Solid), Contact> these, Dictionary<(Solid, Solid), Contact> known, Action<Component, Contact> callback)
    {
        foreach (var (pair, contact) in these)
        {
            if (!known.ContainsKey(pair) && !known.ContainsKey((pair.Item2, pair.Item1))) News.Add(contact);
        }
        News.Sort(static (one, other) => (one.Own.Age, one.Other.Age).CompareTo((other.Own.Age, other.Other.Age)));
        foreach (var contact in News)
        {
            // The first callback may have disabled one of the two: then the other side is not notified.
            if (Stands(contact)) Callbacks.Notify(contact.Own, contact, callback);
            if (Stands(contact)) Callbacks.Notify(contact.Other, new Contact(contact.Other, contact.Own, contact.Point, -contact.Normal), callback);
        }
        News.Clear();
    }

    private static bool Stands(Contact contact) => contact.Own.IsRunning && contact.Other.IsRunning;
}
