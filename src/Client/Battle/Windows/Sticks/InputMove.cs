namespace Client;

/// <summary>The stick that steers the hero. It jumps to the finger that touches its area, and a quick flick makes the hero dash.</summary>
public sealed class InputMove : InputJoystick
{
    private const float MaxFlickTime = 0.1f;

    private Vector2? restPosition;
    private Vector3 touchPosition;
    private int? pointerId;
    private float dragStart;

    /// <summary>Shows the direction in which the stick is pulled.</summary>
    public UIElement Focus = null!;

    /// <summary>Whether the speed depends on how far the stick is pulled. Heroes in battles always run at full speed.</summary>
    public bool PassesPull;

    private static BattleInputState Input => BattleInputState.Instance;

    protected override void WhenPressed(PointerEvent press)
    {
        if (pointerId is not null) return;
        touchPosition = press.On(this.Element);
        Begin(press.Id);
    }

    protected override void WhenReleased(PointerEvent press)
    {
        if (press.Id == pointerId) ResetJoystick();
    }

    protected override void WhenDragBegan(PointerEvent press)
    {
        dragStart = Clock.Unscaled;
        Input.IsMoveDragging = true;
    }

    protected override void WhenDragged(PointerEvent press)
    {
        // A window may have covered the stick, which released it, and closed again while the finger stayed down.
        if (pointerId is null) Begin(press.Id);
        if (press.Id != pointerId) return;
        base.WhenDragged(press);
        var direction = PassesPull || Coordinate == default ? Coordinate : Vector2.Normalize(Coordinate);
        Input.SetMove(direction);
        Focus.SetActive(true);
        Focus.LocalEulerAngles = new Vector3(0, 0, -MathF.Atan2(direction.X, direction.Y) * (180 / MathF.PI));
    }

    protected override void WhenDragEnded(PointerEvent press)
    {
        if (Clock.Unscaled - dragStart >= MaxFlickTime) return;
        Input.ForgetAim();
        LocalPlayerManager.Instance.LocalPlayer?.Sprint?.SprintSoon();
    }

    private void Begin(int id)
    {
        pointerId = id;
        restPosition = Joystick.At;
        Joystick.Position = touchPosition;
    }

    protected override void ResetJoystick()
    {
        base.ResetJoystick();
        pointerId = null;
        if (restPosition is { } position) Joystick.At = position;
        restPosition = null;
        Focus.SetActive(false);
        Input.SetMove(default);
        // Lets keys that are still held steer the hero again.
        Input.Reset();
    }
}
