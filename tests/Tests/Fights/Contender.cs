using Core;
using Data;

namespace Tests;

/// <summary>A unit that takes part in a fight of the arena.</summary>
/// <param name="Unit">Id of the unit's row.</param>
/// <param name="Second">Second at which the unit appears.</param>
/// <param name="Player">Player to whom a hero belongs.</param>
public sealed record Contender(int Unit, float Second = 0, PlayerData? Player = null)
{
    /// <summary>Average factor by which enemies come faster in the course of a stage.</summary>
    private const float SpawnRateFactor = 2.2f;

    /// <summary>Enemies a second in the last wave, where they come as fast as there is room.</summary>
    private const float LastWaveRate = 10;

    public static IEnumerable<Contender> Many(int count, int unit) => Enumerable.Repeat(new Contender(unit), count);

    /// <summary>Returns the enemies of a stage, wave by wave, with its elites and bosses.</summary>
    public static IEnumerable<Contender> OfStage(LevelGenConfig plan, float seconds)
    {
        for (var time = 0f; time < seconds;)
        {
            var wave = 1 + plan.WaveSeconds.Count(end => end <= time);
            var isLast = wave > plan.WaveSeconds.Count && plan.FinalWaveMonsters.Count > 0;
            yield return new Contender(isLast ? plan.FinalWaveMonsters[0] : Draw(plan.MonsterList.FindAll(entry => entry.Wave == wave)), time);
            time += 1 / (isLast ? LastWaveRate : plan.SpawnRate * SpawnRateFactor);
        }
        foreach (var leader in plan.EliteList.Concat(plan.BossList)) yield return new Contender(leader.UnitId, leader.Time);
    }

    private static int Draw(List<LevelGenWeighted> mix)
    {
        var draw = RandomUtil.Range(0, mix.Sum(entry => entry.Weight));
        return mix.First(entry => (draw -= entry.Weight) < 0).UnitId;
    }
}
