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
/// <param name="Id">Fingers count from 0, the mouse is -1.</param>
/// <param name="Position">In pixels from the lower left.</param>
/// <param name="Delta">The way since the last event, in pixels.</param>
/// <param name="Camera">What the press was seen through: it turns positions into places on an element.</param>
public readonly record struct PointerEvent(int Id, Vector2 Position, Vector2 Delta, SceneCamera? Camera)
{
    /// <summary>The place on the plane of an element; the place of the element where there is none.</summary>
    public Vector3 On(UIElement element) => UI.ScreenToWorld(element, Position, Camera, out var world) ? world : element.Position;
}
