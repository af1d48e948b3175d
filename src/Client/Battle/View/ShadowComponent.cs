namespace Client;

/// <summary>The dark disc below the unit.</summary>
public sealed class ShadowComponent : EntityComponent, FrameTickable
{
    public void Tick(float delta) { }
}
