namespace Data;

/// <summary>The states in a unit's state machine.</summary>
public enum EActorState
{
    ActorStateDefault = 0,
    ActorStateSkill = 1,
    ActorStateJump = 2,
    ActorStateRush = 3,
    ActorStateDead = 4,
    ActorStateStiff = 5,
    ActorStateFall = 6,
    ActorStateBorn = 7,
    ActorStateFreeze = 8,
    ActorStateDizzy = 9,
    ActorStateSliding = 10,
}
