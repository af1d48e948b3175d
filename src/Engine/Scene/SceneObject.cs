namespace Engine;

/// <summary>An object in the scene. It has a transform, a list of components, and children.</summary>
public sealed class SceneObject
{
    /// <summary>The last id that was given. Ids are 16 apart, so that code can add a small number to one without getting that of another object.</summary>
    private static int lastId;

    private readonly List<Component> components = [];
    private bool active = true;

    /// <summary>Creates an empty object in the open scene, or below a parent.</summary>
    public SceneObject(string name, Transform? parent = null) : this(name, new Transform(), inScene: true)
    {
        if (parent is not null) Transform.SetParent(parent, keepWorldPose: false);
    }

    /// <summary>Creates an object with a given transform. If it is not put into the scene, it is inactive, as templates are.</summary>
    internal SceneObject(string name, Transform transform, bool inScene)
    {
        Name = name;
        Transform = transform;
        transform.AttachTo(this);
        components.Add(transform);
        if (inScene) Scenes.AddRoot(this);
    }

    /// <summary>Windows, rows and paths find objects by this name.</summary>
    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Number from 0 to 31, see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>Number that no other object has in this run of the program. It is negative, so that no id that the game draws at random equals it.</summary>
    public int InstanceId { get; } = lastId -= 16;

    public Transform Transform { get; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Whether the object itself is switched on. It is active only if all its parents are switched on too, see <see cref="ActiveInTree"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Refresh();
        }
    }

    public bool ActiveInTree { get; private set; }

    /// <summary>Whether the object moves smoothly between fixed steps.</summary>
    public bool Smooth
    {
        get => Transform.Smoothed is not null;
        set => StepSmoothing.Set(Transform, value);
    }

    /// <summary>Whether the object is in the open scene and has no parent. Always false for templates.</summary>
    internal bool IsSceneRoot { get; set; }

    /// <summary>Whether a component of the object listens to collisions, to triggers, or to coming into view.</summary>
    internal bool HandlesCollisions, HandlesTriggers, HandlesVisibility;

    internal IReadOnlyList<Component> Components => components;

    /// <summary>Creates an object with one component, and returns that component.</summary>
    public static T CreateWith<T>(string name, Transform? parent = null) where T : Component, new() => new SceneObject(name, parent).Add<T>();

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.AttachTo(this);
        components.Add(component);
        Transform.ComponentAdded(component);
        if (ActiveInTree) Lifecycle.Activate(component);
        return component;
    }

    /// <summary>Returns the first component of a type, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found) return found;
        }
        return null;
    }

    public bool Has<T>() where T : class => Get<T>() is not null;

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Returns all components of a type on this object and below it, in the order of the tree. Inactive ones are included.</summary>
    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        Gather(found);
        return found;
    }

    public T? GetInParents<T>() where T : class
    {
        for (var ancestor = Transform; ancestor is not null; ancestor = ancestor.Parent)
        {
            if (ancestor.Object.Get<T>() is { } found) return found;
        }
        return null;
    }

    /// <summary>Moves the object to the top of the scene, and keeps it when another scene is opened.</summary>
    public void Persist()
    {
        Transform.SetParent(parent: null);
        Scenes.Persist(this);
    }

    /// <summary>Destroys the object. It counts as destroyed at once, but its last callbacks are called at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        BeginDestroy();
        Lifecycle.QueueDestroyed(this);
    }

    /// <summary>Destroys the object and calls its last callbacks at once.</summary>
    public void DestroyNow()
    {
        if (!IsDestroyed)
        {
            BeginDestroy();
        }
        Lifecycle.FinishDestroyedNow(this);
    }

    /// <summary>Sets the layer of this object and all below it.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in Transform.Children) child.Object.SetLayerBelow(layer);
    }

    public override string ToString() => Name;

    internal void Remove(Component component)
    {
        if (component.IsDestroyed || component == Transform) return;
        components.Remove(component);
        component.IsDestroyed = true;
        Lifecycle.QueueDestroyed(component);
    }

    /// <summary>Works out whether the object is active, after a change of its own switch, its parent or its scene.</summary>
    internal void Refresh()
    {
        var isActive = active && !IsDestroyed && (Transform.Parent is { } parent ? parent.Object.ActiveInTree : IsSceneRoot);
        if (isActive == ActiveInTree) return;
        ActiveInTree = isActive;
        Transform.ActiveChanged();
        // A callback may remove or move components. The loop then starts again, so that none is skipped.
        for (var i = 0; i < components.Count && ActiveInTree == isActive; i++)
        {
            var component = components[i];
            if (isActive) Lifecycle.Activate(component);
            else if (component.Enabled) Lifecycle.Disable(component);
            if (i >= components.Count || components[i] != component) i = -1;
        }
        for (var i = 0; i < Transform.ChildCount && ActiveInTree == isActive; i++)
        {
            var child = Transform.Child(i);
            child.Object.Refresh();
            if (i >= Transform.ChildCount || Transform.Child(i) != child) i = -1;
        }
    }

    private void Gather<T>(List<T> found) where T : class
    {
        foreach (var component in components)
        {
            if (component is T item) found.Add(item);
        }
        foreach (var child in Transform.Children) child.Object.Gather(found);
    }

    private void BeginDestroy()
    {
        Transform.LeaveParent();
        Scenes.RemoveRoot(this);
        MarkDestroyed();
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        ActiveInTree = false;
        Transform.ActiveChanged();
        foreach (var component in components) component.IsDestroyed = true;
        foreach (var child in Transform.Children) child.Object.MarkDestroyed();
    }
}
