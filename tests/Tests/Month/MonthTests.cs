using Data;
using Xunit;

namespace Tests;

public sealed class MonthTests
{
    /// <summary>Only two days are played here; ./bench month simulates whole months.</summary>
    [Fact]
    public void The_first_days_offer_enough_to_do()
    {
        Assert.Empty(Month.Play(PlayHabits.All[0], days: 2, seed: 1, static _ => { }));
    }

    /// <summary>A comparison of two runs must show only what was changed in the tables in between.</summary>
    [Fact]
    public void The_same_seed_gives_the_same_days()
    {
        Assert.Equal(Simulate(), Simulate());

        static List<string> Simulate()
        {
            var lines = new List<string>();
            Month.Play(PlayHabits.All[0], days: 1, seed: 1, lines.Add);
            return lines;
        }
    }

    /// <summary>
    /// For a player who empties the full stores once a day. The workshop uses as much iron as the mill produces fabric; the rest of the iron is left for
    /// buildings.
    /// </summary>
    [Fact]
    public void The_mine_yields_enough_for_the_workshop_and_a_building_every_other_day()
    {
        using var tables = TestTables.OfTheGame();
        Assert.All(Enumerable.Range(1, 9), level =>
        {
            var mine = ShopBuildConfigTable.Instance.Get(BuildingIds.Mine, level)!;
            var mill = ShopBuildConfigTable.Instance.Get(BuildingIds.Mill, level)!;
            Assert.InRange(mine.UpgradeCost.Single(part => part.SubType == ItemIds.Iron).Number, 1, 2 * (mine.StoreLimit - mill.StoreLimit));
        });
    }
}
