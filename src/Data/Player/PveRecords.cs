namespace Data;

/// <summary>The stages that the player has cleared, and his progress with their stars.</summary>
[ProtoContract]
public sealed class PveRecords
{
    [ProtoMember(1)] public OrderedDictionary<int, StageRecord> Stages { get; set; } = [];
    [ProtoMember(2)] public List<ChapterChestData> ChapterChests { get; set; } = [];

    public void MarkWon(params IEnumerable<int> stages)
    {
        foreach (var stage in stages) Stages.TryAdd(stage, new StageRecord { StageId = stage });
    }
}

[ProtoContract]
public sealed class StageRecord
{
    [ProtoMember(1)] public int StageId { get; set; }
}

[ProtoContract]
public sealed class ChapterChestData
{
    [ProtoMember(1)] public int StageId { get; set; }
    /// <summary>Number of the star, from 1.</summary>
    [ProtoMember(2)] public int ChestIndex { get; set; }
    [ProtoMember(3)] public AchievementState State { get; set; }
    [ProtoMember(4)] public int Progress { get; set; }
}
