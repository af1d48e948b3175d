using Core;

namespace Data;

/// <summary>Holds the player who is logged in. Before the login his data is empty.</summary>
public sealed class PlayerManager : Singleton<PlayerManager>
{
    /// <summary>Seconds that an answer of the server may take. Shortly after midnight it may still contain the data of the day before.</summary>
    private const int MaxAnswerTime = 10;

    public PlayerData PlayerData { get; private set; } = new();

    public bool HasPlayer { get; private set; }

    /// <summary>Date of the player's data. When the next day begins, the client loads the data again, because much of it changes.</summary>
    public DateTime Day { get; private set; }

    /// <summary>Called when the player's money has changed, see <see cref="PlayerData.Changed"/>.</summary>
    public Action? Changed { get; set; }

    /// <summary>Called when the player has reached a level, see <see cref="PlayerData.LevelRaised"/>.</summary>
    public Action<int, int>? LevelRaised { get; set; }

    public UserAttributes GetUserAttributes() => PlayerData.UserAttributes;

    public PackageData GetPackage() => PlayerData.DevelopmentData.PackageData;

    public TalentData GetTalentData() => PlayerData.DevelopmentData.TalentData;

    public PveRecords GetPveRecords() => PlayerData.PveRecords;

    public TownData GetTownData() => PlayerData.TownData;

    public ShopMakeTable GetShopMakeTable() => PlayerData.TownData.MakeTable;

    public ShopBuildTable GetShopBuildTable() => PlayerData.TownData.BuildTable;

    public void SetPlayerData(PlayerData player)
    {
        if (player.UserId == PlayerData.UserId) player.DevelopmentData.PackageData.ReuseItemsOf(GetPackage());
        player.Changed = () => Changed?.Invoke();
        player.LevelRaised = (level, gained) => LevelRaised?.Invoke(level, gained);
        PlayerData = player;
        HasPlayer = true;
        Day = TimeHelper.ServerDateTime.AddSeconds(-MaxAnswerTime).Date;
    }

    public void Clear()
    {
        PlayerData = new PlayerData();
        HasPlayer = false;
    }

    public void SetUserAttributes(UserAttributes attributes)
    {
        if (HasPlayer) PlayerData.UserAttributes = attributes;
    }

    public void SetPackageData(PackageData bag)
    {
        if (!HasPlayer) return;
        bag.BindRows();
        bag.ReuseItemsOf(GetPackage());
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
