namespace Client;

/// <summary>An enemy, or a summoned helper.</summary>
public sealed class MonsterUnit : CombatUnit
{
    public MonsterUnit() => ActorState = AddComponent<MonsterActorStateComponent>();

    public override void Recycle() => ZObjectPool<MonsterUnit>.Shared.Recycle(this);
}
