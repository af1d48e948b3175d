namespace Engine;

/// <summary>The open scene, and the objects that stay when another one is opened.</summary>
public static class Scenes
{
    private static readonly List<SceneObject> Roots = [];
    private static readonly HashSet<SceneObject> Lasting = [];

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
            if (!Lasting.Contains(root)) root.DestroyNow();
        }
        IsClosing = false;
        Clock.SceneStarted();
        Physics.Gravity = scene?.Get<Surroundings>()?.Gravity ?? Physics.DefaultGravity;
        if (scene is not null)
        {
            foreach (var root in scene.Transform.Children) Templates.Copy(root.Object, null);
        }
        NavigationMap.Build();
    }

    /// <summary>Returns the first active component of a type, or null.</summary>
    public static T? First<T>() where T : class => First(Roots, static one => one.Get<T>() is Component { Enabled: true } found ? found as T : null);

    /// <summary>Returns the first object with a name, or null. Inactive ones are included.</summary>
    public static SceneObject? Named(string name) => Walk().FirstOrDefault(one => one.Name == name);

    /// <summary>Returns all active objects with a tag, in the order of the scene file.</summary>
    public static List<SceneObject> Tagged(string tag) => [.. Walk().Where(one => one.Tag == tag && one.ActiveInTree)];

    internal static void Enter(SceneObject one)
    {
        Roots.Add(one);
        one.IsInScene = true;
        one.Refresh();
    }

    internal static void Leave(SceneObject one)
    {
        if (!one.IsInScene) return;
        Roots.Remove(one);
        Lasting.Remove(one);
        one.IsInScene = false;
    }

    internal static void Persist(SceneObject one) => Lasting.Add(one);

    internal static int IndexOf(SceneObject one) => Roots.IndexOf(one);

    internal static void Move(SceneObject one, int index)
    {
        if (!Roots.Remove(one)) return;
        Roots.Insert(Math.Clamp(index, 0, Roots.Count), one);
    }

    internal static void Reset()
    {
        // A component that is destroyed may create new objects in its last callback: repeat until nothing is left.
        do
        {
            Lasting.Clear();
            Load(null);
            Lifecycle.FinishDestroyed();
        }
        while (Roots.Count > 0);
    }

    private static IEnumerable<SceneObject> Walk() => Roots.ToArray().SelectMany(Below);

    private static IEnumerable<SceneObject> Below(SceneObject one) =>
        one.Transform.Children.SelectMany(child => Below(child.Object)).Prepend(one);

    private static T? First<T>(IEnumerable<SceneObject> objects, Func<SceneObject, T?> pick) where T : class
    {
        foreach (var one in objects.ToArray())
        {
            if (!one.ActiveInTree) continue;
            if (pick(one) is { } found) return found;
            if (First(one.Transform.Children.Select(child => child.Object), pick) is { } below) return below;
        }
        return null;
    }
}
