namespace Core;

/// <summary>A class with a single object, which several threads may ask for at the same time.</summary>
public abstract class ZSingleton<T> where T : class, new()
{
    private static readonly Lazy<T> Made = new();

    public static T Instance => Made.Value;

    public static bool IsCreated => Made.IsValueCreated;
}
