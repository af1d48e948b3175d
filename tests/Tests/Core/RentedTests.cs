using Client;
using Core;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>What the library holds ready for whoever needs it.</summary>
public sealed class RentedTests
{
    [Fact]
    public void Stacks_queues_and_sets_come_back_empty()
    {
        var (stack, queue, set) = (ZStack<string>.Rent(), ZQueue<string>.Rent(), ZHashSet<string>.Rent());
        foreach (var name in new[] { "a", "b", "a" })
        {
            stack.Push(name);
            queue.Enqueue(name);
            set.Add(name);
        }
        Assert.Equal(("a", "a", 2), (stack.Pop(), queue.Dequeue(), set.Count));
        Assert.Equal(["b", "a"], stack);
        Assert.Equal(["b", "a"], queue);
        ZStack<string>.Return(ref stack!);
        ZQueue<string>.Return(ref queue!);
        ZHashSet<string>.Return(ref set!);
        Assert.Equal((0, 0, 0), (ZStack<string>.Rent().Count, ZQueue<string>.Rent().Count, ZHashSet<string>.Rent().Count));
    }

    [Fact]
    public void Threads_that_ask_at_once_get_the_same_one()
    {
        var all = new Only[64];
        Parallel.For(0, all.Length, i => all[i] = ZSingleton<Only>.Instance);
        Assert.Single(all.Distinct());
    }

    [Fact]
    public void Things_are_placed_in_few_words()
    {
        Host.Reset();
        var (parent, child) = (new SceneObject("parent"), new SceneObject("child"));
        parent.SetPos(1, 2, 3);
        child.SetPos(4, 5, 6);
        child.SetParent(null as SceneObject, resetTrans: true);
        Assert.Equal(new Vector3(4, 5, 6), child.Transform.Position);
        child.SetParent(parent, resetTrans: true);
        Assert.Equal(new Vector3(1, 2, 3), child.Transform.Position);
        parent.SetLayerRecursive(3);
        Assert.Equal(3, child.Layer);
    }

    [Fact]
    public void No_entity_event_takes_a_listener_of_another_shape()
    {
        var told = "";
        new EventHandler2<int, string>((a, b) => told += a + b).Invoke(2, "b");
        new EventHandler4<int, int, int, int>((a, b, c, d) => told += a + b + c + d).Invoke(1, 1, 1, 1);
        new EventHandler5<int, int, int, int, int>(null).Invoke(1, 2, 3, 4, 5);
        Assert.Equal("2b4", told);
        Assert.All(Enum.GetValues<EntityEvent>(), id => Assert.False(EventSignatureCheck.IsValid(id, new EventHandler2<int, int>(null))));
    }

    private sealed class Only;
}
