namespace Client;

/// <summary>Shows the unit's actions on its model.</summary>
public sealed class AnimatorComponent : EntityComponent, FrameTickable
{
    public void Tick(float delta) { }
}
