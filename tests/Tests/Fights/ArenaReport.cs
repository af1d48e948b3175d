/*
 * Tallies the spawns, deaths, kills and damage that the arena level passes on from its callbacks
 * during a fight. Recording finds or creates the line for a unit's team and id, and callers then
 * read a single line by index or take the whole text. The sorted dictionary fixes the order of the
 * rows, so texts of two fights can be compared.
 */
using System.Text;
using Client;
using Data;

namespace Tests;

/// <summary>What happened in a fight of the arena: one line for each kind of unit on each side.</summary>
public sealed class ArenaReport
{
    private readonly SortedDictionary<(ETeam Team, int Unit), Line> lines = [];

    /// <summary>
    /// A kind without records gives a new line that is not stored, so reading adds no row to the
    /// text.
    /// </summary>
    public Line this[ETeam team, int unit] => lines.GetValueOrDefault((team, unit)) ?? new Line();

    public void RecordSpawn(BattleEntity unit) => LineOf(unit).Spawned++;

    public void RecordDeath(BattleEntity unit) => LineOf(unit).Died++;

    public void RecordDamage(BattleEntity target, BattleEntity attacker, int damage)
    {
        var targetLine = LineOf(target);
        var attackerLine = LineOf(attacker);
        var health = target.GetAttribute(EPA.CurrentHealth);
        // Damage beyond the remaining health does not count: a hit of 500 on a unit with 120 left
        // adds 120 and, being equal to the health, one kill. So the call must come before the
        // health is reduced.
        damage = Math.Min(damage, health);
        targetLine.Taken += damage;
        attackerLine.Dealt += damage;
        if (damage > 0 && damage == health) attackerLine.Killed++;
    }

    public override string ToString()
    {
        var text = new StringBuilder("side  unit   came  fell  killed     dealt     taken\n");
        foreach (var ((team, unit), line) in lines)
            text.AppendLine($"{team,-5}{unit,5}{line.Spawned,7}{line.Died,6}{line.Killed,8}{line.Dealt,10}{line.Taken,10}");
        return text.ToString();
    }

    private Line LineOf(BattleEntity unit)
    {
        var key = (unit.GetTeam(), unit.SceneUnit?.EntityIdent ?? 0);
        if (!lines.TryGetValue(key, out var line)) lines[key] = line = new Line();
        return line;
    }

    public sealed class Line
    {
        public int Spawned { get; internal set; }

        public int Died { get; internal set; }

        public int Killed { get; internal set; }

        /// <summary>Damage that this kind of unit has dealt, and that it has taken itself.</summary>
        public long Dealt { get; internal set; }

        public long Taken { get; internal set; }
    }
}
