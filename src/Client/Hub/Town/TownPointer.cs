namespace Client;

/// <summary>At the edge of the map: the way to a building outside the window that wants something.</summary>
public sealed class TownPointer : UIView
{
    /// <summary>How far from the edge, in half screens.</summary>
    private const float Margin = 0.2f;

    public UIElement OffscreenPointer = null!;
    public UIImage ImageBuild = null!;

    public UIEvent PointerClick = new();

    /// <summary>Stands where the way to the building leaves the window; hides when that can be seen.</summary>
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
    }

    /// <summary>Several that point the same way stand one below the other.</summary>
    public void KeepClearOf(ReadOnlySpan<TownPointer> others)
    {
        if (!Object.Active) return;
        var own = (UIElement)Transform;
        for (var i = 0; i < others.Length; i++)
        {
            if (!others[i].Object.Active || Vector2.Distance(((UIElement)others[i].Transform).At, own.At) >= own.Size.Y) continue;
            own.At = ((UIElement)others[i].Transform).At - new Vector2(0, own.Size.Y);
            i = -1;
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

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
