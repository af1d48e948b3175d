namespace Client;

/// <summary>Finds the way to a place and steers the unit along it.</summary>
public sealed class NavigationComponent : EntityComponent, IUpdatable
{
    public void Tick(float step) { }
}
