namespace Client;

/// <summary>Turns the unit to where it looks or goes.</summary>
public sealed class RotateComponent : EntityComponent, IUpdatable
{
    public void Tick(float step) { }
}
