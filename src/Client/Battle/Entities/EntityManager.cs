namespace Client;

/// <summary>Holds all units of the fight in the order in which they appeared. Finds them by id, by position, or as targets.</summary>
public sealed class EntityManager : Singleton<EntityManager>
{
    /// <summary>Range of a search without a limit. Any value below 0 has this effect.</summary>
    public const float AnyRange = -1;

    private readonly List<BattleEntity> entities = [], playerSide = [];
    private readonly Dictionary<int, BattleEntity> byIdent = [];
    private readonly UnitGrid<BattleEntity> grid = new();

    public IReadOnlyList<BattleEntity> Entities => entities;

    /// <summary>Heroes and other units that fight for the player, without pets; in team levels the heroes of both teams.</summary>
    public IReadOnlyList<BattleEntity> PlayerSideEntities => playerSide;

    public void Add(BattleEntity entity)
    {
        if (!byIdent.TryAdd(entity.ServerIdent, entity)) return;
        entities.Add(entity);
        grid.Add(entity, entity.Transform, ReachOf(entity));
        var isPlayerSide = LevelTraits.Now.IsTeam ? entity.IsPlayerUnit : !entity.IsPet && entity.Camp == EUnitCamp.FRIEND;
        if (isPlayerSide) playerSide.Add(entity);
    }

    public void Remove(BattleEntity entity)
    {
        if (!byIdent.Remove(entity.ServerIdent)) return;
        entities.Remove(entity);
        grid.Remove(entity);
        playerSide.Remove(entity);
    }

    public BattleEntity? GetEntity(int ident) => byIdent.GetValueOrDefault(ident);

    /// <summary>Radius of a unit in searches by position: half the diagonal of twice its body, because some hit shapes test for that size.</summary>
    private static float ReachOf(BattleEntity entity) =>
        entity.ActionControl is { BodySize: var size } ? MathF.Sqrt(size.X * size.X + size.Z * size.Z) : 0;

    /// <summary>Fills the list with all units whose bodies may reach into a circle on the ground, in the order in which they appeared.</summary>
    public void FindNear(Vector3 centre, float radius, List<BattleEntity> results) =>
        grid.Find(centre, radius, results);

    /// <summary>Distance from the edge of one unit to that of the other; below 0 when they overlap.</summary>
    public float GetEdgeDistance(BattleEntity a, BattleEntity b) =>
        Vector3.Distance(a.Transform.Position, b.Transform.Position) - (a.UnitConfig?.Radius ?? 0) - (b.UnitConfig?.Radius ?? 0);

    /// <summary>
    /// Whether the other unit is a friend, an enemy or, for BOTH, any unit but this one. A unit is also its own friend. Units of camp BOTH have no other
    /// friends, and are enemies of all units that have another master.
    /// </summary>
    public bool MatchesCamp(BattleEntity? self, BattleEntity? other, EUnitCamp filter)
    {
        if (self is not { IsAlive: true } || other is not { IsAlive: true, IsCombatUnit: true }) return false;
        return filter switch
        {
            EUnitCamp.BOTH => other != self,
            EUnitCamp.ENEMY => (other.Camp == EUnitCamp.BOTH || other.Camp != self.Camp) && MasterOf(self) != MasterOf(other),
            EUnitCamp.FRIEND => other == self || (other.Camp != EUnitCamp.BOTH && other.Camp == self.Camp),
            _ => false,
        };
    }

    /// <summary>The unit that summoned this one, or the unit itself when it was not summoned.</summary>
    private static BattleEntity MasterOf(BattleEntity unit) => unit.GetParent() ?? unit;

    /// <summary>Returns a target of a kind, or null. Of several enemies or friends it is the nearest, and of equally near ones the oldest.</summary>
    /// <param name="self">Unit that needs a target.</param>
    /// <param name="kind">Kind of target.</param>
    /// <param name="range">Distance from edge to edge within which to search, or <see cref="AnyRange"/>.</param>
    /// <param name="onlyInView">Whether to leave out enemies or friends that are not on the screen.</param>
    /// <param name="exclusion">Enemies or friends to leave out.</param>
    public BattleEntity? FindTarget(BattleEntity self, EAITraget kind, float range, bool onlyInView, ICollection<BattleEntity>? exclusion = null) => kind switch
    {
        EAITraget.EATT_SELF => self,
        EAITraget.EATT_ENEMY => FindNearest(self, EUnitCamp.ENEMY, range, onlyInView, exclusion),
        EAITraget.EATT_FRIEND => FindNearest(self, EUnitCamp.FRIEND, range, onlyInView, exclusion),
        EAITraget.EATT_PARENT => self.GetParent(),
        EAITraget.EATT_LOCAL => FindOnPlayerSide(self, range),
        EAITraget.EATT_LOCAL_RANDOM => playerSide.Count == 0 ? null : RandomUtil.PickAny(playerSide),
        _ => null,
    };

    /// <summary>Returns the living boss against which the player fights, or null.</summary>
    public BattleEntity? FindBoss()
    {
        foreach (var unit in entities)
        {
            if (unit is { IsMonster: true, IsBoss: true, IsDead: false, Camp: not EUnitCamp.FRIEND }) return unit;
        }
        return null;
    }

    private BattleEntity? FindNearest(BattleEntity self, EUnitCamp camp, float range, bool onlyInView, ICollection<BattleEntity>? exclusion)
    {
        BattleEntity? nearest = null;
        var nearestDistance = range < 0 ? float.MaxValue : range;
        foreach (var other in entities)
        {
            if (other == self || other.IsDead || (onlyInView && !other.InView) || !MatchesCamp(self, other, camp)) continue;
            if (camp == EUnitCamp.ENEMY && other.ActionControl is not { CanHurt: true }) continue;
            if (GetEdgeDistance(self, other) is var distance && distance >= nearestDistance) continue;
            if (exclusion is not null && exclusion.Contains(other)) continue;
            nearest = other;
            nearestDistance = distance;
        }
        return nearest;
    }

    private BattleEntity? FindOnPlayerSide(BattleEntity self, float range)
    {
        // A single unit on the player's side is the target even when it is dead or out of range.
        if (playerSide.Count <= 1) return playerSide.Count == 0 ? null : playerSide[0];
        BattleEntity? nearest = null;
        var nearestDistance = range < 0 ? float.MaxValue : range;
        foreach (var other in playerSide)
        {
            if (other.IsDead || GetEdgeDistance(self, other) is var distance && distance >= nearestDistance) continue;
            nearest = other;
            nearestDistance = distance;
        }
        return nearest;
    }
}
