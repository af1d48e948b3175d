namespace Client;

/// <summary>A reference to an entity. The id is stored as well, because the pooled object may later be used for another unit.</summary>
public readonly struct EntityLink(BattleEntity? entity)
{
    private readonly int ident = entity?.ServerIdent ?? 0;

    /// <summary>The entity, or null once it has left the scene.</summary>
    public BattleEntity? Entity => entity is { IsAlive: true } && entity.ServerIdent == ident ? entity : null;

    public static implicit operator EntityLink(BattleEntity? entity) => new(entity);
}
