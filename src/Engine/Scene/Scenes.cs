namespace Engine;

/// <summary>The open scene, and the objects that stay when another one is opened.</summary>
public static class Scenes
{
    private static readonly List<SceneObject> Roots = [];
    private static readonly HashSet<SceneObject> Persistent = [];

    /// <summary>Whether the objects of a scene are being destroyed because another one opens.</summary>
    public static bool IsClosing { get; private set; }

    /// <summary>Objects without a parent, in the order of the scene file.</summary>
    public static IReadOnlyList<SceneObject> RootObjects => Roots;

    /// <summary>Destroys everything that does not persist, and opens a copy of the scene; null opens an empty one.</summary>
    public static void Load(SceneObject? scene)
    {
        IsClosing = true;
        foreach (var root in Roots.ToArray())
        {
            if (!Persistent.Contains(root)) root.DestroyNow();
        }
        IsClosing = false;
        Clock.SceneStarted();
        Physics.Gravity = scene?.Get<Surroundings>()?.Gravity ?? Physics.DefaultGravity;
        if (scene is not null)
        {
            foreach (var root in scene.Transform.Children) Templates.Copy(root.Object, parent: null);
        }
        NavigationMap.Build();
    }

    /// <summary>Returns the first active component of a type, or null.</summary>
    public static T? First<T>() where T : class =>
        First(Roots, static sceneObject => sceneObject.Get<T>() is Component { Enabled: true } found ? found as T : null);

    /// <summary>Returns the first object with a name, or null. Inactive ones are included.</summary>
    public static SceneObject? Named(string name) => Walk().FirstOrDefault(sceneObject => sceneObject.Name == name);

    /// <summary>Returns all active objects with a tag, in the order of the scene file.</summary>
    public static List<SceneObject> Tagged(string tag) => [.. Walk().Where(sceneObject => sceneObject.Tag == tag && sceneObject.ActiveInTree)];

    internal static void AddRoot(SceneObject sceneObject)
    {
        Roots.Add(sceneObject);
        sceneObject.IsSceneRoot = true;
        sceneObject.Refresh();
    }

    internal static void RemoveRoot(SceneObject sceneObject)
    {
        if (!sceneObject.IsSceneRoot) return;
        Roots.Remove(sceneObject);
        Persistent.Remove(sceneObject);
        sceneObject.IsSceneRoot = false;
    }

    internal static void Persist(SceneObject sceneObject) => Persistent.Add(sceneObject);

    internal static int IndexOf(SceneObject sceneObject) => Roots.IndexOf(sceneObject);

    internal static void Move(SceneObject sceneObject, int index)
    {
        if (!Roots.Remove(sceneObject)) return;
        Roots.Insert(Math.Clamp(index, 0, Roots.Count), sceneObject);
    }

    internal static void Reset()
    {
        // A component that is destroyed may create new objects in its last callback: repeat until nothing is left.
        do
        {
            Persistent.Clear();
            Load(null);
            Lifecycle.FinishDestroyed();
        }
        while (Roots.Count > 0);
    }

    private static IEnumerable<SceneObject> Walk() => Roots.ToArray().SelectMany(Below);

    private static IEnumerable<SceneObject> Below(SceneObject sceneObject) =>
        sceneObject.Transform.Children.SelectMany(child => Below(child.Object)).Prepend(sceneObject);

    private static T? First<T>(IEnumerable<SceneObject> objects, Func<SceneObject, T?> pick) where T : class
    {
        foreach (var sceneObject in objects.ToArray())
        {
            if (!sceneObject.ActiveInTree) continue;
            if (pick(sceneObject) is { } found) return found;
            if (First(sceneObject.Transform.Children.Select(child => child.Object), pick) is { } below) return below;
        }
        return null;
    }
}
