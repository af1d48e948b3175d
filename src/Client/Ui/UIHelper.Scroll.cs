namespace Client;

// Scrolling to rows of a list.
public static partial class UIHelper
{
    /// <summary>Scrolls so that a row stands at the start of the visible part, or as near to it as the list's length allows.</summary>
    public static void ScrollToItem(UIScroll view, UIElement item, bool horizontal, bool vertical)
    {
        view.StopMovement();
        if (view.Content is not { } content) return;
        Rect frame = view.Viewport.Rect, all = GetLocalRect(content, view.Viewport), spot = GetLocalRect(item, view.Viewport);
        var left = all.Left + frame.Left - (horizontal ? spot.Left : all.Left);
        var top = all.Top + frame.Top - (vertical ? spot.Top : all.Top);
        // Leaves no gap after the last row. A list that is shorter than its view stays at its start.
        left = MathF.Min(frame.Left, MathF.Max(left, frame.Right - all.Width));
        top = MathF.Max(frame.Top, MathF.Min(top, frame.Bottom + all.Height));
        content.LocalPosition += new Vector3(left - all.Left, top - all.Top, 0);
    }

    /// <summary>Like <see cref="ScrollToItem"/>, for a row that was just created: waits one frame until the list is laid out.</summary>
    public static void ScrollToRow(UIScroll view, Component row) => TaskManager.RunNextFrame(() =>
    {
        if (!row.IsDestroyed) ScrollToItem(view, (UIElement)row.Transform, horizontal: true, vertical: true);
    });

    /// <summary>Scrolls by the shortest distance that makes a row visible, with a margin around it.</summary>
    public static void ScrollIntoView(UIScroll view, UIElement item, Vector2 margin)
    {
        if (view.Content is not { } content) return;
        Rect frame = view.Viewport.Rect, spot = GetLocalRect(item, view.Viewport);
        var offset = new Vector3(
            Beyond(spot.Right + margin.X - frame.Right) ?? -Beyond(frame.Left - spot.Left + margin.X) ?? 0,
            -Beyond(frame.Bottom - spot.Bottom + margin.Y) ?? Beyond(spot.Top + margin.Y - frame.Top) ?? 0,
            0);
        content.LocalPosition -= offset;
    }

    /// <summary>Returns the rectangle of an element in the local space of another one.</summary>
    public static Rect GetLocalRect(UIElement child, UIElement parent)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        child.GetCorners(corners);
        for (var i = 0; i < corners.Length; i++) corners[i] = parent.InverseTransformPoint(corners[i]);
        return new Rect(corners[0].X, corners[0].Y, corners[2].X - corners[1].X, corners[1].Y - corners[0].Y);
    }

    private static float? Beyond(float distance) => distance > 0 ? distance : null;
}
