using Data;

namespace Content;

/// <summary>All definitions of the battle while they are gathered.</summary>
internal sealed class BattleBook(TableBook tables)
{
    public TableBook Tables => tables;

    public SortedDictionary<int, ActionSetConfig> ActionSets { get; } = [];

    public SortedDictionary<int, BulletConfig> Bullets { get; } = [];

    /// <summary>By buff and level.</summary>
    public SortedDictionary<(int Buff, int Level), LogicDefinition> Rules { get; } = [];

    /// <summary>Those of all strikes.</summary>
    public SortedDictionary<string, (string Effect, int Size)> Pictures { get; } = [];

    /// <summary>The first unit with these actions stands for all that share them.</summary>
    public UnitConfig UnitOf(int actionSet) => tables.Rows<UnitConfig>().Values.First(unit => unit.ActionSetId == actionSet);

    /// <summary>Numbers a strike and everything that it leaves behind.</summary>
    /// <param name="strike">Keeps its number when it has one.</param>
    /// <param name="range">The hundred in which the numbers lie.</param>
    /// <param name="nature">What its bullets have in common, where they do not say otherwise.</param>
    public int Add(Strike strike, int range, Nature nature)
    {
        var bullet = strike.Bullet;
        if (bullet.Ident > 0) return bullet.Ident;
        bullet.Ident = range + 1;
        while (!Bullets.TryAdd(bullet.Ident, bullet)) bullet.Ident++;
        if (bullet.AttackType == EAttackType.NONE) bullet.AttackType = nature.Type;
        if (bullet.BreakLevel == 0) bullet.BreakLevel = nature.BreakLevel;
        if (bullet.ElementType == EElementType.NONE) bullet.ElementType = nature.Element;
        (bullet.DamageRatio, bullet.ElementRatio) = (bullet.DamageRatio * nature.Might / 100, bullet.ElementRatio * nature.Might / 100);
        foreach (var (address, picture) in strike.Pictures) Pictures[address] = picture;
        foreach (var (other, name) in strike.Others) name(Add(other, range, nature));
        return bullet.Ident;
    }
}

/// <param name="Type">Of the attack, for buffs that ask for it.</param>
/// <param name="BreakLevel">How firm an action may be and still be interrupted.</param>
/// <param name="Element">None for plain blows.</param>
/// <param name="Might">How hard it strikes, in percent of the usual.</param>
internal sealed record Nature(EAttackType Type, int BreakLevel, EElementType Element = EElementType.NONE, int Might = 100);
