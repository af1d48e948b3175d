namespace Client;

/// <summary>What a unit's body is doing, as one of eleven states. A state only acts when it begins and ends.</summary>
public sealed class ActorStateMachine
{
    private readonly ActorState[] states = ActorStates.CreateAll();

    public BattleEntity? Owner { get; private set; }

    public EActorState CurrentState { get; private set; }

    public void Attach(BattleEntity owner) => Owner = owner;

    /// <summary>Back to the beginning, without ending the state properly.</summary>
    public void Detach()
    {
        CurrentState = EActorState.ActorStateDefault;
        Owner = null;
    }

    /// <summary>Asked for the state that it is in, it ends and begins that once more.</summary>
    public void ChangeState(EActorState next)
    {
        if (Owner is not { } owner) return;
        states[(int)CurrentState].Exit?.Invoke(owner);
        CurrentState = next;
        states[(int)next].Enter?.Invoke(owner);
    }
}
