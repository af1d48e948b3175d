namespace Client;

/// <summary>Conditions and effects that the rules of buffs, bullets and actions have in common.</summary>
public static class BattleLogic
{
    /// <summary>Reports each piece of battle data that a fight uses. Only tests set it; in the game it is null.</summary>
    public static Action<object>? ReportToTests { get; set; }

    /// <summary>Rolls a chance per mille: 1000 always succeeds, and even 0 does once in a thousand times.</summary>
    public static bool Roll(int chance) => RandomUtil.Range(0, 1000) <= chance;

    /// <summary>Level of a buff; 0 when the unit does not have it.</summary>
    public static int GetBuffLevel(BattleEntity? unit, int buffId) => unit?.Buffs?.FindBuff(buffId)?.Config.Level ?? 0;

    public static bool HasEffect(BattleEntity? unit, EBuffEffectType type) => unit?.Buffs is { } buffs && buffs.HasEffect(type);

    /// <summary>Returns a random rotation about the vertical axis.</summary>
    public static Quaternion RandomYaw() => Transform.ToRotation(new Vector3(0, RandomUtil.Range(-360f, 360f), 0));

    /// <summary>Returns the unit that a rule in the battle data means, or null.</summary>
    /// <param name="self">Unit that has the buff, or the bullet that has the rule.</param>
    /// <param name="source">Unit that gave the buff; for a rule of a bullet, the bullet again.</param>
    /// <param name="type">Relation of the wanted unit to <paramref name="self"/>.</param>
    public static BattleEntity? Find(BattleEntity self, BattleEntity? source, EBuffOwnerType type) => type switch
    {
        EBuffOwnerType.SELF => self,
        EBuffOwnerType.SOURCE => source,
        EBuffOwnerType.PARENT => self.GetParent(),
        EBuffOwnerType.KILLER => self.GetKiller(),
        EBuffOwnerType.ATTACKER => self.GetLastAttacker(),
        EBuffOwnerType.GIVE => self.GetGiveTarget(),
        EBuffOwnerType.TAKE => self.GetDamageSource(),
        _ => null,
    };

    /// <summary>Runs a rule at the end of every interval, unless the owner's tweens are killed before. The time stops while the level is paused.</summary>
    /// <param name="owner">Id of the tween, by which it can be killed.</param>
    /// <param name="delay">Milliseconds before the first interval.</param>
    /// <param name="interval">Length of an interval in milliseconds.</param>
    /// <param name="loops">Number of intervals. 0 counts as 1, below 0 is endless.</param>
    /// <param name="rule">The rule to run. The caller keeps this delegate, so that nothing is allocated.</param>
    public static void Repeat(object owner, int delay, int interval, int loops, Action rule) =>
        Tweens.Call(interval * 0.001f, rule).Delay(delay * 0.001f).Loops(loops).Id(owner).On(TweenClock.Manual);

    /// <summary>Gives a buff to all friends or enemies of its source whose bodies reach into a sphere.</summary>
    /// <param name="centre">Unit at the centre of the sphere.</param>
    /// <param name="source">Unit that gives the buff, and whose friends or enemies get it.</param>
    /// <param name="buffId">Id of the buff.</param>
    /// <param name="level">Level of the buff.</param>
    /// <param name="radius">Radius of the sphere, in units.</param>
    /// <param name="camp">Whether friends, enemies or both get the buff.</param>
    /// <param name="mustSee">Whether to leave out units that an obstacle hides from the centre.</param>
    public static void AddRangeBuff(
        BattleEntity centre, BattleEntity source, int buffId, int level, float radius, EUnitCamp camp, bool mustSee = false)
    {
        var units = EntityManager.Instance.Entities;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            if (!EntityManager.Instance.MatchesCamp(source, unit, camp) || unit.ActionControl is not { } body) continue;
            var position = unit.Transform.Position;
            if (!FastTrig.SphereOverlapsBox(centre.Transform.Position, radius, position, unit.Transform.Rotation, body.BodySize / 2)) continue;
            if (mustSee && PhysicsQuery.LinecastNearest(centre.Transform.Position, position, Layers.Mask(Layers.Obstacle), out _)) continue;
            CombatRules.AddBuff(unit.ServerIdent, buffId, level, source.ServerIdent, skipDead: true);
        }
    }

    /// <summary>Raises a custom event on all bullets of a unit that have not ended yet.</summary>
    public static void SendBulletEvent(BattleEntity owner, int eventId)
    {
        var units = SceneUnitPoolManager.Instance.Units;
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i] is { ShouldDespawn: false, Entity: Bullet bullet } && bullet.GetParent() == owner) bullet.RaiseCustomEvent(eventId, owner);
        }
    }

    /// <summary>Fires a bullet. Does nothing if it has no definition, or if there are too many units and bullets already.</summary>
    public static void SummonBullet(int bulletIdent, BattleEntity caster, Vector3 position, Quaternion rotation, Vector3 target)
    {
        if (!SceneUnitPoolManager.Instance.IsFull && BattleDataLoader.Instance.GetBulletConfig(bulletIdent) is { } definition)
            SceneUnitPoolManager.Instance.SpawnBulletEnt(bulletIdent, caster.ServerIdent, definition, position, rotation, target);
    }

    /// <summary>Summons a unit that fights for its owner. It has the level of the monsters that appear at this time.</summary>
    /// <param name="owner">Unit that summons the other one.</param>
    /// <param name="unitIdent">Id of the row of the summoned unit.</param>
    /// <param name="maxCount">Number of such units that the owner may have at once; 0 for any number.</param>
    public static void SummonEntity(BattleEntity owner, int unitIdent, int maxCount)
    {
        if (SceneUnitPoolManager.Instance.IsFull || UnitConfigTable.Instance.Get(unitIdent) is null) return;
        if (maxCount > 0 && CountSummoned(owner, unitIdent) >= maxCount) return;
        var position = NavMeshUtil.SamplePosition(RandomUtil.RingPoint(owner.Transform.Position, minDistance: 1, spread: 2));
        var level = BaseLevel.Instance?.GetSpawnLevel() ?? 0;
        CombatRules.SpawnUnit(unitIdent, owner.ServerIdent, position, owner.Transform.EulerAngles.Y, owner.GetTeam(), level);
    }

    /// <summary>Number of units of one kind that a unit has summoned and that are still in the scene.</summary>
    public static int CountSummoned(BattleEntity owner, int unitIdent)
    {
        var count = 0;
        foreach (var other in EntityManager.Instance.Entities)
        {
            if (other.UnitConfig?.Id == unitIdent && other.GetParent() == owner) count++;
        }
        return count;
    }
}
