namespace Engine;

/// <summary>A value within a range, shown by an image that fills. A slider with a knob can be moved by hand, all others only show their value.</summary>
public sealed class UISlider : UIControl
{
    /// <summary>Number of steps in the whole range. The slider makes a sound at each of them while it is moved.</summary>
    private const int Notches = 20;

    [Copied]
    private float min, max = 1, value;

    [Copied]
    private UIImage? fill;

    [Copied]
    private UIElement? knob;

    [Copied]
    private UIEvent change = new(), end = new();

    /// <summary>Raised when the value changes, whether by hand or by code.</summary>
    public UIEvent Change => change;

    /// <summary>Raised when the player lets go of the knob.</summary>
    public UIEvent End => end;

    public float Min
    {
        get => min;
        set
        {
            min = value;
            KeepInRange();
        }
    }

    public float Max
    {
        get => max;
        set
        {
            max = value;
            KeepInRange();
        }
    }

    /// <summary>Always within the range, also after that has become smaller.</summary>
    public float Value
    {
        get => value;
        set
        {
            var clamped = float.IsNaN(value) ? min : Math.Clamp(value, min, MathF.Max(min, max));
            var isNew = clamped != this.value;
            this.value = clamped;
            Show();
            if (isNew) change.Raise(Object);
        }
    }

    /// <summary>Position within the range: 0 for empty, 1 for full. An empty range gives 0.</summary>
    public float NormalizedValue => max > min ? (value - min) / (max - min) : 0;

    protected internal override void WhenRead(TemplateReader reader)
    {
        // The parts of a slider with the style "bar" have the styles "bar-fill" and "bar-knob", if these exist.
        var style = Element.Style.Split(' ')[0];
        fill = Object.GetAll<UIImage>().Find(image => image.Object != Object && image.Fill != Fill.None);
        if (fill is null && Styles.Has($"{style}-fill"))
        {
            // Placed first, so that texts on the bar are drawn above it.
            fill = reader.AddPart(Object, "Image", "Fill", $"{style}-fill").Get<UIImage>()!;
            fill.Transform.SetAsFirstSibling();
        }
        if (Styles.Has($"{style}-knob")) knob = (UIElement)reader.AddPart(Object, "Image", "Knob", $"{style}-knob").Transform;
        if (knob is not null) Object.Add<UISliderDrag>();
        Show();
    }

    internal void LetGo()
    {
        if (IsUsable) end.Raise(Object);
    }

    internal void Follow(PointerEvent press)
    {
        if (!IsUsable) return;
        var position = Element.InverseTransformPoint(press.On(Element)).X - Element.Rect.Left;
        var notch = (int)(NormalizedValue * Notches);
        Value = min + (max - min) * Num.Clamp01(position / MathF.Max(1, Element.Size.X));
        if (notch != (int)(NormalizedValue * Notches)) UI.PlaySound?.Invoke("slider");
    }

    /// <summary>Adapts the value to a new range.</summary>
    private void KeepInRange() => Value = value;

    private void Show()
    {
        if (fill is not null) fill.FillAmount = NormalizedValue;
        if (knob is not null) knob.At = new Vector2(Element.Size.X * NormalizedValue - knob.Size.X / 2, 0);
    }
}

/// <summary>Moves the knob of a slider by hand. Sliders without a knob leave presses to the list that they stand in.</summary>
public sealed class UISliderDrag : Component
{
    private UISlider Slider => Object.Get<UISlider>()!;

    protected internal override void WhenPressed(PointerEvent press) => Slider.Follow(press);

    protected internal override void WhenDragged(PointerEvent press) => Slider.Follow(press);

    protected internal override void WhenReleased(PointerEvent press) => Slider.LetGo();
}
