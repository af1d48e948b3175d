namespace Client;

/// <summary>A pointer at the edge of the window to a building out of sight where there is something to do. A tap scrolls there.</summary>
public sealed class TownPointer : TapCell
{
    /// <summary>Distance from the edges, as a share of half the shorter side of the screen.</summary>
    private const float Margin = 0.2f;

    /// <summary>Vertical position of all pointers, between the signs of the buildings and the buttons over the menu, and the distance between two.</summary>
    private const float Row = 632, Step = 156;

    public UIElement OffscreenPointer = null!;
    public UIImage ImageBuild = null!;

    /// <summary>Moves the pointer to the side on which its building lies, or hides it if the building can be seen or there is nothing to do.</summary>
    public void Follow(UIItemBuild build, bool needsAttention)
    {
        var camera = WindowManager.UICamera;
        var position = build.Plate.Position;
        var viewportPoint = camera.WorldToViewport(position);
        var isOutside = needsAttention && !(viewportPoint is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 });
        Object.Active = isOutside;
        if (!isOutside) return;
        ImageBuild.Picture = build.ShopBuildConfig is { } row ? $"icon/build/{row.Id}" : null;

        var (point, angle) = Project(camera.WorldToScreen(position), Device.ScreenSize);
        OffscreenPointer.LocalEulerAngles = new Vector3(0, 0, angle * (180 / MathF.PI));
        UIPlacement.Put(Transform, point, WindowManager.RootUI1);
        var element = (UIElement)Transform;
        element.At = element.At with { Y = Row };
    }

    /// <summary>Moves the pointer further inwards for each of the others that stands on the same side, so that they do not overlap.</summary>
    public void KeepClearOf(ReadOnlySpan<TownPointer> others)
    {
        if (!Object.Active) return;
        var element = (UIElement)Transform;
        var inwards = element.At.X < 0 ? Step : -Step;
        foreach (var other in others)
        {
            if (other.Object.Active && other.Element.At.X * inwards < 0) element.At += new Vector2(inwards, 0);
        }
    }

    /// <summary>Returns the point near the edge of the screen in the direction of the target, and the angle from "up" to that direction, in radians.</summary>
    public static (Vector2 Point, float Angle) Project(Vector3 target, Vector2 screen)
    {
        var centre = screen / 2;
        // A point behind the camera is projected to the opposite side.
        var offset = (target.Z < 0 ? screen - target.AsVector2() : target.AsVector2()) - centre;
        var maxOffset = centre - new Vector2(Margin * MathF.Min(centre.X, centre.Y));
        var share = MathF.Min(maxOffset.X / MathF.Max(MathF.Abs(offset.X), Num.Epsilon), maxOffset.Y / MathF.Max(MathF.Abs(offset.Y), Num.Epsilon));
        return (centre + offset * share, MathF.Atan2(offset.Y, offset.X) - MathF.PI / 2);
    }
}
