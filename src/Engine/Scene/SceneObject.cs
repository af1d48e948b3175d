namespace Engine;

/// <summary>A thing in the scene: a place, a list of components, and children.</summary>
public sealed class SceneObject
{
    private static int lastId;

    private readonly List<Component> components = [];
    private bool active = true;

    /// <summary>An empty object in the open scene, or below a parent.</summary>
    public SceneObject(string name, Transform? parent = null) : this(name, new Transform(), true)
    {
        if (parent is not null) Transform.SetParent(parent, false);
    }

    /// <summary>With a transform of its own kind. One that is not placed belongs to no scene and sleeps: templates do.</summary>
    internal SceneObject(string name, Transform transform, bool placed)
    {
        Name = name;
        Transform = transform;
        transform.BelongTo(this);
        components.Add(transform);
        if (placed) Scenes.Enter(this);
    }

    /// <summary>A name is data: windows, rows and paths are found by it.</summary>
    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31, see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    public int InstanceId { get; } = lastId -= 16;

    public Transform Transform { get; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Its own switch; the object is live only where all above it are on too.</summary>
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

    /// <summary>Between fixed steps it is shown on its way between them.</summary>
    public bool Smooth
    {
        get => Transform.Smoothed is not null;
        set => StepSmoothing.Set(Transform, value);
    }

    internal bool IsInScene { get; set; }

    /// <summary>A component of it wants to know what touches it, or who comes into a trigger.</summary>
    internal bool HearsTouches, HearsEntries, HearsSight;

    internal IReadOnlyList<Component> Components => components;

    /// <summary>A new object with one component.</summary>
    public static T With<T>(string name, Transform? parent = null) where T : Component, new() => new SceneObject(name, parent).Add<T>();

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Takes a component that was just made.</summary>
    public Component Add(Component component)
    {
        component.BelongTo(this);
        components.Add(component);
        Transform.Took(component);
        if (ActiveInTree) Lifecycle.Wake(component);
        return component;
    }

    /// <summary>The first component of that kind.</summary>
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

    /// <summary>All of that kind here and below, in the order of the tree, sleeping ones too.</summary>
    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        Gather(found);
        return found;
    }

    public T? GetInParents<T>() where T : class
    {
        for (var place = Transform; place is not null; place = place.Parent)
        {
            if (place.Object.Get<T>() is { } found) return found;
        }
        return null;
    }

    /// <summary>Stays when another scene is opened.</summary>
    public void Persist()
    {
        Transform.SetParent(null);
        Scenes.Persist(this);
    }

    /// <summary>Gone at once for everybody who looks; its last callbacks come at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        Leave();
        Lifecycle.Bury(this);
    }

    /// <summary>Gone at once, last callbacks included.</summary>
    public void DestroyNow()
    {
        if (!IsDestroyed)
        {
            Leave();
        }
        Lifecycle.BuryNow(this);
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
        Lifecycle.Bury(component);
    }

    /// <summary>Takes over a change of its own switch, its parent or its scene.</summary>
    internal void Refresh()
    {
        var live = active && !IsDestroyed && (Transform.Parent is { } parent ? parent.Object.ActiveInTree : IsInScene);
        if (live == ActiveInTree) return;
        ActiveInTree = live;
        Transform.ActiveChanged();
        // A callback may remove or move components. The loop then starts again, so that none is skipped.
        for (var i = 0; i < components.Count && ActiveInTree == live; i++)
        {
            var component = components[i];
            if (live) Lifecycle.Wake(component);
            else if (component.Enabled) Lifecycle.Disable(component);
            if (i >= components.Count || components[i] != component) i = -1;
        }
        for (var i = 0; i < Transform.ChildCount && ActiveInTree == live; i++)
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
            if (component is T one) found.Add(one);
        }
        foreach (var child in Transform.Children) child.Object.Gather(found);
    }

    private void Leave()
    {
        Transform.LeaveParent();
        Scenes.Leave(this);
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
