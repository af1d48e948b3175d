namespace Client;

// Moves of lists.
public static partial class UIHelper
{
    /// <summary>Puts a row at the beginning of a list, as far as the list reaches.</summary>
    public static void ScrollToItem(UIScroll view, UIElement item, bool horizontal, bool vertical)
    {
        view.StopMovement();
        if (view.Content is not { } content) return;
        Rect frame = view.Viewport.Rect, all = GetLocalRect(content, view.Viewport), spot = GetLocalRect(item, view.Viewport);
        var left = all.Left + frame.Left - (horizontal ? spot.Left : all.Left);
        var top = all.Top + frame.Top - (vertical ? spot.Top : all.Top);
        // No gap at the end, and a list that is too short for one begins at its beginning.
        left = MathF.Min(frame.Left, MathF.Max(left, frame.Right - all.Width));
        top = MathF.Max(frame.Top, MathF.Min(top, frame.Bottom + all.Height));
        content.LocalPosition += new Vector3(left - all.Left, top - all.Top, 0);
    }

    /// <summary>The same for a row that was just made: its list has to be laid out first.</summary>
    public static void ScrollToRow(UIScroll view, Component row) => TaskManager.RunNextFrame(() =>
    {
        if (!row.IsDestroyed) ScrollToItem(view, (UIElement)row.Transform, horizontal: true, vertical: true);
    });

    /// <summary>Moves a list as little as it takes to see a row with some room round it.</summary>
    public static void ScrollIntoView(UIScroll view, UIElement item, Vector2 margin)
    {
        if (view.Content is not { } content) return;
        Rect frame = view.Viewport.Rect, spot = GetLocalRect(item, view.Viewport);
        var way = new Vector3(
            Beyond(spot.Right + margin.X - frame.Right) ?? -Beyond(frame.Left - spot.Left + margin.X) ?? 0,
            -Beyond(frame.Bottom - spot.Bottom + margin.Y) ?? Beyond(spot.Top + margin.Y - frame.Top) ?? 0,
            0);
        content.LocalPosition -= way;
    }

    /// <summary>Where something lies in the space of another element.</summary>
    public static Rect GetLocalRect(UIElement child, UIElement parent)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        child.GetCorners(corners);
        for (var i = 0; i < corners.Length; i++) corners[i] = parent.InverseTransformPoint(corners[i]);
        return new Rect(corners[0].X, corners[0].Y, corners[2].X - corners[1].X, corners[1].Y - corners[0].Y);
    }

    private static float? Beyond(float distance) => distance > 0 ? distance : null;
}
