/*
 * Gives static access to one GlobalConfig row, which Load takes from GlobalConfigTable. Each
 * property reads the current row when it is called, so replacing the row changes all values
 * together. Until Load has found a row, the properties return the defaults of a new GlobalConfig.
 */
using Core;

namespace Data;

/// <summary>Game-wide settings, read once at the start. <see cref="GlobalConfig"/> says what they mean.</summary>
public static class GameConstants
{
    private static GlobalConfig row = new();

    public static int PoolCheckInterval => row.PoolCheckInterval;
    public static int PoolIdleTime => row.PoolIdleTime;
    /// <summary>
    /// This is the row's own list, not a copy, so a change to it would be seen by every later
    /// reader.
    /// </summary>
    public static List<int> MagicElementThresholds => row.MagicElementThresholds;
    public static List<int> HeroElementThresholds => row.HeroElementThresholds;
    public static int AdNobilityExp => row.AdNobilityExp;
    public static int SprintInterval => row.SprintInterval;
    public static int HeroSwitchCooldown => row.HeroSwitchCooldown;
    public static int BaseMaxEnergy => row.BaseMaxEnergy;
    public static int EnergyRecoverInterval => row.EnergyRecoverInterval;
    public static int BaseMakeSlots => row.BaseMakeSlots;
    public static List<GoodsEntry> FirstPayRewards => row.FirstPayRewards;
    public static GoodsEntry? RenameCost => row.RenameCost;
    public static GoodsEntry? MagicReselectCost => row.MagicReselectCost;
    public static GoodsEntry? QuickIdleRewardCost => row.QuickIdleRewardCost;
    public static GoodsEntry? LuckySpinCost => row.LuckySpinCost;
    public static GoodsEntry? ValentinesSpinCost => row.ValentinesSpinCost;
    public static int ReviveTime => row.ReviveTime;
    public static string ServerHost => row.ServerHost;
    public static int ServerPort => row.ServerPort;
    public static int MaxReconnectCount => row.MaxReconnectCount;
    public static string CommunityUrl => row.CommunityUrl;
    public static int AltCharacterArt => row.AltCharacterArt;

    public static void Load()
    {
        // The pattern needs at least one row and ignores those after the first. With an empty
        // table the error is logged and the former row stays in use.
        if (GlobalConfigTable.Instance.GetAll() is [var first, ..]) row = first;
        else LogHelper.LogError("The table of the game's constants has no row.");
    }
}
