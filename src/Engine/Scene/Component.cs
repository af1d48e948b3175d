namespace Engine;

/// <summary>Behaviour or data of an object in the scene. Templates can set its public fields and properties, and copies take them over.</summary>
public abstract class Component
{
    private bool enabled = true;

    /// <summary>Object that the component belongs to, also after it was destroyed.</summary>
    public SceneObject Object { get; private set; } = null!;

    /// <summary>Transform of the object. It is kept here because battles read it all the time.</summary>
    public Transform Transform { get; private set; } = null!;

    public bool IsDestroyed { get; internal set; }

    /// <summary>The component's own switch. While it is off, the callbacks of each frame are not called.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Object is null || !WasCreated) return;
            if (value && Object.ActiveInTree) Lifecycle.Enable(this);
            else if (!value) Lifecycle.Disable(this);
        }
    }

    /// <summary>Whether the callbacks of each frame are called at present: the component is enabled, and its object is active.</summary>
    public bool IsRunning => enabled && !IsDestroyed && Object.ActiveInTree;

    /// <summary>Whether <see cref="WhenCreated"/> was called.</summary>
    internal bool WasCreated;

    /// <summary>Whether <see cref="WhenEnabled"/> was called, and <see cref="WhenDisabled"/> not yet.</summary>
    internal bool WasEnabled;

    internal List<Routine>? Routines;

    /// <summary>Called once, when the object is active for the first time. Values from a template are set by then.</summary>
    protected internal virtual void WhenCreated() { }

    protected internal virtual void WhenEnabled() { }

    /// <summary>Called once, before the first fixed step or frame in which the component takes part.</summary>
    protected internal virtual void WhenStarted() { }

    protected internal virtual void WhenFixed(float step) { }

    protected internal virtual void WhenFrame(float delta) { }

    /// <summary>Called in every frame after tweens, animations and cameras, which have their final state by then.</summary>
    protected internal virtual void WhenLate(float delta) { }

    protected internal virtual void WhenDisabled() { }

    protected internal virtual void WhenDestroyed() { }

    /// <summary>Called when the object is an element of the interface and has a new size.</summary>
    protected internal virtual void WhenSizeChanged() { }

    /// <summary>Called when the program ends.</summary>
    protected internal virtual void WhenQuitting() { }

    /// <summary>Called when a solid collider of this object starts to touch another one.</summary>
    protected internal virtual void WhenCollisionBegan(Contact contact) { }

    /// <summary>Called when a solid collider of this object no longer touches the other one.</summary>
    protected internal virtual void WhenCollisionEnded(Contact contact) { }

    /// <summary>Called when a collider enters a trigger, on the objects of both.</summary>
    protected internal virtual void WhenTriggerEntered(Collider other) { }

    /// <summary>Called when a weld of this object breaks.</summary>
    protected internal virtual void WhenJointBroke(WeldJoint joint) { }

    /// <summary>Called when a renderer of this object comes into view of the main camera.</summary>
    protected internal virtual void WhenVisible() { }

    protected internal virtual void WhenInvisible() { }

    /// <summary>Called when a press begins on the element, or inside it. All events of pointers go to the nearest object that handles them.</summary>
    protected internal virtual void WhenPressed(PointerEvent press) { }

    /// <summary>Called when the press ends, or when another object takes over the drag.</summary>
    protected internal virtual void WhenReleased(PointerEvent press) { }

    /// <summary>Called when a press ends on the element on which it began.</summary>
    protected internal virtual void WhenClicked(PointerEvent press) { }

    /// <summary>Called when the pointer leaves the element while it is pressed.</summary>
    protected internal virtual void WhenPointerLeft(PointerEvent press) { }

    protected internal virtual void WhenDragBegan(PointerEvent press) { }

    protected internal virtual void WhenDragged(PointerEvent press) { }

    protected internal virtual void WhenDragEnded(PointerEvent press) { }

    /// <summary>Called once for a template, when the object and everything below it has been read from the file. It is not called for copies.</summary>
    protected internal virtual void WhenRead(TemplateReader reader) { }

    /// <summary>Runs a routine up to its first wait. The routine goes on in later frames, until it ends or this component is destroyed.</summary>
    public Routine Start(IEnumerator<WaitFor?> steps) => Routine.Run(this, steps);

    public void StopAllRoutines()
    {
        if (Routines is null) return;
        foreach (var routine in Routines.ToArray()) routine.Stop();
    }

    public T? Get<T>() where T : class => Object.Get<T>();

    internal void AttachTo(SceneObject sceneObject)
    {
        Object = sceneObject;
        Transform = sceneObject.Transform;
    }

    /// <summary>Removes only this component; its object stays.</summary>
    public void Destroy() => Object.Remove(this);

    public override string ToString() => $"{GetType().Name} of {Object?.Name}";
}

/// <summary>Marks a member that copies of an object do not take over.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>Marks the fields that copies of an object take over. In a class without such fields, copies take over everything public.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;
