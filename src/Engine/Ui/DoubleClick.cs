namespace Engine;

/// <summary>Recognises the second half of a double click. It is ignored if the first half has brought something else under the pointer.</summary>
internal static class DoubleClick
{
    /// <summary>Longest time between the two halves of a double click, in seconds.</summary>
    private const float MaxInterval = 0.3f;

    /// <summary>The object that was clicked last.</summary>
    private static (int Id, string Name, Vector2 Middle, Vector2 Size) clickedObject;
    private static (Vector2 Position, float Time) lastClick;

    /// <summary>Remembers a click before its handlers run, because they may remove the object.</summary>
    public static void Begin(SceneObject sceneObject, Vector2 position)
    {
        clickedObject = (sceneObject.InstanceId, sceneObject.Name, MiddleOf(sceneObject), SizeOf(sceneObject));
        lastClick = (position, Clock.Unscaled);
    }

    /// <summary>
    /// Whether a press belongs to a double click that began on another object. Objects with the same name and size in the same place count as one:
    /// the arrow of a page can be pressed quickly several times, although each page has its own.
    /// </summary>
    public static bool BelongsToOtherObject(SceneObject sceneObject, Vector2 position) =>
        Clock.Unscaled - lastClick.Time < MaxInterval && Pointers.AreNear(position, lastClick.Position)
        && sceneObject.InstanceId != clickedObject.Id
        && !(sceneObject.Name == clickedObject.Name && SizeOf(sceneObject) == clickedObject.Size && Pointers.AreNear(MiddleOf(sceneObject), clickedObject.Middle));

    public static void Reset()
    {
        clickedObject = default;
        lastClick = default;
    }

    private static Vector2 MiddleOf(SceneObject sceneObject) => UI.Camera.WorldToScreen(sceneObject.Transform.Position).AsVector2();

    private static Vector2 SizeOf(SceneObject sceneObject) => ((UIElement)sceneObject.Transform).Size;
}
