namespace Engine;

/// <summary>A piece of behaviour or data on a scene object. Public fields are what a template can set and a copy takes over.</summary>
public abstract class Component
{
    private bool enabled = true;

    /// <summary>The object it belongs to, also after it was destroyed.</summary>
    public SceneObject Object { get; private set; } = null!;

    /// <summary>That of its object, kept at hand because a battle asks for it all the time.</summary>
    public Transform Transform { get; private set; } = null!;

    public bool IsDestroyed { get; internal set; }

    /// <summary>A disabled component gets no callbacks of the frame.</summary>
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

    /// <summary>Takes part in the phases of a frame right now.</summary>
    public bool IsRunning => enabled && !IsDestroyed && Object.ActiveInTree;

    internal bool WasCreated, IsShown;
    internal List<Routine>? Routines;

    /// <summary>Once, when its object is first active; all fields are set by then.</summary>
    protected internal virtual void WhenCreated() { }

    protected internal virtual void WhenEnabled() { }

    /// <summary>Once, before the first other callback of a frame.</summary>
    protected internal virtual void WhenStarted() { }

    protected internal virtual void WhenFixed(float step) { }

    protected internal virtual void WhenFrame(float delta) { }

    protected internal virtual void WhenLate(float delta) { }

    protected internal virtual void WhenDisabled() { }

    protected internal virtual void WhenDestroyed() { }

    /// <summary>The rectangle of its element has another size.</summary>
    protected internal virtual void WhenSizeChanged() { }

    /// <summary>The program ends.</summary>
    protected internal virtual void WhenQuitting() { }

    /// <summary>A solid collider of this object began to touch another one.</summary>
    protected internal virtual void WhenTouched(Contact contact) { }

    /// <summary>A solid collider of this object no longer touches the other one.</summary>
    protected internal virtual void WhenParted(Contact contact) { }

    /// <summary>Something came into a trigger: told to both sides.</summary>
    protected internal virtual void WhenEntered(Collider other) { }

    /// <summary>A weld of this object broke.</summary>
    protected internal virtual void WhenJointBroke(WeldJoint joint) { }

    /// <summary>A renderer of this object came into a camera's view.</summary>
    protected internal virtual void WhenVisible() { }

    protected internal virtual void WhenInvisible() { }

    /// <summary>A press began on its element, or on something in it that does not listen itself. All events of pointers go to the nearest that does.</summary>
    protected internal virtual void WhenPressed(PointerEvent press) { }

    /// <summary>The press is over, or something else drags it away.</summary>
    protected internal virtual void WhenReleased(PointerEvent press) { }

    /// <summary>Pressed and released in the same place.</summary>
    protected internal virtual void WhenClicked(PointerEvent press) { }

    /// <summary>The pointer left it while pressed.</summary>
    protected internal virtual void WhenLeft(PointerEvent press) { }

    protected internal virtual void WhenDragBegan(PointerEvent press) { }

    protected internal virtual void WhenDragged(PointerEvent press) { }

    protected internal virtual void WhenDragEnded(PointerEvent press) { }

    /// <summary>Once in the life of a template: all of its file was read.</summary>
    protected internal virtual void WhenRead(TemplateReader reader) { }

    /// <summary>Runs the routine up to its first wait, and on from there in later frames, until this component is destroyed.</summary>
    public Routine Start(IEnumerator<WaitFor?> steps) => Routine.Run(this, steps);

    public void StopAllRoutines()
    {
        if (Routines is null) return;
        foreach (var routine in Routines.ToArray()) routine.Stop();
    }

    public T? Get<T>() where T : class => Object.Get<T>();

    internal void BelongTo(SceneObject one) => (Object, Transform) = (one, one.Transform);

    /// <summary>Removes this component only; its object stays.</summary>
    public void Destroy() => Object.Remove(this);

    public override string ToString() => $"{GetType().Name} of {Object?.Name}";
}

/// <summary>What a copy of an object does not take over from its original.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>Marks the fields that a copy takes over, in a class where that is not simply everything public.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;
