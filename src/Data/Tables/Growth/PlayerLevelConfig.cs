namespace Data;

/// <summary>A level of the player.</summary>
[ProtoContract]
public sealed class PlayerLevelConfig
{
    [ProtoMember(1)] public int Level { get; init; }
    /// <summary>Experience that leads to the next level.</summary>
    [ProtoMember(2)] public int Exp { get; init; }
    /// <summary>Rewards for reaching this level.</summary>
    [ProtoMember(3)] public List<GoodsEntry> Rewards { get; init; } = [];
}

public sealed class PlayerLevelConfigTable() : ConfigTable<PlayerLevelConfig, PlayerLevelConfigTable>(row => row.Level);
