using System.Runtime.InteropServices;
using Engine;

namespace Core;

/// <summary>Random numbers, bit masks and small calculations that the battle and the rules share.</summary>
public static class RandomUtil
{
    /// <summary>Returns a number from <paramref name="min"/> up to, but without, <paramref name="max"/>.</summary>
    public static int Range(int min, int max) => Rand.Shared.Range(min, max);

    public static float Range(float min, float max) => Rand.Shared.Range(min, max);

    /// <summary>Returns a random element. All are equally likely.</summary>
    public static T PickAny<T>(IReadOnlyList<T> list) => Rand.Shared.PickAny(list);

    /// <summary>Creates a generator that gives the same numbers for the same seed, on the client and on the server.</summary>
    public static Random CreateRandom(int seed) => new(seed);

    public static int Next(Random generator, int min, int max) => generator.Next(min, max);

    /// <summary>Returns a random candidate, where a greater weight means a greater chance. Null when all weights are 0.</summary>
    public static T? Pick<T>(Random generator, ReadOnlySpan<T> candidates, Func<T, int> weight) where T : class =>
        PickAt(Next(generator, 0, Total(candidates, weight)), candidates, weight);

    public static T? Pick<T>(Random generator, List<T> candidates, Func<T, int> weight) where T : class =>
        Pick(generator, CollectionsMarshal.AsSpan(candidates), weight);

    /// <summary>Picks with <see cref="Rand.Shared"/>, for results that the server does not have to repeat.</summary>
    public static T? Pick<T>(List<T> candidates, Func<T, int> weight) where T : class
    {
        var all = CollectionsMarshal.AsSpan(candidates);
        return PickAt(Range(0, Total<T>(all, weight)), all, weight);
    }

    /// <summary>Picks with a generator that the caller chooses.</summary>
    public static T? Pick<T>(Rand random, List<T> candidates, Func<T, int> weight) where T : class
    {
        var all = CollectionsMarshal.AsSpan(candidates);
        return PickAt(random.Range(0, Total<T>(all, weight)), all, weight);
    }

    // Does not use the shared generator: in a repeatable battle, a new id must not change the random numbers that follow.
    public static int NewUniqueId() => Random.Shared.Next(1, int.MaxValue);

    public static string NewGuidString() => Guid.NewGuid().ToString("N");

    /// <summary>Whether the bit is set. Masks have 32 bits, and bit 33 means bit 1 again.</summary>
    public static bool HasBit(int mask, int bit) => (mask & (1 << bit)) != 0;

    public static int SetBit(int mask, int bit) => mask | (1 << bit);

    /// <summary>Whether at least this interval has passed since the last time. A last time of 0 stands for never, and returns true.</summary>
    public static bool IsIntervalElapsed(int now, int last, int interval) => last == 0 || now - last >= interval;

    public static bool Compare(int a, int b, ECompareType type) => Holds(a.CompareTo(b), type);

    public static bool Compare(float a, float b, ECompareType type) => Holds(a.CompareTo(b), type);

    /// <summary>Length of the vector's projection onto a direction. Negative when the vector points the other way.</summary>
    public static float ProjectLength(Vector3 vector, Vector3 direction)
    {
        var length = direction.Length();
        return length < Num.Epsilon ? 0 : Vector3.Dot(vector, direction) / length;
    }

    /// <summary>Moves a point towards another one, but not beyond it.</summary>
    public static Vector3 MoveTowards(Vector3 from, float speed, float seconds, Vector3 to)
    {
        var step = speed * seconds;
        var offset = to - from;
        var distance = offset.Length();
        return distance == 0 || (step >= 0 && distance <= step) ? to : from + offset * (step / distance);
    }

    /// <summary>Returns a random point around the centre, at the same height. Its distance is between minDistance and minDistance + spread.</summary>
    public static Vector3 RingPoint(Vector3 centre, float minDistance, float spread)
    {
        var point = Rand.Shared.InDisc() * spread;
        var distance = point.Length();
        if (distance <= Num.Epsilon) return centre;
        point *= (minDistance + distance) / distance;
        return centre + new Vector3(point.X, 0, point.Y);
    }

    private static int Total<T>(ReadOnlySpan<T> candidates, Func<T, int> weight)
    {
        var total = 0;
        foreach (var item in candidates) total += weight(item);
        return total;
    }

    private static T? PickAt<T>(int roll, ReadOnlySpan<T> candidates, Func<T, int> weight) where T : class
    {
        foreach (var item in candidates)
        {
            roll -= weight(item);
            if (roll < 0) return item;
        }
        return null;
    }

    private static bool Holds(int order, ECompareType type) => type switch
    {
        ECompareType.ECT_EQUAL => order == 0,
        ECompareType.ECT_NOT_EUQAL => order != 0,
        ECompareType.ECT_GREATER => order > 0,
        ECompareType.ECT_LESS => order < 0,
        ECompareType.ECT_GREATER_EQUAL => order >= 0,
        ECompareType.ECT_LESS_EQUAL => order <= 0,
        _ => false,
    };
}
