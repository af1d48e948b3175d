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
    public void No_hero_or_pet_is_drawn_twice_while_others_are_missing(ActivityType activity)
    {
        using var tables = TestTables.OfTheGame();
        var chest = ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)!.ShopId)!.Goods!.SubType;
        for (var seed = 0; seed < 20; seed++)
        {
            var drawn = Chests.Draw(new PlayerData(), chest, new ActivityStateData(), 30, new Rand(seed)).Select(reward => reward.SubType).Where(ResourceRules.IsUnique).ToList();
            Assert.True(drawn.Count >= 3);
            Assert.Distinct(drawn);
        }
    }

    [Fact]
    public void A_gift_code_also_gives_what_is_in_its_packs()
    {
        using var game = new ServerFixture();
        var rewards = game.Join().Ask<List<Reward>>(EOpCode.RequestGiftCodeCmd, new GiftCodeRequest(" Fivefold "));
        Assert.Equal((int)ERewardMainType.Money, rewards[0].MainType);
        Assert.Contains(rewards, reward => reward.MainType == (int)ERewardMainType.Item);
    }
}
