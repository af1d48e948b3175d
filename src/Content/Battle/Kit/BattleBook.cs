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
    public UnitConfig UnitOf(int actionSet) => tables.Rows<UnitConfig>().Values.First(unit => unit.ActionSetId == actionSet);

    /// <summary>Adds the bullets of a strike and of all strikes that it sends out, and gives each an id. Returns the id of the strike's own bullet.</summary>
    /// <param name="strike">The strike. If it has an id already, it is not added again.</param>
    /// <param name="range">Each bullet gets the next free id above this number.</param>
    /// <param name="defaults">Values for all bullets that have none of their own.</param>
    public int Add(Strike strike, int range, BulletDefaults defaults)
    {
        var bullet = strike.Bullet;
        if (bullet.Ident > 0) return bullet.Ident;
        bullet.Ident = range + 1;
        while (!Bullets.TryAdd(bullet.Ident, bullet)) bullet.Ident++;
        if (bullet.AttackType == EAttackType.NONE) bullet.AttackType = defaults.Type;
        if (bullet.BreakLevel == 0) bullet.BreakLevel = defaults.BreakLevel;
        if (bullet.ElementType == EElementType.NONE) bullet.ElementType = defaults.Element;
        bullet.DamageRatio = bullet.DamageRatio * defaults.DamagePercent / 100;
        bullet.ElementRatio = bullet.ElementRatio * defaults.DamagePercent / 100;
        foreach (var (address, effect) in strike.ResizedEffects) ResizedEffects[address] = effect;
        foreach (var (other, setId) in strike.Others) setId(Add(other, range, defaults));
        return bullet.Ident;
    }
}

/// <summary>What all bullets of an attack have in common.</summary>
/// <param name="Type">Kind of attack, which the rules of buffs can check.</param>
/// <param name="BreakLevel">The highest action level that a hit still interrupts.</param>
/// <param name="Element">NONE for attacks that do only plain damage.</param>
/// <param name="DamagePercent">Damage in percent of the usual.</param>
internal sealed record BulletDefaults(EAttackType Type, int BreakLevel, EElementType Element = EElementType.NONE, int DamagePercent = 100);
