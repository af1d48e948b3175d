namespace Engine;

/// <summary>Directions in which an element grows to hold its content.</summary>
public enum Fit
{
    None,
    Width,
    Height,
    Both,
}

/// <summary>An element of the interface: a rectangle that lies in another one. Lengths are canvas units, and y counts upwards.</summary>
public sealed partial class UIElement : Transform
{
    [Copied]
    private Vector2 at, sizeDelta, pivot = new(0.5f);

    [Copied]
    private Anchor anchor;

    [Copied]
    private Fit fit;

    [Copied]
    private float maxWidth;

    [Copied]
    private bool floats;

    /// <summary>Whether a child is attached to one of its siblings, see <see cref="Beside"/>.</summary>
    [Copied]
    private bool hasChildrenBeside;

    [Copied]
    private UIElement? beside;

    /// <summary>Where in its parent the element is attached. The same corner, edge or middle of both lies at the same point.</summary>
    public Anchor Anchor
    {
        get => anchor;
        set => SetLayoutField(ref anchor, value);
    }

    /// <summary>Distance from the point of attachment. A button at "-32,48" in the lower right corner has 32 units of space beside it and 48 below.</summary>
    [TemplateName("at")]
    public Vector2 At
    {
        get => at;
        set => SetLayoutField(ref at, value);
    }

    /// <summary>Size of the element. In a direction in which it fills its parent, this is the difference to the parent's size, so usually 0 or less.</summary>
    [TemplateName("size")]
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => SetLayoutField(ref sizeDelta, value);
    }

    /// <summary>Point round which the element rotates and scales, and to which its position refers. {0, 0} is the lower left corner.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value) return;
            pivot = value;
            InvalidateChildren();
            InvalidateLayout();
        }
    }

    /// <summary>Directions in which the element grows to hold its content. Texts, rows, columns and grids always do so where their size is 0.</summary>
    public Fit Fit
    {
        get => fit;
        set => SetLayoutField(ref fit, value);
    }

    /// <summary>Width beyond which the element does not grow; a longer text gets smaller instead. 0 for no limit.</summary>
    public float MaxWidth
    {
        get => maxWidth;
        set => SetLayoutField(ref maxWidth, value);
    }

    /// <summary>A sibling to which the element is attached instead of its parent, like the cross at the corner of a dialog.</summary>
    public UIElement? Beside
    {
        get => beside;
        set
        {
            beside = value;
            if (ParentElement is not null) ParentElement.hasChildrenBeside = true;
            InvalidateLayout();
        }
    }

    /// <summary>Whether rows, columns and grids leave the element at its anchor. For ribbons and badges at their edges.</summary>
    public bool Floats
    {
        get => floats;
        set
        {
            floats = value;
            ParentElement?.InvalidateChildren();
            InvalidateLayout();
        }
    }

    /// <summary>Animation with which the element appears, each time it does.</summary>
    [TemplateName("enter")]
    public Entrance Entrance
    {
        set => Object.Add(UITween.For(value));
    }

    /// <summary>Whether presses end at this element, even when nothing handles them.</summary>
    [Copied]
    public bool Blocks;

    /// <summary>Whether children are hidden where they reach beyond the element's rectangle.</summary>
    [Copied]
    public bool Clips;

    /// <summary>Size of the element as it is laid out. Setting it does not change the anchor.</summary>
    public Vector2 Size
    {
        get
        {
            UpdateLayout();
            return area;
        }
        set
        {
            var room = ParentElement?.Size ?? default;
            SizeDelta = new Vector2(anchor.FillsWidth() ? value.X - room.X : value.X, anchor.FillsHeight() ? value.Y - room.Y : value.Y);
        }
    }

    /// <summary>Position of the pivot, from the point of the parent at which the element is attached.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            UpdateLayout();
            return at + (pivot - anchor.AttachmentPoint()) * area;
        }
        set
        {
            UpdateLayout();
            At = value - (pivot - anchor.AttachmentPoint()) * area;
        }
    }

    /// <summary>Rectangle of the element, as seen from its own pivot.</summary>
    public Rect Rect
    {
        get
        {
            UpdateLayout();
            return new Rect(-pivot.X * area.X, -pivot.Y * area.Y, area.X, area.Y);
        }
    }

    [TemplateName("local-position")]
    public override Vector3 LocalPosition
    {
        get
        {
            UpdateLayout();
            return base.LocalPosition;
        }
        set
        {
            UpdateLayout();
            if (base.LocalPosition == value) return;
            base.LocalPosition = value;
            // Rows, columns and grids move the element back to its position, unless it was moved far away to hide it.
            if (!IsInFlow) at = Flat(value) - Origin;
            else if (!IsParked) ParentElement!.InvalidateChildren();
        }
    }

    /// <summary>The parent if it is an element too, otherwise null.</summary>
    internal UIElement? ParentElement => Parent as UIElement;

    internal UIFlow? Flow { get; private set; }

    internal UIImage? Image { get; private set; }

    internal UIText? Text { get; private set; }

    internal UIGroup? Group { get; private set; }

    internal UICanvas? Canvas { get; private set; }

    /// <summary>Whether the parent is a row, column or grid that places this element.</summary>
    internal bool IsInFlow => !floats && ParentElement?.Flow is not null;

    /// <summary>Whether code has moved the element far away, to hide it while it stays active. Rows leave it there.</summary>
    internal bool IsParked => MathF.Abs(base.LocalPosition.X) > Parking.Border && MathF.Abs(base.LocalPosition.Y) > Parking.Border;

    /// <summary>Position of the pivot when <see cref="At"/> is zero.</summary>
    private Vector2 Origin
    {
        get
        {
            var offset = (pivot - anchor.AttachmentPoint()) * area;
            if (beside is not null) return offset + Flat(beside.LocalPosition) + (anchor.AttachmentPoint() - beside.pivot) * beside.area;
            return ParentElement is { } parent ? offset + (anchor.AttachmentPoint() - parent.pivot) * parent.area : offset;
        }
    }

    /// <summary>Creates an element, usually below another one.</summary>
    public static UIElement New(string name, Transform? parent = null)
    {
        var sceneObject = new SceneObject(name, new UIElement(), parent is null);
        if (parent is not null) sceneObject.Transform.SetParent(parent, keepWorldPose: false);
        return (UIElement)sceneObject.Transform;
    }

    /// <summary>Fills in the corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = TransformPoint(new Vector3(rect.Left, rect.Bottom, 0));
        corners[1] = TransformPoint(new Vector3(rect.Left, rect.Top, 0));
        corners[2] = TransformPoint(new Vector3(rect.Right, rect.Top, 0));
        corners[3] = TransformPoint(new Vector3(rect.Right, rect.Bottom, 0));
    }

    protected internal override void ComponentAdded(Component component)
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

    /// <summary>Sets a field that affects the layout, and has the element laid out again if its value is new.</summary>
    private void SetLayoutField<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        InvalidateLayout();
    }

    private static Vector2 Flat(Vector3 position) => new(position.X, position.Y);
}
