namespace Client;

/// <summary>What the rules of buffs, bullets and actions have in common: whom they mean, what they ask and what they do.</summary>
public static class BattleLogic
{
    /// <summary>Hears of every piece of the battle's data that is at work. Nobody listens in a game, only where fights are looked into.</summary>
    public static Action<object>? Used { get; set; }

    /// <summary>A chance per mille: 1000 is certain.</summary>
    public static bool Roll(int chance) => RandomUtil.Range(0, 1000) <= chance;

    /// <summary>0 when the unit does not have the buff.</summary>
    public static int GetBuffLevel(BattleEntity? unit, int buffId) => unit?.Buffs?.FindBuff(buffId)?.Config.Level ?? 0;

    public static bool HasEffect(BattleEntity? unit, EBuffEffectType type) => unit?.Buffs is { } buffs && buffs.HasEffect(type);

    /// <summary>Looks in any direction on the ground.</summary>
    public static Quaternion AnyTurn() => Transform.Turn(new Vector3(0, RandomUtil.Range(-360f, 360f), 0));

    /// <summary>A unit as battle data names it, seen from another one.</summary>
    /// <param name="self">Who has the buff; or the bullet.</param>
    /// <param name="source">Who gave the buff; for a bullet itself.</param>
    /// <param name="type">Whom the rule means.</param>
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

    /// <summary>Runs a rule at the end of every interval, in the time of the level, until the owner's tweens are killed.</summary>
    /// <param name="owner">Its id among the tweens.</param>
    /// <param name="delay">Milliseconds before the first interval.</param>
    /// <param name="interval">Milliseconds.</param>
    /// <param name="loops">0 counts as once, below 0 is endless.</param>
    /// <param name="rule">Kept by the caller, so that nothing is allocated.</param>
    public static void Repeat(object owner, int delay, int interval, int loops, Action rule) =>
        Tweens.Call(interval * 0.001f, rule).Delay(delay * 0.001f).Loops(loops).Id(owner).On(TweenClock.Manual);

    /// <summary>Gives a buff to all friends or enemies of its source whose bodies reach into a circle.</summary>
    /// <param name="center">Who stands in the middle.</param>
    /// <param name="source">Who gives it, and whose friends or enemies are meant.</param>
    /// <param name="buffId">Its number.</param>
    /// <param name="level">Its level.</param>
    /// <param name="radius">Of the circle.</param>
    /// <param name="camp">Whom it is for.</param>
    /// <param name="mustSee">Not for whom an obstacle hides from the middle.</param>
    public static void AddRangeBuff(
        BattleEntity center, BattleEntity source, int buffId, int level, float radius, EUnitCamp camp, bool mustSee = false)
    {
        var units = EntityManager.Instance.Entities;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            if (!EntityManager.Instance.MatchesCamp(source, unit, camp) || unit.ActionControl is not { } body) continue;
            var place = unit.Transform.Position;
            if (!FastTrig.SphereOverlapsBox(center.Transform.Position, radius, place, unit.Transform.Rotation, body.BodySize / 2)) continue;
            if (mustSee && PhysicsQuery.LinecastNearest(center.Transform.Position, place, Layers.Mask(Layers.Obstacle), out _)) continue;
            CombatRules.AddBuff(unit.ServerIdent, buffId, level, source.ServerIdent, true);
        }
    }

    /// <summary>Calls something to every bullet of a unit that still flies.</summary>
    public static void SendBulletEvent(BattleEntity owner, int eventId)
    {
        var units = SceneUnitPoolManager.Instance.Units;
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i] is { ShouldDespawn: false, Entity: Bullet bullet } && bullet.GetParent() == owner) bullet.RaiseCustomEvent(eventId, owner);
        }
    }

    /// <summary>Fires a bullet; nothing without its definition.</summary>
    public static void SummonBullet(int bulletIdent, BattleEntity caster, Vector3 position, Quaternion rotation, Vector3 target)
    {
        if (!SceneUnitPoolManager.Instance.IsFull && BattleDataLoader.Instance.GetBulletConfig(bulletIdent) is { } definition)
            SceneUnitPoolManager.Instance.SpawnBulletEnt(bulletIdent, caster.ServerIdent, definition, position, rotation, target);
    }

    /// <summary>Calls a helper to a unit, as strong as the monsters that come now.</summary>
    /// <param name="owner">Who calls it.</param>
    /// <param name="unitIdent">Its row.</param>
    /// <param name="maxCount">How many the owner may have; 0: any number.</param>
    public static void SummonEntity(BattleEntity owner, int unitIdent, int maxCount)
    {
        if (SceneUnitPoolManager.Instance.IsFull || UnitConfigTable.Instance.Get(unitIdent) is null) return;
        if (maxCount > 0 && CountSummoned(owner, unitIdent) >= maxCount) return;
        var place = NavMeshUtil.SamplePosition(RandomUtil.RingPoint(owner.Transform.Position, 1, 2));
        var index = BaseLevel.Instance?.GetSpawnLevel() ?? 0;
        CombatRules.SpawnUnit(unitIdent, owner.ServerIdent, place, owner.Transform.EulerAngles.Y, owner.GetTeam(), index, null);
    }

    /// <summary>How many units of a row a unit has called and still has.</summary>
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
