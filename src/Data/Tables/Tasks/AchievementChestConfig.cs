namespace Data;

/// <summary>A chest that the player can open with enough achievement points.</summary>
[ProtoContract]
public sealed class AchievementChestConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public int PointsNeeded { get; init; }
    [ProtoMember(4)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class AchievementChestConfigTable() : ConfigTable<AchievementChestConfig, AchievementChestConfigTable>(row => row.Id);
