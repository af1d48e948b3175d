namespace Client;

/// <summary>The places on the model where things hang and shots leave.</summary>
public sealed class DummyPointComponent : EntityComponent, FrameTickable
{
    /// <summary>The unit's root where its model has no such place.</summary>
    public Transform GetDummyPoint(EDummySlotType slot) => Owner!.Root;

    public void Tick(float delta) { }
}
