namespace Client;

/// <summary>A player's unit: one of his heroes, which he can switch.</summary>
public sealed class PlayerUnit : CombatUnit
{
    public PlayerUnit()
    {
        Sprint = AddComponent<SprintComponent>();
        Pickup = AddComponent<PickupComponent>();
        HeroSwitch = AddComponent<HeroSwitchComponent>();
        KillRecord = AddComponent<TeamKillRecordComponent>();
        BattleCards = AddComponent<BattleCardComponent>();
        PetFollower = AddComponent<PetFollowerComponent>();
        ActorState = AddComponent<HeroActorStateComponent>();
    }

    public override void Recycle() => ZObjectPool<PlayerUnit>.Shared.Recycle(this);
}
