/*
 * Times the project's pooled list, map, ring and object pool against their .NET counterparts, and
 * counts the bytes their use allocates. The static collections are set up once and shared by all
 * runs, so each method must leave them as the next run expects them. Ratio methods come in pairs
 * that do the same work on both sides; a change to one belongs in the other too. The allocation
 * methods rent and return within one run, so that later runs can reuse what the warm-up left in
 * the pools.
 */
using Core;

namespace Benchmarks;

/// <summary>Compares the pooled collections with those of .NET. They must not be noticeably slower, and must not allocate memory.</summary>
public static class CoreBenchmarks
{
    private const int Count = 1000;

    private static readonly ZList<int> OurList = ZList<int>.Rent(Count);
    private static readonly List<int> TheirList = new(Count);
    private static readonly ZDictionary<int, int> OurMap = ZDictionary<int, int>.Rent(Count);
    private static readonly Dictionary<int, int> TheirMap = new(Count);
    private static readonly ZRingList<Thing> OurRing = ZRingList<Thing>.Rent();
    private static readonly LinkedList<Thing> TheirRing = [];
    private static readonly Queue<Thing> TheirPool = new();

    /// <summary>
    /// Takes up every value read, so that the compiler cannot drop the loops as useless work.
    /// </summary>
    private static long sum;

    /// <summary>
    /// Rings are only walked later, so they are filled here once. One thing is enough for the
    /// queue, because each turn of RentTheirs puts it back before the next Dequeue, which would
    /// throw on an empty queue.
    /// </summary>
    static CoreBenchmarks()
    {
        for (var i = 0; i < Count; i++)
        {
            OurRing.AddTail(new Thing());
            TheirRing.AddLast(new Thing());
        }
        TheirPool.Enqueue(new Thing());
    }

    /// <summary>
    /// Measure.Ratio divides the first action's time by the second's, so ours comes first and 1.2
    /// permits 20 percent more time.
    /// </summary>
    public static Benchmark[] All =>
    [
        new("ZList/List", "x", 1.2, () => Measure.Ratio(FillOurList, FillTheirList)),
        new("ZDictionary/Dictionary", "x", 1.2, () => Measure.Ratio(FillOurMap, FillTheirMap)),
        new("ZRingList/LinkedList", "x", 1.2, () => Measure.Ratio(WalkOurRing, WalkTheirRing)),
        new("ZObjectPool/locked-Queue", "x", 1.2, () => Measure.Ratio(RentOurs, RentTheirs)),
        new("ZList-allocation", "B", 0, () => Measure.Bytes(RentLists)),
        new("ZDictionary-allocation", "B", 0, () => Measure.Bytes(RentMaps)),
        new("ZRingList-allocation", "B", 0, () => Measure.Bytes(RentRings)),
        new("ZObjectPool-allocation", "B", 0, () => Measure.Bytes(RentOurs)),
    ];

    /// <summary>
    /// Reads by index and by enumerator, as both are common: each pass adds 0 to 999, or 499,500.
    /// </summary>
    private static void FillOurList()
    {
        OurList.Clear();
        for (var i = 0; i < Count; i++) OurList.Add(i);
        for (var i = 0; i < OurList.Count; i++) sum += OurList[i];
        foreach (var number in OurList) sum += number;
    }

    private static void FillTheirList()
    {
        TheirList.Clear();
        for (var i = 0; i < Count; i++) TheirList.Add(i);
        for (var i = 0; i < TheirList.Count; i++) sum += TheirList[i];
        foreach (var number in TheirList) sum += number;
    }

    /// <summary>
    /// Keys are multiples of 7, from 0 to 6993, so they are not simply consecutive. Removing them
    /// all leaves the map empty for the next run.
    /// </summary>
    private static void FillOurMap()
    {
        OurMap.Clear();
        for (var i = 0; i < Count; i++) OurMap[i * 7] = i;
        for (var i = 0; i < Count; i++) sum += OurMap.TryGetValue(i * 7, out var number) ? number : 0;
        foreach (var (_, number) in OurMap) sum += number;
        for (var i = 0; i < Count; i++) OurMap.Remove(i * 7);
    }

    private static void FillTheirMap()
    {
        TheirMap.Clear();
        for (var i = 0; i < Count; i++) TheirMap[i * 7] = i;
        for (var i = 0; i < Count; i++) sum += TheirMap.TryGetValue(i * 7, out var number) ? number : 0;
        foreach (var (_, number) in TheirMap) sum += number;
        for (var i = 0; i < Count; i++) TheirMap.Remove(i * 7);
    }

    private static void WalkOurRing()
    {
        foreach (var thing in OurRing) sum += thing.Number;
    }

    private static void WalkTheirRing()
    {
        foreach (var thing in TheirRing) sum += thing.Number;
    }

    private static void RentOurs()
    {
        for (var i = 0; i < Count; i++)
        {
            var thing = ZObjectPool<Thing>.Shared.Rent();
            sum += thing.Number;
            ZObjectPool<Thing>.Shared.Recycle(thing);
        }
    }

    /// <summary>
    /// Calls the hooks by hand, outside the two locks. Number is 2 while rented, so a run adds
    /// 2000.
    /// </summary>
    private static void RentTheirs()
    {
        for (var i = 0; i < Count; i++)
        {
            Thing thing;
            lock (TheirPool) thing = TheirPool.Dequeue();
            thing.OnRent();
            sum += thing.Number;
            thing.OnRecycle();
            lock (TheirPool) TheirPool.Enqueue(thing);
        }
    }

    /// <summary>
    /// Null entries keep the cost of creating things out of the result, which then shows only the
    /// list's own allocations.
    /// </summary>
    private static void RentLists()
    {
        var list = ZList<Thing>.Rent(8);
        for (var i = 0; i < Count; i++) list.Add(null!);
        foreach (var thing in list) sum += thing is null ? 0 : 1;
        ZList<Thing>.Return(ref list!);
    }

    private static void RentMaps()
    {
        var map = ZDictionary<int, Thing>.Rent(8);
        for (var i = 0; i < 8; i++) map[i] = null!;
        foreach (var (key, _) in map) sum += key;
        ZDictionary<int, Thing>.Return(ref map!);
    }

    private static void RentRings()
    {
        var ring = ZRingList<Thing>.Rent();
        for (var i = 0; i < 50; i++) ring.AddTail(null!);
        ZRingList<Thing>.Return(ref ring!);
    }

    /// <summary>
    /// OnRent and OnRecycle must balance, or Number would drift from run to run.
    /// </summary>
    private sealed class Thing : IObjPooled
    {
        public int Number = 1;

        public void OnRent() => Number++;

        public void OnRecycle() => Number--;

        public void Recycle() => ZObjectPool<Thing>.Shared.Recycle(this);
    }
}
