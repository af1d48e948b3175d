namespace Engine;

/// <summary>The directions in which an element grows with what it holds.</summary>
public enum Fit
{
    None,
    Width,
    Height,
    Both,
}

/// <summary>A rectangle of the interface. Lengths are canvas units, y counts upwards.</summary>
public sealed partial class UIElement : Transform
{
    [Copied]
    private Vector2 at, sizeDelta, pivot = new(0.5f);

    [Copied]
    private Anchor anchor;

    [Copied]
    private Fit fit;

    [Copied]
    private float mostWidth;

    [Copied]
    private bool floats, hasPairs;

    [Copied]
    private UIElement? beside;

    /// <summary>What it keeps to in its parent. The same corner, edge or middle of both belongs together.</summary>
    public Anchor Anchor
    {
        get => anchor;
        set => Lay(ref anchor, value);
    }

    /// <summary>How far it lies from there: a button at "-32,48" in the lower right corner has 32 units of air beside it and 48 below.</summary>
    [Authored("at")]
    public Vector2 At
    {
        get => at;
        set => Lay(ref at, value);
    }

    /// <summary>Its size; in a direction that it fills, how much more than its parent, so usually 0 or less.</summary>
    [Authored("size")]
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Lay(ref sizeDelta, value);
    }

    /// <summary>The point round which it turns and scales, and whose place is its own; {0, 0} is the lower left corner.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value) return;
            pivot = value;
            UnsettleChildren();
            Unsettle();
        }
    }

    /// <summary>Grows with its text or its rows beyond its own size. A text or row without any size does so by itself.</summary>
    public Fit Fit
    {
        get => fit;
        set => Lay(ref fit, value);
    }

    /// <summary>Where growing ends: a longer text gets smaller instead. 0 sets no end.</summary>
    public float MostWidth
    {
        get => mostWidth;
        set => Lay(ref mostWidth, value);
    }

    /// <summary>A brother or sister that it keeps to instead of the parent: the cross at the corner of a dialog.</summary>
    public UIElement? Beside
    {
        get => beside;
        set
        {
            beside = value;
            if (Above is not null) Above.hasPairs = true;
            Unsettle();
        }
    }

    /// <summary>Rows, columns and grids leave it where it keeps to: ribbons and badges at their edges.</summary>
    public bool Floats
    {
        get => floats;
        set
        {
            floats = value;
            Above?.UnsettleChildren();
            Unsettle();
        }
    }

    /// <summary>How it appears, each time it does.</summary>
    [Authored("enter")]
    public Entrance Entrance
    {
        set => Object.Add(UITween.For(value));
    }

    /// <summary>Presses end here, also where nothing listens to them.</summary>
    [Copied]
    public bool Blocks;

    /// <summary>Shows nothing of its children outside its own rectangle.</summary>
    [Copied]
    public bool Clips;

    /// <summary>The size it really has. Setting it keeps the anchor.</summary>
    public Vector2 Size
    {
        get
        {
            Settle();
            return area;
        }
        set
        {
            var room = Above?.Size ?? default;
            SizeDelta = new Vector2(anchor.FillsWidth() ? value.X - room.X : value.X, anchor.FillsHeight() ? value.Y - room.Y : value.Y);
        }
    }

    /// <summary>The pivot's place from the point of the parent that it keeps to.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            Settle();
            return at + (pivot - anchor.Grip()) * area;
        }
        set
        {
            Settle();
            At = value - (pivot - anchor.Grip()) * area;
        }
    }

    /// <summary>Its rectangle round its own pivot.</summary>
    public Rect Rect
    {
        get
        {
            Settle();
            return new Rect(-pivot.X * area.X, -pivot.Y * area.Y, area.X, area.Y);
        }
    }

    [Authored("local-position")]
    public override Vector3 LocalPosition
    {
        get
        {
            Settle();
            return base.LocalPosition;
        }
        set
        {
            Settle();
            if (base.LocalPosition == value) return;
            base.LocalPosition = value;
            if (!IsInFlow) at = Flat(value) - Origin;
            else if (!IsParked) Above!.UnsettleChildren();
        }
    }

    /// <summary>The parent, where that is an element too.</summary>
    internal UIElement? Above => Parent as UIElement;

    internal UIFlow? Flow { get; private set; }

    internal UIImage? Image { get; private set; }

    internal UIText? Text { get; private set; }

    internal UIGroup? Group { get; private set; }

    internal UICanvas? Canvas { get; private set; }

    /// <summary>Its parent places it after its other children.</summary>
    internal bool IsInFlow => !floats && Above?.Flow is not null;

    /// <summary>Put far outside by code to hide it without sending it to sleep; rows leave it there.</summary>
    internal bool IsParked => MathF.Abs(base.LocalPosition.X) > 4000 && MathF.Abs(base.LocalPosition.Y) > 4000;

    /// <summary>The pivot's place for an offset of zero.</summary>
    private Vector2 Origin
    {
        get
        {
            var own = (pivot - anchor.Grip()) * area;
            if (beside is not null) return own + Flat(beside.LocalPosition) + (anchor.Grip() - beside.pivot) * beside.area;
            return Above is { } above ? own + (anchor.Grip() - above.pivot) * above.area : own;
        }
    }

    /// <summary>A new element below another one.</summary>
    public static UIElement New(string name, Transform? parent = null)
    {
        var one = new SceneObject(name, new UIElement(), parent is null);
        if (parent is not null) one.Transform.SetParent(parent, false);
        return (UIElement)one.Transform;
    }

    /// <summary>Its corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = TransformPoint(new Vector3(rect.Left, rect.Bottom, 0));
        corners[1] = TransformPoint(new Vector3(rect.Left, rect.Top, 0));
        corners[2] = TransformPoint(new Vector3(rect.Right, rect.Top, 0));
        corners[3] = TransformPoint(new Vector3(rect.Right, rect.Bottom, 0));
    }

    protected internal override void Took(Component component)
    {
        switch (component)
        {
            case UIFlow flow:
                Flow = flow;
                break;
            case UIImage image:
                Image = image;
                break;
            case UIText text:
                Text = text;
                break;
            case UIGroup group:
                Group = group;
                break;
            case UICanvas canvas:
                Canvas = canvas;
                break;
        }
    }

    /// <summary>Takes over what decides where it lies, or how large it is.</summary>
    private void Lay<T>(ref T part, T value)
    {
        if (EqualityComparer<T>.Default.Equals(part, value)) return;
        part = value;
        Unsettle();
    }

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}
