namespace Engine;

[Flags]
public enum ScrollAxes
{
    Y = 1,
    X = 2,
    Both = 3,
}

/// <summary>Shows a part of something larger, which players move by hand. What lies outside is neither laid out nor drawn.</summary>
public sealed class UIScroll : Component
{
    /// <summary>Share of its speed that the content still has a second after the finger has let go.</summary>
    private const float SpeedKept = 0.135f;

    /// <summary>Seconds in which the content covers two thirds of the distance when it springs back or follows the wheel.</summary>
    private const float SpringTime = 0.08f;

    /// <summary>Canvas units for each notch of the mouse wheel.</summary>
    private const float WheelStep = 240;

    /// <summary>Canvas units per second above which the content moves too fast to be aimed at.</summary>
    private const float MaxAimSpeed = 1440;

    /// <summary>Canvas units per second below which the content stops.</summary>
    private const float MinSpeed = 8;

    /// <summary>Canvas units below which content that springs back jumps to its end.</summary>
    private const float MinSpringDistance = 0.5f;

    /// <summary>Smallest height of the bar at the right edge, in units.</summary>
    private const float MinBarLength = 48;

    [Copied]
    private UIElement viewport = null!;

    [Copied]
    private UIElement? content, bar;

    /// <summary>Speed of the content after a finger has let go, and distance that the wheel still has to move it.</summary>
    private Vector2 speed, remaining;

    /// <summary>Value of <see cref="Scrolled"/> at the last call of <see cref="ValueChanged"/>.</summary>
    private Vector2 reportedPosition;
    private bool isHeld;

    /// <summary>Frame in which the content was dragged last.</summary>
    private int dragFrame = -1;

    [Copied]
    public ScrollAxes Axes = ScrollAxes.Y;

    /// <summary>Whether the content moves on for a while when the finger lets go.</summary>
    [Copied]
    public bool Inertia = true;

    /// <summary>Called with the new position after every move. Lists also call it themselves, so that new rows check whether they can be seen.</summary>
    public Action<Vector2>? ValueChanged { get; set; }

    public UIElement Viewport => viewport;

    /// <summary>Element that is moved. It can be replaced by another one.</summary>
    public UIElement? Content
    {
        get => content;
        set
        {
            content = value;
            StopMovement();
        }
    }

    /// <summary>Scroll position: {0, 1} is the upper left end, {1, 0} the lower right one. Values go beyond that while the content is pulled too far.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var hidden = Hidden;
            var scrolled = Scrolled;
            return new Vector2(hidden.X > 0 ? scrolled.X / hidden.X : 0, hidden.Y > 0 ? 1 - scrolled.Y / hidden.Y : 1);
        }
        set
        {
            var hidden = Hidden;
            MoveTo(new Vector2(value.X * hidden.X, (1 - value.Y) * hidden.Y));
        }
    }

    /// <summary>Width and height of the content for which there is no room in the viewport.</summary>
    private Vector2 Hidden => content is null ? default : Vector2.Max(content.Size - viewport.Size, Vector2.Zero);

    /// <summary>Distance by which the content is scrolled, to the right and down.</summary>
    private Vector2 Scrolled
    {
        get
        {
            if (content is null) return default;
            Rect inner = content.Rect, outer = viewport.Rect;
            var position = content.LocalPosition;
            return new Vector2(outer.Left - inner.Left - position.X, inner.Top + position.Y - outer.Top);
        }
    }

    /// <summary>Stops the content, and tweens that have this list as their id.</summary>
    public void StopMovement()
    {
        speed = remaining = default;
        Tweens.Kill(this);
    }

    /// <summary>Scrolls with the mouse wheel. A notch upwards counts 1.</summary>
    internal void ScrollByWheel(float notches)
    {
        speed = default;
        Tweens.Kill(this);
        remaining += AlongAxes(new Vector2(Axes == ScrollAxes.X ? -notches : 0, -notches) * WheelStep);
    }

    /// <summary>Stops the content when it is touched. Returns true if it was moving too fast to be aimed at: the touch is then only meant to stop it.</summary>
    internal bool Catch()
    {
        var wasTooFast = speed.Length() > MaxAimSpeed;
        StopMovement();
        return wasTooFast;
    }

    protected internal override void WhenRead(TemplateReader reader)
    {
        Vector2 corner = new(0, 1);
        var element = (UIElement)Transform;
        element.Pivot = corner;
        element.Blocks = true;
        var children = element.Children.ToArray();
        viewport = (UIElement)reader.AddPart(Object, "Element", "Viewport").Transform;
        viewport.Anchor = Anchor.Fill;
        viewport.Pivot = corner;
        viewport.Clips = true;
        foreach (var child in children) child.SetParent(viewport, keepWorldPose: false);
        content = children.OfType<UIElement>().FirstOrDefault();
        if (Styles.Has("scroll-bar") && Axes == ScrollAxes.Y) bar = (UIElement)reader.AddPart(Object, "Image", "Bar", "scroll-bar").Transform;
        if (content is null) return;
        content.Pivot = corner;
        if (content.Anchor == Anchor.Centre) content.Anchor = Axes switch
        {
            ScrollAxes.Y => Anchor.FillTop,
            ScrollAxes.X => Anchor.FillLeft,
            _ => Anchor.TopLeft,
        };
        foreach (var row in content.Children.OfType<UIElement>()) row.Pivot = corner;
    }

    protected internal override void WhenDragBegan(PointerEvent press) => isHeld = true;

    protected internal override void WhenDragged(PointerEvent press)
    {
        if (content is null) return;
        dragFrame = Clock.Frame;
        var movement = press.Delta / (UICanvas.PixelsPerUnit * viewport.Scale.X) * new Vector2(-1, 1);
        Vector2 scrolled = Scrolled, hidden = Hidden;
        var next = scrolled + AlongAxes(movement);
        if (hidden.X == 0) next.X = scrolled.X;
        if (hidden.Y == 0) next.Y = scrolled.Y;

        // Beyond its end the content follows only half of the finger's movement, and less and less the further it is pulled.
        var excess = next - Vector2.Clamp(next, Vector2.Zero, hidden);
        var shareFollowed = Vector2.Clamp(Vector2.One - Vector2.Abs(excess) / viewport.Size * 2, new Vector2(0.05f), new Vector2(0.5f));
        if (excess != default) next = scrolled + (next - scrolled) * shareFollowed;
        MoveTo(next);
        var time = MathF.Max(Clock.UnscaledDelta, 0.001f);
        speed = Vector2.Lerp(speed, (next - scrolled) / time, 0.5f);
    }

    protected internal override void WhenDragEnded(PointerEvent press)
    {
        isHeld = false;
        if (!Inertia) StopMovement();
    }

    protected internal override void WhenDisabled()
    {
        isHeld = false;
        StopMovement();
    }

    protected internal override void WhenLate(float delta)
    {
        if (content is null) return;
        // In the frame in which the finger lets go, the drag has already moved the content.
        if (!isHeld && dragFrame != Clock.Frame) Glide(Clock.UnscaledDelta);
        ShowBar();
        var scrolled = Scrolled;
        if (scrolled == reportedPosition)
        {
            // The speed fades while the finger rests, so that the content does not fly off afterwards.
            if (isHeld) speed *= MathF.Exp(-Clock.UnscaledDelta / SpringTime);
            return;
        }
        reportedPosition = scrolled;
        ValueChanged?.Invoke(NormalizedPosition);
    }

    private Vector2 AlongAxes(Vector2 movement) => new((Axes & ScrollAxes.X) == 0 ? 0 : movement.X, (Axes & ScrollAxes.Y) == 0 ? 0 : movement.Y);

    private void Glide(float time)
    {
        var scrolled = Scrolled;
        var target = Vector2.Clamp(scrolled, Vector2.Zero, Hidden);
        if (speed == default && remaining == default && Vector2.DistanceSquared(scrolled, target) < 0.01f) return;
        var step = remaining.Length() < 1 ? remaining : remaining * (1 - MathF.Exp(-time / SpringTime));
        remaining -= step;
        var next = scrolled + speed * time + step;
        speed *= MathF.Pow(SpeedKept, time);
        if (speed.Length() < MinSpeed) speed = default;
        target = Vector2.Clamp(next, Vector2.Zero, Hidden);
        if (next != target)
        {
            // The content springs back from beyond its end.
            remaining = default;
            speed *= MathF.Exp(-time / SpringTime);
            next = target + (next - target) * MathF.Exp(-time / SpringTime);
            if (Vector2.Distance(next, target) < MinSpringDistance) next = target;
        }
        MoveTo(next);
    }

    private void MoveTo(Vector2 scrolled)
    {
        if (content is null) return;
        var offset = scrolled - Scrolled;
        if (offset != default) content.LocalPosition += new Vector3(-offset.X, offset.Y, 0);
    }

    /// <summary>Shows a bar at the right edge while the content is higher than the viewport.</summary>
    private void ShowBar()
    {
        if (bar is null) return;
        var hidden = Hidden.Y;
        var isNeeded = hidden > 1;
        if (bar.Object.Active != isNeeded) bar.Object.Active = isNeeded;
        if (!isNeeded) return;
        var height = viewport.Size.Y;
        var length = MathF.Max(MinBarLength, height * height / (height + hidden));
        bar.SizeDelta = bar.SizeDelta with { Y = length };
        bar.At = bar.At with { Y = -(height - length) * Num.Clamp01(Scrolled.Y / hidden) };
    }
}
