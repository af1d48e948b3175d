using Core;

namespace Data;

/// <summary>The player who is logged in. Before the login, everything about him is empty.</summary>
public sealed class PlayerManager : Singleton<PlayerManager>
{
    /// <summary>Seconds that an answer of the server may take. Around midnight it may still belong to the day before.</summary>
    private const int LongestWay = 10;

    public PlayerData PlayerData { get; private set; } = new();

    public bool HasPlayer { get; private set; }

    /// <summary>On which the server has told all this. The next day changes more than it says by itself.</summary>
    public DateTime Day { get; private set; }

    /// <summary>What the client does when his money changes, see <see cref="PlayerData.Changed"/>.</summary>
    public Action? Changed { get; set; }

    /// <summary>What the client does when he reaches a level.</summary>
    public Action<int>? LevelRaised { get; set; }

    public UserAttributes GetUserAttributes() => PlayerData.UserAttributes;

    public PackageData GetPackage() => PlayerData.DevelopmentData.PackageData;

    public TalentData GetTalentData() => PlayerData.DevelopmentData.TalentData;

    public PveRecords GetPveRecords() => PlayerData.PveRecords;

    public TownData GetTownData() => PlayerData.TownData;

    public ShopMakeTable GetShopMakeTable() => PlayerData.TownData.MakeTable;

    public ShopBuildTable GetShopBuildTable() => PlayerData.TownData.BuildTable;

    public void SetPlayerData(PlayerData player)
    {
        if (player.UserId == PlayerData.UserId) player.DevelopmentData.PackageData.Keep(GetPackage());
        player.Changed = () => Changed?.Invoke();
        player.LevelRaised = level => LevelRaised?.Invoke(level);
        (PlayerData, HasPlayer, Day) = (player, true, TimeHelper.ServerDateTime.AddSeconds(-LongestWay).Date);
    }

    public void Clear() => (PlayerData, HasPlayer) = (new PlayerData(), false);

    public void SetUserAttributes(UserAttributes attributes)
    {
        if (HasPlayer) PlayerData.UserAttributes = attributes;
    }

    public void SetPackageData(PackageData bag)
    {
        if (!HasPlayer) return;
        bag.BindRows();
        bag.Keep(GetPackage());
        PlayerData.DevelopmentData.PackageData = bag;
    }

    public void SetPveRecords(PveRecords records)
    {
        if (HasPlayer) PlayerData.PveRecords = records;
    }

    public void SetTownNpcTable(TownNpcTable npcs)
    {
        if (!HasPlayer) return;
        npcs.BindRows();
        PlayerData.TownData.NpcTable = npcs;
    }
}
