/*
 * Tests the pooled collections ZList, ZDictionary, ZHashSet and ZRingList: who owns the elements,
 * how a list grows, what the untyped interfaces accept, and which changes end a running
 * enumeration. Ownership is checked with Ball objects, whose Returned counter shows how often each
 * went back to the pool. The enumeration tests for lists, dictionaries and sets take one step,
 * change the collection and look whether the next step throws. The ring list is different: its
 * loop has to survive changes.
 */
using System.Collections;
using Core;
using Xunit;

namespace Tests;

public sealed class CollectionTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so the counters are not shared between tests.
    /// </summary>
    private readonly Ball[] balls = [.. "abcdef".Select(name => new Ball { Name = name.ToString() })];

    [Fact]
    public void A_list_that_owns_its_elements_returns_each_to_the_pool_once()
    {
        // With recyclePooledObj the list owns its elements: whatever leaves it goes back to the
        // pool.
        var list = ZList<Ball>.Rent(8, recyclePooledObj: true);
        list.AddRange(balls);
        // Takes out a, then b and c, then e, which leaves d and f. The counters below stand in the
        // order a to f.
        list.RemoveAt(0);
        list.RemoveRange(0, 2);
        list.RemoveAll(ball => ball.Name == "e");
        Assert.Equal("df", string.Concat(list.Select(ball => ball.Name)));
        Assert.Equal([1, 1, 1, 0, 1, 0], balls.Select(ball => ball.Returned));
        // Nine places are more than enough for two elements, so it is the copying itself that is
        // refused.
        Assert.Throws<NotSupportedException>(() => list.CopyTo(new Ball[9]));

        // Returning the list returns d and f with it and sets the variable to null. The four
        // removed before must not be counted again.
        ZList<Ball>.Return(ref list!);

        Assert.Null(list);
        Assert.All(balls, ball => Assert.Equal(1, ball.Returned));
    }

    [Fact]
    public void A_list_grows_by_doubling_and_hands_out_its_array()
    {
        // The wish for 3 is raised to 8. The ninth element no longer fits and doubles that to 16.
        var list = ZList<int>.Rent(3);
        Assert.Equal(8, list.Capacity);
        for (var i = 0; i < 9; i++) list.Add(i);
        Assert.Equal(16, list.Capacity);
        // RawData is the list's own array and no copy, so the write shows in the list.
        list.RawData[4] = 44;
        Assert.Equal([0, 1, 2, 3, 44, 5, 6, 7, 8], list);
        // Index 9 lies within the capacity of 16 but not within the 9 elements: Count is the
        // limit.
        Assert.Throws<IndexOutOfRangeException>(() => list[9]);
        Assert.Throws<InvalidOperationException>(() => ZList<int>.Rent(0));
        Assert.Throws<NotSupportedException>(() => list.ToArray());
    }

    /// <summary>
    /// The flag tells whether the change ends an enumeration of 5, 3, 4. It depends on the overload
    /// as well as on the effect: Sort() ends it and Sort with a comparison does not, so a loop
    /// cannot rely on an exception to notice a change.
    /// </summary>
    public static TheoryData<string, Action<ZList<int>>, bool> Changes => new()
    {
        { "Add", list => list.Add(1), true },
        { "this[]", list => list[0] = 1, true },
        { "Remove", list => list.Remove(3), true },
        { "Remove of nothing", list => list.Remove(99), false },
        { "Sort", list => list.Sort(), true },
        { "Sort by comparison", list => list.Sort((a, b) => b - a), false },
        { "AddRange", list => list.AddRange([1, 2]), false },
        { "AddRange of a sequence", list => list.AddRange(Enumerable.Range(0, 2)), true },
        { "Capacity", list => list.Capacity = 100, false },
    };

    /// <summary>
    /// The cases hold delegates, which xUnit cannot serialise, so they are listed only when the
    /// test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Changes), DisableDiscoveryEnumeration = true)]
    public void Only_some_changes_of_a_list_end_its_enumeration(string name, Action<ZList<int>> change, bool ends)
    {
        var list = ZList<int>.Rent();
        list.AddRange([5, 3, 4]);
        var enumerator = list.GetEnumerator();
        enumerator.MoveNext();
        change(list);
        var failure = Record.Exception(() => enumerator.MoveNext());
        // The type test binds more tightly than ==, so ends is compared with whether the right
        // exception came. The name tells which case failed.
        Assert.True(ends == failure is InvalidOperationException, name);
    }

    [Fact]
    public void A_list_can_be_inserted_into_itself_and_searched()
    {
        var list = ZList<string>.Rent();
        list.AddRange(["a", "b", "c"]);
        // The list is inserted as it was before the call: a, then abc, then bc.
        list.InsertRange(1, list);
        Assert.Equal("aabcbc", string.Concat(list));
        Assert.Equal((2, 4, -1), (list.IndexOf("b"), list.LastIndexOf("b"), list.IndexOf("b", 5)));
        Assert.Equal(5, list.FindLastIndex(text => text == "c"));
        list.Sort();
        // Needs the sorted list a, a, b, b, c, c. The word bb would stand at index 4, before the
        // first c, and the complement of that index says that it was not found.
        Assert.Equal(~4, list.BinarySearch("bb"));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.FindIndex(7, _ => true));
        Assert.Throws<ArgumentOutOfRangeException>(() => ZList<string>.Rent().LastIndexOf("a", 0));
        list.AddRange(list);
        Assert.Equal("aabbccaabbcc", string.Concat(list));
    }

    [Fact]
    public void A_list_can_be_used_without_its_element_type()
    {
        IList list = ZList<int>.Rent();
        // Add returns the index of the new element.
        Assert.Equal((0, 1), (list.Add(5), list.Add(7)));
        list.Insert(0, 3);
        list[1] = 6;
        // A string is no int, so nothing is removed and the list stays 3, 6, 7. Searching and
        // removing treat a wrong type or null as not found, while Add throws.
        list.Remove("6");
        Assert.Equal((true, false, -1, 2), (list.Contains(6), list.Contains(null), list.IndexOf("7"), list.IndexOf(7)));
        Assert.Throws<ArrayTypeMismatchException>(() => list.Add("8"));
        Assert.Throws<ArrayTypeMismatchException>(() => list.CopyTo(new string[3], 0));
        Assert.Throws<ArgumentException>(() => list.CopyTo(new int[3, 3], 0));
        var copy = new int[4];
        list.CopyTo(copy, 1);
        Assert.Equal([0, 3, 6, 7], copy);
    }

    [Fact]
    public void A_dictionary_that_owns_its_values_returns_each_to_the_pool_once()
    {
        var map = ZDictionary<int, Ball>.Rent(8, recyclePooledObj: true);
        for (var i = 0; i < 4; i++) map.Add(i, balls[i]);
        // Overwriting counts as removal: ball 0 goes back, and ball 4 now belongs to the map.
        map[0] = balls[4];
        map.Remove(1);
        Assert.Equal([1, 1, 0, 0, 0], balls.Take(5).Select(ball => ball.Returned));
        ((IDictionary)map).Remove(2);
        ((ICollection<KeyValuePair<int, Ball>>)map).Remove(new(3, balls[3]));
        // The untyped and the pair interface must return the removed value too. Only ball 4 is
        // still in the map, and it goes back with the map below.
        Assert.Equal([1, 1, 1, 1, 0], balls.Take(5).Select(ball => ball.Returned));
        Assert.Throws<NotSupportedException>(() => map.CopyTo(new KeyValuePair<int, Ball>[9], 0));
        Assert.Throws<NotSupportedException>(() => map.Values.ToArray());

        ZDictionary<int, Ball>.Return(ref map!);
        Assert.All(balls.Take(5), ball => Assert.Equal(1, ball.Returned));
        Assert.Empty(ZDictionary<int, Ball>.Rent());
        Assert.Equal(StringComparer.OrdinalIgnoreCase, ZDictionary<string, int>.Rent(8, false, StringComparer.OrdinalIgnoreCase).Comparer);
        // A comparer belongs to a single renting: without one, the default is used.
        Assert.Equal(EqualityComparer<string>.Default, ZDictionary<string, int>.Rent().Comparer);
    }

    [Fact]
    public void A_dictionary_is_enumerated_in_the_order_of_its_additions()
    {
        var map = Map();
        // The removals make Clear work on a map that has already lost its keys. Afterwards the
        // order must be that of the new additions, neither sorted nor shaped by the old keys.
        foreach (var key in new[] { 1, 2, 3 }) map.Remove(key);
        map.Clear();
        foreach (var key in new[] { 6, 4, 5 }) map.Add(key, key);
        Assert.Equal([6, 4, 5], map.Keys);
    }

    [Fact]
    public void A_dictionary_can_be_used_without_its_types()
    {
        IDictionary map = Map();
        map[1] = 11;
        map.Add(4, 44);
        // The key "3" is no int, so key 3 stays. Reading with a missing or wrongly typed key gives
        // null, but writing with a wrong type throws.
        map.Remove("3");
        Assert.Equal((11, null, null, false), (map[1], map[9], map["1"], map.Contains("1")));
        Assert.Throws<ArrayTypeMismatchException>(() => map["5"] = 5);
        Assert.Throws<ArrayTypeMismatchException>(() => map.Add(5, "5"));
        var copy = new DictionaryEntry[5];
        map.CopyTo(copy, 1);
        // The copy starts at index 1, so the first entry stays empty and has a null key.
        Assert.Equal([null, 1, 2, 3, 4], copy.Select(entry => entry.Key));
    }

    /// <summary>
    /// Each case builds its collection only when its function is called. Here removing a key ends
    /// the enumeration, unlike in the Dictionary of current .NET. A call that removes nothing
    /// leaves it alive, but Clear ends it even for an empty set.
    /// </summary>
    public static TheoryData<string, Func<IEnumerator>, bool> OtherChanges => new()
    {
        { "another value", () => EnumerateAndChange(Map(), map => map.GetEnumerator(), map => map[3] = 9), true },
        { "a key removed", () => EnumerateAndChange(Map(), map => map.Keys.GetEnumerator(), map => map.Remove(3)), true },
        { "a key removed from under an old view", () => EnumerateAndChange(Map(), map => AfterChange(map, map.Keys).GetEnumerator(), map => map.Remove(3)), true },
        { "values cleared", () => EnumerateAndChange(Map(), map => map.Values.GetEnumerator(), map => map.Clear()), true },
        { "no key removed", () => EnumerateAndChange(Map(), map => map.GetEnumerator(), map => map.Remove(9)), false },
        { "an element removed", () => EnumerateAndChange(Set(1, 2, 3), set => set.GetEnumerator(), set => set.Remove(3)), true },
        { "some elements removed", () => EnumerateAndChange(Set(1, 2, 3), set => set.GetEnumerator(), set => set.RemoveWhere(i => i > 1)), true },
        { "elements of another set removed", () => EnumerateAndChange(Set(0, 2, 3), set => set.GetEnumerator(), set => set.ExceptWith([3])), true },
        { "no element removed", () => EnumerateAndChange(Set(1, 2, 3), set => set.GetEnumerator(), set => set.IntersectWith([3, 2, 1])), false },
        { "an empty set cleared", () => EnumerateAndChange(Set(), set => set.GetEnumerator(), set => set.Clear()), true },
    };

    [Theory]
    [MemberData(nameof(OtherChanges), DisableDiscoveryEnumeration = true)]
    public void Only_real_changes_of_a_dictionary_or_set_end_its_enumeration(string name, Func<IEnumerator> begin, bool ends) =>
        Assert.True(ends == Record.Exception(() => begin().MoveNext()) is InvalidOperationException, name);

    [Fact]
    public void A_ring_list_can_be_changed_while_it_is_enumerated()
    {
        var ring = ZRingList<string>.Rent();
        var other = ZRingList<string>.Rent();
        var nodes = "abcd".Select(name => ring.AddTail(name.ToString())).ToArray();
        var visited = "";
        foreach (var name in ring)
        {
            visited += name;
            // Node b is recycled before the loop reaches it, so it is never visited.
            if (name == "a")
            {
                ((IObjPooled)nodes[1]).Recycle();
                ring.AddTail("e");
            }
            if (name == "d")
            {
                // The current node moves to another list. The loop must not follow it there.
                nodes[3].Remove();
                other.PushBack(nodes[3]);
                other.AddTail("x");
            }
        }
        // The loop ends at d, because that node left the ring during its own step. So e is not
        // visited, although it is in the ring.
        Assert.Equal("acd", visited);
        Assert.Equal("ace", string.Concat(ring));
        Assert.Equal((3, 2), (ring.Count, other.Count));
        // Despite the name, there is no way from the last node to the first, so a walk by Next
        // ends.
        Assert.Null(ring.Next(ring.Back));
    }

    private static ZDictionary<int, int> Map()
    {
        var map = ZDictionary<int, int>.Rent();
        for (var i = 1; i <= 3; i++) map.Add(i, i);
        return map;
    }

    private static ZHashSet<int> Set(params int[] items)
    {
        var set = ZHashSet<int>.Rent();
        set.UnionWith(items);
        return set;
    }

    /// <summary>
    /// The caller's argument map.Keys is evaluated before the removal, so the view is older than
    /// the change, while its enumerator is made after it.
    /// </summary>
    private static T AfterChange<T>(ZDictionary<int, int> map, T view)
    {
        map.Remove(1);
        return view;
    }

    /// <summary>Returns an enumerator that has taken its first step before its collection changes.</summary>
    private static IEnumerator EnumerateAndChange<T>(T collection, Func<T, IEnumerator> begin, Action<T> change)
    {
        var enumerator = begin(collection);
        // Without this step the change would come before the enumeration has begun.
        enumerator.MoveNext();
        change(collection);
        return enumerator;
    }
}
