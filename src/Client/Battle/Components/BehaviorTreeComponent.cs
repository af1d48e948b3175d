namespace Client;

/// <summary>Lets a behaviour tree decide for the unit.</summary>
public sealed class BehaviorTreeComponent : EntityComponent, FrameTickable
{
    public void Tick(float delta) { }
}
