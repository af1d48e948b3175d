using Client;
using Data;

namespace Tests;

/// <summary>What tests do to units in a battle to bring about a certain situation.</summary>
internal static class BattleEntityExtensions
{
    /// <summary>Gives a living unit the first level of a buff.</summary>
    /// <param name="source">Who gives the buff; without it the unit itself.</param>
    public static void GiveBuff(this BattleEntity unit, int buff, BattleEntity? source = null) =>
        CombatRules.AddBuff(unit.ServerIdent, buff, level: 1, (source ?? unit).ServerIdent, skipDead: true);

    /// <summary>Adds a number to an attribute until the end of the battle, as a card does.</summary>
    public static void ChangeAttribute(this BattleEntity unit, EPA attribute, int change) =>
        unit.Buffs!.ApplyAttributeEffect(attribute, ratio: 0, change, ECombatResult.NONE, unit.ServerIdent, removing: false);

    /// <summary>Ends the cooldown of the dash, if one is running.</summary>
    public static void MakeDashReady(this BattleEntity hero) => hero.Sprint!.ShiftSprintTime(-GameConstants.SprintInterval);
}
