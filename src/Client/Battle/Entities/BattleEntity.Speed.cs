namespace Client;

public abstract partial class BattleEntity
{
    public SimulateState SimulateState { get; private set; }

    /// <summary>Factor for the time that passes in the unit's ticks.</summary>
    public float UpdateSpeed { get; private set; }

    /// <summary>Factor for the speed of the unit's animations and actions.</summary>
    public float AnimSpeed { get; private set; }

    /// <summary>Whether the unit can neither move nor turn.</summary>
    public bool MotionLocked { get; private set; }

    public void SetSimulateNormal() => Simulate(SimulateState.Normal, 1, 1, false);

    public void SetSimulateFrozen() => Simulate(SimulateState.Frozen, 1, 0, true);

    public void SetSimulateHitStop() => Simulate(SimulateState.HitStop, 0.05f, 0.05f, true);

    public void SetSimulateSlowMotion() => Simulate(SimulateState.SlowMotion, 0.1f, 0.1f, false);

    private void Simulate(SimulateState state, float update, float animation, bool locked)
    {
        if (SimulateState == state) return;
        SimulateState = state;
        UpdateSpeed = update;
        AnimSpeed = animation;
        MotionLocked = locked;
        Raise(EntityEvent.ActionOnChangeSimulateSpeed);
    }

    private void ResetSpeed()
    {
        SimulateState = SimulateState.Normal;
        UpdateSpeed = 1;
        AnimSpeed = 1;
        MotionLocked = false;
    }
}
