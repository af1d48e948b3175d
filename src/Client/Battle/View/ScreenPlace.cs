namespace Client;

/// <summary>Keeps things of the interface over places in the arena.</summary>
public static class ScreenPlace
{
    /// <summary>Moves an item to where the player sees that place. False, and nothing moves, behind the camera.</summary>
    public static bool PutOver(Transform item, Vector3 place, UIElement sheet)
    {
        if (SceneCamera.Main is not { } camera || camera.WorldToScreen(place) is not { Z: > 0 } point) return false;
        return Put(item, new Vector2(point.X, point.Y), sheet);
    }

    /// <param name="item">What is moved.</param>
    /// <param name="point">Pixels from the lower left.</param>
    /// <param name="sheet">Where it lies.</param>
    public static bool Put(Transform item, Vector2 point, UIElement sheet)
    {
        if (!UI.ScreenToWorld(sheet, point, WindowManager.UICamera, out var world)) return false;
        item.Position = world;
        return true;
    }
}
