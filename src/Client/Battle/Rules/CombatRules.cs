namespace Client;

/// <summary>The one place where a fight changes numbers: hits, healing, shields, buffs, experience and drops.</summary>
public static class CombatRules
{
    /// <summary>A hit with everything that belongs to it; damage below 0 heals.</summary>
    /// <param name="targetIdent">Who is hit.</param>
    /// <param name="attackerIdent">By whom.</param>
    /// <param name="damage">Before anything is added or subtracted.</param>
    /// <param name="result">What is shown when nothing special happens.</param>
    /// <param name="attackType">The kind of attack, for buffs that ask for it.</param>
    /// <param name="element">Of the element damage.</param>
    /// <param name="ratio">Per mille of the damage.</param>
    /// <param name="elementRatio">Per mille of the element damage.</param>
    /// <param name="bulletIdent">The bullet's definition; 0 for none.</param>
    public static void ResolveHit(
        int targetIdent, int attackerIdent, int damage, ECombatResult result, EAttackType attackType,
        EElementType element, int ratio, int elementRatio, int bulletIdent)
    {
    }

    public static void ApplyElementDamage(int targetIdent, int attackerIdent, int amount, EElementType element) { }

    /// <summary>A fixed damage, without dodging, defence or luck; below 0 it heals, or shields.</summary>
    public static void ApplyDamage(int targetIdent, int attackerIdent, int amount, ECombatResult result) { }

    public static void ChangeHealth(int ident, int change) { }

    public static void AddShield(int ident, int change) { }

    public static void AddElementShield(BattleEntity unit, int change) { }

    public static void KillUnit(int ident) { }

    public static void ReviveUnit(int ident) { }

    public static void AddBuff(int targetIdent, int buffId, int level, int sourceIdent, bool skipDead) { }

    public static void RemoveBuff(int ident, int buffId) { }

    public static void AddExp(int ident, int amount, bool skipDead) { }

    /// <summary>What a death brings to the others.</summary>
    public static void GrantDeathRewards(BattleEntity dead) { }

    public static SceneUnit? SpawnUnit(
        int entityIdent, int parentIdent, Vector3 position, float yaw, ETeam team, int index, PlayerData? playerData) =>
        SceneUnitPoolManager.Instance.Spawn(entityIdent, parentIdent, position, yaw, team, index, playerData);

    public static void DespawnUnit(int ident) => SceneUnitPoolManager.Instance.Despawn(ident);
}
