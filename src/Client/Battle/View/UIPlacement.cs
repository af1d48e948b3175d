namespace Client;

/// <summary>Places elements of the interface over positions in the arena.</summary>
public static class UIPlacement
{
    /// <summary>Moves an element over a position in the arena. Returns false, and moves nothing, if the position is behind the camera.</summary>
    public static bool PutOver(Transform item, Vector3 position, UIElement layer)
    {
        if (SceneCamera.Main is not { } camera || camera.WorldToScreen(position) is not { Z: > 0 } point) return false;
        return Put(item, new Vector2(point.X, point.Y), layer);
    }

    /// <param name="item">The element to move.</param>
    /// <param name="point">Pixels from the lower left corner of the screen.</param>
    /// <param name="layer">Layer of the interface on which the element lies.</param>
    public static bool Put(Transform item, Vector2 point, UIElement layer)
    {
        if (!UI.ScreenToWorld(layer, point, WindowManager.UICamera, out var world)) return false;
        item.Position = world;
        return true;
    }
}
