namespace Client;

/// <summary>Holds the current state of a unit, one of eleven. States only do something when they begin and end.</summary>
public sealed class ActorStateMachine
{
    private readonly ActorState[] states = ActorStates.CreateAll();

    public BattleEntity? Owner { get; private set; }

    public EActorState CurrentState { get; private set; }

    public void Attach(BattleEntity owner) => Owner = owner;

    /// <summary>Returns to the default state without running the exit action of the current one.</summary>
    public void Detach()
    {
        CurrentState = EActorState.ActorStateDefault;
        Owner = null;
    }

    /// <summary>Changes the state. If the unit already is in this state, the state ends and begins again.</summary>
    public void ChangeState(EActorState next)
    {
        if (Owner is not { } owner) return;
        states[(int)CurrentState].Exit?.Invoke(owner);
        CurrentState = next;
        states[(int)next].Enter?.Invoke(owner);
    }
}
