namespace Client;

/// <summary>The places on the model where things hang and shots leave.</summary>
public sealed class DummyPointComponent : EntityComponent, FrameTickable
{
    public void Tick(float delta) { }
}
