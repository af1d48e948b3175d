namespace Client;

/// <summary>The stick that steers the hero. It appears wherever the finger goes down, and a quick flick makes the hero dash.</summary>
public sealed class InputMove : InputJoystick
{
    private const float FlickTime = 0.1f;

    private Vector2? home;
    private Vector3 middle;
    private int? finger;
    private float began;

    public UIElement Focus = null!;

    /// <summary>Whether it matters how far the stick is pulled. Heroes always run at full speed; figures of mini-games can also go slowly.</summary>
    public bool PassesPull;

    private static BattleInputState Input => BattleInputState.Instance;

    protected override void WhenPressed(PointerEvent press)
    {
        if (finger is not null) return;
        middle = press.On(this.Element);
        Take(press.Id);
    }

    protected override void WhenReleased(PointerEvent press)
    {
        if (press.Id == finger) ResetJoystick();
    }

    protected override void WhenDragBegan(PointerEvent press)
    {
        began = Clock.Unscaled;
        Input.IsMoveDragging = true;
    }

    protected override void WhenDragged(PointerEvent press)
    {
        // A window may have covered the stick, which released it, and closed again while the finger stayed down.
        if (finger is null) Take(press.Id);
        if (press.Id != finger) return;
        base.WhenDragged(press);
        var direction = PassesPull || Coordinate == default ? Coordinate : Vector2.Normalize(Coordinate);
        Input.SetMove(direction);
        Focus.SetActive(true);
        Focus.LocalEulerAngles = new Vector3(0, 0, -MathF.Atan2(direction.X, direction.Y) * (180 / MathF.PI));
    }

    protected override void WhenDragEnded(PointerEvent press)
    {
        if (Clock.Unscaled - began >= FlickTime) return;
        Input.SetAim(default, force: true);
        LocalPlayerManager.Instance.LocalPlayer?.Sprint?.SprintSoon();
    }

    private void Take(int id)
    {
        finger = id;
        home = Joystick.At;
        Joystick.Position = middle;
    }

    protected override void ResetJoystick()
    {
        base.ResetJoystick();
        finger = null;
        if (home is { } position) Joystick.At = position;
        home = null;
        Focus.SetActive(false);
        Input.SetMove(default);
        Input.Reset();
    }
}
