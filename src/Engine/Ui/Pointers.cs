namespace Engine;

/// <summary>Turns presses of fingers and of the mouse into events of the interface.</summary>
public static class Pointers
{
    /// <summary>Share of the window's width that a pointer has to move before a press becomes a drag.</summary>
    private const float DragStart = 8 / 720f;

    /// <summary>The callback for each <see cref="PointerKind"/>, in the order of that enum.</summary>
    private static readonly string[] Callbacks =
    [
        nameof(Component.WhenPressed), nameof(Component.WhenReleased), nameof(Component.WhenClicked), nameof(Component.WhenPointerLeft),
        nameof(Component.WhenDragBegan), nameof(Component.WhenDragged), nameof(Component.WhenDragEnded),
    ];

    /// <summary>Kinds of events that each type of component handles: one bit for each <see cref="PointerKind"/>.</summary>
    private static readonly Dictionary<Type, int> Kinds = [];

    private static readonly List<Press> Presses = [];
    private static readonly List<UIElement> Hits = [];

    /// <summary>Calls the callbacks for an event on one object only, not on those above it.</summary>
    internal static void Send(SceneObject to, PointerKind kind, PointerEvent press)
    {
        for (var i = 0; i < to.Components.Count && !to.IsDestroyed; i++)
        {
            var component = to.Components[i];
            if (!component.IsRunning || !Handles(component, kind)) continue;
            try
            {
                Call(component, kind, press);
            }
            catch (Exception exception)
            {
                Log.Fault(exception, component.ToString());
            }
        }
    }

    /// <summary>Whether a component of the object handles this kind of event.</summary>
    internal static bool Handles(SceneObject sceneObject, PointerKind kind)
    {
        for (var i = 0; i < sceneObject.Components.Count; i++)
        {
            if (sceneObject.Components[i].Enabled && Handles(sceneObject.Components[i], kind)) return true;
        }
        return false;
    }

    /// <summary>Whether a component of the object handles any pointer event.</summary>
    internal static bool Listens(SceneObject sceneObject)
    {
        for (var i = 0; i < sceneObject.Components.Count; i++)
        {
            if (sceneObject.Components[i].Enabled && KindsOf(sceneObject.Components[i].GetType()) != 0) return true;
        }
        return false;
    }

    internal static void Update()
    {
        var pointers = Device.Pointers;
        for (var i = 0; i < pointers.Length; i++)
        {
            var pointer = pointers[i];
            if (pointer.Began) Begin(pointer);
            else if (Find(pointer.Id) is { } press) press.Follow(pointer);
        }
        if (Device.Wheel != 0 && pointers.Length > 0) ScrollByWheel(pointers[0].Position, Device.Wheel);
    }

    internal static void Reset()
    {
        Presses.Clear();
        DoubleClick.Reset();
    }

    /// <summary>Whether two positions are so close that they count as the same one.</summary>
    internal static bool AreNear(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < DragStart * Device.ScreenSize.X;

    /// <summary>Returns the uppermost element at a point that blocks presses, or that lies in an object which handles them.</summary>
    internal static UIElement? TargetAt(Vector2 position)
    {
        Hits.Clear();
        Canvases.FindHits(position, Hits);
        foreach (var hit in Hits)
        {
            if (hit.Blocks) return hit;
            for (Transform? transform = hit; transform is not null; transform = transform.Parent)
            {
                if (Listens(transform.Object)) return hit;
            }
        }
        return null;
    }

    private static void Begin(Pointer pointer)
    {
        if (TargetAt(pointer.Position) is not { } target)
        {
            UIInput.Leave();
            return;
        }
        Device.TakePointer(pointer.Id);
        var press = new Press(pointer, target);
        if (press.Clicked?.Get<UIInput>() is null) UIInput.Leave();
        // Sliders react to the press itself, not to a click: a press that belongs to a double click on another object must not even begin.
        if (press.Clicked is null && target.Object.GetInParents<UISliderDrag>() is { } slider
            && DoubleClick.BelongsToOtherObject(slider.Object, pointer.Position)) return;
        Presses.Add(press);
        press.Begin();
    }

    private static void ScrollByWheel(Vector2 position, float notches) => TargetAt(position)?.Object.GetInParents<UIScroll>()?.ScrollByWheel(notches);

    private static Press? Find(int id)
    {
        foreach (var press in Presses)
        {
            if (press.Id == id) return press;
        }
        return null;
    }

    /// <summary>Returns the nearest object that handles this kind of event: the element's own or one above it.</summary>
    private static SceneObject? Listener(UIElement element, PointerKind kind)
    {
        for (Transform? transform = element; transform is not null; transform = transform.Parent)
        {
            if (Handles(transform.Object, kind)) return transform.Object;
        }
        return null;
    }

    private static bool Handles(Component component, PointerKind kind) => (KindsOf(component.GetType()) >> (int)kind & 1) != 0;

    private static int KindsOf(Type type)
    {
        if (Kinds.TryGetValue(type, out var known)) return known;
        var kinds = 0;
        for (var i = 0; i < Callbacks.Length; i++)
        {
            if (Lifecycle.Overrides(type, Callbacks[i])) kinds |= 1 << i;
        }
        return Kinds[type] = kinds;
    }

    private static void Call(Component component, PointerKind kind, PointerEvent press)
    {
        switch (kind)
        {
            case PointerKind.Press:
                component.WhenPressed(press);
                break;
            case PointerKind.Release:
                component.WhenReleased(press);
                break;
            case PointerKind.Click:
                component.WhenClicked(press);
                break;
            case PointerKind.Leave:
                component.WhenPointerLeft(press);
                break;
            case PointerKind.DragBegin:
                component.WhenDragBegan(press);
                break;
            case PointerKind.Drag:
                component.WhenDragged(press);
                break;
            case PointerKind.DragEnd:
                component.WhenDragEnded(press);
                break;
        }
    }

    /// <summary>Follows a finger or the mouse from its press to its release.</summary>
    private sealed class Press(Pointer pointer, UIElement target)
    {
        private readonly SceneObject? pressed = Listener(target, PointerKind.Press) ?? Listener(target, PointerKind.Click);
        private readonly SceneObject? dragged = Listener(target, PointerKind.Drag) ?? Listener(target, PointerKind.DragBegin);
        private readonly Vector2 start = pointer.Position;
        private Vector2 position = pointer.Position;

        /// <summary>Whether the pointer is dragging, whether the pressed object has been released, and whether the pointer has left that object.</summary>
        private bool isDragging, isReleased, isOutside;

        public int Id => pointer.Id;

        /// <summary>Object that gets a click if the pointer is released over it.</summary>
        public SceneObject? Clicked { get; } = Listener(target, PointerKind.Click);

        public void Begin()
        {
            // A press that only stops a moving list, or that belongs to a double click on another object, has no effect.
            isReleased = target.Object.GetInParents<UIScroll>()?.Catch() == true || (Clicked is not null && DoubleClick.BelongsToOtherObject(Clicked, start));
            if (!isReleased) Raise(pressed, PointerKind.Press, default);
        }

        public void Follow(Pointer current)
        {
            var movement = current.Position - position;
            position = current.Position;
            if (movement != default) Move(movement);
            if (current.IsPressed) return;
            Presses.Remove(this);
            End(movement);
        }

        private void Move(Vector2 movement)
        {
            if (!isDragging && dragged is not null && !AreNear(start, position))
            {
                isDragging = true;
                if (dragged != pressed) Release(movement);
                Raise(dragged, PointerKind.DragBegin, movement);
            }
            if (isDragging) Raise(dragged, PointerKind.Drag, movement);
            if (isReleased || isOutside || IsOver(pressed)) return;
            isOutside = true;
            Raise(pressed, PointerKind.Leave, movement);
        }

        private void End(Vector2 movement)
        {
            var isClick = !isReleased && Clicked is not null && (!isDragging || dragged == Clicked) && IsOver(Clicked);
            Release(movement);
            if (isClick)
            {
                DoubleClick.Begin(Clicked!, position);
                Raise(Clicked, PointerKind.Click, movement);
            }
            if (isDragging) Raise(dragged, PointerKind.DragEnd, movement);
        }

        /// <summary>Releases the pressed object, at the end or because another object takes over the drag. In that case there is no click.</summary>
        private void Release(Vector2 movement)
        {
            if (isReleased) return;
            isReleased = true;
            Raise(pressed, PointerKind.Release, movement);
        }

        /// <summary>Whether the pointer is still over the object, or over something inside it.</summary>
        private bool IsOver(SceneObject? sceneObject)
        {
            for (Transform? transform = TargetAt(position); transform is not null; transform = transform.Parent)
            {
                if (transform.Object == sceneObject) return true;
            }
            return false;
        }

        private void Raise(SceneObject? sceneObject, PointerKind kind, Vector2 movement)
        {
            if (sceneObject is { IsDestroyed: false }) Send(sceneObject, kind, new PointerEvent(Id, position, movement, UI.Camera));
        }
    }
}
