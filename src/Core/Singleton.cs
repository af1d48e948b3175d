namespace Core;

/// <summary>A class with one object for the whole program, made when it is first asked for.</summary>
public abstract class Singleton<T> where T : class, new()
{
    private static T? instance;

    public static T Instance => instance ??= new T();
}
