using Data;

namespace Content;

/// <summary>Collects all definitions of the battle, and numbers the bullets.</summary>
internal sealed class BattleBook(TableBook tables)
{
    public TableBook Tables => tables;

    public SortedDictionary<int, ActionSetConfig> ActionSets { get; } = [];

    public SortedDictionary<int, BulletConfig> Bullets { get; } = [];

    /// <summary>The rules of each buff at each level.</summary>
    public SortedDictionary<(int Buff, int Level), LogicDefinition> Rules { get; } = [];

    /// <summary>Effects that strikes show in another size, by the address of the resized effect. The size is in percent.</summary>
    public SortedDictionary<string, (string Effect, int Size)> ResizedEffects { get; } = [];

    /// <summary>Returns the first unit that has this action set. Others that share the set differ only in looks and element.</summary>
    public UnitConfig UnitOf(int actionSet) => tables.Rows<UnitConfig>().Values.FirstOrDefault(unit => unit.ActionSetId == actionSet)
        ?? throw new InvalidDataException($"The actions {actionSet} belong to no unit: its row is missing in src/Content/Tables.");

    /// <summary>Adds the bullets of a strike and of all strikes that it sends out, and gives each an id. Returns the id of the strike's own bullet.</summary>
    /// <param name="strike">The strike. If it has an id already, it is not added again.</param>
    /// <param name="firstId">Each bullet gets the first free id from this one on.</param>
    /// <param name="attack">What the bullets have in common. A type, break level or element of their own takes precedence.</param>
    public int Add(Strike strike, int firstId, AttackTraits attack)
    {
        var bullet = strike.Bullet;
        if (bullet.Ident > 0) return bullet.Ident;
        bullet.Ident = firstId;
        while (!Bullets.TryAdd(bullet.Ident, bullet)) bullet.Ident++;
        if (bullet.AttackType == EAttackType.NONE) bullet.AttackType = attack.Type;
        if (bullet.BreakLevel == BreakLevels.None) bullet.BreakLevel = attack.BreakLevel;
        if (bullet.ElementType == EElementType.NONE) bullet.ElementType = attack.Element;
        bullet.DamageRatio = bullet.DamageRatio * attack.DamagePercent / 100;
        bullet.ElementRatio = bullet.ElementRatio * attack.DamagePercent / 100;
        foreach (var (address, effect) in strike.ResizedEffects) ResizedEffects[address] = effect;
        foreach (var (follower, receiveId) in strike.Followers) receiveId(Add(follower, firstId, attack));
        return bullet.Ident;
    }
}

/// <summary>Levels of hits and actions. A hit interrupts every action whose level is not above its own.</summary>
internal static class BreakLevels
{
    public const int None = 0, Normal = 10, Strong = 20;

    /// <summary>For actions that only strong hits interrupt.</summary>
    public const int AboveNormal = 15;

    /// <summary>For actions that no hit interrupts.</summary>
    public const int AboveAll = 30;
}

/// <summary>What all bullets of an attack have in common.</summary>
/// <param name="Type">Kind of attack, which the rules of buffs can check.</param>
/// <param name="BreakLevel">The highest action level that a hit still interrupts, one of <see cref="BreakLevels"/>.</param>
/// <param name="Element">NONE for attacks that do only plain damage.</param>
/// <param name="DamagePercent">Damage in percent of the usual.</param>
internal sealed record AttackTraits(EAttackType Type, int BreakLevel, EElementType Element = EElementType.NONE, int DamagePercent = 100);
