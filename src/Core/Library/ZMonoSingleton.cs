using Engine;

namespace Core;

/// <summary>A component that exists only once: the first one in a scene, or one that is created when it is needed.</summary>
public abstract class ZMonoSingleton<T> : Component where T : ZMonoSingleton<T>, new()
{
    private static T? instance;
    private static bool isQuitting;

    /// <summary>The component. Null when the program is closing and has already destroyed it.</summary>
    public static T? Instance
    {
        get
        {
            if (instance.OrNull() is { } alive) return alive;
            if (isQuitting) return null;
            return instance = Scenes.First<T>() ?? SceneObject.CreateWith<T>(typeof(T).FullName!);
        }
        set => instance = value;
    }

    public bool IsInitialized { get; set; }

    protected virtual bool Init() => IsInitialized = true;

    protected virtual void UnInit() => IsInitialized = false;

    protected override void WhenCreated()
    {
        if (instance.OrNull() is { } first && first != this)
        {
            LogHelper.LogErrorFormat("There is a {0} already; the second one is removed.", typeof(T).FullName);
            Destroy();
            return;
        }
        instance = (T)this;
        Object.Persist();
        if (!IsInitialized) Init();
    }

    protected override void WhenDestroyed()
    {
        if (instance != this) return;
        if (IsInitialized) UnInit();
        instance = null;
    }

    protected override void WhenQuitting() => isQuitting = true;
}
