namespace Core;

/// <summary>Lends arrays with powers of two as lengths, and reuses them up to 1,048,576. They can be longer than asked for and contain old values.</summary>
public sealed class ZArrayPool<T>
{
    private const int MinBits = 3, Sizes = 18, MaxLength = 1 << 30;

    private readonly IdleQueue<T[]>[] waiting = new IdleQueue<T[]>[Sizes];

    private ZArrayPool()
    {
        for (var i = 0; i < Sizes; i++)
        {
            // Large arrays are dropped sooner than small ones.
            var idleTime = 256_000L / Math.Max(i, 4);
            waiting[i] = new IdleQueue<T[]>(ZPoolConfig.MAX_ARR_COUNT + 1, ZPoolConfig.GC_ARR_STEP, ZPoolConfig.GC_ARR_INTERVAL, _ => idleTime);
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
        if (LineOf(length)?.Take() is not { } array) return new T[length];
        if (clearArray) Array.Clear(array);
        return array;
    }

    /// <summary>Takes an array back. Arrays of lengths that are not reused are left to the garbage collector.</summary>
    public void Recycle(T[]? array, bool clearArray = false)
    {
        if (array is null || LineOf(array.Length) is not { } line) return;
        if (clearArray) Array.Clear(array);
        line.Add(array);
    }

    /// <summary>Takes back the array in the variable, and sets the variable to null.</summary>
    public void Return(ref T[]? array, bool clearArray = false)
    {
        Recycle(array, clearArray);
        array = null;
    }

    private IdleQueue<T[]>? LineOf(int length)
    {
        var index = BitOperations.Log2((uint)length) - MinBits;
        return BitOperations.IsPow2(length) && (uint)index < Sizes ? waiting[index] : null;
    }
}
