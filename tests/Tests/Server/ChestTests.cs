using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

public sealed class ChestTests
{
    [Theory]
    [InlineData(ActivityType.ChestHero)]
    [InlineData(ActivityType.ChestPet)]
    public void Nobody_comes_twice_while_others_are_missing(ActivityType activity)
    {
        using var tables = TestTables.OfTheGame();
        var chest = ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)!.ShopId)!.Goods!.SubType;
        for (var seed = 0; seed < 20; seed++)
        {
            var found = Chests.Draw(new PlayerData(), chest, new ActivityStateData(), 30, new Rand(seed)).Select(one => one.SubType).Where(ResourceRules.IsUnique).ToList();
            Assert.True(found.Count >= 3);
            Assert.Distinct(found);
        }
    }
}
