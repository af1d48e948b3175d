namespace Data;

[ProtoContract]
public sealed class AchievementConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Achievement to claim first; below 1: none.</summary>
    [ProtoMember(2)] public int PreId { get; init; }
    /// <summary>Group in the achievement window, 1 to 5.</summary>
    [ProtoMember(3)] public int Kind { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    /// <summary><see cref="TaskConditionType"/>.</summary>
    [ProtoMember(5)] public int TaskType { get; init; }
    [ProtoMember(6)] public int Target { get; init; }
    /// <summary>For an achievement of buying something, the id of what has to be bought in the shop; 0 for anything.</summary>
    [ProtoMember(7)] public int TaskParam { get; init; }
    [ProtoMember(8)] public int Points { get; init; }
}

public sealed class AchievementConfigTable() : ConfigTable<AchievementConfig, AchievementConfigTable>(row => row.Id);
