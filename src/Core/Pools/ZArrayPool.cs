namespace Core;

/// <summary>
/// Lends arrays, whose lengths are powers of two, and reuses those with up to 1,048,576 elements. An array can be longer than requested, and contain
/// old values.
/// </summary>
public sealed class ZArrayPool<T>
{
    /// <summary>The shortest array has 2 to the power of MinBits elements. There are LengthCount lengths of which arrays are reused.</summary>
    private const int MinBits = 3, LengthCount = 18;

    private const int MaxLength = 1 << 30;

    private readonly IdleQueue<T[]>[] unused = new IdleQueue<T[]>[LengthCount];

    private ZArrayPool()
    {
        for (var i = 0; i < LengthCount; i++)
        {
            // Milliseconds after which unused arrays could be dropped, large ones sooner than small ones. The game drops none, see IdleQueue.
            var idleTime = 256_000L / Math.Max(i, 4);
            unused[i] = new IdleQueue<T[]>(ZPoolConfig.MAX_ARR_COUNT + 1, ZPoolConfig.GC_ARR_STEP, ZPoolConfig.GC_ARR_INTERVAL, _ => idleTime);
        }
    }

    public static ZArrayPool<T> Shared { get; } = new();

    /// <summary>Returns the length of the array that is lent when this size is asked for.</summary>
    public static int CalculateSize(int size) => size <= 8 ? 8 : (int)BitOperations.RoundUpToPowerOf2((uint)size);

    public T[] Rent(int minimumLength, bool clearArray = false)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(minimumLength);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minimumLength, MaxLength);
        if (minimumLength == 0) return [];
        var length = CalculateSize(minimumLength);
        if (QueueOf(length)?.Take() is not { } array) return new T[length];
        if (clearArray) Array.Clear(array);
        return array;
    }

    /// <summary>Takes an array back. Arrays of lengths that are not reused are left to the garbage collector.</summary>
    public void Recycle(T[]? array, bool clearArray = false)
    {
        if (array is null || QueueOf(array.Length) is not { } queue) return;
        if (clearArray) Array.Clear(array);
        queue.Add(array);
    }

    /// <summary>Takes back the array in the variable, and sets the variable to null.</summary>
    public void Return(ref T[]? array, bool clearArray = false)
    {
        Recycle(array, clearArray);
        array = null;
    }

    private IdleQueue<T[]>? QueueOf(int length)
    {
        var index = BitOperations.Log2((uint)length) - MinBits;
        return BitOperations.IsPow2(length) && (uint)index < LengthCount ? unused[index] : null;
    }
}
