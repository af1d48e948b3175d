using Weld = Jitter2.Dynamics.Constraints.WeldJoint;

namespace Engine;

/// <summary>Fixes the body of this object to another body, until the joint breaks.</summary>
public sealed class WeldJoint : Component
{
    private Body? connected;
    private (Body Own, Body? Other) joined;

    /// <summary>The joint of the physics library. It becomes invalid when one of its two bodies is removed.</summary>
    private Weld? weld;

    /// <summary>The other body; null fixes it to the world.</summary>
    public Body? Connected
    {
        get => connected.OrNull();
        set => connected = value;
    }

    /// <summary>Point at which the two bodies are joined, in the local space of this object.</summary>
    public Vector3 Anchor { get; set; }

    /// <summary>Only stored.</summary>
    public Vector3 Axis { get; set; } = Vector3.UnitX;

    public float BreakForce { get; set; } = float.PositiveInfinity;

    public float BreakTorque { get; set; } = float.PositiveInfinity;

    protected internal override void WhenEnabled() => Physics.Welds.Add(this);

    protected internal override void WhenDisabled()
    {
        Physics.Welds.Remove(this);
        Release();
    }

    internal void BeforeStep()
    {
        if (Get<Body>() is not { } own || !IsRunning) return;
        if (weld is { FixedAngle.IsValid: true } && joined == (own, Connected)) return;
        Release();
        joined = (own, Connected);
        weld = new Weld(Physics.World, own.Solid.Rigid, Connected?.Solid.Rigid ?? Physics.World.NullBody, Transform.TransformPoint(Anchor));
    }

    /// <summary>Whether the last step pulled or twisted the joint so hard that it breaks.</summary>
    internal bool IsOverloaded(float seconds)
    {
        // No force acts between two bodies that do not move.
        if (weld is null || !IsRunning || !joined.Own.WasMovable && joined.Other is not { WasMovable: true }) return false;
        return weld.BallSocket.Impulse.Length() / seconds > BreakForce || weld.FixedAngle.Impulse.Length() / seconds > BreakTorque;
    }

    internal void Break()
    {
        if (IsDestroyed) return;
        Release();
        Destroy();
        Callbacks.Notify(Object, this, static (component, joint) => component.WhenJointBroke(joint));
    }

    private void Release()
    {
        if (weld is { FixedAngle.IsValid: true }) weld.Remove();
        weld = null;
    }
}
