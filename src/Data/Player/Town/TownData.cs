namespace Data;

/// <summary>The player's town: buildings, a workshop and a market.</summary>
[ProtoContract]
public sealed class TownData
{
    [ProtoMember(1)] public ShopMakeTable MakeTable { get; set; } = new();
    [ProtoMember(2)] public ShopBuildTable BuildTable { get; set; } = new();
    /// <summary>Not read by the game.</summary>
    [ProtoMember(3)] public int Spare3 { get; set; }
    [ProtoMember(4)] public TownNpcTable NpcTable { get; set; } = new();

    public void BindRows()
    {
        MakeTable.BindRows();
        BuildTable.BindRows();
        NpcTable.BindRows();
    }

    public ShopBuildData? GetMainBuilding() => BuildTable.Find(BuildingIds.TownHall);

    public int GetMainBuildingLevel() => BuildTable.GetLevel(BuildingIds.TownHall);
}
