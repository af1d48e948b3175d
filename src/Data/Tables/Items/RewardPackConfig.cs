namespace Data;

/// <summary>A reward pack: the drop groups that decide what is in it.</summary>
[ProtoContract]
public sealed class RewardPackConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public string Desc { get; init; } = "";
    [ProtoMember(4)] public string Icon { get; init; } = "";
    [ProtoMember(5)] public int Quality { get; init; }
    [ProtoMember(6)] public List<int> DropGroupIds { get; init; } = [];
    /// <summary>How often each group is rolled.</summary>
    [ProtoMember(7)] public List<int> RollCounts { get; init; } = [];
}

public sealed class RewardPackConfigTable() : ConfigTable<RewardPackConfig, RewardPackConfigTable>(row => row.Id);
