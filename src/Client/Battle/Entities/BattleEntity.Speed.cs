namespace Client;

public abstract partial class BattleEntity
{
    /// <summary>Speed of time in slow motion; 1 is normal.</summary>
    public const float SlowMotion = 0.1f;

    public SimulateState SimulateState { get; private set; }

    /// <summary>Factor for the time that passes in the unit's ticks.</summary>
    public float UpdateSpeed { get; private set; }

    /// <summary>Factor for the speed of the unit's animations and actions.</summary>
    public float AnimSpeed { get; private set; }

    /// <summary>Whether the unit can neither move nor turn.</summary>
    public bool MotionLocked { get; private set; }

    public void SetSimulateNormal() => Simulate(SimulateState.Normal, update: 1, animation: 1, locked: false);

    public void SetSimulateFrozen() => Simulate(SimulateState.Frozen, update: 1, animation: 0, locked: true);

    public void SetSimulateHitStop() => Simulate(SimulateState.HitStop, update: 0.05f, animation: 0.05f, locked: true);

    /// <param name="isFrozen">Whether the unit cannot move, not even slowly.</param>
    public void SetSimulateSlowMotion(bool isFrozen = false) =>
        Simulate(SimulateState.SlowMotion, update: SlowMotion, animation: isFrozen ? 0 : SlowMotion, locked: isFrozen);

    private void Simulate(SimulateState state, float update, float animation, bool locked)
    {
        if (SimulateState == state && MotionLocked == locked) return;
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
