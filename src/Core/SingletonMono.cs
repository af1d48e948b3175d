using Engine;

namespace Core;

/// <summary>A component that exists only once. It is created when it is first used, on an object of its own that stays when the scene changes.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (instance.OrNull() is { } alive) return alive;
            instance = SceneObject.CreateWith<T>(typeof(T).Name);
            instance.Object.Persist();
            return instance;
        }
    }
}
