using Engine;

namespace Core;

/// <summary>The same for a component: it stands on an object of its own, which outlives the scenes.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (instance.OrNone() is { } alive) return alive;
            instance = SceneObject.With<T>(typeof(T).Name);
            instance.Object.Persist();
            return instance;
        }
    }
}
