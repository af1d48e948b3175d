namespace Engine;

// Positions and sizes are worked out when code reads them, at the latest before the frame is drawn.
public sealed partial class UIElement
{
    private Vector2 area;

    /// <summary>What has to be laid out again: the element itself, its children, or something further below.</summary>
    private bool isRectStale = true, areChildrenStale = true, isStaleBelow = true;

    /// <summary>Value of <see cref="Layout.Version"/> for which the position is correct.</summary>
    private int laidOutVersion = -1;

    /// <summary>Size from the last layout.</summary>
    internal Vector2 Area => area;

    /// <summary>Whether the content decides the width.</summary>
    internal bool FitsWidth => !anchor.FillsWidth() && (fit is Fit.Width or Fit.Both || HasContent && sizeDelta.X == 0);

    internal bool FitsHeight => !anchor.FillsHeight() && (fit is Fit.Height or Fit.Both || HasContent && sizeDelta.Y == 0);

    /// <summary>Returns the size that the element takes in a parent with this much room.</summary>
    internal Vector2 SizeIn(Vector2 room)
    {
        var size = sizeDelta;
        if (anchor.FillsWidth()) size.X += room.X;
        if (anchor.FillsHeight()) size.Y += room.Y;
        bool fitsWidth = FitsWidth, fitsHeight = FitsHeight;
        if (!fitsWidth && !fitsHeight) return size;
        var natural = NaturalSize(size, fitsWidth);
        if (maxWidth > 0) natural.X = MathF.Min(natural.X, maxWidth);
        return new Vector2(fitsWidth ? MathF.Max(size.X, natural.X) : size.X, fitsHeight ? MathF.Max(size.Y, natural.Y) : size.Y);
    }

    /// <summary>Sets the size, and the position of the lower left corner in the parent's rectangle.</summary>
    internal void SetRect(Vector2 corner, Vector2 size)
    {
        Resize(size);
        if (IsParked) return;
        MoveTo(corner + pivot * area - ParentElement!.pivot * ParentElement.area);
    }

    /// <summary>Marks the position and size of the element to be worked out again.</summary>
    internal void InvalidateLayout()
    {
        isRectStale = true;
        Layout.Invalidate();
        MarkParents();
        if (ParentElement is not { } parent) return;
        if (IsInFlow) parent.InvalidateChildren();
        for (var i = 0; parent.hasChildrenBeside && i < parent.ChildCount; i++)
        {
            if (parent.Child(i) is UIElement other && other.beside == this) other.isRectStale = true;
        }
    }

    /// <summary>Marks the children to be laid out again, and the element itself if its size depends on them.</summary>
    internal void InvalidateChildren()
    {
        areChildrenStale = true;
        Layout.Invalidate();
        MarkParents();
        if (FitsWidth || FitsHeight) InvalidateLayout();
    }

    /// <summary>
    /// Lays out everything below the element that can be seen. The view is given in the element's own space; null stands for everything.
    /// Children of rows, columns and grids that lie outside the view wait until they come into it.
    /// </summary>
    internal void LayOutBelow(Rect? view)
    {
        if (!isStaleBelow) return;
        isStaleBelow = false;
        UpdateLayout();
        LayOutChildren();
        if (Clips) view = Rect;
        for (var i = 0; i < ChildCount; i++)
        {
            if (Child(i) is not UIElement { isStaleBelow: true, Object.Active: true } child) continue;
            if (child.IsInFlow && view is { } visible && !child.Overlaps(visible)) isStaleBelow = true;
            else child.LayOutBelow(child.ViewFrom(view));
            isStaleBelow |= child.isStaleBelow;
        }
    }

    /// <summary>Whether any part of the element may be seen in a view, which is given in the parent's space.</summary>
    internal bool Overlaps(Rect view)
    {
        const float margin = Canvases.Overhang;
        var position = base.LocalPosition;
        var scale = LocalScale;
        float left = position.X - pivot.X * area.X * scale.X, bottom = position.Y - pivot.Y * area.Y * scale.Y;
        return left < view.Right + margin && left + area.X * scale.X > view.Left - margin
            && bottom < view.Top + margin && bottom + area.Y * scale.Y > view.Bottom - margin;
    }

    protected override void UpdateLayout()
    {
        if (laidOutVersion == Layout.Version) return;
        if (ParentElement is { } parent)
        {
            parent.UpdateLayout();
            parent.LayOutChildren();
        }
        if (isRectStale) Place();
        laidOutVersion = Layout.Version;
    }

    protected override void ChildrenChanged() => InvalidateChildren();

    protected override void ParentChanged()
    {
        InvalidateLook();
        InvalidateLayout();
    }

    protected internal override void ActiveChanged()
    {
        if (IsInFlow) ParentElement!.InvalidateChildren();
    }

    /// <summary>Converts a view from the parent's space to the element's own. Null, which is everything, if the element is rotated or mirrored.</summary>
    private Rect? ViewFrom(Rect? view)
    {
        var scale = LocalScale;
        if (view is not { } visible || LocalRotation != Quaternion.Identity || scale.X < 0.01f || scale.Y < 0.01f) return null;
        var position = base.LocalPosition;
        return new Rect((visible.X - position.X) / scale.X, (visible.Y - position.Y) / scale.Y, visible.Width / scale.X, visible.Height / scale.Y);
    }

    /// <summary>Marks all parents, so that the next layout finds its way down to this element.</summary>
    private void MarkParents()
    {
        for (var ancestor = this; ancestor is { isStaleBelow: false }; ancestor = ancestor.ParentElement) ancestor.isStaleBelow = true;
    }

    private void LayOutChildren()
    {
        if (!areChildrenStale) return;
        areChildrenStale = false;
        Flow?.Arrange(this);
        for (var i = 0; i < ChildCount; i++) (Child(i) as UIElement)?.Place();
    }

    private void Place()
    {
        isRectStale = false;
        if (IsInFlow) return;
        Resize(SizeIn(beside?.Size ?? ParentElement?.area ?? default));
        MoveTo(Origin + at);
    }

    private void MoveTo(Vector2 position) => base.LocalPosition = new Vector3(position, base.LocalPosition.Z);

    private void Resize(Vector2 size)
    {
        if (area == size) return;
        area = size;
        areChildrenStale = true;
        MarkParents();
        Layout.Invalidate();
        Layout.QueueResized(this);
    }

    private bool HasContent => Flow is not null || Text is not null;

    private Vector2 NaturalSize(Vector2 size, bool fitsWidth) => Flow?.NaturalSize(this, size, fitsWidth) ?? Text?.NaturalSize(size, fitsWidth) ?? size;
}
