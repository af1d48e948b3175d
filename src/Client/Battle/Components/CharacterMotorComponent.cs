namespace Client;

/// <summary>Moves the unit's body.</summary>
public sealed class CharacterMotorComponent : EntityComponent, IUpdatable
{
    /// <summary>Where it wants to go; zero when it stands.</summary>
    public Vector3 MoveDirection { get; private set; }

    public Vector3 Velocity { get; private set; }

    public float VerticalSpeed => Velocity.Y;

    public void Tick(float step) { }
}
