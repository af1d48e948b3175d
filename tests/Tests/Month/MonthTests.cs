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

    /// <summary>
    /// Each rune also raises what the others have added. The values of the runes therefore decide whether all 32 together make a hero some times stronger or
    /// some thousand times.
    /// </summary>
    [Fact]
    public void No_kind_of_rune_raises_an_attribute_more_than_fifty_times()
    {
        using var tables = TestTables.OfTheGame();
        var plain = AttributesWith([]);
        foreach (var kind in Enumerable.Range(0, ItemIds.RuneKinds))
        {
            var raised = AttributesWith(Enumerable.Repeat(ItemIds.Rune(kind, ItemIds.RuneTiers - 1), 4));
            for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++)
                Assert.InRange(raised[attribute], plain[attribute], 50 * plain[attribute]);
        }

        static AttributeSet AttributesWith(IEnumerable<int> runesOfEachPiece)
        {
            var player = TypicalPlayer.MakeWithLevel(60);
            foreach (var piece in player.DevelopmentData.PackageData.GetEquippedEquipment()) piece.EquipExt.Runes.AddRange(runesOfEachPiece);
            return HeroAttributeCalc.ComputeHeroAttributes(player, HeroIds.Frost, level: 60, star: 5);
        }
    }
}
