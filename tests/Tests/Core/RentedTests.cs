/*
 * Makes sure that rented collections come back without leftovers, that stack and queue enumerators
 * restart differently, that sets compare by content, that a singleton is created once under
 * parallel access, and that scene objects and typed event handlers do what their short forms
 * promise. Collections are taken with Rent and given back with Return, which takes the variable by
 * reference. ReadAll also takes its enumerator by reference, so that the position it reached is
 * still there for the next check.
 */
using Client;
using Core;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Rented collections, singletons and small helpers of the Core library.</summary>
public sealed class RentedTests
{
    [Fact]
    public void Stacks_queues_and_sets_come_back_empty()
    {
        var stack = ZStack<string>.Rent();
        var queue = ZQueue<string>.Rent();
        var set = ZHashSet<string>.Rent();
        // The second "a" goes into the stack and the queue but not into the set, which ends with
        // two elements.
        foreach (var name in new[] { "a", "b", "a" })
        {
            stack.Push(name);
            queue.Enqueue(name);
            set.Add(name);
        }
        Assert.Equal(("a", "a", 2), (stack.Pop(), queue.Dequeue(), set.Count));
        // Pop took the last "a" and Dequeue the first. What is left reads the same in both,
        // because a stack is listed from its top and a queue from its front.
        Assert.Equal(["b", "a"], stack);
        Assert.Equal(["b", "a"], queue);
        ZStack<string>.Return(ref stack!);
        ZQueue<string>.Return(ref queue!);
        ZHashSet<string>.Return(ref set!);
        Assert.Equal((0, 0, 0), (ZStack<string>.Rent().Count, ZQueue<string>.Rent().Count, ZHashSet<string>.Rent().Count));
    }

    [Fact]
    public void Enumerators_of_stacks_and_queues_begin_and_end_in_their_own_ways()
    {
        var stack = ZStack<int>.Rent();
        var queue = ZQueue<int>.Rent();
        for (var i = 1; i <= 3; i++)
        {
            stack.Push(i);
            queue.Enqueue(i);
        }
        var stackEnumerator = stack.GetEnumerator();
        // Current throws before the first MoveNext and after the last. The lambda captures the
        // variable itself, so the second check sees the position that ReadAll left.
        Assert.Throws<InvalidOperationException>(() => stackEnumerator.Current);
        Assert.Equal([3, 2, 1], ReadAll(ref stackEnumerator));
        Assert.Throws<InvalidOperationException>(() => stackEnumerator.Current);
        stackEnumerator.Reset();
        Assert.Equal([3, 2, 1], ReadAll(ref stackEnumerator));

        var queueEnumerator = queue.GetEnumerator();
        // At its end the enumerator of a queue goes back to the start by itself, so a second read
        // needs no Reset. After Reset it yields nothing.
        Assert.Equal([1, 2, 3], ReadAll(ref queueEnumerator));
        Assert.Equal([1, 2, 3], ReadAll(ref queueEnumerator));
        queueEnumerator.Reset();
        Assert.Equal([], ReadAll(ref queueEnumerator));

        var copy = new int[5];
        stack.CopyTo(copy, 1);
        Assert.Equal([0, 3, 2, 1, 0], copy);
        queue.CopyTo(copy);
        Assert.Equal([1, 2, 3, 1, 0], copy);
        // Three elements from index 3 on would need a length of 6, but the array has 5.
        Assert.Throws<ArgumentOutOfRangeException>(() => stack.CopyTo(copy, 3));
    }

    [Fact]
    public void Sets_are_compared_by_their_elements()
    {
        var first = ZHashSet<string?>.Rent();
        var second = ZHashSet<string?>.Rent();
        first.UnionWith(["x", "a", null]);
        second.UnionWith([null, "a"]);
        var comparer = ZHashSet<string?>.CreateSetComparer();
        Assert.False(comparer.Equals(first, second) || comparer.Equals(first, null));
        first.Remove("x");
        Assert.True(comparer.Equals(first, second) && comparer.Equals(null, null));
        // The elements were added in different orders, which must not change the hash code.
        Assert.Equal(comparer.GetHashCode(first), comparer.GetHashCode(second));
        Assert.Equal(comparer, new HashSetEqualityComparer<string?>());
        Assert.NotEqual(comparer, new HashSetEqualityComparer<string?>(StringComparer.OrdinalIgnoreCase));
    }

    [Fact]
    public void Threads_that_create_a_singleton_at_once_get_the_same_object()
    {
        var all = new Only[64];
        // Each iteration writes its own slot, so the array needs no lock. A second instance would
        // show up in Distinct.
        Parallel.For(0, all.Length, i => all[i] = ZSingleton<Only>.Instance);
        Assert.Single(all.Distinct());
    }

    [Fact]
    public void Scene_objects_have_short_methods_to_place_them()
    {
        Host.Reset();
        var parent = new SceneObject("parent");
        var child = new SceneObject("child");
        parent.SetPos(1, 2, 3);
        child.SetPos(4, 5, 6);
        // Without a parent the position stays, although a reset is asked for. The cast tells the
        // compiler which overload is meant.
        child.SetParent(null as SceneObject, resetTrans: true);
        Assert.Equal(new Vector3(4, 5, 6), child.Transform.Position);
        child.SetParent(parent, resetTrans: true);
        Assert.Equal(new Vector3(1, 2, 3), child.Transform.Position);
        // Moves the child off its parent's origin, so that the next reset has something to clear
        // even though the parent stays the same.
        child.SetLocalPos(7);
        child.Transform.SetParent(parent.Transform, resetTrans: true);
        Assert.Equal(Vector3.Zero, child.Transform.LocalPosition);
        parent.SetLayerRecursive(3);
        Assert.Equal(3, child.Layer);
    }

    [Fact]
    public void No_entity_event_takes_a_listener_with_other_parameters()
    {
        var calls = "";
        new EventHandler2<int, string>((a, b) => calls += a + b).Invoke(2, "b");
        // The four numbers are added before they are joined to the text, hence "4" and not "1111".
        new EventHandler4<int, int, int, int>((a, b, c, d) => calls += a + b + c + d).Invoke(1, 1, 1, 1);
        new EventHandler5<int, int, int, int, int>(null).Invoke(1, 2, 3, 4, 5);
        Assert.Equal("2b4", calls);
        Assert.All(Enum.GetValues<EntityEvent>(), id => Assert.False(EventSignatureCheck.IsValid(id, new EventHandler2<int, int>(null))));
    }

    private static List<int> ReadAll<T>(ref T enumerator) where T : IEnumerator<int>
    {
        var values = new List<int>();
        while (enumerator.MoveNext()) values.Add(enumerator.Current);
        return values;
    }

    private sealed class Only;
}
