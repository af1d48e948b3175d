namespace Client;

/// <summary>Finds the points on the model where effects are attached and shots start. It also lets hair and cloth swing.</summary>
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

    /// <summary>Returns a point on the model, or the unit's root if the model does not have it.</summary>
    public Transform GetDummyPoint(EDummySlotType slot) => points?.Find(slot) ?? Owner!.Root;

    public void Tick(float delta)
    {
        if (points is null || Host.Headless) return;
        var bones = points.SwingBones;
        for (var i = 0; i < bones.Count; i++) bones[i].Step();
    }
}
