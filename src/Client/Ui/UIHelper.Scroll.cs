namespace Client;

// Scrolling to rows of a list.
public static partial class UIHelper
{
    /// <summary>Scrolls so that a row stands at the start of the visible part, or as near to it as the list's length allows.</summary>
    public static void ScrollToItem(UIScroll view, UIElement item, bool horizontal, bool vertical)
    {
        view.StopMovement();
        if (view.Content is not { } content) return;
        Rect visible = view.Viewport.Rect, whole = GetLocalRect(content, view.Viewport), row = GetLocalRect(item, view.Viewport);
        var left = whole.Left + visible.Left - (horizontal ? row.Left : whole.Left);
        var top = whole.Top + visible.Top - (vertical ? row.Top : whole.Top);
        // Leaves no gap after the last row. A list that is shorter than its view stays at its start.
        left = MathF.Min(visible.Left, MathF.Max(left, visible.Right - whole.Width));
        top = MathF.Max(visible.Top, MathF.Min(top, visible.Bottom + whole.Height));
        content.LocalPosition += new Vector3(left - whole.Left, top - whole.Top, 0);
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
        Rect visible = view.Viewport.Rect, row = GetLocalRect(item, view.Viewport);
        var offset = new Vector3(
            IfPositive(row.Right + margin.X - visible.Right) ?? -IfPositive(visible.Left - row.Left + margin.X) ?? 0,
            -IfPositive(visible.Bottom - row.Bottom + margin.Y) ?? IfPositive(row.Top + margin.Y - visible.Top) ?? 0,
            0);
        content.LocalPosition -= offset;
    }

    /// <summary>Returns the rectangle of an element in the local space of another one.</summary>
    public static Rect GetLocalRect(UIElement child, UIElement parent)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        child.GetCorners(corners);
        for (var i = 0; i < corners.Length; i++) corners[i] = parent.InverseTransformPoint(corners[i]);
        Vector3 lowerLeft = corners[0], upperLeft = corners[1], upperRight = corners[2];
        return new Rect(lowerLeft.X, lowerLeft.Y, upperRight.X - upperLeft.X, upperLeft.Y - lowerLeft.Y);
    }

    private static float? IfPositive(float distance) => distance > 0 ? distance : null;
}
