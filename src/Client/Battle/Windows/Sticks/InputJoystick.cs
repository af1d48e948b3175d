namespace Client;

/// <summary>A stick on the screen. Its knob follows the finger, but not beyond the edge of the stick.</summary>
public abstract class InputJoystick : UIView
{
    private const float Radius = 150;

    /// <summary>The round base, and the knob on it.</summary>
    public UIElement Joystick = null!, Stick = null!;

    /// <summary>Position of the knob: zero in the middle, with a length of 1 at the edge.</summary>
    protected Vector2 Coordinate { get; private set; }

    protected override void WhenDisabled() => ResetJoystick();

    protected override void WhenDragged(PointerEvent press)
    {
        var position = Joystick.InverseTransformPoint(press.On(Joystick));
        Coordinate = new Vector2(position.X, position.Y) / Radius;
        if (Coordinate.LengthSquared() > 1) Coordinate = Vector2.Normalize(Coordinate);
        Stick.At = Coordinate * Radius;
    }

    protected virtual void ResetJoystick()
    {
        Coordinate = default;
        Stick.At = default;
    }
}
