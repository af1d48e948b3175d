namespace Client;

/// <summary>Turns the unit to its target once.</summary>
public sealed class FaceTarget : UnitAction
{
    protected override TreeResult Update()
    {
        Owner.FaceTarget();
        return TreeResult.Success;
    }
}

/// <summary>Keeps the unit turned towards its target for a while.</summary>
public class FaceTargetByTime : UnitAction
{
    /// <summary>Duration in seconds.</summary>
    public SharedVariable<float> WaitTime = 1;

    private TreeTimer timer;

    protected override void Start() => timer = TreeTimer.Of(WaitTime.Value);

    protected override TreeResult Update()
    {
        if (timer.IsOver) return TreeResult.Success;
        if (Owner.Rotate is { } rotate) Turn(rotate);
        return TreeResult.Running;
    }

    protected virtual void Turn(RotateComponent rotate) => rotate.FaceTargetNow();
}

/// <summary>Turns the unit slowly, so that a target that runs around it can get behind it.</summary>
public sealed class FaceTargetSmoothByTime : FaceTargetByTime
{
    /// <summary>In each frame the unit turns by this share of the remaining angle, times the seconds of the frame.</summary>
    public SharedVariable<float> RotationSpeed = 1;

    protected override void Turn(RotateComponent rotate) => rotate.TurnTowardTarget(RotationSpeed.Value);
}
