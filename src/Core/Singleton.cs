namespace Core;

/// <summary>A class with a single object, which is created when it is first used.</summary>
public abstract class Singleton<T> where T : class, new()
{
    private static T? instance;

    public static T Instance => instance ??= new T();
}
