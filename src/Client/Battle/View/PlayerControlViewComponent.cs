namespace Client;

/// <summary>Lets the player steer his unit, and shows where it aims.</summary>
public sealed class PlayerControlViewComponent : EntityComponent, IUpdatable, FrameTickable
{
    void IUpdatable.Tick(float step) { }

    void FrameTickable.Tick(float delta) { }
}
