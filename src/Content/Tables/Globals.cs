using Data;
using static Content.Goods;

namespace Content;

/// <summary>Settings of the whole game.</summary>
internal static class Globals
{
    private const int MinutesPerEnergy = 5;

    public static void AddTo(TableBook book)
    {
        book.Texts.Fill("energy.question", MinutesPerEnergy);
        book.Add(GlobalConfigTable.Instance, new GlobalConfig
        {
            Id = 1,
            PoolCheckInterval = 10, // seconds
            PoolIdleTime = 60, // seconds
            MagicElementThresholds = [2, 4, 6], // levels of cards for one, two and three stars
            HeroElementThresholds = [1, 2, 3], // heroes for one, two and three stars
            AdNobilityExp = 20, // for each video
            SprintInterval = 5000, // milliseconds
            HeroSwitchCooldown = 8000, // milliseconds
            BaseMaxEnergy = 100,
            EnergyRecoverInterval = MinutesPerEnergy * 60_000,
            BaseMakeSlots = 2,
            FirstPayRewards = [Item(HeroIds.Blaze), Gold(20000), Item(ItemIds.OakKey, 5)],
            RenameCost = Gems(100),
            MagicReselectCost = Gems(20),
            QuickIdleRewardCost = Gems(30),
            LuckySpinCost = Item(ItemIds.EventTicket),
            ValentinesSpinCost = Item(ItemIds.LoveLetter),
            ReviveTime = 5, // seconds
            ServerHost = "127.0.0.1",
            ServerPort = 21500,
            MaxReconnectCount = 3,
        });
    }
}
