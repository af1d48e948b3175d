namespace Client;

/// <summary>Keeps somebody in mind by his number too: his object may come back from its pool as somebody else.</summary>
public readonly struct EntityLink(BattleEntity? entity)
{
    private readonly int ident = entity?.ServerIdent ?? 0;

    /// <summary>None once he has left the scene.</summary>
    public BattleEntity? Present => entity is { IsAlive: true } && entity.ServerIdent == ident ? entity : null;

    public static implicit operator EntityLink(BattleEntity? entity) => new(entity);
}
