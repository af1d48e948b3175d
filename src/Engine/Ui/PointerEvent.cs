namespace Engine;

public enum PointerKind
{
    Press,
    Release,
    Click,
    Leave,
    DragBegin,
    Drag,
    DragEnd,
}

/// <summary>What a finger or the mouse does to an element.</summary>
/// <param name="Id">Number of the finger, counted from 0; -1 for the mouse.</param>
/// <param name="Position">Position in pixels from the lower left corner of the window.</param>
/// <param name="Delta">Movement since the last frame, in pixels.</param>
/// <param name="Camera">Camera through which the element was pressed. It converts positions on the screen into positions on an element.</param>
public readonly record struct PointerEvent(int Id, Vector2 Position, Vector2 Delta, SceneCamera? Camera)
{
    /// <summary>Returns the world position on the plane of an element. If the pointer does not meet that plane, it is the element's own position.</summary>
    public Vector3 On(UIElement element) => UI.ScreenToWorld(element, Position, Camera, out var world) ? world : element.Position;
}
