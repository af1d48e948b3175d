/*
 * Climbs the tower through server requests and weighs the tokens earned against the prices in the
 * tower's shop. The first climb over every floor must pay for the treasures; seven days of reset,
 * ten wins and a sweep must pay for the other goods without giving another rune key. Items are
 * counted in the server's own account, so the client's copy plays no part in the result.
 */
using Data;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class TowerPayTests
{
    /// <summary>Tokens beyond the prices in the tower's shop could never be spent; with fewer, it would not be worth climbing again.</summary>
    [Fact]
    public void Keys_are_given_once_and_a_week_in_the_tower_pays_for_a_week_of_its_shop()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        var account = game.Server.Accounts.Get(1)!;
        Purchases.RecordPurchase(account, RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!);
        var treasures = PriceOf(isTreasure: true);
        var goods = PriceOf(isTreasure: false);

        Assert.All(StageIds.Tower, floor => Assert.NotEmpty(Win(floor)));
        var keys = Count(ItemIds.RuneKey);
        var tokens = Count(ItemIds.TowerToken);
        Assert.InRange(keys, 1, StageIds.Tower.Length);
        // If the treasures cost 1000 tokens together, 1000 to 1500 tokens pass.
        Assert.InRange(tokens, treasures, 1.5 * treasures);

        for (var day = 0; day < 7; day++)
        {
            ann.Ask<ChallengeMagicData>(RequestResetTowerDataCmd, new ResetTowerDataRequest());
            Assert.All(StageIds.Tower.Take(10), floor => Assert.NotEmpty(Win(floor)));
            Assert.NotEmpty(ann.Ask<List<Reward>>(RequestSweepTowerDataCmd, new SweepTowerDataRequest()));
            // Winning a floor again after the same reset must be granted, yet give nothing.
            Assert.Empty(Win(StageIds.FirstFloor));
            game.Time.Now = game.Time.Now.AddDays(1);
            ann.Reconnect();
        }
        Assert.Equal(keys, Count(ItemIds.RuneKey));
        Assert.InRange(Count(ItemIds.TowerToken) - tokens, goods, 1.1 * goods);

        int Count(int item) => account.Player.DevelopmentData.PackageData.GetItemCount(item);

        List<Reward> Win(int floor)
        {
            ann.Connect();
            return ann.Ask<List<Reward>>(RequestFinishPveTowerLevelCmd, new FinishPveTowerLevelRequest(floor, 60, true, 10, 0, 0, 0, Protocol.ClientStamp, 0));
        }

        // A row with a Count of 5 and a price of 20 adds 100 tokens.
        static int PriceOf(bool isTreasure) =>
            ShopConfigTable.Instance.GetAll().Where(row => row.ShopType == ShopTypes.Tower && row.IsTreasure == isTreasure).Sum(row => row.Count * row.PropCost!.Number);
    }
}
