namespace Engine;

public enum FlowKind
{
    Row,
    Column,
    Grid,
}

/// <summary>Places the active children of its element in a row, a column or a grid.</summary>
public sealed class UIFlow : Component
{
    private FlowKind kind;
    private Vector2 gap, cellSize;
    private Vector4 padding;
    private int columns;
    private bool shares;

    public FlowKind Kind
    {
        get => kind;
        set => Change(ref kind, value);
    }

    /// <summary>Space between neighbours.</summary>
    public Vector2 Gap
    {
        get => gap;
        set => Change(ref gap, value);
    }

    /// <summary>Space at the left, top, right and bottom. Layouts may give two numbers: one for the sides, one for top and bottom.</summary>
    public Vector4 Padding
    {
        get => padding;
        set => Change(ref padding, value);
    }

    /// <summary>Size of all children. In a direction with 0 they keep their own.</summary>
    public Vector2 CellSize
    {
        get => cellSize;
        set => Change(ref cellSize, value);
    }

    /// <summary>Number of columns of a grid; 0 for as many as fit.</summary>
    public int Columns
    {
        get => columns;
        set => Change(ref columns, value);
    }

    /// <summary>Whether all children of a row get the same width. When this is switched off, they keep the widths that they have at that moment.</summary>
    public bool Shares
    {
        get => shares;
        set
        {
            if (shares && !value) KeepWidths();
            Change(ref shares, value);
        }
    }

    /// <summary>Where the children stand if there is room left, and on which side those stand that have no anchor of their own.</summary>
    private Anchor Align => ((UIElement)Transform).Look.Align ?? kind switch
    {
        FlowKind.Row => Anchor.Left,
        FlowKind.Column => Anchor.Top,
        _ => Anchor.TopLeft,
    };

    /// <summary>Width and height that the padding takes.</summary>
    private Vector2 PaddingSize => new(padding.X + padding.Z, padding.Y + padding.W);

    /// <summary>Returns the size that the children need.</summary>
    /// <param name="owner">Element whose children are placed.</param>
    /// <param name="size">Size of the element without regard to its children.</param>
    /// <param name="fitsWidth">Whether the children also decide the width.</param>
    internal Vector2 NaturalSize(UIElement owner, Vector2 size, bool fitsWidth)
    {
        var room = size - PaddingSize;
        return PaddingSize + (kind == FlowKind.Grid ? SizeOfGrid(CountOf(owner), ColumnCount(CountOf(owner), room, fitsWidth)) : SizeOfLine(owner, room));
    }

    internal void Arrange(UIElement owner)
    {
        var room = owner.Area - PaddingSize;
        if (kind == FlowKind.Row) PlaceRow(owner, room);
        else if (kind == FlowKind.Column) PlaceColumn(owner, room);
        else PlaceGrid(owner, room);
    }

    private void PlaceRow(UIElement owner, Vector2 room)
    {
        var count = CountOf(owner);
        var sharedWidth = shares && count > 0 ? (room.X - gap.X * (count - 1)) / count : 0;
        var left = sharedWidth > 0 ? 0 : MathF.Max(0, room.X - SizeOfLine(owner, room).X) * Align.AttachmentPoint().X;
        for (var i = 0; i < owner.ChildCount; i++)
        {
            if (owner.Child(i) is not UIElement { Object.Active: true, Floats: false } child) continue;
            var size = SizeOf(child, room);
            if (sharedWidth > 0) size.X = sharedWidth;
            Place(child, new Vector2(left, (room.Y - size.Y) * AlignmentOf(child).Y), size);
            left += size.X + gap.X;
        }
    }

    private void PlaceColumn(UIElement owner, Vector2 room)
    {
        var top = room.Y - MathF.Max(0, room.Y - SizeOfLine(owner, room).Y) * (1 - Align.AttachmentPoint().Y);
        for (var i = 0; i < owner.ChildCount; i++)
        {
            if (owner.Child(i) is not UIElement { Object.Active: true, Floats: false } child) continue;
            var size = SizeOf(child, room);
            Place(child, new Vector2((room.X - size.X) * AlignmentOf(child).X, top - size.Y), size);
            top -= size.Y + gap.Y;
        }
    }

    private void PlaceGrid(UIElement owner, Vector2 room)
    {
        var count = CountOf(owner);
        var columnCount = ColumnCount(count, room, fitsWidth: false);
        var gridSize = SizeOfGrid(count, columnCount);
        var alignment = Align.AttachmentPoint();
        var top = room.Y - MathF.Max(0, room.Y - gridSize.Y) * (1 - alignment.Y);
        var index = 0;
        for (var i = 0; i < owner.ChildCount; i++)
        {
            if (owner.Child(i) is not UIElement { Object.Active: true, Floats: false } child) continue;
            int row = index / columnCount, column = index % columnCount;
            var left = MathF.Max(0, room.X - SizeOfGrid(Math.Min(columnCount, count - row * columnCount), columnCount).X) * alignment.X;
            Place(child, new Vector2(left + column * (cellSize.X + gap.X), top - row * (cellSize.Y + gap.Y) - cellSize.Y), cellSize);
            index++;
        }
    }

    private Vector2 SizeOfLine(UIElement owner, Vector2 room)
    {
        Vector2 sum = default, max = default;
        for (var i = 0; i < owner.ChildCount; i++)
        {
            if (owner.Child(i) is not UIElement { Object.Active: true, Floats: false } child) continue;
            var size = SizeOf(child, room);
            sum += size + gap;
            max = Vector2.Max(max, size);
        }
        sum = Vector2.Max(sum - gap, Vector2.Zero);
        return kind == FlowKind.Row ? new Vector2(sum.X, max.Y) : new Vector2(max.X, sum.Y);
    }

    private Vector2 SizeOfGrid(int count, int columnCount) =>
        count == 0 ? Vector2.Zero : new Vector2(Math.Min(count, columnCount), (count + columnCount - 1) / columnCount) * (cellSize + gap) - gap;

    /// <summary>Returns the number of columns of a grid. The last one may lack half a unit of room, because sizes are rounded.</summary>
    private int ColumnCount(int count, Vector2 room, bool fitsWidth) =>
        columns > 0 ? columns : fitsWidth ? Math.Max(1, count) : Math.Max(1, (int)((room.X + gap.X + 0.5f) / (cellSize.X + gap.X)));

    /// <summary>Returns where a child stands across its row or column, as shares of the free room: by its own anchor, or by that of the flow.</summary>
    private Vector2 AlignmentOf(UIElement child) => (child.Anchor == Anchor.Centre ? Align : child.Anchor).AttachmentPoint();

    private void Place(UIElement child, Vector2 corner, Vector2 size) => child.SetRect(corner + new Vector2(padding.X, padding.W), size);

    private Vector2 SizeOf(UIElement child, Vector2 room)
    {
        var size = child.SizeIn(room);
        return new Vector2(cellSize.X > 0 ? cellSize.X : size.X, cellSize.Y > 0 ? cellSize.Y : size.Y);
    }

    private static int CountOf(UIElement owner)
    {
        var count = 0;
        for (var i = 0; i < owner.ChildCount; i++)
        {
            if (owner.Child(i) is UIElement { Object.Active: true, Floats: false }) count++;
        }
        return count;
    }

    private void KeepWidths()
    {
        if (Transform is not UIElement owner) return;
        for (var i = 0; i < owner.ChildCount; i++)
        {
            if (owner.Child(i) is UIElement child) child.SizeDelta = new Vector2(child.Size.X, child.SizeDelta.Y);
        }
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Object is not null) (Transform as UIElement)?.InvalidateChildren();
    }
}
