namespace Client;

/// <summary>Below the buildings, at the edge of the window: the way to one outside that wants something.</summary>
public sealed class TownPointer : TapCell
{
    /// <summary>How far from the edge, in half screens.</summary>
    private const float Margin = 0.2f;

    /// <summary>The row between the signs of the buildings and the doors over the menu, and the way from one to the next.</summary>
    private const float Row = 632, Step = 156;

    public UIElement OffscreenPointer = null!;
    public UIImage ImageBuild = null!;

    /// <summary>Stands on the side where the way to the building leaves the window; hides when that can be seen.</summary>
    public void Follow(UIItemBuild build, bool isWanted)
    {
        var camera = WindowManager.UICamera;
        var place = build.Plate.Position;
        var seen = camera.WorldToViewport(place);
        var isOutside = isWanted && !(seen is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 });
        Object.Active = isOutside;
        if (!isOutside) return;
        ImageBuild.Picture = build.ShopBuildConfig is { } row ? $"icon/build/{row.Id}" : null;

        var (point, angle) = Project(camera.WorldToScreen(place), Device.ScreenSize);
        OffscreenPointer.LocalEulerAngles = new Vector3(0, 0, angle * (180 / MathF.PI));
        ScreenPlace.Put(Transform, point, WindowManager.RootUI1);
        var own = (UIElement)Transform;
        own.At = own.At with { Y = Row };
    }

    /// <summary>Several that point the same way stand side by side.</summary>
    public void KeepClearOf(ReadOnlySpan<TownPointer> others)
    {
        if (!Object.Active) return;
        var own = (UIElement)Transform;
        var inwards = own.At.X < 0 ? Step : -Step;
        foreach (var other in others)
        {
            if (other.Object.Active && other.Element.At.X * inwards < 0) own.At += new Vector2(inwards, 0);
        }
    }

    /// <summary>The point on the frame of the screen, and the turn from "up" towards the target.</summary>
    public static (Vector2 Point, float Angle) Project(Vector3 target, Vector2 screen)
    {
        var centre = screen / 2;
        // What is behind the camera lies on the other side.
        var way = (target.Z < 0 ? screen - target.AsVector2() : target.AsVector2()) - centre;
        var frame = centre - new Vector2(Margin * MathF.Min(centre.X, centre.Y));
        var share = MathF.Min(frame.X / MathF.Max(MathF.Abs(way.X), Num.Epsilon), frame.Y / MathF.Max(MathF.Abs(way.Y), Num.Epsilon));
        return (centre + way * share, MathF.Atan2(way.Y, way.X) - MathF.PI / 2);
    }
}
