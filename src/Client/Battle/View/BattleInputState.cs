namespace Client;

/// <summary>The player's input in battles: where to go, and where to dash. Sticks and keys write it, the hero reads it.</summary>
public sealed class BattleInputState : Singleton<BattleInputState>
{
    private Vector2 keyDirection;

    /// <summary>Raised whenever a direction of movement is set.</summary>
    public event Action? OnMoveChanged;

    /// <summary>Raised when the dash stick is released, or the space bar pressed.</summary>
    public event Action? OnDashReleased;

    /// <summary>Direction in which the hero should go; zero when neither stick nor keys are held.</summary>
    public Vector2 MoveVector { get; private set; }

    public Vector2 LastMoveDirection { get; private set; }

    /// <summary>Whether the stick that steers the hero is being dragged. Not used by the game.</summary>
    public bool IsMoveDragging { get; set; }

    public Vector2 AimVector { get; private set; }

    public Vector2 LastAimDirection { get; private set; }

    /// <summary>Direction of the next dash. It is the last one that was held, since the stick is back in its middle when the dash starts.</summary>
    public Vector2 DashDirection => LastAimDirection != default ? LastAimDirection : LastMoveDirection;

    /// <summary>Whether the dash stick is held.</summary>
    public bool IsAiming { get; set; }

    public void SetMove(Vector2 direction)
    {
        if (!IsZero(direction)) LastMoveDirection = direction;
        MoveVector = direction;
        OnMoveChanged?.Invoke();
    }

    /// <param name="direction">Direction in which the dash stick points.</param>
    /// <param name="force">Whether to forget the last direction even if the new one is zero.</param>
    public void SetAim(Vector2 direction, bool force = false)
    {
        if (force || !IsZero(direction)) LastAimDirection = direction;
        AimVector = direction;
    }

    /// <summary>Forgets where the player has aimed. The next dash then goes where the hero walks, unless the player aims again.</summary>
    public void ForgetAim() => SetAim(default, force: true);

    public void RaiseDashReleased() => OnDashReleased?.Invoke();

    /// <summary>Direction of the arrow or WASD keys that are held; not normalised.</summary>
    public static Vector2 HeldKeys => new(GetKeyAxis(Key.D, Key.Right) - GetKeyAxis(Key.A, Key.Left), GetKeyAxis(Key.W, Key.Up) - GetKeyAxis(Key.S, Key.Down));

    /// <summary>Reads the keyboard: arrows or WASD steer, the space bar dashes.</summary>
    public void ReadKeys()
    {
        var keys = HeldKeys;
        if (keys != keyDirection) SetMove(IsZero(keys) ? default : Vector2.Normalize(keys));
        keyDirection = keys;
        if (!Device.IsPressed(Key.Space)) return;
        // Like a tap on the dash stick, this dashes where the hero walks, unless the player is aiming with the stick.
        if (!IsAiming) ForgetAim();
        RaiseDashReleased();
    }

    /// <summary>Forgets the direction of movement. Keys that are still held are applied again by the next <see cref="ReadKeys"/>.</summary>
    public void Reset()
    {
        IsMoveDragging = false;
        MoveVector = default;
        keyDirection = default;
    }

    /// <summary>Forgets what the player did in the last battle, whose keys may have been held to its end. His first dash now goes straight ahead.</summary>
    public void Clear()
    {
        Reset();
        LastMoveDirection = default;
        ForgetAim();
        IsAiming = false;
    }

    /// <summary>Converts a stick's direction to one on the ground, relative to the camera, or to the unit if there is no camera.</summary>
    public static Vector3 ToWorldDirection(Vector2 stick, Transform unit)
    {
        var camera = SceneCamera.Main?.Transform ?? unit;
        var direction = OnGround(camera.Right) * stick.X + OnGround(camera.Forward) * stick.Y;
        return direction.LengthSquared() > 1 ? Vector3.Normalize(direction) : direction;
    }

    private static Vector3 OnGround(Vector3 direction) =>
        Num.Direction(direction with { Y = 0 });

    private static int GetKeyAxis(Key letter, Key arrow) => Device.IsHeld(letter) || Device.IsHeld(arrow) ? 1 : 0;

    private static bool IsZero(Vector2 direction) => direction.LengthSquared() < Num.Epsilon * Num.Epsilon;
}
