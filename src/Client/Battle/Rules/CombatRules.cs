namespace Client;

/// <summary>The one place where a fight changes numbers: hits, healing, shields, buffs, experience and drops.</summary>
public static class CombatRules
{
    public static void AddBuff(int targetIdent, int buffId, int level, int sourceIdent, bool skipDead) { }
}
