namespace Core;

/// <summary>Keeps objects that were given back and hands them out again, the oldest first.</summary>
/// <param name="creator">Creates an object when the pool is empty; null for the constructor without arguments.</param>
public sealed class ZObjectPool<T>(Func<T>? creator = null) where T : class, IObjPooled
{
    private readonly Func<T> creator = creator ?? Activator.CreateInstance<T>;

    // If the global timer ran, up to 64 unused objects would stay for 64 seconds. The more there are, the sooner they would be dropped.
    private readonly IdleQueue<T> unused = new(
        ZPoolConfig.MAX_OBJ_COUNT, ZPoolConfig.GC_OBJ_STEP, ZPoolConfig.GC_OBJ_INTERVAL, static count => 4_096_000 / Math.Max(count, 64));

    /// <summary>The pool that the whole program shares for this class.</summary>
    public static ZObjectPool<T> Shared { get; } = new();

    public T Rent()
    {
        var item = unused.Take() ?? creator();
        item.OnRent();
        return item;
    }

    public void Recycle(T? value)
    {
        if (value is null) return;
        value.OnRecycle();
        unused.Add(value);
    }

    /// <summary>Returns the object in the variable to the pool, and sets the variable to null.</summary>
    public void Return(ref T? value)
    {
        Recycle(value);
        value = null;
    }
}
