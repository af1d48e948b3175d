namespace Client;

/// <summary>Keeps a pet beside its owner.</summary>
public sealed class PetFollowerComponent : EntityComponent, IUpdatable
{
    public void Tick(float step) { }
}
