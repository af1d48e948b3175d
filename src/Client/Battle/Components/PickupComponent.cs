namespace Client;

/// <summary>Collects what lies near a hero.</summary>
public sealed class PickupComponent : EntityComponent, FrameTickable
{
    public void Tick(float delta) { }

    public void CollectAllDrops() { }
}
