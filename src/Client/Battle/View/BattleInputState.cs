namespace Client;

/// <summary>What the player's two sticks say: where to go, and where to dash. The sticks write it, the hero follows it.</summary>
public sealed class BattleInputState : Singleton<BattleInputState>
{
    private Vector2 keyDirection;

    /// <summary>Told with every new movement.</summary>
    public event Action? OnMoveChanged;

    /// <summary>The dash stick was let go.</summary>
    public event Action? OnDashReleased;

    /// <summary>Zero when nobody holds the stick.</summary>
    public Vector2 MoveVector { get; private set; }

    public Vector2 LastMoveDirection { get; private set; }

    public bool IsMoveDragging { get; set; }

    public Vector2 AimVector { get; private set; }

    public Vector2 LastAimDirection { get; private set; }

    /// <summary>Where a dash goes: the stick may be back in its middle by then.</summary>
    public Vector2 DashDirection => LastAimDirection != default ? LastAimDirection : LastMoveDirection;

    /// <summary>The dash stick is held.</summary>
    public bool IsAiming { get; set; }

    public void SetMove(Vector2 direction)
    {
        if (!IsZero(direction)) LastMoveDirection = direction;
        MoveVector = direction;
        OnMoveChanged?.Invoke();
    }

    /// <param name="direction">Where the dash stick points.</param>
    /// <param name="force">Forgets the last direction even when this one is zero: the next dash then goes where the hero goes.</param>
    public void SetAim(Vector2 direction, bool force = false)
    {
        if (force || !IsZero(direction)) LastAimDirection = direction;
        AimVector = direction;
    }

    public void RaiseDashReleased() => OnDashReleased?.Invoke();

    /// <summary>Where arrows or WASD point.</summary>
    public static Vector2 HeldKeys => new(Way(Key.D, Key.Right) - Way(Key.A, Key.Left), Way(Key.W, Key.Up) - Way(Key.S, Key.Down));

    /// <summary>The keys steer, space dashes.</summary>
    public void ReadKeys()
    {
        var keys = HeldKeys;
        if (keys != keyDirection) SetMove(IsZero(keys) ? default : Vector2.Normalize(keys));
        keyDirection = keys;
        if (!Device.IsPressed(Key.Space)) return;
        // Like a tap on the dash stick: it goes where the hero goes, unless somebody aims just now.
        if (!IsAiming) SetAim(default, force: true);
        RaiseDashReleased();
    }

    /// <summary>Lets the sticks go. Keys that are still held count anew.</summary>
    public void Reset() => (IsMoveDragging, MoveVector, keyDirection) = (false, default, default);

    /// <summary>A stick's direction on the ground, as the camera sees it; without a camera, as the unit does.</summary>
    public static Vector3 ToWorldDirection(Vector2 stick, Transform unit)
    {
        var eye = SceneCamera.Main?.Transform ?? unit;
        var direction = OnGround(eye.Right) * stick.X + OnGround(eye.Forward) * stick.Y;
        return direction.LengthSquared() > 1 ? Vector3.Normalize(direction) : direction;
    }

    private static Vector3 OnGround(Vector3 way) =>
        Num.Direction(way with { Y = 0 });

    private static int Way(Key letter, Key arrow) => Device.IsHeld(letter) || Device.IsHeld(arrow) ? 1 : 0;

    private static bool IsZero(Vector2 direction) => direction.LengthSquared() < Num.Epsilon * Num.Epsilon;
}
