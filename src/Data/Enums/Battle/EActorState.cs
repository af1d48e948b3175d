namespace Data;

/// <summary>The states in a unit's state machine.</summary>
public enum EActorState
{
    /// <summary>The unit stands or walks.</summary>
    ActorStateDefault = 0,

    /// <summary>The unit attacks or uses a skill.</summary>
    ActorStateSkill = 1,
    ActorStateJump = 2,

    /// <summary>The unit dashes. Only heroes can.</summary>
    ActorStateRush = 3,
    ActorStateDead = 4,

    /// <summary>The unit reacts to a hit that has interrupted it.</summary>
    ActorStateStiff = 5,
    ActorStateFall = 6,

    /// <summary>The unit has just appeared.</summary>
    ActorStateBorn = 7,

    /// <summary>Not used by the game: frozen units stay in their state, and time stands still for them.</summary>
    ActorStateFreeze = 8,
    ActorStateDizzy = 9,

    /// <summary>Not used by the game.</summary>
    ActorStateSliding = 10,
}
