namespace Client;

/// <summary>The places on the model where things hang and shots leave. It also lets hair and cloth swing.</summary>
public sealed class DummyPointComponent : EntityComponent, FrameTickable
{
    private DummyPoint? points;

    public override void Detach()
    {
        points = null;
        base.Detach();
    }

    public override void OnModelChanged()
    {
        points = Owner?.Model?.FindDummyPoint();
        Owner?.Buffs?.MoveEffects();
    }

    /// <summary>The unit's root where its model has no such place.</summary>
    public Transform GetDummyPoint(EDummySlotType slot) => points?.Find(slot) ?? Owner!.Root;

    public void Tick(float delta)
    {
        if (points is null || Host.Headless) return;
        var bones = points.SwingBones;
        for (var i = 0; i < bones.Count; i++) bones[i].Step();
    }
}
