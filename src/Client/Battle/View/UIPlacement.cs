namespace Client;

/// <summary>Places elements of the interface over positions in the arena.</summary>
public static class UIPlacement
{
    /// <summary>Moves an item over a position in the arena. Returns false, and moves nothing, if that is behind the camera.</summary>
    public static bool PutOver(Transform item, Vector3 position, UIElement sheet)
    {
        if (SceneCamera.Main is not { } camera || camera.WorldToScreen(position) is not { Z: > 0 } point) return false;
        return Put(item, new Vector2(point.X, point.Y), sheet);
    }

    /// <param name="item">The element to move.</param>
    /// <param name="point">Pixels from the lower left corner of the screen.</param>
    /// <param name="sheet">Layer of the interface on which the item lies.</param>
    public static bool Put(Transform item, Vector2 point, UIElement sheet)
    {
        if (!UI.ScreenToWorld(sheet, point, WindowManager.UICamera, out var world)) return false;
        item.Position = world;
        return true;
    }
}
